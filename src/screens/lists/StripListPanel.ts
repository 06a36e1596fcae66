import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { ChapterListSkin } from "#skins/screens/chapters";
import { ChapterListPanel } from "./ChapterListPanel";

/** So many chapters are in view together, smaller if need be. */
const IN_VIEW = 6;
const ROOM = 1320;
const GAP = 14;

/** A lesson's chapters side by side, in a strip that a finger moves where they are many. */
export abstract class StripListPanel extends Skinned(ChapterListSkin, ChapterListPanel) {
  /** From the middle of one chapter to the next. */
  protected distance(_count: number): number {
    return 310;
  }

  protected showIcon(key: string): void {
    this.lessonIcon.source = key;
    this.lessonIcon.fit(640, 190);
  }

  protected override arrange(tiles: View[]): void {
    const count = tiles.length;
    const distance = count > IN_VIEW ? this.distance(count) : Math.min(this.distance(count), ROOM / count);
    tiles.forEach((tile, i) => {
      tile.position.set((i + 0.5) * distance, 170);
      tile.zoom = Math.min(1, (distance - GAP) / tile.width);
    });
    this.chapsContainer.width = count * distance;
    this.onResize();
  }

  override onResize(): void {
    this.strip.width = this.width;
    this.strip.x = (1334 - this.width) / 2;
    const { width } = this.chapsContainer;
    if (width < this.strip.width) this.chapsContainer.x = (this.strip.width - width) / 2;
    else this.strip.keepInRange();
  }

  override clickClose(): void {
    this.strip.scrollX = 0;
    super.clickClose();
  }
}
