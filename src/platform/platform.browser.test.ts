/*
 * Checks the platform's basic parts against a real browser page: taps, sizes, pins, the clock and
 * a song's time. The stage is set up once for all tests, so what one puts on it has to be taken
 * off again. Time is moved by calls to the clock, and no test waits for it to pass.
 */
import { Texture } from "pixi.js";
import { beforeAll, expect, test, vi } from "vitest";
import { finger, tapAt } from "#test/finger";
import { takeMissing } from "#test/missing";
import { clock } from "./clock";
import { res } from "./resources/Resources";
import { Scope } from "./Scope";
import { Speaker } from "./sound/sound";
import { stage } from "./stage";
import { box } from "./view/build";
import { Picture } from "./view/Picture";
import { View } from "./view/View";

beforeAll(async () => {
  document.body.style.cssText = "margin:0;height:750px";
  await stage.init(document.body);
});

test("a tap begins and ends on the same object", () => {
  const scope = new Scope();
  const [left, right] = [box(100, 100, {}), box(100, 100, { x: 200 })];
  stage.root.addChild(left, right);
  stage.draw();
  const taps: string[] = [];
  scope.tap(left, () => taps.push("left"));
  scope.tap(right, () => taps.push("right"));

  tapAt(50, 50);
  finger("down", 50, 50);
  finger("up", 250, 50);
  // The second touch went down on the left box and up on the right one, so it counts for neither.
  expect(taps).toEqual(["left"]);

  scope.end();
  tapAt(250, 50);
  expect(taps).toEqual(["left"]);
  stage.root.removeChildren();
});

test("a view is as large as its content until it is given a size", () => {
  const view = new View();
  const child = box(100, 50, { x: 20 });
  child.zoom = 2;
  view.addChild(child);
  // The child's zoom counts, 2 * 100 by 2 * 50, but its x of 20 adds nothing.
  expect([view.width, view.height]).toEqual([200, 100]);
  view.width = 30;
  view.zoom = 3;
  // A given width is kept as it is: the view's own zoom doesn't make it 90.
  expect(view.width).toBe(30);
});

test("a picture that isn't there takes no room, and its place can be filled later", () => {
  const picture = new Picture("nobody_png").fit(100);
  expect([picture.width, picture.height]).toEqual([0, 0]);
  expect(takeMissing()).toEqual(["There is no picture nobody_png."]);
  vi.spyOn(res, "texture").mockReturnValue(Texture.WHITE);
  picture.source = "somebody_png";
  expect(picture.fit(100).width).toBe(100);
});

test("a pinned view finds its place wherever it is put", () => {
  const view = box(100, 50, { pin: { right: 10, centerY: 0 } });
  for (const [width, x] of [
    [400, 290],
    [200, 90],
  ] as const) {
    const parent = new View();
    parent.width = width;
    parent.height = 150;
    parent.addChild(view);
    // x is the parent's width less 10 and the view's own 100: 400 gives 290, and 200 gives 90. y
    // is (150 - 50) / 2.
    expect([view.x, view.y]).toEqual([x, 50]);
  }
});

test("time stands still with the clock", () => {
  const scope = new Scope();
  let beats = 0;
  scope.every(10, () => beats++);
  clock.tick(60);
  expect(beats).toBe(6);
  clock.tick(60_000);
  // One tick of 60,000 brings ten more beats, not 6000: so long a gap counts as 100.
  expect(beats).toBe(16);
  scope.end();
  clock.tick(60);
  expect(beats).toBe(16);
});

test("a song's time passes also where nothing can be heard", () => {
  vi.spyOn(BaseAudioContext.prototype, "state", "get").mockReturnValue("suspended");
  const speaker = new Speaker();
  // 48,000 samples at 48,000 a second last one second, so the 500 ms below end within the song.
  speaker.load = () => new AudioBuffer({ length: 48_000, sampleRate: 48_000 });
  speaker.unlock();
  const song = speaker.play("song");
  clock.advance(500);
  expect(song.time).toBeCloseTo(500);
  song.stop();
});
