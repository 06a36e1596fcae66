/*
 * Builds a single-track file in memory: events are gathered at absolute times, sorted, and then
 * written with the time since the one before.
 */
import type { Instrument } from "./instruments";

export interface TimedNote {
  pitch: number;
  slideTo?: number;
  /** Milliseconds. */
  at: number;
  length: number;
  /** 1 to 127. */
  force: number;
}

/** Semitones that a slide can span. */
const BEND_RANGE = 24;
/** Milliseconds for the last note to die away. */
const RING = 3000;
/**
 * Channels count from 0 here, so this is General MIDI's channel 10.
 */
const DRUM_CHANNEL = 9;

/** A MIDI file with one instrument, in which a tick is a millisecond. */
export function midiFile({ program, drum }: Instrument, notes: TimedNote[]): Uint8Array {
  const channel = drum === undefined ? 0 : DRUM_CHANNEL;
  const events: [tick: number, bytes: number[]][] = [];
  const bend = (tick: number, semitones: number) => {
    // 14 bits around the middle 8192, low seven first: 24 semitones up give 16383, 24 down give 1.
    const value = Math.round(8192 + (8191 * semitones) / BEND_RANGE);
    events.push([tick, [0xe0 | channel, value & 127, value >> 7]]);
  };
  if (program !== undefined) events.push([0, [0xc0 | channel, program]]);
  // Controllers 101 and 100 select the bend range and 6 sets it, so their order matters.
  for (const [control, value] of [
    [101, 0],
    [100, 0],
    [6, BEND_RANGE],
  ] as const) {
    events.push([0, [0xb0 | channel, control, value]]);
  }
  for (const note of notes) {
    const key = drum ?? note.pitch;
    const end = note.at + note.length;
    const rise = (note.slideTo ?? note.pitch) - note.pitch;
    // A note without a slide still gets one bend of 0, which undoes the slide before it.
    for (let t = 0; t <= (rise ? note.length : 0); t += 5) bend(note.at + t, (rise * t) / note.length);
    // Ending a tick early releases the key before it is struck again.
    events.push([note.at, [0x90 | channel, key, note.force]], [end - 1, [0x80 | channel, key, 0]]);
  }
  events.push([Math.max(...notes.map((note) => note.at + note.length)) + RING, [0xff, 0x2f, 0]]);
  // The sort is stable, so at equal times the setup stays ahead of the bend, and the bend ahead of
  // its note.
  events.sort(([a], [b]) => a - b);

  let last = 0;
  const track = events.flatMap(([at, bytes]) => {
    // Rounding the absolute time keeps errors from adding up.
    const tick = Math.round(at);
    const delta = variableLength(tick - last);
    last = tick;
    return [...delta, ...bytes];
  });
  // A beat of 1,000,000 microseconds, divided into the header's 1000 ticks.
  const tempo = [0, 0xff, 0x51, 3, 0x0f, 0x42, 0x40];
  return Uint8Array.from([
    ...text("MThd"),
    ...[0, 0, 0, 6, 0, 0, 0, 1, 1000 >> 8, 1000 & 255],
    ...text("MTrk"),
    ...[24, 16, 8, 0].map((shift) => ((tempo.length + track.length) >> shift) & 255),
    ...tempo,
    ...track,
  ]);
}

/**
 * Seven bits a byte, the top bit set on all but the last: 200 becomes 0x81 0x48.
 */
function variableLength(value: number): number[] {
  const bytes = [value & 127];
  for (let rest = value >> 7; rest; rest >>= 7) bytes.unshift((rest & 127) | 128);
  return bytes;
}

const text = (word: string) => [...word].map((letter) => letter.charCodeAt(0));
