export interface Box {
  width: number;
  height: number;
}
export interface Placed<T extends Box> {
  box: T;
  x: number;
  y: number;
}
export interface Sheet<T extends Box> extends Box {
  boxes: Placed<T>[];
}

/** Free pixels right of and below each box, so that none bleeds into its neighbour. */
const GAP = 2;

/**
 * Lays the boxes out on as few sheets as it can, tall ones first, each as far up as it fits. A sheet's upper
 * free edge is kept as a skyline: spans from left to right, each with the height that is used below it.
 */
export function pack<T extends Box>(boxes: T[], most: number): Sheet<T>[] {
  const area = boxes.reduce((sum, { width, height }) => sum + (width + GAP) * (height + GAP), 0);
  const widest = Math.max(...boxes.map((box) => box.width));
  const square = Math.max(widest, Math.ceil(Math.sqrt(area) * 1.05));
  const sheets = square < most ? fill(boxes, square, most) : [];
  return sheets.length === 1 ? sheets : fill(boxes, most, most);
}

/** Neighbours stay together: each run of boxes that covers at most so much, or is one box, is laid out by itself. */
export function packInRuns<T extends Box>(boxes: T[], area: number, most: number): Sheet<T>[] {
  const runs: T[][] = [];
  let left = 0;
  for (const box of boxes) {
    if (box.width * box.height > left) {
      runs.push([]);
      left = area;
    }
    runs.at(-1)!.push(box);
    left -= box.width * box.height;
  }
  return runs.flatMap((run) => pack(run, most));
}

function fill<T extends Box>(boxes: T[], width: number, most: number): Sheet<T>[] {
  let left = [...boxes].sort((a, b) => b.height - a.height || b.width - a.width);
  const sheets: Sheet<T>[] = [];
  while (left.length) {
    const skyline = new Skyline(width, most);
    const placed: Placed<T>[] = [];
    left = left.filter((box) => {
      const spot = skyline.add(box.width + GAP, box.height + GAP);
      if (spot) placed.push({ box, ...spot });
      return !spot;
    });
    if (!placed.length) throw new Error(`A picture is larger than ${most} pixels.`);
    sheets.push({
      width: Math.max(...placed.map(({ x, box }) => x + box.width)),
      height: Math.max(...placed.map(({ y, box }) => y + box.height)),
      boxes: placed,
    });
  }
  return sheets;
}

class Skyline {
  #spans: { x: number; width: number; y: number }[];

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.#spans = [{ x: 0, width: width + GAP, y: 0 }];
  }

  add(width: number, height: number): { x: number; y: number } | undefined {
    let best: { x: number; y: number } | undefined;
    for (const { x } of this.#spans) {
      if (x + width > this.width + GAP) break;
      const y = Math.max(...this.#under(x, width).map((span) => span.y));
      if (y + height <= this.height + GAP && (!best || y < best.y)) best = { x, y };
    }
    if (best) this.#cover(best.x, width, best.y + height);
    return best;
  }

  #under(x: number, width: number) {
    return this.#spans.filter((span) => span.x < x + width && span.x + span.width > x);
  }

  #cover(x: number, width: number, y: number): void {
    const covered = this.#under(x, width);
    const last = covered.at(-1)!;
    const rest = { x: x + width, width: last.x + last.width - x - width, y: last.y };
    const fresh = rest.width > 0 ? [{ x, width, y }, rest] : [{ x, width, y }];
    this.#spans.splice(this.#spans.indexOf(covered[0]!), covered.length, ...fresh);
  }
}
