/*
 * Gives each English letter as a list of pen strokes, each a run of points. Capitals are laid out
 * from 0 at the top to 180 and then shifted up by 80, so that they end at 100, where small letters
 * such as "n" stand. They join the pinyin letters under their own upper-case keys, while "v",
 * there a ü, is replaced by two slanted strokes because the later entry wins.
 */
import { arc, joined, type Line, letterLines, line } from "./lines";

const stem = line(0, 0, 0, 180);
/** Between two heights of a stem, to the right. */
const bowl = (top: number, bottom: number, width: number): Line => {
  // Half the height, so that the arc meets both heights exactly, and `width` is how far right it
  // reaches: `bowl(0, 84, 92)` has radius 42 and its centre at (50, 42), so it ends at 92.
  const radius = (bottom - top) / 2;
  return joined(line(0, top), arc(width - radius, top + radius, radius, radius, -90, 90), line(0, bottom));
};
/**
 * Left half from the top down, then right half from the bottom up, so neither stroke ends where it
 * began.
 */
const ring = [arc(84, 90, 84, 90, -90, -270), arc(84, 90, 84, 90, 90, -90)];

const capitals: Record<string, Line[]> = {
  A: [line(64, 0, 0, 180), line(64, 0, 128, 180), line(24, 116, 104, 116)],
  B: [stem, bowl(0, 84, 92), bowl(84, 180, 104)],
  C: [arc(84, 90, 84, 90, -48, -312)],
  D: [stem, joined(line(0, 0), arc(30, 90, 92, 90, -90, 90), line(0, 180))],
  E: [stem, line(0, 0, 100, 0), line(0, 88, 86, 88), line(0, 180, 100, 180)],
  F: [stem, line(0, 0, 100, 0), line(0, 88, 86, 88)],
  G: [arc(84, 90, 84, 90, -48, -322), line(92, 98, 158, 98, 158, 152)],
  H: [stem, line(116, 0, 116, 180), line(0, 90, 116, 90)],
  I: [line(0, 0, 84, 0), line(42, 0, 42, 180), line(0, 180, 84, 180)],
  J: [joined(line(74, 0), arc(38, 144, 36, 36, 0, 160))],
  K: [stem, line(100, 0, 0, 104), line(34, 72, 106, 180)],
  L: [stem, line(0, 180, 96, 180)],
  M: [stem, line(0, 0, 74, 130), line(74, 130, 148, 0), line(148, 0, 148, 180)],
  N: [stem, line(0, 0, 116, 180), line(116, 180, 116, 0)],
  O: ring,
  P: [stem, bowl(0, 96, 104)],
  Q: [...ring, line(100, 124, 172, 190)],
  R: [stem, bowl(0, 92, 100), line(44, 92, 106, 180)],
  S: [joined(arc(52, 46, 48, 46, -30, -270), arc(52, 136, 54, 44, -90, 150))],
  T: [line(0, 0, 120, 0), line(60, 0, 60, 180)],
  U: [joined(line(0, 0), arc(58, 122, 58, 58, 180, 90)), joined(arc(58, 122, 58, 58, 90, 0), line(116, 0))],
  V: [line(0, 0, 62, 180), line(62, 180, 124, 0)],
  W: [line(0, 0, 44, 180), line(44, 180, 88, 20), line(88, 20, 132, 180), line(132, 180, 176, 0)],
  X: [line(0, 0, 116, 180), line(116, 0, 0, 180)],
  Y: [line(0, 0, 60, 90), line(120, 0, 60, 90), line(60, 90, 60, 180)],
  Z: [line(0, 0, 112, 0), line(112, 0, 0, 180), line(0, 180, 116, 180)],
};

/** Capitals are drawn from 0 down, and stand on the line of the small letters. */
const raised = (part: Line): Line => part.map(([x, y]) => [x, y - 80]);

/** The parts of the letters in the order of writing. */
export const englishLines: Record<string, Line[]> = {
  ...letterLines,
  v: [line(0, 0, 42, 100), line(42, 100, 84, 0)],
  ...Object.fromEntries(Object.entries(capitals).map(([letter, parts]) => [letter, parts.map(raised)])),
};
