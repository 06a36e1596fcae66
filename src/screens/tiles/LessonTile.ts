import { LessonManager } from "#course/LessonManager";
import { printed } from "#course/pinyin";
import type { LessonRecord } from "#course/records";
import { Component, Skinned } from "#platform/view/Component";
import { LessonTileSkin } from "#skins/screens/tiles";

/** A lesson on a course's home. A kind of tile says what it shows, and whether it is ever locked. */
export abstract class LessonTile extends Skinned(LessonTileSkin, Component) {
  /** The lesson's key. */
  data = "";
  /** Whether the child has got this far. */
  unLock = false;
  protected readonly canLock: boolean = true;

  constructor(readonly size = 124) {
    super();
    this.sized(size).anchor();
    for (const part of [this.bg, this.Img, this.LB_Content]) part.position.set(size / 2);
    this.veil.width = size;
    this.veil.height = size;
    this.Img_Lock.fit(size * 0.42).position.set(size * 0.9, size * 0.86);
  }

  setData(key: string, lesson?: LessonRecord | null): void {
    this.data = key;
    this.unLock = LessonManager.unLockArray.includes(key);
    this.veil.visible = this.canLock && !this.unLock;
    this.Img_Lock.visible = this.veil.visible;
    this.paint(key, lesson);
  }

  protected abstract paint(key: string, lesson?: LessonRecord | null): void;

  protected showPicture(key: string, part = 1): void {
    this.Img.source = key;
    this.Img.fit(this.size * part);
  }

  protected showPlate(key: string): void {
    this.bg.source = key;
    this.bg.fit(this.size);
  }

  /** The key as it is written: "v" stands for "ü". */
  protected showKey(key: string): void {
    this.LB_Content.text = printed(key);
  }
}
