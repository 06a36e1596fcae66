import { allCourses } from "#course/books";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { reportProgress } from "#course/LMsdk";
import { entriesFor, placeAmong, storedProgress } from "#course/progress";
import type { CourseCode } from "#course/records";
import { eDBCenter } from "#english/eDBCenter";
import { chance } from "#platform/chance";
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
    const entries = inAccount(course, account);
    if (entries.length === 0) {
      report(course);
      continue;
    }
    const chapters =
      course === "en" ? Object.keys(eDBCenter.ins.lessonSubjects) : LessonManager.chapters(course);
    const furthest = (ids: string[]) => Math.max(-1, ...ids.map((id) => placeAmong(chapters, id)));
    const [own, theirs] = [furthest(storedProgress(course)), furthest(entries)];
    if (theirs > own) store.set(courses[course].lessons, `,${chapters[theirs]}`);
    // A lesson that this package lacks may be further than all it has, so the account keeps that.
    else if (own > theirs && theirs >= 0) report(course);
  }
}

/** A new account gets all that the device has. */
export function reportAllProgress(): void {
  for (const course of withProgress) report(course);
}

function report(course: CourseCode): void {
  const lessons = storedProgress(course).at(-1);
  if (!lessons) return;
  const { userid: userId, token } = DBCenter;
  const random = course === "en" ? { random: chance.random() } : {};
  reportProgress({ type: courses[course].type, userId, token, lessons, ...random });
}
