/*
 * Runs the opened app in a browser and checks when pictures are fetched, shown, waited for and let
 * go. Most tests put pictures into `scene`, call `pixels.follow` as a frame would, and read the
 * answer or a colour on the stage. Time is moved by hand and `fetch` replaced where a line has to
 * be slow, dead or wrong. `scene`, `stage` and `pixels` are shared by the tests, while those about
 * groups and records make a `Resources` of their own, whose sheets have no files yet.
 */
import { afterEach, expect, test, vi } from "vitest";
import { LFilter } from "#core/widgets/LFilter";
import { openApp } from "#test/app";
import { colourAt } from "#test/colourAt";
import { takeMissing } from "#test/missing";
import { Clip } from "../figure/Clip";
import { Figure } from "../figure/Figure";
import { stage } from "../stage";
import { box } from "../view/build";
import { Picture } from "../view/Picture";
import { View } from "../view/View";
import { pixels } from "./Pixels";
import { Resources } from "./Resources";

await openApp();
const scene = stage.root.addChild(new View());

// A picture left in `scene` would be followed in the next test too, and a clock or `fetch` left
// replaced would mislead it.
afterEach(() => {
  scene.destroyChildren();
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const GROUND = colourAt(0, 0);
/**
 * Stops the clock at a later time. Calls add up, because the second reads the time that the first
 * has set: 400 and then 300 make 700 ms.
 */
const later = (ms: number) => vi.spyOn(performance, "now").mockReturnValue(performance.now() + ms);

test("a picture has its size at once, shows when it has come, and is held only while it is on the stage", async () => {
  const apple = scene.addChild(new Picture("apple_png"));
  expect([apple.width, apple.height, colourAt(100, 110), pixels.bytes]).toEqual([200, 200, GROUND, 0]);
  expect(pixels.follow(stage.root)).toBe(false);
  await stage.drawWhole();
  const red = colourAt(100, 110);
  expect(red).not.toBe(GROUND);

  later(60_000);
  expect(pixels.follow(stage.root)).toBe(true);
  expect(pixels.bytes).toBeGreaterThan(0);
  apple.removeFromParent();
  later(60_000);
  pixels.follow(stage.root);
  expect(pixels.bytes).toBe(0);

  // The texture was cut before the pixels went. It still fits, since a sheet keeps its size in
  // units while it holds a single clear pixel.
  scene.addChild(apple);
  await stage.drawWhole();
  expect(colourAt(100, 110)).toBe(red);
});

test("a screen may wait for its pictures from its first frame on, also if they were asked for before", async () => {
  expect(pixels.follow(stage.root)).toBe(true);
  scene.addChild(new Picture("ship_png"));
  pixels.ask(stage.root);
  later(400);
  expect(pixels.follow(stage.root)).toBe(false);
  later(300);
  // Nothing is awaited since the picture was asked for, so its pixels can't have come: time alone
  // makes this true.
  expect(pixels.follow(stage.root)).toBe(true);
  await stage.drawWhole();
});

test("a silhouette is made by a filter or by a mask", async () => {
  scene.addChild(new Picture("pig_png")).filters = [LFilter.WhiteFilter];
  const shape = scene.addChild(new Picture("whale_png"));
  shape.x = 300;
  scene
    .addChild(box(200, 200, { x: 300, color: 0xffffff }))
    .setMask({ mask: shape.sprite, channel: "alpha" });
  await stage.drawWhole();
  expect([colourAt(100, 120), colourAt(400, 130)]).toEqual(["255,255,255", "255,255,255"]);
  // The corners are clear in both pictures. A filter or mask that took the whole square of 200 by
  // 200 would whiten them.
  expect([colourAt(6, 6), colourAt(306, 6)]).toEqual([GROUND, GROUND]);
});

// The login page comes with status 200, so only its content gives it away: `onlyImage` would find
// "e ht" at bytes 8 to 11, and not "WEBP".
test.each([
  ["an error", "a_1_png", () => new Response("", { status: 500 })],
  ["a page", "number_1_png", () => new Response("<!doctype html><title>Log in</title>")],
])(
  "a picture that was answered with %s is asked for again, ever less often, and no frame is held back for it",
  async (_, key, answer) => {
    vi.spyOn(console, "warn").mockReturnValue();
    const line = window.fetch;
    const ill = vi
      .spyOn(window, "fetch")
      .mockImplementation((address, init) =>
        String(address).endsWith(".webp") ? Promise.resolve(answer()) : line(address, init),
      );
    const { sprite } = scene.addChild(new Picture(key));
    await stage.drawWhole();
    const asked = () => ill.mock.calls.filter(([address]) => String(address).endsWith(".webp")).length;
    const before = asked();
    // Eight steps of 2.5 s make 20 s. With rests of 2, 4 and 8 s after the failures, the sheet is
    // due at 2.5, 7.5 and 17.5 s, which makes about four times the first requests in all; an
    // unchanging rest of 2 s would make nine. The 200 ms are real time, in which a request can
    // fail before the next step.
    for (let times = 0; times < 8; times++) {
      later(2500);
      pixels.follow(stage.root);
      await new Promise((go) => setTimeout(go, 200));
    }
    expect(asked()).toBeLessThan(6 * before);
    ill.mockRestore();
    // More than the longest rest of 16 s, so the sheet is due again whatever it has been through.
    later(20_000);
    await vi.waitFor(() => {
      expect(pixels.follow(stage.root)).toBe(true);
      // `follow` is true for a failed picture as well, so only a width above the one clear pixel
      // proves that it has come.
      expect(sprite.texture.source.pixelWidth).toBeGreaterThan(1);
    });
  },
);

test("a group whose file never comes fails in the end, and comes the next time", async () => {
  vi.spyOn(console, "warn").mockReturnValue();
  const own = new Resources();
  await own.loadConfig("/resource/default.res.json", "/resource/");
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  const stalled = vi
    .spyOn(window, "fetch")
    .mockImplementation((_, init) => new Promise((_, fail) => init!.signal!.addEventListener("abort", fail)));
  const loading = own.loadGroup("topic_fruit");
  vi.advanceTimersByTime(180_000);
  expect(await loading).toBe(false);
  stalled.mockRestore();
  // What it was asked for with meanwhile has to run out, too.
  vi.advanceTimersByTime(180_000);
  // A group that isn't in the configuration has no files, and so lacks none: it counts as loaded.
  expect(await Promise.all([own.loadGroup("topic_fruit"), own.loadGroup("unknown")])).toEqual([true, true]);
});

test("a game waits for a new picture unless the line is silent for long, and no more once it couldn't be had", async () => {
  vi.spyOn(console, "warn").mockReturnValue();
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  const isAwaited = () => {
    pixels.follow(stage.root);
    return pixels.isAwaited(scene);
  };
  const asked = vi.spyOn(window, "fetch").mockImplementation(
    (_, init) =>
      new Promise((_, fail) => {
        init!.signal!.addEventListener("abort", () => fail(new DOMException("", "AbortError")));
      }),
  );
  scene.addChild(new Picture("drum_png"));
  expect(isAwaited()).toBe(true);
  await vi.advanceTimersByTimeAsync(160_000);
  expect(isAwaited()).toBe(false);
  // Now the line answers, but has nothing except the page: the picture is no longer late, it can't
  // be had.
  asked.mockImplementation(
    async (address) => new Response("", { status: address === location.href ? 200 : 404 }),
  );
  await vi.advanceTimersByTimeAsync(40_000);
  expect(isAwaited()).toBe(false);
  expect(pixels.follow(stage.root)).toBe(true);
  await vi.advanceTimersByTimeAsync(20_000);
});

test("what a game's record names is fetched ahead, and nothing else", async () => {
  const own = new Resources();
  await own.loadConfig("/resource/default.res.json", "/resource/");
  const asked = vi.spyOn(window, "fetch");
  // Set after the configuration has come, so that its request isn't counted. The "b" in `id` must
  // fetch nothing, "pear" is found as "pear_png", and "shanzi" leads to further pictures only
  // because it stands in `donghua`.
  const item = { id: "b", img: "apple_png", lables: ["pear", "ship"], donghua: "shanzi" };
  const record = { bg: null, items: [item] };
  await new Promise<void>((come) => own.fetchNamedIn(record, come));
  expect(asked.mock.settledResults.filter(({ type }) => type !== "fulfilled")).toEqual([]);
  const bundles = asked.mock.calls.map(([address]) => String(address).replace(/^.*\/|-\w+\.webp$/g, ""));
  expect([...new Set(bundles)]).toEqual(["words-fruit", "words-traffic", "figures-covers"]);
});

test("what exists nowhere is told of", () => {
  expect([Figure.make("nobody"), Clip.make("nothing")]).toEqual([undefined, undefined]);
  // `play` tells of the unknown motion and still returns, so the chain can go on to `destroy`.
  Figure.make("lion")!.play("fly").destroy();
  expect(takeMissing()).toEqual([
    "There is no figure nobody.",
    "There is no clip nothing.",
    "There is no motion fly of lion.",
  ]);
});
