import { drawing, icon } from "../pictures/drawing";
import { numeralLooks } from "./counted";
import { type Design, range } from "./design";
import { grow, once } from "./motions";
import { pairs as keys } from "./pairs";
import { tube } from "./soft";

/** Side of the square that the thing fills, and its numeral too. */
export const NUMERAL = 280;

/** The lesson shows each figure at a scale of its own; this evens them out. */
const shown: Record<number, number> = { 2: 0.4, 3: 0.45, 5: 0.45, 10: 0.35 };

/** How the thing must lie to look like its numeral. */
const lie: Record<number, Partial<Design["parts"][number]>> = {
  1: { rotation: -45 },
  4: { flip: true, x: -60 },
  // The set's cane is straight.
  7: {
    drawing: drawing(NUMERAL, NUMERAL, tube("M76 104Q70 44 134 44Q212 44 190 110L128 248", "#b8733a", 26)),
  },
};

function look(n: number): Design {
  const size = NUMERAL / (shown[n] ?? 0.5);
  const icons = numeralLooks[n]!;
  const width = size / icons.length;
  const ms = 1300;
  return {
    width: size,
    height: size,
    above: 0.5,
    parts: [
      { name: "all", y: size / 2 },
      ...icons.map((name, i) => ({
        name: `thing${i}`,
        parent: "all",
        drawing: drawing(NUMERAL, NUMERAL, icon(name, 0, 0, NUMERAL)),
        x: (i + 0.5) * width - size / 2,
        y: -size / 2,
        width: icons.length > 1 ? width * 1.15 : size,
        rotation: name === "pencil" ? -45 : 0,
        ...lie[n],
      })),
    ],
    motions: {
      // Arrives, bows, and stands still for its numeral.
      idle: once(ms, {
        all: {
          ...grow(keys(0, 0, 260, 1.12, 400, 0.96, 520, 1, ms, 1)),
          rotation: keys(0, 0, 520, 0, 700, 7, 920, -7, 1120, 0, ms, 0),
        },
      }),
    },
  };
}

export const numbers: Record<string, Design> = Object.fromEntries(
  range(1, 10).map((n) => [`number${n}`, look(n)]),
);
