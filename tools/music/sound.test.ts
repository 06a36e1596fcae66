/*
 * Measures generated sines, whose loudness and peak can be worked out by hand, before and after
 * they are levelled, looped or trimmed.
 */
import { expect, test } from "vitest";
import { LOOP_SURPLUS, loop, loudness, peak, SAMPLE_RATE, seconds, setLoudness, trim } from "./sound";

const tone = (duration: number, level = 1) =>
  new Float32Array(seconds(duration)).map((_, i) => level * Math.sin((2 * Math.PI * 997 * i) / SAMPLE_RATE));

test("loudness is that of the standard: a full 997 Hz tone on one side has -3 LUFS", () => {
  expect(loudness(tone(3))).toBeCloseTo(-3.01, 1);
  expect(loudness(tone(3, 0.1))).toBeCloseTo(-23.01, 1);
});

test("pauses don't make a sound softer", () => {
  const paused = new Float32Array(seconds(12));
  paused.set(tone(3, 0.1));
  // Three blocks hold only the tone's last part, yet pass the gate. They pull the mean down to
  // about -23.2, so the tolerance is wide.
  expect(loudness(paused)).toBeCloseTo(-23, 0);
});

test("a loudness is reached, but not by clipping", () => {
  expect(loudness(setLoudness(tone(1, 0.01), -20))).toBeCloseTo(-20, 1);
  // To reach 0 from about -43, the peak would have to rise to about 1.41. The ceiling of -2 dB
  // wins: 10 ** (-2 / 20) is 0.794.
  expect(peak(setLoudness(tone(1, 0.01), 0))).toBeCloseTo(0.794, 2);
});

test("a loop repeats itself beyond its end, with what rang on from the last round", () => {
  const played = tone(2.3);
  const looped = loop(played, 2);
  expect(looped).toHaveLength(seconds(2 + LOOP_SURPLUS));
  for (const at of [0.1, 0.2, 0.45]) {
    expect(looped[seconds(2 + at)]).toBe(looped[seconds(at)]);
  }
  expect(looped[seconds(0.1) + 7]).toBeCloseTo(played[seconds(0.1) + 7]! + played[seconds(2.1) + 7]!);
});

test("silence around a short sound is cut", () => {
  const late = new Float32Array(seconds(2));
  late.set(tone(0.3), seconds(0.5));
  expect(trim(late).length / SAMPLE_RATE).toBeCloseTo(0.3, 2);
});
