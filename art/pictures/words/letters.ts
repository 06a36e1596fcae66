import { box, type Drawing, drawing, icon } from "../drawing";
import { thing } from "../shapes";
import { leaf, mug } from "./drawn/props";

/** A bone on a film: the set's own picture shows a skull. */
const xray = drawing(
  200,
  200,
  box(22, 8, 156, 184, 18, { fill: "#1d2b53", stroke: "#8fb8e8", "stroke-width": 8 }),
  icon("bone", 30, 30, 140),
);

/** The words of the letters and English Vireo tables that no English topic has. */
export const words: Record<string, string | Drawing> = {
  astronaut: "astronaut",
  cup: thing(mug),
  egg: "egg",
  goat: "goat",
  ice: "ice",
  insect: "lady-beetle",
  island: "desert-island",
  jigsaw: "puzzle-piece",
  key: "key",
  kite: "kite",
  koala: "koala",
  leaf: thing(leaf),
  moon: "crescent-moon",
  nest: "nest-with-eggs",
  owl: "owl",
  queen: "princess",
  quiet: "shushing-face",
  rainbow: "rainbow",
  star: "star",
  sun: "sun",
  tomato: "tomato",
  umbrella: "umbrella",
  van: "minibus",
  violin: "violin",
  watch: "watch",
  "x-ray": xray,
  yarn: "yarn",
  "yo-yo": "yo-yo",
  zero: "keycap-0",
};
