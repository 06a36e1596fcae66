import { ask } from "#platform/api";
import { isRefusal } from "#platform/isRefusal";
import { store } from "#platform/store";
import { courses } from "./courses";
import { DBCenter, isAccount } from "./DBCenter";
import { entriesFor } from "./progress";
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

/** Tells the server how far a course has got, if somebody is logged in. Nobody waits for an answer. */
export function reportProgress(report: Report): void {
  if (!isAccount(report.userId, report.token)) return;
  const key = keyOf(report);
  store.set(key, report.lessons);
  const send = () =>
    new Promise<void>((done) => {
      const onReply = (reply: string) => {
        // The answer to an earlier report says nothing of the last.
        if (!isRefusal(reply) && store.get(key) === String(report.lessons))
          store.remove((one) => one === key);
        done();
      };
      ask("updateLessonInfo", { ...report }, onReply, done);
    });
  reports = reports.then(send);
}

export class LMsdk {
  /** Stores and reports the chapter just reached. */
  static unLockChap(chapID: string): void {
    const { CurentProject, CurentProjectParams, classType, userid, token } = DBCenter;
    if (!CurentProject) return;
    store.set(CurentProjectParams[CurentProject].lessons, `,${chapID}`);
    reportProgress({ type: classType, userId: userid, token, lessons: chapID });
  }
}
