/*
 * Supplies brain training with its one lesson table and no questions.
 */
import type { Book } from "../books";
import { nl } from "../tables/brain";

export const book: Book = { tables: { nl } };
