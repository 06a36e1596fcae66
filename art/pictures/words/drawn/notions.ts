/*
 * Gives a picture to words that can't be drawn directly, by showing a situation in which they
 * hold. Measure words go through one, which puts a numbered badge on a counted object; the small
 * words of a sentence go through saying, with a speaker, a short phrase and the thing spoken of at
 * the right. Sizes and opposites set the meant thing against a faint one, often with an arrow. The
 * helpers ending in thing give finished pictures, while the others return strings to be nested.
 * Arguments are painted in order, so badges, arrows and signs tend to come last.
 */
import { box, type HueName, hues, line, solid, turned } from "#art/pictures/drawing";
import { each, moved, oval, thing, tube } from "#art/pictures/shapes";
import { boy, bust, father, friend, girl, grandpa, mother, saying, stand } from "./cast";
import {
  arrow,
  block,
  bubble,
  faint,
  flat,
  flipped,
  ground,
  hanzi,
  haste,
  put,
  ring,
  sign,
  stars,
  times,
  view,
  type Words,
} from "./kit";
import { leaf, paper, plate, shutDoor } from "./props";

/** A measure word: one of what it counts. */
const one = (counted: string) =>
  thing(moved(26, 26, 0.87, counted), oval("orange", 32, 32, 28), sign("1", 32, 32, 46, "#fff"));
/**
 * Fills the picture from 0 to 200, which is the size that one expects of what it counts. There the
 * scale of 0.87 and the shift of 26 map it to 26 up to 200, so the right and bottom edges stay
 * exact while the top left corner is freed for the badge, which covers 4 to 60. An icon passed at
 * a smaller size would end up small and off its place beside the badge.
 */
const whole = (name: string) => put(name, 100, 100, 200);

/** Yesterday, today and tomorrow, with the meant day large. The sun marks today. */
const day = (meant: number) =>
  thing(
    times(3, (i) => {
      // The page is drawn around its own origin so that moved can scale and place it without
      // further sums. It carries a number but no name, since it is just a neighbour of the meant
      // day. The numbers are i + 4, so the row reads 4, 5, 6, and the large page must use the same
      // offset, as it does with meant + 4, to fit into the sequence.
      const page =
        block("china", -30, -36, 60, 76) +
        block("red", -30, -40, 60, 20) +
        sign(String(i + 4), 0, 10, 48, hues.black[1]);
      // The meant day leaves its slot empty here and is drawn large afterwards, on top. Small
      // pages are centred at 28, 100 and 172. The large one uses 44, 100 and 156, because at scale
      // 1.36 it is 40.8 wide on either side: centred at 28 it would be cut off at -12.8, while at
      // 44 it starts at 3.2. For meant = 0 it ends at 84.8 and overlaps today's page, which starts
      // at 77.2, so the order matters. The index has to be 0, 1 or 2, or the name's lookup yields
      // undefined.
      return i === meant ? "" : faint(moved(28 + i * 72, 140, 0.76, page));
    }),
    moved(
      44 + meant * 56,
      134,
      1.36,
      block("china", -30, -36, 60, 76),
      block("red", -30, -40, 60, 24),
      hanzi(`${"昨今明"[meant]}天`, 0, -28, 19, "#fff"),
      sign(String(meant + 4), 0, 12, 48, hues.black[1]),
    ),
    put("sun", 100, 38, 60),
    meant === 1 ? "" : arrow(100 + (meant - 1) * 36, 40, 100 + (meant - 1) * 78, 66),
  );

/**
 * The header spans y 14 to 70, so the title at 42 sits in its middle; what goes inside is best
 * centred near (100, 130), the middle of the space left below. The white sheet starts at 20,
 * behind the header, and shows through at the header's rounded lower corners, so it must be drawn
 * first. A character is about as wide as its size: three take some 126 of the 172 units, and a
 * fourth would leave almost no margin.
 */
const calendar = (title: string, ...inside: string[]) =>
  thing(
    block("china", 14, 20, 172, 172, 18),
    block("red", 14, 14, 172, 56, 18),
    hanzi(title, 100, 42, 42, "#fff"),
    ...inside,
  );

/** What is spoken of, beside the speaker. */
const about = (name: string) => put(name, 152, 146, 92);
/**
 * A listener for phrases that need a second person, small and at the right so that the speaker
 * keeps the left. Pose and foot line are left to the defaults of stand. The type is taken from boy
 * itself, so whoever is passed must have the same shape as that value. Scenes with other needs
 * call stand directly, as 都 does to fit two people at half size.
 */
const other = (who: typeof boy) => stand(who, 156, 0.62);

