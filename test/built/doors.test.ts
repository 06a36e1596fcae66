import { afterAll, afterEach, expect, test } from "vitest";
import { openBrowser } from "#tools/browser";
import { buildDoors } from "#tools/visit/build";
import { serve } from "#tools/visit/serve";
import { GAME, Visit } from "#tools/visit/Visit";
import { doors, ways } from "#tools/visit/ways";

const [server, browser] = await Promise.all([serve(buildDoors({ VITE_STAND_IN: "1" })), openBrowser()]);
afterEach(() => Promise.all(browser.contexts().map((context) => context.close())));
afterAll(async () => {
  await browser.close();
  server.close();
});

async function enter(course: string, edition: string, stored = {}): Promise<Visit> {
  const visit = await Visit.begin(browser);
  await visit.hurry();
  await visit.comeBy(course, edition);
  await visit.remember({ showXy: "1", ...stored });
  await visit.page.goto(server.address);
  await visit.go("ImgBtn_Enter");
  return visit;
}

test.each(doors)(
  "$course, $edition: the first game opens with nothing missing",
  async ({ course, edition, way }) => {
    const visit = await enter(course, edition);
    await visit.go(...way);
    await visit.reach(GAME);
    expect(visit.faults).toEqual([]);
  },
);

test("with the host's stand-in, the other courses are open, also after their code has failed to come", async () => {
  const visit = await enter("sx", "plain");
  const { page } = visit;
  await page.route("**/assets/characters-*.js", (route) => route.fulfill({ status: 500 }), { times: 1 });
  await visit.go("moreGroup", "szBtn");
  await visit.go("ImgBtn_Enter", "moreGroup", "szBtn", ...ways.sz.plain);
  await visit.reach(GAME);
  expect(visit.faults).toEqual([expect.stringContaining("Some code can't be had.")]);
});

test("with the host's stand-in, a character can be written", async () => {
  const visit = await enter("sz", "plain", { szLessons: ",sz_天_write" });
  await visit.go("tiles.0", "chapsContainer.children.1", "btn_Ok");
  await visit.page.frameLocator("iframe").locator("svg path").first().waitFor({ state: "attached" });
  expect(visit.faults).toEqual([]);
});
