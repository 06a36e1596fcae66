import { ChapterTileSkin } from "../../../resource/eui_skins/screens/chapters";
import { LFilter } from "../../core/widgets/LFilter";
import type { ChapterRecord } from "../../course/records";
import { Component, Skinned } from "../../platform/view/Component";

/** A chapter that can be tapped. */
export class ChapterTile extends Skinned(ChapterTileSkin, Component) {
  constructor(readonly chap: ChapterRecord) {
    super();
    this.width = 230;
    this.height = 250;
    this.anchor();
    this.lock.visible = !chap.chapIsUnLock;
  }

  showPicture(key: string): this {
    this.chapImg.source = key;
    this.chapImg.fit(200, 220);
    return this;
  }

  showName(text: string): this {
    this.caption.text = text;
    this.caption.atMost(190);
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
