import { type Drawing, drawing, icon, tag, turned } from "../drawing";

/** What falling things are caught in and beaten with. Keys come without "_png". */
export const groups = ["game_basket", "game_basket2", "game_drum"];

/** The icon's left half twice: its right one has the end of a handle on the rim. */
function basket(width: number, height: number): Drawing {
  const half = tag("svg", { width: width / 2, height }, icon("basket", -19, -101, 264));
  return drawing(width, height, half, turned(half, 0, width / 2, 0, true));
}

const drum = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 15, 16, 17];
const sticks = [18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29, 30];

export const fallingThings: Record<string, Drawing> = {
  catchBasket: basket(230, 152),
  drum: drawing(224, 286, icon("drum", -56, -38, 340, drum)),
  drumsticks: drawing(340, 160, icon("drum", 0, -18, 340, sticks)),
};
