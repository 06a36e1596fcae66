import { allCourses } from "#course/books";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { reported, reportProgress, unreported } from "#course/LMsdk";
import { entriesFor, placeAmong, storedProgress } from "#course/progress";
import type { CourseCode } from "#course/records";
import { store } from "#platform/store";
import type { Account } from "./account";

const withProgress = allCourses.filter((course) => courses[course].start);

const inAccount = (course: CourseCode, { classProcess }: Account) =>
  classProcess
    .filter(({ type }) => Number(type) === courses[course].type)
    .flatMap(({ process }) => entriesFor(course, process));

/** Only a course's table tells which of two chapters is the further. */
export const loadTables = (): Promise<void> =>
  LessonManager.load(...withProgress.filter((course) => course !== "en"));

/** Device and account both get the further progress of each course. The tables must have been loaded. */
export function joinProgress(account: Account): void {
  for (const course of withProgress) {
    const chapters = LessonManager.chapters(course);
    const place = (id: string) => (course === "en" ? Number(id) : placeAmong(chapters, id));
    const isKnown = (id: string) => place(id) < Infinity;
    const furthest = (ids: string[]) => ids.reduce((best, id) => (place(id) < place(best) ? best : id), "");
    // A lesson that this package lacks lies beyond all, unless the account has got further since.
    const reachedIn = (ids: string[]) => {
      const known = furthest(ids.filter(isKnown));
      return ids.slice(ids.indexOf(known) + 1).findLast((id) => !isKnown(id)) ?? known;
    };
    const own = furthest(storedProgress(course));
    // What was reported from here may have come before all that the server has, or after it.
    const theirs = [reported(course, account.userId), inAccount(course, account)];
    const reached = furthest(theirs.map(reachedIn));
    if (place(reached) > place(own)) store.set(courses[course].lessons, `,${reached}`);
    const news = unreported(course, account.userId);
    const known = furthest(theirs.flat().filter(isKnown));
    // Also if only another package can tell which is the further.
    if (own && place(known) <= place(own) && !theirs.flat().includes(own)) news.push(own);
    // The lesson that this package lacks must come last in the account, or the next login passes it over.
    if (news.length > 0 && !isKnown(reached) && news.at(-1) !== reached) news.push(reached);
    report(course, news);
  }
}

/** A new account gets all that the device has. */
export function reportAllProgress(): void {
  for (const course of withProgress) report(course, storedProgress(course).slice(-1));
}

/** What the server hasn't answered goes to it once more, if the same account is there. */
export function reportAgain(): void {
  for (const course of withProgress) report(course, unreported(course, DBCenter.userid));
}

function report(course: CourseCode, chapters: string[]): void {
  if (chapters.length === 0) return;
  const { userid: userId, token } = DBCenter;
  reportProgress({ type: courses[course].type, userId, token }, ...chapters);
}
