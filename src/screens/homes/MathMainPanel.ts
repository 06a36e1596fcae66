/*
 * Adds to the shared path home what the maths course has besides: two extra practice screens and a
 * finger that points at the first lesson. The getters extend the lists of the base class, so its
 * own parts, taps and hints stay.
 */
import { single } from "#core/single";
import { store } from "#platform/store";
import { Skinned } from "#platform/view/Component";
import { MathMainSkin } from "#skins/screens/homes";
import type { Taps } from "../controls";
import { makeDetour } from "../homes";
import type { LessonTile } from "../tiles/LessonTile";
import type { Hint } from "./HomePanel";
import { PathHomePanel } from "./PathHomePanel";

const FIRST_LESSON = "newerSxFirstLesson";

/** The maths course's home. */
export class MathMainPanel extends Skinned(MathMainSkin, PathHomePanel) {
  static get Ins(): MathMainPanel {
    return single(MathMainPanel);
  }

  protected override readonly table = "sx";
  protected override readonly list = "MathLessonPanel";
  protected override readonly notice = "mathApple";

  protected override get marketParts() {
    // `updateAppMarketInfo` shows these only while `isShowAppMarket` is "1".
    return [...super.marketParts, this.fenyuheGroup, this.jiajianfaGroup, this.testGroup];
  }

  protected override get taps(): Taps {
    return {
      ...super.taps,
      fenyuheGroup: () => makeDetour(this, "GameFenhezhuanxiangPanel", "mathMain"),
      jiajianfaGroup: () => makeDetour(this, "GameJisuanqiPanel", "mathMain"),
    };
  }

  protected override get hints(): Hint[] {
    // `#point` takes the first open hint, so this one waits until those before it are done or
    // their parts hidden.
    return [...super.hints, { key: FIRST_LESSON, part: this.tiles[0]!, beside: 26, below: 44 }];
  }

  protected override openLearn(tile: LessonTile): void {
    // Skipped once stored, since `endHint` would also hide a finger that points at another part by
    // then.
    if (tile.data === "1" && store.get(FIRST_LESSON) !== "1") this.endHint(FIRST_LESSON);
    super.openLearn(tile);
  }

  /** Every lesson shows its chapters, which have their own locks. */
  protected override isClosed(): boolean {
    return false;
  }
}
