/*
 * Holds the words of each course's ability test and turns a score into one of its three levels. A
 * course without an entry here has no such words, so callers must check for one first.
 */
import type { CourseCode } from "#course/records";

interface Subject {
  name: string;
  about: string;
  /** What a result is called from 0, from 80 and from 90 on. */
  levels: [string, string, string];
}

/** The courses that have an ability test. */
export const subjects: Partial<Record<CourseCode, Subject>> = {
  sx: {
    name: "数学能力测试",
    about: "20以内数学加减法能力测试，检测小朋友是否熟练掌握20以内加减法。",
    levels: ["20以内加减法掌握较差", "20以内加减法掌握中等", "20以内加减法掌握较好"],
  },
  zm: {
    name: "英语能力测试",
    about: "26个英文字母及相关单词测试，检测小朋友是否熟练掌握26个英文字母。",
    levels: ["英语较差", "英语入门中等", "英语入门较好"],
  },
  py: {
    name: "拼音能力测试",
    about: "拼音是学习汉字的基础，检测小朋友是否熟练掌握声母、韵母、整体认读音节。",
    levels: ["拼音掌握较差", "拼音掌握中等", "拼音掌握较好"],
  },
  sz: {
    name: "识字能力测试",
    about: "检测小朋友学前识字量，测试的汉字是学龄前掌握的基础汉字。",
    levels: ["识字较差", "识字掌握中等", "识字掌握较好"],
  },
};

export function assess({ levels }: Subject, score: number): string {
  // The bounds belong to the higher level: 90 is the top one, 89 and 80 the middle one, 79 the
  // lowest.
  if (score >= 90) return levels[2];
  return score >= 80 ? levels[1] : levels[0];
}
