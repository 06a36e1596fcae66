/*
 * Checks that the text shown is right English while the voice keeps the uncorrected name of its
 * recording.
 */
import { expect, test } from "vitest";
import { line, questionOf, type SentenceSet, sentenceOf, thereAre } from "./sentences";

test.each<[SentenceSet, string, string, string]>([
  ["fruit", "apple", "It's an apple", "It's an apple"],
  ["animal", "deer", "I like deer", "I like deers"],
  ["animal", "fox", "I like foxes", "I like foxs"],
  ["colors", "Orange", "It's orange", "It's Orange"],
  ["food", "cookie", "Cookies are yummy", "Cookies is yummy"],
  ["food", "potato", "Potatoes are yummy", "Potato is yummy"],
  ["food_1", "sandwich", "I like sandwiches", "I like sandwich"],
  ["food_1", "milk", "I like milk", "I like milk"],
  ["family_1", "aunt", "She is my aunt", "She is my aunt"],
  ["ocean", "crab", "The crab is small", "The crab is small"],
  ["sports_1", "ping-pong", "I play ping-pong", "I play ping-pong"],
  ["sports_1", "swimming", "I go swimming", "I play swimming"],
  ["body", "eyes", "These are my eyes", "This is my eyes"],
  ["park", "swing", "I like playing on the swing", "I like playing swing"],
])("%s says of %s: %s", (set, word, text, name) => {
  expect(sentenceOf(set, word)).toEqual({ text, mark: ".", voice: `${name}_mp3` });
});

// "Who is he" becomes "she" through the note on "mother". In the last case "_1" leaves the text
// but stays in the voice, and the comma is added to the text only.
test("questions and answers fit what they are about", () => {
  expect(questionOf("family_1", "mother")).toMatchObject({ text: "Who is she", mark: "?" });
  expect(questionOf("food", "hamburger").text).toBe("Do you like hamburgers");
  expect(thereAre("two", "peach").text).toBe("There are two peaches");
  expect(line("No I don't_1")).toEqual({ text: "No, I don't", mark: ".", voice: "No I don't_1_mp3" });
});
