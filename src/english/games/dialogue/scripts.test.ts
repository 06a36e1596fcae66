/*
 * Checks yesOrNo against questions and answers written out by hand, so that the size asked about,
 * the answer and the choice can't drift apart.
 */
import { expect, test } from "vitest";
import { yesOrNo } from "./scripts";

test.each([
  ["ocean", "whale", "Is the whale big", "Yes"],
  ["ocean", "crab", "Is the crab small", "Yes"],
  ["ocean", "shrimp", "Is the shrimp big", "No"],
  ["ocean", "shark", "Is the shark small", "No"],
  ["body_1", "ear", "Is this part of our body", "Yes"],
  ["body_1", "chicken wing", "Is this part of our body", "No"],
  ["food", "sandwich", "Do you like sandwiches", "No, I don't"],
] as const)("in %s the answer about the %s is true", (set, word, asked, answered) => {
  // At level 0 the answer's line is named without the "_1" suffix.
  const { question, answer, choice } = yesOrNo(set, word, 0);
  expect([question.text, answer.text, choice]).toEqual([
    asked,
    answered,
    /^Yes/.test(answered) ? "yes" : "no",
  ]);
});
