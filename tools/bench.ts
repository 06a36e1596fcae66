import type { Browser, Page } from "playwright";
import { build } from "vite";
import type { bench } from "./bench/scenes";
import { walk } from "./bench/walk";
import { openBrowser, serveApp } from "./browser";
import { type Served, serve } from "./visit/serve";

declare global {
  interface Window {
    bench: typeof bench;
    /** When the page's first screen was opened, and when it stood. */
    opened?: number;
    standing?: number;
  }
}

// Measures the build in dist/ and the app's scenes, and prints what came out beside what is wanted.
// npm run bench -- start walk frame memory: only these parts.

const EMPTY = ".cache/bench";
const SCENES = ["MathMainPanel", "mainPage"] as const;

interface Launch {
  /** Milliseconds until the first screen stood. */
  ms: number;
  /** What had been loaded by then. */
  loaded: Served[];
}

/** Opens a page for the first time, as on a phone whose owner has agreed to the terms. */
async function launch(browser: Browser, folder: string): Promise<Launch> {
  const { address, served, close } = await serve(folder);
  const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
  await page.addInitScript(() => {
    localStorage.setItem("showXy", "1");
    window.sendToNative = (message) => {
      // A screen that opens says how it wants to be held; from the next frame on it can be touched.
      if (!message.startsWith("screenOrientation")) return;
      window.opened ??= Date.now();
      requestAnimationFrame(() => {
        window.standing ??= Date.now();
      });
    };
  });
  const start = Date.now();
  await page.goto(address);
  await page.waitForFunction(() => window.standing !== undefined);
  const [opened = 0, standing = 0] = await page.evaluate(() => [window.opened, window.standing]);
  await page.close();
  close();
  return { ms: standing - start, loaded: served.filter(({ at }) => at <= opened) };
}

/** The fastest of some launches: the others had to wait for something else. */
async function bestLaunch(browser: Browser, folder: string): Promise<Launch> {
  const runs: Launch[] = [];
  for (let i = 0; i < 6; i++) runs.push(await launch(browser, folder));
  return runs.sort((one, other) => one.ms - other.ms)[0]!;
}

/** The page's own memory, after all that can be forgotten has been. */
async function heap(page: Page): Promise<number> {
  await page.evaluate(() => window.bench.settle());
  const session = await page.context().newCDPSession(page);
  for (let i = 0; i < 3; i++) await session.send("HeapProfiler.collectGarbage");
  const { usedSize } = await session.send("Runtime.getHeapUsage");
  await session.detach();
  return usedSize;
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const size = (files: Served[]) => megabytes(files.reduce((sum, { bytes }) => sum + bytes, 0));

let rows: Record<string, { measured: string; wanted?: string }> = {};

const browser = await openBrowser();

/** Works with a page on which any screen can be opened. */
async function withScenes(work: (page: Page) => Promise<void>): Promise<void> {
  const server = await serveApp();
  const page = await browser.newPage({ viewport: { width: 334, height: 188 } });
  await page.goto(`${server.address}tools/bench/scenes.html`);
  await page.waitForFunction(() => window.bench !== undefined, undefined, { timeout: 120_000 });
  await work(page);
  await page.close();
  await server.close();
}

const parts: Record<string, () => Promise<void>> = {
  async start() {
    await build({
      configFile: false,
      logLevel: "warn",
      root: "tools/bench/empty",
      base: "./",
      build: { outDir: `../../../${EMPTY}`, emptyOutDir: true },
    });
    const [app, empty] = [await bestLaunch(browser, "dist"), await bestLaunch(browser, EMPTY)];
    rows["launch screen: stands after"] = { measured: `${app.ms} ms` };
    rows["  an empty page with the drawing library"] = { measured: `${empty.ms} ms` };
    rows["  ratio of these times"] = { measured: (app.ms / empty.ms).toFixed(2), wanted: "2" };
    rows["  loaded"] = { measured: size(app.loaded), wanted: "1.5 MB" };
    rows["  requests"] = { measured: `${app.loaded.length}`, wanted: "30" };
  },

  async walk() {
    const { enter, game, mostDecoded, faults } = await walk(browser);
    rows["enter button: loaded"] = { measured: megabytes(enter.loaded), wanted: "2 MB" };
    rows["enter button: decoded"] = { measured: megabytes(enter.decoded), wanted: "80 MB" };
    rows["first game: loaded"] = { measured: megabytes(game.loaded), wanted: "3.5 MB" };
    rows["first game: decoded"] = { measured: megabytes(game.decoded) };
    rows["all courses: most decoded"] = { measured: megabytes(mostDecoded), wanted: "160 MB" };
    for (const fault of faults) console.warn(fault);
  },

  frame: () =>
    withScenes(async (page) => {
      for (const scene of SCENES) {
        const { app, alone } = await page.evaluate((scene) => window.bench.frame(scene), scene);
        rows[`${scene}: script a frame, and without the app`] = {
          measured: `${app.toFixed(2)} ms, ${alone.toFixed(2)} ms`,
        };
        rows[`  ratio for ${scene}`] = { measured: (app / alone).toFixed(2), wanted: "1.3" };
      }
    }),

  memory: () =>
    withScenes(async (page) => {
      const after = async (games: number) => {
        await page.evaluate((games) => window.bench.openGames(games), games);
        return heap(page);
      };
      const [ten, hundred, twoHundred] = [await after(10), await after(90), await after(100)];
      rows["script's memory after ten games"] = { measured: megabytes(ten) };
      rows["  after a hundred"] = { measured: megabytes(hundred) };
      rows["  after two hundred"] = { measured: megabytes(twoHundred) };
      rows["  ratio of the first two"] = { measured: (hundred / ten).toFixed(2), wanted: "1.1" };
    }),
};

const named = process.argv.slice(2);
for (const [name, measure] of Object.entries(parts)) {
  if (named.length > 0 && !named.includes(name)) continue;
  rows = {};
  await measure().catch((error) => console.error(error));
  console.table(rows);
}
await browser.close();
