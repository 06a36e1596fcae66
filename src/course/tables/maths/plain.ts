/*
 * Builds the plain run of maths lessons, numbered 1 to 19, with five unit tests set between them,
 * as one ordered array that maths.ts passes on to chain. Builders from the neighbouring modules
 * turn short rows such as "3?1" or { apple: 1, pear: 1 } into game records; many of these then go
 * through scenes, which copies each one and adds a background. The finished games are grouped into
 * chapters, and plain or test wraps the chapters or the test wording into a lesson record. All of
 * this happens once, while the module loads, so a builder that throws on a malformed row stops the
 * import itself.
 */
import type { LessonRecord } from "#course/records";
import { unitTest } from "../unitTest";
import {
  aboveOrBelow,
  beforeOrBehind,
  catchSigns,
  chooseSign,
  chooseSignFor,
  compareGroups,
  compareInTurn,
  leftOrRight,
  shootSigns,
} from "./comparing";
import {
  countFigures,
  countPictures,
  countTogether,
  findPlace,
  joinInOrder,
  linkNumbers,
  showNumbers,
  tellPlace,
  writeNumbers,
} from "./counting";
import { scenes } from "./games";
import { type Chapter, mathsLesson } from "./lessons";
import {
  countMoney,
  countRods,
  joinClocks,
  meetClock,
  readAbacus,
  readClocks,
  readLargeAbacus,
  tellDigits,
} from "./measuring";
import { findDifferences, findShapes, joinShapes, stickMoney, stickShapes } from "./shapes";
import {
  acrossTen,
  addAndTake,
  addOrTakeTwice,
  addThings,
  combineThings,
  practise,
  practiseBonds,
  practiseChains,
  splitThings,
  takeThings,
  takeThingsOrAll,
} from "./sums";

/**
 * Fixes the table to "sx", so a row gives just its key, title and chapters. The key also names the
 * icon: 9 becomes key "9" and "lessonIcon_9_png", unless fields brings its own lessonIcon, since
 * mathsLesson spreads fields after these defaults. Chapters get their kind from their position,
 * "1" for the first, so inserting or moving one renumbers those behind it, unless a chapter's own
 * fields set kind. The chapter list is written last and cannot be replaced through fields, and the
 * type of fields is taken from mathsLesson so that the two stay in step.
 */
const plain = (key: number, title: string, chapters: Chapter[], fields?: Parameters<typeof mathsLesson>[4]) =>
  mathsLesson("sx", key, title, chapters, fields);

/**
 * Both phrases go into the sentence unchanged: learnt follows "已经学过的" and mastered closes it
 * before the full stop, so neither should bring its own punctuation. They are separate because the
 * wording may differ between the two places: unit 2 passes "5以内加减法" first and "5以内的加减法" second.
 * Tests count their units from 1 apart from the lesson keys, so unit 1 stands after lesson 4 and
 * unit 2 after lesson 8.
 */
const test = (unit: number, learnt: string, mastered: string) =>
  unitTest("sx", unit, `对已经学过的${learnt}进行测试，检测小朋友是否已经熟练掌握${mastered}。`);

/**
 * Key order inside a row carries meaning: in { rabbit: 3, carrot: 2 } rabbits stand on the left,
 * and on a board the first vehicle is asked about against the second. Rows for type 3, and every
 * third row of compareInTurn, need a third group, with just one right-hand group equal to the
 * left. beforeOrBehind compares bare slots, so its first two vehicles must lie in 6 to 8;
 * aboveOrBelow needs its first two in different rows. Five kinds in one counting game must differ,
 * or a repeat could raise the true count above the answer. scenes(10, a, b) wraps from background
 * 10 to 01.
 */
