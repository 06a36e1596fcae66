/*
 * Draws a stage with a night sky, framed by curtains, on which white shapes can be shown. Parts
 * are painted from back to front, so the sky and its specks come first and the rails last.
 */
import { box, disc, drawing, icon, line, shade, solid } from "../drawing";
import { each, slab, turnedOver } from "../shapes";

export const groups = [];

const night = shade("night", "#34498c", "#5f6fd0");
const curtain =
  solid("red", "M24 40H130Q126 220 62 330Q96 410 92 490H24Z", 8) +
  line("M58 60Q62 220 40 326M94 60Q92 210 52 326M48 350Q62 420 56 480", "#b3122b", 5, { opacity: 0.45 }) +
  slab("yellow", 22, 324, 46, 10, 10);
/**
 * Twelve scallops of 80 reach from 30 to 990, and the yellow rail from 16 to 1004 is painted over
 * their upper edge.
 */
const scallops = Array.from({ length: 12 }, (_, i) =>
  solid("red", `M${30 + i * 80} 40h80v8a40 28 0 0 1 -80 0Z`),
);

export const pictures = {
  /** Dark inside, so that white shapes stand out in every topic. */
  shadowTheatre: drawing(
    1020,
    540,
    night.defs,
    box(24, 30, 972, 460, 12, { fill: night.fill }),
    each([170, 130, 300, 96, 520, 104, 730, 92, 860, 150, 140, 340, 880, 350, 512, 310], (x, y) =>
      disc(x, y, 3, { fill: "#ffe66b", opacity: 0.6 }),
    ),
    slab("tan", 60, 264, 900, 8, 8),
    curtain,
    turnedOver(1020, curtain),
    ...scallops,
    slab("yellow", 16, 22, 988, 16, 18),
    icon("star", 480, 0, 60),
    slab("tan", 10, 476, 1000, 12, 14),
    slab("rust", 26, 498, 968, 30, 10),
  ),
};
