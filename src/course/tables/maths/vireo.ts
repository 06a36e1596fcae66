/*
 * Builds a maths course of six lessons as plain data, from counting to 5 up to adding and
 * subtracting across ten. The imported builders turn short strings such as "2+1 4+1" into game
 * records, `chapter` puts a title, an icon and an unlock flag around a list of games, and
 * `mathsLesson` takes the finished chapters together with the lesson's own fields. All of it runs
 * once, when the module is first imported, so everyone who imports the list shares the same
 * objects.
 */
import type { LessonRecord } from "#course/records";
import { chooseSign } from "./comparing";
import { countFigures, countPictures, showNumbers, writeNumbers } from "./counting";
import { scenes } from "./games";
import { type Chapter, mathsLesson } from "./lessons";
import { addThings, practise, takeThings } from "./sums";

/** Every chapter is open, and shows the picture of a chapter of the plain course. */
const chapter = (name: string, picture: string, games: Chapter[1], fields?: Chapter[2]): Chapter => [
  name,
  games,
  { chapTitle: name, chapIcon: `sx_${picture}_png`, chapIsUnLock: true, ...fields },
];

/**
 * Spread first into the fields of each lesson below, so a key written after it in the same literal
 * wins. A new lesson needs it too, or this table won't mark it as unlocked.
 */
const open = { lessonIsUnLock: true };

/**
 * Sums must suit the builder they go to. `practise` takes its upper bound for the choices from its
 * type: 1 and 2 pass [1, 5], 3 passes [1, 10], 4 and 5 pass [1, 20], so "11-2" fits type 4 but not
 * type 3. `takeThings` offers choices from 1 up, so each of its sums leaves something over; "3-3"
 * would belong in `takeThingsOrAll`. A thing is an object key and can carry only one sum per game.
 * Fields given to `chapter` override its defaults: `chapTitle: ""` blanks the title, while the
 * name still stands first in the tuple.
 */
export const vireoLessons: LessonRecord[] = [
  mathsLesson(
    "sxVireo",
    1,
    "认识1-5",
    [
      chapter("1-5数与形", "1_1", [showNumbers(1)]),
      chapter("1-5的拼写", "1_2", [...writeNumbers(1, 5), ...writeNumbers(1, 5)]),
      chapter(
        "数一数",
        "1_3",
        scenes(
          1,
          countFigures("mifeng", "woniu", "xiaoji", "pingguo", "ou"),
          countFigures("hudie", "qingwa", "caomei", "xiongmao", "wugui"),
          countFigures("houzi", "xiangjiao", "qie", "pangxie", "mifeng"),
        ),
        { unLockNextChap: "sxVireo_1_4" },
      ),
    ],
    { ...open, unLockNextLesson: "sxVireo_2" },
  ),
  mathsLesson(
    "sxVireo",
    2,
    "1-5加法",
    [
      chapter(
        "实物相加",
        "7_1",
        scenes(
          4,
          addThings({ panda: "2+1", fish: "3+2", apple: "1+3", rabbit: "2+2" }),
          addThings({ duck: "1+2", balloon: "4+1", carrot: "3+1", bear: "2+3" }),
          addThings({ chick: "2+1", crab: "1+4", candy: "2+2", turtle: "3+2" }),
        ),
        { unLockNextChap: "sxVireo_2_3" },
      ),
      chapter("练一练", "7_3", [
        practise(1, "1+1 2+1 1+3 3+2 2+2"),
        practise(1, "1+2 3+1 1+4 2+3 1+1"),
        practise(1, "2+1 4+1 2+2 1+2 3+2"),
      ]),
    ],
    { ...open, lessonName: "3", lessonIcon: "lessonIcon_7_png", unLockNextLesson: "sxVireo_2" },
  ),
  mathsLesson(
    "sxVireo",
    3,
    "1-5减法",
    [
      chapter(
        "实物相减",
        "8_1",
        scenes(
          7,
          takeThings({ crab: "5-3", duck: "4-1", apple: "2-1", cookie: "3-1" }),
          takeThings({ balloon: "3-1", chick: "5-2", banana: "4-3", egg: "5-1" }),
          takeThings({ candy: "5-4", fish: "4-2", rabbit: "3-2", strawberry: "5-2" }),
        ),
      ),
      chapter(
        "练一练",
        "8_4",
        scenes(
          1,
          practise(2, "2-1 3-1 5-2 4-3 5-4"),
          practise(2, "3-2 4-1 5-3 4-2 5-1"),
          practise(2, "4-2 5-2 3-1 5-4 4-1"),
        ),
      ),
    ],
    { ...open, lessonName: "4", lessonIcon: "lessonIcon_8_png", unLockNextLesson: "sxVireo_4" },
  ),
  mathsLesson(
    "sxVireo",
    4,
    "认识6-10",
    [
      chapter("6-10数与形", "10_1", [showNumbers(2), showNumbers(2)]),
      chapter("6-10的拼写", "10_2", writeNumbers(6, 10)),
      chapter(
        "数一数",
        "10_3",
        scenes(
          4,
          countPictures("fox", "pineapple", "crab", "balloon", "turtle"),
          countPictures("apple", "rabbit", "candy", "fish", "carrot"),
          countPictures("chick", "strawberry", "elephant", "orange", "flower"),
        ),
        { unLockNextChap: "sxVireo_4_4" },
      ),
    ],
    { ...open, lessonName: "1", lessonIcon: "lessonIcon_10_png", unLockNextLesson: "sxVireo_11" },
  ),
  mathsLesson(
    "sxVireo",
    5,
    "6-10加减法",
    [
      chapter("比大小", "11_2", [
        ...scenes(2, chooseSign("7?6 6?9 8?8 10?7 8?10 6?6")),
        chooseSign("9?8 7?10 9?9 10?6 6?8 7?7"),
      ]),
      chapter(
        "练一练",
        "11_3",
        scenes(
          5,
          practise(3, "5+1 7-2 4+4 9-3 6+3 10-5"),
          practise(3, "3+4 8-1 5+5 10-7 2+6 9-5"),
          practise(3, "6+1 8-4 7+3 10-2 4+5 7-6"),
        ),
        { chapTitle: "" },
      ),
    ],
    { ...open, lessonName: "11", lessonIcon: "lessonIcon_11_png", unLockNextLesson: "sxVireo_12" },
  ),
  mathsLesson(
    "sxVireo",
    6,
    "10-20加减法",
    [
      chapter(
        "10-20加减法",
        "13_6",
        scenes(
          8,
          practise(4, "10+3 12-2 11+5 18-4 13+6 20-10"),
          practise(4, "10+7 15-3 12+4 19-8 14+5 17-6"),
        ),
        { chapTitle: "", unLockNextChap: "sxVireo_6_1" },
      ),
      chapter(
        "进位加法",
        "15_3",
        scenes(10, practise(5, "9+2 8+3 7+5 9+4 6+6 8+7"), practise(5, "9+3 8+4 7+4 9+5 6+5 7+7")),
        { chapTitle: "" },
      ),
      chapter(
        "退位减法",
        "16_4",
        scenes(2, practise(4, "11-2 12-5 13-6 14-9 15-8 11-5"), practise(4, "12-3 11-6 13-8 14-7 15-9 12-4")),
        { chapTitle: "" },
      ),
    ],
    { ...open, lessonName: "8", lessonIcon: "" },
  ),
];
