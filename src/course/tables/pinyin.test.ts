/*
 * Checks the pinyin course table as data, without playing a game. On loading it follows the unlock
 * links from the first lesson to the last, and derives from that road the teaching lessons and
 * their chapters, which most tests then read without changing them. The order of the road matters,
 * because one test adds up what has been taught so far. The others look at difficulty, at fields a
 * game must bring along, and at whether words fit their lesson.
 */
import { expect, test } from "vitest";
import type { PinyinLearnItem, PracticeItem } from "../items";
import { type GameId, LGames } from "../LGames";
import { pyConfig, soundOf } from "../pinyin";
import type { ChapterRecord, GameRecord, LessonRecord, WordItem } from "../records";
import { py } from "./pinyin";

const road: LessonRecord[] = [];
// The chain has to end in a lesson without a next one; a loop in it would never finish. A link to
// an unknown id pushes undefined, and the next step throws before any test runs.
for (let id = "py_a"; id; id = road.at(-1)!.unLockNextLesson)
  road.push(py.find((one) => one.lessonID === id)!);

const lessons = road.filter((lesson) => lesson.lessonName !== "unitTest");
const chapters = lessons.flatMap((lesson) => lesson.chaps.map((chap) => ({ lesson, chap })));
/**
 * The last part of the id: "py_a_listen" gives "listen".
 */
const kindOf = (chap: ChapterRecord) => chap.chapID.split("_").at(-1)!;

/**
 * "boom" stands among the items but is no letter or syllable, so it must not be held against what
 * has been taught.
 */
const idsOf = ({ items = [], interferenceItems = [] }: GameRecord) =>
  [...items, ...interferenceItems].map((item) => (item as WordItem).id).filter((id) => id !== "boom");

test("the road passes every letter and syllable once, and a test after each unit", () => {
  const { Initial, Vowel, WholeSyllable } = pyConfig;
  const keys = road.map((lesson) => lesson.lessonID.split("_")[1]!);
  // Sorted arrays are compared, not sets, so a lesson passed twice fails just as a missing one
  // does.
  expect(keys.filter((key) => !key.startsWith("test")).sort()).toEqual(
    [...Initial, ...Vowel, ...WholeSyllable].sort(),
  );
  expect(keys.slice(0, 5)).toEqual(["a", "o", "e", "i", "u"]);
  expect(keys.at(-1)).toBe("test5");
  const tests = road.filter((lesson) => lesson.lessonName === "unitTest").map((lesson) => lesson.chaps[0]!);
  expect(tests.map((chap) => [chap.chapID, chap.games[0]!.project, chap.games[0]!.unit])).toEqual(
    [1, 2, 3, 4, 5].map((unit) => [`py_test${unit}_1`, "py", unit]),
  );
});

test("the menu and the first four lessons have their games", () => {
  const first = py.slice(0, 5);
  const games = first.flatMap((lesson) => lesson.chaps).flatMap((chap) => chap.games);
  const count = (list: "items" | "interferenceItems") => games.flatMap((game) => game[list] ?? []).length;
  expect(games).toHaveLength(73);
  expect([count("items"), count("interferenceItems")]).toEqual([303, 56]);
  expect(first[0]!.chaps.map((chap) => chap.chapID)).toEqual([
    "test_pair",
    "test_clean",
    "test_artillery",
    "test_link",
  ]);
  expect(first.slice(1).map((lesson) => lesson.chaps.slice(-2).map((chap) => chap.games[0]!.gameID))).toEqual(
    [
      [LGames.CUT, LGames.BUBBLE],
      [LGames.SELECT, LGames.SEEK],
      [LGames.ARCHERY, LGames.HAMSTER],
      [LGames.ARTILLERY, LGames.AIRPLANE],
    ],
  );
  // The menu is at index 0, so index 2 is the second lesson. "o1" is the id followed by its
  // interferenceNum.
  const selected = first[2]!.chaps.find((chap) => kindOf(chap) === "listen")!.games[0]!.items as WordItem[];
  expect(selected.map(({ id, interferenceNum }) => `${id}${interferenceNum}`)).toEqual([
    "o1",
    "a1",
    "o1",
    "a1",
    "o1",
  ]);
});

test("a lesson plays only with what has been taught, and nothing in a game sounds alike", () => {
  // "o" counts as known from the start, because its lesson comes second and the games of the first
  // may already use it.
  const known = new Set<string>(["o"]);
  for (const lesson of lessons) {
    known.add(lesson.lessonName);
    for (const chap of lesson.chaps.filter((one) => !["write", "learn"].includes(kindOf(one))))
      for (const game of chap.games.filter(({ gameID }) => gameID !== LGames.PYPRACTICE)) {
        const ids = new Set(idsOf(game));
        expect(ids).toContain(lesson.lessonName);
        for (const id of ids) expect(known, chap.chapID).toContain(id);
        // Two different ids with the same sound would shrink this set below the number of ids.
        expect(new Set([...ids].map(soundOf)).size, chap.chapID).toBe(ids.size);
      }
  }
});

