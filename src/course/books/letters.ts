/*
 * Joins both letter tables with the questions of the unit tests and the ability test.
 */
import type { Book } from "../books";
import { classLetters } from "../questions/classLetters";
import { letterTests } from "../questions/letters";
import { zm, zmVireo } from "../tables/letters";

export const book: Book = { tables: { zm, zmVireo }, unitTest: letterTests, classTest: classLetters };
