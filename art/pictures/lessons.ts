/*
 * Makes the pictures for courses, lessons, chapters and games, as records of drawings by key. What
 * a picture shows is a `Row`; `row` scales it and lays it out, `chapter` sets it on a square below
 * a name, and `header` puts a title between two icons. For maths, the rows are looked up in tables
 * for each lesson and chapter of the course data, with a fallback where no entry fits. The records
 * are built while the module loads, so the tables and helpers must stand above them.
 */
import { LGames } from "#course/LGames";
import { sx, sxVireo } from "#course/tables/maths";
import { type Drawing, drawing, type HueName, icon, ink, write } from "./drawing";
import { caption } from "./pieces";
import { tile } from "./signs";

/** Headers, lesson tiles and chapter tiles: what a child who can't read goes by. */

/** Icons, and signs or short texts, side by side. An empty one is a gap. */
type Row = string[];

/**
 * Tells text from the names of icons: text starts with anything but a small Latin letter, or is
 * one such letter alone. So “10”, “?” and “x” are written, and “cat” is an icon. A gap matches
 * neither, so it takes as much room as an icon.
 */
const written = /^[^a-z]|^[a-z]$/;

/** How much of a row an item takes: signs are slim, numbers of two digits broad. */
const share = (item: string) => {
  if (!written.test(item)) return 1;
  // A sign takes 0.75 of an icon's width, “7” takes 0.85, “10” 1.3 and “100” 1.75. Both the hyphen
  // and the true minus count as signs.
  return /^[-+−=<>?]$/.test(item) ? 0.75 : 0.4 + 0.45 * item.length;
};

/** A row laid out about a middle, as large as its place lets it be. */
function row(items: Row, x: number, y: number, width: number, most: number): string {
  const shares = items.map(share);
  const all = shares.reduce((sum, one) => sum + one, 0);
  // For “3 > 2” the shares add up to 0.85 + 0.75 + 0.85 = 2.45, so a width of 200 gives a size of
  // 81.6. A single icon would get 200, but `most` holds it back.
  const size = Math.min(most, width / all);
  // Where `most` sets the size, the row is narrower than its place, so it starts from the middle
  // and not from the left edge.
  let left = x - (all * size) / 2;
  return items
    .map((item, i) => {
      const middle = left + (shares[i]! * size) / 2;
      left += shares[i]! * size;
      // Only now, after `left` has moved on, or the gap would close.
      if (!item) return "";
      if (!written.test(item)) return icon(item, middle - size / 2, y - size / 2, size);
      // The hue goes by the place in the row, with icons and gaps counted: the plus between two
      // apples is red.
      const hue = (["blue", "red", "green"] as const)[i % 3]!;
      return caption(item, size * 0.8, middle, y + size * 0.28, hue);
    })
    .join("");
}

