import type { FrameLocator, Page } from "playwright";
import { afterAll, afterEach, expect, test } from "vitest";
import { colors } from "#hanzi/Paper";
import { openBrowser } from "#tools/browser";
import { buildDoors } from "#tools/visit/build";
import { serve } from "#tools/visit/serve";
import { GAME, type Place, type Spot, Visit } from "#tools/visit/Visit";
import { doors, ways } from "#tools/visit/ways";
import 天 from "../../resource/assets/strokes/天.json";

const SLOW = { timeout: 20_000 };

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
  const code = "**/assets/characters-*.js";
  await page.route(code, (route) => route.fulfill({ status: 500 }));
  page.once("framenavigated", () => page.unroute(code));
  await visit.go("moreGroup", "szBtn");
  await visit.go("ImgBtn_Enter", "moreGroup", "szBtn", ...ways.sz.plain);
  await visit.reach(GAME);
  expect(visit.faults).toEqual([expect.stringContaining("Something that the app needs can't be had.")]);
});

const SILENCE_MS = 4000;

/** The line dies under all requests of this kind, and is as good as new after some seconds. */
async function dieFor(silent: RegExp, begin: () => Promise<unknown>): Promise<void> {
  server.line.silent = silent;
  await begin();
  await new Promise((go) => setTimeout(go, SILENCE_MS));
  server.line.silent = undefined;
}

test("when everything at the start stays unanswered, a reload works", async () => {
  const visit = await Visit.begin(browser);
  await visit.comeBy("en", "plain");
  await visit.remember({ showXy: "1" });
  await dieFor(/^(assets|resource)/, () => visit.page.goto(server.address, { waitUntil: "commit" }));
  await visit.page.reload();
  await visit.see("ImgBtn_Enter");
});

test.each([
  ["a file of the launch screen", "**/default.res*"],
  ["one of its scripts", "**/assets/start-*"],
])("a start that lacks %s is made anew, until the file is there", async (_, file) => {
  const visit = await Visit.begin(browser);
  await visit.comeBy("sx", "plain");
  await visit.remember({ showXy: "1" });
  // Each is asked for once more when it is needed.
  await visit.page.route(file, (route) => route.fulfill({ status: 500 }), { times: 2 });
  await visit.page.goto(server.address);
  await visit.see("ImgBtn_Enter");
});

test("a phone that needs no polyfills opens the app without them, and doesn't start it anew", async () => {
  const visit = await Visit.begin(browser);
  await visit.comeBy("sx", "plain");
  await visit.remember({ showXy: "1" });
  await visit.page.route("**/polyfills-*", (route) => route.fulfill({ status: 500 }));
  await visit.page.goto(server.address);
  await visit.see("ImgBtn_Enter");
  expect(visit.faults).toEqual([]);
});

test("scripts that somebody else has put into the page don't concern the start", async () => {
  const visit = await Visit.begin(browser);
  await visit.comeBy("sx", "plain");
  await visit.remember({ showXy: "1" });
  await visit.page.route(server.address, async (route) => {
    const response = await route.fetch();
    const body = (await response.text()).replace(
      "</body>",
      '<script type="module">0</script><script type="module" src="/counter/assets/blocked.js"></script>$&',
    );
    await route.fulfill({ response, body });
  });
  await visit.page.goto(server.address);
  await visit.see("ImgBtn_Enter");
  expect(visit.faults.join()).not.toContain("can't be had");
});

test("when the code of a lesson's first game stays unanswered, it is asked for again, and the child plays", async () => {
  const visit = await enter("en", "plain");
  await visit.go("fruitBtn");
  await visit.see("buttons.0");
  await dieFor(/^assets/, () => visit.go("buttons.0"));
  await visit.reach(GAME);
});

/** Writes 天 with a finger, on a sheet whose spots lie at these places. */
async function write(
  visit: Visit,
  sheet: Page | FrameLocator,
  placeOf: (spot: Spot) => Promise<Place> | Place,
) {
  await sheet.locator("svg path").first().waitFor();
  for (const way of 天.medians)
    await visit.draw(await Promise.all(way.map(([x, y]) => placeOf([x! / 1000, y! / 1000]))));
  await expect.poll(() => sheet.locator(`path[fill="${colors.ink}"]`).count(), SLOW).toBe(天.medians.length);
}

test.each([
  ["write", 9 / 10],
  ["bihua", 4 / 7],
  ["index", 2 / 3],
])(
  "a finger writes on the page %s, grown since it was opened, even if strokes were refused once",
  async (name, share) => {
    const visit = await Visit.begin(browser);
    const { page } = visit;
    await page.route("**/strokes/*", (route) => route.fulfill({ status: 503 }), { times: 1 });
    await page.setViewportSize({ width: 200, height: 200 });
    await page.goto(`${server.address}game/hanzi/${name}.html?zi=天&type=quiz`);
    await page.setViewportSize({ width: 400, height: 400 });
    await write(visit, page, ([x, y]) => ({ x: x * 400 * share, y: y * 400 * share }));
    expect(visit.faults).toEqual([]);
  },
);

test.each([
  ["lies across", { width: 534, height: 300 }],
  ["has been turned upright", { width: 320, height: 640 }],
])("with the host's stand-in, a finger writes on the game's grid of a phone that %s", async (_, screen) => {
  const visit = await enter("sz", "plain", { szLessons: ",sz_天_write" });
  const { page } = visit;
  await visit.go("tiles.0", "chapsContainer.children.1", "btn_Ok");
  await visit.see("character");
  await page.setViewportSize(screen);
  await page.waitForFunction(
    (width) => document.querySelector("canvas")!.clientWidth === width,
    screen.width,
  );
  await write(visit, page.frameLocator("iframe"), (spot) => visit.place("character.parent", spot));
  await visit.go("Img_Next");
  await visit.see("btn_Ok");
  expect(await page.evaluate(() => localStorage.getItem("szLessons"))).toContain("sz_天_drill");
  expect(visit.faults).toEqual([]);
});

test("a writing sheet whose code stays unanswered is laid anew", async () => {
  const visit = await enter("sz", "plain", { szLessons: ",sz_天_write" });
  await visit.go("tiles.0", "chapsContainer.children.1");
  await visit.see("btn_Ok");
  await dieFor(/^assets/, () => visit.go("btn_Ok"));
  await visit.page.frameLocator("iframe").locator("svg path").first().waitFor();
});

test("a mouse leads from field to field of the login form, and each takes what is typed", async () => {
  const visit = await enter("sx", "plain");
  const { keyboard } = visit.page;
  await visit.click("btn_Login");
  await visit.passGate();
  await visit.see("submitBtn");
  await visit.click("mobile");
  await keyboard.type("13800138000");
  await visit.click("code");
  await keyboard.type("123456");
  await visit.click("agreeXyCheck");
  await keyboard.press("Backspace");
  expect([await visit.read("mobile"), await visit.read("code")]).toEqual(["13800138000", "123456"]);
});
