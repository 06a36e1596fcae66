import { MsgManager } from "#core/buses";
import { courses } from "#course/courses";
import { DBCenter, isAccount } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { parse } from "#platform/json";
import { store } from "#platform/store";

/** What the server hands to whoever logs in. */
export interface Account {
  userId: number | string;
  mobile: string;
  token: string;
  areaId: number | string;
  /** How far each course has got, by the course's number. */
  classProcess: { type: number | string; process: string }[];
}

/** Where it is stored that a parent has opened all courses. */
export const ALL_OPEN = "isUnlockAll";

/** An area's id has five digits, of which a number has lost the leading zeros; 0 is none. */
export const isArea = (id: unknown): id is number | string => Number(id) > 0 || id === "00000";

/** The account in a reply, if it is one, without what can't be read. `typed` is the number that logged in. */
export function readAccount(reply: string, typed: string): Account | undefined {
  const { userId = 0, token, mobile = "", areaId, classProcess } = parse<Partial<Account>>(reply) ?? {};
  if (typeof token !== "string" || !isAccount(userId, token)) return undefined;
  return {
    userId,
    token,
    mobile: /^\d+$/.test(mobile) ? String(mobile) : typed,
    areaId: isArea(areaId) ? areaId : 0,
    classProcess: Array.isArray(classProcess)
      ? classProcess.filter((entry) => typeof entry?.process === "string")
      : [],
  };
}

export function keepAccount({ userId, mobile, token }: Account): void {
  // Another page of this browser may have logged somebody else in, of whom this account takes over nothing.
  const other = Number(store.get("userid"));
  const isOther = other && other !== Number(userId);
  // Courses that a parent has opened aren't progress, nor are they once chapters open one by one again.
  if (isOther || store.get(ALL_OPEN)) forgetAccount();
  keep({ userid: userId, mobile, token });
}

export function keepArea({ areaId }: Account): void {
  keep({ areaId });
}

/** Empties what is stored of whoever is logged in, and the progress in the courses. */
export function forgetAccount(): void {
  for (const key of ["userid", "mobile", "token", "areaId", ALL_OPEN]) store.set(key, "");
  for (const { lessons, start } of Object.values(courses)) if (start) store.set(lessons, "");
}

/** Goes on with the stored account. Whether it is another one: another page of this browser may have changed it. */
export function followAccount(): boolean {
  const user = Number(DBCenter.userid);
  LessonManager.restoreAccount();
  if (Number(DBCenter.userid) === user) return false;
  LessonManager.classInit();
  announce();
  return true;
}

/** Tells the app who is there now, for whom the rankings are asked anew. */
export function announce(): void {
  DBCenter.httpReqTime = 0;
  MsgManager.emit("updateUserInfo");
  MsgManager.emit("updateLessonInfo");
}

function keep(fields: Partial<Pick<typeof DBCenter, "userid" | "mobile" | "token" | "areaId">>): void {
  Object.assign(DBCenter, fields);
  for (const [key, value] of Object.entries(fields)) store.set(key, value);
}
