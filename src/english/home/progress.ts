import { DBCenter } from "#course/DBCenter";
import { storedProgress } from "#course/progress";
import { eDBCenter } from "../eDBCenter";
import { chapterOf, type Topic } from "../topics";

export function lockLessons(): void {
  const { lessonSubjects } = eDBCenter.ins;
  for (const id of Object.keys(lessonSubjects)) lessonSubjects[id] = 0;
}

/** Whose lessons are open; 0 for a guest's. */
let owner = 0;

/** Opens every lesson up to the furthest that an account has stored, and locks none of its own, or of a guest. */
export function restoreProgress(): void {
  const user = Number(DBCenter.userid);
  // Another page of this browser may have changed the account.
  if (owner && user !== owner) lockLessons();
  owner = user;
  if (!user) return;
  const furthest = Math.max(0, ...storedProgress("en").map(Number));
  const { lessonSubjects } = eDBCenter.ins;
  for (const id of Object.keys(lessonSubjects)) if (Number(id) <= furthest) lessonSubjects[id] = 1;
}

/** Whether the lesson can be played: the first one always can. */
export const isOpen = (id: number): boolean => id === 101 || eDBCenter.ins.lessonSubjects[id] === 1;

/** Whether the topic's first lesson can be played. */
export const isReached = (topic: Topic): boolean => isOpen(chapterOf(topic).number * 100 + 1);
