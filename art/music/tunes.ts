/*
 * Scores of the tunes, written as text. A band gives one bar of accompaniment, which follows the
 * chords of a section while the section's melody runs above it. `form` puts the sections in order
 * and names the instrument that leads, sometimes with a second one. `seconds` covers the whole
 * form and so sets the pace: `bgMain` has 4 entries of 4 bars with 8 steps, 128 steps in 40
 * seconds, or 312.5 ms a step. A longer form therefore needs more seconds to keep its tempo. Each
 * form ends with B, whose last chord is the one that opens A, so the end leads back to the start.
 */
import type { Band, Tune } from "#tools/music/arrange";

/** How a band accompanies: degrees of each bar's chord, and the level against the melody. */
const stroll: Band = {
  bass: ["1 - . . 5 - . .", -8],
  pizzicato: [". . 3+5 . . . 3+5 .", -10],
  shaker: ["x . x x x . x x", -26],
};
/**
 * Sparse and short: no note is held, so there is air between the steps. On a G chord the bass
 * plays g and then d, while the pizzicato answers with d, b, d. At 312.5 ms a step, as in `bgm_1`,
 * the bass falls at 0 and 1250 ms and the plucked notes at 625, 1250 and 1875. The single
 * woodblock tap marks the middle of the bar, together with the second bass note. Each pattern has
 * 8 marks and fits only tunes whose `bar` is 8. Four tunes share this band, at paces from 281.25
 * to 343.75 ms a step, so a change is heard in all of them.
 */
const tiptoe: Band = {
  bass: ["1 . . . 5 . . .", -8],
  pizzicato: [". . 5 . 3 . 5 .", -9],
  woodblock: [". . . . x . . .", -24],
};
/**
 * The bass strikes four times a bar, twice as often as in `stroll`, which makes the band feel
 * quicker at the same tempo. Both tunes that use it last 36 seconds over 128 steps, so a step is
 * 281.25 ms and the bass falls every 562.5 ms. On a D chord it alternates d and a, and the marimba
 * adds f# and a on the second and fourth of those beats. The marimba also leads section C in both
 * tunes; its low level here keeps the accompaniment from covering that melody. The woodblock has
 * the rhythm of the shaker in `stroll`.
 */
const trot: Band = {
  bass: ["1 . 5 . 1 . 5 .", -8],
  marimba: [". . 3+5 . . . 3+5 .", -11],
  woodblock: ["x . x x x . x x", -24],
};
/**
 * The one band with 6 marks to a pattern, for tunes whose `bar` is 6; under a bar of 8 it would
 * leave two steps uncovered. Two marks make a beat, so the bass takes the first beat and the
 * chord's upper notes the second and third. On an F chord that is f, then a and c together, twice.
 * Both tunes that use it have 6 entries of 4 bars in 48 seconds: a bar lasts 2 seconds and a step
 * about 333 ms, which puts the pairs near 667 and 1333 ms. The triangle only marks the start of
 * the bar, at the lowest level of all the bands.
 */
const waltz: Band = {
  bass: ["1 - . . . .", -8],
  pizzicato: [". . 3+5 . 3+5 .", -10],
  triangle: ["x . . . . .", -28],
};
/**
 * The one band without percussion, and no line in it has a rest, so the sound flows on without a
 * gap. The bass holds each of its two notes for half a bar, the strings hold the whole chord, and
 * the kalimba alone moves on every step. On a D chord it plays d, f#, a, f# twice. `bgm_16` has
 * 128 steps in 48 seconds, so a step is 375 ms and the bass changes after 1.5 seconds. The strings
 * sound through the full bar with three notes at once, and their level of -15 keeps them well
 * behind the kalimba at -9.
 */
const drift: Band = {
  bass: ["1 - - - 5 - - -", -8],
  kalimba: ["1 3 5 3 1 3 5 3", -9],
  strings: ["1+3+5 - - - - - - -", -15],
};
/**
 * Slow and open, for the two tunes that use it. The bass holds its root for three steps, rests,
 * and plays the fifth on the seventh, which leads into the next chord. The vibraphone enters on
 * the third step and holds for four, so it stops just as that fifth begins and never runs into the
 * next bar. In `bgm_7` a step is 375 ms: the pair sounds from 750 to 2250 ms of a bar of 3
 * seconds. In `bgm_13` the vibraphone also leads the last section, where the level of -11 keeps
 * these held notes under the melody. Patterns need 8 marks, as both tunes have a `bar` of 8.
 */
