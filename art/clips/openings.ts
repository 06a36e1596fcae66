/*
 * Builds covers that open as films. Each gives its parts as they stand closed and a function that
 * tells how they have changed at a part from 0 to 1; opening makes motions of it, shoot takes the
 * pictures, and closing shows them in reverse. Where a scale runs below 0, the part turns over at
 * its anchor and ends on the other side, mirrored and shortened.
 */
import { opening } from "../figures/covers";
import { type Design, range } from "../figures/design";
import { rounded, shade, soft, tube } from "../figures/soft";
import { drawing } from "../pictures/drawing";
import { type Film, shoot } from "./film";

const FRAMES = 7;

/** A cover that opens, and closes by the same pictures. */
function cover(
  width: number,
  height: number,
  parts: Design["parts"],
  way: Parameters<typeof opening>[1],
): Film {
  const design = { width, height, above: 0.5, parts, motions: opening(1000, way) };
  // The order is 0 to 6 and then 6 to 0, so the last picture shows for two frames. Labels count
  // from 1: open is 1 to 7, close is 8 to 14.
  const there = range(0, FRAMES - 1);
  return {
    frameRate: 12,
    pictures: shoot(design, "open", FRAMES),
    order: [...there, ...there.toReversed()],
    labels: { open: [1, FRAMES], close: [FRAMES + 1, 2 * FRAMES] },
  };
}

const wood = "#d98b4a";
const panel = (x: number, y: number, width: number, height: number) =>
  soft(rounded(x, y, width, height, 10), shade(wood, -0.14)) +
  soft(rounded(x + 5, y + 6, width - 10, height - 11, 7), shade(wood, 0.14));

/**
 * The door hangs at its left edge, x -50. At a scaleX of -0.5 its 180 become 90 on the other side,
 * from -140 to -50, still inside the cover's edge at -150.
 */
const men = cover(
  300,
  300,
  [
    {
      name: "frame",
      drawing: drawing(212, 276, tube("M10 270V12H202V270", "#8a5230", 18)),
      anchor: [0.5, 1],
      x: 40,
      y: 126,
    },
    {
      name: "door",
      drawing: drawing(
        180,
        258,
        soft(rounded(0, 0, 180, 258, 6), wood),
        panel(24, 22, 132, 92),
        panel(24, 136, 132, 98),
        soft("M150 118a11 11 0 1 1 0 22a11 11 0 1 1 0 -22Z", "#ffd23e"),
      ),
      anchor: [0, 1],
      x: -50,
      y: 122,
    },
  ],
  (part) => ({ door: { scaleX: 1 - 1.5 * part } }),
);

const shutter = drawing(
  146,
  290,
  soft(rounded(0, 0, 146, 290, 10), "#4fb0ff"),
  ...range(0, 6).map((i) => soft(rounded(16, 20 + i * 37, 114, 24, 8), shade("#4fb0ff", 0.3))),
);

/**
 * Closed, the left shutter reaches from 14 to 160 and the mirrored right one from 302 back to 156,
 * so they overlap by 4 and leave no gap.
 */
const chuanghu = cover(
  800,
  420,
  [
    {
      name: "frame",
      drawing: drawing(
        330,
        330,
        tube("M18 18H312V306H18Z", "#ffffff", 22),
        soft(rounded(0, 296, 330, 30, 12), "#f3d9b0"),
      ),
      x: 158,
      y: 58,
    },
    { name: "left", drawing: shutter, anchor: [0, 0.5], x: 14, y: 50 },
    { name: "right", drawing: shutter, anchor: [0, 0.5], x: 302, y: 50, flip: true },
  ],
  (part) => ({ left: { scaleX: 1 - 1.45 * part }, right: { scaleX: 1 - 1.45 * part } }),
);

const petal = drawing(
  116,
  170,
  soft("M3 42Q10 0 58 0T113 42Q116 116 58 168Q0 116 3 42Z", "#ff7fb5"),
  soft("M43 28Q58 17 73 28Q73 96 58 138Q43 96 43 28Z", "#ffb3d3"),
);
const petals = range(0, 11).map((i) => ({ name: `petal${i}`, angle: i * 30 }));
/** From the flower's middle to where its petals fold over. */
const HEART = 142;

/**
 * A petal's tip lies 168 from its anchor, which is 142 from the middle, so closed petals pass the
 * middle by 26. Open, 0.38 of the length points outwards: 142 + 64 = 206, just within the cover's
 * 210.
 */
const hua = cover(
  420,
  420,
  petals.map(({ name, angle }) => ({
    name,
    drawing: petal,
    anchor: [0.5, 0],
    x: HEART * Math.sin((angle * Math.PI) / 180),
    y: -HEART * Math.cos((angle * Math.PI) / 180),
    rotation: angle,
  })),
  (part) => Object.fromEntries(petals.map(({ name }) => [name, { scaleY: 1 - 1.38 * part }])),
);

const RIBS = 11;
const SPREAD = 192;
/**
 * The outer ribs stand half a rib inside the spread, so the angles run from -87.3 to 87.3 in steps
 * of about 17.5 degrees. The sides of a rib open by about 18.5, so neighbours overlap.
 */
const ribs = range(0, RIBS - 1).map((i) => ({
  name: `rib${i}`,
  angle: (i / (RIBS - 1) - 0.5) * (SPREAD - SPREAD / RIBS),
}));
const rib = (colour: string) =>
  drawing(
    110,
    310,
    soft("M49 306L1 12Q55 -8 109 12L61 306Z", colour),
    soft("M3 24L1 12Q55 -8 109 12L107 24Q55 6 3 24Z", "#ffd86b"),
    tube("M55 300V30", shade(colour, -0.2), 3),
  );

/**
 * Closed means spread out here, as that is what hides the picture. Turning each rib back by its
 * own angle brings them all upright at x 8 - 245 = -237.
 */
const shanzi = cover(
  680,
  380,
  ribs.map(({ name, angle }, i) => ({
    name,
    drawing: rib(i % 2 ? "#ff6f91" : "#f0414f"),
    anchor: [0.5, 0.985],
    x: 8,
    y: 150,
    rotation: angle,
  })),
  (part) =>
    Object.fromEntries(ribs.map(({ name, angle }) => [name, { rotation: -angle * part, x: -245 * part }])),
);

export const openings: Record<string, Film> = { men, chuanghu, hua, shanzi };
