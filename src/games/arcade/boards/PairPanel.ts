/*
 * Runs a memory game on a board of cards that lie face down. A touch goes to PairCore, which
 * settles the pair at once, while the screen follows later: the card turns, both are seen for a
 * moment, and then #judge hides them or turns them back. The cells' status carries the outcome
 * from select to #judge.
 */
import { PairCellStatusType } from "#core/constants";
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import type { WordItem } from "#course/records";
import { drawPairs } from "#games/shared/boards/cells";
import { type PairCell, PairCore } from "#games/shared/boards/PairCore";
import { turnCard } from "#games/shared/turnCard";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import { GamePairSkin, pairCard } from "#skins/games/boards";
import { BoardGame } from "./BoardGame";

type Place = PairCell<WordItem>;

/** From one touch that counts to the next. */
const TOUCH_MS = 500;
/** How long both cards are seen before they are judged. */
const LOOK_MS = 280;

/** Ten cards lie face down; the child turns two at a time, to find those that are equal. */
export class PairPanel extends Skinned(GamePairSkin, BoardGame) {
  static get Ins(): PairPanel {
    return single(PairPanel);
  }

  protected override readonly rules = {
    music: "bgm_1_mp3",
    grounds: ["dsbg02_png", "dsbg05_png", "dsbg08_png"],
    scenery: true,
    fresh: true,
    card: pairCard,
    pitch: 230,
    rows: 2,
    cols: 5,
    seconds: 90,
  };
  core!: PairCore<WordItem>;
  #isBusy = false;

  protected override fill(rows: number, cols: number): void {
    const count = rows * cols;
    // The default board of 2 by 5 needs 10 cards, and the last limit is then 4.
    this.core = new PairCore(drawPairs(this._items, count, count * 0.4), rows, cols);
    this.#isBusy = false;
    for (const cell of this.core.cells) {
      const card = this.addCard(cell);
      card.cell.visible = false;
      this.play.tap(card, () => this.#touch(cell));
    }
  }

  #touch(cell: Place): void {
    // Cards that are open or already found are ignored, and such a touch doesn't start a new
    // pause.
    if (this.#isBusy || cell.status !== PairCellStatusType.BACK) return;
    this.#isBusy = true;
    this.play.after(TOUCH_MS, () => {
      this.#isBusy = false;
    });
    SoundManager.playEffect("touch_mp3");
    // Gives the earlier card if this one is the second of a pair. If that card's status is BACK
    // again, the two didn't match.
    const first = this.core.select(cell);
    const { sound } = cell.data!;
    // A pair is named once more.
    this.say(first && first.status !== PairCellStatusType.BACK ? [sound, first.data!.sound] : sound);
    // The last pair is secured now, before the turn, the look and the words take up time.
    if (this.core.isCleared) this.secureWin();
    turnCard(this.play, this.cards.get(cell)!, 70, undefined, () => {
      // Both cells are passed along, because the core may have moved on to another card by then.
      if (first) this.play.after(LOOK_MS, () => this.#judge(first, cell));
    });
  }

  #judge(first: Place, second: Place): void {
    const cells = [first, second];
    if (first.status === PairCellStatusType.BACK) {
      for (const cell of cells) turnCard(this.play, this.cards.get(cell)!, 100, "back_png");
      return;
    }
    for (const cell of cells) this.#vanish(cell);
    SoundManager.playEffect("coin_mp3");
    // The cards are gone, but the word may still be sounding, so the win waits for it.
    if (this.core.isCleared) this.winWhenSaid();
  }

  #vanish(cell: Place): void {
    const card = this.cards.get(cell)!;
    // A card may be stopped in the middle of a turn, when it is narrowed. Its full width is
    // restored before it blinks.
    Motion.stopAll(card);
    card.scaleX = 1;
    this.scope
      .move(card)
      .to({ alpha: 0 }, 50)
      .wait(50)
      .to({ alpha: 1 }, 50)
      .call(() => {
        // Hidden after 150 ms rather than destroyed, so the card stays in the map.
        card.visible = false;
      });
  }
}
