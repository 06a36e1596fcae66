/*
 * Checks that each topic word and each key of captions leads to a caption that spoken has as a
 * key.
 */
import { expect, test } from "vitest";
import { spoken } from "#art/voices/words-english";
import { captions } from "./captions";
import { topicWords } from "./words";

test("every word has a caption that can be spoken", () => {
  const words = [...Object.values(topicWords).flat(2), ...Object.keys(captions)];
  expect(words.filter((word) => !(captions[word]! in spoken))).toEqual([]);
});
