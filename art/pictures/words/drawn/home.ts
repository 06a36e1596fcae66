/*
 * Turns words for food and household things into pictures, kept in one table whose keys are the
 * words themselves. Parts are strings of SVG: icons from put, shapes from the drawing modules and
 * ready pieces from the props file, which moved shifts and scales into place. At the end thing or
 * view wraps them into a Drawing. Parts are painted in argument order, so whatever must lie in
 * front comes later. The table is filled while the module loads, so the const helpers have to
 * stand above it. The satisfies check holds the values to Drawing yet keeps the exact keys for
 * importers.
 */
import { box, disc, type HueName, hues, line, solid, turned } from "#art/pictures/drawing";
import { each, moved, oval, thing, tube } from "#art/pictures/shapes";
import { boy, stand } from "./cast";
import { arrow, block, flat, ground, hanzi, put, steam, times, view, type Words } from "./kit";
import {
  banknote,
  bed,
  bowl,
  coin,
  grains,
  lantern,
  mug,
  openDoor,
  paper,
  plate,
  shutDoor,
  table,
} from "./props";

/**
 * Drawn around its own origin and then shifted, so x and y give the middle of the width, not a
 * corner. The body reaches 44 to either side, 38 up and 21 down. T mirrors the control point
 * before it, (-34, -38) into (34, -38), which keeps the top even. The line traces the same outline
 * again and adds four pleats; change one path and the other has to follow. In 饺子 the back one at y
 * 92 reaches down to 113 while the front two begin at 98, so they must be drawn after it.
 */
const dumpling = (x: number, y: number) =>
  moved(
    x,
    y,
    1,
    solid("cream", "M-44 8Q-34 -38 0 -38T44 8Q0 34 -44 8Z", 3),
    line(
      "M-44 8Q-34 -38 0 -38T44 8Q0 34 -44 8M-26 -26l7 14M-9 -36l3 17M9 -36l-3 17M26 -26l-7 14",
      hues.cream[2],
      3.5,
    ),
  );

/**
 * A second disc 9 units lower, painted first, gives the piece its thickness: at the bottom a brown
 * rim shows from y + 52 to y + 61. The face has radius 41 on a top of 52, which leaves 11 units of
 * tan around it. One colour serves both the ring and the character, so it alone tells the two
 * sides apart. It takes a colour string and not a hue name, because it goes straight into stroke
 * and fill. The result is a plain string, so that two pieces can share the board in 棋子, where the
 * later one overlaps the earlier.
 */
const chessman = (name: string, x: number, y: number, color: string) =>
  oval("brown", x, y + 9, 52) +
  oval("tan", x, y, 52) +
  disc(x, y, 41, { fill: "#ffe9c2", stroke: color, "stroke-width": 3 }) +
  hanzi(name, x, y, 58, color);

/**
 * The face fills 2 to 150 on both axes and the food 96 to 200, so they share a corner from 96 to
 * 150. The food is passed second and covers the face there; swapped, the cheek would hide it. Both
 * arguments are icon names for put. It returns a finished Drawing, so it serves as a table value
 * by itself and is not a part to place inside another thing.
 */
const tasted = (face: string, food: string) => thing(put(face, 76, 76, 148), put(food, 148, 148, 104));
/**
 * A colour word needs a shape that means nothing else, so the hue is shown on a plain round one.
 * Radius 88 about the middle (100, 100) reaches from 12 to 188 and leaves a margin of 12 on every
 * side. The HueName type turns a misspelt colour into a compile error.
 */
const ball = (hue: HueName) => thing(oval(hue, 100, 100, 88));

