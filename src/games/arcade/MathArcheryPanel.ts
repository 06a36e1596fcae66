/*
 * Sets up an archery game with its own skin, two grounds and shuffled items, and draws the wrong
 * answers from the game's own items rather than from a separate list.
 */
import { single } from "#core/single";
import type { WordItem } from "#course/records";
import { Skinned } from "#platform/view/Component";
import { GameMathArcherySkin } from "#skins/games/archery";
import { drawOthers } from "../shared/distractors";
import { ArcheryGame } from "./ArcheryGame";

/** Shoot at the sign or the number that was named. */
export class MathArcheryPanel extends Skinned(GameMathArcherySkin, ArcheryGame) {
  static get Ins(): MathArcheryPanel {
    return single(MathArcheryPanel);
  }

  protected override readonly rules = { shuffles: true, grounds: ["dsbg08_png", "dsbg06_png"] };

  protected override getInterference(item: WordItem, count: number): WordItem[] {
    return drawOthers(item, this._items, count);
  }

  /**
   * Nothing is inserted between passing an item and going on.
   */
  protected override passed(): void {
    this.goOn();
  }
}
