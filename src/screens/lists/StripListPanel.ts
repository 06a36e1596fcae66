import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { ChapterListSkin } from "#skins/screens/chapters";
import { ChapterListPanel } from "./ChapterListPanel";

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
    const distance = this.distance(tiles.length);
    tiles.forEach((tile, i) => {
      tile.position.set((i + 0.5) * distance, 170);
    });
    this.chapsContainer.width = tiles.length * distance;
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
