/*
 * Holds the characters ability test to what the course teaches: its choices must come from the
 * course's own characters and words, and picture questions must have a picture under the text of
 * their question.
 */
import { pinyin } from "pinyin-pro";
import { expect, it } from "vitest";
import { words as pictures } from "#art/pictures/words/characters";
import { characters } from "../tables/characterRows";
import { classCharacters } from "./classCharacters";

const taught = new Set(characters.flatMap(({ zi, words }) => [zi, ...words]));

it("asks twenty questions or more, each with one right answer among four that the course teaches", () => {
  expect(classCharacters.length).toBeGreaterThanOrEqual(20);
  for (const { question, choose, answer, type } of classCharacters) {
    expect(choose).toHaveLength(4);
    expect(choose.filter((choice) => choice === answer)).toHaveLength(1);
    expect(
      choose.filter((choice) => !taught.has(String(choice))),
      question,
    ).toEqual([]);
    // Tones are dropped first, so two choices such as 妈 and 马 would count as one sound and fail.
    const sounds = choose.map((choice) => pinyin(String(choice), { toneType: "none" }));
    expect(new Set(sounds).size, question).toBe(4);
    if (type === 1) expect(pictures, question).toHaveProperty(question!);
  }
});
