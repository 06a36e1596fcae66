import type { ChapterRecord, GameRecord, LessonRecord, TableName, WordItem } from "../records";

export type ChapterRow = Partial<Omit<ChapterRecord, "chapID" | "games">> & {
  /** The last part of the chapter's id: "learn", "1". */
  kind: string;
  games: GameRecord[] | (() => GameRecord[]);
};

/** A long course gives functions: its chapters and games are made when they are first asked for. */
export type LessonRow = Partial<Omit<LessonRecord, "lessonID" | "chaps">> & {
  key: string;
  chaps: ChapterRow[] | (() => ChapterRow[]);
};

const made = <T>(value: T[] | (() => T[])): T[] => (typeof value === "function" ? value() : value);

/** A lesson record from what is special about it: ids, empty texts and the way from chapter to chapter follow. */
export function lesson(table: TableName, { key, chaps, ...fields }: LessonRow): LessonRecord {
  const lessonID = `${table}_${key}`;
  let records: ChapterRecord[] | undefined;
  return {
    lessonID,
    lessonName: key,
    lessonTitle: "",
    lessonIcon: "",
    lessonDesc: "",
    lessonIsUnLock: false,
    unLockNextLesson: "",
    ...fields,
    get chaps() {
      records ??= chapters(lessonID, made(chaps));
      return records;
    },
  };
}

function chapters(lessonID: string, rows: ChapterRow[]): ChapterRecord[] {
  const idOf = (row: ChapterRow | undefined) => (row ? `${lessonID}_${row.kind}` : "");
  return rows.map(({ kind, games, ...row }, i) => {
    let records: GameRecord[] | undefined;
    return {
      chapID: `${lessonID}_${kind}`,
      chapName: "",
      chapTitle: "",
      chapIcon: "",
      chapDesc: "",
      chapIsUnLock: false,
      unLockNextChap: idOf(rows[i + 1]),
      ...row,
      get games() {
        records ??= made(games);
        return records;
      },
    };
  });
}

/** Lets each lesson that names no next one lead to the one after it. */
export function chain(lessons: LessonRecord[]): LessonRecord[] {
  lessons.forEach((lesson, i) => {
    lesson.unLockNextLesson ||= lessons[i + 1]?.lessonID ?? "";
  });
  return lessons;
}

/** The picture and the voice of an English word. */
export const wordItem = (word: string): WordItem => ({
  id: word,
  img: `${word}_png`,
  sound: `${word}_mp3`,
  type: 0,
});

/** Never to be touched. */
export const bomb = (): WordItem => ({ id: "boom", img: "boom_png", sound: "", type: 0 });
