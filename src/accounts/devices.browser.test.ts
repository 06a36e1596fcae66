/*
 * Plays two devices that share one account, in a single window, and checks that a login brings the
 * furthest chapter of each course. The devices are two copies of localStorage that take swaps,
 * resetting what the app holds in memory. Each random turn may log out, win chapters and log in
 * again, while best remembers what the account must have. Calls to the server are counted by a
 * wrapped fetch, and settle has to wait for them before a device is put down, or an answer would
 * land on the other one.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { allCourses } from "#course/books";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { LMsdk } from "#course/LMsdk";
import { placeAmong } from "#course/progress";
import type { CourseCode } from "#course/records";
import { eDBCenter } from "#english/eDBCenter";
import { restoreProgress } from "#english/home/progress";
import { postFinshLesson } from "#english/postFinshLesson";
import { Config } from "#platform/Config";
import { oneOf } from "#platform/chance";
import { clock } from "#platform/clock";
import { store } from "#platform/store";
import { openApp } from "#test/app";
import { tap } from "#test/finger";
import { PopLoginPage } from "./PopLoginPage";
import { PopRegPage } from "./PopRegPage";
import { PopUserInfoPage } from "./PopUserInfoPage";

const SETTLED = 500;
/**
 * Courses without a start are left out, as forgetAccount leaves their progress alone too.
 */
const taught = allCourses.filter((course) => courses[course].start);
/** What each device has stored while the other is in use. */
const devices: Record<string, string>[] = [{ showXy: "1" }, { showXy: "1" }];
let inHand = 0;
/** The calls to the server that are under way. */
const calls = new Set<Promise<unknown>>();

beforeAll(async () => {
  await openApp();
  Config.apiUrl = "/api/";
  const { fetch } = window;
  vi.stubGlobal("fetch", (...asked: Parameters<typeof fetch>) => {
    if (!String(asked[0]).startsWith(Config.apiUrl)) return fetch(...asked);
    const call = fetch(...asked).then(async (reply) => {
      // The body is read here, so that a call counts as under way until its text has come. A body
      // can be read just once, hence the new object that hands the text out again.
      const text = await reply.text();
      calls.delete(call);
      return { ok: reply.ok, text: async () => text };
    });
    calls.add(call);
    return call;
  });
});

/** The server has taken all that it was sent. An answer may let the next report go. */
async function settle(): Promise<void> {
  // The timeout lets the app act on the answers first, so that a call it then starts is seen by
  // the condition and waited for.
  do {
    await Promise.all(calls);
    await new Promise((go) => setTimeout(go));
  } while (calls.size);
}

/** Puts one device down and starts the app on the other. */
function take(device: number): void {
  // Saved before the other is read, so taking the device already in hand is a plain restart with
  // its own store.
  devices[inHand] = { ...localStorage };
  inHand = device;
  localStorage.clear();
  Object.assign(localStorage, devices[device]);
  // Both devices share this memory, so without the reset one would start with the account of the
  // other.
  Object.assign(DBCenter, { userid: 0, token: "", mobile: "", areaId: 0 });
  LessonManager.restoreAccount();
  for (const id of Object.keys(eDBCenter.ins.lessonSubjects)) eDBCenter.ins.lessonSubjects[id] = 0;
  if (DBCenter.isKnown) restoreProgress();
}

/** Sends the form, with the code that the server's stand-in tells. */
async function enter(page: PopLoginPage | PopRegPage): Promise<void> {
  page.open();
  clock.advance(SETTLED);
  page.mobile.text = "13800138000";
  page.code.text = "123456";
  page.pwd.text = "secret";
  tap(page.agreeXyCheck);
  tap(page.submitBtn);
  await expect.poll(() => page.IsShow, { timeout: 20_000 }).toBe(false);
  await settle();
}

/** Wins the furthest chapter. */
function win(course: CourseCode): void {
  DBCenter.enter(course);
  if (course === "en") {
    const { lessonSubjects } = eDBCenter.ins;
    const open = Object.keys(lessonSubjects).filter((id) => lessonSubjects[id]);
    // Integer keys are listed in ascending order, so the last open one is the furthest; 101 stands
    // for none open.
    eDBCenter.ins.currentLessonId = Number(open.at(-1) ?? 101);
    // Passes 1 from the 14th on: 114 % 100 is 14, while 805 % 100 is 5 and passes 0.
    postFinshLesson(eDBCenter.ins.currentLessonId % 100 >= 14 ? 1 : 0);
  } else {
    LessonManager.classInit();
    const next = LessonManager.getNextChapID(LessonManager.CurentChapID);
    LMsdk.unLockChap(next);
    LessonManager.unLockChap(next);
  }
}

/** How far this device has got in a course. */
function reached(course: CourseCode): number {
  const chapters =
    course === "en" ? Object.keys(eDBCenter.ins.lessonSubjects) : LessonManager.chapters(course);
  // The stored text begins with a comma, which slice takes off.
  return placeAmong(chapters, store.get(courses[course].lessons)?.slice(1) ?? "");
}

test("an account never falls back, whatever two devices win and however they log in and out", async () => {
  await enter(PopRegPage.Ins);
  const best = new Map<CourseCode, number>();
  const note = () => {
    for (const course of taught) best.set(course, Math.max(best.get(course) ?? -1, reached(course)));
  };
  for (let turn = 0; turn < 80; turn++) {
    take(oneOf([0, 1]));
    if (DBCenter.isLoggedIn && oneOf([true, false, false])) PopUserInfoPage.Ins.logOut();
    for (let wins = oneOf([0, 1, 5]); wins > 0; wins--) win(oneOf(taught));
    await settle();
    // Asked after the wins, which a logged-out device keeps to itself. If the child goes on alone
    // they aren't noted yet, since the account knows nothing of them; a later turn reads them from
    // the store.
    const isBack = !DBCenter.isLoggedIn;
    // Sometimes a child goes on alone.
    if (isBack && oneOf([true, false])) continue;
    note();
    if (!isBack) continue;
    await enter(PopLoginPage.Ins);
    // Equal, not just at least: a device that comes back must have all that the account had, and
    // nothing that nobody won.
    expect(new Map(taught.map((course) => [course, reached(course)]))).toEqual(best);
  }
});
