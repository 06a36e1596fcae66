import type { FigureData, MotionData, SlotData, TrackProperty } from "../resources/bundle";
import { curve } from "./curve";

/** Where a slot stands in its figure: a matrix, as drawing libraries have it, and how opaque it is. */
export interface SlotPose {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
  alpha: number;
}

type Tracks = Partial<Record<TrackProperty, (time: number) => number>>;

const none: Tracks = {};

/** The moving parts of a figure, without pictures. Figures made from the same data share one. */
export class Rig {
  static #rigs = new WeakMap<FigureData, Rig>();

  static of(data: FigureData): Rig {
    let rig = Rig.#rigs.get(data);
    if (!rig) {
      rig = new Rig(data);
      Rig.#rigs.set(data, rig);
    }
    return rig;
  }

  /** In the order of the slots. */
  readonly poses: SlotPose[];
  /** Slots with their parents, parents first. */
  #order: { slot: SlotData; pose: SlotPose; parent?: SlotPose }[] = [];
  #motions = new Map<MotionData, Map<string, Tracks>>();

  private constructor({ slots }: FigureData) {
    this.poses = slots.map(() => ({ a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0, alpha: 1 }));
    const placed = new Map<string, SlotPose>();
    const place = (slot: SlotData): SlotPose => {
      const done = placed.get(slot.name);
      if (done) return done;
      const pose = this.poses[slots.indexOf(slot)]!;
      placed.set(slot.name, pose);
      const carrier = slots.find(({ name }) => name === slot.parent);
      const parent = carrier && place(carrier);
      this.#order.push({ slot, pose, parent });
      return pose;
    };
    slots.forEach(place);
  }

  /** Puts `poses` where the motion has them at that time; without a motion, at rest. */
  pose(motion?: MotionData, time = 0): SlotPose[] {
    const tracks = motion && this.#tracks(motion);
    for (const { slot, pose, parent } of this.#order) {
      const { x, y, rotation, scaleX, scaleY, alpha } = tracks?.get(slot.name) ?? none;
      const angle = (((slot.rotation ?? 0) + (rotation?.(time) ?? 0)) * Math.PI) / 180;
      const size = slot.scale ?? 1;
      const sx = (scaleX?.(time) ?? 1) * (slot.flip ? -size : size);
      const sy = (scaleY?.(time) ?? 1) * size;
      pose.a = Math.cos(angle) * sx;
      pose.b = Math.sin(angle) * sx;
      pose.c = -Math.sin(angle) * sy;
      pose.d = Math.cos(angle) * sy;
      pose.tx = slot.x + (x?.(time) ?? 0);
      pose.ty = slot.y + (y?.(time) ?? 0);
      pose.alpha = alpha?.(time) ?? slot.alpha ?? 1;
      if (parent) carry(pose, parent);
    }
    return this.poses;
  }

  #tracks(motion: MotionData): Map<string, Tracks> {
    let tracks = this.#motions.get(motion);
    if (!tracks) {
      tracks = new Map(
        Object.entries(motion.tracks).map(([slot, of]) => [
          slot,
          Object.fromEntries(Object.entries(of).map(([name, keys]) => [name, curve(keys, motion.duration)])),
        ]),
      );
      this.#motions.set(motion, tracks);
    }
    return tracks;
  }
}

function carry(pose: SlotPose, by: SlotPose): void {
  const { a, b, c, d, tx, ty } = pose;
  pose.a = by.a * a + by.c * b;
  pose.b = by.b * a + by.d * b;
  pose.c = by.a * c + by.c * d;
  pose.d = by.b * c + by.d * d;
  pose.tx = by.a * tx + by.c * ty + by.tx;
  pose.ty = by.b * tx + by.d * ty + by.ty;
  pose.alpha *= by.alpha;
}
