/*
 * Drives the one shared `stage` in a real page: `hold` gives it a screen size, `finger` sends
 * pointer events to its canvas, and `colorAt` reads back what was drawn. The stage is made once
 * and its clock is shared, so what a test leaves behind is cleared after each one. Frames don't
 * run by themselves here; the tests that need them start the stage with a replaced
 * `requestAnimationFrame` and call its step by hand.
 */
import { Sprite, Texture } from "pixi.js";
import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { UIManager } from "#core/UIManager";
import { clock } from "./clock";
import { Scope } from "./Scope";
import { stage } from "./stage";
import { box } from "./view/build";
import type { View } from "./view/View";

const page = document.createElement("div");
let canvas: HTMLCanvasElement;
const scope = new Scope();

beforeAll(async () => {
  document.body.style.margin = "0";
  document.body.append(page);
  await stage.init(page);
  canvas = stage.renderer.canvas as HTMLCanvasElement;
});

// In this size the scale is 1 and nothing is turned, so the coordinates given to `finger` are
// stage units as well.
beforeEach(() => hold(1334, 750));
afterEach(() => {
  stage.root.removeChildren();
  // A pause of 600 ms is long enough for a tap to count again, so no test's last tap silences the
  // next one's first.
  clock.advance(600);
  vi.restoreAllMocks();
});

/** The screen has this size now; a finger is what it is touched with. */
function hold(width: number, height: number, orientation: "landscape" | "portrait" = "landscape"): void {
  page.style.cssText = `width:${width}px;height:${height}px`;
  vi.spyOn(window, "matchMedia").mockReturnValue({ matches: true } as MediaQueryList);
  stage.orientation = orientation;
  // The stage's `ResizeObserver` would tell it only later, after the test has gone on.
  stage.resize();
}

function finger(phase: "down" | "move" | "up" | "cancel", x: number, y: number, pointerId = 1): void {
  // The renderer looks for what is under a finger in what it drew last, so a view just added must
  // be drawn first. This doesn't clear `isUnseen`; only a frame of the running stage does.
  stage.draw();
  const event = { pointerId, pointerType: "touch", clientX: x, clientY: y, bubbles: true };
  // A primary finger makes the stage lift all that are still down, so other ids are needed for
  // further fingers of the same hand.
  canvas.dispatchEvent(new PointerEvent(`pointer${phase}`, { ...event, isPrimary: pointerId === 1 }));
}

const show = <V extends View>(view: V): V => stage.root.addChild(view);

/** The colour of a pixel of the canvas, as the page shows it now. */
function shownAt(x: number, y: number): string {
  const copy = new OffscreenCanvas(1, 1).getContext("2d")!;
  const density = canvas.width / canvas.clientWidth;
  copy.drawImage(canvas, x * density, y * density, 1, 1, 0, 0, 1, 1);
  return [...copy.getImageData(0, 0, 1, 1).data.slice(0, 3)].join();
}

/**
 * Drawing and reading belong in one go: a WebGL canvas may be emptied once the browser has shown
 * it.
 */
function colorAt(x: number, y: number): string {
  stage.draw();
  return shownAt(x, y);
}

test("its surface is never seen empty, not even in a new size before the app has started", () => {
  hold(667, 375);
  // This is the background, #fff4d6. `colorAt` would draw by itself and so hide a resize that left
  // the canvas empty.
  expect(shownAt(50, 50)).toBe("255,244,214");
});

test.each([
  ["4:3", 1024, 768, "landscape", [1334, 1000.5]],
  ["16:9", 667, 375, "landscape", [1334, 750]],
  ["21:9", 1680, 720, "landscape", [1750, 750]],
  ["4:3", 768, 1024, "portrait", [1000.5, 1334]],
  ["21:9", 360, 840, "portrait", [750, 1750]],
  ["21:9 and held the other way", 360, 840, "landscape", [1750, 750]],
  ["16:9 and held the other way", 667, 375, "portrait", [750, 1334]],
] as const)("a screen of %s shows the whole scene (%i x %i, %s)", (_, width, height, way, size) => {
  hold(width, height, way);
  expect([stage.width, stage.height].map((side) => Math.round(side * 2) / 2)).toEqual(size);
  // Turned or not, the stage's opposite corners must fall on corners of the canvas, though not on
  // the same ones.
  const corners = [stage.root.toGlobal({ x: 0, y: 0 }), stage.root.toGlobal({ x: size[0], y: size[1] })];
  for (const { x, y } of corners) {
    expect([0, width]).toContain(Math.round(x));
    expect([0, height]).toContain(Math.round(y));
  }
});

test("a phone held the other way is touched where the child sees things", () => {
  hold(375, 667);
  const tapped = vi.fn();
  scope.tap(show(box(200, 100)), tapped);
  // The scene's upper left corner is at the upper right of the phone.
  for (const phase of ["down", "up"] as const) finger(phase, 375 - 20, 60);
  // The scale is 0.5 and the scene is turned by a quarter: 60 down the phone is x = 60 / 0.5 =
  // 120, and 20 in from its right edge is y = 40. The next touch lies at y = 710, outside the box.
  expect(tapped).toHaveBeenCalledWith(expect.objectContaining({ x: 120, y: 40 }));
  for (const phase of ["down", "up"] as const) finger(phase, 20, 60);
  expect(tapped).toHaveBeenCalledOnce();
});

