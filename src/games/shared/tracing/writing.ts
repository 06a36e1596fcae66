import { type DrawType, StrokeDrawType } from "#course/strokes";
import { DotTrace } from "./DotTrace";
import { englishLines } from "./english";
import { digitLines, type Line, letterLines, line, type Point } from "./lines";
import { PartTrace } from "./PartTrace";
import { isCurved, type Rect, START_ZONE, setOff, Trace, type Tracing } from "./Trace";

/** How thick the strokes are. */
export const PEN = 56;
/** What is written on. */
export const SHEET = { width: 800, height: 560 };
/** How large a letter or digit is at most. */
const HEIGHT = 400;
const WIDTH = 600;
/** Each digit has a cell of its own. */
const CELL = { width: 330, height: 470 };
/** How far past its start line a curved stroke begins, so that a trembling finger doesn't cross it. */
const TREMBLE = 45;
/** All English letters have one scale, at which the tallest and the longest fit the sheet. */
const ENGLISH = { scale: 1.8, pen: 40, top: -80, bottom: 180 };

/** A stroke in its place about the middle of the sheet. */
export interface Stroke {
  /** What is drawn, and where the finger goes; a single point is a dot. */
  way: Line;
  /** How thick it is. */
  pen: number;
  trace: Tracing;
}

export interface Writing {
  strokes: Stroke[];
  /** The lines of the copybook. */
  guides: Line[];
}

/** The letters or the digits. */
interface Script {
  lines: Record<string, Line[]>;
  kindOf: (sign: string, stroke: number) => DrawType | undefined;
  /** Where the finger has arrived: this far to the left of a stroke's end and above it, and to the right and below. */
  before: number;
  behind: number;
}

const kindsIn =
  (name: string): Script["kindOf"] =>
  (sign, stroke) =>
    StrokeDrawType[`${name}_${sign}_${stroke + 1}`];

const letters: Script = { lines: letterLines, kindOf: kindsIn("Ss"), before: 60, behind: 60 };
const digits: Script = { lines: digitLines, kindOf: kindsIn("write"), before: 50, behind: 110 };

function boxOf(points: readonly Point[]): Rect {
  const xs = points.map(([x]) => x);
  const ys = points.map(([, y]) => y);
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** A line of the copybook, across the sheet. */
const rule = (y: number): Line => [-1, 1].map((side) => [side * (SHEET.width / 2 - 40), y]);

const stroke = (way: Line, pen: number, trace: () => Tracing): Stroke => ({
  way,
  pen,
  trace: way.length === 1 ? new DotTrace(way[0]!) : trace(),
});

/** As far around the way as a touch may begin. */
function room(kind: DrawType, way: Line): Rect {
  const box = boxOf(way);
  let [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  if (isCurved(kind)) {
    const [dx, dy] = setOff(kind);
    const [startX, startY] = way[0]!;
    const missing = Math.max(0, TREMBLE - (startX - x) * dx - (startY - y) * dy);
    x -= dx * missing;
    y -= dy * missing;
  }
  const halfWidth = Math.max(x - box.x, box.x + box.width - x) + START_ZONE;
  const halfHeight = Math.max(y - box.y, box.y + box.height - y) + START_ZONE;
  return { x: x - halfWidth, y: y - halfHeight, width: 2 * halfWidth, height: 2 * halfHeight };
}

/** One letter or digit, as large as it may be; `place` finds a point of its lines on the sheet. */
function glyph({ lines: all, kindOf, before, behind }: Script, sign: string, middle = 0) {
  const lines = all[sign]!;
  const box = boxOf(lines.flat());
  const scale = Math.min((HEIGHT - PEN) / box.height, (WIDTH - PEN) / box.width);
  const place = ([x, y]: Point): Point => [
    middle + (x - box.x - box.width / 2) * scale,
    (y - box.y - box.height / 2) * scale,
  ];
  const strokes = lines.map((line, i): Stroke => {
    const kind = kindOf(sign, i) ?? 1;
    const way = line.map(place);
    const [endX, endY] = way.at(-1)!;
    const size = before + behind;
    const goal = { x: endX - before, y: endY - before, width: size, height: size };
    return stroke(way, PEN, () => new Trace({ kind, way, goal, box: room(kind, way) }));
  });
  return { strokes, place };
}

/** A pinyin letter on the rows of a copybook, of which a small letter fills the middle one. */
export function writeLetter(letter: string): Writing {
  const { strokes, place } = glyph(letters, letter);
  const top = place([0, 0])[1] - PEN / 2;
  const bottom = place([0, 100])[1] + PEN / 2;
  const row = bottom - top;
  const guides = [top - row, top, bottom, bottom + row]
    .filter((y) => Math.abs(y) < SHEET.height / 2 - 20)
    .map(rule);
  return { strokes, guides };
}

/** An English letter, capital or small, on the four lines of a copybook. */
export function writeEnglish(letter: string): Writing {
  const { scale, pen, top, bottom } = ENGLISH;
  const parts = englishLines[letter]!;
  const box = boxOf(parts.flat());
  const level = (y: number) => (y - (top + bottom) / 2) * scale;
  const strokes = parts.map((part) => {
    const way = part.map(([x, y]): Point => [(x - box.x - box.width / 2) * scale, level(y)]);
    return stroke(way, pen, () => new PartTrace(way));
  });
  const above = [top, 0].map((y) => level(y) - pen / 2);
  const below = [100, bottom].map((y) => level(y) + pen / 2);
  return { strokes, guides: [...above, ...below].map(rule) };
}

/** A number, digit by digit in the cells of a copybook. */
export function writeNumber(number: string): Writing {
  const [halfWidth, halfHeight] = [CELL.width / 2, CELL.height / 2];
  const cells = Array.from(number, (digit, i) => {
    const middle = (i - (number.length - 1) / 2) * CELL.width;
    const [left, right, top, bottom] = [middle - halfWidth, middle + halfWidth, -halfHeight, halfHeight];
    return {
      strokes: glyph(digits, digit, middle).strokes,
      guide: line(left, 0, left, top, right, top, right, bottom, left, bottom, left, 0, right, 0),
    };
  });
  return { strokes: cells.flatMap(({ strokes }) => strokes), guides: cells.map(({ guide }) => guide) };
}

/** The same, traced as English letters are: the colour follows the finger along the line, and runs back. */
export function writeEnglishNumber(number: string): Writing {
  const { strokes, guides } = writeNumber(number);
  return { strokes: strokes.map(({ way, pen }) => stroke(way, pen, () => new PartTrace(way))), guides };
}
