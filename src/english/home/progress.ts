import { courses } from "#course/courses";
import { store } from "#platform/store";
import { eDBCenter } from "../eDBCenter";
import { chapterOf, type Topic } from "../topics";

/** Opens every lesson up to the furthest that is stored, and locks none. */
export function restoreProgress(): void {
  const stored = store.get(courses.en.lessons) ?? "";
  const furthest = Math.max(...stored.split(",").map((entry) => Number(entry) || 0));
  const { lessonSubjects } = eDBCenter.ins;
  for (const id of Object.keys(lessonSubjects)) if (Number(id) <= furthest) lessonSubjects[id] = 1;
}

/** Whether the topic's first lesson can be played. */
export function isReached(topic: Topic): boolean {
  const { number } = chapterOf(topic);
  return number === 1 || eDBCenter.ins.lessonSubjects[number * 100 + 1] === 1;
}
