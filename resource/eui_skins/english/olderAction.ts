import { Utils } from "#core/Utils";
import { Shape } from "#platform/view/Shape";
import { skin } from "#platform/view/skin";
import { scene, uprightScene } from "../kit";
import { cannonScene, chargeControls } from "./cannon";
import { drumScene } from "./falling";
import { jumpScene, LION_SCALE } from "./jump";

/** Below the close button. */
const balls = [328, 382, 436].map((y) => ({ x: 46, y }));

/** The cannon stands low on the left, and the balloons in a bow before it. */
export const ArtilleryHorSkin = skin(() => {
  const parts = cannonScene({
    field: scene,
    pivot: { left: 330, top: 670 },
    balloons: [
      { x: 456, y: 165 },
      { x: 640, y: 245 },
      { x: 780, y: 390 },
    ].map((at) => ({ ...at, zoom: 0.8 })),
    block: { x: 250, y: 330 },
    plate: { x: 990, y: 180 },
    marks: { x: 960, y: 580 },
    balls,
  });
  // Its ground is an upright one.
  parts.bgImg.zoom = 1.7;
  return { ...parts, line: parts.field.addChildAt(new Shape(), 1) };
});

/** The balloons float just above where the ball comes down; each is reached by four or five steps of charge. */
export const ArtilleryPaoSkin = skin(() =>
  cannonScene({
    field: scene,
    pivot: { left: 170, top: 590 },
    angle: 35,
    balloons: [530, 780, 1030].map((x) => ({ x, y: 470 })),
    block: { x: 860, y: 250 },
    plate: { x: 667, y: 76 },
    marks: { x: 200, y: 270 },
    balls,
  }),
);

export const DrumFallUprightSkin = skin(() =>
  drumScene({
    scene: uprightScene,
    lane: { x: 205, height: 1334, line: 780 },
    drums: [135, 375, 615].map((x) => ({ x, y: 1140 })),
    plate: { x: 375, y: 260 },
    marks: { x: 660, y: 600 },
    score: { centerX: 0, top: 36 },
  }),
);

export const JumpXuLiSkin = skin(() => {
  const parts = jumpScene(chargeControls("hop_1_png"));
  Utils.playDb("lionJump", parts.jumper, { scaleX: LION_SCALE });
  return parts;
});
