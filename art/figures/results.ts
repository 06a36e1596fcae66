import { type Drawing, drawing, icon } from "../pictures/drawing";
import { characters } from "./characters";
import { type Design, standing, together } from "./design";
import { grow, hop, leap, loop, once, ride, skip, sway, through } from "./motions";
import { pairs as keys } from "./pairs";
import { oval, rounded, soft } from "./soft";

/** Appears at that time, larger than life first. */
const pop = (at: number) => grow(keys(at, 0, at + 150, 1.2, at + 250, 0.93, at + 340, 1));

const panel = drawing(
  480,
  310,
  `<rect x="4" y="12" width="472" height="294" rx="44" fill="#12324a" opacity=".2"/>`,
  `<linearGradient id="panel" x2="0" y2="1"><stop stop-color="#fffdf6"/><stop offset="1" stop-color="#ffeec4"/></linearGradient>`,
  `<rect x="7" y="7" width="466" height="290" rx="40" fill="url(#panel)" stroke="#ffb02e" stroke-width="7"/>`,
);

const lion = together(
  { width: 0, height: 0 },
  [{ design: characters.lion!, x: -400, y: 215, scale: 1.1 }],
  3600,
);
const stars = [
  { name: "xing1", x: -206, y: -262, width: 165, rotation: -12 },
  { name: "xing2", x: 0, y: -300, width: 205 },
  { name: "xing3", x: 206, y: -262, width: 165, rotation: 12 },
];

/** An upright screen has no room beside the panel: the lion stands so far from his place. */
const BELOW = [170, 280] as const;

const arriving = (x: number, y: number) =>
  once(1900, {
    panel: pop(0),
    xing1: pop(350),
    xing2: pop(680),
    xing3: pop(1010),
    bang: pop(1350),
    "0": { x: keys(0, -500, 300, -500, 700, x), y: keys(0, y) },
  });

const waiting = (x: number, y: number) =>
  loop(3600, {
    ...lion.motions.idle!.tracks,
    "0": { x: keys(0, x), y: keys(0, y) },
    xing1: { rotation: sway(3600, 5) },
    xing2: grow(through(3600, 1, 1.05, 1, 1.05, 1)),
    xing3: { rotation: sway(3600, -5) },
    bang: grow(through(3600, 1, 1.04, 1, 1.04, 1)),
  });

/**
 * The result of a game: a panel with the stars arriving one by one above a word. The screens put the pictures
 * into the slots, and their buttons on the panel's lower half.
 */
export const guoguan: Design = {
  width: 760,
  height: 660,
  above: 0.61,
  parts: [
    { name: "panel", drawing: panel, width: 714, y: -42 },
    ...stars.map((star) => ({ ...star, picture: "xingHui_png" })),
    { name: "bang", picture: "taibangle_png", y: -108 },
    ...lion.parts,
  ],
  motions: {
    xing: arriving(0, 0),
    idle: waiting(0, 0),
    xingUpright: arriving(...BELOW),
    idleUpright: waiting(...BELOW),
  },
};

const { lion: leo } = characters;

/** Leaps where it stands; the games carry it. */
export const lionJump: Design = { ...leo!, motions: { jump: leap() } };

const wheel = drawing(
  40,
  40,
  soft(oval(20, 20, 18), "#f0414f"),
  soft(oval(20, 20, 7), "#ffe08a"),
  soft(oval(20, 8, 3), "#ffe08a"),
);
const deck = drawing(
  210,
  34,
  soft(
    "M4 4Q12 -2 22 8Q30 16 44 16H166Q180 16 188 8Q198 -2 206 4Q210 12 196 22Q184 32 166 32H44Q26 32 14 22Q0 12 4 4Z",
    "#2b90f0",
  ),
);

/** The lion on its skateboard, riding to the right. */
export const shizihuaban: Design = {
  width: 220,
  height: 290,
  parts: [
    { name: "ride" },
    { name: "wheel1", parent: "ride", drawing: wheel, x: -58, y: -18 },
    { name: "wheel2", parent: "ride", drawing: wheel, x: 58, y: -18 },
    { name: "deck", parent: "ride", drawing: deck, y: -44 },
    ...leo!.parts.map((part) => (part.name === "all" ? { ...part, parent: "ride", y: -44 } : part)),
  ],
  motions: { qianjin: ride(), tiao: skip() },
};

const smile = (part: string) =>
  `<path d="${part}" fill="none" stroke="#5a3410" stroke-width="7" stroke-linecap="round"/>`;

/** The star that waits with the lion while a lesson loads. */
export const star: Design = {
  ...standing(
    drawing(
      200,
      200,
      icon("star"),
      `<path d="${oval(80, 96, 8, 11)}${oval(120, 96, 8, 11)}" fill="#5a3410"/>`,
      smile("M82 124Q100 142 118 124"),
      `<path d="${oval(62, 118, 9, 6)}${oval(138, 118, 9, 6)}" fill="#ff8a5c" opacity=".6"/>`,
    ),
  ),
  motions: { jump: hop(1200, 60) },
};

/** A blackboard that hangs on two cords; `inside` is drawn with chalk. */
const board = (width: number, height: number, inside = ""): Drawing =>
  drawing(
    width,
    height,
    soft(rounded(0, 0, width, height, 28), "#c98a4b"),
    soft(rounded(14, 14, width - 28, height - 28, 18), "#2f7d5f"),
    inside,
  );

const chalk = (path: string, colour = "#ffffff") =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round" opacity=".75"/>`;
const doodles = (width: number, height: number) =>
  chalk(`M${width - 66} ${height - 40}q-12 -22 6 -26q10 -20 24 -2q18 2 8 22q-18 12 -38 6Z`, "#ffd0e2") +
  chalk(`M36 ${height - 36}l10 -26l10 26M39 ${height - 44}h14`, "#ffe680");

const swing = once(1300, {
  all: {
    y: keys(0, -420, 450, 0, 1300, 0),
    rotation: keys(0, 3, 450, -3, 750, 2, 1050, -1, 1300, 0),
  },
});

export const heiban: Design = {
  width: 520,
  height: 260,
  above: 0.5,
  parts: [
    { name: "all", y: -130 },
    {
      name: "cords",
      parent: "all",
      drawing: drawing(300, 200, chalk("M10 198V2M290 198V2", "#c98a4b")),
      anchor: [0.5, 1],
      y: 8,
    },
    { name: "board", parent: "all", drawing: board(520, 260, doodles(520, 260)), anchor: [0.5, 0] },
    { name: "writing", parent: "all", y: 130 },
  ],
  motions: { heiban: swing },
};

const girl = characters.sister!;

/** The blackboard of the instruction card, with a girl who looks over it. */
export const heibanmeizi: Design = {
  width: 540,
  height: 300,
  above: 0.5,
  parts: [
    { name: "girl", x: 170, y: -60 },
    ...girl.parts.map((part) => (part.parent ? part : { ...part, parent: "girl" })),
    { name: "board", drawing: board(540, 300, doodles(540, 300)), anchor: [0.5, 1], y: 150 },
  ],
  motions: {
    heibanmeizi: once(1500, {
      board: pop(0),
      girl: {
        y: keys(0, 200, 500, 200, 900, 0, 1500, 0),
        rotation: keys(900, 0, 1050, 5, 1250, -3, 1500, 0),
      },
    }),
  },
};
