import { type Course, courses, isCourse } from "./courses";
import { pyConfig } from "./pinyin";
import type { CourseCode, Question } from "./records";
import { StrokeDrawType } from "./strokes";

/** The open chapter list of a course: the Vireo edition's, or the plain one. */
type ListFlag = "" | "vireo";

/** The state that the whole app shares. Nothing here is saved by itself. */
export class DBCenter {
  /** The build's front door and edition: see "Settings" in the README. */
  static readonly DefaultProject = (import.meta.env.VITE_COURSE ?? "sx") as CourseCode;
  static readonly DefaultClassType = String(courses[DBCenter.DefaultProject]?.type ?? 0);
  static readonly isVireo = import.meta.env.VITE_VIREO === "1" ? 1 : 0;
  static readonly version = "3.4";

  static CurentProject: CourseCode | "" = "";
  static classType = 1;

  static MathLessonPanel: ListFlag = "";
  static ZimuLessonPanel: ListFlag = "";
  static EnglishLessonPanel: ListFlag = "";
  static ShiziLessonPanel: ListFlag = "";

  /** What the host reports; flags are "0" and "1". */
  static isShowAppMarket = "0";
  static hasNet = "1";
  static deviceId = "";
  static deviceType = "Android";
  static apkInfo = "appleAll";
  static updateGameProgress: number | string = 0;

  static userid: number | string = 0;
  static mobile = "";
  static token = "";
  static areaId: number | string = 0;
  static loginFailDesc = "";
  static httpReqTime = 0;

  static readonly CurentProjectParams: Record<CourseCode, Pick<Course, "lessons" | "projectName">> = courses;

  static readonly Initial = pyConfig.Initial;
  static readonly Vowel = pyConfig.Vowel;
  static readonly WholeSyllable = pyConfig.WholeSyllable;
  static readonly getTone = pyConfig.getTone;
  static readonly StrokeDrawType = StrokeDrawType;
  /** The questions of the unit tests, by course and unit, and of the ability tests; they come with their course. */
  static readonly unitTest: Partial<Record<CourseCode, Record<number, Question[]>>> = {};
  static readonly classTest: Partial<Record<CourseCode, Question[]>> = {};

  static get isLoggedIn(): boolean {
    return isAccount(DBCenter.userid, DBCenter.token);
  }

  /** There is a user's number, with a token or without. */
  static get isKnown(): boolean {
    return Number(DBCenter.userid) > 0;
  }

  /** Makes a course current; its code and the server's number for it always change together. */
  static enter(code: string): void {
    DBCenter.CurentProject = isCourse(code) ? code : "";
    DBCenter.classType = isCourse(code) ? courses[code].type : 0;
  }
}

/** A stored id is a text and counts by its number. */
export const isAccount = (userid: number | string, token: string) => Number(userid) > 0 && token !== "";
