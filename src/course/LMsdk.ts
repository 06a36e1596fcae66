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

/** Tells the server how far a course has got, if somebody is logged in. Nobody waits for an answer. */
export function reportProgress(report: Report): void {
  if (!isAccount(report.userId, report.token)) return;
  ask("updateLessonInfo", { ...report });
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
