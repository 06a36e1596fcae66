import { drawing, icon } from "../pictures/drawing";
import { icons, toys, trio } from "./courses";
import { type Design, standing, thing, together } from "./design";
import { bend, loop, sway, through } from "./motions";
import { shade } from "./soft";

/** The emblems of the English topics. */
export const topics: Record<string, Design> = {
  fruit: trio(icons("grapes", "banana", "red-apple")),
  animals: trio(icons("elephant", "giraffe", "lion")),
  numbers: trio(toys("1 3 2", "number")),
  colors: trio(icons("crayon", "paintbrush", "artist-palette")),
  food: trio(icons("hamburger", "soft-ice-cream", "shortcake")),
  family: trio(icons("man", "woman", "girl")),
  ocean: trio(icons("octopus", "tropical-fish", "spouting-whale"), "#59bdf7"),
  jobs: trio(icons("cook", "health-worker", "firefighter")),
  farm: trio(icons("cow", "rooster", "pig")),
  traffic: trio(icons("automobile", "airplane", "bus")),
  sports: trio(icons("basketball", "ping-pong", "soccer-ball")),
  body: trio(icons("ear", "foot", "waving-hand")),
  home: trio(icons("couch-and-lamp", "bed", "house-with-garden")),
  park: trio(icons("carousel-horse", "playground-slide", "ferris-wheel")),
};

const WIDTH = 1334;
/** Hills are drawn small: they are soft, and five stages wide. */
const PART = 2;

/** A hill whose two ends meet, so that the stages join. */
function hill(height: number, wave: number, colour: string) {
  const [w, h, d] = [WIDTH / PART, height / PART, wave / PART];
  const id = `hill${colour.slice(1)}`;
  return drawing(
    w,
    h,
    `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${shade(colour, 0.25)}"/><stop offset="1" stop-color="${shade(colour, -0.1)}"/></linearGradient>`,
    `<path d="M0 ${d}C${w * 0.12} 0 ${w * 0.2} 0 ${w * 0.3} ${d}S${w * 0.5} ${d * 2} ${w * 0.65} ${d}S${w * 0.88} ${d} ${w} ${d}V${h}H0Z" fill="url(#${id})"/>`,
  );
}

const far = hill(400, 44, "#a8e069");
const near = hill(250, 36, "#74c544");

const tree = { idle: bend(4000, 1.2) };

/** One stage of the English world: hills, and [icon, x, foot, size] on them. */
function stage(...things: [name: string, x: number, y: number, size: number][]): Design {
  const land: Design = {
    width: WIDTH,
    height: 750,
    // A little wider, so that no gap shows between two stages.
    parts: [
      { name: "far", drawing: far, width: WIDTH + 4, anchor: [0.5, 1] },
      { name: "near", drawing: near, width: WIDTH + 4, anchor: [0.5, 1] },
    ],
    motions: { idle: loop(4000, {}) },
  };
  return together(
    { width: WIDTH, height: 750 },
    [
      { design: land, x: 0, y: 0 },
      ...things.map(([name, x, y, size], i) => ({
        design: thing(name, size, name.endsWith("tree") ? tree : undefined),
        x,
        y: -y,
        ahead: (i * 0.37) % 1,
      })),
    ],
    4000,
  );
}

const cloud = (size: number) => standing(drawing(size, size, icon("cloud", 0, 0, size)));
const drift = (ms: number) => loop(ms, { all: { x: sway(ms, 60), y: through(ms, 0, -8, 0) } });

export const world: Record<string, Design> = {
  shouye01: stage(
    ["deciduous-tree", -560, 350, 230],
    ["deciduous-tree", 470, 330, 260],
    ["tulip", -330, 190, 80],
    ["sunflower", 130, 170, 110],
    ["mushroom", 590, 120, 80],
  ),
  shouye02: stage(
    ["circus-tent", -480, 340, 220],
    ["evergreen-tree", 210, 330, 210],
    ["evergreen-tree", 330, 310, 250],
    ["blossom", -160, 180, 80],
    ["tulip", 540, 150, 90],
  ),
  shouye03: stage(
    ["palm-tree", -540, 340, 260],
    ["palm-tree", 560, 320, 230],
    ["fountain", 60, 190, 120],
    ["sunflower", -280, 160, 110],
    ["sheaf-of-rice", 380, 150, 110],
  ),
  shouye04: stage(
    ["house-with-garden", -500, 340, 210],
    ["deciduous-tree", 120, 340, 220],
    ["school", 480, 340, 230],
    ["blossom", -200, 170, 80],
    ["mushroom", 320, 140, 80],
  ),
  shouye05: stage(
    ["ferris-wheel", -450, 340, 290],
    ["deciduous-tree", 60, 330, 230],
    ["castle", 470, 340, 260],
    ["tulip", -170, 170, 90],
    ["hibiscus", 280, 140, 80],
  ),
  shouyeyun: { ...cloud(220), motions: { yun01: drift(9000), yun02: drift(13000) } },
};
