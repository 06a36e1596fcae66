import { LFilter } from "#core/widgets/LFilter";
import type { ChapterRecord } from "#course/records";
import { Component, Skinned } from "#platform/view/Component";
import { ChapterTileSkin, chapterSize } from "#skins/screens/tiles";

/** A chapter that can be tapped. */
export class ChapterTile extends Skinned(ChapterTileSkin, Component) {
  constructor(
    readonly chap: ChapterRecord,
    isLocked = !chap.chapIsUnLock,
  ) {
    super();
    this.sized(chapterSize.width, chapterSize.height).anchor();
    this.lock.visible = isLocked;
    this.veil.visible = isLocked;
  }

  /** Most pictures tell their names themselves. */
  showPicture(key: string, name = ""): this {
    this.chapImg.source = key;
    this.chapImg.fit(234, name ? 170 : 250);
    if (name) this.chapImg.y -= 30;
    this.caption.text = name;
    this.caption.atMost(210);
    return this;
  }

  /** The furthest chapter reached: its padlock is fading. */
  markCurrent(): this {
    this.lock.visible = true;
    this.lock.alpha = 0.5;
    this.lock.filters = [LFilter.GreyFilter];
    return this;
  }
}
