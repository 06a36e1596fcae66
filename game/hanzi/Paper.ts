/*
 * Creates SVG elements that are appended as soon as they are made, and turns a finger's way across
 * a square into a line in the square's own units. A subclass draws into the nested svg and passes
 * in a hearer. From the first touch on, listeners on the window follow that finger, and only a
 * lift hands the line over; a cancelled touch is dropped.
 */
import type { Line, Point } from "#games/shared/tracing/lines";

const SPACE = 1000;
export const colors = { outline: "#dfe6f3", ink: "#2b3a67", hint: "#ffc14d", start: "#5cb82c" };

export const add = <Name extends keyof SVGElementTagNameMap>(
  parent: Element,
  name: Name,
  attributes: Record<string, string | number>,
): SVGElementTagNameMap[Name] => {
  const element = document.createElementNS("http://www.w3.org/2000/svg", name);
  for (const [key, value] of Object.entries(attributes)) element.setAttribute(key, String(value));
  return parent.appendChild(element);
};

/** A line that a pen draws. */
export const pen = (parent: Element, line: Line, stroke: string, width: number) =>
  add(parent, "polyline", {
    points: line.join(" "),
    fill: "none",
    stroke,
    "stroke-width": width,
    "stroke-linecap": "round",
    "stroke-linejoin": "round",
  });

/** A square of 1000 units to write on. */
export class Paper {
  protected readonly paper: SVGSVGElement;

  constructor(target: Element, size: number, margin = 5) {
    // A size of 400 with the margin of 5 leaves a side of 390, on which the viewBox spreads its
    // 1000 units.
    const side = size - 2 * margin;
    const box = { x: margin, y: margin, width: side, height: side, viewBox: `0 0 ${SPACE} ${SPACE}` };
    this.paper = add(target, "svg", box);
  }

  /** Draws along with a finger, and hears each line when the finger is lifted. */
  protected hearLines(hear: (line: Line) => void): void {
    const { paper } = this;
    // Browsers agree on where this lies, but not on the paper's own matrix.
    const square = add(paper, "rect", { width: SPACE, height: SPACE, fill: "transparent" });
    // On a square 390 pixels wide, a touch 195 from its left edge gives 195 / 390 * 1000 = 500. A
    // finger that slides off the square gives values below 0 or above 1000.
    const at = ({ clientX, clientY }: PointerEvent): Point => {
      const { x, y, width, height } = square.getBoundingClientRect();
      return [((clientX - x) / width) * SPACE, ((clientY - y) / height) * SPACE];
    };
    paper.addEventListener("pointerdown", (down) => {
      const line: Line = [at(down)];
      const trail = pen(paper, line, colors.hint, 50);
      const done = new AbortController();
      // Another finger has another pointerId; without this check its moves would end up in this
      // line too.
      const heard = (run: (event: PointerEvent) => void) => (event: PointerEvent) => {
        if (event.pointerId === down.pointerId) run(event);
      };
      const end = (isWhole: boolean) =>
        heard(() => {
          // One abort takes away all three window listeners, so a line is heard at most once.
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
