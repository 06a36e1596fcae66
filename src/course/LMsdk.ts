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

/** The report under way, and those that wait for it: together they could take every connection that there is. */
const reports: Report[] = [];

/** Tells the server how far a course has got, if somebody is logged in. Nobody waits for an answer. */
export function reportProgress(report: Report): void {
  if (!isAccount(report.userId, report.token)) return;
  if (reports.push(report) === 1) sendFirst();
}

function sendFirst(): void {
  const [first] = reports;
  if (!first) return;
  const goOn = () => {
    reports.shift();
    sendFirst();
  };
  ask("updateLessonInfo", { ...first }, goOn, goOn);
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
