import type { Browser, Page } from "playwright";
import { build } from "vite";
import { comeIn } from "./bench/doors";
import { openings } from "./bench/openings";
import type { bench } from "./bench/scenes";
import { walk } from "./bench/walk";
import { openBrowser, openPage } from "./browser";
import { buildApp, buildDoors, buildScenes } from "./visit/build";
import { type Served, serve } from "./visit/serve";
import { doors } from "./visit/ways";

declare global {
  interface Window {
    bench: typeof bench;
    /** When the page's first screen was opened, and when it stood. */
    opened?: number;
    standing?: number;
  }
}

// Measures builds of its own, without any settings, and prints what came out beside what is wanted.
// npm run bench -- start doors walk frame memory openings: only these parts.

const EMPTY = ".cache/bench";
const HOMES = ["MathMainPanel", "mainPage"] as const;

/** Seconds of a scene that are drawn. The first only warm the script up. */
const ROUNDS = { cold: 30, counted: 61 };

interface Launch {
  /** Milliseconds until the first screen stood. */
  ms: number;
  /** What had been loaded by then. */
  loaded: Served[];
}

/** Opens a page for the first time, as on a phone whose owner has agreed to the terms. */
async function launch(browser: Browser, folder: string): Promise<Launch> {
  const { address, served, close } = await serve(folder);
  const page = await openPage(browser, { viewport: { width: 1334, height: 750 } });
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

/** Milliseconds that a frame keeps the page's own thread at work: waiting for others, or for a core, doesn't count. */
async function frameTimes(page: Page): Promise<{ app: number; alone: number }> {
  const session = await page.context().newCDPSession(page);
  await session.send("Performance.enable", { timeDomain: "threadTicks" });
  const worked = async () => {
    const { metrics } = await session.send("Performance.getMetrics");
    return 1000 * metrics.find(({ name }) => name === "ThreadTime")!.value;
  };
  const timeOf = async (way: "app" | "alone") => {
    const before = await worked();
    const frames = await page.evaluate((way) => window.bench.draw(way), way);
    return ((await worked()) - before) / frames;
  };
  const rounds = [];
  for (let i = 0; i < ROUNDS.cold + ROUNDS.counted; i++)
    rounds.push({ app: await timeOf("app"), alone: await timeOf("alone") });
  await session.detach();
  // The two times of a round were taken on the same machine, however busy; the round with the middle ratio counts.
  const sorted = rounds
    .slice(ROUNDS.cold)
    .sort((one, other) => one.app / one.alone - other.app / other.alone);
  return sorted[sorted.length >> 1]!;
}

const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const size = (files: Served[]) => megabytes(files.reduce((sum, { bytes }) => sum + bytes, 0));

let rows: Record<string, { measured: string; wanted?: string }> = {};

const browser = await openBrowser();

let scenes: string | undefined;

/** Works with a page on which any screen can be opened. It is tiny, for only its script is measured. */
async function withScenes(work: (page: Page) => Promise<void>): Promise<void> {
  scenes ??= buildScenes();
  const { address, close } = await serve(scenes);
  const page = await openPage(browser, { viewport: { width: 80, height: 45 } });
  await page.goto(address);
  await page.waitForFunction(() => window.bench !== undefined, undefined, { timeout: 120_000 });
  await work(page);
  await page.close();
  close();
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
    const [app, empty] = [await bestLaunch(browser, buildApp()), await bestLaunch(browser, EMPTY)];
    rows["launch screen: stands after"] = { measured: `${app.ms} ms` };
    rows["  an empty page with the drawing library"] = { measured: `${empty.ms} ms` };
    rows["  ratio of these times"] = { measured: (app.ms / empty.ms).toFixed(2), wanted: "2" };
    rows["  loaded"] = { measured: size(app.loaded), wanted: "1.5 MB" };
    rows["  requests"] = { measured: `${app.loaded.length}`, wanted: "30" };
  },

  async doors() {
    const folder = buildDoors();
    for (const door of doors) {
      const { enter, game, faults } = await comeIn(browser, folder, door);
      rows[
        `${door.course}, ${door.edition}: loaded at the enter button; in the first game; decoded at the button`
      ] = {
        measured: [size(enter.loaded), size(game.loaded), megabytes(enter.decoded)].join("; "),
        wanted: "1.8 MB; 3.5 MB; 80 MB",
      };
      for (const fault of faults) console.warn(fault);
    }
  },

  async walk() {
    const { mostDecoded, faults } = await walk(browser);
    rows["all courses: most decoded"] = { measured: megabytes(mostDecoded), wanted: "160 MB" };
    for (const fault of faults) console.warn(fault);
  },

  frame: () =>
    withScenes(async (page) => {
      for (const home of HOMES) {
        await page.evaluate((home) => window.bench.show(home), home);
        const { app, alone } = await frameTimes(page);
        rows[`${home}: script a frame, and without the app`] = {
          measured: `${app.toFixed(3)} ms, ${alone.toFixed(3)} ms`,
        };
        rows[`  ratio for ${home}`] = { measured: (app / alone).toFixed(2), wanted: "1.3" };
      }
    }),

  async memory() {
    for (const [what, open] of [
      ["games", "openGames"],
      ["English games", "openPages"],
    ] as const) {
      await withScenes(async (page) => {
        const after = async (count: number) => {
          await page.evaluate(([open, count]) => window.bench[open](count), [open, count] as const);
          return heap(page);
        };
        const heaps = [await after(10), await after(90), await after(100)] as const;
        rows[`script's memory after 10, 100, 200 ${what}`] = { measured: heaps.map(megabytes).join(", ") };
        rows[`  100 against 10 ${what}`] = { measured: (heaps[1] / heaps[0]).toFixed(2), wanted: "1.1" };
      });
    }
  },

  async openings() {
    for (const [what, times] of Object.entries(await openings(browser))) {
      rows[what] = { measured: `${times.map(Math.round).join(", ")} ms`, wanted: "500 ms" };
    }
  },
};

const named = process.argv.slice(2);
for (const [name, measure] of Object.entries(parts)) {
  if (named.length > 0 && !named.includes(name)) continue;
  rows = {};
  await measure().catch((error) => {
    console.error(error);
    process.exitCode = 1;
  });
  console.table(rows);
}
await browser.close();
// A part that has failed leaves its server open, which would keep the process waiting.
process.exit();
