import { screens } from "#core/screens";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { JumpXuLiSkin } from "#skins/english/olderAction";
import { EnterClass } from "../chapters/EnterClass";
import { lessonsOf } from "../chapters/lessons";
import { JumpPage } from "../games/action/JumpPage";
import { OwnStars } from "../OwnStars";

/** The least charge for one step, and for two. */
const ONE_STEP = 3;
const TWO_STEPS = 13;

/** The lion jump with one button: held briefly it hops one step, held long two. It opens no lesson. */
export class GameJumpXuLiPage extends OwnStars(Skinned(JumpXuLiSkin, JumpPage)) {
  protected override readonly hopSound = "click_mp3";
  protected override readonly scoreSound = "click_mp3";

  protected override get background(): string {
    return `${this.topic}SimpleBack_jpg`;
  }

  protected override get levelScore(): number {
    return 10 + 100 * this.currentLevel;
  }

  protected override get wayOn(): View {
    return this.nextLevel;
  }

  protected addControls(): void {
    const { bar, gobtn, play } = this;
    bar.empty();
    gobtn.visible = true;
    play.own(() => {
      gobtn.visible = false;
    });
    play.touch(gobtn, { begin: () => bar.start(play) });
    play.release(gobtn, () => {
      if (bar.charge < ONE_STEP) bar.stop();
      else this.hop(bar.empty() < TWO_STEPS ? 1 : 2);
    });
  }

  protected override finishLesson(): void {}

  protected override goNextLevel(): void {
    if (this.isLastLevel) this.#enterNextGame();
    else super.goNextLevel();
  }

  /** On to the thrown pictures, where the topic has them. */
  #enterNextGame(): void {
    const lesson = lessonsOf(this.topic).find(({ game }) => game === "gameCut");
    const chapter = screens.get(this.home);
    this.closePage();
    if (lesson) EnterClass.getInstance().enter(lesson, chapter);
  }
}
