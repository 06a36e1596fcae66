import type { CourseCode } from "#course/records";
import { gameTable } from "./gameTable";
import type { Family } from "./screens";

/** Game modules that have a group of their own, "game_" and their name. */
export const OWN_GROUP = new Set(
  (
    "write read spell pair clean stick search select basket hamster jump tone egg cut drum artillery link " +
    "airplane seek archery find bubble basket2 line pyPractice"
  ).split(" "),
);
const WITH_SPELL = ["line", "pyPractice"];

const gameModules = Object.values(gameTable).map(([, name]) => [
  name,
  [
    "com",
    "game_com",
    ...(OWN_GROUP.has(name) ? [`game_${name}`] : []),
    ...(WITH_SPELL.includes(name) ? ["game_spell"] : []),
  ],
]);

/** Resource groups by module, in loading order. */
export const modules: Record<string, string[]> = {
  pinyin: ["pinyin", "preload", "com", "main"],
  zimu: ["zimu", "preload", "com", "main"],
  math: ["math", "preload", "com", "main"],
  english: ["english", "preload", "com", "main", "englishVireo", "englishHome"],
  shizi: ["shizi", "shiziMore", "preload", "com", "main"],
  naoli: ["naoli", "zimu", "english", "englishCategory", "com", "main"],
  challenge: ["pinyin", "zimu", "english", "math", "shizi"],
  main: ["preload", "com", "main"],
  ...Object.fromEntries(gameModules),
};

const LESSONS: Family[] = ["learn", "arcade", "tests"];

/** The code that comes with a course's group: its lessons, and the screens that its homes and lessons lead to. */
export const codeOf: Record<string, { courses: CourseCode[]; families: Family[] }> = {
  zimu: { courses: ["zm"], families: LESSONS },
  pinyin: { courses: ["py"], families: LESSONS },
  math: { courses: ["sx"], families: [...LESSONS, "maths"] },
  // Its alphabet chart leads to the pinyin hub.
  shizi: { courses: ["sz", "py"], families: LESSONS },
  english: { courses: ["en"], families: [...LESSONS, "english"] },
  naoli: { courses: ["nl"], families: ["brain"] },
};
