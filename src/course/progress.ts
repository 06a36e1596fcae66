import { store } from "#platform/store";
import { courses } from "./courses";
import type { CourseCode } from "./records";

/**
 * A progress, as it is stored and as the server hands it back, is a list of chapters: ",sx_3_1". These are its entries,
 * without what no package can have written for this course, such as "null".
 */
export const entriesFor = (course: CourseCode, progress: string | null): string[] =>
  (progress ?? "")
    .split(",")
    .filter((id) => (course === "en" ? /^[1-9]\d*$/.test(id) : id.startsWith(`${course}_`)));

export const storedProgress = (course: CourseCode): string[] =>
  entriesFor(course, store.get(courses[course].lessons));

/** "sx_3" of "sx_3_1". */
export const idOfLesson = (id: string): string => id.split("_", 2).join("_");

/**
 * How far along a course's chapters this one lies; -1 for none. One that only another package has counts as the first of
 * its lesson, or as beyond all if the lesson is unknown, too.
 */
export function placeAmong(chapters: string[], id: string): number {
  const place = chapters.indexOf(id);
  if (place >= 0 || !id) return place;
  const lesson = chapters.findIndex((one) => idOfLesson(one) === idOfLesson(id));
  return lesson >= 0 ? lesson : Infinity;
}
