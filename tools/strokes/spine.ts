import type { Point } from "#games/shared/tracing/lines";
import { cross, distance, dot, heading, minus, mix, plus } from "./plane";
import { type Contour, edgesOf } from "./shape";

/** A short stretch of a centre line. */
export interface Bone {
  at: Point;
  heading: Point;
  length: number;
}

/** No stroke is thicker. */
const THICKEST = 100;
/** The cosine of the angle up to which two edges are taken for the two sides of one stroke. */
const FACING = 0.75;
const BONE = 24;

/** Where the centre lines of a glyph lie: halfway between edges that face each other. Crossings have none. */
export function spineOf(glyph: Contour[]): Bone[] {
  const edges = glyph.flat().flatMap((curve) => edgesOf(curve, 12));
  const bones: Bone[] = [];
  for (const { middle, inward, length } of edges) {
    let [width, opposite] = [THICKEST, inward];
    for (const other of edges) {
      if (dot(other.inward, inward) >= 0 || distance(other.middle, middle) > THICKEST) continue;
      const [leg, offset] = [minus(other.to, other.from), minus(other.from, middle)];
      const [far, part] = [
        cross(offset, leg) / cross(inward, leg),
        cross(offset, inward) / cross(inward, leg),
      ];
      if (far > 0 && far < width && part >= 0 && part <= 1) [width, opposite] = [far, other.inward];
    }
    if (dot(opposite, inward) > -FACING) continue;
    const at = plus(middle, inward, width / 2);
    const [x, y] = heading(opposite, inward);
    const same = bones.find(
      (bone) => distance(bone.at, at) < BONE / 2 && Math.abs(dot(bone.heading, [-y, x])) > 0.9,
    );
    if (same) {
      same.length += length / 2;
      same.at = mix(same.at, at, length / 2 / same.length);
    } else {
      bones.push({ at, heading: [-y, x], length: length / 2 });
    }
  }
  return bones;
}
