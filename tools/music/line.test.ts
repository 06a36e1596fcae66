/*
 * Checks how readLine turns words into timed notes, and how chordPitch places a chord's degree at
 * or above a lowest note. Expected notes are written as pitch, start and length, so "62 3 1" is d4
 * at step 3 for one step.
 */
import { describe, expect, test } from "vitest";
import { chordPitch, pitch, readLine } from "./line";

describe("a line of music", () => {
  test.each([
    ["a held note, a rest", "c4 - .  d4", ["60 0 2", "62 3 1"]],
    ["notes together, held together", "c4+e4 -", ["60 0 2", "64 0 2"]],
    ["notes and rests of several steps", "c4:3 .:2 d4:1", ["60 0 3", "62 5 1"]],
    ["nothing held over a rest", "c4 . -", ["60 0 1"]],
    ["bars", "c4 - | - d4", ["60 0 3", "62 3 1"]],
  ])("%s", (_, line, notes) => {
    expect(readLine(line, pitch).map(({ pitch, at, length }) => `${pitch} ${at} ${length}`)).toEqual(notes);
  });

  test("a slide", () => {
    expect(readLine("c4>g4 -", pitch)).toEqual([{ pitch: 60, slideTo: 67, at: 0, length: 2 }]);
  });

  test("a bar of the wrong length, a word that is no note", () => {
    // The first bar fills its 4 steps, so the error has to name the second.
    expect(() => readLine("c4 - - - | c4 - -", pitch, 4)).toThrow('"c4 - -" has 3 steps');
    expect(() => readLine("h4", pitch)).toThrow('"h4"');
  });
});

// The lowest note itself counts: G in C from g3 stays g3.
test.each([
  ["C", "1", "g3", "c4"],
  ["C", "5", "g3", "g3"],
  ["Am", "3", "g3", "c4"],
  ["F#m", "3", "c4", "a4"],
  ["Bb", "3", "g3", "d4"],
])("in %s degree %s from %s on is %s", (chord, degree, low, note) => {
  expect(chordPitch(chord, degree, pitch(low))).toBe(pitch(note));
});