/** What each maths game is about. */
const mathsGames: Record<number, Row> = {
  [LGames.NUMBERDONGHUA]: ["1", "2", "3"],
  [LGames.XIESHUZI]: ["2", "pencil"],
  [LGames.SHUYISHUDONGHUA]: ["honeybee", "snail", "?"],
  [LGames.SHUYISHU]: ["red-apple", "banana", "?"],
  [LGames.SHUZIDAOJULIANXIAN]: ["3", "cherries"],
  [LGames.PANDUANDUOSHAO]: ["grapes", "cherries"],
  [LGames.PANDUANFANGXIANG]: ["automobile", "bus"],
  [LGames.PANDUANZUOYOU]: ["raised-hand", "ear"],
  [LGames.KANTUBIDAXIAO]: ["elephant", ">", "mouse"],
  [LGames.Kantuxuanfuhao]: ["cherries", "?", "pear"],
  [LGames.XUANFUHAO]: ["3", ">", "2"],
  [LGames.MATHSELECT]: [">", "=", "<"],
  [LGames.MATHARCHERY]: ["+", "−", "bow-and-arrow"],
  [LGames.MATHTUPIANLIANXIAN]: ["red-circle", "blue-square"],
  [LGames.XUANDIJI]: ["cat", "dog", "rabbit"],
  [LGames.XUSHUXUANDIJI]: ["1", "2", "rabbit"],
  [LGames.SHUNXULIANXIAN]: ["1", "2", "3", "4"],
  [LGames.FENDAOJU]: ["bread", "scissors"],
  [LGames.HEDAOJU]: ["green-apple", "red-apple"],
  [LGames.FENYUHE]: ["5", "2", "3"],
  [LGames.CHOICE]: ["fish", "1", "2"],
  [LGames.JIAFADAOJU]: ["red-apple", "+", "red-apple"],
  [LGames.JIANFADAOJU]: ["banana", "−", "banana"],
  [LGames.JIAJIANFA]: ["1", "+", "2"],
  [LGames.LIANJIADAOJU]: ["fish", "+", "fish", "crab"],
  [LGames.LIANHUNDAOJU]: ["fish", "+", "−", "crab"],
  [LGames.LIANJIAJIANFA]: ["+", "2", "−"],
  [LGames.SHUGUN]: ["10", "pencil"],
  [LGames.GESHIWEIDAOJU]: ["10", "1"],
  [LGames.GESHIWEI]: ["abacus"],
  [LGames.GESHIBAIWEI]: ["abacus", "100"],
  [LGames.COUSHIFA]: ["9", "+", "1"],
  [LGames.POSHIFA]: ["10", "−", "9"],
  [LGames.PINGSHIFA]: ["12", "−", "2"],
  [LGames.CLOCK]: ["mantelpiece-clock"],
  [LGames.CLOCKXUAN]: ["alarm-clock", "?"],
  [LGames.CLOCKLIANXIAN]: ["alarm-clock", "watch"],
  [LGames.YUANJIAO]: ["coin", "coin"],
  [LGames.STICK]: ["red-circle", "blue-square", "red-triangle"],
  [LGames.TUPIANCHAZHAO]: ["magnifying-glass-tilted-left"],
  [LGames.FIND]: ["eyes"],
  [LGames.UNITTEST]: ["memo", "star"],
};
/** Where one game is played for several things: by the name of the chapter or of its lesson, or by its id. */
const mathsChapters: Record<string, Row> = {
  多: ["cherries", "cherries", "cherries"],
  少: ["", "cherries", ""],
  同样多: ["cherries", "=", "cherries"],
  上下: ["up-arrow", "down-arrow"],
  前后: ["racing-car", "bicycle"],
  从右数: ["rabbit", "dog", "cat"],
  认识0: ["egg", "0"],
  认识人民币: ["coin", "yen-banknote"],
  更多图形: ["star", "red-heart", "large-blue-diamond"],
  "10的分与合": ["10", "4", "6"],
  连加: ["+", "fish", "+"],
  连减: ["−", "fish", "−"],
  加减混合: ["+", "fish", "−"],
  "11-20的分与合": ["15", "10", "5"],
  "凑十法：8、7、6加几": ["8", "+", "2"],
  "破十法：减7、减6": ["10", "−", "7"],
  加减法大闯关: ["trophy"],
  sx_8_4: ["3", "−", "1"],
  sx_10_1: ["6", "7", "8"],
  sx_10_2: ["6", "pencil"],
  sx_11_3: ["6", "+", "3"],
  sx_13_6: ["12", "+", "5"],
  sx_15_3: ["9", "+", "4"],
  sx_16_4: ["12", "−", "3"],
  "认识6-10": ["6", "7", "8"],
  "6-10加减法": ["8", "−", "3"],
  "10-20加减法": ["12", "+", "5"],
};
/**
 * The most particular key wins: the chapter's id, then its full name, then its first game, and an
 * abacus if that game has no row. A chapter without an entry of its own needs at least one game,
 * whose id is read here.
 */
const chapterRow = ({ chapID, chapName, games }: (typeof sx)[number]["chaps"][number]): Row =>
  mathsChapters[chapID] ?? mathsChapters[chapName] ?? mathsGames[games[0]!.gameID] ?? ["abacus"];

