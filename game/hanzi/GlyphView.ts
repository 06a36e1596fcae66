import type { Line } from "#games/shared/tracing/lines";
import { loadLaterFonts } from "#platform/fonts";
import { add, colors, Paper, pen, SPACE } from "./Paper";
import type { Quiz } from "./StrokeView";

const FONT = { family: "LXGW WenKai", size: 860 };
/** From the middle of a character down to its baseline. */
const BASELINE = SPACE / 2 + 0.38 * FONT.size;
const PEN = 130;
/** What may stay unwritten. */
const REST = 0.08;
/** How much smaller the picture is by which the page sees what is written. */
const SCALE = 0.1;

/** A character whose strokes aren't known: it is shown as it is printed, and traced in any order. */
export class GlyphView extends Paper {
  readonly #written: SVGGElement;

  constructor(
    target: Element,
    readonly zi: string,
    size: number,
  ) {
    super(target, size);
    void loadLaterFonts("../../");
    this.#print(this.paper);
    this.#print(add(this.paper, "clipPath", { id: "glyph" }));
    this.#written = add(this.paper, "g", { "clip-path": "url(#glyph)" });
  }

  async animate(): Promise<void> {
    add(this.#written, "rect", { width: SPACE, height: SPACE, fill: colors.ink });
  }

  loop(): Promise<void> {
    return this.animate();
  }

  quiz({ onComplete }: Quiz): void {
    let rest: CanvasRenderingContext2D | undefined;
    let whole = 0;
    let isDone = false;
    this.hearLines((line) => {
      if (isDone) return;
      if (!rest) {
        rest = this.#picture();
        whole = inked(rest);
      }
      pen(this.#written, line, colors.ink, PEN);
      rub(rest, line);
      isDone = inked(rest) <= REST * whole;
      if (isDone) {
        void this.animate();
        onComplete();
      }
    });
  }

  #print(parent: Element): void {
    const { family, size } = FONT;
    const place = { x: SPACE / 2, y: BASELINE, "text-anchor": "middle", fill: colors.outline };
    add(parent, "text", { ...place, "font-family": family, "font-size": size }).textContent = this.zi;
  }

  /** The character in small, from which is rubbed out what has been written. */
  #picture(): CanvasRenderingContext2D {
    const canvas = document.createElement("canvas");
    canvas.width = canvas.height = SPACE * SCALE;
    const picture = canvas.getContext("2d", { willReadFrequently: true })!;
    picture.scale(SCALE, SCALE);
    picture.font = `${FONT.size}px "${FONT.family}"`;
    picture.textAlign = "center";
    picture.fillText(this.zi, SPACE / 2, BASELINE);
    return picture;
  }
}

function rub(picture: CanvasRenderingContext2D, line: Line): void {
  picture.globalCompositeOperation = "destination-out";
  picture.lineWidth = PEN;
  picture.lineCap = picture.lineJoin = "round";
  picture.beginPath();
  for (const [x, y] of line) picture.lineTo(x, y);
  picture.stroke();
}

function inked(picture: CanvasRenderingContext2D): number {
  const { width, height } = picture.canvas;
  const { data } = picture.getImageData(0, 0, width, height);
  let count = 0;
  for (let i = 3; i < data.length; i += 4) if (data[i]! > 127) count++;
  return count;
}
