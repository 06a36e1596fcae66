/*
 * Destroying a group with its children must also free the geometry of a shape inside.
 */
import { expect, test } from "vitest";
import { box, group } from "./build";

test("a shape's geometry goes with the page that it is on", () => {
  const shape = box(10, 10);
  const { context } = shape.draw;
  group({}, shape).destroy({ children: true });
  expect(context.destroyed).toBe(true);
});
