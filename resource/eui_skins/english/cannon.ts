/*
 * Builds the stage of a cannon game from a Range, which says where things stand and how the field
 * is made, so that the same cannon can serve different layouts. The backdrop is made first and the
 * level's buttons last, with the field and the controls between them. The returned parts are what
 * a game moves: the barrel turns, the bullet appears, the balloons and balls go. ArtillerySkin
 * supplies one such layout, pinned to the lower edge.
 */
import { Balloon } from "#english/games/action/Balloon";
import { ChargeBar } from "#english/games/action/ChargeBar";
import { Marks } from "#english/pieces/Marks";
import { group, image, type Place, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { Pin, View } from "#platform/view/View";
import { roundButton, scene } from "../kit";
import { backdrop, levelHead, wordPlate } from "./frame";

interface Range {
  /** Makes the room for the ball, of its parts. */
  field(...parts: View[]): View;
  /** The cannon's pivot. */
  pivot: Pin;
  /**
   * Turns the barrel at the start; 0 if left out.
   */
  angle?: number;
  /** These in the scene. */
  balloons: Place[];
  block: Place;
  plate: Place;
  marks: Place;
  /** Those that are left. */
  balls: Place[];
}

/** The button to hold, and its bar above it. */
export const chargeControls = (sign: string) => ({
  gobtn: roundButton("orange", sign, { size: 156, pin: { right: 24, bottom: 20 } }),
  bar: part(new ChargeBar(), { zoom: 1.15, pin: { right: 64, bottom: 200 } }),
});

/** A cannon on its tower, its balls, and three balloons. */
export function cannonScene(range: Range) {
  const back = backdrop();
  // A group without size, so that its origin lies right on the pivot. Barrel and carriage get one
  // each, and turning the barrel leaves the carriage still.
  const onPivot = (...parts: View[]) => group({ width: 0, height: 0, pin: range.pivot }, ...parts);
  const backObj = range.balloons.map(() => part(new Balloon()));
  const objBlock = image("cannonBlock_png");
  const plate = wordPlate({ ...range.plate, most: 600 });
  const marks = part(new Marks(), range.marks);
  const bullet = image("ball_png", { fit: 44, center: true, visible: false });
  // The picture's middle lies 62 above the pivot, so turning pao swings the barrel about its foot
  // and not about its own middle.
  const pao = onPivot(image("paotong_png", { y: -62, angle: -90, center: true, zoom: 0.88 }));
  pao.angle = range.angle ?? 0;
  const balls = range.balls.map((at) => image("ball_png", { fit: 52, ...at }));
  // From back to front: the bullet comes before the barrel and so starts hidden behind it, and the
  // carriage comes last to cover the barrel's foot.
  const field = range.field(
    scene(
      ...range.balloons.map((at, i) => group(at, backObj[i]!)),
      group(range.block, objBlock),
      plate,
      marks,
    ),
    ...balls,
    bullet,
    pao,
    onPivot(image("paotai_png", { x: -150, y: 40 }), image("paolun_png", { fit: 108, center: true })),
  );
  const controls = chargeControls("ball_png");
  const board = group({ pin: { fill: true } }, field, controls.gobtn, controls.bar);
  const parts = { board, field, pao, bullet, objBlock, backObj, balls, plate, marks };
  return { ...back, ...parts, ...controls, ...levelHead() };
}

export const ArtillerySkin = skin(() =>
  cannonScene({
    field: (...parts) => group({ pin: { fill: true } }, ...parts),
    pivot: { centerX: 0, bottom: 104 },
    balloons: [290, 667, 1044].map((x) => ({ x, y: 245 })),
    // Beside the ways to the middles of the balloons.
    block: { x: 520, y: 385 },
    plate: { x: 667, y: 68 },
    marks: { x: 985, y: 560 },
    balls: [136, 194, 252].map((left) => ({ pin: { left, bottom: 70 } })),
  }),
);
