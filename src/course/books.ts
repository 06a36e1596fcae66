import type { CourseCode, LessonRecord, Question, TableName } from "./records";

/** All that a course teaches and asks. */
export interface Book {
  tables: Partial<Record<TableName, LessonRecord[]>>;
  /** The questions of the unit tests, by unit. */
  unitTest?: Record<number, Question[]>;
  /** The questions of the ability test. */
  classTest?: Question[];
}

/** A book is fetched with its course. */
export const books: Record<CourseCode, () => Promise<{ book: Book }>> = {
  zm: () => import("./books/letters"),
  py: () => import("./books/pinyin"),
  sx: () => import("./books/maths"),
  sz: () => import("./books/characters"),
  en: () => import("./books/english"),
  nl: () => import("./books/brain"),
};

export const allCourses = Object.keys(books) as CourseCode[];
