/*
 * Checks that each logo's SVG holds, as text between two tags, the part of its spoken greeting
 * before the first “，”.
 */
import { expect, test } from "vitest";
import { spoken } from "../voices/teacher";
import { courseLogos } from "./lessons";

test("the launch screen shows the name that it says, in both editions", () => {
  const greetings = Object.entries(spoken).filter(([voice]) => `logo${voice.slice(5)}` in courseLogos);
  // Without this count, renamed keys that match nothing would let the loop pass without a check.
  expect(greetings).toHaveLength(11);
  for (const [voice, text] of greetings) {
    const logo = courseLogos[`logo${voice.slice(5)}`]!;
    // The voice is compared too, so that a failure names it.
    expect([voice, logo.svg]).toEqual([voice, expect.stringContaining(`>${text.split("，")[0]}<`)]);
  }
});
