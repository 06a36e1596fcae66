/*
 * Runs stored progress against the real lesson tables, and checks which chapters open, which
 * follows which, and what a win stores and reports. enter makes a course current and lets
 * classInit turn its stored text into locks, which open then reads back. The tests share the
 * store, DBCenter and the table records that carry the locks, so the stored progress and account
 * are emptied before each one.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { MsgManager } from "#core/buses";
import { store } from "#platform/store";
import { allCourses } from "./books";
import { courses } from "./courses";
import { DBCenter } from "./DBCenter";
import { LessonManager } from "./LessonManager";
import { LMsdk } from "./LMsdk";
import type { TableName } from "./records";

await LessonManager.load(...allCourses);

const sent = vi.fn(async (_address: string) => new Response("1"));

beforeEach(() => {
  vi.stubGlobal("fetch", sent);
  sent.mockClear();
  for (const { lessons } of Object.values(courses)) store.set(lessons, "");
  // Empty texts and not missing entries: restoreAccount skips a key that is null, and DBCenter
  // would keep the account of the test before.
  for (const key of ["userid", "mobile", "token", "areaId"]) store.set(key, "");
});
afterEach(() => vi.unstubAllGlobals());

/**
 * The progress has to be stored before classInit, which reads it; without the argument, what is
 * stored already counts.
 */
function enter(course: string, progress?: string): void {
  if (progress !== undefined) store.set(`${course}Lessons`, progress);
  DBCenter.enter(course);
  LessonManager.classInit();
}

/** The chapters that can be played. */
const open = (table: TableName): string[] =>
  LessonManager.table(table)!.flatMap(({ chaps }) =>
    chaps.filter(({ chapIsUnLock }) => chapIsUnLock).map(({ chapID }) => chapID),
  );

test("a course begins with its first chapter, and none of another course's progress", () => {
  enter("zm", ",zm_C_write");
  expect(open("zm")).toContain("zm_B_read");
  enter("sx");
  expect(LessonManager.unLockArray).toEqual(["1"]);
  expect(open("sx")).toEqual(["sx_1_1"]);
});

test("the stored chapter opens all before it, in the order of play", () => {
  enter("zm", ",zm_B_learn");
  expect(LessonManager.unLockArray.sort()).toEqual(["A", "B"]);
  expect(open("zm").at(-1)).toBe("zm_B_learn");
  // "learn" ranks first among the kinds, so zm_B_learn adds one chapter to the whole of lesson A.
  expect(open("zm").length).toBe(LessonManager.getLessonInfo("zm", "A")!.chaps.length + 1);
});

// The last entry that fits the course counts. A chapter missing from a lesson that exists, such as
// sx_3_99, falls back to that lesson's first.
test.each([
  ["null", "sx_1_1"],
  [",", "sx_1_1"],
  ["undefined", "sx_1_1"],
  [",zm_B_learn", "sx_1_1"],
  [",sx_3_2,undefined", "sx_3_2"],
  [",sx_3_99", "sx_3_1"],
  ["sx_2_1,sx_3_2", "sx_3_2"],
])("with %j stored the child goes on at %s, and nothing beyond is open", (progress, chapID) => {
  enter("sx", progress);
  expect([LessonManager.CurentChapID, open("sx").at(-1)]).toEqual([chapID, chapID]);
  expect(LessonManager.unLockArray.at(-1)).toBe(chapID.split("_")[1]);
});

test("what a newer package has stored opens all, and outlasts each win and the next start", () => {
  // No lesson of the road is sx_99, so init never meets the place to stop and opens every chapter.
  enter("sx", ",sx_99_1");
  expect(open("sx")).toEqual(LessonManager.chapters("sx"));
  LMsdk.unLockChap("sx_1_2");
  enter("sx");
  expect([LessonManager.CurentChapID, store.get("sxLessons")]).toEqual(["sx_99_1", ",sx_99_1"]);
});

test("logging out leaves no course open", () => {
  enter("zm", ",zm_test5_1");
  enter("sx", ",sx_19_3");
  // This resets sx, the current course. The locks of zm are put back when it is entered with
  // nothing stored, as start then restores those noted before the first change.
  LessonManager.defaultLesson();
  for (const { lessons } of Object.values(courses)) store.set(lessons, "");
  const builtIn = { sx: "sx_1_1", zm: "zm_A_learn" };
  for (const [course, first] of Object.entries(builtIn)) {
    enter(course);
    expect(open(course as TableName)).toEqual([first]);
  }
});

