import type { Scroller } from "#platform/view/Scroller";
import { VireoHomePanel } from "./VireoHomePanel";

/** A Vireo home whose lessons stand in a strip as wide as the stage. */
export abstract class StripHomePanel extends VireoHomePanel {
  declare readonly GP_Content: Scroller;

  override onResize(): void {
    const strip = this.GP_Content;
    strip.content.y = (this.height - strip.content.height) / 2;
    strip.keepInRange();
  }
}
