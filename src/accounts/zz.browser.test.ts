/*
 * Opens the parent page, lets its clock run and draws the stage, then asks the renderer's event
 * boundary what a touch at the middle of the close button hits. It ends by throwing the chain of
 * parents, with coordinates and sizes, as the error's message.
 */
import { test } from "vitest";
import { openApp } from "../../test/app";
import { stage } from "../platform/stage";
import { clock } from "../platform/clock";
import { PopParentPage } from "./PopParentPage";
test("x", async () => {
  await openApp(["com"]);
  const p = PopParentPage.Ins;
  p.open();
  clock.advance(400);
  stage.draw();
  const { x, y } = p.popCloseBtn.middleIn(stage.root);
  const g = stage.root.toGlobal({ x, y });
  const events = (stage.renderer as any).events;
  events.rootBoundary.rootTarget = stage.root;
  let hit = events.rootBoundary.hitTest(g.x, g.y);
  const names = [];
  while (hit) { names.push(`${hit.constructor.name}:${hit.eventMode}:${hit === p.popCloseBtn}`); hit = hit.parent; }
  throw new Error([x, y, g.x, g.y, names.join(" < "), stage.width, stage.height, p.children.map(c=>c.constructor.name+c.alpha)].join(" | "));
});
