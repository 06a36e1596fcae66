import { MsgManager } from "#core/buses";
import { shuffle } from "#platform/chance";
import { store } from "#platform/store";
import { courses } from "./courses";
import { DBCenter } from "./DBCenter";
import type { ChapterRecord, GameRecord, LessonRecord, TableName, WordItem } from "./records";
import { nl } from "./tables/brain";
import { ShiziLessonConfig, ShiziVireoLessonConfig } from "./tables/characters";
import { EnglishVireoLessonConfig } from "./tables/englishVireo";
import { zm, zmVireo } from "./tables/letters";
import { sx, sxVireo } from "./tables/maths";
import { py } from "./tables/pinyin";

/** The order of play; kinds that aren't here keep the table's order, after these. */
const KINDS = ["learn", "write", "tone", "drill", "listen", "spell", "read"];

const tables: Record<TableName, LessonRecord[]> = {
  zm,
  py,
  sx,
  sz: ShiziLessonConfig.sz,
  nl,
  zmVireo,
  sxVireo,
  enVireo: EnglishVireoLessonConfig.enVireo,
  szVireo: ShiziVireoLessonConfig.szVireo,
};

/** The lesson tables, and how far the child has got in the course that was entered last. */
export class LessonManager {
  /** The lesson keys of each home's tiles, in order. */
  static readonly LessonsArray: Partial<Record<TableName | "", string[]>> = {
    ...Object.fromEntries(
      (["zm", "py", "sx", "sz"] as const).map((name) => [name, roadOf(name).map(keyOfLesson)]),
    ),
    ...Object.fromEntries(
      (["zmVireo", "sxVireo", "enVireo", "szVireo"] as const).map((name) => [
        name,
        tables[name].map(keyOfLesson),
      ]),
    ),
  };
  /** The keys of the home on show. */
  static Lessons: string[] = [];

  /** The furthest chapter reached, and its lesson as last loaded. */
  static CurentChapID = "";
  static CurentLessonID = "";
  /** The keys of the lessons that the child may open. */
  static unLockArray: string[] = [];

  static table(name: string): LessonRecord[] | undefined {
    return Object.hasOwn(tables, name) ? tables[name as TableName] : undefined;
  }

  static getLessonInfo(table: string, key: string): LessonRecord | null {
    return lessonOf(`${table}_${key}`) ?? null;
  }

  /** All game records, table by table. */
  static *allGames(): Generator<{ table: TableName; chap: ChapterRecord; record: GameRecord }> {
    for (const [table, lessons] of Object.entries(tables) as [TableName, LessonRecord[]][]) {
      for (const { chaps } of lessons) {
        for (const chap of chaps) for (const record of chap.games) yield { table, chap, record };
      }
    }
  }

  static geChapInfo(chapID: string): ChapterRecord | undefined {
    return chaptersOf(lessonOf(chapID)).find((chap) => chap.chapID === chapID);
  }

  /** Puts chapters into their order of play, in place. */
  static sortChap(chaps: ChapterRecord[]): ChapterRecord[] {
    for (const chap of chaps) {
      const rank = KINDS.indexOf(chap.chapID.split("_").at(-1)!);
      if (rank >= 0) chap.sort = rank + 1;
    }
    return chaps.sort((a, b) => (a.sort ?? KINDS.length + 1) - (b.sort ?? KINDS.length + 1));
  }

  /** Letters of a pinyin chart, drawn at random; 0 for all of them. */
  static fromDb(chart: number, count = 0): LetterItem[] {
    const { Initial, Vowel, WholeSyllable } = DBCenter;
    return draw([Initial, Vowel, WholeSyllable][chart] ?? [], count);
  }

  /** The same from the lessons that are open. */
  static fromUnLock(count = 0): LetterItem[] {
    return draw(LessonManager.unLockArray, count);
  }

  static getNextLessonID(lessonID: string): string {
    return lessonOf(lessonID)?.unLockNextLesson ?? "";
  }

  /** The chapter after this one, in its lesson or the next; "" after the last. */
  static getNextChapID(chapID: string): string {
    const lesson = lessonOf(chapID);
    if (!lesson) return "";
    const chaps = chaptersOf(lesson);
    const at = chaps.findIndex((chap) => chap.chapID === chapID);
    return (chaps[at + 1] ?? chaptersOf(lessonOf(lesson.unLockNextLesson))[0])?.chapID ?? "";
  }

  static getPreChapID(chapID: string): ChapterRecord | undefined {
    const [table, key] = chapID.split("_");
    const chaps = chaptersOf(lessonOf(chapID));
    const at = chaps.findIndex((chap) => chap.chapID === chapID);
    if (at > 0) return chaps[at - 1];
    const before = LessonManager.Lessons[LessonManager.Lessons.indexOf(key!) - 1];
    return before === undefined ? undefined : chaptersOf(lessonOf(`${table}_${before}`)).at(-1);
  }

  /** The furthest chapter is now this one. */
  static unLockChap(chapID: string, flag = true): void {
    noteLocks(chapID.split("_")[0]!);
    const chap = LessonManager.geChapInfo(chapID);
    if (chap) chap.chapIsUnLock = flag;
    LessonManager.CurentChapID = chapID;
    open(chapID.split("_")[1]!);
    MsgManager.emit("updateLessonInfo");
  }

