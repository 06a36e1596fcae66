/*
 * Measures and draws labels in the opened shell. One label is made before the fonts are loaded and
 * later compared with a fresh one, so the order in beforeAll matters; the other tests count lines
 * by a label's height or look at the pixels that come out.
 */
import { Rectangle } from "pixi.js";
import { beforeAll, expect, test } from "vitest";
import { openShell } from "#test/app";
import { loadLackingFonts } from "../fonts";
import { stage } from "../stage";
import { Label } from "./Label";

const lettering = () => new Label("wú", { size: 80, font: "Andika, sans-serif" });
let early: Label;
let earlyWidth: number;

beforeAll(async () => {
  await openShell();
  // One that has gone isn't drawn any more.
  lettering().destroy({ children: true });
  early = lettering();
  earlyWidth = early.width;
  await loadLackingFonts("/");
});

test("a text that was there before its font is drawn anew when that comes", () => {
  expect(early.width).not.toBe(earlyWidth);
  expect(early.width).toBe(lettering().width);
});

const LINE = 30;
const lines = (text: string) =>
  new Label(text, { size: 20, wrap: 210, lineHeight: LINE, font: "ZCOOL KuaiLe" }).height / LINE;

// With characters as wide as their size, 20, a line of 210 holds ten. Were "2." or the six
// characters left alone on a line, the 18 would need three lines instead of two.
test.each([
  ["after a number", `2. ${"字".repeat(18)}`, 2],
  ["after an indent", `\u3000\u3000${"字".repeat(18)}`, 2],
  ["after a short phrase", `${"字".repeat(6)} ${"字".repeat(9)} ${"字".repeat(3)}`, 2],
])("Chinese fills its line %s", (_, text, count) => {
  expect(lines(text)).toBe(count);
});

test("the tone above an ü is drawn whole", () => {
  /** How far above its line the text reaches. */
  const rise = (text: string) => {
    const target = new Label(text, { size: 80, font: "Andika, Andika Tones" });
    const frame = new Rectangle(0, -80, 60, 160);
    const { pixels } = stage.renderer.extract.pixels({ target, frame, resolution: 1 });
    // Four bytes make a pixel and 60 pixels a row, and the frame begins 80 above the label: a
    // first mark in row 60 means a rise of 20.
    return 80 - Math.floor(pixels.findIndex((byte) => byte > 0) / 4 / frame.width);
  };
  expect(rise("ǘ") - rise("ü")).toBeGreaterThan(15);
});

test("a text doesn't show the letters of the last one, however finely it is drawn", () => {
  const looks = ["no", "on"].map((text) => {
    const label = stage.root.addChild(new Label(text, { size: 70, lineHeight: 110 }));
    // 256 pixels are then as high as the screen but for a rest. With its line, the canvas has that height in any font.
    label.sharpAt(256 / (stage.renderer.height + 0.9));
    stage.draw();
    // Gone before the second label is made, so that this one can be drawn on what the first leaves
    // behind.
    label.destroy({ children: true });
    return (stage.renderer.canvas as HTMLCanvasElement).toDataURL();
  });
  expect(looks[0] === looks[1]).toBe(false);
});
