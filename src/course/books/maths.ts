/*
 * Joins both maths tables with the questions of the unit tests and the ability test.
 */
import type { Book } from "../books";
import { classMaths } from "../questions/classMaths";
import { mathsTests } from "../questions/maths";
import { sx, sxVireo } from "../tables/maths";

export const book: Book = { tables: { sx, sxVireo }, unitTest: mathsTests, classTest: classMaths };
