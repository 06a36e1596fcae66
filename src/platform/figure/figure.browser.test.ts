/*
 * Plays real figures and clips on a real stage, with textures and data put in by spies, and turns
 * the clock by hand. Playing changes only time; the pictures follow when the stage draws. Stage
 * and clock are shared, so what a test adds to the stage it destroys again.
 */
import { Sprite, Texture } from "pixi.js";
import { beforeAll, expect, test, vi } from "vitest";
import { clock } from "../clock";
import type { ClipData, FigureData } from "../resources/bundle";
import { res } from "../resources/Resources";
import { stage } from "../stage";
import { Clip } from "./Clip";
import { Figure } from "./Figure";

/**
 * The leaf gets to 50 at 200 ms and stays there; `swing` is endless and moves nothing.
 */
const door: FigureData = {
  width: 100,
  height: 200,
  slots: [{ name: "leaf", picture: "white_png", x: 0, y: 0 }],
  motions: {
    open: {
      duration: 400,
      times: 1,
      tracks: {
        leaf: {
          x: [
            [0, 0],
            [200, 50],
            [400, 50],
          ],
        },
      },
    },
    swing: { duration: 100, times: 0, tracks: {} },
  },
  motion: "open",
};
const film: ClipData = {
  frameRate: 10,
  frames: ["1", "2", "3", "4", "5", "6"],
  labels: { open: [1, 3], close: [4, 6] },
};

beforeAll(async () => {
  document.body.style.cssText = "margin:0;height:750px";
  await stage.init(document.body);
  vi.spyOn(res, "texture").mockReturnValue(Texture.WHITE);
  vi.spyOn(res, "figure").mockReturnValue(door);
  vi.spyOn(res, "clip").mockReturnValue(film);
});

test("a figure plays as often as it is told and then holds its pose", () => {
  const figure = stage.root.addChild(Figure.make("door")!);
  const leaf = figure.children[0]!.children[0]!;
  let loops = 0;
  const heard = () => loops++;
  figure.onLoop(heard);
  figure.onLoop(heard);

  figure.play();
  clock.advance(1000);
  // Poses are set while rendering, so without this draw `leaf.x` would still be 0.
  stage.draw();
  expect([loops, figure.isPlaying, leaf.x]).toEqual([1, false, 50]);

  figure.play("open", 3);
  // One round of 400 ms ends within the 500, so loops goes from 1 to 2; the stop takes away the
  // timer for the second.
  clock.advance(500);
  figure.stop();
  clock.advance(1000);
  expect([loops, figure.isPlaying]).toEqual([2, false]);
  figure.destroy();
});

test("a listener may start the next motion", () => {
  const figure = stage.root.addChild(Figure.make("door")!);
  // The listener runs inside the end of the old run, and `play` replaces that run there and then.
  figure.onLoop(() => figure.play("swing"));
  figure.play();
  clock.advance(5000);
  expect(figure.isPlaying).toBe(true);
  figure.destroy();
  expect(clock.alive).toBe(0);
});

test("a figure has its size whatever is in its slots, and stands on its feet", () => {
  const figure = Figure.make("door")!;
  figure.setSlot("leaf", new Sprite({ texture: Texture.WHITE, width: 900, height: 900 }));
  expect([figure.width, figure.height]).toEqual([100, 200]);
  expect(figure.box()).toMatchObject({ x: -50, y: -200, width: 100, height: 200 });
  figure.height = 100;
  expect(figure.children[0]!.scale.y).toBe(0.5);
});

test("a clip plays a run by name and stays on its last frame", () => {
  const clip = stage.root.addChild(Clip.make("door")!);
  let ends = 0;
  clip.onComplete(() => ends++);
  expect(clip.frame).toBe(1);
  clip.gotoAndPlay("close");
  // Frames 4 to 6 take 300 ms at 10 a second, so 150 ms gives 4 + floor(1.5) = 5.
  clock.advance(150);
  expect([clip.frame, ends]).toEqual([5, 0]);
  clock.advance(900);
  expect([clip.frame, ends]).toEqual([6, 1]);

  clip.frameRate = 1;
  clip.play(0);
  // Six frames now take 6000 ms: 8500 leaves 2500 of the second round, which is frame 3. An
  // endless play never completes.
  clock.advance(8500);
  expect([clip.frame, ends]).toEqual([3, 1]);
  clip.destroy();
});
