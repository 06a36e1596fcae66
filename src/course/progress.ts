import { store } from "#platform/store";
import { courses } from "./courses";
import type { CourseCode } from "./records";

/** A progress, as it is stored and as the server hands it back, is a list of chapters: ",sx_3_1". */
export const entriesOf = (progress: string | null): string[] => progress?.split(",").filter(Boolean) ?? [];

/** Without what no package can have written for this course, such as "null". */
export const entriesFor = (course: CourseCode, progress: string | null): string[] =>
  entriesOf(progress).filter((id) => (course === "en" ? /^\d+$/.test(id) : id.startsWith(`${course}_`)));

export const storedProgress = (course: CourseCode): string[] =>
  entriesFor(course, store.get(courses[course].lessons));

/** "sx_3" of "sx_3_1". The scene course counts in hundreds: "3" of "305". */
export const idOfLesson = (id: string): string =>
  id.includes("_") ? id.split("_", 2).join("_") : id.slice(0, -2);

/**
 * How far along a course's chapters this one lies. One that only another package has counts as the first of its
 * lesson; -1 if the lesson is unknown too.
 */
export function placeAmong(chapters: string[], id: string): number {
  const place = chapters.indexOf(id);
  return place >= 0 ? place : chapters.findIndex((one) => idOfLesson(one) === idOfLesson(id));
}
