import type { Browser, Page } from "playwright";
import { build } from "vite";
import type { bench } from "./bench/scenes";
import { openBrowser, serveApp } from "./browser";
import { type Served, serve } from "./visit/serve";

declare global {
  interface Window {
    bench: typeof bench;
    /** When the page's first screen stood. */
    standing?: number;
  }
}

// Measures the build in dist/ and the app's scenes, and prints what came out beside what is wanted.

const EMPTY = ".cache/bench";
const SCENE = "MathMainPanel" as const;

interface Launch {
  /** Milliseconds until the first screen stood. */
  ms: number;
  /** What had been loaded by then, and until all was quiet. */
  first: Served[];
  all: Served[];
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
      requestAnimationFrame(() => {
        window.standing ??= Date.now();
      });
    };
  });
  const start = Date.now();
  await page.goto(address, { waitUntil: "networkidle" });
  await page.waitForFunction(() => window.standing !== undefined);
  const standing = (await page.evaluate(() => window.standing))!;
  await page.close();
  close();
  return { ms: standing - start, first: served.filter(({ at }) => at <= standing), all: served };
}

/** The fastest of some launches: the others had to wait for something else. */
async function bestLaunch(browser: Browser, folder: string): Promise<Launch> {
  const runs: Launch[] = [];
  for (let i = 0; i < 4; i++) runs.push(await launch(browser, folder));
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

const rows: Record<string, { measured: string; wanted?: string }> = {};

await build({
  configFile: false,
  logLevel: "warn",
  root: "tools/bench/empty",
  base: "./",
  build: { outDir: `../../../${EMPTY}`, emptyOutDir: true, target: "es2022" },
});
const browser = await openBrowser();
const [app, empty] = [await bestLaunch(browser, "dist"), await bestLaunch(browser, EMPTY)];
rows["launch screen: stands after"] = { measured: `${app.ms} ms` };
rows["  an empty page with the drawing library"] = { measured: `${empty.ms} ms` };
rows["  loaded"] = { measured: size(app.first), wanted: "1.5 MB" };
rows["  requests"] = { measured: `${app.first.length}`, wanted: "30" };
rows["enter button: loaded"] = { measured: size(app.all), wanted: "3 MB" };

const server = await serveApp();
const page = await browser.newPage({ viewport: { width: 1334, height: 750 } });
await page.goto(`${server.address}tools/bench/scenes.html`);
await page.waitForFunction(() => window.bench !== undefined, undefined, { timeout: 120_000 });
const frame = await page.evaluate((scene) => window.bench.frame(scene), SCENE);
rows[`${SCENE}: script a frame`] = { measured: `${frame.app.toFixed(2)} ms` };
rows["  the same picture without the app"] = { measured: `${frame.alone.toFixed(2)} ms` };
rows["  ratio"] = { measured: (frame.app / frame.alone).toFixed(2), wanted: "1.3" };

await page.evaluate(() => window.bench.openGames(10));
const ten = await heap(page);
await page.evaluate(() => window.bench.openGames(90));
const hundred = await heap(page);
rows["memory after ten games"] = { measured: megabytes(ten) };
rows["  after a hundred"] = { measured: megabytes(hundred) };
await page.evaluate(() => window.bench.openGames(100));
rows["  after two hundred"] = { measured: megabytes(await heap(page)) };
rows["  ratio of the first two"] = { measured: (hundred / ten).toFixed(2), wanted: "1.1" };

await browser.close();
await server.close();
console.table(rows);