const ponder: Band = {
  bass: ["1 - - . . . 5 .", -8],
  vibraphone: [". . 3+5 - - - . .", -11],
  shaker: ["x . . . x . . .", -27],
};

/** All in major or pentatonic keys, 80 to 107 beats a minute, and never louder at one place than at another. */
export const tunes: Record<string, Tune> = {
  // The homes
  bgMain: {
    seconds: 40,
    bar: 8,
    band: stroll,
    sections: {
      A: {
        chords: "C F C G",
        melody: "g5 - e5 g5 a5 - g5 - | a5 - c6 - a5 - f5 - | g5 - e5 - c5 - d5 e5 | d5 - - - . . g4 -",
      },
      B: {
        chords: "C F G C",
        melody: "g5 - e5 g5 a5 - g5 - | a5 - c6 - a5 - f5 - | g5 - f5 - d5 - b4 - | c5 - - - . . . .",
      },
      C: {
        chords: "Am Em F G",
        melody: "c6 - - b5 a5 - e5 - | g5 - - a5 g5 - e5 - | f5 - g5 - a5 - c6 - | b5 - a5 - g5 - - -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "flute"],
      ["B", "marimba", "glockenspiel"],
    ],
  },

  // Maths, and choosing cards
  spring_festival_2019_normal: {
    seconds: 60,
    bar: 8,
    band: stroll,
    sections: {
      A: {
        chords: "F Bb F C",
        melody: "a5 - - g5 f5 - c5 - | d5 - - f5 d5 - - - | c5 - f5 g5 a5 - g5 f5 | g5 - - - - - . .",
      },
      B: {
        chords: "F Bb C F",
        melody: "a5 - - g5 f5 - c5 - | d5 - - f5 d5 - f5 - | g5 - a5 g5 e5 - c5 - | f5 - - - - - . .",
      },
      C: {
        chords: "Dm Am Bb C",
        melody: "d5 - f5 - a5 - - - | c6 - a5 - e5 - - - | d5 - f5 g5 bb5 - a5 - | g5 - - - c5 - - -",
      },
      D: {
        chords: "Bb F Gm C",
        melody: "f5 - - d5 f5 - bb5 - | a5 - - f5 a5 - c6 - | bb5 - a5 g5 d5 - g5 - | c5 - e5 - g5 - - -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "flute"],
      ["B", "marimba", "glockenspiel"],
      ["D", "vibraphone"],
      ["B", "flute"],
    ],
  },

  // Pinyin practice
  spring_festival_2019_map: {
    seconds: 40,
    bar: 8,
    band: tiptoe,
    sections: {
      A: {
        chords: "G Em G D",
        melody: "d5 - e5 g5 a5 - g5 - | e5 - g5 e5 d5 - b4 - | b4 - d5 e5 g5 - a5 g5 | a5 - - - - - . .",
      },
      B: {
        chords: "G Em D G",
        melody: "b5 - a5 g5 a5 - g5 - | e5 - g5 e5 d5 - b4 - | a4 - b4 d5 e5 - d5 b4 | g4 - - - . . . .",
      },
      C: {
        chords: "C G Em D",
        melody: "e5 - e5 g5 a5 - e5 - | d5 - d5 e5 g5 - d5 - | b4 - e5 - g5 - b5 - | a5 - g5 - e5 - d5 -",
      },
    },
    form: [
      ["A", "flute"],
      ["B", "flute"],
      ["C", "marimba"],
      ["B", "flute", "glockenspiel"],
    ],
  },

  // Pairs
  bgm_1: {
    seconds: 40,
    bar: 8,
    band: tiptoe,
    sections: {
      A: {
        chords: "G C G D",
        melody: "d5 . b4 d5 g5 - d5 - | e5 . c5 e5 g5 - e5 - | d5 - b4 - g4 - a4 b4 | a4 - - - . . d5 -",
      },
      B: {
        chords: "G C D G",
        melody: "d5 . b4 d5 g5 - d5 - | e5 . c5 e5 g5 - e5 - | f#5 - e5 - d5 - a4 - | g4 - - - . . . .",
      },
      C: {
        chords: "Em C G D",
        melody: "g5 - g5 f#5 e5 - b4 - | e5 - e5 d5 c5 - g4 - | b4 - d5 - g5 - b5 - | a5 - - - f#5 - d5 -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "musicBox"],
      ["B", "marimba", "glockenspiel"],
    ],
  },

  // Stickers
  bgm_2: {
    seconds: 48,
    bar: 6,
    band: waltz,
    sections: {
      A: { chords: "F Bb F C", melody: "a4 - c5 - f5 - | d5 - - - f5 - | c5 - a4 - c5 - | g4 - - - - -" },
      B: { chords: "F Bb C F", melody: "a4 - c5 - f5 - | d5 - - - f5 - | e5 - d5 - c5 - | f5 - - - - -" },
      C: { chords: "Dm Bb F C", melody: "f5 - - - a5 - | bb5 - a5 - f5 - | c5 - f5 - a5 - | g5 - - - e5 -" },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "flute"],
      ["B", "vibraphone"],
      ["C", "musicBox"],
      ["B", "marimba", "glockenspiel"],
    ],
  },

  // Riding along the tones
  bgm_3: {
    seconds: 36,
    bar: 8,
    band: trot,
    sections: {
      A: {
        chords: "D G D A",
        melody: "f#5 - f#5 e5 d5 - a4 - | b4 - b4 d5 g5 - - - | f#5 - f#5 e5 d5 - f#5 - | e5 - - - a4 - - -",
      },
      B: {
        chords: "D G A D",
        melody: "f#5 - f#5 e5 d5 - a4 - | b4 - b4 d5 g5 - - - | a5 - g5 - e5 - c#5 - | d5 - - - . . . .",
      },
      C: {
        chords: "G D A D",
        melody: "b5 - b5 a5 g5 - d5 - | a5 - a5 g5 f#5 - d5 - | e5 - e5 f#5 g5 - e5 - | f#5 - e5 - d5 - - -",
      },
    },
    form: [
      ["A", "recorder"],
      ["B", "recorder"],
      ["C", "marimba"],
      ["B", "recorder", "glockenspiel"],
    ],
  },

  // Looking for things
  bgm_4: {
    seconds: 44,
    bar: 8,
    band: tiptoe,
    sections: {
      A: {
        chords: "Am G Am Em",
        melody: "a4 . c5 . e5 - - - | d5 . b4 . g4 - - - | a4 . c5 . e5 - a5 - | g5 - e5 - - - . .",
      },
      B: {
        chords: "Am G Em Am",
        melody: "a4 . c5 . e5 - - - | d5 . b4 . g4 - - - | e5 - g5 - e5 - b4 - | a4 - - - . . . .",
      },
      C: {
        chords: "C G F C",
        melody: "g5 - e5 - c5 - e5 - | d5 - g5 - - - . . | f5 - a5 - c6 - a5 - | g5 - - - e5 - - -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "flute"],
      ["B", "vibraphone"],
    ],
  },
  bgm_7: {
    seconds: 48,
    bar: 8,
    band: ponder,
    sections: {
      A: {
        chords: "C Am F G",
        melody: "e5 - - g5 - - e5 - | c5 - - e5 - - c5 - | a4 - - c5 - - f5 - | d5 - - - - - . .",
      },
      B: {
        chords: "C Am G C",
        melody: "e5 - - g5 - - e5 - | c5 - - e5 - - a5 - | g5 - - d5 - - b4 - | c5 - - - - - . .",
      },
      C: {
        chords: "F C Dm G",
        melody: "a5 - - f5 - - c5 - | g5 - - e5 - - c5 - | f5 - - d5 - - a4 - | b4 - d5 - g5 - - -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "flute"],
      ["B", "marimba", "musicBox"],
    ],
  },

  // Archery
  bgm_5: {
    seconds: 36,
    bar: 8,
    band: trot,
    sections: {
      A: {
        chords: "G D Em C",
        melody: "g5 - - f#5 g5 - d5 - | a5 - - g5 a5 - f#5 - | b5 - a5 - g5 - e5 - | g5 - - - e5 - - -",
      },
      B: {
        chords: "G D C G",
        melody: "g5 - - f#5 g5 - d5 - | a5 - - g5 a5 - f#5 - | e5 - g5 - c6 - b5 a5 | g5 - - - . . . .",
      },
      C: {
        chords: "C G Am D",
        melody: "e5 - e5 - g5 - e5 - | d5 - d5 - g5 - d5 - | c5 - e5 - a5 - g5 - | f#5 - e5 - d5 - - -",
      },
    },
    form: [
      ["A", "flute"],
      ["B", "flute"],
      ["C", "marimba"],
      ["B", "flute", "glockenspiel"],
    ],
  },

  // Hopping, and firing the cannon
  bgm_6: {
    seconds: 36,
    bar: 8,
    band: stroll,
    sections: {
      A: {
        chords: "F C Dm Bb",
        melody: "f4 . f5 . c5 . a4 . | e5 . c5 . g4 . c5 . | d5 . f5 . a5 . f5 . | bb5 - f5 - d5 - - -",
      },
      B: {
        chords: "F C Bb F",
        melody: "f4 . f5 . c5 . a4 . | e5 . c5 . g4 . c5 . | d5 . f5 . bb4 . d5 . | c5 - a4 - f4 - . .",
      },
      C: {
        chords: "Bb F C F",
        melody: "d5 - d5 f5 bb5 - f5 - | c5 - c5 f5 a5 - f5 - | e5 - e5 g5 c6 - g5 - | a5 - g5 - f5 - . .",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "recorder"],
      ["B", "marimba", "glockenspiel"],
    ],
  },

  // Bubbles
  bgm_9: {
    seconds: 48,
    bar: 6,
    band: waltz,
    sections: {
      A: { chords: "G Em C D", melody: "b4 - - - d5 - | g5 - - - - - | e5 - - - c5 - | a4 - - - - -" },
      B: { chords: "G Em D G", melody: "b4 - - - d5 - | g5 - - - b5 - | a5 - - - f#5 - | g5 - - - - -" },
      C: { chords: "C G Am D", melody: "e5 - g5 - c6 - | b5 - - - g5 - | c6 - b5 - a5 - | a5 - - - f#5 -" },
    },
    form: [
      ["A", "vibraphone"],
      ["B", "vibraphone"],
      ["C", "flute"],
      ["B", "vibraphone", "musicBox"],
      ["C", "marimba"],
      ["B", "flute"],
    ],
  },

  // Hamsters
  bgm_10: {
    seconds: 36,
    bar: 8,
    band: tiptoe,
    sections: {
      A: {
        chords: "C C G G",
        melody: "c5 . e5 . g5 e5 c5 . | e5 . g5 . c6 g5 e5 . | d5 . g5 . b5 g5 d5 . | f5 - e5 - d5 - . .",
      },
      B: {
        chords: "C C G C",
        melody: "c5 . e5 . g5 e5 c5 . | e5 . g5 . c6 g5 e5 . | d5 . g5 . b5 a5 g5 . | c6 - g5 - c5 - . .",
      },
      C: {
        chords: "F C D G",
        melody: "a5 - f5 a5 c6 - a5 - | g5 - e5 g5 c6 - g5 - | f#5 - a5 - d5 - f#5 - | g5 - d5 - b4 - . .",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "recorder"],
      ["B", "marimba", "glockenspiel"],
    ],
  },

  // Eight games that need a calm ear
  bgm_12: {
    seconds: 60,
    bar: 8,
    band: stroll,
    sections: {
      A: {
        chords: "F Dm Bb C",
        melody: "c5 - f5 - a5 - f5 - | d5 - f5 - a5 - - - | bb5 - a5 - f5 - d5 - | c5 - - - e5 - g5 -",
      },
      B: {
        chords: "F Dm C F",
        melody: "c5 - f5 - a5 - f5 - | d5 - f5 - a5 - - - | g5 - e5 - c5 - e5 - | f5 - - - . . . .",
      },
      C: {
        chords: "Bb F Gm C",
        melody: "d5 - - f5 bb5 - f5 - | c5 - - f5 a5 - f5 - | d5 - - g5 bb5 - g5 - | e5 - - g5 c6 - - -",
      },
      D: {
        chords: "Dm Am Bb C",
        melody: "a5 - - - f5 - - - | e5 - - - c5 - - - | d5 - - f5 bb5 - a5 - | g5 - - - e5 - c5 -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "vibraphone"],
      ["B", "marimba", "glockenspiel"],
      ["D", "flute"],
      ["B", "marimba"],
    ],
  },

  // Joining and clearing tiles
  bgm_13: {
    seconds: 44,
    bar: 8,
    band: ponder,
    sections: {
      A: {
        chords: "C G Am F",
        melody: "e5 - c5 e5 g5 - - - | d5 - b4 d5 g5 - - - | c5 - a4 c5 e5 - - - | a4 - c5 - f5 - - -",
      },
      B: {
        chords: "C G F C",
        melody: "e5 - c5 e5 g5 - - - | d5 - b4 d5 g5 - - - | a5 - f5 - c5 - d5 - | e5 - - - c5 - . .",
      },
      C: {
        chords: "F G Em Am",
        melody: "a5 - - g5 f5 - - - | b5 - - a5 g5 - - - | g5 - e5 - b4 - e5 - | c5 - - - e5 - - -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "flute"],
      ["B", "vibraphone", "musicBox"],
    ],
  },
  clear_bgm: {
    seconds: 36,
    bar: 8,
    band: stroll,
    sections: {
      A: {
        chords: "C Am F G",
        melody: "g5 e5 . g5 a5 - g5 - | e5 c5 . e5 a5 - e5 - | f5 a5 . c6 a5 - f5 - | d5 g5 . b5 g5 - d5 -",
      },
      B: {
        chords: "C Am G C",
        melody: "g5 e5 . g5 a5 - g5 - | e5 c5 . e5 a5 - e5 - | g5 d5 . g5 b5 - d6 - | c6 - - - . . . .",
      },
      C: {
        chords: "F C F G",
        melody: "c6 - a5 - f5 - a5 - | g5 - e5 - c5 - e5 - | f5 - a5 - c6 - f5 - | g5 - b5 - d6 - - -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "vibraphone"],
      ["B", "marimba", "musicBox"],
    ],
  },

  // Catching what falls
  bgm_15: {
    seconds: 38,
    bar: 8,
    band: stroll,
    sections: {
      A: {
        chords: "G Em C D",
        melody: "d6 - b5 a5 g5 - d5 - | b5 - g5 - e5 - b4 - | c6 - a5 g5 e5 - c5 - | d5 - f#5 - a5 - - -",
      },
      B: {
        chords: "G Em D G",
        melody: "d6 - b5 a5 g5 - d5 - | b5 - g5 - e5 - b4 - | a5 - f#5 - e5 - d5 - | g5 - - - . . . .",
      },
      C: {
        chords: "C G C D",
        melody: "e5 - g5 - c6 - - - | d5 - g5 - b5 - - - | e5 - g5 - c6 - b5 - | a5 - - - f#5 - d5 -",
      },
    },
    form: [
      ["A", "marimba"],
      ["B", "marimba"],
      ["C", "flute"],
      ["B", "marimba", "glockenspiel"],
    ],
  },

  // The plane
  bgm_16: {
    seconds: 48,
    bar: 8,
    band: drift,
    sections: {
      A: {
        chords: "D G D A",
        melody: "a5 - - - - - f#5 - | b5 - - - g5 - - - | a5 - - f#5 d5 - - - | e5 - - - - - . .",
      },
      B: {
        chords: "D G A D",
        melody: "a5 - - - - - f#5 - | b5 - - - g5 - d6 - | c#6 - - a5 e5 - g5 - | f#5 - - - d5 - . .",
      },
      C: {
        chords: "Bm G D A",
        melody: "d6 - - - b5 - f#5 - | g5 - - - b5 - - - | a5 - - f#5 d5 - f#5 - | e5 - - - c#5 - - -",
      },
    },
    form: [
      ["A", "flute"],
      ["B", "flute"],
      ["C", "vibraphone"],
      ["B", "flute", "musicBox"],
    ],
  },
};
