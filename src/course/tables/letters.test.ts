/*
 * Checks the two letter tables and the alphabet behind them as finished data, without playing a
 * game. Rules kept by game id are applied to each matching game of both tables, and the chain of
 * lessons is walked from link to link. The words and the voice readings are then checked by
 * themselves. Several tests read the letter out of a chapter's id, so they depend on how ids are
 * put together.
 */
import { pinyin } from "pinyin-pro";
import { describe, expect, it } from "vitest";
import { readings } from "#art/voices/words-letters";
import type { FindItem, OpenCloseItem, PictureLinkItem, PictureSearchItem, PracticeItem } from "../items";
import { type GameId, LGames } from "../LGames";
import type { GameRecord, LessonRecord, LineItem, WordItem } from "../records";
import { alphabet } from "./alphabet";
import { zm, zmVireo } from "./letters";

/**
 * Keeps the chapter's id beside each game, as that tells whose letter it is. The games stay in
 * table order, which the spelling test needs.
 */
const gamesOf = (table: LessonRecord[], id: GameId) =>
  table
    .flatMap(({ chaps }) => chaps)
    .flatMap(({ chapID, games }) =>
      games.filter(({ gameID }) => gameID === id).map((game) => [chapID, game] as const),
    );

/**
 * A Set compares objects by identity, so callers pass ids or texts instead of whole items.
 */
const distinct = (values: unknown[]) => new Set(values).size === values.length;

/** What the game needs of its record to be fair and to end. */
const rules: Partial<Record<GameId, (game: GameRecord, letter: string) => boolean>> = {
  [LGames.SPELL]: ({ items, qp }) => {
    const letters = (items as WordItem[]).map(({ id }) => id);
    // Cards are made for the letters a to z only, so a hyphen in `qp` has none. `replace` with a
    // string drops the first hyphen alone; a word with two, or with a space, would fail.
    return letters.length >= 3 && letters.length <= 6 && letters.join("") === qp!.replace("-", "");
  },
  [LGames.PAIR]: ({ items }) => items!.length >= 3,
  [LGames.FIND]: ({ items }) => {
    const things = items as FindItem[];
    // If everything were the same on both halves, there would be nothing to find.
    return distinct(things.map(({ id }) => id)) && things.some(({ same }) => !same);
  },
  [LGames.DRUM]: ({ items, interferenceItems }) =>
    items!.length === 3 && distinct([...(items as WordItem[]), ...interferenceItems!].map(({ id }) => id)),
  [LGames.OPENCLOSE]: ({ items }) =>
    (items as OpenCloseItem[]).every(
      ({ question, lables }) => lables.length === 3 && distinct(lables) && lables.includes(question),
    ),
  // Counts pictures, not names: a word shown six times is one entry in `answer` but a `total` of
  // 6. A filler that is also an answer would push the count above `total`.
  [LGames.TUPIANCHAZHAO]: ({ items }) =>
    (items as PictureSearchItem[]).every(
      ({ imgs, answer, total }) =>
        imgs.length === 12 && imgs.filter((img) => answer.includes(img)).length === total,
    ),
  [LGames.TUPIANLIANXIAN]: ({ items }) =>
    (items as PictureLinkItem[]).every(
      ({ choose }) => choose.length === 4 && distinct(choose.map(([word]) => word)),
    ),
  [LGames.PYPRACTICE]: ({ items, interferenceItems }, letter) =>
    interferenceItems!.every(({ id }) => id !== letter) &&
    (items as PracticeItem[]).every(({ text, py, ind }) => {
      // An `ind` of 0 marks a blank. For A, a word like "apple" gives `py` ["a", "pple"] and `ind`
      // [0, 1]: one blank, at the start, and the parts still join to the word.
      const blanks = py.filter((_, i) => ind[i] === 0);
      return (
        py.join("") === text && ind[0] === 0 && blanks.length <= 2 && blanks.every((part) => part === letter)
      );
    }),
  [LGames.LINE]: ({ items, left, right }) =>
    distinct((items as LineItem[]).map(({ text }) => text)) &&
    new Set(left!.map(({ text }) => text)).size > 1 &&
    (items as LineItem[]).every(({ id, text }) => {
      // The two halves of a word share its id; one that had lost its partner would throw here.
      const half = (halves: LineItem[]) => halves.find((card) => card.id === id)!.text;
      return half(left!) + half(right!) === text;
    }),
};

