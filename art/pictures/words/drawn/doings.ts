/*
 * Holds a picture for each word, keyed by the Chinese word itself. A scene sets posed people from
 * the cast among icons, simple shapes, arrows and bubbles, and thing(), or view() for the
 * classroom, makes the drawing of them. Parts are painted in the order they are passed, so order
 * is what puts a body behind a desk or a hand over a cup. People stand on y 196 unless another
 * height is given; a greater one sinks them below the edge or behind furniture. The props used in
 * several scenes are plain SVG text made before the table, which is built on loading.
 */
import { box, disc, hues, line, solid, turned } from "#art/pictures/drawing";
import { each, moved, oval, thing, tube } from "#art/pictures/shapes";
import { boy, bust, father, friend, girl, grandma, mother, stand } from "./cast";
import { arrow, block, bubble, flat, flipped, hanzi, haste, put, sign, steam, view, type Words } from "./kit";
import { banknote, bed, carton, openBook, openDoor, plate, table, wok } from "./props";

/**
 * Only x can be chosen, so bags in one scene hang at the same height. Both scenes that use it pass
 * the bag before the child, with its x about 30 further out than the child's: for 同 the bags are
 * at 28 and 172 and the children at 58 and 142, mirrored about the middle at 100. Painted after
 * the child, the bag would lie over the body instead of on the back.
 */
const schoolbag = (x: number) => put("backpack", x, 122, 62);
/**
 * Counted from the floor between its legs, as the people are, so that both can be placed with the
 * same kind of numbers. The seat is painted last and covers the tops of the legs, which begin at
 * -50, inside the seat's -58 to -44. For 坐 the chair is set at 194 and scale 1.1, which puts the
 * top of the seat at 194 - 58 * 1.1, about 130. The boy, at 184 and scale 0.98, has his hips at
 * 184 - 58 * 0.98, about 127, so he sits right on it. Change one of these numbers and the others
 * have to follow.
 */
const chair =
  block("tan", -38, -124, 76, 64, 12) +
  tube("tan", "M-36 -50V0M36 -50V0", 10) +
  block("tan", -44, -58, 88, 14);
/**
 * The numbers come in pairs, so there are three pieces of broccoli, at 56, 116 and 92. Each x is
 * passed a second time as the turn, which makes every piece lie at another angle without a list of
 * its own. The pan is drawn at full size in the coordinates of a whole picture and then moved and
 * shrunk: 炒 lifts it by 12 to leave room for the flames, 做 uses it at 0.56 and 忙 at 0.42. There
 * the handle's end at 166, 40 lands at about 179, 120 and 174, 143. A change here shows in all
 * three scenes.
 */
const stirFry = wok(
  each([56, 116, 116, 116, 92, 84], (x, y) => put("broccoli", x, y, 38, x)) +
    put("carrot", 86, 118, 36) +
    tube("gray", "M124 110L166 40", 8),
);
/**
 * A little tower for 游戏, in the picture's own coordinates, so it is used without being moved. The
 * lower blocks end at 166 + 30 = 196, the same floor the children stand on. They are one unit
 * apart, and the yellow one ends at 165, one unit above them, so that each block stays distinct.
 * The yellow block and the green roof are centred on x 100, halfway between the children at 36 and
 * 164 and right under the balloon.
 */
const blocks =
  block("red", 70, 166, 30, 30, 4) +
  block("blue", 101, 166, 30, 30, 4) +
  block("yellow", 84, 135, 32, 30, 4) +
  solid("green", "M100 108L118 132H82Z", 4);

