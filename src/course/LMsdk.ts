import { ask } from "#platform/api";
import { store } from "#platform/store";
import { DBCenter, isAccount } from "./DBCenter";

interface Report {
  type: number;
  userId: number | string;
  token: string;
  lessons: string | number;
  random?: number;
}

/** Ends with the last report. They go one after another: together they could take every connection that there is. */
let reports = Promise.resolve();

/** Tells the server how far a course has got, if somebody is logged in. Nobody waits for an answer. */
export function reportProgress(report: Report): void {
  if (!isAccount(report.userId, report.token)) return;
  const send = () => new Promise<void>((done) => ask("updateLessonInfo", { ...report }, () => done(), done));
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
