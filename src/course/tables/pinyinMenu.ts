/*
 * Turns short tables of pinyin ids into one lesson with four chapters, for the pair, clean,
 * artillery and link games. Each table row is a string that `row` makes into tiles, and yields one
 * level or two. Once `lesson` has built the record, the loop at the end changes its chapter ids in
 * place.
 */
import { LGames } from "../LGames";
import type { GameRecord } from "../records";
import { type ChapterRow, lesson } from "./build";
import { tiles } from "./pinyinGames";

/**
 * Ids are parted by exactly one space; a second one would make a tile with an empty id.
 */
const row = (ids: string) => tiles(ids.split(" "));

/**
 * Doubled to twelve levels. The copies differ by index: the first row gets `sk` 1 and 2, the
 * second 3 and 1, and from index 5 on the second copy has 20 seconds.
 */
const pairs = [
  "a o e i u v",
  "b p m f d t",
  "g k h j q",
  "z c s zi ci si",
  "zh ch sh zhi chi shi",
  "ai ei ui ao ou iu",
].flatMap((ids) => [ids, ids]);

/** Boards of cards to clear, with their pass scores. */
const boards: [ids: string, score: number][] = [
  ["a o e i u v ai ei ui ao", 400],
  ["a o e i u v ai ei ui ao", 500],
  ["b p m f d t n l g k", 400],
  ["h j q x zh ch sh r z c s y", 400],
  ["ou iu ie ve er an en in un vn ang eng ong", 400],
  ["ou iu ie ve er an en in un vn ang eng ong", 400],
];

/**
 * Each row makes two levels, with five bullets and then four. No id stands on both sides of a row.
 */
const shots: [ids: string, others: string][] = [
  ["b p b d", "m f t n"],
  ["zh ch zh sh", "r z c s"],
  ["ui iu ui ei", "ai ao ou"],
];

/**
 * A repeated row gives the same level twice, since nothing else varies.
 */
const links = [
  "ai ei ui ao ou iu ie ve er",
  "ai ei ui ao ou iu ie ve er",
  "b p m f d t n l g k h",
  "j q x zh ch sh r z c s",
  "j q x zh ch sh r z c s",
];

/**
 * The ending is cut first so that the title doesn't say it twice: 配对游戏 gives 配对游戏测试, 消消乐 gives
 * 消消乐游戏测试.
 */
const chapter = (kind: string, chapName: string, chapIcon: string, games: GameRecord[]): ChapterRow => ({
  kind,
  chapName,
  chapTitle: `${chapName.replace(/游戏$/, "")}游戏测试`,
  chapIcon,
  unLockNextChap: "",
  games,
});

/** The menu of games, each with levels of its own. It stands beside the course: nothing is unlocked here. */
export const pinyinMenu = lesson("py", {
  key: "test",
  lessonTitle: "游戏测试课程",
  lessonIcon: "游戏测试课程Icon",
  lessonDesc: "游戏测试课程",
  lessonIsUnLock: true,
  chaps: [
    chapter(
      "pair",
      "配对游戏",
      "dw02_png",
      pairs.map((ids, i) => ({
        gameID: LGames.PAIR,
        sk: (i % 3) + 1,
        ...(i > 4 && i % 2 ? { time: 20 } : {}),
        items: row(ids),
      })),
    ),
    chapter(
      "clean",
      "消消乐",
      "dw11_png",
      boards.map(([ids, score]) => ({
        gameID: LGames.CLEAN,
        vs: false,
        row: 5,
        col: 4,
        score,
        time: 180,
        sk: 1,
        items: row(ids),
      })),
    ),
    chapter(
      "artillery",
      "炮弹游戏",
      "dw01_png",
      shots.flatMap(([ids, others]) =>
        [5, 4].map((bulletCount) => ({
          gameID: LGames.ARTILLERY,
          vs: false,
          bulletCount,
          difficulty: 0,
          sk: 1,
          items: row(ids),
          interferenceItems: row(others),
        })),
      ),
    ),
    chapter(
      "link",
      "连连看",
      "dw20_png",
      links.map((ids) => ({
        gameID: LGames.LINK,
        vs: false,
        row: 6,
        col: 10,
        time: 180,
        sk: 1,
        items: row(ids),
      })),
    ),
  ],
});

// Progress doesn't reach these chapters, so their ids name no course.
for (const chap of pinyinMenu.chaps) chap.chapID = chap.chapID.replace("py_", "");
