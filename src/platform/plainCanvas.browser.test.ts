/*
 * Draws on the app's stage without WebGL and compares the colours found at chosen points with
 * those expected. The stubs are set first, then the shell is opened, and the tests share one scene
 * that is emptied after each of them. Points are picked where a wrong drawing would show another
 * colour than the right one.
 */
import { afterEach, expect, test, vi } from "vitest";
import { LFilter } from "#core/widgets/LFilter";
import { Lyrics } from "#english/pieces/Lyrics";
import { openShell } from "#test/app";
import { colourAt } from "#test/colourAt";
import { Scope } from "./Scope";
import { stage } from "./stage";
import { vertical } from "./view/Button";
import { box } from "./view/build";
import { Picture } from "./view/Picture";
import { Shape } from "./view/Shape";
import { View } from "./view/View";

// As where there is no graphics card.
vi.stubGlobal("WebGLRenderingContext", undefined);
// As in browsers that hide what a canvas holds.
vi.spyOn(CanvasRenderingContext2D.prototype, "getImageData").mockImplementation(
  (_x, _y, width, height) => new ImageData(width, height),
);
await openShell();

const scene = stage.root.addChild(new View());
afterEach(() => scene.destroyChildren());

/**
 * Taken while the scene is still empty; the tests compare with it to tell that nothing was drawn
 * at a point.
 */
const GROUND = colourAt(0, 0);

test("what stands above a picture that hasn't come is drawn", async () => {
  const shadow = scene.addChild(new Picture("apple_png"));
  shadow.x = 600;
  shadow.tint = 0;
  scene.addChild(new Picture("apple_png"), box(100, 100, { x: 300, color: "#ff0000" }));
  // The box covers y from 0 to 100, so it is read at 50, and the pictures at 110.
  const colours = () => [100, 350, 700].map((x) => colourAt(x, x === 350 ? 50 : 110));
  expect(colours()).toEqual([GROUND, "255,0,0", GROUND]);
  await stage.drawWhole();
  expect(colours()).toEqual([expect.not.stringMatching(GROUND), "255,0,0", "0,0,0"]);
});

test("rounded corners are parts of a circle", () => {
  scene.addChild(box(700, 700, { radius: 350, color: "#ff0000" }));
  // The circle's centre is at 350, 350, so its edge crosses the diagonal at 350 - 350 / √2, about
  // 102.5: 95 lies outside and 110 inside.
  expect([95, 110].map((at) => colourAt(at, at))).toEqual([GROUND, "255,0,0"]);
});

test("gradients have their colours", () => {
  // Both ends are the same red, so the expected colour doesn't depend on where it is read.
  scene.addChild(new Shape()).draw.rect(0, 0, 100, 100).fill(vertical("#ff0000", "#ff0000"));
  expect(colourAt(50, 50)).toBe("255,0,0");
});

test("of a box whose width has swung below 0 nothing is seen", () => {
  scene.addChild(box(-100, 100, { x: 200, color: "#ff0000" }));
  // Drawn backwards from x = 200, the box would cover 100 to 200, and so this point.
  expect(colourAt(150, 50)).toBe(GROUND);
});

test("a song's next line doesn't show the letters of the last one", () => {
  const lyrics = scene.addChild(new Lyrics());
  lyrics.position.set(667, 300);
  // As wide as each other.
  const looks = ["no", "on"].map((text) => {
    const scope = new Scope();
    lyrics.sing({ at: 0, text, beats: [0] }, scope);
    stage.draw();
    scope.end();
    return (stage.renderer.canvas as HTMLCanvasElement).toDataURL();
  });
  // Comparing first keeps two long data URLs out of a failure's message.
  expect(looks[0] === looks[1]).toBe(false);
});

test("pictures are made white, black and grey in their shape, and are cut to a window", async () => {
  for (const [place, filter] of [LFilter.WhiteFilter, LFilter.BlackFilter, LFilter.GreyFilter].entries()) {
    const pig = scene.addChild(new Picture("pig_png"));
    pig.x = 300 * place;
    pig.filters = [filter];
  }
  const [grass, window] = [box(200, 200, { y: 300, color: "#00ff00" }), box(100, 200, { y: 300 })];
  grass.mask = window.draw;
  scene.addChild(grass, window);
  await stage.drawWhole();
  const colours = [0, 300, 600].map((x) => colourAt(x + 100, 120));
  expect(colours).toEqual(["255,255,255", "0,0,0", expect.stringMatching(/^(\d+),\1,\1$/)]);
  // Near the corner the pig's picture is empty: a filter that coloured its whole rectangle would
  // show here.
  expect([0, 300, 600].map((x) => colourAt(x + 6, 6))).toEqual([GROUND, GROUND, GROUND]);
  // The grass is 200 wide and the window 100, so x = 150 is on the grass but outside the window.
  expect([colourAt(50, 400), colourAt(150, 400)]).toEqual(["0,255,0", GROUND]);
});
