/*
 * Fits the strip list to the "zmVireo" table. The header depends on whether `testedIn` finds
 * something for the current key, and the tiles show a picture together with the chapter's name.
 */
import { single } from "#core/single";
import type { ChapterRecord, LessonRecord } from "#course/records";
import { testedIn } from "#course/tables/alphabet";
import { ChapterTile } from "./ChapterTile";
import { StripListPanel } from "./StripListPanel";

/** The chapters of a lesson of the letters' Vireo edition. */
export class ZimuVireoLessonPanel extends StripListPanel {
  static get Ins(): ZimuVireoLessonPanel {
    return single(ZimuVireoLessonPanel);
  }

  protected override readonly home = "ZimuVireoMainPanel";
  protected override readonly flag = "ZimuLessonPanel";

  protected override get table(): string {
    return "zmVireo";
  }

  protected override showHeader({ lessonName, lessonTitle }: LessonRecord): void {
    const tested = testedIn(this._curent_data);
    // With a find, it follows the lesson's title; otherwise the lesson's name is set after "字母".
    this.lessonTitle.text = tested ? `${lessonTitle} ${tested}` : `字母${lessonName}`;
  }

  protected override tileFor(chap: ChapterRecord): ChapterTile {
    // Only the last part of the id counts, so an id ending in "_3" shows "letter_3_png".
    return new ChapterTile(chap).showPicture(`letter_${chap.chapID.split("_").at(-1)}_png`, chap.chapName);
  }
}