/**
 * A quarter disc of radius 78 whose corner lies at (108, 92), 8 units right of and above the
 * picture's middle. That offset makes the cuts: turned by 90 about (100, 100), the corner lands on
 * (108, 108), so neighbouring slices stand 16 apart, and with the corner at the middle they would
 * close into a whole. The toppings are joined to the slice before turning, so they travel with it;
 * they lie at most about 48 from the corner, well inside the rim. 分 calls this with 0, 90, 180 and
 * 270.
 */
const pie = (degrees: number, hue: HueName = "tan") =>
  turned(
    solid(hue, "M108 92V14A78 78 0 0 1 186 92Z", 4) +
      each([130, 50, 152, 72, 126, 74, 140, 62], (x, y) => oval("green", x, y, 4, 3)),
    degrees,
  );

/** Words that name no thing: numbers, places, opposites, and the little words of a sentence. */
export const words = {
  千: view(
    "night",
    times(40, (i) => oval("yellow", (i * 73) % 197, (i * 47) % 193, 1.5 + (i % 3))),
    stars([40, 40, 150, 34, 100, 164, 168, 156]),
    sign("1000", 100, 100, 72, "#fff"),
  ),
  万: thing(block("blue", 4, 52, 192, 96, 22), sign("10000", 100, 100, 58, "#fff")),
  半: view(
    "night",
    line("M100 30a70 70 0 0 1 0 140", "#fff", 3, { "stroke-dasharray": "5 9" }),
    solid("yellow", "M100 30a70 70 0 0 0 0 140Z"),
    each([72, 70, 58, 112, 82, 138], (x, y) => oval("skin", x, y, 8)),
  ),
  几: thing(put("birthday-cake", 76, 124, 144), sign("?", 162, 56, 110)),
  个: one(whole("red-apple")),
  条: one(whole("jeans")),
  张: one(paper + put("sun", 100, 104, 84)),
  朵: one(whole("blossom")),
  片: one(leaf),
  座: one(whole("snow-capped-mountain")),
  只: one(whole("bird")),
  把: one(whole("umbrella")),
  块: thing(put("shortcake", 56, 70, 108), put("shortcake", 144, 136, 108)),
  些: thing(
    moved(0, 4, 1, plate),
    each([72, 98, 126, 96, 48, 134, 100, 132, 150, 134], (x, y) => put("candy", x, y, 58, x)),
  ),
  多: thing(
    moved(0, 10, 1, plate),
    each([100, 46, 72, 80, 128, 80, 48, 116, 100, 112, 152, 116, 72, 144, 128, 144], (x, y) =>
      put("grapes", x, y, 68),
    ),
  ),
  少: thing(
    faint(
      moved(
        106,
        -8,
        0.46,
        plate,
        each([100, 60, 64, 110, 136, 110, 100, 120], (x, y) => put("grapes", x, y, 90)),
      ),
    ),
    moved(0, 10, 1, plate),
    put("cherries", 100, 132, 56),
  ),
  前: thing(flipped("person-walking-light", 56, 104, 176), arrow(112, 104, 192, 104, "green")),
  后: thing(
    turned(stand(boy, 132, 0.8, { arms: ["down", "up"] }), 10, 120, 196),
    moved(-32, 0, 1, shutDoor),
    arrow(186, 6, 168, 38),
  ),
  里: thing(put("nest-with-eggs", 100, 118, 176), arrow(92, 6, 92, 62)),
  矮: thing(
    faint(put("deciduous-tree", 66, 100, 200)),
    put("mushroom", 154, 160, 72),
    arrow(154, 68, 154, 118),
  ),
  比: thing(
    stand(boy, 56, 1),
    stand(girl, 136, 0.76),
    line("M14 10H186M104 54H186", hues.red[1], 4, { "stroke-dasharray": "8 8" }),
    block("yellow", 182, 4, 14, 192, 3),
    times(9, (i) => line(`M183 ${20 + i * 20}h6`, hues.brown[1], 2)),
  ),
  最: thing(
    faint(put("fish", 22, 178, 36), put("dolphin", 68, 170, 56)),
    put("whale", 120, 94, 156),
    put("crown", 84, 36, 52, -14),
  ),
  重: thing(
    turned(
      tube("tan", "M8 150H192", 10) + put("gorilla", 58, 98, 112) + faint(put("baby-chick", 172, 128, 40)),
      -14,
      100,
      150,
    ),
    solid("blue", "M100 158L122 192H78Z", 4),
  ),
  轻: thing(put("balloon", 84, 80, 150), put("feather", 60, 168, 56), arrow(168, 150, 168, 60, "blue")),
  胖: thing(
    faint(put("flamingo", 166, 46, 84)),
    oval("pink", 100, 124, 74, 58),
    tube("pink", "M64 168V186M136 168V186", 20),
    put("pig-face", 84, 108, 92),
  ),
  瘦: thing(faint(put("pig", 144, 150, 108)), put("flamingo", 70, 100, 196)),
  细: thing(
    faint(tube("tan", "M50 36V168", 56)),
    put("sewing-needle", 138, 110, 140, -40),
    arrow(196, 150, 150, 150),
  ),
  远: view(
    "day",
    ground(76),
    flat(hues.cream[1], "M152 76h8L110 200H10Z"),
    put("house", 158, 64, 26),
    stand(boy, 44, 0.6, { arms: ["down", "out"] }, 192),
    arrow(96, 164, 150, 88),
  ),
  近: thing(
    put("house", 50, 96, 108),
    put("house-with-garden", 150, 96, 108),
    arrow(40, 172, 94, 172),
    arrow(160, 172, 106, 172),
  ),
  深: view(
    "deep",
    box(0, 0, 200, 34, 0, { fill: "#d3f1ff" }),
    put("sailboat", 60, 24, 36),
    put("tropical-fish", 50, 92, 36),
    put("diving-mask", 100, 128, 44),
    put("coral", 40, 176, 50),
    put("crab", 110, 182, 30),
    arrow(160, 42, 160, 186, "yellow"),
  ),
  直: thing(
    tube("red", "M12 108H158", 9),
    put("straight-ruler", 96, 142, 150, -45),
    put("pencil", 174, 80, 64, -16),
    faint(line("M16 44q16 -26 32 0t32 0t32 0", hues.gray[1], 7)),
  ),
  弯: thing(
    put("crescent-moon", 150, 52, 92),
    tube("red", "M18 40C110 30 100 100 60 112S60 190 120 160S170 130 186 176", 13),
  ),
  尖: thing(
    put("hedgehog", 78, 136, 132),
    solid("tan", "M138 124L162 30L186 124Z"),
    solid("black", "M154 60L162 28L170 60Z"),
    block("red", 138, 122, 48, 72, 2),
    ring(162, 40, 26),
  ),
  空: thing(put("empty-nest", 92, 126, 160), flipped("bird", 166, 32, 52), haste(108, 32)),
  快: thing(put("high-speed-train", 84, 100, 168), haste(172, 62), haste(172, 116)),
  软: thing(
    solid("pink", "M16 110Q16 84 60 92Q100 132 140 92Q184 84 184 110V160Q184 184 100 184T16 160Z", 4),
    solid("cream", "M14 140Q100 166 186 140V154Q100 180 14 154Z"),
    put("backhand-index-pointing-down-light", 92, 62, 116),
  ),
  暖: thing(
    bust(girl, 100, 1.4, {
      arms: ["up", "up"],
      holds: tube("red", "M-22 -108Q0 -98 22 -108M12 -102V-76", 12),
    }),
    each([23, 88, 177, 88], (x, y) => oval("red", x, y, 17, 20)),
    put("sun", 174, 26, 50),
  ),
  午: view(
    "day",
    put("sun", 100, 40, 72),
    ground(160),
    put("twelve-oclock", 62, 132, 104),
    put("cooked-rice", 152, 154, 70),
  ),
  昨: day(0),
  今: day(1),
  明: day(2),
  每: thing(
    put("sun", 46, 40, 72),
    put("crescent-moon", 156, 40, 64),
    put("tooth", 100, 146, 96),
    put("toothbrush", 116, 98, 110, -40),
  ),
  样: thing(put("socks", 42, 100, 90), put("socks", 158, 100, 90), sign("=", 100, 96, 56)),
  分: thing(times(4, (i) => pie(i * 90))),
  第: thing(
    block("blue", 8, 160, 62, 36),
    block("teal", 130, 170, 62, 26),
    block("orange", 66, 136, 68, 60),
    sign("1", 100, 166, 54, "#fff"),
    stand(boy, 100, 0.7, { arms: ["up", "up"], holds: put("1st-place-medal", 0, -88, 44) }, 138),
  ),
  名: thing(
    bust(girl, 100, 1.1, { arms: ["down", "up"] }),
    bubble(128, 30, 130, 48, hanzi("我叫小美", 128, 30, 28)),
  ),
  正: thing(
    stand(boy, 100, 1.1, { arms: ["front", "front"], legs: [] }, 226),
    block("tan", 14, 154, 172, 42),
    put("pencil", 122, 130, 40),
    put("check-mark-button", 170, 34, 48),
  ),
  知: thing(bust(friend, 76, 1.15, { arms: ["down", "up"] }), put("light-bulb", 154, 44, 84)),
  故: thing(
    put("open-book", 100, 146, 140),
    put("mountain", 70, 84, 84),
    put("rabbit", 134, 100, 60),
    stars([30, 30, 168, 40, 120, 24], 24),
  ),
  事: thing(put("open-book", 100, 146, 140), put("princess-light", 66, 92, 76), put("dragon", 138, 82, 88)),
  从: saying(grandpa, "从前", about("castle")),
  物: thing(
    put("giraffe", 146, 76, 140),
    put("elephant", 62, 104, 120),
    put("rabbit", 60, 168, 60),
    put("panda", 134, 164, 64),
  ),
  加: thing(
    put("red-apple", 36, 54, 70),
    sign("+", 100, 54, 96),
    put("red-apple", 164, 54, 70),
    moved(20, 44, 0.8, plate),
    put("red-apple", 72, 142, 62),
    put("red-apple", 128, 142, 62),
  ),
  减: thing(
    moved(0, 50, 0.76, plate),
    put("red-apple", 50, 140, 58),
    faint(put("red-apple", 102, 140, 58)),
    arrow(116, 110, 142, 80),
    put("red-apple", 166, 48, 62),
    tube("red", "M26 52H92", 18),
  ),
  贴: thing(put("raised-back-of-hand-light", 100, 100, 196), put("star", 96, 132, 70, 12)),
  是: saying(boy, "是的", about("check-mark-button")),
  的: saying(girl, "我的", about("backpack")),
  了: saying(
    friend,
    "好了",
    moved(
      90,
      92,
      0.54,
      block("red", 40, 130, 60, 60),
      block("blue", 104, 130, 60, 60),
      block("yellow", 70, 68, 62, 60),
      solid("green", "M100 10L138 64H62Z", 4),
    ),
  ),
  和: thing(
    stand(boy, 54, 0.9, { arms: ["down", "hold"] }),
    stand(girl, 146, 0.9, { arms: ["hold", "down"] }),
  ),
  也: saying(friend, "我也来", other(girl), put("soccer-ball", 116, 180, 32)),
  很: saying(mother, "很好", about("sunflower")),
  都: saying(boy, "都来玩", stand(girl, 128, 0.5), stand(friend, 174, 0.5)),
  要: saying(girl, "我要", about("soft-ice-cream")),
  会: saying(boy, "我会", about("running-shoe")),
  可: saying(girl, "可爱", about("koala")),
  以: saying(friend, "可以", about("ok-hand-light")),
  这: saying(
    boy,
    "这里",
    put("backhand-index-pointing-down-light", 130, 126, 64),
    oval("red", 134, 178, 34, 14),
  ),
  那: saying(
    girl,
    "那里",
    put("deciduous-tree", 172, 130, 64),
    put("bird", 174, 92, 30),
    arrow(108, 178, 152, 150),
  ),
  哪: saying(boy, "哪里？", put("cat-face", 156, 126, 56), block("tan", 116, 136, 80, 58)),
  什: saying(girl, "什么？", about("package"), sign("?", 152, 144, 60)),
  么: saying(friend, "什么？", about("thinking-face")),
  为: saying(boy, "为什么？", oval("water", 152, 144, 44), put("cloud", 152, 144, 60)),
  谁: saying(girl, "是谁？", moved(92, 76, 0.62, shutDoor), sign("?", 152, 132, 60, "#fff")),
  怎: saying(boy, "怎么拼？", about("puzzle-piece")),
  吗: saying(girl, "好吗？", other(friend)),
  呢: saying(boy, "你呢？", other(girl)),
  吧: saying(friend, "走吧", about("kick-scooter")),
  就: saying(girl, "就是它", about("teddy-bear"), arrow(108, 86, 130, 112)),
  还: saying(boy, "还有", moved(104, 104, 0.48, plate), put("cookie", 152, 158, 46)),
  又: saying(girl, "又大又圆", about("full-moon")),
  您: saying(boy, "您好", stand(grandpa, 156, 0.66)),
  别: saying(father, "别怕", about("fearful-face")),
  请: saying(girl, "请坐", about("chair")),
  语: thing(
    bust(friend, 48),
    about("globe-showing-europe-africa"),
    bubble(128, 34, 130, 54, sign("Hello!", 128, 34, 38, hues.blue[2])),
  ),
  期: calendar("星期一", sign("8", 100, 130, 110, hues.black[1])),
  末: calendar("周末", put("camping", 100, 130, 116)),
  岁: thing(
    stand(girl, 54, 1, { arms: ["down", "up"] }),
    put("birthday-cake", 146, 152, 96),
    sign("3", 154, 56, 100),
  ),
} satisfies Words;
