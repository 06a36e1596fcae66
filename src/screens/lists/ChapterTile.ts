import { ChapterTileSkin, chapterSize } from "../../../resource/eui_skins/screens/tiles";
import { LFilter } from "../../core/widgets/LFilter";
import type { ChapterRecord } from "../../course/records";
import { Component, Skinned } from "../../platform/view/Component";

/** A chapter that can be tapped. */
export class ChapterTile extends Skinned(ChapterTileSkin, Component) {
  constructor(readonly chap: ChapterRecord) {
    super();
    this.width = chapterSize.width;
    this.height = chapterSize.height;
    this.anchor();
    this.lock.visible = !chap.chapIsUnLock;
    this.veil.visible = this.lock.visible;
  }

  showPicture(key: string): this {
    this.chapImg.source = key;
    this.chapImg.fit(234, 250);
    return this;
  }

  showName(text: string): this {
    this.caption.text = text;
    this.caption.atMost(230);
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
