/*
 * Runs the app's start several times in one process. Each start imports the modules afresh, so the
 * lessons can pass from one run to the next only through the stubbed browser globals, and loseCode
 * plays the failed download after which the app restarts itself.
 */
import { afterEach, expect, test, vi } from "vitest";

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/** The app's code runs from its beginning, on what is stored. */
async function start() {
  vi.resetModules();
  const { awaitCode } = await import("#platform/resources/code");
  const { eDBCenter } = await import("./eDBCenter");
  return {
    lessons: () => eDBCenter.ins.lessonSubjects,
    async loseCode() {
      // The promise's own resolve stands in for location.replace, so restarted is fulfilled when
      // the app replaces its page.
      const restarted = new Promise((replace) => vi.stubGlobal("location", { href: "index.html", replace }));
      void awaitCode(Promise.reject(new TypeError("Failed to fetch")));
      await vi.advanceTimersByTimeAsync(5000);
      await restarted;
    },
  };
}

test("the open lessons outlast the restarts that the app makes by itself, and not the user's", async () => {
  const stored = new Map([["enLessons", ",805"]]);
  vi.stubGlobal("localStorage", { getItem: stored.get.bind(stored), setItem: stored.set.bind(stored) });
  vi.stubGlobal("window", { stop() {} });
  vi.stubGlobal("document", { querySelectorAll: () => [] });
  vi.stubGlobal("fetch", async () => new Response('<div id="stage">'));
  vi.stubEnv("DEV", false);
  vi.spyOn(console, "error").mockReturnValue();
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const openAtStart = async () =>
    Object.entries((await start()).lessons()).flatMap(([id, isOpen]) => (isOpen ? id : []));

  const first = await start();
  Object.assign(first.lessons(), { 102: 1, 103: 1 });
  await first.loseCode();
  // This run doesn't get as far as the lessons.
  await (await start()).loseCode();
  expect(await openAtStart()).toEqual(["102", "103"]);
  // The start before had taken up the lessons and ended without loseCode, so nothing is carried
  // over to this one.
  expect(await openAtStart()).toEqual([]);
});
