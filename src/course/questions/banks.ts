import type { CourseCode, Question } from "../records";
import { classCharacters } from "./classCharacters";
import { classLetters } from "./classLetters";
import { classMaths } from "./classMaths";
import { classPinyin } from "./classPinyin";
import { letterTests } from "./letters";
import { mathsTests } from "./maths";
import { pinyinTests } from "./pinyin";

/** The questions of the unit tests, by course and unit. */
export const unitTest: Partial<Record<CourseCode, Record<number, Question[]>>> = {
  sx: mathsTests,
  zm: letterTests,
  py: pinyinTests,
  sz: {},
  en: {},
};

/** The questions of the ability tests, by course. */
export const classTest: Partial<Record<CourseCode, Question[]>> = {
  zm: classLetters,
  py: classPinyin,
  sx: classMaths,
  sz: classCharacters,
};
