import { follows } from "../../src/games/learn/tracing/follows";
import type { Line, Point } from "../../src/games/learn/tracing/lines";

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

const SPACE = 1000;
const PEN = 220;
/** Units a millisecond. */
const SPEED = 0.7;
/** After so many mistakes the stroke is shown. */
const PATIENCE = 2;
const colors = { outline: "#dfe6f3", ink: "#2b3a67", hint: "#ffc14d" };

let count = 0;

export const add = <Name extends keyof SVGElementTagNameMap>(
  parent: Element,
  name: Name,
  attributes: Record<string, string | number>,
): SVGElementTagNameMap[Name] => {
  const element = document.createElementNS("http://www.w3.org/2000/svg", name);
  for (const [key, value] of Object.entries(attributes)) element.setAttribute(key, String(value));
  return parent.appendChild(element);
};

/** Shows how a character is written, or lets it be written. */
export class StrokeView {
  readonly #paper: SVGSVGElement;
  readonly #written: SVGGElement;

  constructor(
    target: Element,
    readonly hanzi: Hanzi,
    size: number,
    margin = 5,
  ) {
    const side = size - 2 * margin;
    const box = { x: margin, y: margin, width: side, height: side, viewBox: `0 0 ${SPACE} ${SPACE}` };
    this.#paper = add(target, "svg", box);
    for (const d of hanzi.strokes) add(this.#paper, "path", { d, fill: colors.outline });
    this.#written = add(this.#paper, "g", {});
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
    this.#hearLines((line) => {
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
    const pen = add(group, "polyline", {
      points: way.join(" "),
      fill: "none",
      stroke: color,
      "stroke-width": PEN,
      "stroke-linecap": "round",
      "stroke-linejoin": "round",
      "clip-path": `url(#${id})`,
    });
    const length = pen.getTotalLength() + PEN;
    pen.setAttribute("stroke-dasharray", `${length} ${length + PEN}`);
    const frames = [{ strokeDashoffset: length }, { strokeDashoffset: 0 }];
    await pen.animate(frames, { duration: length / SPEED }).finished;
    return group;
  }

  /** Draws along with a finger, and hears each line when the finger is lifted. */
  #hearLines(hear: (line: Line) => void): void {
    const paper = this.#paper;
    const at = ({ clientX, clientY }: PointerEvent): Point => {
      const { x, y } = new DOMPoint(clientX, clientY).matrixTransform(paper.getScreenCTM()!.inverse());
      return [x, y];
    };
    add(paper, "rect", { width: SPACE, height: SPACE, fill: "transparent" });
    paper.style.touchAction = "none";
    paper.addEventListener("pointerdown", (down) => {
      const line: Line = [at(down)];
      const trail = add(paper, "polyline", {
        fill: "none",
        stroke: colors.hint,
        "stroke-width": 50,
        "stroke-linecap": "round",
        "stroke-linejoin": "round",
      });
      const done = new AbortController();
      const heard = (run: (event: PointerEvent) => void) => (event: PointerEvent) => {
        if (event.pointerId === down.pointerId) run(event);
      };
      const end = (isWhole: boolean) =>
        heard(() => {
          done.abort();
          trail.remove();
          if (isWhole) hear(line);
        });
      const move = heard((event) => {
        line.push(at(event));
        trail.setAttribute("points", line.join(" "));
      });
      const { signal } = done;
      window.addEventListener("pointermove", move, { signal });
      window.addEventListener("pointerup", end(true), { signal });
      window.addEventListener("pointercancel", end(false), { signal });
    });
  }
}
