import type { Point } from "../shared/tracing/lines";

/** The first and the last step of the track have no tone. */
export const Flat = { START: 0, END: 5 } as const;

export const isFlat = (tone: number) => tone === Flat.START || tone === Flat.END;

export const STEP_WIDTH = 1334;
const RISE = 170;
const DIP = 130;
const POINTS = 24;

/** How high the voice is after a part of the syllable, seen from where it began. */
const contours: Record<number, (part: number) => number> = {
  2: (part) => (RISE * (1 - Math.cos(Math.PI * part))) / 2,
  3: (part) => (DIP * (Math.cos(2 * Math.PI * part) - 1)) / 2,
  4: (part) => (RISE * (Math.cos(Math.PI * part) - 1)) / 2,
};

const at = (tone: number, part: number): Point => [part * STEP_WIDTH, -(contours[tone]?.(part) ?? 0)];

/** The way over a step of the track. It begins at 0, 0. */
export const tonePath = (tone: number): Point[] =>
  Array.from({ length: POINTS + 1 }, (_, i) => at(tone, i / POINTS));

/** Above the track: within the rider's reach, or only for one who jumps. */
const [LOW, HIGH] = [50, 260];
const places = [
  ...[0.1, 0.3, 0.5, 0.7, 0.9].map((part) => [part, LOW] as const),
  ...[0.2, 0.5, 0.8].map((part) => [part, HIGH] as const),
];

/** Where the syllables of a step hang: the middles of their lower edges. */
export const syllablePlaces = (tone: number): Point[] =>
  isFlat(tone)
    ? []
    : places.map(([part, height]) => {
        const [x, y] = at(tone, part);
        return [x, y - height];
      });
