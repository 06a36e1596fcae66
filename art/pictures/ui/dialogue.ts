/*
 * Draws a stall and a counter from the same counter shape, and the answers as a thumb with its
 * word below.
 */
import { range } from "#art/figures/design";
import { rounded, shade, soft } from "#art/figures/soft";
import { drawing, icon, square, write } from "../drawing";

export const groups = [];

const WOOD = "#d98b4a";

/**
 * The body ends exactly at y + height: the stall's 306 + 214 fills its 520. The light top is
 * painted last, over the body's upper edge.
 */
const counter = (y: number, width: number, height: number) =>
  soft(rounded(22, y + 14, width - 44, height - 14, 12), WOOD) +
  soft(rounded(52, y + 56, width - 104, height - 84, 12), shade(WOOD, 0.18)) +
  soft(rounded(2, y, width - 4, 32, 12), "#f3c48a");

const awning = range(0, 11).map((i) =>
  soft(`M${10 + i * 70} 14h70v56a35 35 0 0 1 -70 0Z`, i % 2 ? "#ffffff" : "#f0614f"),
);

/**
 * The sign is 130 wide and starts at 35, which centres it above the word at 100.
 */
const answer = (sign: string, word: string, fill: string) =>
  drawing(200, 200, icon(sign, 35, 0, 130), write(word, "number", 72, 100, 194, { fill }));

export const pictures = {
  /** Its back is dark, so that white shapes stand out. */
  fruitStall: drawing(
    860,
    520,
    soft(rounded(22, 60, 816, 270, 8), "#4f9a78"),
    ...awning,
    soft(rounded(0, 0, 860, 26, 13), "#d9453a"),
    counter(306, 860, 214),
  ),
  shopCounter: drawing(560, 200, counter(0, 560, 200)),
  yesAnswer: answer("thumbs-up", "Yes", "#3f8d1a"),
  noAnswer: answer("thumbs-down", "No", "#d9453a"),
  isRight: square(200, "thumbs-up"),
};
