/*
 * Puts each course's teacher and things together into two scenes: a small entry with the first two
 * things, and a wide launch screen with all four. Both read the same table, so a change to a
 * course shows in both. Characters and things arrive with their own idle motions, but on the
 * launch screen the things float instead of hopping. The scenes are built once, on import.
 */
import { type Drawing, drawing, icon, type Typeface, write } from "../pictures/drawing";
import { characters } from "./characters";
import { type Design, standing, thing, together } from "./design";
import { float, hop } from "./motions";
import { oval, shade } from "./soft";

/**
 * toys takes one colour for each glyph by its place and does not start over, so a text may hold
 * six glyphs at most.
 */
const colours = ["#f0414f", "#2b90f0", "#ff9d1f", "#5cb82c", "#8a55e8", "#f0569b"];

/** A glyph like a toy: coloured, with a white rim and a shadow. */
export function toy(text: string, font: Typeface, colour: string, size = 130): Drawing {
  // The x is the middle of a picture 1.2 times the size, and the y is the baseline. At 130 the
  // picture is 156 wide, the middle 78 and the rim's stroke 20.8, of which half lies outside the
  // glyph.
  const at = [text, font, size, size * 0.6, size * 0.94] as const;
  const rim = { "stroke-width": size * 0.16, "stroke-linejoin": "round" };
  const dark = shade(colour, -0.3);
  return drawing(
    size * 1.2,
    size * 1.2,
    `<g transform="translate(0 ${size * 0.05})">${write(...at, { fill: dark, stroke: dark, ...rim })}</g>`,
    write(...at, { fill: "#fff", stroke: "#fff", ...rim }),
    write(...at, { fill: colour }),
  );
}

/** Who teaches a course, and with what. The hub and the launch screen show the same. */
interface Course {
  who: keyof typeof characters;
  things: Design[];
}

export const toys = (texts: string, font: Typeface, size?: number) =>
  texts.split(" ").map((text, i) => standing(toy(text, font, colours[i]!, size), { idle: hop() }));
const icons = (...names: string[]) => names.map((name) => thing(name, 150, { idle: hop() }));

const hello = drawing(
  170,
  170,
  icon("speech-balloon", 0, 0, 170),
  write("Hi!", "number", 62, 85, 98, { fill: "#2b90f0" }),
);

/**
 * An entry needs two things or more, and the launch screen has places for four.
 */
const courses: Record<string, Course> = {
  zimu: { who: "cat", things: toys("A B C D", "letter") },
  pinyin: { who: "rabbit", things: toys("ā ó ě ù", "letter") },
  shuxue: { who: "tiger", things: toys("1 2 3 4", "number") },
  shizi: { who: "speakDog", things: toys("日 月 山 水", "hanzi", 116) },
  english: {
    who: "lion",
    things: [standing(hello, { idle: hop() }), ...icons("red-apple", "teddy-bear", "sailboat")],
  },
  naoli: {
    who: "brother",
    things: icons("brain", "puzzle-piece", "light-bulb", "magnifying-glass-tilted-left"),
  },
};

/** The way into a course: its teacher between the first two things. */
const entry = ({ who, things }: Course): Design =>
  together({ width: 240, height: 220 }, [
    { design: characters[who]!, x: 0, y: 0, scale: 0.86 },
    { design: things[0]!, x: -74, y: 2, scale: 0.62 },
    { design: things[1]!, x: 74, y: 2, scale: 0.62, ahead: 0.5 },
  ]);

/** The launch screen's whole scene, about its middle, which stays free for the name and the button. */
const loading = ({ who, things }: Course): Design =>
  together({ width: 1334, height: 750, above: 0.5 }, [
    { design: shadow, x: -440, y: 290 },
    { design: shadow, x: 440, y: 290 },
    { design: characters[who === "lion" ? "sister" : "lion"]!, x: -440, y: 290, scale: 1.35 },
    { design: characters[who]!, x: 440, y: 290, scale: 1.35, ahead: 0.5 },
    ...things.map((design, i) => ({
      design: { ...design, motions: { idle: float(3600, 18) } },
      x: [-565, -385, 385, 565][i]!,
      y: [-150, -50, -50, -150][i]!,
      ahead: i / 4,
    })),
  ]);

/**
 * loading reads this only when it is called, so it has to stand above loadings, which makes the
 * calls. The motion has no tracks: the shadow keeps still while the figure above it moves.
 */
const shadow: Design = {
  width: 220,
  height: 40,
  parts: [
    {
      name: "all",
      drawing: drawing(220, 40, `<path d="${oval(110, 20, 100, 16)}" fill="#12324a" opacity=".18"/>`),
    },
  ],
  motions: { idle: { duration: 3600, times: 0, tracks: {} } },
};

export const entries: Record<string, Design> = Object.fromEntries(
  Object.entries(courses).map(([name, course]) => [name, entry(course)]),
);

/**
 * The lion stands across from the teacher, except in English, where he teaches and the sister
 * takes his place.
 */
export const loadings: Record<string, Design> = {
  zmLoading: loading(courses.zimu!),
  pyLoading: loading(courses.pinyin!),
  sxLoading: loading(courses.shuxue!),
  szLoading: loading(courses.shizi!),
  enLoading: loading(courses.english!),
};