export const plainLessons: LessonRecord[] = [
  plain(
    1,
    "认识1-5",
    [
      ["数与形", [showNumbers(1), showNumbers(1)], { chapTitle: "1-5数与形", chapIsUnLock: true }],
      ["写数字", [...writeNumbers(1, 5), ...writeNumbers(1, 5)], { chapTitle: "写数字" }],
      [
        "数一数动画",
        scenes(
          1,
          countFigures("mifeng", "woniu", "ou", "pingguo", "hudie"),
          countFigures("xiaoji", "qingwa", "xiangjiao", "xiongmao", "wugui"),
          countFigures("houzi", "caomei", "qie", "pangxie", "mifeng"),
          countFigures("pingguo", "wugui", "xiaoji", "hudie", "caomei"),
          countFigures("woniu", "xiongmao", "pangxie", "xiangjiao", "ou"),
          countFigures("qie", "mifeng", "houzi", "qingwa", "pingguo"),
        ),
      ],
      [
        "数字连线道具",
        scenes(
          1,
          linkNumbers("panda", "cat", "apple", "fish", "carrot"),
          linkNumbers("elephant", "rabbit", "duck", "egg", "candy"),
          linkNumbers("bear", "balloon", "chick", "banana", "flower"),
          linkNumbers("monkey", "pig", "cookie", "crab", "strawberry"),
          linkNumbers("fox", "turtle", "pear", "balloon", "apple"),
          linkNumbers("pineapple", "dog", "peach", "orange", "chick"),
        ),
      ],
    ],
    { lessonIsUnLock: true },
  ),
  plain(2, "比多少", [
    [
      "多",
      scenes(
        5,
        compareGroups(
          1,
          { rabbit: 3, carrot: 2 },
          { monkey: 2, banana: 4 },
          { cat: 5, fish: 3 },
          { dog: 2, cookie: 3 },
          { bear: 4, apple: 3 },
          { chick: 2, egg: 5 },
        ),
        compareGroups(
          1,
          { apple: 3, pear: 5 },
          { duck: 4, fish: 2 },
          { panda: 3, candy: 4 },
          { balloon: 5, flower: 4 },
          { pig: 2, carrot: 3 },
          { crab: 5, turtle: 2 },
        ),
      ),
    ],
    [
      "少",
      scenes(
        7,
        compareGroups(
          2,
          { elephant: 2, peach: 4 },
          { fox: 3, egg: 2 },
          { rabbit: 4, flower: 5 },
          { dog: 5, balloon: 3 },
          { monkey: 3, pineapple: 2 },
          { cat: 2, fish: 5 },
        ),
        compareGroups(
          2,
          { strawberry: 5, orange: 4 },
          { bear: 2, cookie: 3 },
          { duck: 3, chick: 5 },
          { candy: 4, balloon: 2 },
          { pig: 3, apple: 4 },
          { turtle: 5, crab: 4 },
        ),
      ),
    ],
    [
      "同样多",
      scenes(
        9,
        compareGroups(
          3,
          { rabbit: 3, carrot: 3, apple: 4 },
          { monkey: 2, peach: 4, banana: 2 },
          { dog: 4, cookie: 4, candy: 3 },
          { cat: 5, flower: 2, fish: 5 },
        ),
        compareGroups(
          3,
          { chick: 4, flower: 5, egg: 4 },
          { panda: 2, apple: 2, pear: 3 },
          { bear: 3, orange: 2, strawberry: 3 },
          { duck: 5, fish: 5, crab: 4 },
        ),
      ),
      { unLockNextChap: "sx_2_4" },
    ],
  ]),
  plain(3, "位置", [
    [
      "上下",
      [
        aboveOrBelow(
          { airplane: 1, car: 7, bus: 6, ship: 5 },
          { bicycle: 8, "space shuttle": 2, train: 6, sailboat: 3 },
          { ship: 4, airplane: 0, car: 6, bicycle: 8 },
          { sailboat: 1, bus: 7, train: 8, car: 3 },
        ),
        aboveOrBelow(
          { car: 6, airplane: 0, ship: 8, bus: 4, train: 2 },
          { "space shuttle": 1, train: 7, bicycle: 3, sailboat: 5, car: 8 },
          { bus: 4, bicycle: 7, airplane: 0, ship: 2, car: 6 },
          { train: 8, ship: 5, bus: 0, car: 3, sailboat: 1 },
        ),
        aboveOrBelow(
          { airplane: 3, "space shuttle": 0, car: 7, bus: 8, ship: 5, bicycle: 1 },
          { bicycle: 2, train: 8, airplane: 0, car: 4, sailboat: 3, bus: 7 },
          { ship: 1, sailboat: 4, car: 6, train: 8, airplane: 2, bicycle: 3 },
          { car: 7, bus: 4, "space shuttle": 2, bicycle: 6, ship: 0, train: 5 },
        ),
      ],
      { unLockNextChap: "" },
    ],
    [
      "前后",
      [
        beforeOrBehind(
          { bus: 8, train: 6, ship: 1, sailboat: 3 },
          { bicycle: 6, bus: 7, train: 2, ship: 3 },
          { train: 7, bicycle: 8, sailboat: 0, bus: 5 },
          { ship: 8, sailboat: 7, bicycle: 1, train: 3 },
        ),
        beforeOrBehind(
          { train: 8, bus: 6, bicycle: 4, ship: 2 },
          { sailboat: 6, ship: 8, bus: 0, bicycle: 5 },
          { bus: 6, bicycle: 7, sailboat: 2, train: 3 },
          { bicycle: 8, train: 7, ship: 0, bus: 4 },
        ),
        beforeOrBehind(
          { ship: 6, bus: 8, train: 1, bicycle: 3, sailboat: 5 },
          { bicycle: 7, sailboat: 6, bus: 2, train: 3, ship: 4 },
          { train: 8, ship: 7, bicycle: 0, bus: 4, sailboat: 2 },
          { sailboat: 7, train: 8, ship: 1, bicycle: 3, bus: 5 },
        ),
      ],
      { unLockNextChap: "" },
    ],
    ["判断左右", [leftOrRight(1, 2, 3, 4, 5, 6), leftOrRight(2, 3, 6, 1, 4, 5)]],
  ]),
  plain(4, "数的比较", [
    [
      "认识><=",
      scenes(
        1,
        compareInTurn(
          { rabbit: 3, carrot: 2 },
          { dog: 3, cookie: 4 },
          { cat: 2, fish: 2, egg: 3 },
          { monkey: 4, banana: 5 },
          { bear: 5, apple: 2 },
          { chick: 3, flower: 4, egg: 3 },
          { duck: 5, crab: 3 },
          { panda: 2, candy: 3 },
          { pig: 4, pear: 4, peach: 5 },
        ),
        compareInTurn(
          { balloon: 2, candy: 5 },
          { turtle: 4, fish: 2 },
          { fox: 5, orange: 3, apple: 5 },
          { elephant: 4, peach: 3 },
          { strawberry: 2, pineapple: 4 },
          { rabbit: 2, carrot: 2, flower: 4 },
          { monkey: 3, banana: 5 },
          { egg: 5, chick: 4 },
          { dog: 3, balloon: 2, cookie: 3 },
        ),
      ),
      { unLockNextChap: "" },
    ],
    [
      "选择游戏",
      [
        { ...catchSigns(), type: 1 },
        { ...catchSigns(), type: 1 },
        catchSigns([3, 2, 4, 1, 5]),
        { ...catchSigns(), type: 1 },
      ],
      { chapTitle: "选择游戏测试" },
    ],
    [
      "做一做",
      scenes(
        3,
        chooseSignFor({
          apple: "3?1",
          fish: "2?4",
          rabbit: "2?2",
          banana: "5?3",
          duck: "1?2",
          cookie: "4?4",
          panda: "4?2",
          balloon: "3?5",
          crab: "1?1",
        }),
        chooseSignFor({
          pear: "2?1",
          cat: "3?4",
          flower: "3?3",
          chick: "5?4",
          carrot: "1?5",
          turtle: "5?5",
          candy: "3?2",
          bear: "2?3",
          strawberry: "2?2",
        }),
      ),
    ],
    [
      "练一练",
      scenes(
        3,
        chooseSign("2?1 1?3 2?2 4?3 2?5 4?4 5?1 3?4 1?1"),
        chooseSign("3?2 2?4 5?5 4?1 1?2 3?3 5?4 4?5 2?2"),
        chooseSign("5?2 3?5 1?1 3?1 1?4 4?4 4?2 2?3 5?5"),
        chooseSign("5?3 1?5 3?3 2?1 3?4 2?2 4?3 2?5 4?4"),
      ),
    ],
  ]),
  test(1, "0-5的大小比较", "大于、小于和等于"),

  plain(5, "认识第几", [
    ["从左数", scenes(1, findPlace("left"), findPlace("left"))],
    ["从右数", scenes(3, findPlace("right"), findPlace("right"))],
    ["做一做", scenes(5, tellPlace("left", 1), tellPlace("right", 2), tellPlace("left", 3))],
    ["连一连", scenes(8, joinInOrder("up", 1, 2, 3, 4, 5), joinInOrder("down", 1, 2, 3, 4, 5))],
  ]),
  plain(6, "分与合", [
    [
      "分",
      scenes(
        1,
        splitThings({ apple: "2-1", rabbit: "3-1", fish: "3-2", candy: "4-2" }),
        splitThings({ bear: "4-1", egg: "5-2", duck: "5-4", balloon: "5-3", peach: "4-3" }),
      ),
    ],
    [
      "合",
      scenes(
        3,
        combineThings({ cat: "1+1", carrot: "1+2", chick: "2+2", cookie: "2+1" }),
        combineThings({ panda: "3+1", pear: "2+3", crab: "1+4", monkey: "3+2", flower: "1+3" }),
      ),
    ],
    [
      "练一练",
      scenes(
        5,
        practiseBonds(1, "2=1+? 3=1+? 4=2+? 5=4+? 5=?+3"),
        practiseBonds(1, "1+?=3 2+?=4 ?+1=5 3+?=5 ?+3=4"),
        practiseBonds(1, "4=1+? 2+?=5 3=?+1 ?+4=5 5=2+?"),
      ),
    ],
  ]),
  plain(7, "1-5加法", [
    [
      "实物相加",
      scenes(
        8,
        addThings({ apple: "1+2", rabbit: "2+2", fish: "3+1", balloon: "2+3" }),
        addThings({ chick: "2+1", panda: "4+1", cookie: "1+3", peach: "3+2" }),
        addThings({ duck: "2+2", orange: "1+4", cat: "1+2", flower: "3+2" }),
      ),
    ],
    [
      "看图选数字",
      scenes(
        1,
        countTogether(
          { apple: 1, pear: 1 },
          { dog: 2, cat: 1 },
          { banana: 2, peach: 2 },
          { duck: 3, chick: 2 },
        ),
        countTogether(
          { fox: 1, rabbit: 3 },
          { egg: 4, cookie: 1 },
          { crab: 1, fish: 2 },
          { bear: 2, panda: 3 },
        ),
      ),
    ],
    [
      "练一练",
      scenes(
        3,
        practise(1, "1+1 1+2 2+2 3+1 4+1"),
        practise(1, "2+1 1+3 3+2 1+4 2+2"),
        practise(1, "2+3 1+1 3+1 1+2 4+1"),
      ),
    ],
  ]),
  plain(8, "1-5减法", [
    [
      "实物相减",
      scenes(
        6,
        takeThings({ apple: "2-1", balloon: "3-1", duck: "4-2", candy: "5-1" }),
        takeThings({ egg: "3-2", crab: "4-1", chick: "4-3", banana: "5-3" }),
        takeThings({ cookie: "5-2", fish: "4-2", strawberry: "5-4", rabbit: "3-1" }),
      ),
    ],
    ["认识0", scenes(9, takeThingsOrAll({ cookie: "1-1", candy: "3-2", balloon: "3-3", banana: "2-1" }))],
    ["符号选择", scenes(10, shootSigns(2), shootSigns(3))],
    [
      "练一练",
      scenes(
        2,
        practise(2, "2-1 3-1 4-1 5-1 3-2"),
        practise(2, "4-2 5-2 4-3 5-3 2-1"),
        practise(2, "5-4 3-2 5-2 4-1 5-3"),
      ),
    ],
  ]),
  test(2, "5以内加减法", "5以内的加减法"),

  plain(9, "认识图形", [
    ["认识图形", [stickShapes(1, "circle", "square", "triangle", "rectangle")]],
    ["更多图形", [stickShapes(2, "oval", "diamond", "pentagram", "heartShape", "circle")]],
    ["图形连线", scenes(5, joinShapes())],
    ["找一找", scenes(6, findShapes())],
    ["查找游戏", [findDifferences()]],
  ]),
  plain(10, "认识6-10", [
    ["数与形", [showNumbers(2), showNumbers(2)]],
    ["写数字", writeNumbers(6, 10)],
    [
      "数一数",
      scenes(
        7,
        countPictures("apple", "fox", "balloon", "crab", "carrot"),
        countPictures("duck", "pear", "elephant", "cookie", "fish"),
        countPictures("strawberry", "turtle", "flower", "panda", "egg"),
      ),
    ],
    ["连一连", scenes(10, joinInOrder("up", 6, 7, 8, 9, 10), joinInOrder("down", 6, 7, 8, 9, 10))],
    [
      "分与合",
      scenes(
        2,
        practiseBonds(2, "6=3+? 6=1+? 4+?=6 7=5+? ?+3=7 7=?+6"),
        practiseBonds(2, "8=4+? 5+?=8 8=?+2 9=6+? ?+5=9 9=1+?"),
      ),
    ],
  ]),
  plain(11, "6-10加减法", [
    [
      "10的分与合",
      scenes(
        4,
        practiseBonds(3, "10=5+? 10=9+? 10=8+? 10=?+3 10=?+4"),
        practiseBonds(3, "1+?=10 6+?=10 ?+7=10 ?+2=10 5+?=10"),
      ),
    ],
    ["比大小", scenes(6, chooseSign("7?6 9?9 10?8 6?8 6?6 7?9"), chooseSign("8?10 9?7 8?6 7?7 9?10 8?8"))],
    [
      "练一练",
      scenes(
        8,
        practise(3, "5+1 4+3 6+2 5+4 7+3 3+3"),
        practise(3, "6-1 7-3 8-2 9-5 10-4 8-6"),
        practise(3, "2+6 9-7 4+5 10-8 3+7 7-5"),
      ),
    ],
  ]),
  test(3, "10以内加减法", "10以内的加减法"),

  plain(12, "连加连减", [
    [
      "连加",
      [
        addOrTakeTwice(1, { duck: "1+1+1", rabbit: "2+1+2", fish: "3+2+1" }),
        addOrTakeTwice(1, { elephant: "2+2+3", turtle: "4+1+3", chick: "3+4+2" }),
      ],
    ],
    [
      "连减",
      [
        addOrTakeTwice(2, { chick: "5-1-1", fish: "6-2-1", duck: "7-3-2" }),
        addOrTakeTwice(2, { turtle: "8-2-4", rabbit: "9-3-3", elephant: "10-4-1" }),
      ],
    ],
    [
      "加减混合",
      [
        addAndTake({ rabbit: "3+2-1", duck: "4+2-3", chick: "5+3-4" }),
        addAndTake({ fish: "5-2+1", elephant: "6-3+4", turtle: "8-5+2" }),
      ],
    ],
    [
      "练一练",
      scenes(
        1,
        practiseChains("1+2+3 2+4+1 3+3+2 5+1+4 2+2+5"),
        practiseChains("6-1-2 8-3-2 9-4-1 10-2-5 7-2-3"),
        practiseChains("4+3-2 7-4+5 6+2-5 9-6+3 5+5-7"),
      ),
    ],
  ]),
  test(4, "10以内连加、连减和加减混合", "连加、连减和加减混合"),

  plain(13, "认识11-20", [
    ["数一数", scenes(4, countRods(11, 13, 12, 15, 14), countRods(16, 18, 20, 17, 19))],
    ["个位和十位", scenes(6, tellDigits(11, 14, 12, 17), tellDigits(15, 19, 13, 20))],
    ["读一读", scenes(8, readAbacus(12, 16, 11, 18, 14), readAbacus(15, 20, 17, 13, 19))],
    ["连一连", scenes(10, joinInOrder("up", 11, 12, 13, 14, 15), joinInOrder("down", 16, 17, 18, 19, 20))],
    [
      "11-20的分与合",
      scenes(
        2,
        practiseBonds(4, "11=10+? 13=10+? 10+?=15 ?+10=17 20=10+?"),
        practiseBonds(4, "12=11+? 14=12+? 15+?=18 16=?+4 13+?=19"),
      ),
    ],
    [
      "练一练",
      scenes(
        4,
        practise(4, "10+1 10+5 10+8 12+3 11+6 14+4"),
        practise(4, "13-3 16-6 15-10 17-4 19-5 18-12"),
        practise(4, "13+5 18-7 11+8 19-13 15+5 20-10"),
      ),
    ],
  ]),
  plain(14, "认识钟表", [
    ["分针和时针", [meetClock()]],
    [
      "认一认",
      [
        readClocks("03:00", "06:00", "08:00", "10:00", "12:00"),
        readClocks("01:30", "03:30", "05:30", "09:30"),
        readClocks("07:15", "06:45", "10:25", "02:15"),
      ],
    ],
    [
      "连一连",
      [
        joinClocks(["02:00", "05:00", "09:00", "11:00"], ["06:00", "10:00", "01:30", "03:30"]),
        joinClocks(["05:30", "10:00", "07:15", "03:30"], ["06:45", "10:25", "01:30", "06:00"]),
      ],
    ],
  ]),
  plain(15, "进位加法", [
    ["凑十法：9加几", scenes(7, acrossTen("makeTen", "9+2 9+3 9+5"), acrossTen("makeTen", "9+4 9+7 9+9"))],
    [
      "凑十法：8、7、6加几",
      scenes(9, acrossTen("makeTen", "8+3 8+5 7+4"), acrossTen("makeTen", "7+6 6+5 8+8")),
    ],
    [
      "练一练",
      scenes(
        1,
        practise(5, "9+2 9+4 8+3 8+5 7+4 6+6"),
        practise(5, "9+6 8+7 7+7 6+5 9+8 8+4"),
        practise(5, "7+5 9+9 6+8 5+7 8+8 4+9"),
      ),
    ],
  ]),
  plain(16, "退位减法", [
    [
      "破十法：减9、减8",
      scenes(4, acrossTen("breakTen", "11-9 13-9 15-9"), acrossTen("breakTen", "12-8 13-8 16-8")),
    ],
    [
      "破十法：减7、减6",
      scenes(6, acrossTen("breakTen", "11-7 13-7 15-7"), acrossTen("breakTen", "11-6 12-6 14-6")),
    ],
    ["平十法", scenes(8, acrossTen("levelTen", "11-2 12-3 13-5"), acrossTen("levelTen", "14-6 15-7 12-5"))],
    [
      "练一练",
      scenes(
        10,
        practise(6, "11-2 11-9 12-3 12-8 13-4 14-9"),
        practise(6, "13-8 15-9 11-5 12-7 14-6 16-8"),
        practise(6, "15-7 13-6 17-9 14-5 16-7 18-9"),
      ),
    ],
  ]),
  test(5, "20以内加减法", "20以内的加减法"),

  plain(17, "认识人民币", [
    ["认识人民币", [stickMoney()]],
    [
      "元角转换",
      scenes(
        3,
        countMoney([0, 5], [1, 0], [1, 2], [2, 0], [1, 5]),
        countMoney([2, 3], [3, 0], [1, 8], [4, 1], [3, 6]),
      ),
    ],
  ]),
  plain(18, "100以内的数", [
    ["数一数", scenes(5, countRods(21, 35, 42, 50, 67), countRods(73, 29, 86, 91, 54))],
    ["个位和十位", scenes(7, tellDigits(23, 32, 45, 60), tellDigits(78, 87, 56, 94))],
    ["读一读", scenes(9, readAbacus(24, 42, 30, 65, 71), readAbacus(58, 85, 96, 39, 47))],
    ["百位", scenes(1, readLargeAbacus(100, 105, 120, 111, 123), readLargeAbacus(132, 200, 235, 304, 450))],
  ]),
  plain(19, "我都学会了", [
    ["比大小", scenes(3, chooseSign("15?15 8?11 13?17 12?9 10?10 20?18"), chooseSign("12?20 16?14 19?19"))],
    [
      "连加连减",
      scenes(5, practiseChains("2+3+4 9-2-3 6+1-4 8-5+6 3+3+3"), practiseChains("10-3-4 7+2-6 4-2+8 1+5+2")),
    ],
    [
      "加减法大闯关",
      scenes(
        7,
        practise(4, "9+3 12-5 14+4 17-6 8+8 20-9"),
        practise(4, "7+6 11-8 13+5 15-7 6+9 19-14"),
        practise(4, "12+7 16-9 9+9 18-11 5+8 13-4"),
      ),
    ],
  ]),
];
