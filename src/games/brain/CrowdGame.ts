import { Utils } from "#core/Utils";
import type { View } from "#platform/view/View";
import { BrainGame } from "./BrainGame";

/** A crowd to look at; when it has gone there is something to answer with. */
export abstract class CrowdGame extends BrainGame {
  declare readonly shangGroup: View;
  /** What is asked about it. */
  declare readonly xiaGroup: View;
  declare readonly aniGroups: View[];

  protected override begin(): void {
    super.begin();
    this.startGroup.visible = false;
    this.goOn();
  }

  /** Shows the figures in random places, for a shorter time from level to level. */
  protected showCrowd(figures: readonly string[], zoomOf: (name: string) => number): void {
    Utils.shuffle([...this.aniGroups]).forEach((place, i) => {
      const name = figures[i];
      place.destroyChildren();
      if (name) Utils.playDb(name, place, { motion: "idle", scaleX: zoomOf(name) });
    });
    this.shangGroup.visible = true;
    this.xiaGroup.visible = false;
    this.startGroup.visible = true;
    this.startClock(Math.max(60 - 5 * this.level, 20), () => this.startDati());
  }

  protected override startDati(): void {
    super.startDati();
    this.shangGroup.visible = false;
    this.xiaGroup.visible = true;
  }
}