/** What we do. */
export const words = {
  喝: thing(
    bust(boy, 92, 1.5, {
      arms: ["down", "chest"],
      holds:
        line("M2 -127L14 -120L16 -96", hues.red[1], 4) +
        solid("china", "M2 -106H34L30 -68H6Z", 3) +
        flat(hues.water[1], "M5 -98H31L28 -70H8Z"),
    }),
  ),
  看: thing(
    put("eyes", 100, 46, 100),
    line("M78 86L62 116M122 86L138 116", hues.orange[1], 5, { "stroke-dasharray": "2 10" }),
    put("open-book", 100, 150, 120),
    put("rabbit", 78, 148, 36),
    put("tulip", 122, 148, 36),
  ),
  说话: thing(
    bust(boy, 58, 1.15, { arms: ["down", "hold"] }),
    bubble(
      148,
      44,
      88,
      60,
      each([126, 44, 148, 44, 170, 44], (x, y) => oval("blue", x, y, 7)),
    ),
  ),
  读书: thing(
    bust(girl, 100, 1.5, {
      arms: ["down", "down"],
      holds: openBook(0, -86, 0.9) + each([-36, -82, 36, -82], (x, y) => oval("peach", x, y, 9)),
    }),
  ),
  唱歌: thing(
    bust(girl, 84, 1.4, {
      arms: ["up", "chest"],
      holds:
        disc(0, -125, 7.5, { fill: "#7a1238" }) +
        tube("black", "M4 -88L14 -108", 8) +
        oval("gray", 16, -112, 9),
    }),
    put("musical-notes", 168, 50, 64),
  ),
  坐: thing(
    moved(100, 194, 1.1, chair),
    stand(boy, 100, 0.98, { legs: ["sit", "sit"], arms: ["front", "front"] }, 184),
  ),
  醒: thing(
    bed(stand(boy, 100, 0.72, { arms: ["up", "up"], legs: [] }, 138), "blue"),
    put("sun", 176, 24, 48),
  ),
  起: thing(
    moved(0, 50, 0.74, bed("", "green")),
    stand(girl, 150, 0.76, { arms: ["up", "up"] }),
    put("alarm-clock", 50, 40, 76, -12),
  ),
  梦: thing(
    moved(0, 84, 0.58, bed(put("sleeping-face", 100, 60, 70), "violet")),
    oval("water", 98, 104, 6),
    each([104, 50, 136, 36, 166, 54, 136, 70], (x, y) => oval("water", x, y, 32)),
    turned(stand(boy, 136, 0.42, { arms: ["up", "up"] }, 92), 60, 136, 52),
  ),
  穿: thing(
    stand({ ...boy, shirt: "china" }, 100, 1, { arms: ["down", "out"] }),
    solid("orange", "M102 88H122L130 146H104ZM82 88L60 92L44 150L76 146Z", 6),
    tube("orange", "M121 95q20 10 35 4M62 96Q34 100 22 130", 19),
    oval("peach", 78, 92, 9),
    arrow(14, 56, 56, 78),
  ),
  戴: thing(
    stand(girl, 100, 1.2, { arms: ["up", "up"], legs: [], holds: put("womans-hat", 0, -202, 104) }, 284),
    arrow(182, 14, 182, 62),
  ),
  来: thing(
    stand(girl, 44, 0.9, { arms: ["down", "out"] }),
    put("dog", 150, 156, 88),
    arrow(188, 88, 122, 88, "green"),
  ),
  去: thing(
    stand(boy, 50, 0.8, { arms: ["down", "out"], legs: ["step", "step"] }),
    put("playground-slide", 156, 62, 84),
    arrow(104, 166, 176, 124, "green"),
  ),
  回: thing(
    put("house", 130, 86, 144),
    stand(boy, 36, 0.62, { legs: ["step", "step"] }),
    line("M74 184Q112 186 112 166", hues.red[1], 11),
    arrow(112, 168, 112, 136),
  ),
  进: thing(
    put("circus-tent", 128, 88, 160),
    stand(girl, 34, 0.6, { legs: ["step", "step"] }),
    arrow(66, 184, 126, 146, "green"),
  ),
  拿: thing(
    moved(20, 66, 0.7, plate),
    put("cookie", 70, 156, 50),
    put("cookie", 78, 96, 64),
    put("palm-down-hand-light", 124, 60, 130),
    arrow(20, 120, 20, 60),
  ),
  放: thing(
    put("wastebasket", 90, 148, 104),
    put("banana", 88, 78, 50, 150),
    put("palm-down-hand-light", 126, 36, 100),
    arrow(24, 50, 24, 112),
  ),
  拉: thing(
    line("M78 160L128 132", hues.red[1], 4),
    put("teddy-bear", 42, 134, 54),
    flipped("sled", 44, 152, 84),
    flipped("dog", 146, 146, 104),
    arrow(60, 62, 150, 62, "green"),
  ),
  踢: thing(
    turned(stand(boy, 66, 0.98, { arms: ["out", "up"], legs: ["stand", "kick"] }), -8, 66, 196),
    put("soccer-ball", 166, 136, 60),
  ),
  追: thing(
    haste(10, 50),
    flipped("cat", 66, 122, 124),
    flipped("mouse", 168, 152, 60),
    arrow(104, 56, 180, 56),
  ),
  采: thing(
    stand(girl, 80, 0.96, { arms: ["hold", "hold"] }),
    put("brown-mushroom", 28, 150, 34),
    put("basket", 32, 152, 62),
    put("brown-mushroom", 138, 122, 48),
    each([146, 178, 180, 172], (x, y) => put("brown-mushroom", x, y, 38)),
  ),
  浇: thing(
    turned(
      tube("teal", "M28 44C-4 40 -4 88 28 84M84 78L126 46", 10) +
        block("teal", 24, 30, 68, 66, 12) +
        oval("yellow", 128, 44, 8, 14),
      24,
      70,
      60,
    ),
    line("M138 80l2 24M148 76l10 28M156 70l20 28", hues.blue[0], 5, { "stroke-dasharray": "7 9" }),
    put("tulip", 152, 152, 90),
  ),
  切: thing(
    block("tan", 6, 134, 188, 52, 16),
    solid("green", "M108 116H32a20 20 0 0 0 0 40H108Z"),
    each(
      [132, 142, 154, 146, 174, 150],
      (x, y) => oval("green", x, y, 13, 20) + oval("cream", x + 1, y, 9, 15),
    ),
    turned(
      tube("brown", "M136 62H184", 17) + block("gray", 48, 52, 92, 60) + block("china", 48, 100, 92, 12, 3),
      -20,
      110,
      100,
    ),
  ),
  炒: thing(
    each([60, 178, 90, 180, 120, 178], (x, y) => put("fire", x, y, 42)),
    moved(0, -12, 1, stirFry),
    steam(66, 52),
  ),
  做: thing(
    bust(mother, 76, 1.55, { arms: ["down", "hold"], holds: block("cream", -18, -116, 36, 44) }),
    moved(86, 98, 0.56, stirFry),
  ),
  忙: thing(
    bust(father, 100, 1.3, { arms: ["up", "up"] }),
    put("cooking", 30, 66, 58),
    put("broom", 172, 66, 62),
    put("sweat-droplets", 126, 28, 40),
    moved(104, 126, 0.42, stirFry),
  ),
  擦: thing(
    moved(0, 6, 1, table),
    each([42, 102, 62, 92], (x, y) => oval("brown", x, y, 9, 5)),
    solid("teal", "M88 78H146L158 110H80Z", 8),
    put("raised-back-of-hand-light", 124, 68, 80, 200),
    line("M40 56q16 -10 36 -6M48 40q14 -8 28 -4", hues.blue[0], 5),
  ),
  吹泡泡: thing(
    bust(girl, 54, 1.15, {
      arms: ["down", "hold"],
      holds:
        line("M51 -70L44 -112", hues.violet[1], 4) +
        line("M32 -122a10 10 0 1 0 20 0a10 10 0 1 0 -20 0", hues.violet[1], 4),
    }),
    put("bubbles", 150, 58, 100),
  ),
  叫: thing(
    bust(boy, 50, 1.1),
    put("megaphone", 100, 116, 84, 20, true),
    line("M154 84l24 -20M160 110h32M154 136l24 20", hues.red[1], 7),
  ),
  问: thing(bust(boy, 76, 1.2, { arms: ["up", "down"] }), bubble(160, 44, 64, 72, sign("?", 160, 44, 66))),
  答: thing(
    bust(girl, 60, 1, { arms: ["up", "down"] }),
    block("tan", 92, 4, 104, 58),
    box(98, 10, 92, 46, 3, { fill: hues.teal[2] }),
    sign("1+1=?", 144, 33, 30, "#fff"),
    bubble(154, 114, 64, 58, sign("2", 154, 114, 54)),
  ),
  买: thing(
    stand(girl, 66, 1, { arms: ["hold", "out"] }),
    moved(116, 50, 0.4, banknote),
    put("leafy-green", 148, 154, 50),
    put("carrot", 172, 152, 44),
    put("basket", 156, 158, 80),
  ),
  送: thing(
    stand(mother, 158, 1, { arms: ["hold", "down"] }),
    stand(boy, 38, 0.74, { arms: ["down", "out"] }),
    put("bouquet", 96, 98, 72, 0, true),
  ),
  给: thing(
    stand(girl, 38, 0.8, { arms: ["down", "out"] }),
    stand(boy, 162, 0.8, { arms: ["hold", "down"] }),
    put("wrapped-gift", 102, 112, 56),
    arrow(72, 24, 132, 24),
  ),
  谢谢: thing(
    turned(bust(girl, 76, 1.3, { arms: ["chest", "chest"] }), 8, 76, 230),
    bubble(162, 36, 64, 56, put("red-heart", 162, 37, 46)),
    put("wrapped-gift", 164, 166, 64),
  ),
  帮: thing(
    stand(mother, 44, 1, { arms: ["down", "hold"] }),
    stand(boy, 160, 0.74, { arms: ["out", "down"] }),
    put("shopping-bags", 106, 144, 76),
  ),
  讲: thing(
    bust(grandma, 54, 1.3, { arms: ["front", "front"], holds: openBook(0, -94, 0.7) }),
    bust(girl, 160, 0.74),
    bubble(142, 36, 92, 60, put("rabbit", 122, 36, 44), put("turtle", 162, 34, 44)),
  ),
  认: thing(
    oval("yellow", 140, 96, 56, 76),
    oval("water", 140, 96, 47, 67),
    put(boy.head, 140, 92, 76, 0, true),
    bust(boy, 48, 1, { arms: ["down", "out"] }),
  ),
  变: thing(
    put("rabbit-face", 92, 64, 108),
    put("top-hat", 92, 148, 116, 180),
    put("magic-wand", 164, 64, 72),
  ),
  猜: thing(put("package", 120, 134, 124), sign("?", 124, 40, 84), put("thinking-face", 40, 50, 76)),
  藏: thing(
    turned(stand(boy, 126, 0.66, {}, 192), 16, 110, 192),
    block("brown", 62, 90, 50, 106, 8),
    each([46, 62, 122, 46, 80, 40], (x, y) => oval("green", x, y, 40, 36)),
    oval("green", 124, 180, 42, 20),
  ),
  学: thing(
    put("school", 142, 62, 116),
    schoolbag(30),
    stand(boy, 62, 0.86, { legs: ["step", "step"], arms: ["down", "out"] }),
  ),
  同: thing(
    schoolbag(28),
    schoolbag(172),
    stand({ ...friend, shirt: "blue" }, 58, 0.84, { arms: ["down", "hold"] }),
    stand({ ...girl, shirt: "blue" }, 142, 0.84, { arms: ["hold", "down"] }),
  ),
  课: view(
    "room",
    block("tan", 68, 18, 120, 80),
    box(74, 24, 108, 68, 3, { fill: hues.teal[2] }),
    hanzi("大小", 130, 56, 40, "#fff"),
    stand(mother, 36, 0.8, { arms: ["down", "up"] }, 186),
    stand(boy, 98, 0.56, { legs: [] }, 212),
    stand(girl, 158, 0.56, { legs: [], arms: ["down", "up"] }, 212),
    block("tan", 64, 174, 128, 30),
  ),
  游戏: thing(
    stand(boy, 36, 0.76, { arms: ["down", "out"] }),
    stand(girl, 164, 0.76, { arms: ["out", "up"] }),
    blocks,
    put("balloon", 100, 40, 64),
  ),
  欢: thing(
    stand(friend, 52, 0.76, { arms: ["up", "up"], legs: ["step", "kick"] }, 188),
    stand(girl, 148, 0.76, { arms: ["up", "up"], legs: ["step", "step"] }),
    put("confetti-ball", 100, 30, 58),
  ),
  动: thing(
    stand(boy, 100, 0.96, { arms: ["up", "out"], legs: ["kick", "step"] }),
    line("M26 44q-12 16 -6 36M176 76q14 14 8 34M40 176q10 12 26 12", hues.orange[1], 5),
  ),
  饱: thing(
    stand(friend, 76, 1, { arms: ["hip", "front"], holds: oval("green", 0, -74, 38, 32) }),
    moved(118, 128, 0.4, plate),
    moved(118, 116, 0.4, plate),
    moved(118, 104, 0.4, plate),
  ),
  有: thing(carton(put("teddy-bear", 100, 76, 124))),
  没: thing(moved(0, 62, 0.68, carton("")), put("person-shrugging-light", 140, 58, 120)),
  在: thing(
    block("cream", 26, 76, 148, 118),
    solid("red", "M8 84L100 10L192 84Z", 8),
    block("water", 54, 94, 92, 82),
    stand(mother, 100, 0.76, { arms: ["down", "up"], legs: [] }, 236),
    block("tan", 46, 172, 108, 22),
  ),
  住: thing(
    block("cream", 20, 50, 160, 144),
    solid("red", "M8 58L100 8L192 58Z", 8),
    ...[father, grandma, boy, girl].map(({ head }, i) =>
      moved(
        36 + (i % 2) * 70,
        70 + Math.floor(i / 2) * 60,
        1,
        block("water", 0, 0, 58, 52),
        put(head, 29, 28, 48),
      ),
    ),
  ),
  外: thing(
    moved(-4, 40, 0.76, openDoor),
    put("sun", 168, 30, 56),
    stand(boy, 160, 0.66, { legs: ["step", "step"] }),
    arrow(66, 130, 126, 130, "green"),
  ),
  乐: thing(
    put("carousel-horse", 100, 112, 180),
    stand(girl, 106, 0.56, { arms: ["up", "up"], legs: ["sit", "sit"] }, 128),
  ),
  用: thing(
    stand(boy, 60, 1, { arms: ["down", "out"] }),
    put("hammer", 146, 96, 76, 70, true),
    tube("gray", "M166 142V168M156 142H176", 6),
    block("tan", 116, 166, 80, 30),
  ),
  抱抱: thing(
    bust(mother, 78, 1.55, { arms: ["down", "down"] }),
    stand(boy, 122, 0.92, { arms: ["up", "down"], legs: [] }, 258),
    tube("red", "M44 140Q60 196 132 180", 20),
    oval("peach", 136, 179, 12),
    put("red-heart", 166, 42, 52),
  ),
} satisfies Words;
