/*
 * Joins the two lesson tables of the character course with its ability test; it has no unit tests.
 */
import type { Book } from "../books";
import { classCharacters } from "../questions/classCharacters";
import { ShiziLessonConfig, ShiziVireoLessonConfig } from "../tables/characters";

export const book: Book = {
  tables: { sz: ShiziLessonConfig.sz, szVireo: ShiziVireoLessonConfig.szVireo },
  classTest: classCharacters,
};
