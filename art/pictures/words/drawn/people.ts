/*
 * Composes a picture for each Chinese word in `words` out of cast figures, icons and hand-drawn
 * shapes, on a square of 200 units. The helpers for pairs take the meant person first and fade the
 * other one, while the mouth, cap and uniform are fragments of markup that entries place or hang
 * on a figure. Parts are painted in the order given, so a later one covers an earlier one.
 * `satisfies` checks the table and still keeps its exact keys.
 */
import { disc, hues, line, polygon, solid } from "#art/pictures/drawing";
import { each, moved, oval, thing, tube } from "#art/pictures/shapes";
import { boy, bust, father, friend, girl, grandma, grandpa, mother, stand, type Who } from "./cast";
import { arrow, block, faint, flat, flipped, put, ring, type Words } from "./kit";

/** The meant one of two is in full colour, under an arrow where it is the smaller. */
const elder = (who: Who, younger: Who) =>
  thing(
    faint(stand(younger, 142, 0.6, { arms: ["up", "down"] })),
    stand(who, 60, 1, { arms: ["down", "hold"] }),
  );
/**
 * The meant one comes first as an argument but is painted second, so it stays in front where the
 * two overlap. Its x, 138, is also that of the arrow, which ends at y 54 above the smaller figure:
 * move one and the other must follow.
 */
const younger = (who: Who, older: Who) =>
  thing(
    faint(stand(older, 50, 1, { arms: ["down", "hold"] })),
    stand(who, 138, 0.7, { arms: ["out", "down"] }),
    arrow(138, 14, 138, 54),
  );

/**
 * No arrow is needed here, as the meant one is at full size with an arm up. `scale` applies to the
 * faint neighbour alone: 0.6 for a child, as in 叔 and 姨, and 0.9 for a parent, as in 姑 and 舅.
 */
const waving = (who: Who, beside: Who, scale: number) =>
  thing(faint(stand(beside, 40, scale)), stand(who, 116, 1, { arms: ["down", "up"] }));

/**
 * Takes ready markup and not a cast member, so that 它 can pass a dog joined with a bone. The hand,
 * 72 wide about x 36, fills the strip from 0 to 72, and the dog, 128 wide about 136, takes the
 * rest from 72 to 200.
 */
const pointedAt = (meant: string) =>
  thing(meant, put("backhand-index-pointing-left-light", 36, 110, 72, 0, true));

/**
 * Lips, hollow, teeth and tongue are joined from back to front. As plain markup it serves 口 whole
 * and 舌头 shrunk: scaled by 0.8 and shifted by 20 and -8, its centre goes from 100, 100 to 100, 72,
 * which leaves room below for the long tongue.
 */
const openMouth =
  oval("red", 100, 100, 78, 72) +
  disc(100, 100, 54, { fill: "#5a1430" }) +
  flat("#fff", "M60 64Q100 30 140 64Q100 82 60 64Z") +
  solid("pink", "M58 134Q78 104 100 114Q122 104 142 134Q100 174 58 134Z");

/**
 * Measured from the figure's own origin, with x 0 in its middle and y negative upward, so it has
 * to go in through `holds`. `T` mirrors the curve before it, which makes the right half of the
 * crown match the left.
 */
const cap =
  solid("green", "M-33 -166Q-42 -196 0 -196T33 -166Z", 3) +
  tube("green", "M-33 -165Q0 -158 33 -165", 8) +
  solid("red", polygon(0, -180, 5, 11, 4.5));
/**
 * The belt runs from -26 to 26. The buckle must come after it, as it lies on top and stands out by
 * one unit above and below.
 */
const uniform =
  cap +
  flat(hues.red[1], "M-16 -108l13 4l-2 8l-13 -4ZM16 -108l-13 4l2 8l13 -4Z") +
  block("brown", -26, -70, 52, 9, 2) +
  block("yellow", -6, -71, 12, 11, 2);

