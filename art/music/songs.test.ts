/*
 * Holds the songs to the pages that show their words: a syllable must appear at the very
 * millisecond at which a melody note starts.
 */
import { expect, test } from "vitest";
import { fruitSong } from "#english/games/boards/fruitSong";
import { alphabetSong } from "#english/letters/alphabetSong";
import { syllablesOf } from "#english/pieces/songLine";
import { arrangeLines } from "#tools/music/arrange";
import { songs } from "./songs";

/**
 * Lines count from the start of their verse, notes from the start of the song.
 */
const verses = alphabetSong.verses.flatMap((start) =>
  alphabetSong.lines.map((line) => ({ ...line, at: start + line.at })),
);

test.each([
  ["Apples and Bananas", fruitSong.lines],
  ["abcsong", verses],
])("%s has a note of its melody for each syllable that is shown", (name, lines) => {
  const { step, played } = songs[name]!;
  const notes = played.flatMap(({ at, lines }) => {
    // Only lines without a level of their own are melody; accompaniment has a negative one.
    const melody = arrangeLines(step, lines).filter(({ level }) => level === 0);
    return at.flatMap((start) => melody.flatMap(({ notes }) => notes.map((note) => start * 1000 + note.at)));
  });
  for (const { at, text, beats } of lines) {
    const syllables = syllablesOf(text);
    expect(syllables, text).toHaveLength(beats.length);
    // The "and" before Z is slipped in between two notes.
    const offBeat = syllables.filter((_, i) => !notes.includes(at + beats[i]!));
    // Exactly one syllable may miss the notes, and only in a line ending in Z.
    expect(offBeat, text).toEqual(text.endsWith("Z") ? ["and  "] : []);
  }
});
