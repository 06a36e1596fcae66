/*
 * Scores of the songs, as blocks of lines that start at each second listed in `at`. A note such as
 * c5:5 lasts 5 steps, which is 500 ms at a step of 100. Blocks with a melody must end before the
 * next one begins: the first of `abcsong` has 240 steps, so the verse from 25 ends at 49 and the
 * flute can enter at 49.5. Moving a melody note or a start also moves it away from the syllable
 * shown with it.
 */
import type { Song } from "#tools/music/arrange";

/**
 * Four bars of 6 steps make 24, or 6 seconds at a step of 250, which is why many starts lie 6
 * apart. The bar signs take no time.
 */
const question = "g5:2 g5:2 e5:2 | c5:2 e5:2 g5:2 | a5:2 g5:2 f5:2 | e5:4 .:2";
/**
 * Opens like the question but closes on c5 instead of e5. It has the same 24 steps, so one
 * accompaniment fits under both.
 */
const answer = "g5:2 g5:2 e5:2 | c5:2 e5:2 g5:2 | f5:2 e5:2 d5:2 | c5:4 .:2";

/** Songs to sing along with: the pages that play them show letters and pictures at fixed moments. */
export const songs: Record<string, Song> = {
  // One letter a note, in the rhythm in which the page shows them
  abcsong: {
    seconds: 98,
    step: 100,
    played: [
      {
        at: [0, 25, 67],
        lines: {
          marimba: `
            c5:5 c5:5 g5:5 g5:5 a5:5 a5:5 g5:12
            f5:3 f5:5 e5:5 e5:4 d5:4 d5:4 d5:4 d5:4 c5:7
            g5:5 g5:5 f5:10 e5:5 e5:6 d5:7
            g5:10 f5:15 e5:10 d5:5
            c5:5 c5:5 g5:5 g5:5 a5:5 a5:5 g5:10
            f5:5 f5:5 e5:5 e5:5 d5:5 d5:5 c5:10`,
          pizzicato: [
            `
            c4+e4:10 c4+e4:10 c4+f4:10 c4+e4:12
            c4+f4:8 c4+e4:9 b3+g4:8 b3+g4:8 c4+e4:7
            c4+e4:10 c4+f4:10 c4+e4:11 b3+g4:7
            c4+e4:10 c4+f4:15 c4+e4:10 b3+g4:5
            c4+e4:10 c4+e4:10 c4+f4:10 c4+e4:10
            c4+f4:10 c4+e4:10 b3+g4:10 c4+e4:10`,
            -8,
          ],
        },
      },
      {
        at: [49.5],
        lines: {
          flute: `
            c5:5 c5:5 g5:5 g5:5 a5:5 a5:5 g5:10
            f5:5 f5:5 e5:5 e5:5 d5:5 d5:5 c5:10
            g5:5 g5:5 f5:5 f5:5 e5:5 e5:5 d5:10
            g5:5 a5:5 g5:5 f5:5 e5:5 d5:5 c5:10`,
          pizzicato: [
            `
            c4+e4:10 c4+e4:10 c4+f4:10 c4+e4:10
            c4+f4:10 c4+e4:10 b3+g4:10 c4+e4:10
            c4+e4:10 b3+f4:10 c4+e4:10 b3+g4:10
            c4+e4:10 b3+f4:10 b3+g4:10 c4+e4:10`,
            -8,
          ],
        },
      },
      { at: [91.5], lines: { vibraphone: ["c4+e4+g4:10 c4+f4+a4:10 b3+f4+g4:10 c4+e4+c5:25", -4] } },
    ],
  },

  // Three singers take turns: a question, an answer, and each line twice
  "Apples and Bananas": {
    seconds: 104,
    step: 250,
    played: [
      { at: [0.5], lines: { marimba: "c4:2 e4:2 g4:2 c5:2 g4:2 e4:2 f4:2 a4:2 b4:2" } },
      { at: [5, 35], lines: { flute: question } },
      { at: [11, 78], lines: { recorder: question } },
      { at: [17, 41], lines: { vibraphone: question } },
      { at: [47, 71], lines: { marimba: question } },
      { at: [29, 53], lines: { recorder: answer } },
      { at: [60, 84], lines: { vibraphone: answer } },
      { at: [23, 90], lines: { marimba: answer } },
      {
        at: [5, 11, 17, 23, 29, 35, 41, 47, 53, 60, 71, 78, 84, 90],
        lines: {
          bass: ["c3:6 g3:6 f3:4 g3:2 c3:6", -8],
          pizzicato: [".:2 e4+g4:2 e4+g4:2 .:2 e4+g4:2 e4+g4:2 .:2 f4+a4:2 f4+b4:2 .:2 e4+g4:2 e4+g4:2", -10],
        },
      },
      { at: [66], lines: { glockenspiel: ["c6:2 e6:2 g6:2 e6:2 f6:2 d6:2 g5:6", -4] } },
      { at: [96], lines: { marimba: "a5:2 g5:2 f5:2 | e5:2 f5:2 d5:2 | c5+e5:6 | g5+c6:6" } },
    ],
  },
};
