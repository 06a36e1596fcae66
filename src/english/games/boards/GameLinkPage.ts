/*
 * Runs the link-up game: it deals a board of pairs, lets the tiles fall, and takes picks once they
 * have had their time. The core decides whether two picks can be joined, while this page keeps one
 * view for each tile and shows the line, the word and the vanishing. A busy flag shuts out picks
 * during the fall and while a line is drawn. After each pair the core is asked for another, and
 * the level is done when there is none.
 */
import { ClockPage } from "#english/ClockPage";
import type { Topic } from "#english/topics";
import { type Levels, levels, topicWords } from "#english/words";
import { drawPairs } from "#games/shared/boards/cells";
import { hearLines } from "#games/shared/boards/hearLines";
import { LinkPath } from "#games/shared/boards/LinkPath";
import { swell } from "#games/shared/motions";
import { clamp } from "#platform/clamp";
import { Skinned } from "#platform/view/Component";
import { LinkSkin, PITCH, SIDE } from "#skins/english/link";
import { ConnectLogic, type GameElement } from "./ConnectLogic";
import { ElementView } from "./ElementView";

/** With the ring of empty cells. */
const ROW = SIDE + 2;
/** From one falling tile to the next. */
const FALL_MS = 50;
/**
 * Counts the ring's cells too, because the falling delays below use the index among all cells.
 */
const LAYOUT_MS = ROW * ROW * FALL_MS;
const LINE_MS = 300;

const ownWords: Partial<Record<Topic, Levels>> = {
  colors: levels("Orange, yellow, green, purple, pink, gray", "red, white, blue, black, brown"),
};

/** The ring lies close to the tiles, so that a line through it stays on the screen. */
const offMiddle = (i: number) => (clamp(i, 0.3, SIDE + 0.7) - (ROW - 1) / 2) * PITCH;
/**
 * With a SIDE of 4 the middle is 2.5: column 1 lies 1.5 pitches left of it, and ring column 0 lies
 * 2.2 instead of 2.5.
 */
const placeOf = ({ row, col }: GameElement) => ({ x: offMiddle(col), y: offMiddle(row) });

/** Two equal pictures leave the board if a line can join them; the child goes on until no two can be joined. */
export class GameLinkPage extends Skinned(LinkSkin, ClockPage) {
  protected override readonly startsOver = true;
  readonly elementViews = new Map<GameElement, ElementView>();
  core!: ConnectLogic;
  /** Tiles are falling, or a line is shown. */
  #isBusy = true;

  protected override get objImages(): Levels {
    return ownWords[this.topic] ?? topicWords[this.topic];
  }

  protected override get background(): string {
    return `${this.topic}SimpleBack_jpg`;
  }

  /** The clock waits for the tiles. */
  protected override startClock(seconds: number): void {
    // Started and stopped at once to set the full time, then started again when the layout time is
    // over.
    super.startClock(seconds);
    this.timeGroup.stop();
    this.#isBusy = true;
    this.play.after(LAYOUT_MS, () => {
      this.#isBusy = false;
      super.startClock(seconds);
    });
  }

  protected deal(): void {
    const words = this.levelWords.map((id) => ({ id }));
    // A draw may leave no pair that can be joined, so it is repeated until there is one.
    do this.core = new ConnectLogic(drawPairs(words, SIDE * SIDE), SIDE, SIDE);
    while (!this.core.prompt());
    this.joined.visible = false;
    this.tiles.destroyChildren();
    this.elementViews.clear();
    this.core.cells.flat().forEach((cell, id) => {
      if (!cell.data) return;
      const view = this.tiles.addChild(new ElementView(cell.data.id));
      view.position.copyFrom(placeOf(cell));
      // A higher index waits less, so the lowest row falls first and the top left tile last.
      view.show(this.level, LAYOUT_MS - id * FALL_MS);
      this.elementViews.set(cell, view);
    });
    hearLines(this.core, this.elementViews, this.round, (cell, startsLine) => this.#pick(cell, startsLine));
  }

  protected override timeUp(): void {
    if (!this.round.ended) this.tiles.destroyChildren();
    super.timeUp();
  }

  protected override makeStars(win: boolean): void {
    for (const part of [this.joined, this.plate, this.timeGroup]) part.visible = false;
    super.makeStars(win);
  }

  #pick(cell: GameElement, startsLine: boolean): void {
    if (this.#isBusy) return;
    this.sound("touch_mp3");
    // Read before select is called, so that it is still the earlier pick.
    const { selected } = this.core;
    const path = this.core.select(cell, startsLine);
    // Unmarked before the new pick is marked: a tile touched twice in a row thus stays marked.
    if (selected && !path) this.elementViews.get(selected)!.isPicked = false;
    this.elementViews.get(cell)!.isPicked = true;
    if (path) this.#join(path);
  }

  #join(path: GameElement[]): void {
    this.#isBusy = true;
    const drawn = this.play.child();
    const line = this.lines.addChild(new LinkPath(path.map(placeOf), drawn));
    drawn.own(() => line.destroy({ children: true }));
    drawn.after(LINE_MS, () => {
      drawn.end();
      // Set free just before the pair is cleared in the same step, so no touch comes between.
      this.#isBusy = false;
      this.#clearElement(path);
    });
  }

  #clearElement(path: GameElement[]): void {
    // Read while the cell still has its data, before the core clears the path.
    const word = path[0]!.data!.id;
    this.core.clear(path);
    // Only the ends of a path are tiles; the cells between are empty corners without a view.
    for (const cell of [path[0]!, path.at(-1)!]) this.elementViews.get(cell)!.removAnimate(this.level);
    this.joined.show(word);
    swell(this.joined, this.level, 1.1);
    this.nameWord(word);
    this.sound("xiaoshi_mp3");
    if (!this.core.prompt()) this.done();
  }
}
