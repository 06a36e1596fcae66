import { DBCenter } from "#course/DBCenter";
import { isNumber } from "#course/results";

/** How the lines of the challenge's lists write things. */

/** The server may send anything for a field, or nothing: what isn't of its kind is left blank. */
export const asText = (field: unknown): string => (typeof field === "string" ? field : "");
export const asNumber = (field: unknown): string => (isNumber(field) ? String(field) : "");

export const twoDigits = (n: number): string => String(n).padStart(2, "0");

/** An id may have been stored or sent as a text. */
export const isMe = (userId: unknown): boolean => String(userId) === String(DBCenter.userid);

export const minutes = (seconds: number): string => `${Math.floor(seconds / 60)}分${seconds % 60}秒`;
