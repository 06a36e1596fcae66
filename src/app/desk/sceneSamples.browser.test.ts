/*
 * Checks that the page name of each scene game, through its sample or else by opening the screen,
 * brings up that very page. All cases share one app, cleared after each.
 */
import { afterEach, expect, test } from "vitest";
import { screens } from "#core/screens";
import { sceneGames } from "#english/sceneGames";
import { clock } from "#platform/clock";
import { openApp } from "#test/app";
import { closeAll, scenePage } from "#test/scenes";
import { sceneSamples } from "./sceneSamples";

await openApp();
afterEach(closeAll);

test.each(Object.values(sceneGames))("the gallery opens $page by its name alone", ({ page }) => {
  (sceneSamples[page] ?? (() => screens.get(page).open()))();
  clock.advance(3000);
  expect(scenePage()).toBeInstanceOf(screens.classOf(page));
});
