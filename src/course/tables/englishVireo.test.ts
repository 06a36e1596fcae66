/*
 * Checks the built English lessons by their content: how a topic's ten words are split over two
 * games and joined again, and how an instruction reads when the topic has a noun for its pictures
 * and when it has none.
 */
import { expect, it } from "vitest";
import type { WordItem } from "../records";
import { EnglishVireoLessonConfig } from "./englishVireo";

const { enVireo } = EnglishVireoLessonConfig;

it("teaches ten words a topic, no word twice", () => {
  const words = enVireo.flatMap(({ chaps }) => {
    const [first, second] = chaps[0]!.games.map(({ items }) => (items as WordItem[]).map(({ id }) => id));
    expect([first!.length, second!.length]).toEqual([5, 5]);
    expect((chaps[2]!.games[1]!.items as WordItem[]).map(({ id }) => id)).toEqual([...first!, ...second!]);
    return [...first!, ...second!];
  });
  // Six topics of ten make 60; a word shared by two topics would lower the count.
  expect(new Set(words).size).toBe(60);
});

it.each([
  ["enVireo_professions_2", "Jobs Pairing", "找出两个相同的"],
  ["enVireo_professions_1", "Jobs Vocabulary", "移动到相应的位置"],
  ["enVireo_food_1", "Food Vocabulary", "将食物移动到相应的位置"],
  ["enVireo_fruit_3", "Fruit Blocks Game", "移动水果两个相同就能消除"],
])("%s says what to do, with or without a name for the things", (id, title, desc) => {
  const chap = enVireo.flatMap(({ chaps }) => chaps).find(({ chapID }) => chapID === id)!;
  expect([chap.chapTitle, chap.chapDesc]).toEqual([title, desc]);
});
