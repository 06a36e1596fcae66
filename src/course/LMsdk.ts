import { ask, type Query } from "#platform/api";
import { chance } from "#platform/chance";
import { isRefusal } from "#platform/isRefusal";
import { store } from "#platform/store";
import { courses } from "./courses";
import { DBCenter, isAccount } from "./DBCenter";
import { LessonManager } from "./LessonManager";
import { entriesFor, placeAmong, storedProgress } from "./progress";
import type { CourseCode } from "./records";

/** What all reports of a course have in common: its number, and the account. */
interface Report {
  type: number;
  userId: number | string;
  token: string;
}

/** Ends with the last report. They go one after another: together they could take every connection that there is. */
let reports = Promise.resolve();

/** Where a course's last chapters are kept, without the token, until the server has taken them all. */
const keyOf = ({ type, userId }: Pick<Report, "type" | "userId">) => `unreported_${type}_${userId}`;

/** What may not have reached an account yet: the app can be closed at any time. */
export const unreported = (course: CourseCode, userId: number | string): string[] =>
  entriesFor(course, store.get(keyOf({ type: courses[course].type, userId })));

/** The last chapter of each course and account that the server has taken since the app was opened. */
const taken = new Map<string, string>();

/** What an account has been told from here, or will be. A login may be answered without it, if both go at once. */
export const reported = (course: CourseCode, userId: number | string): string[] => [
  ...entriesFor(course, taken.get(keyOf({ type: courses[course].type, userId })) ?? null),
  ...unreported(course, userId),
];

/**
 * Whether a chapter lies before another of its course. Another page of this browser may have got further, and without a
 * login the English lessons begin locked at each start.
 */
function isBefore(chapter: string | number, other = ""): boolean {
  if (Number(chapter)) return Number(chapter) < Number(other);
  const chapters = LessonManager.chapters(String(chapter).split("_")[0] as CourseCode);
  return placeAmong(chapters, String(chapter)) < placeAmong(chapters, other);
}

/** Tells the server each chapter by itself, if somebody is logged in. Nobody waits for an answer. */
export function reportProgress(report: Report, ...chapters: string[]): void {
  if (!isAccount(report.userId, report.token)) return;
  const key = keyOf(report);
  const waiting = () => (store.get(key) ?? "").split(",");
  if (!isBefore(chapters.at(-1)!, waiting().at(-1))) store.set(key, chapters.join());
  const send = (lessons: string) =>
    new Promise<void>((done) => {
      const onReply = (reply: string) => {
        if (!isRefusal(reply)) {
          taken.set(key, lessons);
          // An answer says nothing of the reports behind its own.
          const [first, ...left] = waiting();
          if (first === lessons) {
            if (left.length > 0) store.set(key, left.join());
            else store.remove((one) => one === key);
          }
        }
        done();
      };
      const query: Query = { ...report, lessons };
      if (report.type === courses.en.type) query.random = chance.random();
      ask("updateLessonInfo", query, onReply, done);
    });
  for (const chapter of chapters) reports = reports.then(() => send(chapter));
}

/**
 * Stores and reports the chapter just reached. If another page of this browser has logged somebody in, a guest wins for
 * them; if it has changed the account, what the old one wins is reported only.
 */
export function noteProgress(course: CourseCode, chapter: string | number): void {
  const there = { userid: Number(store.get("userid")), token: store.get("token") ?? "" };
  const { userid, token } = DBCenter.isKnown ? DBCenter : there;
  if (Number(userid) === there.userid && !isBefore(chapter, storedProgress(course).at(-1)))
    store.set(courses[course].lessons, `,${chapter}`);
  reportProgress({ type: courses[course].type, userId: userid, token }, String(chapter));
}

export class LMsdk {
  static unLockChap(chapID: string): void {
    if (DBCenter.CurentProject) noteProgress(DBCenter.CurentProject, chapID);
  }
}