  static unLockLesson(lessonID: string, flag = true): void {
    noteLocks(lessonID.split("_")[0]!);
    const lesson = lessonOf(lessonID);
    if (lesson) lesson.lessonIsUnLock = flag;
    if (flag) open(lessonID.split("_")[1]!);
    LessonManager.CurentLessonID = lessonID;
    MsgManager.emit("updateLessonInfo");
  }

  /** Sets the locks of the current course from the furthest chapter. */
  static init(): void {
    const course = DBCenter.CurentProject;
    if (!course || course === "en" || !courses[course].start) return;
    const { CurentChapID } = LessonManager;
    noteLocks(course);
    for (const lesson of tables[course]) lock(lesson);
    const road = roadOf(course);
    const last = road.findIndex((lesson) => lesson.lessonID === LessonManager.CurentLessonID);
    // Progress that names no lesson of the road opens all of it.
    for (const lesson of last < 0 ? road : road.slice(0, last + 1)) {
      lesson.lessonIsUnLock = true;
      open(keyOfLesson(lesson));
      for (const chap of chaptersOf(lesson)) {
        chap.chapIsUnLock = true;
        if (chap.chapID === CurentChapID) break;
      }
    }
    MsgManager.emit("updateLessonInfo");
  }

  /** Takes over the stored account, and the stored progress of the current course. */
  static classInit(): void {
    const course = DBCenter.CurentProject;
    if (!course) return;
    for (const key of ["userid", "mobile", "token", "areaId"] as const) {
      const stored = store.get(key);
      if (stored !== null) DBCenter[key] = stored;
    }
    const progress = store.get(courses[course].lessons);
    if (!progress || progress === "null") {
      start(course);
      return;
    }
    const entries = progress.split(",").filter(Boolean);
    LessonManager.CurentChapID = entries.at(-1) ?? "";
    LessonManager.CurentLessonID = idOfLesson(LessonManager.CurentChapID);
    LessonManager.unLockArray = [...new Set(entries.map((id) => id.split("_")[1] ?? "").filter(Boolean))];
    LessonManager.init();
  }

  /** Back to where a child begins, after a log-out. */
  static defaultLesson(): void {
    const course = DBCenter.CurentProject;
    if (!course || course === "en") return;
    start(course);
    LessonManager.init();
  }
}

type LetterItem = Pick<WordItem, "id" | "img" | "sound">;

function draw(letters: readonly string[], count: number): LetterItem[] {
  const drawn = shuffle([...letters]).slice(0, count || letters.length);
  return drawn.map((id) => ({ id, img: `1_${id}_png`, sound: `sound_${id}` }));
}

function start(course: keyof typeof courses): void {
  const begin = courses[course].start;
  if (!begin) return;
  LessonManager.unLockArray = [begin.unLock];
  LessonManager.CurentLessonID = begin.CurentLessonID;
  LessonManager.CurentChapID = begin.CurentChapID;
  builtIn.get(course)?.();
}

function open(key: string): void {
  if (!LessonManager.unLockArray.includes(key)) LessonManager.unLockArray.push(key);
}

function lock(lesson: LessonRecord): void {
  lesson.lessonIsUnLock = false;
  for (const chap of lesson.chaps) chap.chapIsUnLock = false;
}

function idOfLesson(id: string): string {
  return id.split("_", 2).join("_");
}

function keyOfLesson({ lessonID }: LessonRecord): string {
  return lessonID.split("_")[1]!;
}

/** The lesson that a lesson or chapter id names. */
function lessonOf(id: string): LessonRecord | undefined {
  const lessonID = idOfLesson(id);
  return LessonManager.table(id.split("_")[0]!)?.find((lesson) => lesson.lessonID === lessonID);
}

function chaptersOf(lesson: LessonRecord | undefined): ChapterRecord[] {
  return lesson ? LessonManager.sortChap(lesson.chaps) : [];
}

/** The lessons of a course from the first on, each leading to the next. */
function roadOf(course: "zm" | "py" | "sx" | "sz" | "nl"): LessonRecord[] {
  const byId = new Map(tables[course].map((lesson) => [lesson.lessonID, lesson]));
  const road = new Set<LessonRecord>();
  let next = byId.get(courses[course].start?.CurentLessonID ?? "");
  while (next && !road.has(next)) {
    road.add(next);
    next = byId.get(next.unLockNextLesson);
  }
  return [...road];
}

/** Puts back the locks that a table was built with, by its name; noted before the first of them changes. */
const builtIn = new Map<string, () => void>();

function noteLocks(table: string): void {
  if (builtIn.has(table)) return;
  const locks = (LessonManager.table(table) ?? []).map((lesson) => ({
    lesson,
    open: lesson.lessonIsUnLock,
    chaps: lesson.chaps.map((chap) => ({ chap, open: chap.chapIsUnLock })),
  }));
  builtIn.set(table, () => {
    for (const { lesson, open, chaps } of locks) {
      lesson.lessonIsUnLock = open;
      for (const { chap, open } of chaps) chap.chapIsUnLock = open;
    }
  });
}
