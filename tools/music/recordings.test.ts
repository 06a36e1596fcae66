/*
 * Arranges each score afresh and compares the stored recordings with it by file size alone,
 * without decoding them.
 */
import { statSync } from "node:fs";
import { expect, test } from "vitest";
import { effects } from "#art/music/effects";
import { songs } from "#art/music/songs";
import { tunes } from "#art/music/tunes";
import { arrangeLines, arrangeTune } from "./arrange";
import { LOOP_SURPLUS, MUSIC_KBPS } from "./sound";

const size = (name: string) =>
  statSync(new URL(`../../resource/assets/allSound/${name}.mp3`, import.meta.url)).size;

/**
 * Holds for a constant bit rate: bytes times 8, divided by bits a second.
 */
const lasts = (name: string) => (size(name) * 8) / (MUSIC_KBPS * 1000);

test.each(Object.entries(tunes))("%s can be played and its recording is as long", (name, tune) => {
  expect(arrangeTune(tune).length).toBeGreaterThan(1);
  // Precision 0 allows a difference of less than half a second.
  expect(lasts(name)).toBeCloseTo(tune.seconds + LOOP_SURPLUS, 0);
});

test.each(Object.entries(songs))("%s can be played and its recording is as long", (name, song) => {
  for (const { lines } of song.played) expect(arrangeLines(song.step, lines)).not.toHaveLength(0);
  expect(lasts(name)).toBeCloseTo(song.seconds, 0);
});

// Effects are encoded at a rate of their own, so lasts doesn't apply to them.
test.each(Object.entries(effects))("%s can be played and is recorded", (name, effect) => {
  expect(arrangeLines(effect.step, effect.lines)).not.toHaveLength(0);
  expect(size(name)).toBeGreaterThan(1000);
});