/** Food, and the things of a Chinese home. */
export const words = {
  米饭: thing(
    bowl(
      solid("white", "M22 94Q30 26 100 26T178 94Q100 132 22 94Z") +
        line("M22 94Q30 26 100 26T178 94", hues.china[2], 2) +
        grains([56, 66, 84, 46, 116, 50, 140, 72, 100, 74, 70, 92, 124, 96, 42, 88, 96, 102, 154, 92]),
    ),
  ),
  碗: thing(
    moved(
      0,
      -14,
      1,
      bowl(
        oval("gray", 100, 99, 62, 14) +
          flat("#fff", "M19 92a81 23 0 1 0 162 0a81 23 0 1 0 -162 0", 0.6) +
          put("broccoli", 86, 92, 36) +
          put("leafy-green", 114, 94, 34),
      ),
    ),
  ),
  粥: thing(
    bowl(
      oval("cream", 100, 94, 76, 19) +
        grains([44, 92, 62, 84, 70, 102, 96, 106, 124, 102, 146, 92, 88, 82, 108, 90]) +
        oval("red", 90, 94, 8, 5) +
        tube("china", "M134 90L180 44", 13),
    ),
    steam(86, 56),
  ),
  饺子: thing(plate, dumpling(100, 92), dumpling(58, 136), dumpling(142, 136)),
  茶: thing(
    put("teapot", 76, 84, 150),
    moved(104, 104, 0.48, bowl(oval("green", 100, 94, 76, 19)), steam(110, 56)),
  ),
  油: thing(
    put("fuel-pump", 66, 90, 150),
    put("automobile", 146, 152, 104),
    solid("yellow", "M164 30c30 36 20 54 0 54s-30 -18 0 -54Z"),
  ),
  酸: tasted("confounded-face", "lemon"),
  辣: tasted("hot-face", "hot-pepper"),
  苦: tasted("persevering-face", "hot-beverage"),
  臭: thing(put("nauseated-face", 58, 62, 112), steam(152, 96, hues.green[1]), put("socks", 140, 146, 104)),
  饿: thing(put("drooling-face", 100, 60, 116), moved(44, 84, 0.58, bowl(""))),
  渴: thing(
    put("hot-face", 62, 70, 120),
    solid("china", "M112 92H188L178 192H122Z", 4),
    solid("water", "M119 116H181L174 186H126Z"),
  ),
  盘: thing(moved(0, -30, 1, plate, put("leafy-green", 88, 128, 44), put("fried-shrimp", 118, 130, 40))),
  锅: thing(
    tube("black", "M30 116H10M170 116H190", 12),
    solid("gray", "M30 98H170V160Q170 184 144 184H56Q30 184 30 160Z"),
    oval("black", 100, 60, 13, 10),
    solid("china", "M28 96Q100 34 172 96Z"),
    block("gray", 22, 92, 156, 11),
    steam(100, 42),
  ),
  桌: thing(table, moved(56, 44, 0.28, bowl(oval("cream", 100, 86, 76, 30))), put("teapot", 134, 72, 44)),
  被: thing(bed(put("girl-light", 100, 62, 62), "red")),
  盆: thing(
    put("cactus", 100, 52, 92),
    solid("orange", "M42 110H158L142 190H58Z", 8),
    block("orange", 26, 84, 148, 34, 10),
    line("M42 120H158", hues.orange[2], 4),
  ),
  梳子: thing(
    turned(
      times(13, (i) => tube("tan", `M${22 + i * 13} 90V140`, 7)) +
        solid("tan", "M16 100Q14 56 100 56T184 100Z", 6),
      -20,
    ),
  ),
  间: view(
    "room",
    ground(146, "tan"),
    put("window", 58, 58, 68),
    put("framed-picture", 146, 48, 44),
    put("bed", 68, 136, 116),
    moved(128, 108, 0.34, table),
    put("teddy-bear", 162, 116, 40),
  ),
  开: thing(moved(14, 0, 1, openDoor), arrow(140, 110, 78, 110, "green"), put("key", 176, 160, 48)),
  关: thing(moved(14, 0, 1, shutDoor), arrow(6, 104, 54, 104)),
  灯笼: thing(lantern),
  节: thing(
    line("M2 22Q100 50 198 22", hues.yellow[2], 4),
    moved(0, 28, 0.5, lantern),
    moved(100, 28, 0.5, lantern),
    put("red-envelope", 72, 162, 66, -12),
    put("moon-cake", 134, 164, 62),
  ),
  福: thing(
    solid("red", "M100 8L192 100L100 192L8 100Z", 8),
    line("M100 20L180 100L100 180L20 100Z", hues.yellow[1], 3),
    hanzi("福", 100, 98, 88, hues.yellow[0]),
  ),
  硬币: thing(coin),
  钱: thing(
    turned(moved(6, -22, 0.94, banknote), -8),
    moved(70, 116, 0.38, coin),
    moved(124, 120, 0.38, coin),
  ),
  棋子: thing(
    block("cream", 6, 6, 188, 188, 16),
    times(4, (i) => line(`M${31 + i * 46} 14V186M14 ${31 + i * 46}H186`, hues.tan[1], 2)),
    chessman("将", 134, 62, hues.black[1]),
    chessman("帅", 68, 128, hues.red[1]),
  ),
  笛子: thing(
    turned(
      line("M176 104V132", hues.red[1], 3) +
        solid("red", "M176 126l8 34h-16Z", 3) +
        block("tan", -16, 88, 232, 24, 8) +
        each([-4, 88, 52, 88, 198, 88], (x, y) => box(x, y, 6, 24, 0, { fill: hues.red[2] })) +
        each([26, 99, 76, 99, 94, 99, 112, 99, 130, 99, 148, 99, 166, 99], (x, y) =>
          disc(x, y, 5, { fill: hues.brown[2] }),
        ),
      -35,
    ),
    put("musical-notes", 48, 46, 60),
  ),
  纸: thing(
    moved(-14, 0, 1, paper),
    solid("water", "M108 158H196L176 190H128Z"),
    solid("blue", "M152 118L176 158H128Z"),
  ),
  字: thing(
    block("cream", 12, 12, 168, 168, 10),
    line("M96 14V178M14 96H178", hues.red[0], 2, { "stroke-dasharray": "6 6" }),
    hanzi("字", 96, 94, 124),
    put("pencil", 166, 160, 68),
  ),
  文: thing(
    block("china", 40, 14, 132, 176, 8),
    block("green", 30, 8, 134, 178, 8),
    block("cream", 46, 26, 104, 60, 10),
    hanzi("语文", 98, 56, 46),
    put("panda", 98, 136, 76),
  ),
  诗: view(
    "night",
    put("full-moon", 148, 50, 72),
    block("cream", 20, 18, 62, 168, 2),
    tube("brown", "M16 18H86M16 184H86", 8),
    ...[..."床前明月光"].map((zi, i) => hanzi(zi, 51, 41 + i * 30, 28)),
    stand(boy, 142, 0.52, { arms: ["down", "up"] }, 190),
  ),
  电影: view(
    "night",
    block("china", 18, 20, 164, 106),
    box(24, 26, 152, 94, 4, { fill: hues.water[0] }),
    put("sauropod", 84, 74, 86),
    put("sun", 148, 50, 34),
    times(4, (i) => oval("black", 34 + i * 44, 146, 15) + block("red", 14 + i * 44, 154, 40, 50, 12)),
  ),
  坏: thing(
    turned(put("automobile", 92, 104, 170), -10),
    line("M104 66l-12 22l18 12l-14 26", hues.black[2], 5),
    oval("gray", 54, 156, 21),
    disc(54, 156, 5, { fill: hues.black[2] }),
    oval("black", 164, 184, 30, 13),
    oval("china", 164, 182, 14, 5),
    put("dashing-away", 34, 50, 52, 60),
  ),
  新: thing(
    put("t-shirt", 96, 110, 176),
    put("label", 138, 158, 52),
    put("sparkles", 164, 38, 68),
    put("sparkles", 28, 150, 48),
  ),
  旧: thing(
    put("teddy-bear", 100, 100, 196),
    ...[[104, 124, 15] as const, [60, 30, -20] as const].map(([x, y, angle]) =>
      turned(
        block("teal", x, y, 30, 26, 3) +
          box(x + 3, y + 3, 24, 20, 1, {
            fill: "none",
            stroke: "#fff",
            "stroke-width": 2,
            "stroke-dasharray": "4 3",
          }),
        angle,
        x,
        y,
      ),
    ),
  ),
  干: thing(
    put("sun", 156, 40, 80),
    line("M4 76Q100 96 196 84", hues.brown[1], 4),
    put("t-shirt", 88, 134, 136),
    each([62, 74, 108, 76], (x, y) => block("red", x, y, 8, 24, 3)),
  ),
  湿: thing(
    put("cloud-with-rain", 100, 36, 80),
    put("t-shirt", 100, 116, 116),
    oval("water", 100, 190, 64, 8),
    each([52, 140, 150, 140, 82, 170, 120, 172, 92, 110, 114, 134], (x, y) => put("droplet", x, y, 26)),
  ),
  粉色: ball("pink"),
  灰: ball("gray"),
  杯子: thing(mug),
  工具: thing(
    put("hammer", 54, 66, 104, 20),
    put("wrench", 148, 66, 100, -10),
    put("screwdriver", 100, 66, 90, 45),
    block("red", 16, 98, 168, 90, 12),
    line("M18 126H182", hues.red[2], 4),
    block("china", 86, 114, 28, 26),
  ),
} satisfies Words;
