import type { GameRecord, LessonRecord } from "#course/records";
import { type ChapterRow, type LessonRow, lesson } from "../build";

/** A chapter's name, its games, and what else is special about it. */
export type Chapter = [name: string, games: GameRecord[], fields?: Partial<ChapterRow>];

type Fields = Partial<Omit<LessonRow, "key" | "chaps">>;

/** A lesson of at most seven chapters, which are numbered. */
export const mathsLesson = (
  table: "sx" | "sxVireo",
  key: number,
  title: string,
  chapters: Chapter[],
  fields?: Fields,
): LessonRecord =>
  lesson(table, {
    key: String(key),
    lessonTitle: title,
    lessonIcon: `lessonIcon_${key}_png`,
    ...fields,
    chaps: chapters.map(([chapName, games, more], i) => ({ kind: String(i + 1), chapName, games, ...more })),
  });
