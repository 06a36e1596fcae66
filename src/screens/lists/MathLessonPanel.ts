/*
 * Fits the strip list to the plain maths lessons: the header is just the lesson's icon, and a
 * tile's picture is named by the whole chapter id, so "sx_3_2" shows "sx_3_2_png".
 */
import { single } from "#core/single";
import type { ChapterRecord, LessonRecord } from "#course/records";
import { ChapterTile } from "./ChapterTile";
import { StripListPanel } from "./StripListPanel";

/** The chapters of a maths lesson. */
export class MathLessonPanel extends StripListPanel {
  static get Ins(): MathLessonPanel {
    return single(MathLessonPanel);
  }

  protected override readonly home = "MathMainPanel";

  protected override showHeader({ lessonIcon }: LessonRecord): void {
    this.showIcon(lessonIcon);
  }

  protected override tileFor(chap: ChapterRecord): ChapterTile {
    return new ChapterTile(chap).showPicture(`${chap.chapID}_png`);
  }
}