test("whoever doesn't listen can't know which sound is asked for", () => {
  // The first lesson has only its own.
  for (const { chap } of chapters.filter(({ chap }) => /(?<!_a)_listen$/.test(chap.chapID)))
    for (const { items } of chap.games)
      expect(new Set((items as WordItem[]).map(({ id }) => id)).size, chap.chapID).toBeGreaterThan(1);
});

test("the second of two games is harder", () => {
  for (const { chap } of chapters.filter(({ chap }) => ["listen", "drill"].includes(kindOf(chap)))) {
    const [easy, hard] = chap.games as [GameRecord, GameRecord];
    expect(hard.gameID).toBe(easy.gameID);
    // Each step is positive where the second game is harder: fewer lives, bullets or seconds, or a
    // higher score to reach. A missing or zero limit counts as 999, so going from no clock to 60
    // seconds gives 939.
    const steps = [
      ...(["blood", "bulletCount", "time"] as const).map((key) => (easy[key] || 999) - (hard[key] || 999)),
      (hard.score ?? 0) - (easy.score ?? 0),
    ];
    // A minimum of exactly 0 means that nothing gets easier and at least one of the four values
    // stays the same.
    expect(Math.min(...steps), chap.chapID).toBe(0);
    expect(Math.max(...steps), chap.chapID).toBeGreaterThan(0);
  }
});

test("no game has to go on with what the last one left behind", () => {
  // The listed fields must be above zero, so a missing one fails as well. Games that aren't listed
  // here pass unchecked.
  const needed: Partial<Record<GameId, (keyof GameRecord)[]>> = {
    [LGames.AIRPLANE]: ["blood", "time", "score", "speed", "type", "sk"],
    [LGames.ARCHERY]: ["blood", "sk"],
    [LGames.ARTILLERY]: ["bulletCount", "sk"],
    [LGames.BASKET2]: ["time", "score", "speed"],
    [LGames.BUBBLE]: ["blood", "time", "score", "speed", "sk"],
    [LGames.CLEAN]: ["time", "score", "row", "col"],
    [LGames.CUT]: ["blood", "score", "sk"],
    [LGames.EGG]: ["blood"],
    [LGames.FIND]: ["blood", "time", "sk"],
    [LGames.HAMSTER]: ["time", "score", "sk"],
    [LGames.JUMP]: ["blood", "score"],
    [LGames.LINK]: ["time", "row", "col"],
    [LGames.PAIR]: ["time", "sk"],
    [LGames.PYPRACTICE]: ["blood"],
    [LGames.SEEK]: ["blood", "time", "score", "sk"],
    [LGames.STICK]: ["time"],
  };
  // The first bubbles have lives but no clock.
  for (const { chap } of chapters.filter(({ chap }) => chap.chapID !== "py_a_drill"))
    for (const game of chap.games)
      for (const field of needed[game.gameID] ?? [])
        expect(game[field], `${chap.chapID} ${field}`).toBeGreaterThan(0);
});

test("the word of a lesson holds what the lesson teaches", () => {
  // Decomposing splits off the tone marks, which are removed; the dots of ü are kept and joined to
  // it again, so "lǜ" becomes "lü".
  const plain = (text: string) =>
    text
      .normalize("NFD")
      .replace(/[\u0300\u0301\u0304\u030c]/g, "")
      .normalize();
  for (const lesson of lessons) {
    const [item] = lesson.chaps[0]!.games[0]!.items as PinyinLearnItem[];
    const { id, qp, text } = item!;
    expect(qp.split(" ")).toHaveLength(text.length);
    // After j, q, x and y a written u is sounded ü, so both become v: "xue" turns into "xve" and
    // ends with "ve". One fitting syllable in the word is enough.
    const fits = plain(qp)
      .split(" ")
      .map((syllable) => syllable.replace("ü", "v").replace(/^([jqxy])u/, "$1v"))
      .some((syllable) => {
        if (pyConfig.Initial.includes(id)) return syllable.startsWith(id);
        // The syllables were rewritten above, so the id has to follow: "yuan" is compared as
        // "yvan".
        const whole = id.replace(/^yu/, "yv");
        return pyConfig.WholeSyllable.includes(id) ? syllable === whole : syllable.endsWith(id);
      });
    expect(fits, `${id}: ${qp}`).toBe(true);
  }
});

test("a missing initial is asked once in each word", () => {
  const words = chapters
    .flatMap(({ chap }) => chap.games)
    .filter((game) => game.gameID === LGames.PYPRACTICE)
    .flatMap((game) => game.items as PracticeItem[]);
  expect(words.length).toBeGreaterThan(0);
  for (const { id, py: pieces, ind } of words) {
    expect(pieces.join("")).toBe(id);
    // A falsy entry in `ind` marks the piece that is asked for; there must be exactly one, and it
    // must be an initial.
    expect(pieces.filter((_, i) => !ind[i])).toEqual([expect.toBeOneOf(pyConfig.Initial)]);
  }
});
