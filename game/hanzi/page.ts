import { add } from "./Paper";
import { zi } from "./query";
import { type Hanzi, StrokeView } from "./StrokeView";

/** What the native app puts into a page to hear from it. */
interface Host {
  writeRes(report: string): void;
}

declare global {
  interface Window {
    hanziArray?: Record<string, Hanzi>;
    bihua?: Host;
    write?: Host;
  }
}

const target = document.getElementById("grid-background-target")!;

// A finger that rests on a laptop's screen would open the browser's menu, and lose its stroke.
target.addEventListener("contextmenu", (event) => event.preventDefault());

/** The page's width as it opens; a view that isn't laid out yet has none. */
const width = document.documentElement.clientWidth || 400;

// What is drawn grows and shrinks with the page's width, whatever its height.
target.setAttribute("viewBox", `0 0 ${width} 1`);
target.setAttribute("preserveAspectRatio", "xMinYMin");

/** A part of the page's width. */
export const share = (part: number) => width * part;

export function drawGrid(size: number): void {
  const middle = size / 2;
  for (const [x1, y1, x2, y2] of [
    [0, 0, size, size],
    [size, 0, 0, size],
    [middle, 0, middle, size],
    [0, middle, size, middle],
  ]) {
    add(target, "line", { x1: x1!, y1: y1!, x2: x2!, y2: y2!, stroke: "#DDD", "stroke-width": width / 300 });
  }
}

/** The character asked for, if the table has it. */
export const open = (size: number, table: Record<string, Hanzi>) =>
  Object.keys(table).includes(zi) ? new StrokeView(target, table[zi]!, size) : undefined;
