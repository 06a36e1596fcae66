/*
 * Turns LessonPanel to the "szVireo" table and a fixed home, while badge, voice and layout are
 * inherited.
 */
import type { ScreenName } from "#core/screens";
import { single } from "#core/single";
import { LessonPanel } from "./LessonPanel";

/** The chapters of a character of the Vireo edition. */
export class ShiziVireoLessonPanel extends LessonPanel {
  /**
   * The inherited getter would ask `single` for LessonPanel instead.
   */
  static override get Ins(): ShiziVireoLessonPanel {
    return single(ShiziVireoLessonPanel);
  }

  protected override readonly flag = "ShiziLessonPanel";

  protected override get table(): string {
    return "szVireo";
  }

  protected override get home(): ScreenName {
    return "ShiziVireoMainPanel";
  }
}
