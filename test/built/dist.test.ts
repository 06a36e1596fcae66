import { readdirSync, readFileSync } from "node:fs";
import { afterAll, expect, test } from "vitest";
import { openBrowser } from "#tools/browser";
import { buildApp } from "#tools/visit/build";
import { serve } from "#tools/visit/serve";
import { GAME, Visit } from "#tools/visit/Visit";

const app = buildApp();
const [server, browser] = await Promise.all([serve(app), openBrowser()]);
afterAll(async () => {
  await browser.close();
  server.close();
});

/** Takes away what iOS 15.0 or Android web view 90 lacks. */
function growOld(): void {
  const newer: [object, string][] = [
    [Array.prototype, "at findLast findLastIndex toReversed toSorted toSpliced with"],
    [Object.getPrototypeOf(Int8Array.prototype), "at findLast findLastIndex toReversed toSorted with"],
    [String.prototype, "at isWellFormed toWellFormed"],
    [Set.prototype, "union intersection difference isSubsetOf"],
    [Object.getPrototypeOf(Object.getPrototypeOf([].keys())), "map filter find some every forEach toArray"],
    [Object, "hasOwn groupBy"],
    [Array, "fromAsync"],
    [Promise, "withResolvers"],
    [AbortSignal, "timeout any"],
    [Crypto.prototype, "randomUUID"],
    [CanvasRenderingContext2D.prototype, "roundRect letterSpacing"],
    [window, "structuredClone OffscreenCanvas requestIdleCallback"],
  ];
  for (const [owner, names] of newer)
    for (const name of names.split(" ")) Reflect.deleteProperty(owner, name);
}

test("the code has none of the syntax that stops an old web view from reading it", () => {
  const scripts = readdirSync(`${app}/assets`).filter((file) => file.endsWith(".js"));
  const tooNew = /\bstatic\s*\{|\(\?<[=!]/;
  expect(scripts.filter((file) => tooNew.test(readFileSync(`${app}/assets/${file}`, "utf8")))).toEqual([]);
});

test("whatever a browser has kept, it gives a page the list of pictures and the fonts of the same release", () => {
  const files = [`${app}/resource`, `${app}/resource/assets/pack/fonts`].flatMap((folder) =>
    readdirSync(folder),
  );
  expect(files.filter((file) => !/-[0-9a-f]{8}\.\w+$/.test(file))).toEqual(["assets"]);
});

test("whoever has the app has the names and licences of those whose work is in it", () => {
  expect(readFileSync(`${app}/CREDITS.md`, "utf8")).toContain("Allison Smith");
  expect(readFileSync(`${app}/licences/code.md`, "utf8")).toContain("pixi.js");
  expect(readdirSync(`${app}/licences`)).toEqual(expect.arrayContaining(readdirSync("licences")));
});

const page = readFileSync(`${app}/index.html`, "utf8");

test("the script that notices when others don't come waits for none of them", () => {
  expect(page.match(/assets\/(\w+)/)![1]).toBe("helpers");
});

test("where the processor plays the graphics card, the app draws on a plain canvas", async () => {
  const page = await browser.newPage();
  await page.goto(server.address);
  const canvas = page.locator("canvas");
  expect(await canvas.evaluate((canvas: HTMLCanvasElement) => canvas.getContext("2d") !== null)).toBe(true);
  await page.close();
});

test("a stroke page takes nothing of the app's start with it", () => {
  expect(readFileSync(`${app}/game/hanzi/write.html`, "utf8")).not.toMatch(/assets\/(start|drawing)-/);
});

test("on an old phone: from the first run's consent to a won chapter, which is kept", async () => {
  const visit = await Visit.begin(browser);
  const fetched: string[] = [];
  visit.page.on("request", (request) => {
    if (request.resourceType() === "fetch") fetched.push(request.url());
  });
  await visit.page.addInitScript(growOld);
  await visit.bringHost();
  await visit.hurry();
  await visit.page.goto(server.address);
  await visit.go("agree", "ImgBtn_Enter", "tiles.0", "chapsContainer.children.0", "btn_Ok");
  const isKept = () => visit.page.evaluate(() => localStorage.getItem("sxLessons") !== null);
  await visit.touchUntil(["GP_Finger", "btn_Ok"], isKept);
  await visit.see("btn_Ok");

  await visit.page.reload();
  await visit.go("ImgBtn_Enter", "tiles.0", "chapsContainer.children.1", "btn_Ok");
  await visit.reach(GAME);
  expect(visit.faults).toEqual([]);
  // What the page names itself would come twice where browsers may keep nothing.
  const scripts = fetched.filter((address) => address.endsWith(".js"));
  expect(scripts).not.toEqual([]);
  expect(scripts.filter((address) => page.includes(address.replace(/.*\//, "")))).toEqual([]);
});
