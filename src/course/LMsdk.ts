import { ask } from "#platform/api";
import { isRefusal } from "#platform/isRefusal";
import { store } from "#platform/store";
import { courses } from "./courses";
import { DBCenter, isAccount } from "./DBCenter";
import { LessonManager } from "./LessonManager";
import { entriesFor, placeAmong, storedProgress } from "./progress";
import type { CourseCode } from "./records";

interface Report {
  type: number;
  userId: number | string;
  token: string;
  lessons: string | number;
  random?: number;
}

/** Ends with the last report. They go one after another: together they could take every connection that there is. */
let reports = Promise.resolve();

/** Where a course's last report is kept, without its token, until the server has taken it. */
const keyOf = ({ type, userId }: Pick<Report, "type" | "userId">) => `unreported_${type}_${userId}`;

/** What may not have reached an account yet: the app can be closed at any time. */
export const unreported = (course: CourseCode, userId: number | string): string[] =>
  entriesFor(course, store.get(keyOf({ type: courses[course].type, userId })));

/** The last report of each kind that the server has taken since the app was opened. */
const taken = new Map<string, string>();

/** What an account has been told from here, or will be. A login may be answered without it, if both go at once. */
export const reported = (course: CourseCode, userId: number | string): string[] => [
  ...entriesFor(course, taken.get(keyOf({ type: courses[course].type, userId })) ?? null),
  ...unreported(course, userId),
];

/** Whether a chapter lies before another of its course: another page of this browser may have got further. */
function isBefore(chapter: string | number, other = ""): boolean {
  if (Number(chapter)) return Number(chapter) < Number(other);
  const chapters = LessonManager.chapters(String(chapter).split("_")[0] as CourseCode);
  return placeAmong(chapters, String(chapter)) < placeAmong(chapters, other);
}

/** What a guest wins goes to whoever has logged in, be it in another page of this browser. */
export function followLogin(): void {
  if (!DBCenter.isKnown) LessonManager.restoreAccount();
}

/** Stores how far a course has got, unless the account has been changed in another page of this browser. */
export function keepProgress(course: CourseCode, chapter: string | number): void {
  if (Number(store.get("userid")) === Number(DBCenter.userid))
    store.set(courses[course].lessons, `,${chapter}`);
}

/** Tells the server how far a course has got, if somebody is logged in. Nobody waits for an answer. */
export function reportProgress(report: Report): void {
  if (!isAccount(report.userId, report.token)) return;
  const key = keyOf(report);
  if (!isBefore(report.lessons, store.get(key) ?? "")) store.set(key, report.lessons);
  const send = () =>
    new Promise<void>((done) => {
      const onReply = (reply: string) => {
        const lessons = String(report.lessons);
        if (!isRefusal(reply)) {
          taken.set(key, lessons);
          // The answer to an earlier report says nothing of the last.
          if (store.get(key) === lessons) store.remove((one) => one === key);
        }
        done();
      };
      ask("updateLessonInfo", { ...report }, onReply, done);
    });
  reports = reports.then(send);
}

export class LMsdk {
  /** Stores and reports the chapter just reached. */
  static unLockChap(chapID: string): void {
    const { CurentProject } = DBCenter;
    if (!CurentProject) return;
    followLogin();
    if (!isBefore(chapID, storedProgress(CurentProject).at(-1))) keepProgress(CurentProject, chapID);
    const { classType, userid, token } = DBCenter;
    reportProgress({ type: classType, userId: userid, token, lessons: chapID });
  }
}
