/** A sounding note; times in steps of its line. */
export interface Note {
  pitch: number;
  /** Where the pitch has slid to when the note ends. */
  slideTo?: number;
  at: number;
  length: number;
}

/**
 * Reads a line of music, one word a step: "c5" sounds, "-" holds, "." rests, "c5+e5" sound together, "c5>g5"
 * slides; "c5:3" lasts three steps. "|" ends a bar, which then has to have `bar` steps.
 */
export function readLine(
  line: string,
  pitchOf: (word: string, step: number) => number,
  bar?: number,
): Note[] {
  const notes: Note[] = [];
  let held: Note[] = [];
  let step = 0;
  for (const part of line.split("|")) {
    const start = step;
    for (const word of part.split(/\s+/).filter(Boolean)) {
      const [sound = "", steps = "1"] = word.split(":");
      const length = Number(steps);
      if (sound === "-") {
        for (const note of held) note.length += length;
      } else if (sound === ".") {
        held = [];
      } else {
        held = sound.split("+").map((name) => {
          const [from, to] = name.split(">").map((pitch) => pitchOf(pitch, step));
          return { pitch: from!, slideTo: to, at: step, length };
        });
        notes.push(...held);
      }
      step += length;
    }
    if (bar && step - start !== bar) {
      throw new Error(`"${part.trim()}" has ${step - start} steps, not ${bar}`);
    }
  }
  return notes;
}

const SEMITONES: Record<string, number> = { c: 0, d: 2, e: 4, f: 5, g: 7, a: 9, b: 11 };

/** "c4" is 60, "f#4" 66, "bb3" 58. */
export function pitch(name: string): number {
  const found = /^([a-g])([#b]?)(\d)$/.exec(name);
  if (!found) throw new Error(`"${name}" is no note`);
  const [, letter, sign, octave] = found;
  return 12 * (Number(octave) + 1) + SEMITONES[letter!]! + (sign === "#" ? 1 : sign === "b" ? -1 : 0);
}

/** The note of a chord that lies in the octave from `low` on: degree "1", "3" or "5" of "C", "F#m", "Bb" ... */
export function chordPitch(chord: string, degree: string, low: number): number {
  const found = /^([A-G][#b]?)(m?)$/.exec(chord);
  const interval = { "1": 0, "3": found?.[2] ? 3 : 4, "5": 7 }[degree];
  if (!found || interval === undefined) throw new Error(`"${degree}" of "${chord}" is no note`);
  const from = pitch(`${found[1]!.toLowerCase()}4`) + interval;
  return low + ((((from - low) % 12) + 12) % 12);
}
