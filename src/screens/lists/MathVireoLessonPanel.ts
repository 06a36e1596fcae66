/*
 * Fits the strip list to the "sxVireo" table, with its own home, flag and header, and with wider
 * spacing than the strip's usual 310.
 */
import { single } from "#core/single";
import type { LessonRecord } from "#course/records";
import { StripListPanel } from "./StripListPanel";

/** The chapters of a lesson of the maths Vireo edition. */
export class MathVireoLessonPanel extends StripListPanel {
  static get Ins(): MathVireoLessonPanel {
    return single(MathVireoLessonPanel);
  }

  protected override readonly home = "MathVireoMainPanel";
  protected override readonly flag = "MathLessonPanel";

  protected override get table(): string {
    return "sxVireo";
  }

  protected override distance(count: number): number {
    // `arrange` may still narrow this: three chapters keep 380, four get 1320 / 4 = 330.
    return count === 2 ? 500 : 380;
  }

  protected override showHeader({ lessonIcon, lessonTitle }: LessonRecord): void {
    this.showIcon(lessonIcon);
    // Cleared when there is an icon, as a title from an earlier lesson would remain.
    this.lessonTitle.text = lessonIcon ? "" : lessonTitle;
  }
}
