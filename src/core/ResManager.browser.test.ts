/*
 * Checks when ResManager asks for resource groups and when it calls those who wait. Code and
 * lessons load at once here, so a test steers the timing through res.loadGroup alone, except the
 * last, which holds the code back. ResManager remembers loaded groups from test to test, so the
 * tests ask for modules and groups of their own, and a group loaded earlier isn't asked for again.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { LessonManager } from "#course/LessonManager";
import { res } from "#platform/resources/Resources";
import { standIns } from "#test/elsewhere";
import { ResManager } from "./ResManager";
import { screens } from "./screens";

standIns("LoadingPanel");
beforeEach(() => {
  vi.spyOn(screens, "load").mockResolvedValue();
  vi.spyOn(LessonManager, "load").mockResolvedValue();
});
afterEach(() => vi.restoreAllMocks());

test("a group that can't be had holds nobody up, and is asked for again", async () => {
  const log = vi.spyOn(console, "log").mockReturnValue();
  // loadGroup tells a failure by resolving to false rather than by rejecting; here only preload
  // fails.
  const asked = vi.spyOn(res, "loadGroup").mockImplementation(async (group) => group !== "preload");
  const open = () => new Promise<void>((done) => ResManager.openModule("math", done, false));
  await open();
  // The module's own group goes first, ahead of the shared ones.
  expect(asked.mock.calls.map(([group]) => group)).toEqual(["math", "preload", "com", "main"]);
  expect(log).toHaveBeenCalledExactlyOnceWith("加载资源preload出错");
  asked.mockClear();
  await open();
  // The three groups that came are remembered; only the failed one is tried again.
  expect(asked.mock.calls.map(([group]) => group)).toEqual(["preload"]);
});

test("while a course loads, the last who asks is called, and nothing is loaded twice", async () => {
  const asked = vi.spyOn(res, "loadGroup").mockResolvedValue(true);
  const first = vi.fn();
  ResManager.openModule("naoli", first, false);
  await new Promise<void>((done) => ResManager.openModule("english", done, false));
  // The second request took the place of the first, whose callback is dropped though its groups
  // still load.
  expect(first).not.toHaveBeenCalled();
  const groups = asked.mock.calls.map(([group]) => group);
  // A Set drops repeats, so the two lists are equal only if no group was asked for twice.
  expect(groups).toEqual([...new Set(groups)]);
  expect(groups).toEqual(expect.arrayContaining(["naoli", "englishVireo"]));
});

test("a module opens when its own groups have come, and at once if it lacks none, whatever else is on its way", async () => {
  const never = new Promise<boolean>(() => {});
  // An async function that returns a pending promise stays pending itself: game_write never comes,
  // while the other groups resolve to true.
  vi.spyOn(res, "loadGroup").mockImplementation(async (group) => group !== "game_write" || never);
  ResManager.openModule("write", undefined, false);
  await new Promise<void>((done) => ResManager.openModule("read", done, false));
  const opened = vi.fn();
  ResManager.openModule("read", opened, false);
  // Nothing is awaited in between, so the callback must have run inside openModule itself.
  expect(opened).toHaveBeenCalledOnce();
});

test("what was asked for before comes next when it is asked for again, also if nobody waits yet", () => {
  // No group ever arrives, so basket is still on its way when it is asked for the second time.
  vi.spyOn(res, "loadGroup").mockReturnValue(new Promise(() => {}));
  ResManager.openModule("basket", undefined, false);
  const want = vi.spyOn(res, "want");
  ResManager.openModule("basket", undefined, false);
  expect(want.mock.calls.flatMap(([groups]) => groups)).toContain("game_basket");
});

test("who waits for groups of its own is called whoever else asks, unless it has stopped waiting", async () => {
  vi.spyOn(res, "loadGroup").mockResolvedValue(true);
  const [first, gone, atOnce] = [vi.fn(), vi.fn(), vi.fn()];
  ResManager.whenLoaded(["topic_fruit"], first);
  // Stopped before its group can arrive, so this callback must never run.
  ResManager.whenLoaded(["topic_farm"], gone).stop();
  await new Promise<void>((done) => ResManager.openModule("shizi", done, false));
  // Both groups are there by now, so this one is called before the line below counts.
  ResManager.whenLoaded(["topic_fruit", "shizi"], atOnce);
  expect([first, gone, atOnce].map(({ mock }) => mock.calls.length)).toEqual([1, 0, 1]);
});

test("pictures have all their time behind the code: the line may have been dead while that was waited for", async () => {
  const asked = vi.spyOn(res, "loadGroup").mockResolvedValue(true);
  let come = () => {};
  vi.mocked(screens.load).mockReturnValue(
    new Promise((done) => {
      // Keeps the resolver, so the test decides when the code has come.
      come = done;
    }),
  );
  const opened = new Promise<void>((done) => ResManager.whenLoaded(["pinyin"], done));
  // A timer runs after the promise steps already queued, so a group asked for too early would show
  // up by now.
  await new Promise((go) => setTimeout(go));
  expect(asked).not.toHaveBeenCalled();
  come();
  await opened;
  expect(asked).toHaveBeenCalledExactlyOnceWith("pinyin");
});
