/*
 * Names the icons for the menu of the letter course and draws its dark board.
 */
import { box, drawing, shade } from "../drawing";
import { slab } from "../shapes";

export const groups = [];

export const menu = {
  letterMenu_trace: "pencil",
  letterMenu_gold: "coin",
  letterMenu_song: "musical-notes",
  letterMenu_song1: "microphone",
  letterMenu_song2: "drum",
  letterMenu_song3: "trumpet",
  letterMenu_song4: "guitar",
};

const slate = shade("slate", "#2f7d62", "#23604c");

/**
 * The slate comes after the tan frame and lies inside its edges, and slate.defs must be included
 * for slate.fill to find its gradient.
 */
export const games = {
  /** Dark, so that white shapes stand out on it. */
  letterBoard: drawing(
    910,
    540,
    slate.defs,
    slab("tan", 26, 24, 858, 476, 36),
    box(32, 28, 846, 466, 18, { fill: slate.fill }),
    slab("white", 740, 488, 50, 4, 10),
    slab("pink", 812, 488, 34, 4, 10),
    slab("rust", 10, 506, 890, 12, 18),
  ),
};