test.each([1, 2, 4])("with %i pixels to a point, two to a unit are enough", (ratio) => {
  vi.spyOn(window, "devicePixelRatio", "get").mockReturnValue(ratio);
  for (const width of [667, 1334]) {
    hold(width, (width * 750) / 1334);
    // At 667 points a unit is half a point, so even a ratio of 4 gives just 2 pixels to a unit; at
    // 1334 the same ratio is cut to 2.
    expect(stage.density).toBeCloseTo(Math.min(2, (ratio * width) / 1334));
    expect(canvas.width).toBeLessThanOrEqual(2668);
  }
});

test("the scene fills the window however that is zoomed", () => {
  const frames = [0.5, 1, 2].map((zoom) => {
    vi.spyOn(window, "devicePixelRatio", "get").mockReturnValue(zoom);
    // As many pixels as before, but other points.
    hold(800 / zoom, 450 / zoom);
    const { width, height } = canvas.getBoundingClientRect();
    return [width * zoom, height * zoom];
  });
  expect(frames).toEqual([0.5, 1, 2].map(() => [800, 450]));
});

test("a finger that rests on a laptop's screen opens no menu", () => {
  // `dispatchEvent` answers false only if a listener has prevented the default, which needs a
  // cancelable event.
  expect(canvas.dispatchEvent(new MouseEvent("contextmenu", { cancelable: true }))).toBe(false);
});

test("two fingers play at once", () => {
  const [hold, shoot] = [show(box(100, 100)), show(box(100, 100, { x: 500 }))];
  const heard: string[] = [];
  scope.touch(hold, {
    begin: () => heard.push("hold"),
    move: ({ x }) => heard.push(`to ${x}`),
    end: () => heard.push("let go"),
  });
  scope.tap(shoot, () => heard.push("shoot"));
  finger("down", 50, 50, 1);
  finger("down", 550, 50, 2);
  finger("up", 550, 50, 2);
  // The finger has left the box, but whoever holds it still hears where it goes.
  finger("move", 300, 50, 1);
  finger("up", 300, 50, 1);
  expect(heard).toEqual(["hold", "shoot", "to 300", "let go"]);
});

test.each([
  ["is lifted", "up"],
  ["is taken away", "cancel"],
] as const)("a third finger is never heard; one that %s makes room for the next", (_, leaves) => {
  const view = show(box(100, 100));
  const [begun, released] = [[] as number[], [] as number[]];
  scope.touch(view, { begin: ({ finger }) => begun.push(finger) });
  scope.release(view, ({ finger }) => released.push(finger));
  for (const id of [1, 2, 3]) finger("down", 50, 50, id);
  // It leaves beside the view, so the view hears no release of it, but its place is free for
  // finger 4. Fingers 3 and 5 found none, and their lifting is kept from the renderer, too.
  finger(leaves, 500, 50, 2);
  for (const id of [4, 5]) finger("down", 50, 50, id);
  for (const id of [3, 5, 4, 1]) finger("up", 50, 50, id);
  expect({ begun, released }).toEqual({ begun: [1, 2, 4], released: [4, 1] });
});

test.each([
  ["follows at once", []],
  ["follows a slow first one", [500]],
  ["comes while the other hand holds something", ["down"]],
] as const)("a double tap is one answer, also when its second half %s", (_, meanwhile) => {
  const answered = vi.fn(() => stage.secondTap.ignore());
  scope.tap(show(box(100, 100)), answered);
  finger("down", 50, 50, 1);
  for (const what of meanwhile) {
    if (typeof what === "number") clock.advance(what);
    else finger(what, 500, 50, 2);
  }
  finger("up", 50, 50, 1);
  clock.advance(300);
  // A new touch has a new id. It isn't primary either, or the stage would lift the finger that the
  // other hand still holds down.
  for (const phase of ["down", "up"] as const) finger(phase, 50, 50, 3);
  finger("up", 500, 50, 2);
  expect(answered).toHaveBeenCalledOnce();
});

test.each([
  ["isn't heard until it can have seen what is new", [0, 580, 1160, 1740, 2320], [0, 2320]],
  ["is heard after a pause", [0, 300, 900], [0, 900]],
])("who goes on tapping %s", (_, taps, heard) => {
  const start = clock.now;
  const answered: number[] = [];
  scope.tap(show(box(100, 100)), () => {
    answered.push(clock.now - start);
    stage.secondTap.ignore();
  });
  for (const ms of taps) {
    clock.advance(start + ms - clock.now);
    for (const phase of ["down", "up"] as const) finger(phase, 50, 50);
  }
  // Gaps of 580 ms are no pause, yet tapping on is heard again once enough time has passed since
  // the answer. In the second row, the 600 ms after the ignored tap are a pause.
  expect(answered).toEqual(heard);
});

