/*
 * Drives a list through simulated fingers and a clock that the tests move on by hand, so that
 * glides run without waiting. Each test puts a list 1200 wide on the stage with show(), and
 * afterEach destroys whatever `list` then holds. With a content of 9000 the scroll range is 0 to
 * 7800.
 */
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { openApp } from "#test/app";
import { finger } from "#test/finger";
import { clock } from "../clock";
import { Scope } from "../Scope";
import { stage } from "../stage";
import { group, part } from "./build";
import { Scroller } from "./Scroller";

let list: Scroller;

beforeAll(() => openApp());
afterEach(() => list.destroy({ children: true }));

function show(width: number): void {
  const content = group({ width, height: 400 });
  list = part(new Scroller(content, { horizontal: true }), { width: 1200, height: 400 });
  stage.root.addChild(list);
  stage.draw();
}

test("two fingers move a list as one does, and leave no glide behind", () => {
  show(9000);
  list.scrollX = 2000;
  const going = clock.alive;
  finger("down", 200, 100, 1);
  finger("down", 900, 100, 2);
  finger("move", 202, 100, 1);
  finger("move", 850, 100, 2);
  // The second finger came down last and leads: its way from 900 to 850 adds 50, and the 2 of the
  // first finger are ignored.
  expect(list.scrollX).toBeCloseTo(2050);
  finger("up", 202, 100, 1);
  finger("up", 850, 100, 2);
  clock.advance(5000);
  expect(clock.alive).toBe(going);
});

// The drag itself brings the list to 40, so more than 41 means that it glided. A rest of 300 ms is
// over the limit of 100 and makes the speed 0, yet onRest is still called, once.
test.each([
  ["glides on when the finger is lifted as it moves", 20, true],
  ["stays when the finger has rested", 300, false],
])("a list %s", (_, restMs, glides) => {
  show(9000);
  list.onRest = vi.fn();
  finger("down", 900, 100);
  clock.advance(500);
  finger("move", 860, 100);
  clock.advance(restMs);
  finger("up", 860, 100);
  clock.advance(5000);
  expect(list.scrollX > 41).toBe(glides);
  expect(list.onRest).toHaveBeenCalledOnce();
});

test("a finger throws a list equally far, however seldom the browser tells of it or draws", () => {
  const glide = (tellMs: number, frameMs: number) => {
    show(9000);
    const begin = clock.now;
    finger("down", 1100, 100);
    for (let way = tellMs; way <= 240; way += tellMs) {
      // Frames run only up to the time of the next move. With (8, 50) the moves at 8 to 48 ms all
      // come before the first frame, so the speed must be taken from the time each event carries.
      while (clock.now + frameMs <= begin + way) clock.advance(frameMs);
      finger("move", 1100 - way, 100, 1, begin + way);
    }
    finger("up", 860, 100, 1, begin + 240);
    const way = list.scrollX;
    clock.advance(5000);
    const glided = Math.round(list.scrollX - way);
    list.destroy({ children: true });
    return glided;
  };
  const glides = [glide(8, 8), glide(16, 16), glide(60, 60), glide(8, 50), glide(16, 80)];
  // Every glide has destroyed its own list; this one is there for afterEach to destroy.
  show(9000);
  expect(glides).toEqual(glides.map(() => glides[0]));
});

test("a thrown list comes to rest as soon and as far away where the display is slow", () => {
  const [usual, slow] = [1000 / 60, 100].map((frameMs) => {
    show(9000);
    const begin = clock.now;
    let restMs = 0;
    list.onRest = () => {
      restMs = clock.now - begin;
    };
    finger("down", 900, 100);
    finger("move", 800, 100);
    finger("up", 800, 100);
    for (let frames = 0; !restMs; frames++) {
      expect(frames).toBeLessThan(500);
      clock.tick(frameMs);
    }
    const way = list.scrollX;
    list.destroy({ children: true });
    return { restMs, way };
  });
  show(9000);
  // The end of a glide is noticed in a frame, so the slow display may be late by one of its own,
  // 100 ms.
  expect(Math.abs(slow!.restMs - usual!.restMs)).toBeLessThanOrEqual(100);
  // A glide ends below 0.5 units a frame, with at most 0.5 * 0.94 / 0.06, about 7.8 units, still
  // to go. Where the last frame falls can't make a larger difference.
  expect(Math.abs(slow!.way - usual!.way)).toBeLessThan(10);
});

// The content is narrower than the window, so the finger's 30 units count as no way at all and
// never become a drag, which would forbid the tap.
test("a list that fits stays where it was put, and a finger that slips on it still taps", () => {
  show(600);
  list.content.x = 300;
  const tapped = vi.fn();
  new Scope().tap(list.content, tapped);
  finger("down", 500, 100);
  finger("move", 530, 100);
  finger("up", 530, 100);
  expect([list.content.x, tapped.mock.calls.length]).toEqual([300, 1]);
});

// What counts is the distance from where the finger came down, not the way it has made: the
// trembling adds up to 24 but never gets further than 4. Once 20 away it is a drag, and coming
// back to 500 doesn't undo that.
test.each([
  ["trembles in its place still taps", [504, 500, 504, 500, 504, 500], 1],
  ["has dragged the list there and back doesn't tap", [480, 460, 480, 500], 0],
])("a finger that %s", (_, places, taps) => {
  show(9000);
  const tapped = vi.fn();
  new Scope().tap(list.content, tapped);
  finger("down", 500, 100);
  for (const x of places) finger("move", x, 100);
  finger("up", 500, 100);
  expect(tapped).toHaveBeenCalledTimes(taps);
});

// From 7700 the drag of 200 is cut off at the end, 7800. The next frame can't move the list, so
// the glide is over before the tap. From 1000 it is still fast after 250 ms, and the finger that
// stops it calls onRest itself.
test.each([
  ["on its way only stops it", 1000, 0],
  ["that has come to its end counts", 7700, 1],
])("a tap on a thrown list %s", (_, scrollX, taps) => {
  show(9000);
  list.scrollX = scrollX;
  const tapped = vi.fn();
  list.onRest = vi.fn();
  new Scope().tap(list.content, tapped);
  finger("down", 900, 100);
  finger("move", 700, 100);
  finger("up", 700, 100);
  clock.advance(250);
  for (const phase of ["down", "up"] as const) finger(phase, 500, 100);
  expect(tapped).toHaveBeenCalledTimes(taps);
  const { scrollX: place } = list;
  clock.advance(1000);
  expect(list.scrollX).toBe(place);
  expect(list.onRest).toHaveBeenCalledOnce();
});
