/**
 * How the colour follows the finger along a stroke: a rectangle that grows from an edge (below 5), or a slice
 * that turns from an edge's middle, clockwise or, from 9 on, anticlockwise.
 */
export const DrawType = {
  RECT_TOP_TO_BOTTOM: 1,
  RECT_LEFT_TO_RIGHT: 2,
  RECT_RIGHT_TO_LEFT: 3,
  RECT_BOTTOM_TO_TOP: 4,
  ARC_RIGHT: 5,
  ARC_BOTTOM: 6,
  ARC_LEFT: 7,
  ARC_TOP: 8,
  ARC_ANT_RIGHT: 9,
  ARC_ANT_BOTTOM: 10,
  ARC_ANT_LEFT: 11,
  ARC_ANT_TOP: 12,
} as const;

export type DrawType = (typeof DrawType)[keyof typeof DrawType];

const {
  RECT_TOP_TO_BOTTOM: down,
  RECT_LEFT_TO_RIGHT: across,
  RECT_BOTTOM_TO_TOP: up,
  ARC_LEFT: bowl,
  ARC_ANT_RIGHT: hook,
  ARC_ANT_LEFT: close,
  ARC_ANT_TOP: cup,
} = DrawType;

/** The strokes of the letters ("v" is ü) and digits, in the order of writing. */
const strokes: Record<string, DrawType[]> = {
  Ss_a: [hook, down],
  Ss_b: [down, bowl],
  Ss_c: [hook],
  Ss_d: [hook, down],
  Ss_e: [across, hook],
  Ss_f: [down, across],
  Ss_g: [hook, bowl],
  Ss_h: [down, bowl],
  Ss_i: [down, across],
  Ss_j: [down, across],
  Ss_k: [down, down, down],
  Ss_l: [down],
  Ss_m: [down, bowl, bowl],
  Ss_n: [down, bowl],
  Ss_o: [hook, close],
  Ss_p: [down, bowl],
  Ss_q: [hook, down],
  Ss_r: [down, across],
  Ss_s: [down],
  Ss_t: [down, across],
  Ss_u: [cup, down],
  Ss_v: [cup, down, across, across],
  Ss_w: [down, up, down, up],
  Ss_x: [down, down],
  Ss_y: [down, down],
  Ss_z: [across, down, across],
  write_0: [hook, close],
  write_1: [down],
  write_2: [bowl, across],
  write_3: [bowl, bowl],
  write_4: [hook, down],
  write_5: [down, bowl, across],
  write_6: [hook, close],
  write_7: [across, down],
  write_8: [down, up],
  write_9: [hook, bowl],
};

/** From the name of a stroke's skin ("Ss_a_1", the first of the letter a) to its kind. */
export const StrokeDrawType: Record<string, DrawType | undefined> = Object.fromEntries(
  Object.entries(strokes).flatMap(([name, kinds]) => kinds.map((kind, i) => [`${name}_${i + 1}`, kind])),
);
