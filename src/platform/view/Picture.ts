import { type Container, Sprite, Texture } from "pixi.js";
import { res } from "../resources/Resources";
import { View } from "./View";

/**
 * A picture by key. It has the size of its texture until one is given, and shows nothing while there is no such
 * picture.
 */
export class Picture extends View {
  #sprite = new Sprite(Texture.EMPTY);
  #source = "";
  #box?: [width: number, height: number, grow: boolean];

  constructor(source = "") {
    super();
    this.addChild(this.#sprite);
    if (source) this.source = source;
  }

  get source(): string {
    return this.#source;
  }

  /** Another picture takes its own size. */
  set source(key: string) {
    this.#source = key;
    this.#box = undefined;
    this.#sprite.texture = texture(key);
    this.#takeNatural();
  }

  /** Shows what has been loaded, or let go, since the source was set. */
  refresh(): void {
    const now = texture(this.#source);
    if (now === this.#sprite.texture) return;
    this.#sprite.texture = now;
    if (this.#box) this.fit(...this.#box);
    else if (this.width === 0) this.#takeNatural();
    else this.layout();
  }

  get natural(): { width: number; height: number } {
    const { texture } = this.#sprite;
    return texture === Texture.EMPTY
      ? { width: 0, height: 0 }
      : { width: texture.width, height: texture.height };
  }

  /** As large as the box allows, with its proportions kept; smaller pictures grow unless `grow` is false. */
  fit(width: number, height = width, grow = true): this {
    this.#box = [width, height, grow];
    const { width: w, height: h } = this.natural;
    if (!w || !h) return this;
    const factor = Math.min(width / w, height / h, grow ? Number.POSITIVE_INFINITY : 1);
    this.width = w * factor;
    this.height = h * factor;
    return this;
  }

  override layout(): void {
    this.#sprite?.setSize(this.width, this.height);
  }

  #takeNatural(): void {
    const { width, height } = this.natural;
    this.width = width;
    this.height = height;
  }
}

const texture = (key: string): Texture => (key && res.texture(key)) || Texture.EMPTY;

/** Refreshes all pictures below a view. */
export function refreshPictures(view: Container): void {
  if (view instanceof Picture) view.refresh();
  else for (const child of view.children) refreshPictures(child);
}
