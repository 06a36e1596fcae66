import { type Instrument, type InstrumentName, instruments } from "./instruments";
import { chordPitch, type Note, pitch, readLine } from "./line";
import type { TimedNote } from "./midi";

/** A melody of some bars and the chords under it, one a bar. */
export interface Section {
  chords: string;
  melody: string;
}

/** A loop for the background. */
export interface Tune {
  seconds: number;
  /** Steps in a bar, two to a beat. */
  bar: number;
  sections: Record<string, Section>;
  /** The order of the sections, each with its leading instrument and perhaps one that doubles it an octave above. */
  form: [section: string, lead: InstrumentName, above?: InstrumentName][];
  band: Band;
}

/** For each bar what an instrument plays, in degrees of the chord (any word for a drum), and how loud, in dB. */
export type Band = Partial<Record<InstrumentName, [pattern: string, level: number]>>;

/** What instruments play together, each with its loudness in dB where it isn't 0. */
type Lines = Partial<Record<InstrumentName, string | [line: string, level: number]>>;

/** A short sound; a step lasts so many milliseconds. */
export interface Effect {
  step: number;
  lines: Lines;
  /** Seconds, where the effect is made to be played in a loop. */
  seconds?: number;
}

/** Music with a beginning and an end, put together from what sounds at these seconds. */
export interface Song {
  seconds: number;
  step: number;
  played: { at: number[]; lines: Lines }[];
}

/** What one instrument plays; its loudness in dB against the leading one. */
export interface Part {
  instrument: Instrument;
  notes: TimedNote[];
  level: number;
}

const DOUBLING_LEVEL = -12;

export function arrangeTune({ seconds, bar, sections, form, band }: Tune): Part[] {
  const played = form.map(([name, lead, above]) => {
    const section = sections[name]!;
    const chords = section.chords.split(" ");
    if (section.melody.split("|").length !== chords.length) throw new Error(`"${name}" needs a chord a bar`);
    return { chords, notes: readLine(section.melody, pitch, bar), lead, above };
  });
  const chords = played.flatMap((section) => section.chords);
  const step = (seconds * 1000) / (chords.length * bar);

  const lines = new Map<string, { name: InstrumentName; level: number; notes: Note[] }>();
  const add = (name: InstrumentName, level: number, notes: Note[], start = 0, above = 0) => {
    const line = lines.get(name + level) ?? { name, level, notes: [] };
    lines.set(name + level, line);
    for (const note of notes) line.notes.push({ ...note, at: start + note.at, pitch: note.pitch + above });
  };
  let start = 0;
  for (const { chords, notes, lead, above } of played) {
    add(lead, 0, notes, start);
    if (above) add(above, DOUBLING_LEVEL, notes, start, 12);
    start += chords.length * bar;
  }
  for (const [name, [pattern, level]] of Object.entries(band) as [InstrumentName, [string, number]][]) {
    const { drum, low = 0 }: Instrument = instruments[name];
    const pitchOf = (degree: string, at: number) =>
      drum ?? chordPitch(chords[Math.floor(at / bar)]!, degree, low);
    add(name, level, readLine(chords.map(() => pattern).join("|"), pitchOf, bar));
  }
  return [...lines.values()].map(({ name, notes, level }) => part(name, notes, step, level, bar));
}

export function arrangeLines(step: number, lines: Lines): Part[] {
  return (Object.entries(lines) as [InstrumentName, string | [string, number]][]).map(([name, line]) => {
    const { drum }: Instrument = instruments[name];
    const [text, level] = typeof line === "string" ? [line, 0] : line;
    return part(name, readLine(text, drum ? () => drum : pitch), step, level);
  });
}

function part(name: InstrumentName, notes: Note[], step: number, level: number, bar = 8): Part {
  return {
    instrument: instruments[name],
    level,
    notes: notes.map(({ at, length, ...note }) => ({
      ...note,
      at: at * step,
      length: length * step,
      force: at % bar === 0 ? 96 : at % 2 === 0 ? 86 : 76,
    })),
  };
}
