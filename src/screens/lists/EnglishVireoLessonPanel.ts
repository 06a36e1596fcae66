/*
 * Shows the chapters of one English topic as picture tiles, taken from a table of its own, and
 * leads back to the English Vireo home.
 */
import { single } from "#core/single";
import type { ChapterRecord, LessonRecord } from "#course/records";
import { EnglishVireoGrid } from "../tiles/EnglishVireoGrid";
import { StripListPanel } from "./StripListPanel";

/** The chapters of an English topic. */
export class EnglishVireoLessonPanel extends StripListPanel {
  static get Ins(): EnglishVireoLessonPanel {
    return single(EnglishVireoLessonPanel);
  }

  protected override readonly home = "EnglishVireoMainPanel";
  protected override readonly flag = "EnglishLessonPanel";

  /**
   * Fixed, so the chapters shown do not depend on the current course.
   */
  protected override get table(): string {
    return "enVireo";
  }

  /**
   * A lesson without an icon hands on an empty key.
   */
  protected override showHeader({ lessonChapIcon = "" }: LessonRecord): void {
    this.showIcon(lessonChapIcon);
  }

  protected override tileFor(chap: ChapterRecord): EnglishVireoGrid {
    const tile = new EnglishVireoGrid();
    tile.setData(chap);
    return tile;
  }
}
