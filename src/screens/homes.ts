import type { OpenParam } from "#core/Panel";
import { ResManager } from "#core/ResManager";
import { type NameOf, type Screen, type ScreenName, type ScreenOf, screens } from "#core/screens";
import { endWelcome } from "#core/welcome";
import { courses, isCourse } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { CourseCode } from "#course/records";
import { loadLackingFonts } from "#platform/fonts";
import { res } from "#platform/resources/Resources";

interface Home {
  /** In the names of its logo and title voice. */
  name: string;
  plain: ScreenName;
  vireo: ScreenName;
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
const WITH_PROGRESS = new Set<ScreenName>([
  "ZimuMainPanel",
  "PinyinMainPanel",
  "MathMainPanel",
  "ShiziMainPanel",
  "ZimuVireoMainPanel",
  "MathVireoMainPanel",
]);

/** Opens a home, with the course's progress as it is stored. What its lessons show is fetched behind it. */
export function openHome(name: ScreenName): void {
  const home = screens.get(name);
  // Asked for before what the home wants, it comes after that. Few games but those of characters need the large font.
  void res.loadGroup(`lessons_${DBCenter.CurentProject}`).then(() => loadLackingFonts());
  if (WITH_PROGRESS.has(name)) LessonManager.classInit();
  home.open();
}

/** Opens a course's home in the first edition from another home, whose welcome ends. */
export function openPlainHome(code: CourseCode): void {
  endWelcome();
  DBCenter.enter(code);
  openHome(homes[code].plain);
}

/** Shows the launch screen while a module loads. */
export function loadBehindLaunch(
  code: string,
  module: string,
  onLoaded: (launch: ScreenOf<"InitPanel">) => void,
  arrival?: Arrival,
): void {
  const launch = screens.get("InitPanel");
  launch.setData(code, arrival);
  launch.open();
  ResManager.OnProgress = () => launch.showProgress();
  ResManager.openModule(module, () => onLoaded(launch), false);
}

/** What the launch screen does once the course has loaded. */
export type Arrival = "enterClass" | "enterVireoClass" | "enterClassTest" | "enterChallenge";

/** Loads a course behind the launch screen, which then leads on. */
export function enterCourse(code: CourseCode, arrival: Arrival, module = courses[code].module): void {
  loadBehindLaunch(code, module, (launch) => launch[arrival](), arrival);
}

/** Closes a screen for the launch of a course. */
export function leaveForCourse(screen: Screen, ...course: Parameters<typeof enterCourse>): void {
  enterCourse(...course);
  screen.close();
}

/** A screen that can be opened from several homes and leads back to the one that it was opened from. */
export interface Detour extends Screen {
  /** That home: a course's code, with "Vireo" for its Vireo edition. Read when the screen is left. */
  pageFrom: string;
}

/** Closes a screen for another one. */
export function leaveFor(screen: Screen, name: ScreenName, param?: OpenParam): void {
  const next: Screen = screens.get(name);
  screen.close();
  next.open(param);
}

/** Closes a screen for one that leads back by the mark. */
export function makeDetour(screen: Screen, name: NameOf<Detour>, mark: string, param?: OpenParam): void {
  screens.get(name).pageFrom = mark;
  leaveFor(screen, name, param);
}

/** Leads back from a screen: to a Vireo home directly, to a plain one, or that of `otherwise`, by its launch. */
export function goBack(screen: Detour, otherwise: CourseCode): void {
  const code = screen.pageFrom.slice(0, 2);
  if (isCourse(code) && screen.pageFrom.endsWith("Vireo")) {
    screen.pageFrom = "";
    DBCenter.enter(code);
    ResManager.openModule(courses[code].module, () => openHome(homes[code].vireo));
  } else enterCourse(isCourse(code) ? code : otherwise, "enterClass");
  screen.close();
}
