import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { LessonManager } from "#course/LessonManager";
import { Skinned } from "#platform/view/Component";
import { ShiziMainSkin1, SLICE } from "#skins/screens/homes";
import { PathHomePanel } from "./PathHomePanel";

/** The characters course's home. Its path shows a hundred characters at a time, and tabs choose which. */
export class ShiziMainPanel extends Skinned(ShiziMainSkin1, PathHomePanel) {
  static get Ins(): ShiziMainPanel {
    return single(ShiziMainPanel);
  }

  protected override readonly table = "sz";
  /** The place in the course of the first character on show. */
  sliceIndex = 0;

  protected override get firstLesson(): number {
    return this.sliceIndex;
  }

  protected override turnTo(key: string): void {
    const place = LessonManager.LessonsArray.sz!.indexOf(key);
    this.sliceIndex = SLICE * Math.max(0, Math.floor(place / SLICE));
  }

  override onShow(): void {
    super.onShow();
    this.tabs.forEach((tab, i) => {
      this.scope.tap(tab, () => this.changeHanzi(i * SLICE));
    });
  }

  /** Shows the hundred characters from this one on. */
  changeHanzi(start: number): void {
    SoundManager.playClickSound();
    this.sliceIndex = start;
    this.updateLessonInfo();
  }

  override updateLessonInfo(): void {
    super.updateLessonInfo();
    this.tabPictures.forEach((picture, i) => {
      const { width } = picture;
      picture.source = i * SLICE === this.sliceIndex ? "redCubeBottom_png" : "purpleCubeBottom_png";
      picture.fit(width);
    });
  }

  /** Neither music nor the agreement. */
  protected override welcome(): void {}
}
