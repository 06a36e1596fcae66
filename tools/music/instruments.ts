import { pitch } from "./line";

/** A sound of the General MIDI set: a program, or a key of its drum kit. */
export interface Instrument {
  program?: number;
  drum?: number;
  /** Lowest note when it accompanies. */
  low?: number;
}

/** One small family, so that everything the app plays belongs together. */
export const instruments = {
  marimba: { program: 12, low: pitch("g3") },
  glockenspiel: { program: 9, low: pitch("c6") },
  vibraphone: { program: 11, low: pitch("g3") },
  musicBox: { program: 10, low: pitch("c5") },
  kalimba: { program: 108, low: pitch("c4") },
  pizzicato: { program: 45, low: pitch("a3") },
  bass: { program: 45, low: pitch("c3") },
  strings: { program: 48, low: pitch("g3") },
  flute: { program: 73 },
  recorder: { program: 74 },
  ocarina: { program: 79 },
  tom: { program: 117 },
  breath: { program: 121 },
  shaker: { drum: 82 },
  woodblock: { drum: 76 },
  lowWoodblock: { drum: 77 },
  triangle: { drum: 81 },
  tambourine: { drum: 54 },
} satisfies Record<string, Instrument>;

export type InstrumentName = keyof typeof instruments;
