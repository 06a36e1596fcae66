/*
 * Draws the bow and the arrow from layered strokes and takes the target from an icon name. Wide
 * dark strokes lie beneath narrower light ones, which leaves a dark edge.
 */
import { box, type Drawing, drawing, line, shade, solid } from "../drawing";

/** Both point to the right, for the bow is turned to where it aims. Keys come without "_png". */
export const groups = ["game_archery"];

/**
 * Starts and ends where the string does, at 26 16 and 26 304; move them together.
 */
const limbs = "M26 16C96 40 120 92 120 160S96 280 26 304";

function bow(): Drawing {
  const grip = shade("grip", "#ff9ece", "#f0569b");
  return drawing(
    146,
    320,
    line("M26 16V304", "#fffdf6", 5),
    line(limbs, "#8a5230", 26),
    line(limbs, "#f0b36a", 13),
    grip.defs,
    box(104, 116, 32, 88, 14, { fill: grip.fill, stroke: "#fff", "stroke-width": 4 }),
  );
}

/**
 * Mirrored about the shaft at y 30: side 1 reaches down to 52, side -1 up to 8.
 */
const feather = (side: 1 | -1) =>
  solid("blue", `M10 ${30 + 4 * side}L22 ${30 + 22 * side}H62L50 ${30 + 4 * side}Z`, 5);

function arrow(): Drawing {
  return drawing(
    220,
    60,
    line("M14 30H180", "#8a5230", 12),
    line("M14 29H180", "#f0b36a", 5),
    feather(1),
    feather(-1),
    solid("red", "M170 10L212 30L170 50L180 30Z", 8),
  );
}

export const archeryThings: Record<string, string | Drawing> = {
  gong: bow(),
  jian: arrow(),
  bazi: "bullseye",
};
