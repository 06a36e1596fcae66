import { follows } from "#games/shared/tracing/follows";
import { along, type Line, lengthOf } from "#games/shared/tracing/lines";
import { add, colors, Paper, pen } from "./Paper";

/** A character in a square of 1000 units. */
export interface Hanzi {
  /** The outline of each stroke, as a path, in the order of writing. */
  strokes: string[];
  /** The way of the pen along each stroke. */
  medians: Line[];
  /** Which strokes are the radical's, from 0. */
  radStrokes: number[];
  /** The names of the strokes, joined by "、". */
  ch?: string;
}

export interface Quiz {
  /** Each hears the number of the stroke, from 0. */
  onMistake?(stroke: number): void;
  onRight?(stroke: number): void;
  onComplete(): void;
}

const PEN = 150;
/** Units a millisecond, unless there is too much to write. */
const SPEED = 0.7;
/** The lesson goes on after nine seconds: by then the fullest character must have been seen whole. */
const LONGEST_MS = 7500;
/** After so many mistakes the stroke is shown. */
const PATIENCE = 2;

let count = 0;

/** The pen is through when its whole breadth is. */
const journey = (way: Line) => lengthOf(way) + PEN;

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
    const { medians } = this.hanzi;
    const speed = Math.max(SPEED, medians.reduce((sum, way) => sum + journey(way), 0) / LONGEST_MS);
    for (const stroke of medians.keys()) {
      await this.#show(stroke, speed);
      this.#ink(stroke);
    }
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
    const { medians } = this.hanzi;
    let stroke = 0;
    let mistakes = 0;
    let mark = this.#markStart(stroke);
    this.hearLines((line) => {
      if (stroke === medians.length) return;
      if (!follows(line, medians, stroke)) {
        onMistake?.(stroke);
        if (++mistakes >= PATIENCE) void this.#show(stroke, SPEED);
        return;
      }
      this.#ink(stroke);
      mark.remove();
      onRight?.(stroke);
      mistakes = 0;
      if (++stroke === medians.length) onComplete();
      else mark = this.#markStart(stroke);
    });
  }

  #ink(stroke: number): void {
    add(this.#written, "path", { d: this.hanzi.strokes[stroke]!, fill: colors.ink });
  }

  /** Tints a stroke, and puts an arrow where it begins. */
  #markStart(stroke: number): Element {
    const places = along(this.hanzi.medians[stroke]!, 30);
    // Past the slant with which the brush sets down.
    const [[x, y], [fromX, fromY], [toX, toY]] = [places[0]!, places[1]!, places[3] ?? places.at(-1)!];
    const angle = (Math.atan2(toY - (y + fromY) / 2, toX - (x + fromX) / 2) * 180) / Math.PI;
    const mark = add(this.paper, "g", {});
    add(mark, "path", { d: this.hanzi.strokes[stroke]!, fill: colors.start, opacity: 0.3 });
    const arrow = add(add(mark, "g", { transform: `translate(${x} ${y}) rotate(${angle})` }), "g", {});
    add(arrow, "circle", { r: 38, fill: colors.start, stroke: "#fff", "stroke-width": 6 });
    add(arrow, "path", { d: "M-22-7H0V-20L25 0 0 20V7H-22Z", fill: "#fff" });
    arrow.animate(
      { transform: ["scale(1)", "scale(1.2)", "scale(1)"] },
      { duration: 1200, iterations: Infinity },
    );
    return mark;
  }

  /** A broad pen goes along the stroke, shows only inside its outline, and leaves nothing. */
  async #show(stroke: number, speed: number): Promise<void> {
    const way = this.hanzi.medians[stroke]!;
    const id = `stroke${count++}`;
    const group = add(this.#written, "g", {});
    add(add(group, "clipPath", { id }), "path", { d: this.hanzi.strokes[stroke]! });
    const line = pen(group, way, colors.hint, PEN);
    const length = journey(way);
    line.setAttribute("clip-path", `url(#${id})`);
    line.setAttribute("stroke-dasharray", `${length} ${length + PEN}`);
    await line.animate({ strokeDashoffset: [length, 0] }, { duration: length / speed }).finished;
    group.remove();
  }
}
