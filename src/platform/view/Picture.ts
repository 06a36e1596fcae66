import { Sprite, Texture } from "pixi.js";
import { res } from "../resources/Resources";
import { View } from "./View";

/** A picture by key. It has its own size at once, until it is given another, and shows when its pixels have come. */
export class Picture extends View {
  /** For a mask in the picture's shape, with the channel "alpha"; the picture itself would let through its box. */
  readonly sprite = new Sprite(Texture.EMPTY);
  #source = "";

  constructor(source = "") {
    super();
    this.addChild(this.sprite);
    if (source) this.source = source;
  }

  get source(): string {
    return this.#source;
  }

  /** Another picture takes its own size. */
  set source(key: string) {
    this.#source = key;
    this.sprite.texture = (key && res.texture(key)) || Texture.EMPTY;
    const { width, height } = this.natural;
    this.sized(width, height);
  }

  get natural(): { width: number; height: number } {
    const { texture } = this.sprite;
    return texture === Texture.EMPTY
      ? { width: 0, height: 0 }
      : { width: texture.width, height: texture.height };
  }

  /** As large as the box allows, with its proportions kept. */
  fit(width: number, height = width): this {
    const { width: w, height: h } = this.natural;
    if (!w || !h) return this;
    const factor = Math.min(width / w, height / h);
    this.sized(w * factor, h * factor);
    return this;
  }

  override layout(): void {
    this.sprite?.setSize(this.width, this.height);
  }
}
