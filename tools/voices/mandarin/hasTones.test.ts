/*
 * Hums melodies built from the tone contours, tracks them with pitchOf and asks hasTones about
 * right and wrong tones, so pitch tracking and tone matching are tested together.
 */
import { expect, test } from "vitest";
import { RATE } from "../audio";
import { pitchOf } from "../pitch";
import { hasTones } from "./hasTones";
import { along, contour, laid } from "./tones";

const HIGH = 280;
/**
 * Tone 5 is left out because hasTones accepts any shape for it.
 */
const TONES = [1, 2, 3, 4];

/** A hum in the given tones, whose second harmonic is louder than its first. */
function hum(tones: number[]): Float32Array {
  const melody = tones.flatMap((tone, i) => laid(contour(tone, i === tones.length - 1), i + 0.1, i + 1));
  let phase = 0;
  return Float32Array.from({ length: 0.35 * RATE * tones.length }, (_, i) => {
    // The phase is summed sample by sample, so a gliding pitch makes no jumps; a height of -12
    // semitones would give 140 Hz.
    phase += (2 * Math.PI * HIGH * 2 ** (along(melody, i / (0.35 * RATE)) / 12)) / RATE;
    return 0.2 * Math.sin(phase) + 0.3 * Math.sin(2 * phase);
  });
}

test.each(TONES)("tone %i alone is measured as itself and as no other", (tone) => {
  const pitch = pitchOf(hum([tone]), 130, 380);
  expect(TONES.filter((other) => hasTones(pitch, HIGH, [other]))).toEqual([tone]);
});

test.each([
  { said: [3, 1], other: [4, 1] },
  { said: [2, 3], other: [2, 4] },
  { said: [1, 4, 2], other: [1, 2, 2] },
])("a word in $said isn't taken for one in $other", ({ said, other }) => {
  const pitch = pitchOf(hum(said), 130, 380);
  expect([said, other].map((tones) => hasTones(pitch, HIGH, tones))).toEqual([true, false]);
});
