import { setTimeout } from "node:timers/promises";
import type { Browser } from "playwright";
import { type Served, serve } from "../visit/serve";
import { GAME, Visit } from "../visit/Visit";
import type { doors } from "../visit/ways";

/** What is still being fetched ahead counts too: so long the line must have been quiet. */
const QUIET_MS = 700;

/** A first run by one front door: what has been loaded at the enter button, and in the first game. */
export async function comeIn(browser: Browser, folder: string, door: (typeof doors)[number]) {
  const { address, served, close } = await serve(folder);
  const visit = await Visit.begin(browser);
  const { page } = visit;
  const taken = async (): Promise<{ loaded: Served[]; decoded: number }> => {
    while (Date.now() < served.at(-1)!.at + QUIET_MS) await setTimeout(100);
    return { loaded: [...served], decoded: await page.evaluate(() => window.eyes.decoded()) };
  };
  await visit.bringHost();
  await visit.hurry();
  await visit.comeBy(door.course, door.edition);
  await page.goto(address);
  await visit.go("agree");
  await visit.see("ImgBtn_Enter");
  const enter = await taken();
  await visit.go("ImgBtn_Enter", ...door.way);
  await visit.reach(GAME);
  const game = await taken();
  await page.close();
  close();
  return { enter, game, faults: visit.faults };
}
