/*
 * Runs a game of linking equal pieces by a line through empty cells. LinkCore holds the board with
 * a ring of empty cells around it, and finds the path. A touch selects a piece or completes a
 * pair. A completed pair leaves the core at once, but its cards stay on screen until the line has
 * been shown, and #isDrawing blocks touches meanwhile.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import type { WordItem } from "#course/records";
import { type Cell, drawPairs } from "#games/shared/boards/cells";
import { hearLines } from "#games/shared/boards/hearLines";
import { LinkCore } from "#games/shared/boards/LinkCore";
import { LinkPath } from "#games/shared/boards/LinkPath";
import { clamp } from "#platform/clamp";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import { GameLinkSkin, linkCard } from "#skins/games/boards";
import { BoardGame } from "./BoardGame";

type Place = Cell<WordItem>;

const LINE_MS = 500;

/**
 * With 4 rows the ring's -1 becomes -0.8 and its 4 becomes 3.8, while 0 to 3 stay as they are.
 */
const nearTo = (i: number, count: number) => clamp(i, -0.8, count - 0.2);

/** Two equal pieces leave the board if a line can run from one to the other. */
export class LinkPanel extends Skinned(GameLinkSkin, BoardGame) {
  static get Ins(): LinkPanel {
    return single(LinkPanel);
  }

  protected override readonly rules = {
    music: "bgm_13_mp3",
    grounds: ["dsbg01_png"],
    scenery: true,
    card: linkCard,
    pitch: 105,
    rows: 4,
    cols: 4,
    seconds: 0,
  };
  core!: LinkCore<WordItem>;
  #isDrawing = false;

  protected override fill(rows: number, cols: number): void {
    // Must be set before any card is added, because placeOf reads the size from the core.
    this.core = new LinkCore(drawPairs(this._items, rows * cols), rows, cols);
    this.#isDrawing = false;
    for (const cell of this.core.cells.flat()) {
      // Cells of the ring have no data and get no card.
      if (cell.data) this.addCard(cell);
    }
    hearLines(this.core, this.cards, this.play, (cell, startsLine) => this.#touch(cell, startsLine));
  }

  /** The ring of empty cells lies outside the board, close to it, so that its lines can be seen. */
  protected override placeOf({ row, col }: Place) {
    // The core counts the ring as row and column 0, so the board itself begins at 1.
    const { rows, cols } = this.core;
    return super.placeOf({ row: nearTo(row - 1, rows), col: nearTo(col - 1, cols) });
  }

  #touch(cell: Place, startsLine: boolean): void {
    if (this.#isDrawing || !cell.data) return;
    // Kept before select, which may replace it.
    const { selected } = this.core;
    const path = this.core.select(cell, startsLine);
    SoundManager.playEffect("touch_mp3");
    // The old mark goes before the new one is set, so a piece touched twice in a row ends up
    // marked.
    if (selected && !path) this.#mark(selected, false);
    this.#mark(cell, true);
    if (path) this.#link(path, cell.data.sound);
  }

  /** A selected piece fades to half and back. */
  #mark(cell: Place, isSelected: boolean): void {
    const card = this.cards.get(cell)!;
    Motion.stopAll(card);
    if (isSelected) this.play.move(card).to({ alpha: 0.5 }, 200).to({ alpha: 1 }, 200).loop();
    else this.play.move(card).to({ alpha: 1 }, 200);
  }

  #link(path: Place[], sound: string): void {
    this.#isDrawing = true;
    this.say(sound);
    SoundManager.playEffect("link_line_mp3");
    // The line has a scope of its own, which is ended before the line is destroyed, so that
    // nothing goes on animating it.
    const drawing = this.scope.child();
    const line = new LinkPath(
      path.map((cell) => this.placeOf(cell)),
      drawing,
    );
    this.GP_Content.addChild(line);
    // The word's sound was handed over beforehand, since clearing empties the cells.
    this.core.clear(path);
    // Secured as soon as the last pair is linked. The win itself waits for the line and the last
    // word.
    if (this.core.isCleared) this.secureWin();
    this.play.after(LINE_MS, () => {
      drawing.end();
      line.destroy({ children: true });
      // Only the two ends of the path carry cards.
      for (const cell of [path[0]!, path.at(-1)!]) this.#fade(cell);
      SoundManager.playEffect("link_clear_mp3");
      this.#isDrawing = false;
      if (this.core.isCleared) this.winWhenSaid();
    });
  }

  #fade(cell: Place): void {
    const card = this.cards.get(cell)!;
    // Stops the endless pulse of a selected piece, which would work against the fade.
    Motion.stopAll(card);
    this.scope
      .move(card)
      .to({ alpha: 0 }, 300)
      .call(() => card.destroy({ children: true }));
  }
}
