import { storedProgress } from "#course/progress";
import { eDBCenter } from "../eDBCenter";
import { chapterOf, type Topic } from "../topics";

/** The furthest lesson that is stored; 0 if none is. */
export const furthestLesson = (): number => Math.max(0, ...storedProgress("en").map(Number));

/** Opens every lesson up to the furthest that is stored, and locks none. */
export function restoreProgress(): void {
  const furthest = furthestLesson();
  const { lessonSubjects } = eDBCenter.ins;
  for (const id of Object.keys(lessonSubjects)) if (Number(id) <= furthest) lessonSubjects[id] = 1;
}

/** Whether the topic's first lesson can be played. */
export function isReached(topic: Topic): boolean {
  const { number } = chapterOf(topic);
  return number === 1 || eDBCenter.ins.lessonSubjects[number * 100 + 1] === 1;
}
