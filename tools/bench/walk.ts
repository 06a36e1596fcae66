import type { Browser } from "playwright";
import { serve } from "../visit/serve";
import { GAME, Visit } from "../visit/Visit";
import { ways } from "../visit/ways";

/** Only the hub of all courses has this door. */
const HUB = "enVireoBtn";

/** The hub's doors, and the way from each to a game. */
const doors = Object.entries(ways).flatMap(([course, { plain, vireo }]) => [
  ...(course === "nl" ? [] : [[`${course}VireoBtn`, ...vireo]]),
  [`${course}Btn`, ...plain],
]);

/** Goes to the build's first game, and then to one of every course in both editions. All figures are bytes. */
export async function walk(browser: Browser) {
  const { address, served, close } = await serve("dist");
  const visit = await Visit.begin(browser);
  const { page } = visit;
  const loaded = () => served.reduce((sum, { bytes }) => sum + bytes, 0);
  await visit.bringHost();
  await visit.hurry();
  await page.goto(address);
  await visit.go("agree");
  await visit.see("ImgBtn_Enter");
  await page.waitForLoadState("networkidle");
  const enter = { loaded: loaded(), decoded: await page.evaluate(() => window.eyes.decoded()) };
  await visit.go("ImgBtn_Enter", ...ways.sx.plain);
  await visit.reach(GAME);
  const game = { loaded: loaded(), decoded: await page.evaluate(() => window.eyes.decoded()) };
  for (const way of doors) {
    await visit.touchUntil(["moreGroup", "btn_Close", "closeBtn"], () => visit.has(HUB));
    await visit.go(...way);
    await visit.reach(GAME);
  }
  const mostDecoded = await page.evaluate(() => window.eyes.mostDecoded);
  await page.close();
  close();
  return { enter, game, mostDecoded, faults: visit.faults };
}
