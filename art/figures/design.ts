import { curve } from "#platform/figure/curve";
import { Rig } from "#platform/figure/Rig";
import type { FigureData, MotionData, SlotData } from "#platform/resources/bundle";
import { type Drawing, drawing, square } from "../pictures/drawing";
import { breathe, type Keys, type Tracks } from "./motions";

/** A slot that brings its own drawing, or names a picture that the app has anyway. */
export interface Part extends Omit<SlotData, "x" | "y"> {
  x?: number;
  y?: number;
  drawing?: Drawing;
}

/** A figure with its drawings still in it. */
export interface Design extends Pick<FigureData, "width" | "height" | "above"> {
  parts: Part[];
  motions: Record<string, MotionData>;
  /** The first motion when absent. */
  motion?: string;
}

/** The icons of the set have a free edge; their feet stand this far down. */
export const FEET = 0.94;

/** One picture of the set that stands and breathes. */
export const thing = (name: string, size: number, motions?: Design["motions"]): Design =>
  standing(square(size, name), motions);

/** One drawing that stands on its lower edge. */
export function standing(picture: Drawing, motions: Design["motions"] = { idle: breathe() }): Design {
  const { width, height } = picture;
  return { width, height, parts: [{ name: "all", drawing: picture, anchor: [0.5, FEET] }], motions };
}

/** From one whole number to another. */
export const range = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, i) => first + i);

interface Member {
  design: Design;
  x: number;
  y: number;
  scale?: number;
  flip?: boolean;
  /** How much of its loop it is ahead of the others, 0 to 1. */
  ahead?: number;
}

/** Several figures as one. Each goes through its first motion as often as that fits into the common time. */
export function together(
  size: Pick<Design, "width" | "height" | "above">,
  members: Member[],
  ms = 3600,
): Design {
  const tracks: Tracks = {};
  const parts = members.flatMap(({ design, x, y, scale, flip, ahead = 0 }, i) => {
    const motion = Object.values(design.motions)[0]!;
    for (const [slot, of] of Object.entries(motion.tracks)) {
      tracks[`${i}${slot}`] = Object.fromEntries(
        Object.entries(of).map(([name, keys]) => [
          name,
          repeated(shifted(keys, motion.duration, ahead), motion.duration, ms),
        ]),
      );
    }
    return [
      { name: `${i}`, x, y, scale, flip },
      ...design.parts.map((part) => ({
        ...part,
        name: `${i}${part.name}`,
        parent: `${i}${part.parent ?? ""}`,
      })),
    ];
  });
  return { ...size, parts, motions: { idle: { duration: ms, times: 0, tracks } } };
}

function shifted(keys: Keys, duration: number, ahead: number): Keys {
  const by = duration * ahead;
  if (!by || keys.length === 1) return keys;
  const start = curve(keys, duration)(by);
  const moved = keys
    .filter(([time]) => time < duration && time !== by)
    .map(([time, value]): Keys[number] => [(time - by + duration) % duration, value]);
  return [[0, start], ...moved.sort(([a], [b]) => a - b), [duration, start]];
}

function repeated(keys: Keys, duration: number, ms: number): Keys {
  if (keys.length === 1) return keys;
  const times = Math.max(1, Math.round(ms / duration));
  const step = ms / times;
  return range(0, times - 1).flatMap((i) =>
    keys
      .filter(([time]) => i === times - 1 || time < duration)
      .map(([time, value]): Keys[number] => [i * step + (time / duration) * step, value]),
  );
}

/** The figure as one picture, at rest or at a moment of a motion. */
export function snapshot(design: Design, motion?: string, time?: number): Drawing {
  const { width, height, above = 1, parts } = design;
  const poses = Rig.of(split("", design).figure).pose(design.motions[motion ?? ""], time);
  const drawn = parts.map(({ drawing: picture, anchor: [x, y] = [0.5, 0.5], width: shown }, i) => {
    const { a, b, c, d, tx, ty, alpha } = poses[i]!;
    if (!picture || !alpha) return "";
    const scale = (shown ?? picture.width) / picture.width;
    const place = `matrix(${[a, b, c, d, tx, ty].map((n) => n.toFixed(4))}) scale(${scale}) translate(${-x * picture.width} ${-y * picture.height})`;
    return `<g transform="${place}" opacity="${alpha}">${picture.svg}</g>`;
  });
  return drawing(
    width,
    height,
    `<g transform="translate(${width / 2} ${height * above})">`,
    ...drawn,
    "</g>",
  );
}

/** Parts a figure from its drawings, which get keys of their own. */
export function split(
  name: string,
  design: Design,
): { figure: FigureData; pictures: Record<string, Drawing> } {
  const { parts, motions, motion = Object.keys(motions)[0]!, ...size } = design;
  const pictures: Record<string, Drawing> = {};
  const slots = parts.map(({ drawing: own, ...slot }) => {
    if (own) {
      slot.picture = `${name}.${slot.name}_png`;
      pictures[slot.picture] = own;
    }
    return { x: 0, y: 0, ...slot };
  });
  // Shared motions move more than every figure has.
  const own = ([slot]: [string, unknown]) => slots.some((one) => one.name === slot);
  const moved = Object.entries(motions).map(([title, { tracks, ...time }]) => [
    title,
    { ...time, tracks: Object.fromEntries(Object.entries(tracks).filter(own)) },
  ]);
  return { figure: { ...size, slots, motions: Object.fromEntries(moved), motion }, pictures };
}
