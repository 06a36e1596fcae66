/*
 * Runs a matching game in which the child drags a card onto its neighbour. CleanCore judges the
 * data in the cells, while the cards map says which card lies on which cell, and the two must be
 * kept in step. A swap leads to clearing, falling and refilling, and this repeats until the board
 * holds no more groups. Then the next move is allowed, or a new board is dealt if no swap is left.
 * #isBusy stays set for that whole chain.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import type { WordItem } from "#course/records";
import { CleanCore } from "#games/shared/boards/CleanCore";
import type { Cell } from "#games/shared/boards/cells";
import type { ItemCard } from "#games/shared/ItemCard";
import { Motion } from "#platform/Motion";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { cleanCard, GameCleanSkin } from "#skins/games/boards";
import { BoardGame } from "./BoardGame";

type Place = Cell<WordItem>;

const PITCH = 120;
const SLIDE_MS = 200;
/** From the last card's fall to the next move. */
const SETTLE_MS = 1000;
const POINTS = 10;

/** Neighbours change places, and equal cards that then touch each other are cleared. */
export class CleanPanel extends Skinned(GameCleanSkin, BoardGame) {
  static get Ins(): CleanPanel {
    return single(CleanPanel);
  }

  protected override readonly rules = {
    music: "clear_bgm_mp3",
    grounds: ["dsbg04_png"],
    scenery: true,
    card: cleanCard,
    pitch: PITCH,
    rows: 4,
    cols: 4,
    seconds: 60,
  };
  core!: CleanCore<WordItem>;
  /** Cards are moving or being cleared: no swap can begin. */
  #isBusy = false;

  protected override begin(): void {
    // Set here and not in fill, so that a board dealt again in mid-game keeps the score.
    this.L_Score.init(this.carry("score", 400));
    super.begin();
  }

  protected override fill(rows: number, cols: number): void {
    this.core = new CleanCore(this._items, rows, cols);
    this.#isBusy = false;
    for (let col = 0; col < cols; col++) {
      // Goes up each column from the bottom. The last argument is the length of the fall, and the
      // map grows with each card: on a 4 by 4 board the first takes 0 ms and the sixteenth 300 ms.
      for (let row = rows - 1; row >= 0; row--)
        this.#drop(this.core.cells[row]![col]!, rows, 20 * this.cards.size);
    }
  }

  /** A new card falls into its place from so many rows above it. */
  #drop(cell: Place, rows: number, ms: number): void {
    const card = this.addCard(cell);
    // addCard has put the card in its place, so it is lifted first: 4 rows are 480 units.
    card.y -= rows * PITCH;
    this.#slide(cell, ms);
    this.play.touch(card, {
      end: (touch) => {
        // The cell under the finger is looked up at release, because swaps and falls give cells
        // other cards.
        this.#release(
          card,
          this.core.cells.flat().find((one) => this.cards.get(one)?.holds(touch, stage.root)),
        );
      },
    });
  }

  #slide(cell: Place, ms = SLIDE_MS): void {
    const card = this.cards.get(cell)!;
    // Ends a move still under way, which would otherwise pull the card elsewhere.
    Motion.stopAll(card);
    this.play.move(card).to(this.placeOf(cell), ms);
  }

  #release(card: ItemCard, to?: Place): void {
    if (this.#isBusy || !to) return;
    // The pressed card must lie beside the target. Letting go on the same card, a diagonal one or
    // one farther off finds nothing.
    const from = this.core.neighbours(to).find((one) => this.cards.get(one) === card);
    if (from) this.#swap(from, to);
  }

  #swap(from: Place, to: Place): void {
    this.#isBusy = true;
    this.#exchange(from, to);
    // The cards change places on screen first and are judged 200 ms later. Without a match they
    // slide back, so a failed swap blocks the board for 400 ms. Only the cards are put back here,
    // which relies on change leaving the data as it was.
    this.play.after(SLIDE_MS, () => {
      const groups = this.core.change(to, from);
      if (groups.length > 0) {
        this.#clear(groups);
        return;
      }
      this.#exchange(from, to);
      this.play.after(SLIDE_MS, () => {
        this.#isBusy = false;
      });
    });
  }

  #exchange(from: Place, to: Place): void {
    // Both cards are read before either entry is overwritten.
    const [one, other] = [this.cards.get(from)!, this.cards.get(to)!];
    this.cards.set(from, other).set(to, one);
    for (const cell of [from, to]) this.#slide(cell);
  }

  /** Clears one group after the other, then counts them all. */
  #clear(groups: Place[][]): void {
    // Two pairs are four cells, so 40 points. Groups must not share a cell, since #vanish takes
    // each card out of the map.
    const points = POINTS * groups.flat().length;
    // Taken now, as the first card is about to leave the map.
    const { x, y } = this.cards.get(groups[0]![0]!)!.boxIn(stage.root);
    // The words take time to say, so a goal that these points will reach is secured before the
    // clock can run out.
    if (this.L_Score.CurentScore + points >= this.L_Score.MaxScore) this.secureWin();
    const next = ([group, ...others]: Place[][]) => {
      if (group) {
        this.#vanish(group);
        this.say(group[0]!.data!.sound, () => next(others));
        return;
      }
      this.L_Score.add(points, { x, y });
      if (this.L_Score.CurentScore >= this.L_Score.MaxScore) {
        this.win();
        return;
      }
      this.core.clean(groups);
      this.#fall();
    };
    next(groups);
  }

  #vanish(group: Place[]): void {
    SoundManager.playEffect("clear_clear_mp3");
    for (const cell of group) {
      const card = this.cards.get(cell)!;
      // The cell is free at once, while the card blinks for 310 ms before it is destroyed.
      this.cards.delete(cell);
      this.scope
        .move(card)
        .to({ alpha: 0 }, 100)
        .to({ alpha: 1 }, 100)
        .wait(10)
        .to({ alpha: 0 }, 100)
        .call(() => card.destroy({ children: true }));
    }
  }

  #fall(): void {
    // A move must not target a cell whose card has yet to move, or that card would drop out of the
    // map.
    for (const { from, to } of this.core.fall()) {
      this.cards.set(to, this.cards.get(from)!);
      this.cards.delete(from);
      this.#slide(to);
    }
    for (const cell of this.core.refill()) this.#drop(cell, 4, SLIDE_MS);
    this.play.after(SETTLE_MS, () => {
      // Fallen cards may form new groups, which are cleared without a move by the child.
      const groups = this.core.check();
      if (groups.length > 0) this.#clear(groups);
      else if (this.core.findSwap()) this.#isBusy = false;
      else this.deal();
    });
  }
}
