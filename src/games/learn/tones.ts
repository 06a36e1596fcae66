import type { Point } from "../shared/tracing/lines";

/** The first and the last step of the track have no tone. */
export const Flat = { START: 0, END: 5 } as const;

export const isFlat = (tone: number) => tone === Flat.START || tone === Flat.END;

/** At the lessons' speed a syllable has been said before the rider is at the next. */
const APART = 360;
const SYLLABLES = 6;
export const STEP_WIDTH = SYLLABLES * APART;
const RISE = 170;
const DIP = 140;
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
/** Which of a step's syllables hang high. Twice through the tones, the low ones fall two short of the goal. */
const high: Record<number, number[]> = { 1: [2, 4], 2: [1, 3, 5], 3: [1, 4], 4: [0, 2, 4] };

/** Where the syllables of a step hang: the middles of their lower edges. */
export const syllablePlaces = (tone: number): Point[] =>
  Array.from({ length: isFlat(tone) ? 0 : SYLLABLES }, (_, i) => {
    const [x, y] = at(tone, (i + 0.5) / SYLLABLES);
    return [x, y - (high[tone]!.includes(i) ? HIGH : LOW)];
  });
