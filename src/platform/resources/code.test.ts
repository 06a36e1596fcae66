/*
 * Checks how `awaitCode` and `importCode` bring the app back when code is lost, with the browser
 * around them replaced by stubs and fake timers. `line` plays the network, and a test changes it
 * to let the line die or come back. Each `start` loads the modules afresh, so what one start hands
 * to the next goes through `stored`. A new start shows as a call of `restart`, which leaves the
 * old code running.
 */
import { beforeEach, expect, test, vi } from "vitest";

// In development `awaitCode` hands the import back as it is, and nothing would start anew.
vi.stubEnv("DEV", false);

const APP = '<div id="stage"></div>';
const PAGE = "app/?course=maths#home";
const restart = vi.fn();
const stored = new Map<string, string>();

/** What the server gives for each address; it is silent at the others. */
let line: Record<string, BodyInit>;
/** What has come past the browser's cache. */
let renewed: string[];

/** A new start: nothing of the page before is left. */
async function start() {
  vi.resetModules();
  // The old modules' loops wait on timers, and would go on calling `restart` beside the new ones.
  vi.clearAllTimers();
  const { download } = await import("../http");
  return { ...(await import("./code")), download };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockReturnValue();
  restart.mockClear();
  renewed = [];
  vi.stubGlobal("location", { href: PAGE, replace: restart });
  vi.stubGlobal("window", { stop() {} });
  const scripts = () => Object.keys(line).filter((name) => name.endsWith(".js"));
  vi.stubGlobal("document", { querySelectorAll: () => scripts().map((href) => ({ href })) });
  vi.stubGlobal("localStorage", {
    getItem: (key: string) => stored.get(key) ?? null,
    setItem: (key: string, value: string) => stored.set(key, value),
  });
  vi.stubGlobal("fetch", async (address: string, { cache, signal }: RequestInit) => {
    // Read once and kept, since a getter in `line` may change the line as it is read.
    const answer = line[address];
    if (answer && cache === "reload") renewed.push(address);
    if (answer) return new Response(answer);
    return new Promise((_, fail) => signal!.addEventListener("abort", fail));
  });
});

test("code that is lost makes the app start anew, but not into a page that isn't its own", async () => {
  const hotel = new Blob(["<title>Welcome to our hotel</title>"], { type: "text/html" });
  line = { [PAGE]: hotel, "maths.js": hotel, "drawing.js": "code" };
  const { awaitCode } = await start();
  void awaitCode(Promise.reject(new TypeError("Failed to fetch")));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(restart).not.toHaveBeenCalled();
  line[PAGE] = APP;
  // The page is asked for again after 3 s, so a try falls within these 5 s; after a restart the
  // next comes only 30 s later.
  await vi.advanceTimersByTimeAsync(5000);
  // With its hash, the address would load nothing.
  expect(restart.mock.calls).toEqual([["app/?course=maths"]]);
  // Only the script in whose place the browser has kept the hotel's page.
  expect(renewed).toEqual(["maths.js", PAGE]);
});

test("if the line dies again before the new start, the app waits: the browser would show a page of its own", async () => {
  line = {
    // The first look at the page succeeds and kills the line, so `renewFiles` can't fetch its
    // copy.
    get [PAGE]() {
      line = {};
      return APP;
    },
  };
  const { awaitCode } = await start();
  void awaitCode(Promise.reject(new TypeError("Failed to fetch")));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(restart).not.toHaveBeenCalled();
  line = { [PAGE]: APP };
  await vi.advanceTimersByTimeAsync(20_000);
  expect(restart).toHaveBeenCalledOnce();
});

test("while something is missing for good, the app starts anew less and less often", async () => {
  line = { [PAGE]: APP };
  let starts = 0;
  // Each rest is a tenth longer than the last: from about 3 s on, ten minutes hold some thirty
  // starts, where an unchanging rest would allow about 200.
  for (let second = 0; second < 600; second++) {
    if (restart.mock.calls.length === starts) {
      starts++;
      void (await start()).awaitCode(
        Promise.reject(new Error("The launch screen's pictures can't be loaded.")),
      );
    }
    await vi.advanceTimersByTimeAsync(1000);
  }
  expect(starts).toBeGreaterThan(10);
  expect(starts).toBeLessThan(50);
});

test("a stroke page, which awaits no code, leaves what a restart hands over to the app", async () => {
  stored.set("restart", "{}");
  const { awaitCode } = await start();
  expect(stored.get("restart")).toBe("{}");
  void awaitCode(Promise.resolve());
  expect(stored.get("restart")).toBe("");
});

test("code is waited for while the line brings files, and for longer after each start in vain", async () => {
  let send!: ReadableStreamDefaultController;
  const picture = new ReadableStream({
    start(controller) {
      send = controller;
    },
  });
  line = { picture, [PAGE]: APP, "maths.js": "code" };
  const { importCode, download } = await start();
  void importCode(() => new Promise(() => {}));
  void download("picture");
  // Each byte ends the silence, so these 60 s, twice the patience, don't count. Of the silence
  // that follows, 29 s are too few and 31 s are enough.
  for (let second = 0; second < 60; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    send.enqueue(new Uint8Array(1));
  }
  // The browser may ask for the code last.
  await vi.advanceTimersByTimeAsync(29_000);
  expect(restart).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(2000);
  expect(restart).toHaveBeenCalledOnce();

  // The start in vain has doubled `patience.times`: 30 s have become 60.
  void (await start()).importCode(() => new Promise(() => {}));
  await vi.advanceTimersByTimeAsync(59_000);
  expect(restart).toHaveBeenCalledOnce();
  await vi.advanceTimersByTimeAsync(2000);
  expect(restart).toHaveBeenCalledTimes(2);

  // Once the app has opened, a child who plays doesn't wait longer each time.
  const opened = await start();
  // Without this the patience would now be 4 times 30 s, and 31 s would bring no restart.
  opened.noteOpening();
  void opened.importCode(() => new Promise(() => {}));
  await vi.advanceTimersByTimeAsync(31_000);
  expect(restart).toHaveBeenCalledTimes(3);
});