/** How many characters wide a text is: signs, digits and Latin letters are narrower. */
const breadth = (text: string) => [...text].reduce((sum, char) => sum + (/[ -~]/.test(char) ? 0.6 : 1), 0);

/** A row below its name: the lower corner is where a padlock hangs. */
function chapter(items: Row, name = ""): Drawing {
  // Only what follows the last full-width colon is shown, while the tables are searched by the
  // full name. “凑十法：8、7、6加几” becomes “8、7、6加几”.
  const short = name.split("：").at(-1)!;
  // That text is 5.8 characters wide, so it shrinks to 190 / 5.8, about 32.8; up to five full
  // characters keep 38.
  const size = Math.min(38, 190 / breadth(short));
  // With a name, the row's middle moves down to 122, so that even at its largest, 144, it stays
  // between 50 and 194. Without one it is centred.
  return drawing(
    200,
    200,
    name ? write(short, "title", size, 100, 42, { fill: ink }) : "",
    row(items, 100, name ? 122 : 100, 200, 144),
  );
}

/** A title between two icons. */
const header = (text: string, [left, right = left]: Row, hue: HueName = "orange", size = 96): Drawing => {
  // The two icons take 240 of the 290, which leaves about 25 on either side of the text. Five
  // Chinese characters at 116 make a header 870 wide.
  const width = size * breadth(text) + 290;
  return drawing(
    width,
    170,
    icon(left!, 0, 20, 120),
    caption(text, size, width / 2, 120, hue),
    icon(right!, width - 120, 20, 120),
  );
};

/**
 * The icon that stands for a whole row at the left of a header. A row of numbers alone, such as 6,
 * 7, 8, has none and gets `input-numbers`.
 */
const iconOf = (items: Row) => items.find((item) => !written.test(item)) ?? "input-numbers";
const hues: HueName[] = ["orange", "blue", "pink", "green", "violet"];

/**
 * A lesson is looked up by its title and otherwise borrows the row of its first chapter, so it
 * must have one or the other.
 */
const lessonRow = ({ lessonTitle, chaps }: (typeof sx)[number]): Row =>
  mathsChapters[lessonTitle] ?? chapterRow(chaps[0]!);

/**
 * Lessons with a number for a name; only these get a header and a numbered tile, but the chapters
 * of every lesson in `sx` get a picture.
 */
const plain = sx.filter(({ lessonName }) => /^\d+$/.test(lessonName));
/**
 * Lesson numbers, chapter ids and Vireo titles share this one record, and a later entry replaces
 * an earlier one of the same key. The endings 动画 and 道具 are cut from the chapter's name for
 * display only, after its row has been found.
 */
export const mathsLessons: Record<string, Drawing> = {
  ...Object.fromEntries(
    plain.flatMap((lesson, i) => {
      // Counted among the numbered lessons, so the sixth is orange again; header and tile share
      // the hue.
      const hue = hues[i % hues.length]!;
      return [
        [
          `lessonIcon_${lesson.lessonName}`,
          header(lesson.lessonTitle, [iconOf(lessonRow(lesson)), "star"], hue),
        ],
        [
          `lesson${lesson.lessonName}`,
          tile(130, hue, write(lesson.lessonName, "number", 74, 65, 86, { fill: "#fff" })),
        ],
      ];
    }),
  ),
  ...Object.fromEntries(
    sx.flatMap(({ chaps }) =>
      chaps.map((chap) => [chap.chapID, chapter(chapterRow(chap), chap.chapName.replace(/动画$|道具$/, ""))]),
    ),
  ),
  ...Object.fromEntries(
    sxVireo.map((lesson) => [lesson.lessonTitle, chapter(lessonRow(lesson), lesson.lessonTitle)]),
  ),
};

/** Each course's subject on the launch screen, in both editions' names. */
const logos: Record<string, [subject: string, icons: Row, hue: HueName]> = {
  Zimu: ["字母", ["input-latin-uppercase", "red-apple"], "pink"],
  Pinyin: ["拼音", ["parrot", "speech-balloon"], "green"],
  Math: ["数学", ["abacus", "input-numbers"], "blue"],
  English: ["英语", ["globe-showing-europe-africa", "airplane"], "orange"],
  Shizi: ["识字", ["open-book", "paintbrush"], "red"],
};
/**
 * Each subject gives two logos: Pinyin gives “拼音乐园” as `logoPinyin` and “快乐拼音” as
 * `logoPinyinVireo`. The test beside this file compares these titles with the spoken greetings, so
 * the words must change in both places.
 */
