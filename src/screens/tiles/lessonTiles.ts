/*
 * Gives each home its own look for a lesson. The shared `setData` of LessonTile stores the key,
 * settles the lock and then calls `paint`, where these classes choose plate, picture and text.
 * Some kinds only take over another's look under a further name, and some switch the lock off.
 */
import type { LessonRecord } from "#course/records";
import { testedIn } from "#course/tables/alphabet";
import { LessonTile } from "./LessonTile";

/** A lesson tile for each home, as the homes' skins name them. */

export class MainGrid extends LessonTile {
  protected override paint(key: string): void {
    this.showPicture(`${key}-b_png`);
  }
}

export class MathMainGrid extends LessonTile {
  protected override paint(key: string): void {
    this.showPicture(`lesson${key}_png`);
  }
}

export class NaoliMainGrid extends MathMainGrid {}

export class PinyinMainGrid extends LessonTile {
  protected override paint(key: string): void {
    this.showPlate("kuang04_png");
    this.showKey(key);
    // Set at every paint, because a tile may be filled again with a key of another length. Only
    // four characters get the smaller size.
    this.LB_Content.size = key.length === 4 ? 40 : 50;
  }
}

export class ShiziMainGrid extends PinyinMainGrid {}

/** The home's skin chooses its plate. */
export class ShiziVireoMainGrid extends LessonTile {
  /**
   * Hides veil and padlock, while `unLock` still tells whether the lesson was reached. It is read
   * in `setData`, after construction, when this value is in place.
   */
  protected override readonly canLock = false;

  constructor(
    size?: number,
    readonly plate = "kuang04_png",
  ) {
    // An undefined size falls back to LessonTile's 124. `plate` is assigned only after this call,
    // so the parent's constructor must not paint.
    super(size);
  }

  protected override paint(key: string, _lesson?: LessonRecord | null): void {
    this.showPlate(this.plate);
    this.showKey(key);
    this.LB_Content.zoom = 1.8;
  }
}

export class EnglishVireoMainGrid extends ShiziVireoMainGrid {
  protected override paint(_key: string, lesson?: LessonRecord | null): void {
    this.showPlate(this.plate);
    this.showPicture(lesson?.lessonIcon ?? "", 0.8);
  }
}

export class MathVireoGrid extends LessonTile {
  protected override readonly canLock = false;

  protected override paint(_key: string, lesson?: LessonRecord | null): void {
    this.showPlate("kuang04_png");
    this.showPicture(`${lesson?.lessonTitle}_png`, 0.84);
  }
}

/** Four plates take turns, over all tiles and for as long as the app runs. */
export class ZimuVireoGrid extends LessonTile {
  static temp = 0;
  protected override readonly canLock = false;

  protected override paint(key: string): void {
    // The counter is read before it goes up: 0 gives "diban1_png", 3 gives "diban4_png" and 4
    // begins again with "diban1_png".
    this.showPlate(`diban${(ZimuVireoGrid.temp++ % 4) + 1}_png`);
    const tested = testedIn(key);
    if (!tested) {
      this.showPicture(`${key}_png`, 0.8);
      return;
    }
    // Picture and text both start in the middle of the tile, so they are moved apart here. At size
    // 124 the picture sits at about 38 and the text at about 88, kept to a width of 52.
    this.showPicture("lessonTest_png", 0.4);
    this.Img.y = this.size * 0.31;
    this.LB_Content.atMost(this.size * 0.42).text = tested;
    this.LB_Content.y = this.size * 0.71;
  }
}

/** Test lessons all look the same. */
export class ZimuTestGrid extends LessonTile {
  protected override paint(): void {
    this.showPicture("lessonTest_png");
  }
}

export class PinyinTestGrid extends ZimuTestGrid {}

export class MathTestGrid extends ZimuTestGrid {}
