import { Component, Skinned } from "#platform/view/Component";
import { Label } from "#platform/view/Label";
import { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { character, GlyphRowSkin } from "#skins/tiles";

/** How a Chinese character is written. */
export interface CharacterStyle {
  size?: number;
  color?: number | string;
  /** The picture of a frame around it. */
  kuang?: string;
}

/** What is to be learned, large: pictures side by side, or a text. */
export abstract class GlyphRow extends Skinned(GlyphRowSkin, Component) {
  /** As large as the box allows, with its proportions kept; in the middle of its parent unless told otherwise. */
  override setSize(width: number, height: number, centre = true): void {
    // Where its pictures are missing, it has no size.
    if (this.width && this.height) this.zoom = Math.min(width / this.width, height / this.height);
    // A character is made far larger than most games show it. Some enlarge the tile, but none more than twice.
    const zoom = Math.min(1, 2 * this.zoom);
    for (const view of this.GP_Content.children) if (view instanceof Label) view.sharpAt(zoom);
    if (centre) this.pin = { centerX: 0, centerY: 0 };
  }

  protected showPictures(keys: string[]): void {
    this.kuang.visible = false;
    this.#show(keys.map((key) => new Picture(key)));
  }

  protected showCharacter(text: string, { size, color, kuang = "" }: CharacterStyle = {}): void {
    this.#show([character(text, size, color)]);
    this.kuang.source = kuang;
    this.kuang.visible = kuang !== "";
    this.kuang.position.set(this.width / 2, this.height / 2);
  }

  #show(views: View[]): void {
    this.GP_Content.fill(...views);
    this.sized(this.GP_Content.width, this.GP_Content.height);
  }
}
