/*
 * Builds the pictures for the leaping games: the mushroom, three strips of water with things
 * afloat, the signs for a leap of one or two places, and the road piece. The two pairs of signs
 * share one function and differ only in the callback that draws a landing place. Everything is
 * drawn once, when the module loads.
 */
import { type Drawing, disc, drawing, icon, line, solid } from "../drawing";
import { pieces } from "../pieces";
import { moved } from "../shapes";
import { type Standing, strip } from "../strip";

/** The lion leaps over a pond, from mushroom to mushroom. Keys come without "_png". */
export const groups = ["game_jump"];

const spots = [
  [62, 40, 15],
  [112, 26, 11],
  [154, 50, 14],
  [104, 66, 12],
  [34, 72, 10],
].map(([x, y, r]) => disc(x!, y!, r!, { fill: "#fff", opacity: 0.92 }));

const mushroom = drawing(
  200,
  240,
  solid("cream", "M76 84H124Q118 160 132 236H68Q82 160 76 84Z", 6),
  solid("red", "M10 78Q12 10 100 10T190 78Q190 94 170 94H30Q10 94 10 78Z", 6),
  ...spots,
);

/** Water to leap over. */
const pond = (...things: Standing[]) =>
  strip(
    130,
    things,
    { colors: ["#8fdcff", "#4db3f2"], y: 34, by: 7, count: 7 },
    { colors: ["#5cc0f7", "#2b90e0"], y: 72, by: 7, count: 5 },
  );

const smallMushroom = (x: number) => icon("mushroom", x, 58, 58);
/**
 * The signs are built on loading, so without jumpBottom among the pieces the import itself would
 * throw.
 */
const smallPlatform = (x: number) => moved(x + 3, 58, 0.35, pieces.jumpBottom!.svg);

/** A leap so many places far, as a sign. */
function leap(places: number, place: (x: number) => string): Drawing {
  const step = places === 1 ? 92 : 62;
  // The arc ends over the middle of the last place. For one leap, to is 32 + 92 = 124, and the
  // second mushroom starts at 95 and is 58 wide, so its middle is 124 too.
  const to = 32 + places * step;
  // The longer arc gets higher control points, yet its crest stays near y 6, inside the picture.
  const top = places === 1 ? 0 : -8;
  return drawing(
    to + 32,
    116,
    ...Array.from({ length: places + 1 }, (_, i) => place(i * step + 3)),
    line(`M32 50C40 ${top} ${to - 6} ${top} ${to} 46`, "#fff", 11),
    line(`M${to - 20} 32L${to} 49L${to + 14} 28`, "#fff", 11),
  );
}

/** A piece of road on a pillar. */
const road = drawing(
  150,
  150,
  solid("gray", "M30 44H120L94 74V142H56V74Z", 8),
  solid("navy", "M6 12H144V46H6Z", 10),
  line("M20 29H42M64 29H86M108 29H130", "#ffe66b", 7),
);

export const jumpThings: Record<string, Drawing> = {
  jump_mogu: mushroom,
  jump_water0: pond(["lotus", 300, 80, 70], ["duck", 860, 84, 84]),
  jump_water1: pond(["lotus", 180, 80, 64], ["lotus", 1010, 80, 74]),
  jump_water2: pond(["frog", 420, 82, 70], ["lotus", 1100, 80, 66]),
  jump_1: leap(1, smallMushroom),
  jump_2: leap(2, smallMushroom),
  jumpRoad: road,
  hop_1: leap(1, smallPlatform),
  hop_2: leap(2, smallPlatform),
};