describe("the letters tables", () => {
  it.each([
    ["zm", zm],
    ["zmVireo", zmVireo],
  ])("%s gives every game what it needs", (_, table) => {
    for (const [id, rule] of Object.entries(rules)) {
      for (const [chapID, game] of gamesOf(table, Number(id) as GameId)) {
        const letter = chapID.split("_")[1]!.toLowerCase();
        expect(rule(game, letter), `${chapID}: ${JSON.stringify(game)}`).toBe(true);
      }
    }
  });

  it.each([
    ["zm", zm, []],
    ["zmVireo", zmVireo, ["zmVireo_test1"]],
  ])("%s leads from A through all units", (_, table, aside) => {
    const ahead = new Map(table.map((lesson) => [lesson.lessonID, lesson]));
    let last = "";
    // Each lesson leaves the map once reached, so a link back ends the walk instead of looping.
    // What remains was never reached, as with the first Vireo test, which E passes by on its way
    // to F.
    for (let at = table[0]; at; at = ahead.get(at.unLockNextLesson)) {
      last = at.lessonID;
      ahead.delete(last);
    }
    expect(last).toMatch(/_test5$/);
    expect([...ahead.keys()]).toEqual(aside);
  });

  it("let the child spell so many words of each letter from A to K", () => {
    const letters = gamesOf(zmVireo, LGames.SPELL).map(([chapID]) => chapID.split("_")[1]);
    // One letter for each spelling game, so BBB means three words under B. The pattern is open at
    // the end: what follows the first L is free.
    expect(letters.join("")).toMatch(/^AABBBCCCDDDEEFFFGGHHHIJKKKL/);
  });

  it("begin to join words with two of the letter's own, where it has them", () => {
    for (const { words, small, capital } of alphabet) {
      const [game] = zm
        .find(({ lessonID }) => lessonID === `zm_${capital}`)!
        .chaps.flatMap(({ games }) => games)
        .filter(({ gameID }) => gameID === LGames.LINE);
      // A left card equal to the small letter comes from one of the letter's own words. A letter
      // with a single word can show just one, hence the minimum.
      const own = game!.left!.filter(({ text }) => text === small);
      expect([capital, own.length]).toEqual([capital, Math.min(2, words.length)]);
    }
  });

  it("have no chapter without a game, and no chapter twice", () => {
    const chaps = [...zm, ...zmVireo].flatMap((lesson) => lesson.chaps);
    expect(chaps.filter(({ games }) => games.length === 0)).toEqual([]);
    expect(distinct(chaps.map(({ chapID }) => chapID))).toBe(true);
  });
});

it("teaches words that begin with their letter, each once, with a meaning that fits its three boxes", () => {
  const words = alphabet.flatMap((letter) =>
    letter.words.map((entry) => ({ ...entry, small: letter.small })),
  );
  expect(words.filter(({ word, small }) => !word.startsWith(small))).toEqual([]);
  // The `u` flag is needed for the script class, and makes a rare character outside the basic
  // plane count as one.
  expect(words.filter(({ meaning }) => !/^[\p{Script=Han}A-Z]{1,3}$/u.test(meaning))).toEqual([]);
  expect(distinct(words.map(({ word }) => word))).toBe(true);
  expect(distinct(words.map(({ meaning }) => meaning))).toBe(true);
});

it("differs from the dictionary's readings in tones only", () => {
  // NFD parts a vowel from its marks, which are then dropped: "píng" becomes "ping".
  const plain = (text: string) => text.normalize("NFD").replace(/\p{M}/gu, "");
  for (const [text, reading] of Object.entries(readings)) {
    expect(plain(reading)).toBe(pinyin(text, { toneType: "none" }));
  }
});
