/*
 * Holds the song's timetable in milliseconds, from which the song page sets its timers.
 */
import { evenly, type SongLine } from "../pieces/songLine";

/** One verse; the first four lines are the letters. */
const lines: SongLine[] = [
  { at: 0, text: "A  B  C  D  E  F  G", beats: evenly(7) },
  { at: 4200, text: "H  I  J  K  L  M  N  O  P", beats: [0, 300, 800, 1300, 1700, 2100, 2500, 2900, 3300] },
  { at: 8200, text: "Q  R  S  T  U  V", beats: [0, 500, 1000, 2000, 2500, 3100] },
  { at: 12_000, text: "W  X  Y  and  Z", beats: [0, 1000, 2500, 3000, 3500] },
  { at: 16_000, text: "Now I know my A B C.", beats: evenly(7) },
  { at: 20_000, text: "Next time won't you sing with me?", beats: evenly(7) },
];

/**
 * Beats count from their line, lines from their verse: the second verse's Z falls at 25,000 +
 * 12,000 + 3,500 = 40,500.
 */
export const alphabetSong = {
  key: "abcsong_mp3",
  ms: 98_000,
  verses: [0, 25_000, 67_000],
  lines,
  letterLines: 4,
};