/** The family, those around it, and the body. */
export const words = {
  哥: elder(boy, friend),
  姐: elder(girl, friend),
  弟: younger({ ...boy, shirt: "orange" }, girl),
  妹: younger({ ...girl, shirt: "yellow" }, boy),
  叔: waving({ head: "person-light", shirt: "orange", grown: true }, boy, 0.6),
  姨: waving({ ...mother, shirt: "yellow" }, girl, 0.6),
  // Beside the parent whose sister or brother they are.
  姑: waving({ ...mother, shirt: "violet" }, father, 0.9),
  舅: waving({ ...father, head: "man-curly-hair-light", shirt: "blue" }, mother, 0.9),
  伯: thing(
    stand({ ...grandpa, head: "older-person-light", shirt: "green" }, 78, 1, { arms: ["down", "hold"] }),
    put("leafy-green", 146, 146, 54),
    put("basket", 140, 146, 80),
  ),
  婆: elder({ ...grandma, skirt: true }, girl),
  儿: younger(boy, mother),
  主: thing(
    line("M104 126Q116 150 138 144", hues.red[1], 4),
    stand(boy, 54, 1, { arms: ["down", "hold"] }),
    put("dog", 156, 158, 84),
  ),
  孩: thing(
    stand(friend, 88, 1, { arms: ["up", "up"], legs: ["step", "step"] }),
    put("soccer-ball", 160, 172, 50),
  ),
  我: thing(bust(boy, 100, 1.5, { arms: ["down", "chest"] }), arrow(190, 178, 150, 160)),
  他: pointedAt(stand(boy, 134)),
  她: pointedAt(stand(girl, 134)),
  它: pointedAt(put("dog", 136, 112, 128) + put("bone", 90, 176, 42)),
  们: thing(stand(boy, 42, 0.8), stand(friend, 158, 0.8), stand(girl, 100, 0.86)),
  朋: thing(
    stand(boy, 54, 0.9, { arms: ["up", "hold"] }),
    stand(friend, 146, 0.9, { arms: ["hold", "up"] }),
    put("red-heart", 100, 22, 36),
  ),
  家: thing(
    solid("cream", "M22 196V72L100 14L178 72V196Z"),
    tube("red", "M10 78L100 12L190 78", 18),
    stand(father, 56, 0.64),
    stand(mother, 144, 0.62),
    stand(boy, 100, 0.46),
    put("red-heart", 100, 62, 36),
  ),
  农: thing(
    put("tractor", 130, 122, 140),
    put("man-farmer-light", 52, 136, 124),
    put("sheaf-of-rice", 34, 40, 64),
  ),
  士兵: thing(stand({ ...boy, shirt: "green" }, 100, 0.98, { arms: ["up", "down"], holds: uniform })),
  士: thing(
    bust({ ...mother, shirt: "pink" }, 92, 1.6, {
      arms: ["down", "front"],
      holds:
        solid("china", "M-22 -194Q0 -202 22 -194L18 -178Q0 -183 -18 -178Z", 3) +
        line("M0 -195v10M-5 -190h10", hues.red[1], 3.5) +
        flat("#fff", "M-16 -131L0 -116L16 -131L18 -78H-18Z"),
    }),
    put("syringe", 166, 112, 64),
  ),
  口: thing(openMouth),
  目: thing(
    tube("black", "M24 54Q100 10 176 54", 12),
    solid("china", "M10 120Q100 30 190 120Q100 200 10 120Z"),
    oval("brown", 100, 117, 38),
    disc(100, 117, 19, { fill: hues.black[2] }),
    disc(88, 103, 8, { fill: "#fff" }),
    line("M10 120Q100 30 190 120", hues.black[1], 8),
    line("M10 120Q100 200 190 120", hues.peach[2], 4),
  ),
  头: thing(faint(bust(boy, 100, 1.4)), put(boy.head, 100, 77, 123), ring(100, 76, 68)),
  脖: thing(
    block("peach", 80, 96, 40, 70),
    solid("blue", "M24 200Q26 158 76 152Q100 176 124 152Q174 158 176 200Z"),
    put(boy.head, 100, 60, 128),
    arrow(184, 126, 126, 134),
  ),
  肚: thing(
    stand(
      boy,
      100,
      1.28,
      {
        arms: ["hip", "hip"],
        holds: oval("peach", 0, -70, 30, 25) + line("M-3 -66q3 5 6 0", hues.peach[2], 3),
      },
      238,
    ),
    arrow(10, 194, 62, 166),
  ),
  身: thing(
    stand({ ...boy, shirt: "orange" }, 100, 1, { arms: ["out", "out"], legs: ["step", "step"] }),
    line("M18 86H8V192H18M182 86H192V192H182", hues.red[1], 5),
  ),
  舌头: thing(
    moved(20, -8, 0.8, openMouth),
    solid("pink", "M64 86Q100 72 136 86V150A36 40 0 0 1 64 150Z", 4),
    line("M100 92V150", hues.pink[2], 4),
  ),
  脏: thing(
    put("hand-with-fingers-splayed-light", 100, 100, 200),
    solid("brown", "M72 124Q78 102 100 114Q126 104 126 128Q138 152 112 156Q94 172 80 152Q58 146 72 124Z"),
    each([62, 70, 92, 50, 122, 66, 160, 118, 56, 112, 90, 86], (x, y) => oval("brown", x, y, 7, 9)),
  ),
  净: thing(
    put("hand-with-fingers-splayed-light", 96, 108, 176),
    put("sparkles", 166, 40, 64),
    put("bubbles", 34, 166, 60),
  ),
  美: thing(
    stand(girl, 100, 0.96, { arms: ["hold", "hold"], holds: put("ribbon", 20, -180, 44, 20) }),
    put("sparkles", 30, 60, 52),
    flipped("sparkles", 172, 84, 52),
  ),
} satisfies Words;
