import { DBCenter } from "#course/DBCenter";

/** How the lines of the challenge's lists write things. */

export const twoDigits = (n: number): string => String(n).padStart(2, "0");

/** An id may have been stored or sent as a text. */
export const isMe = (userId: number | string): boolean => String(userId) === String(DBCenter.userid);

export const minutes = (seconds: number): string => `${Math.floor(seconds / 60)}分${seconds % 60}秒`;
