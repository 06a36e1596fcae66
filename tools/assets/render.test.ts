/*
 * Renders small drawings and checks the cut, its place in the whole picture, and the errors; the
 * last test covers only how an icon's body is split into shapes.
 */
import { expect, test } from "vitest";
import { drawing, icon, write } from "#art/pictures/drawing";
import { shapes } from "./icons";
import { render } from "./render";

const square = '<rect x="20" y="30" width="40" height="10" fill="red"/>';

test("a picture loses its empty edges and remembers them", async () => {
  const { pixels, ...frame } = await render(drawing(100, 80, square), 1.5);
  // The rectangle's numbers times 1.5: x 20 becomes left 30, height 10 becomes 15, while the full
  // size comes from the drawing's 100 by 80.
  expect(frame).toEqual({ left: 30, top: 45, width: 60, height: 15, fullWidth: 150, fullHeight: 120 });
  expect([...pixels.subarray(0, 4)]).toEqual([255, 0, 0, 255]);
});

test("an empty picture still has a place", async () => {
  expect(await render(drawing(10, 10), 1)).toMatchObject({ width: 1, height: 1, fullWidth: 10 });
});

test("icons and texts are put in", async () => {
  // A drawing of width 0 takes its width from the text and its margins, so the two full widths can
  // be compared.
  const wide = await render(drawing(0, 100, write("mm<", "letter", 60, 5, 70)), 1);
  const narrow = await render(drawing(0, 100, write("i", "letter", 60, 5, 70)), 1);
  expect(wide.fullWidth).toBeGreaterThan(3 * narrow.fullWidth);
  expect(wide.width).toBeGreaterThan(80);
  const half = await render(drawing(200, 200, icon("red-apple", 100, 100, 100)), 1);
  expect(half.left).toBeGreaterThanOrEqual(100);
  expect(half.width).toBeGreaterThan(70);
});

test("what no file has is named, not left out", async () => {
  await expect(render(drawing(9, 9, icon("no-such-icon")), 1)).rejects.toThrow("no-such-icon");
  await expect(render(drawing(9, 9, write("字", "number", 9, 0, 0)), 1)).rejects.toThrow("字");
});

test("an icon's shapes are its outermost elements", () => {
  // The inner group has to stay whole, and the one that closes itself mustn't count as opened.
  const body =
    '<g fill="none"><path d="M1"/><g filter="url(#a)"><path d="M2"/></g><defs><g id="a"/></defs></g>';
  expect(shapes(body)).toEqual([
    '<path d="M1"/>',
    '<g filter="url(#a)"><path d="M2"/></g>',
    '<defs><g id="a"/></defs>',
  ]);
  expect(shapes('<defs><path id="a"/></defs><g><path d="M1"/></g>')).toEqual([
    '<defs><path id="a"/></defs>',
    '<path d="M1"/>',
  ]);
});