test.each([
  ["zm_A_learn", "zm_A_write"],
  ["zm_E_read", "zm_test1_1"],
  ["zm_test5_1", ""],
  ["sx_1_4", "sx_2_1"],
  ["py_a_drill", "py_a_listen"],
  ["nothing_at_all", ""],
])("after %s comes %s", (chapID, next) => {
  // getPreChapID finds the lesson before in the keys of the home on show, so these must belong to
  // the chapter's course; getNextChapID follows unLockNextLesson instead.
  LessonManager.Lessons = LessonManager.LessonsArray[chapID.slice(0, 2) as TableName] ?? [];
  expect(LessonManager.getNextChapID(chapID)).toBe(next);
  if (next) expect(LessonManager.getPreChapID(next)?.chapID).toBe(chapID);
});

test("a new chapter is stored, told to the server for whoever is logged in, and then to the app", async () => {
  enter("sz");
  const heard: unknown[] = [];
  // Notes what is stored at the moment of the event, which shows that a listener can already read
  // the new chapter.
  const hear = () => heard.push(store.get("szLessons"));
  MsgManager.on("updateLessonInfo", hear);
  const reach = (chapID: string) => {
    LMsdk.unLockChap(chapID);
    LessonManager.unLockChap(chapID);
  };
  reach("sz_天_write");
  expect(sent).not.toHaveBeenCalled();
  // The stored account must match the one in DBCenter, or noteProgress would report the win
  // without storing it.
  store.set("userid", 7);
  Object.assign(DBCenter, { userid: "7", token: "t" });
  reach("sz_天_drill");
  MsgManager.off("updateLessonInfo", hear);
  expect(heard).toEqual([",sz_天_write", ",sz_天_drill"]);
  await vi.waitFor(() => expect(sent).toHaveBeenCalled());
  expect(sent.mock.calls.map(([address]) => address)).toEqual([
    `api/updateLessonInfo.php?type=4&userId=7&token=t&lessons=${encodeURIComponent("sz_天_drill")}`,
  ]);
});

// A guest's win goes to the account found in the store. A page with its own account reports for
// that one, and stores only if the store names the same: 7 against 8, or against the 0 of an empty
// text, leaves the progress alone.
test.each([
  ["a guest who is further there", "", "", ",sx_2_1", ",sx_2_1", []],
  ["a guest who has logged in there", "", "8", ",sx_1_1", ",sx_1_2", ["8"]],
  ["a guest whose parent has opened all there", "", "8", ",sx_19_3", ",sx_19_3", ["8"]],
  ["an account that was left there for another", "7", "8", "", "", ["7"]],
  ["an account that has logged out there", "7", "", "", "", ["7"]],
])("beside another page of the browser, a win of %s", async (_, own, there, progress, kept, reported) => {
  enter("sx");
  // Set after enter, because classInit takes the account from the store and would overwrite it.
  Object.assign(DBCenter, { userid: own || 0, token: own && "t" });
  for (const [key, text] of Object.entries({ userid: there, token: there && "t" })) store.set(key, text);
  store.set("sxLessons", progress);
  LMsdk.unLockChap("sx_1_2");
  expect(store.get("sxLessons")).toBe(kept);
  await vi.waitFor(() =>
    expect(sent.mock.calls.map(([address]) => address.match(/userId=(\d+)/)![1])).toEqual(reported),
  );
});

test("a guest's next win is stored after a log-out in another page, whoever the last one was for", async () => {
  const changeThere = (userid: string, sxLessons: string) => {
    for (const [key, text] of Object.entries({ userid, token: userid && "t", sxLessons }))
      store.set(key, text);
  };
  enter("sx");
  changeThere("8", ",sx_5_1");
  LMsdk.unLockChap("sx_1_2");
  expect(store.get("sxLessons")).toBe(",sx_5_1");
  // DBCenter still holds a guest here, and the account is read from the store at each win, so
  // sx_1_3 is stored and not reported. The one request is that of sx_1_2, for user 8.
  changeThere("", "");
  LMsdk.unLockChap("sx_1_3");
  expect(store.get("sxLessons")).toBe(",sx_1_3");
  await vi.waitFor(() => expect(sent).toHaveBeenCalledOnce());
});
