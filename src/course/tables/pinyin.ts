import type { PinyinLearnItem } from "../items";
import { LGames } from "../LGames";
import { printed } from "../pinyin";
import type { GameRecord, LessonRecord } from "../records";
import { type ChapterRow, chain, lesson } from "./build";
import { before, drill, isInitial, letter, listen, tiles } from "./pinyinGames";
import { pinyinMenu } from "./pinyinMenu";
import { entries, exampleOf, pinyinUnits } from "./pinyinRows";
import { unitTest } from "./unitTest";

const names = {
  learn: ["认拼音", "认拼音"],
  read: ["读拼音", "读拼音"],
  write: ["写拼音", "写拼音"],
  tone: ["声调练习", "声调练习"],
  listen: ["听拼音", "听拼音练习"],
  drill: ["练拼音", "小游戏练习拼音"],
} as const;

const twice = (record: () => GameRecord): GameRecord[] => [record(), record()];

function learn(entry: string): GameRecord[] {
  const item: PinyinLearnItem = { ...letter(entry), type: 2, ...exampleOf(entry) };
  return [{ gameID: LGames.PINYINLEARN, items: [item] }];
}

function read(entry: string): GameRecord[] {
  // The first lessons have too little behind them: they look ahead, or show their own letter again.
  const [one = entries[1]!, two = entry] = before(entry, 2);
  return twice(() => ({ gameID: LGames.READ, items: tiles([entry, one, two]) }));
}

/** Letter by letter; a long syllable is written once, since the child knows its letters. */
const write = (entry: string): GameRecord[] =>
  twice(() => ({ gameID: LGames.WRITE, items: [...entry].map(letter) })).slice(entry.length > 2 ? 1 : 0);

const tone = (entry: string): GameRecord[] =>
  twice(() => ({
    gameID: LGames.TONE,
    speed: 0.5,
    score: 0,
    type: 0,
    tones: [1, 2, 3, 4, 1, 2, 3, 4],
    items: tiles([entry], 1),
  }));

function lessonOf(entry: string): LessonRecord {
  const isFirst = entry === entries[0];
  const chapter = (kind: keyof typeof names, games: GameRecord[]): ChapterRow => ({
    kind,
    chapName: names[kind][0],
    chapTitle: names[kind][1],
    chapIsUnLock: kind === "learn" || (kind === "read" && !isFirst),
    games,
  });
  return lesson("py", {
    key: entry,
    lessonIsUnLock: true,
    chaps: [
      chapter("learn", learn(entry)),
      chapter("read", read(entry)),
      chapter("write", write(entry)),
      // An initial has no tones.
      ...(isInitial(entry) ? [] : [chapter("tone", tone(entry))]),
      chapter("listen", listen(entry)),
      chapter("drill", drill(entry)),
    ],
  });
}

const testOf = (unit: string[], number: number) =>
  unitTest(
    "py",
    number,
    `对已经学过的拼音${printed(unit.join("、"))}进行测试，检测小朋友是否已经熟练掌握已经学过的拼音。`,
  );

/** The pinyin course: the menu of games, then the road from "a" to the last test. */
export const py: LessonRecord[] = [
  pinyinMenu,
  ...chain(pinyinUnits.map(Object.keys).flatMap((unit, i) => [...unit.map(lessonOf), testOf(unit, i + 1)])),
];
