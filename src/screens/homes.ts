import type { OpenParam } from "#core/Panel";
import { ResManager } from "#core/ResManager";
import { type LaunchScreen, type Screen, screens } from "#core/screens";
import { courses, isCourse } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { CourseCode } from "#course/records";

interface Home {
  /** In the names of its logo and title voice. */
  name: string;
  plain: string;
  vireo: string;
}

/** Each course's homes, in both editions. */
export const homes: Record<CourseCode, Home> = {
  zm: { name: "Zimu", plain: "ZimuMainPanel", vireo: "ZimuVireoMainPanel" },
  py: { name: "Pinyin", plain: "PinyinMainPanel", vireo: "PinyinZimuPanel" },
  sx: { name: "Math", plain: "MathMainPanel", vireo: "MathVireoMainPanel" },
  sz: { name: "Shizi", plain: "ShiziMainPanel", vireo: "ShiziVireoMainPanel" },
  en: { name: "English", plain: "mainPage", vireo: "EnglishVireoMainPanel" },
  nl: { name: "Naoli", plain: "NaoliMainPanel", vireo: "NaoliMainPanel" },
};

/** Homes that show how far the child has got. */
const WITH_PROGRESS = new Set([
  "ZimuMainPanel",
  "PinyinMainPanel",
  "MathMainPanel",
  "ShiziMainPanel",
  "ZimuVireoMainPanel",
  "MathVireoMainPanel",
]);

/** Opens a home, with the course's progress as it is stored. False when there is none of that name. */
export function openHome(name: string): boolean {
  const home = screens.get(name);
  if (home && WITH_PROGRESS.has(name)) LessonManager.classInit();
  home?.open();
  return home !== undefined;
}

/** Shows the launch screen while a module loads. */
export function loadBehindLaunch(
  code: string,
  module: string,
  onLoaded: (launch: LaunchScreen) => void,
): void {
  const launch = screens.get("InitPanel");
  if (!launch) return;
  launch.setData(code);
  launch.open();
  ResManager.OnProgress = () => launch.showProgress();
  ResManager.openModule(module, () => onLoaded(launch), false);
}

/** What the launch screen opens once the course has loaded, by the operation that does it. */
const arrivals = {
  enterClass: (code: CourseCode) => homes[code].plain,
  enterVireoClass: (code: CourseCode) => homes[code].vireo,
  enterClassTest: () => "GameClassTestPanel",
  enterChallenge: () => "GameChallengePanel",
};

/**
 * Loads a course behind the launch screen, which then leads on. False, and nothing done, when there is nowhere to
 * lead to.
 */
export function enterCourse(
  code: CourseCode,
  arrival: keyof typeof arrivals,
  module = courses[code].module,
): boolean {
  if (!screens.names.includes(arrivals[arrival](code))) return false;
  loadBehindLaunch(code, module, (launch) => launch[arrival]());
  return true;
}

/** Closes a screen for the launch of a course, if that leads anywhere. */
export function leaveForCourse(screen: Screen, ...course: Parameters<typeof enterCourse>): void {
  if (enterCourse(...course)) screen.close();
}

/** A screen that can be opened from several homes and leads back to the one that it was opened from. */
export interface Detour extends Screen {
  /** That home: a course's code, with "Vireo" for its Vireo edition. Read when the screen is left. */
  pageFrom: string;
}

/**
 * Closes a screen for another one, which may lead back by the mark. False, and nothing done, when there is none of
 * that name.
 */
export function leaveFor(screen: Screen, name: string, mark = "", param?: OpenParam): boolean {
  const next = screens.get(name) as Detour | undefined;
  if (!next) return false;
  screen.close();
  if (mark) next.pageFrom = mark;
  next.open(param);
  return true;
}

/**
 * Leads back from a screen: to a Vireo home at once, to a plain one, or that of `otherwise`, by its launch. False
 * when there is nowhere to lead to.
 */
export function goBack(screen: Detour, otherwise: CourseCode): boolean {
  const code = screen.pageFrom.slice(0, 2);
  if (isCourse(code) && screen.pageFrom.endsWith("Vireo")) {
    screen.pageFrom = "";
    DBCenter.enter(code);
    return openHome(homes[code].vireo);
  }
  return enterCourse(isCourse(code) ? code : otherwise, "enterClass");
}
