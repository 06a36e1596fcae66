import type { CourseCode } from "./records";

export interface Course {
  /** The server's number for the course. */
  type: number;
  /** Where its progress is stored. */
  lessons: string;
  projectName: string;
  /** What its screens load. */
  module: string;
  /** Where a child begins; brain training keeps no progress. */
  start?: { unLock: string; CurentLessonID: string; CurentChapID: string };
}

const begin = (unLock: string, CurentLessonID: string, CurentChapID: string) => ({
  unLock,
  CurentLessonID,
  CurentChapID,
});

/** All that is known of a course by its code. */
export const courses: Record<CourseCode, Course> = {
  en: {
    type: 1,
    lessons: "enLessons",
    projectName: "英语",
    module: "english",
    start: begin("fruit", "101", "101"),
  },
  py: {
    type: 2,
    lessons: "pyLessons",
    projectName: "拼音",
    module: "pinyin",
    start: begin("a", "py_a", "py_a_learn"),
  },
  sx: {
    type: 3,
    lessons: "sxLessons",
    projectName: "数学",
    module: "math",
    start: begin("1", "sx_1", "sx_1_1"),
  },
  sz: {
    type: 4,
    lessons: "szLessons",
    projectName: "识字",
    module: "shizi",
    start: begin("天", "sz_天", "sz_天_learn"),
  },
  zm: {
    type: 5,
    lessons: "zmLessons",
    projectName: "字母",
    module: "zimu",
    start: begin("A", "zm_A", "zm_A_learn"),
  },
  nl: { type: 6, lessons: "nlLessons", projectName: "脑力", module: "naoli" },
};

export const isCourse = (code: string): code is CourseCode => Object.hasOwn(courses, code);
