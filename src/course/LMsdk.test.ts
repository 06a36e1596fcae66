/*
 * Checks that chapter reports go to the server one after another, and that what it has not
 * accepted stays in the store. fetch is stubbed, so the tests choose the replies; reportProgress
 * returns at once, so they wait for the calls to fetch and then read unreported. The queue belongs
 * to the module and outlasts a test: a report left unanswered would hold up those of the tests
 * after it.
 */
import { afterEach, expect, test, vi } from "vitest";
import { store } from "#platform/store";
import { LessonManager } from "./LessonManager";
import { reportProgress, unreported } from "./LMsdk";

afterEach(() => void vi.unstubAllGlobals());

test("several reports take one connection, and one that fails holds up no other", async () => {
  const sent: string[] = [];
  const answers: ((reply: Response) => void)[] = [];
  vi.stubGlobal("fetch", (address: string) => {
    sent.push(address.match(/lessons=(\w+)/)![1]!);
    return new Promise((answer) => answers.push(answer));
  });
  for (const chapter of ["zm_B_learn", "py_o_learn", "sx_2_1"])
    reportProgress({ type: 3, userId: 7, token: "t" }, chapter);
  await vi.waitFor(() => expect(sent).toEqual(["zm_B_learn"]));
  answers[0]!(new Response("", { status: 500 }));
  await vi.waitFor(() => expect(sent).toEqual(["zm_B_learn", "py_o_learn"]));
  answers[1]!(new Response("1"));
  await vi.waitFor(() => expect(sent).toHaveLength(3));
  answers[2]!(new Response("1"));
});

test.each([
  ["1", 200, []],
  ["-1", 200, ["sx_2_2"]],
  ["<html>Log in to this network</html>", 200, ["sx_2_2"]],
  ["", 500, ["sx_2_2"]],
])("after the reply %j (%i), %j is still to be reported", async (reply, status, left) => {
  const fetch = vi.fn(async () => new Response("1"));
  vi.stubGlobal("fetch", fetch);
  fetch.mockResolvedValueOnce(new Response("1")).mockResolvedValueOnce(new Response(reply, { status }));
  for (const chapter of ["sx_2_1", "sx_2_2"]) reportProgress({ type: 3, userId: 7, token: "t" }, chapter);
  // The third goes when the second has been answered.
  reportProgress({ type: 5, userId: 7, token: "t" }, "zm_B_learn");
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(3));
  // The second call replaced sx_2_1 by sx_2_2 under unreported_3_7, so accepting the first removes
  // nothing and the second reply decides. The third has a key of its own, for type 5.
  expect(unreported("sx", 7)).toEqual(left);
});

// Both chapters are stored as "sx_2_1,sx_99_1", and an accepted one is taken off only from the
// front. With 500 and then 200, sx_2_1 is still in front when sx_99_1 is accepted, so both stay.
test.each([
  [200, 200, []],
  [200, 500, ["sx_99_1"]],
  [500, 200, ["sx_2_1", "sx_99_1"]],
])("of two chapters, answered by %i and %i, %j are still to be reported", async (first, second, left) => {
  const fetch = vi.fn(async () => new Response("1", { status: second }));
  fetch.mockResolvedValueOnce(new Response("1", { status: first }));
  vi.stubGlobal("fetch", fetch);
  reportProgress({ type: 3, userId: 8, token: "t" }, "sx_2_1", "sx_99_1");
  await vi.waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  // The second call to fetch has been made, but its reply may not have been handled; a timer lets
  // the pending promises run first.
  await new Promise((go) => setTimeout(go));
  expect(unreported("sx", 8)).toEqual(left);
});

test.each([
  ["sx", 3, "sx_10_1", "sx_2_1"],
  ["en", 1, "1001", "305"],
] as const)(
  "in %s (%i), %s still waits after a page that was behind has reported %s",
  async (course, type, further, chapter) => {
    // Maths chapters are compared by their place in the loaded course, where sx_10_1 comes after
    // sx_2_1; English ones are compared as numbers, 305 before 1001.
    await LessonManager.load("sx");
    const fetch = vi.fn(async () => new Response("1"));
    vi.stubGlobal("fetch", fetch);
    store.set(`unreported_${type}_7`, further);
    reportProgress({ type, userId: 7, token: "t" }, chapter);
    await vi.waitFor(() => expect(fetch).toHaveBeenCalled());
    await new Promise((go) => setTimeout(go));
    expect(unreported(course, 7)).toEqual([further]);
  },
);
