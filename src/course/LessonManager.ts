import { MsgManager } from "#core/buses";
import { someOf } from "#platform/chance";
import { store } from "#platform/store";
import { type Book, books } from "./books";
import { courses } from "./courses";
import { DBCenter } from "./DBCenter";
import { idOfLesson, placeAmong, storedProgress } from "./progress";
import type { ChapterRecord, CourseCode, GameRecord, LessonRecord, TableName, WordItem } from "./records";

/** The order of play; kinds that aren't here keep the table's order, after these. */
const KINDS = ["learn", "write", "tone", "drill", "listen", "spell", "read"];

const TABLES: TableName[] = ["zm", "py", "sx", "sz", "nl", "zmVireo", "sxVireo", "enVireo", "szVireo"];

/** Of the courses that are loaded. */
const tables = new Map<string, LessonRecord[]>();
const loaded = new Set<CourseCode>();

/** The lesson tables, and how far the child has got in the course that was entered last. */
export class LessonManager {
  /** The lesson keys of each home's tiles, in order. */
  static readonly LessonsArray: Partial<Record<TableName | "", string[]>> = {};
  /** The keys of the home on show. */
  static Lessons: string[] = [];

  /** The furthest chapter reached, and its lesson as last loaded. */
  static CurentChapID = "";
  static CurentLessonID = "";
  /** The keys of the lessons that the child may open. */
  static unLockArray: string[] = [];

  /** Fetches the tables and questions of these courses, unless they are there. */
  static async load(...wanted: CourseCode[]): Promise<void> {
    const lacking = wanted.filter((course) => !loaded.has(course));
    await Promise.all(lacking.map(async (course) => take(course, (await books[course]()).book)));
  }

  static table(name: string): LessonRecord[] | undefined {
    return tables.get(name);
  }

  static getLessonInfo(table: string, key: string): LessonRecord | null {
    return lessonOf(`${table}_${key}`) ?? null;
  }

  /** The game records of all courses that are loaded, table by table. */
  static *allGames(): Generator<{ table: TableName; chap: ChapterRecord; record: GameRecord }> {
    for (const table of TABLES) {
      for (const { chaps } of tables.get(table) ?? []) {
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

  /** The ids of a loaded course's chapters, in the order of play. */
  static chapters(course: CourseCode): string[] {
    return roadOf(course).flatMap((lesson) => chaptersOf(lesson).map(({ chapID }) => chapID));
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
    const { CurentChapID, CurentLessonID } = LessonManager;
    noteLocks(course);
    for (const lesson of tables.get(course) ?? []) lock(lesson);
    for (const lesson of roadOf(course)) {
      lesson.lessonIsUnLock = true;
      open(keyOfLesson(lesson));
      for (const chap of chaptersOf(lesson)) {
        chap.chapIsUnLock = true;
        if (chap.chapID === CurentChapID) break;
      }
      if (lesson.lessonID === CurentLessonID) break;
    }
    MsgManager.emit("updateLessonInfo");
  }

  /** Takes over the stored account. A log-out leaves empty texts. */
  static restoreAccount(): void {
    for (const [key, none] of Object.entries({ userid: 0, mobile: "", token: "", areaId: 0 })) {
      const stored = store.get(key);
      if (stored !== null) Object.assign(DBCenter, { [key]: stored || none });
    }
  }

  /** Takes over the stored account, and the stored progress of the current course. */
  static classInit(): void {
    const course = DBCenter.CurentProject;
    if (!course) return;
    LessonManager.restoreAccount();
    const stored = storedProgress(course).at(-1);
    if (!stored) {
      start(course);
      return;
    }
    const chapters = LessonManager.chapters(course);
    // A lesson that this package lacks lies beyond all: its entry stays, for a package that has it.
    const furthest = chapters[placeAmong(chapters, stored)] ?? stored;
    LessonManager.CurentChapID = furthest;
    LessonManager.CurentLessonID = idOfLesson(furthest);
    LessonManager.unLockArray = [];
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

function take(course: CourseCode, book: Book): void {
  loaded.add(course);
  DBCenter.unitTest[course] = book.unitTest ?? {};
  if (book.classTest) DBCenter.classTest[course] = book.classTest;
  for (const [name, lessons] of Object.entries(book.tables) as [TableName, LessonRecord[]][]) {
    tables.set(name, lessons);
    // A plain home shows the road, and not the lessons that lie beside it.
    LessonManager.LessonsArray[name] = (name === course ? roadOf(course) : lessons).map(keyOfLesson);
  }
}

function draw(letters: readonly string[], count: number): LetterItem[] {
  const drawn = someOf(letters, count || letters.length);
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
function roadOf(course: CourseCode): LessonRecord[] {
  const byId = new Map(tables.get(course)?.map((lesson) => [lesson.lessonID, lesson]));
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
