import { parse } from "#platform/json";
import { store } from "#platform/store";
import { isRight } from "./questions/question";
import type { Question } from "./records";

/** How a test went, as it is stored. */
export interface TestResult {
  score: string;
  timuNum: number;
  date: string;
  wrongNum: number;
  rightNum: number;
  chooseArray: Question[];
}

/** The local day, as "2024-01-31". Days are compared by this text. */
export function dateText(time = new Date()): string {
  const [year, ...rest] = [time.getFullYear(), time.getMonth() + 1, time.getDate()];
  return [year, ...rest.map((part) => String(part).padStart(2, "0"))].join("-");
}

/** Right answers in a hundred. */
export const percent = (rightNum: number, timuNum: number): number =>
  Math.floor((100 * rightNum) / Math.max(1, timuNum));

export function rate(chooseArray: Question[]): TestResult {
  const timuNum = chooseArray.length;
  const rightNum = chooseArray.filter(isRight).length;
  return {
    score: String(percent(rightNum, timuNum)),
    timuNum,
    date: dateText(),
    wrongNum: timuNum - rightNum,
    rightNum,
    chooseArray,
  };
}

export const isPass = ({ score }: TestResult): boolean => Number(score) >= 90;

export const keepResult = (key: string, result: TestResult): void => store.set(key, JSON.stringify(result));

/** What is stored under that key; nothing when there is nothing, or it can't be read. */
export const stored = <T>(key: string): T | undefined => parse<T>(store.get(key) ?? "");

/** Numbers are stored and sent as numbers or as texts. */
export const isNumber = (value: unknown): boolean => /^\d+(\.\d+)?$/.test(String(value));

/** Where tests and brain training keep how they went: "sx_unit_1", "py_test", "backMaxGuan". */
const RESULTS = /^\w\w_(unit_\d+|test)$|^[a-z]+(Pre|Max)Guan$|^nlLessons$/;
/** What is one user's: the challenges, and the progress that the server hasn't answered. */
const OWN = /^((c|todayC|preC)hallenge(Res|Days)|unreported)_/;

/** Forgets how the tests and brain training went on this device, and what is this user's. */
export function forgetResults(userId: number | string): void {
  store.remove((key) => RESULTS.test(key) || (OWN.test(key) && key.endsWith(`_${userId}`)));
}

function isQuestion(entry: Question | null): boolean {
  if (!Array.isArray(entry?.choose)) return false;
  const { question = "", questionSound = "", choose } = entry;
  const isChoice = (choice: unknown) => typeof choice === "string" || typeof choice === "number";
  return typeof question === "string" && typeof questionSound === "string" && choose.every(isChoice);
}

export function lastResult(key: string): TestResult | undefined {
  const result = stored<TestResult>(key);
  if (!Array.isArray(result?.chooseArray)) return undefined;
  const { score, timuNum, rightNum, date, chooseArray } = result;
  const isWhole = [score, timuNum, rightNum].every(isNumber) && typeof date === "string";
  return isWhole && chooseArray.every(isQuestion) ? result : undefined;
}
