/** A line of a song. Times are milliseconds. */
export interface SongLine {
  at: number;
  /** With "-" between the syllables of a word. */
  text: string;
  /** When each syllable is sung, from the line's beginning. */
  beats: number[];
}

/** So many notes, two to a second. */
export const evenly = (count: number): number[] => Array.from({ length: count }, (_, i) => i * 500);

/** Each with the spaces that follow it. */
export const syllablesOf = (text: string): string[] => text.match(/[^ -]+ */g) ?? [];