export const courseLogos: Record<string, Drawing> = {
  logoMain: header("小狮子学堂", ["lion", "star"], "orange", 116),
  logoNaoli: header("脑力乐园", ["brain", "puzzle-piece"], "violet", 116),
  ...Object.fromEntries(
    Object.entries(logos).flatMap(([course, [subject, icons, hue]]) => [
      [`logo${course}`, header(`${subject}乐园`, icons, hue, 116)],
      [`logo${course}Vireo`, header(`快乐${subject}`, icons, hue, 116)],
    ]),
  ),
};

/**
 * The key only finds the tile; the name is what is written on it, and the two may differ, as for
 * 数量练习.
 */
const kinds: Record<string, [icons: Row, name: string]> = {
  chap_1: [["eyes"], "认一认"],
  chap_2: [["open-book"], "读一读"],
  chap_3: [["pencil"], "写一写"],
  chap_4: [["puzzle-piece"], "拼一拼"],
  chap_5: [["musical-notes"], "声调"],
  chap_6: [["headphone"], "听一听"],
  chap_7: [["joystick"], "练一练"],
  lesson_认: [["eyes"], "认一认"],
  lesson_写: [["paintbrush"], "写一写"],
  lesson_词: [["books"], "学词语"],
  lesson_滑: [["skateboard"], "滑一滑"],
  lesson_练: [["joystick"], "练一练"],
  数量记忆: [["brain", "3"], "数量记忆"],
  数字顺序: [["1", "2", "3"], "数字顺序"],
  "5秒记忆": [["stopwatch"], "5秒记忆"],
  数量练习: [["rabbit-face", "?"], "谁出现了"],
  "N-BACK": [["counterclockwise-arrows-button"], "N-BACK"],
  "Route X": [["footprints", "bomb"], "Route X"],
};

/** Games by what is done in them. */
const games: Record<string, Row> = {
  gameStick: ["puzzle-piece"],
  gamePair: ["cat-face", "cat-face"],
  gameClean: ["red-apple", "red-apple"],
  gameJump: ["frog"],
  gameSound: ["headphone"],
  dw01: ["bomb"],
  dw02: ["cat-face", "cat-face"],
  dw11: ["red-apple", "red-apple"],
  dw20: ["link"],
};

/**
 * Tile and header both take the first two icons, so their order matters. `fruit` becomes
 * `fruitVireo` and `categoryFruit`.
 */
const topics: Record<string, [name: string, icons: Row]> = {
  fruit: ["水果", ["red-apple", "banana", "grapes"]],
  animal: ["动物", ["elephant", "panda", "lion"]],
  food: ["食物", ["hamburger", "bread", "soft-ice-cream"]],
  professions: ["职业", ["cook", "pilot", "farmer"]],
  sports: ["运动", ["soccer-ball", "tennis", "basketball"]],
  body: ["身体", ["hand-with-fingers-splayed", "eyes", "ear"]],
};

/** Tiles of chapters and games by their kind. */
export const kindTiles: Record<string, Drawing> = {
  ...Object.fromEntries(Object.entries(kinds).map(([key, [icons, name]]) => [key, chapter(icons, name)])),
  ...Object.fromEntries(Object.entries(games).map(([key, icons]) => [key, chapter(icons)])),
};

/** The lessons of the English Vireo edition: a tile and a header each. */
export const topicTitles: Record<string, Drawing> = Object.fromEntries(
  Object.entries(topics).flatMap(([topic, [name, icons]]) => [
    [`${topic}Vireo`, chapter(icons.slice(0, 2), name)],
    [`category${topic[0]!.toUpperCase()}${topic.slice(1)}`, header(name, icons)],
  ]),
);
