import type { Browser } from "playwright";
import { buildApp } from "../visit/build";
import { serve } from "../visit/serve";
import { CHAPTER, GAME, Visit } from "../visit/Visit";
import { ways } from "../visit/ways";

/** Only the hub of all courses has this door. */
const HUB = "enVireoBtn";

/** The hub's doors, and the way from each to a game. */
const doors = Object.entries(ways).flatMap(([course, { plain, vireo }]) => [
  ...(course === "nl" ? [] : [[`${course}VireoBtn`, ...vireo]]),
  [`${course}Btn`, ...plain],
]);

const TOPICS = ["fruit", "family", "ocean", "park"];
const LESSONS = ["buttons.0", "buttons.4", "buttons.9"];

const BACK = ["moreGroup", "btn_Close", "closeBtn"];

/** Goes to a game of every course in both editions, and to several of the English topics. */
export async function walk(browser: Browser) {
  const { address, close } = await serve(buildApp());
  const visit = await Visit.begin(browser);
  const { page } = visit;
  const backTo = (member: string) => visit.touchUntil(BACK, () => visit.has(member));
  await visit.bringHost();
  await visit.hurry();
  await visit.remember({ showXy: "1" });
  await page.goto(address);
  await visit.go("ImgBtn_Enter");
  for (const way of doors) {
    await backTo(HUB);
    await visit.go(...way);
    await visit.reach(GAME);
  }
  await backTo(HUB);
  // A child with an account, who has been through all English lessons.
  await page.evaluate(() => Object.assign(localStorage, { userid: "7", enLessons: ",1414" }));
  await visit.go("enBtn");
  for (const topic of TOPICS) {
    await visit.scrollTo(`${topic}Btn`);
    await visit.go(`${topic}Btn`);
    for (const lesson of LESSONS) {
      await visit.scrollTo(lesson);
      await visit.go(lesson);
      await visit.reach(GAME);
      await backTo(CHAPTER);
    }
    await backTo(`${topic}Btn`);
  }
  const mostDecoded = await page.evaluate(() => window.eyes.mostDecoded);
  await page.close();
  close();
  return { mostDecoded, faults: visit.faults };
}
