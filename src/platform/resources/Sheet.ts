import { ImageSource, Rectangle, Texture } from "pixi.js";
import { warnOnce } from "../log";
import { downloadInTurn, type Wanted } from "../turns";
import type { BundleImage } from "./bundle";

/**
 * How long a sheet that is shown and couldn't be had rests before it is asked for again: longer each time, for while it is
 * asked for, what can wait doesn't come.
 */
const REST_MS = 2000;
const MOST_REST_MS = 16_000;

/**
 * An image that holds many pictures. They can be cut from it at any time, in their true size, and are clear
 * while it isn't decoded. Its file is small and may be kept; its pixels are large and are held only to be shown.
 */
export class Sheet extends ImageSource implements Wanted {
  /** When it was last on the stage. */
  shownAt = 0;
  turn = 0;
  /** Its file has neither come nor failed to, and is worth waiting for. */
  isNew = true;

  #file?: Promise<Blob | undefined>;
  #decoding?: Promise<void>;
  #pixels?: ImageBitmap;
  #failedAt = Number.NEGATIVE_INFINITY;
  #rest = REST_MS;

  constructor(
    readonly address: string,
    readonly image: BundleImage,
  ) {
    const { width, height, density } = image;
    super({ width: width / density, height: height / density, resolution: density });
    this.#take(undefined);
  }

  get isDecoded(): boolean {
    return this.#pixels !== undefined;
  }

  /** What its pixels take in memory now. */
  get bytes(): number {
    return this.isDecoded ? this.image.width * this.image.height * 4 : 0;
  }

  cut(key: string): Texture {
    const { frames, density } = this.image;
    const [x = 0, y = 0, w = 0, h = 0, left, top, fullW, fullH] = frames[key]!.map((n) => n / density);
    return new Texture({
      source: this,
      frame: new Rectangle(x, y, w, h),
      ...(left === undefined
        ? {}
        : { orig: new Rectangle(0, 0, fullW, fullH), trim: new Rectangle(left, top, w, h) }),
    });
  }

  /** Nothing when the file can't be had; the next call asks again. */
  fetch(turn: number): Promise<Blob | undefined> {
    this.turn = Math.max(this.turn, turn);
    this.#file ??= downloadInTurn(this)
      .then(onlyImage)
      .catch(() => this.#fail())
      .finally(() => {
        this.isNew = false;
      });
    return this.#file;
  }

  /** Ends when the pixels are there or have failed to come; nothing when there is nothing to wait for. */
  decode(turn: number): Promise<void> | undefined {
    if (this.#pixels || performance.now() < this.#failedAt + this.#rest) return undefined;
    const file = this.fetch(turn);
    this.#decoding ??= file
      .then(async (file) => file && this.#take(await createImageBitmap(file)))
      .catch(() => this.#fail())
      .finally(() => {
        this.#decoding = undefined;
      });
    // What has failed before may come, but no frame is held back for it.
    return this.#failedAt > 0 ? undefined : this.#decoding;
  }

  dropPixels(): void {
    this.#take(undefined);
  }

  dropFile(): void {
    this.#file = undefined;
  }

  /** The size in units stays, so that what was cut from the sheet fits whatever the graphics card is given. */
  #take(pixels: ImageBitmap | undefined): void {
    this.#pixels?.close();
    this.#pixels = pixels;
    if (pixels) this.#failedAt = Number.NEGATIVE_INFINITY;
    // What has no resource a plain canvas leaves out, and a graphics card holds one clear pixel for it.
    this.resource = pixels as ImageBitmap;
    this.uploadMethodId = pixels ? "image" : "unknown";
    this.pixelWidth = pixels?.width ?? 1;
    this.pixelHeight = pixels?.height ?? 1;
    this.unload();
  }

  #fail(): undefined {
    this.#file = undefined;
    this.#rest = Math.min(this.#failedAt > 0 ? 2 * this.#rest : REST_MS, MOST_REST_MS);
    this.#failedAt = performance.now();
    warnOnce(`${this.address} can't be had.`);
  }
}

/** A server, or a network that wants a login, may answer with a page of its own. */
async function onlyImage(file: Blob): Promise<Blob> {
  if ((await file.slice(8, 12).text()) !== "WEBP") throw new Error("Not an image.");
  return file.slice(0, file.size, "image/webp");
}
