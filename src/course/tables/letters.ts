/*
 * Puts the letter games together into two courses: a plain one where only the first chapter begins
 * open, and a Vireo one that is open from the start. Each unit gives one lesson a letter and then
 * a test, and the whole run goes through `chain` in that order. The plain lesson chooses its games
 * by the letter's place in the unit, the Vireo lesson by its index in the alphabet. Both tables
 * are built as the module loads.
 */
import type { GameRecord, LessonRecord, TableName } from "../records";
import { alphabet, type Letter, units } from "./alphabet";
import { type ChapterRow, chain, lesson } from "./build";
import {
  airplane,
  archery,
  artillery,
  basket,
  bubble,
  clean,
  cut,
  drum,
  egg,
  find,
  hamster,
  jump,
  learn,
  line,
  link,
  openClose,
  pair,
  pictureLink,
  pictureSearch,
  practice,
  read,
  search,
  seek,
  select,
  spell,
  stick,
  write,
} from "./letterGames";
import { unitTest } from "./unitTest";

/**
 * A kind without an entry here makes `chapter` throw while the tables are being built, as there is
 * no fallback.
 */
const titles: Record<string, [name: string, title: string]> = {
  learn: ["认字母", "认字母"],
  write: ["写字母", "写字母"],
  drill: ["练字母", "小游戏练习字母"],
  listen: ["听字母", "听字母练习"],
  spell: ["拼字母", "拼字母测试"],
  read: ["读字母", "读字母"],
  drill2: ["练字母", "小游戏练习字母"],
};

type Play = (letter: Letter) => GameRecord[];

/** What the first to the fifth letter of a unit plays. */
const plays: { drill: Play; listen: Play }[] = [
  { drill: (l) => [seek(l), bubble(l), link(l)], listen: (l) => [archery(l), pictureSearch(l), egg(l)] },
  { drill: (l) => [pair(l), ...drum(l), stick(l)], listen: (l) => [basket(l), openClose(l)] },
  { drill: (l) => [clean(l), airplane(l)], listen: (l) => [search(l), openClose(l)] },
  { drill: (l) => [hamster(l), cut(l)], listen: (l) => [artillery(l), openClose(l)] },
  { drill: (l) => [jump(l), find(l, 1), find(l, 2)], listen: (l) => [select(l), openClose(l)] },
];

/** The two games of each letter in the Vireo edition; after K they come round again. */
const vireoPlays: ((letter: Letter) => [drill: GameRecord, drill2: GameRecord])[] = [
  (l) => [link(l), bubble(l)],
  (l) => [pair(l), stick(l)],
  (l) => [clean(l), clean(l)],
  (l) => [hamster(l), cut(l)],
  (l) => [find(l, 1), find(l, 2)],
  (l) => [seek(l), link(l)],
  (l) => [stick(l), pair(l)],
  (l) => [clean(l), clean(l)],
  (l) => [cut(l), hamster(l)],
  (l) => [find(l, 1), find(l, 1)],
  (l) => [link(l), link(l)],
];

function chapter(kind: string, games: GameRecord[], chapIsUnLock: boolean): ChapterRow {
  const [chapName, chapTitle] = titles[kind]!;
  return { kind, chapName, chapTitle, chapIsUnLock, games };
}

/**
 * The order of the keys in `games` is the order of the chapters. The first letter of a unit, at
 * place 0, starts `spell` with whole words and goes on to halves; the others do it the other way
 * round. The open chapter is found by identity, so `units` must hold the very objects of
 * `alphabet`. A unit can't have more letters than `plays` has rows.
 */
function plainLesson(letter: Letter): LessonRecord {
  const { drill, listen } = plays[letter.place]!;
  const whole = [pictureLink(letter), practice(letter)];
  const halves = line(letter);
  const games: Record<string, GameRecord[]> = {
    learn: [learn(letter)],
    write: write(letter),
    drill: drill(letter),
    listen: listen(letter),
    spell: [...(letter.place ? [...halves, ...whole] : [...whole, ...halves]), ...spell(letter)],
    read: read(letter),
  };
  return lesson("zm", {
    key: letter.capital,
    lessonIsUnLock: true,
    chaps: Object.entries(games).map(([kind, list]) =>
      chapter(kind, list, letter === alphabet[0] && kind === "learn"),
    ),
  });
}

/**
 * The index wraps after eleven rows: K, at 10, takes the last one and L, at 11, the first again.
 * The two drills have kinds of their own so that their chapters don't share an id.
 */
function vireoLesson(letter: Letter): LessonRecord {
  const [drill, drill2] = vireoPlays[letter.index % vireoPlays.length]!(letter);
  return lesson("zmVireo", {
    key: letter.capital,
    lessonIsUnLock: true,
    // The first unit runs on into the second; its test is reached from the home.
    unLockNextLesson: letter.capital === "E" ? "zmVireo_F" : "",
    chaps: [
      chapter("write", write(letter), true),
      chapter("drill", [drill], true),
      chapter("spell", spell(letter), true),
      chapter("drill2", [drill2], true),
    ],
  });
}

/**
 * The unit's number is read from its first letter, so `letters` must not be empty.
 */
function testOf(letters: Letter[], table: TableName, isOpen: boolean): LessonRecord {
  const learned = letters.map(({ capital }) => capital).join("、");
  const desc = `对已经学过的英文字母${learned}进行测试，检测小朋友是否已经熟练掌握已经学过的英文字母。`;
  return unitTest("zm", letters[0]!.unit, desc, table, isOpen);
}

/** Each unit's letters, then its test. */
const road = (table: TableName, lessonOf: (letter: Letter) => LessonRecord, isOpen: boolean) =>
  chain(units.flatMap((letters) => [...letters.map(lessonOf), testOf(letters, table, isOpen)]));

/** The letters course. */
export const zm: LessonRecord[] = road("zm", plainLesson, false);

/** Its Vireo edition, open throughout. */
export const zmVireo: LessonRecord[] = road("zmVireo", vireoLesson, true);
