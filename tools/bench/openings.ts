import type { Browser } from "playwright";
import { buildDoors } from "../visit/build";
import { serve } from "../visit/serve";
import { CHAPTER, Visit } from "../visit/Visit";

declare global {
  interface Window {
    /** Milliseconds until what is being timed stood. */
    took: Promise<number>;
  }
}

/** Those that are in view when the home opens. */
const TOPICS = ["fruit", "animal", "numbers"];
const STROKE_PAGES = ["write.html?zi=天&type=quiz", "bihua.html?zi=蟹&type=animation&action=1"];

/** From the lifted finger to the chapter's page, drawn with all its pictures; each topic for the first time. */
async function chapters(browser: Browser, address: string): Promise<number[]> {
  const visit = await Visit.begin(browser);
  const { page } = visit;
  await visit.bringHost();
  await visit.comeBy("en", "plain");
  await visit.remember({ showXy: "1" });
  await page.goto(address);
  await visit.go("ImgBtn_Enter");
  const times: number[] = [];
  for (const topic of TOPICS) {
    await visit.see(`${topic}Btn`);
    await page.evaluate((chapter) => {
      window.took = new Promise<Event>((lifted) =>
        addEventListener("pointerup", lifted, { once: true }),
      ).then(async ({ timeStamp }) => {
        do await new Promise(requestAnimationFrame);
        while (!(window.eyes.has([chapter]) && window.eyes.isWhole()));
        await new Promise(requestAnimationFrame);
        return performance.now() - timeStamp;
      });
    }, CHAPTER);
    await visit.go(`${topic}Btn`);
    times.push(await page.evaluate(() => window.took));
    await visit.touchUntil(["closeBtn"], () => visit.has(`${topic}Btn`));
  }
  await page.close();
  return times;
}

/** From asking for the page, with nothing cached, to the frame that has its character. */
async function strokes(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: { width: 520, height: 520 } });
  await page.addInitScript(() => {
    window.took = (async () => {
      do await new Promise(requestAnimationFrame);
      while (!document.querySelector("svg path"));
      return performance.now();
    })();
  });
  await page.goto(address);
  await page.locator("svg path").first().waitFor({ state: "attached" });
  const time = await page.evaluate(() => window.took);
  await page.close();
  return time;
}

/** What a child waits for in the middle of things, in milliseconds. These want a quiet machine. */
export async function openings(browser: Browser): Promise<Record<string, number[]>> {
  const { address, close } = await serve(buildDoors());
  const strokeTimes: number[] = [];
  for (const page of STROKE_PAGES) strokeTimes.push(await strokes(browser, `${address}game/hanzi/${page}`));
  const chapterTimes = await chapters(browser, address);
  close();
  return { "English topic to its chapter": chapterTimes, "stroke pages: writing, showing": strokeTimes };
}
