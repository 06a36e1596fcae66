import { follows } from "#games/shared/tracing/follows";
import type { Line } from "#games/shared/tracing/lines";
import { add, colors, Paper, pen } from "./Paper";

/** A character in a square of 1000 units. */
export interface Hanzi {
  /** The outline of each stroke, as a path, in the order of writing. */
  strokes: string[];
  /** The way of the pen along each stroke. */
  medians: Line[];
  /** The names of the strokes, joined by "、". */
  ch?: string;
}

export interface Quiz {
  /** Each hears the number of the stroke, from 0. */
  onMistake?(stroke: number): void;
  onRight?(stroke: number): void;
  onComplete(): void;
}

const PEN = 220;
/** Units a millisecond. */
const SPEED = 0.7;
/** After so many mistakes the stroke is shown. */
const PATIENCE = 2;

let count = 0;

/** Shows how a character is written, or lets it be written. */
export class StrokeView extends Paper {
  readonly #written: SVGGElement;

  constructor(
    target: Element,
    readonly hanzi: Hanzi,
    size: number,
  ) {
    super(target, size);
    for (const d of hanzi.strokes) add(this.paper, "path", { d, fill: colors.outline });
    this.#written = add(this.paper, "g", {});
  }

  /** Writes the character once. */
  async animate(): Promise<void> {
    this.#written.replaceChildren();
    for (const stroke of this.hanzi.strokes.keys()) await this.#write(stroke, colors.ink);
  }

  /** Writes it again and again, with a pause in between. */
  async loop(pause: number): Promise<void> {
    for (;;) {
      await this.animate();
      await new Promise((go) => setTimeout(go, pause));
    }
  }

  /** Lets the strokes be traced in their order. */
  quiz({ onMistake, onRight, onComplete }: Quiz): void {
    let stroke = 0;
    let mistakes = 0;
    this.hearLines((line) => {
      const way = this.hanzi.medians[stroke];
      if (!way) return;
      if (!follows(line, way)) {
        onMistake?.(stroke);
        if (++mistakes >= PATIENCE) void this.#hint(stroke);
        return;
      }
      add(this.#written, "path", { d: this.hanzi.strokes[stroke]!, fill: colors.ink });
      onRight?.(stroke);
      stroke++;
      mistakes = 0;
      if (stroke === this.hanzi.strokes.length) onComplete();
    });
  }

  async #hint(stroke: number): Promise<void> {
    const shown = await this.#write(stroke, colors.hint);
    shown.remove();
  }

  /** A broad pen goes along the stroke and shows only inside its outline. */
  async #write(stroke: number, color: string): Promise<Element> {
    const way = this.hanzi.medians[stroke]!;
    const id = `stroke${count++}`;
    const group = add(this.#written, "g", {});
    add(add(group, "clipPath", { id }), "path", { d: this.hanzi.strokes[stroke]! });
    const line = pen(group, way, color, PEN);
    line.setAttribute("clip-path", `url(#${id})`);
    const length = line.getTotalLength() + PEN;
    line.setAttribute("stroke-dasharray", `${length} ${length + PEN}`);
    const frames = [{ strokeDashoffset: length }, { strokeDashoffset: 0 }];
    await line.animate(frames, { duration: length / SPEED }).finished;
    return group;
  }
}
