/*
 * Runs postFinshLesson against the shared progress record and store, with fetch replaced by a stub
 * that answers "1". Since that state outlives a test, beforeEach resets it. finish returns the
 * lessons opened, and sentTimes waits for the reports before they are counted.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { DBCenter } from "#course/DBCenter";
import { store } from "#platform/store";
import { eDBCenter } from "./eDBCenter";
import { postFinshLesson } from "./postFinshLesson";

const progress = eDBCenter.ins;
const sent = vi.fn(async (_address: string) => new Response("1"));

beforeEach(() => {
  vi.stubGlobal("fetch", sent);
  sent.mockClear();
  // A lesson opens only if its entry is exactly 0, so a 1 left by an earlier test would block it.
  for (const id in progress.lessonSubjects) progress.lessonSubjects[id] = 0;
  store.set("enLessons", "");
  store.set("userid", 7);
  DBCenter.userid = 7;
  DBCenter.token = "t";
});
afterEach(() => vi.unstubAllGlobals());

/** Reports go one after another, the first a moment later. */
const sentTimes = async (times: number) => {
  // Needed when no report is expected: waitFor would pass at once, before a wrong one had the time
  // to go out.
  await new Promise((go) => setTimeout(go));
  await vi.waitFor(() => expect(sent).toHaveBeenCalledTimes(times));
};

function finish(id: number, mode: 0 | 1 = 0): number[] {
  progress.currentLessonId = id;
  postFinshLesson(mode);
  return Object.keys(progress.lessonSubjects)
    .filter((lesson) => progress.lessonSubjects[lesson] === 1)
    .map(Number);
}

// With mode 1, 305 gives (3 + 1) * 100 + 1 = 401. From 115 and 1403 come 116 and 1501, which have
// no entry, so nothing opens.
test.each([
  ["the first chapter's second lesson", 101, 0, [102]],
  ["the next lesson", 305, 0, [306]],
  ["the next chapter", 305, 1, [401]],
  ["nothing after a chapter's last lesson", 115, 0, []],
  ["nothing after the last chapter", 1403, 1, []],
  ["nothing before any lesson", 0, 0, []],
] as const)("finishing a lesson opens %s", async (_, id, mode, opened) => {
  expect(finish(id, mode)).toEqual(opened);
  expect(store.get("enLessons")).toBe(opened.length ? `,${opened[0]}` : "");
  await sentTimes(opened.length);
  // The record keeps its size: an id beyond the last lesson must not be added as a new key.
  expect(Object.keys(progress.lessonSubjects)).toHaveLength(197);
});

// Lesson 102 still opens in the record in memory; only the stored value, being further on, stays.
test("what is stored never moves back", () => {
  store.set("enLessons", ",305");
  expect(finish(101)).toEqual([102]);
  expect(store.get("enLessons")).toBe(",305");
});

// DBCenter holds a guest here while the store holds account 7 and its token. The report must go
// out even though the stored 1403 is already past 102.
test("what a guest wins is told for the account to which a parent has opened all in another page", async () => {
  Object.assign(DBCenter, { userid: 0, token: "" });
  store.set("token", "t");
  store.set("enLessons", ",1403");
  finish(101);
  await sentTimes(1);
  expect(store.get("enLessons")).toBe(",1403");
});

test("the report names the course, the account and the lesson", async () => {
  finish(305);
  await sentTimes(1);
  const query = new URL(sent.mock.calls[0]![0], "http://server/").searchParams;
  expect(Object.fromEntries(query)).toMatchObject({ type: "1", userId: "7", token: "t", lessons: "306" });
  expect(Number(query.get("random"))).toBeLessThan(1);
});
