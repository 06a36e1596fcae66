/*
 * Runs the flight without any views: plain objects serve as plane, tiles and shots, and each test
 * gets a fresh core at speed 1. What the core reports gathers in two lists, which are compared
 * after an exact number of steps. Tiles and shots move 10 a step, so those numbers follow from the
 * distances.
 */
import { beforeEach, expect, test } from "vitest";
import { AirplaneCore, type Means, type Thing } from "./AirplaneCore";

const thing = (x: number, y: number): Thing => ({ x, y, width: 100, height: 100 });

let plane: Thing;
let core: AirplaneCore<Thing>;
let heard: string[];
let gone: Thing[];

beforeEach(() => {
  plane = thing(400, 300);
  heard = [];
  gone = [];
  core = new AirplaneCore(plane, { width: 1334, height: 750 }, 1, {
    second: () => heard.push("second"),
    met: (means) => heard.push(means),
    gone: (thing) => gone.push(thing),
    missed: () => heard.push("missed"),
  });
});

/**
 * Returns all that was heard since the test began, not just in these steps, so a second hit would
 * show up in a later call.
 */
const fly = (steps: number) => {
  for (let i = 0; i < steps; i++) core.update();
  return heard.filter((what) => what !== "second");
};

// Bullet and tile close in by 20 a step: from 420 to the tile's left edge at 850 takes 22 steps.
test.each<[means: Means, row: "ground" | "sky", tile: Thing, from: Thing, steps: number]>([
  ["bullet", "sky", thing(900, 300), thing(420, 300), 22],
  ["plane", "sky", thing(600, 340), thing(400, 300), 15],
  ["bomb", "ground", thing(700, 670), thing(400, 300), 32],
  ["cargo", "ground", thing(700, 670), thing(400, 300), 32],
])("a %s meets a tile once", (means, row, tile, from, steps) => {
  core[row].add(tile);
  if (means !== "plane") core.flying[means].add(from);
  expect(fly(steps - 1)).toEqual([]);
  expect(fly(1)).toEqual([means]);
  expect(fly(100)).toEqual([means]);
  expect(core[row].size + core.flying.bullet.size + core.flying.bomb.size + core.flying.cargo.size).toBe(0);
});

test("a tile that has just come in can't be shot", () => {
  // The bullet is past the tile after five steps, while the tile's left edge is still beyond 1134,
  // where shots pass through.
  core.sky.add(thing(1280, 300));
  core.flying.bullet.add(thing(1240, 300));
  expect(fly(50)).toEqual([]);
  expect(core.flying.bullet.size).toBe(0);
});

test("only a cargo that falls past everything is missed", () => {
  core.flying.bomb.add(thing(400, 300));
  core.flying.cargo.add(thing(400, 300));
  // After 45 steps both are at 750, the lower edge itself; only beyond it are they lost.
  expect(fly(45)).toEqual([]);
  expect(fly(1)).toEqual(["missed"]);
});

test("the plane climbs and sinks at its own pace, between the score and the ground", () => {
  core.steering = -1;
  core.update();
  expect(plane.y).toBe(295);
  fly(100);
  expect(plane.y).toBe(150);
  core.steering = 1;
  fly(100);
  expect(plane.y).toBe(450);
});

test("new tiles come every second of the flight", () => {
  fly(99);
  expect(heard).toEqual(["second"]);
  fly(1);
  expect(heard).toEqual(["second", "second"]);
});

test("a hit that ends the flight leaves nothing behind, and takes nothing away twice", () => {
  const [tile, bomb] = [thing(700, 670), thing(690, 650)];
  core.ground.add(tile);
  core.flying.bomb.add(bomb);
  core.on.met = () => core.clear();
  core.update();
  expect(gone).toEqual([tile, bomb]);
});