test.each([
  ["means both", false, 2],
  ["still goes on tapping, if there was nothing to be seen yet", true, 1],
])("who taps elsewhere and comes back %s", (_, isUnseen, heard) => {
  const tapped = vi.fn(() => stage.secondTap.ignore());
  scope.tap(show(box(100, 100)), tapped);
  for (const x of [50, 500, 50]) {
    // A tap elsewhere normally shows that the next one is meant. One made before the new screen
    // was drawn doesn't, so the return to the first place stays unanswered.
    stage.isUnseen = isUnseen && x === 500;
    for (const phase of ["down", "up"] as const) finger(phase, x, 50);
  }
  expect(tapped).toHaveBeenCalledTimes(heard);
});

test("a pause is one also while the clock stands still", () => {
  const tapped = vi.fn(() => stage.secondTap.ignore());
  scope.tap(show(box(100, 100)), tapped);
  const tap = () => {
    for (const phase of ["down", "up"] as const) finger(phase, 50, 50);
  };
  tap();
  clock.isStill = true;
  for (const [rests, heard] of [
    [1, 1],
    [2, 2],
  ] as const) {
    // One step of 300 ms is too short for a pause; two make the 600 that suffice.
    for (let i = 0; i < rests; i++) clock.catchUp(300);
    tap();
    expect(tapped).toHaveBeenCalledTimes(heard);
  }
  clock.isStill = false;
});

test("fingers whose end was never told let go, and make room for the next hand", () => {
  const [tapped, ended] = [vi.fn(), vi.fn()];
  scope.tap(show(box(100, 100)), tapped);
  scope.touch(show(box(100, 100, { x: 500 })), { end: ({ finger }) => ended(finger) });
  for (const id of [7, 8]) finger("down", 550, 50, id);
  // Finger 1 is primary, so 7 and 8 are lifted where they went down before places are counted.
  // Otherwise they would fill both, and this tap would be lost.
  for (const phase of ["down", "up"] as const) finger(phase, 50, 50);
  expect([tapped.mock.calls.length, ended.mock.calls]).toEqual([1, [[7], [8]]]);
});

test("a screen that has come or gone hears no finger before its first frame", () => {
  const request = vi.spyOn(window, "requestAnimationFrame").mockReturnValue(1);
  stage.start();
  UIManager.Init();
  const tapped = vi.fn();
  const [below, above] = [box(100, 100), box(50, 50)];
  scope.tap(below, tapped);
  const counts = [
    () => UIManager.showUI(below),
    () => UIManager.showUI(above),
    () => UIManager.closeUI(above),
  ].map((change) => {
    change();
    const tap = () => {
      clock.advance(600);
      // This point is in `below` but outside `above`, so only the missing frame can keep the tap
      // from being heard.
      for (const phase of ["down", "up"] as const) finger(phase, 75, 75);
      return tapped.mock.calls.length;
    };
    const before = tap();
    // Runs the step that the stage has asked for last, which draws and lets fingers be heard
    // again.
    request.mock.lastCall![0](performance.now());
    return [before, tap()];
  });
  stage.stop();
  expect(counts).toEqual([
    [0, 1],
    [1, 2],
    [2, 3],
  ]);
});

test("time goes on as ever where the display is slow, but hardly while it stands still", () => {
  const request = vi.spyOn(window, "requestAnimationFrame").mockReturnValue(1);
  let shown = performance.now();
  // `start` takes its first time from here, so the first step is exactly 16 ms long.
  vi.spyOn(performance, "now").mockReturnValue(shown);
  stage.start();
  const passed = [16, 200, 250, 60_000].map((ms) => {
    const { now } = clock;
    shown += ms;
    request.mock.lastCall![0](shown);
    return clock.now - now;
  });
  stage.stop();
  expect(passed).toEqual([16, 200, 250, 300]);
});

test("a picture comes back when the phone has taken the drawing context away", async () => {
  show(box(100, 100, { color: "#ff0000" }));
  // Nothing must stay nothing, too.
  const nothing = new Sprite(Texture.EMPTY);
  // It covers the red box, so the pixel read below would change if the empty texture were drawn as
  // anything visible.
  nothing.setSize(100);
  stage.root.addChild(nothing);
  expect(colorAt(50, 50)).toBe("255,0,0");
  const context = canvas.getContext("webgl2")!.getExtension("WEBGL_lose_context")!;
  const event = (name: string) =>
    new Promise((heard) => canvas.addEventListener(name, heard, { once: true }));
  const lost = event("webglcontextlost");
  context.loseContext();
  await lost;
  // The wait above can end while the event is still being dispatched. The context can be asked
  // back only after that, so this lets a later task begin.
  await new Promise((go) => setTimeout(go));
  stage.draw();
  const restored = event("webglcontextrestored");
  context.restoreContext();
  await restored;
  expect(colorAt(50, 50)).toBe("255,0,0");
});
