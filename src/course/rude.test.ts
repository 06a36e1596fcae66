/*
 * Searches the loaded games and tests for rude words that could come about by chance. Each game
 * record is turned into rows of cards, which may lie in any order, and into texts that the child
 * can join; canBeRude judges the rows and isRude the texts. Words that are spelled from tiles are
 * left out there and tried separately, by shuffling them with shuffleRow under many seeds.
 */
import { expect, test } from "vitest";
import { topicWords } from "#english/words";
import { chance, seeded } from "#platform/chance";
import { allCourses, books } from "./books";
import type { PracticeItem } from "./items";
import { LessonManager } from "./LessonManager";
import { LGames } from "./LGames";
import type { GameRecord, Question, WordItem } from "./records";
import { canBeRude, isRude, shuffleRow } from "./rude";
import { alphabet } from "./tables/alphabet";

await LessonManager.load(...allCourses);

/** What can be read on cards; the others show a picture, which for "a_3" and "A-b" is that of a letter. */
const readOn = (items: WordItem[]) =>
  items.filter(({ type, img }) => type > 0 || /-b_png$/.test(img)).flatMap(({ id }) => id || []);
/**
 * "a_3" becomes "a" and "A-b" becomes "A"; any other text stays as it is.
 */
const letterOf = (picture: string) => picture.replace(/^(.)(_\d|-b)$/, "$1");

const gapsOf = (items: object[]) => (items as PracticeItem[]).filter(({ py }) => Array.isArray(py));

/** The cards that a game lays out in any order; only the tiles of a word are shuffled with care. */
function rowsOf({ gameID, items = [], interferenceItems = [] }: GameRecord): string[][] {
  if (gameID === LGames.SPELL) return [];
  const questions = items as { lables?: string[]; imgs?: string[]; zi?: string[] | string }[];
  // A question may hold its choices under any of three names; a zi that is a single text is no row
  // and drops out.
  const asked = questions.map(({ lables, imgs, zi }) => lables ?? imgs ?? zi).filter(Array.isArray);
  const others = readOn(interferenceItems);
  // Parts whose ind is set already stand in the word, so only the missing ones lie among the
  // choices. canBeRude uses each card once: the distractors come twice so that "a" and "s" can
  // also make "ass".
  const choices = gapsOf(questions).map(({ py, ind }) => [
    ...py.filter((_, i) => !ind[i]),
    ...others,
    ...others,
  ]);
  const cards = [...readOn(items as WordItem[]), ...others];
  // Many games show a card again and again.
  return [...asked.map((row) => row.map(letterOf)), ...choices, [...cards, ...cards]];
}

/** What the child can put together, right or wrong, and what stands there before. */
function joinsOf({ items = [], interferenceItems = [], left = [], right = [] }: GameRecord): string[] {
  // The empty choice stands for a gap not yet filled, as the parts around it may already read
  // badly. One choice goes into every gap of the word at once.
  return [
    ...left.flatMap((one) => right.flatMap((other) => [one.text + other.text, other.text])),
    ...gapsOf(items as object[]).flatMap(({ py, ind }) =>
      ["", ...readOn(interferenceItems)].map((choice) =>
        py.map((part, i) => (ind[i] ? part : choice)).join(""),
      ),
    ),
  ];
}

/**
 * Spaces go first, so that a word running across two syllables is found too.
 */
const filled = ({ question = "", choose }: Question) =>
  ["", ...choose].map((choice) => question.replaceAll(" ", "").replace(/_+/, String(choice)));

test("no game and no test can make a rude word", async () => {
  const games = [...LessonManager.allGames()].flatMap(({ chap, record }) => [
    ...rowsOf(record)
      .filter(canBeRude)
      .map((row) => `${chap.chapID}: ${row}`),
    ...joinsOf(record)
      .filter(isRude)
      .map((text) => `${chap.chapID}: ${text}`),
  ]);
  const shelf = await Promise.all(allCourses.map((course) => books[course]()));
  const questions = shelf.flatMap(({ book: { unitTest = {}, classTest = [] } }) => [
    ...Object.values(unitTest).flat(),
    ...classTest,
  ]);
  const tests = questions.filter((one) => canBeRude(one.choose.map(String)) || filled(one).some(isRude));
  // Comparing with an empty list makes a failure print the chapters and questions at fault.
  expect([...games, ...tests]).toEqual([]);
});

test("the tiles of no word that is spelled lie as a rude one", () => {
  const spelled = [
    ...alphabet.flatMap(({ words }) => words.map(({ word }) => word)),
    ...Object.values(topicWords).flat(2),
  ];
  const rows = new Set<string>();
  // Fixed seeds give the same hundred shuffles on each run, so a failure can be repeated.
  for (let seed = 1; seed <= 100; seed++) {
    chance.random = seeded(seed);
    for (const word of spelled) rows.add(shuffleRow([...word], (letter) => letter).join(""));
  }
  // The list is written out here because shuffleRow itself stops on isRude; asking isRude again
  // would prove nothing.
  expect([...rows].filter((row) => /rape|ass|fart|neger|negro|mong|shit|coon/.test(row))).toEqual([]);
});
