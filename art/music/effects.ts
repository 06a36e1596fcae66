/*
 * Short sound effects written as text scores and looked up by name. Each instrument has a line of
 * marks separated by spaces, one mark for each `step` in milliseconds. The lines of an effect run
 * side by side from its start, and one may be shorter than another. A pair such as ["x", -10] adds
 * a level, which sets that line below those written as plain strings. In `xuli`, 16 marks of 62.5
 * ms fill its `seconds` of 1 exactly, so these three values have to change together.
 */
import type { Effect } from "#tools/music/arrange";

/**
 * Also the sound of `chuanghuOpen`, so an edit here changes both. The tap falls at 0 with the
 * slide from g4 to c5; e5 follows at 120 ms and g5 at 180.
 */
const windowOpen: Effect = { step: 60, lines: { woodblock: ["x . .", -8], marimba: "g4>c5 - e5 g5" } };
/**
 * Shared with `menOpen`. The first low tap falls together with g4, the second at 60 ms while the
 * marimba pauses; b4 follows at 120 ms and d5 at 180.
 */
const doorOpen: Effect = { step: 60, lines: { lowWoodblock: ["x x . .", -6], marimba: "g4 . b4 d5" } };

/** The voices speak over these, so they are short, soft and never shrill. */
export const effects: Record<string, Effect> = {
  // Touching
  click: { step: 30, lines: { marimba: "g5", woodblock: ["x", -10] } },
  touch: { step: 45, lines: { marimba: "c5 g5" } },

  // Right, wrong, done
  buling: { step: 70, lines: { glockenspiel: "g5 c6 e6", vibraphone: ["g4+c5+e5 - -", -8] } },
  coin: { step: 70, lines: { glockenspiel: "b5 e6 - - -" } },
  fail: { step: 150, lines: { marimba: "a4 f4 -", ocarina: ["a4>g4 f4>e4 -", -10] } },
  goodjob: { step: 90, lines: { marimba: "c5 e5 g5 c6 - -", glockenspiel: [". . . e6 - -", -8] } },
  win: {
    step: 120,
    lines: {
      marimba: "c5 c5 e5 g5 . e5 g5 c6 - - - -",
      glockenspiel: ["g5 . . e6 . . . g6 - - - -", -9],
      pizzicato: ["c4+g4 . . . b3+g4 . . c4+e4+g4 - - - -", -6],
    },
  },
  lose: {
    step: 170,
    lines: { marimba: "g5 - e5 - d5 - c5 - -", vibraphone: ["c4+g4 - - - b3+g4 - c4+e4 - -", -8] },
  },

  // Flying and falling
  throw: { step: 40, lines: { breath: "c4>c6 - - - -", ocarina: ["c5>g5 - - - -", -6] } },
  jump: { step: 30, lines: { ocarina: "c5>c6 - - - -", marimba: ["g4 -", -6] } },
  drop: { step: 30, lines: { ocarina: "g5>c5 - -", marimba: [". . . g4 -", -2] } },
  fall: { step: 45, lines: { marimba: "c6 g5 e5 c5 g4", tom: [". . . . c4 -", -6] } },
  biu: { step: 40, lines: { ocarina: "c6>c5 - - - -" } },
  shejian: { step: 40, lines: { pizzicato: "c4 - -", breath: [". g4>g5 - - - -", -4] } },
  shoot: { step: 40, lines: { woodblock: ["x", -4], ocarina: "g5>g4 - -" } },
  shoot_daodan: { step: 60, lines: { ocarina: "g5>c4 - - - - - - -", breath: ["c5>c4 - - - - - - -", -6] } },
  xuli: { step: 62.5, seconds: 1, lines: { marimba: "c4 e4 g4 c5 e4 g4 c5 e5 c4 e4 g4 c5 e4 g4 c5 e5" } },
  bomb: { step: 45, lines: { tom: "g4>c4 - - - c4 -", breath: ["c5>c4 - - - - -", -2] } },

  // Going away
  paopaoposui: { step: 20, lines: { ocarina: "g4>g6 - -", woodblock: [". . . x", -6] } },
  xiaoshi: { step: 50, lines: { musicBox: "c6 e6 g6 c7 - -" } },
  clear_clear: { step: 60, lines: { marimba: "e5 g5 c6", glockenspiel: [". . . e6 - -", -5] } },
  link_line: { step: 50, lines: { marimba: "c5 d5 e5 g5 a5" } },
  link_clear: { step: 60, lines: { vibraphone: "g5 c6 - -", glockenspiel: [". . g6 - -", -8] } },
  jiguyinxiao: { step: 90, lines: { tom: "c5 g4 -", tambourine: ["x", -12] } },

  // What hides something opens
  windowOpen,
  chuanghuOpen: windowOpen,
  doorOpen,
  menOpen: doorOpen,
  boxOpen: { step: 60, lines: { lowWoodblock: ["x", -6], marimba: ". c5 g5 c6" } },
  cupOpen: { step: 60, lines: { vibraphone: "e5>g5 - c6 -" } },
  huaOpen: { step: 70, lines: { kalimba: "c5 e5 g5 b5 d6 - -" } },
  huashengOpen: { step: 50, lines: { woodblock: ["x . x", -4], marimba: ". . . e5 g5" } },
  huluOpen: { step: 60, lines: { ocarina: ["c5>e5 - -", -3], marimba: ". . . g5 c6" } },
  shanziOpen: {
    step: 28,
    lines: { woodblock: ["x x x x x x x x", -10], kalimba: "c5 d5 e5 g5 a5 c6 d6 e6 - -" },
  },
};
