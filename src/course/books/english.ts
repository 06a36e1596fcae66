/*
 * Supplies English with the enVireo table alone, without any test questions.
 */
import type { Book } from "../books";
import { EnglishVireoLessonConfig } from "../tables/englishVireo";

export const book: Book = { tables: { enVireo: EnglishVireoLessonConfig.enVireo } };
