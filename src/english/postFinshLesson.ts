import { noteProgress } from "#course/LMsdk";
import { eDBCenter } from "./eDBCenter";

/** Opens the lesson after the one that was finished, or with mode 1 the next chapter. */
export function postFinshLesson(mode: 0 | 1 = 0): void {
  const { currentLessonId: id, lessonSubjects } = eDBCenter.ins;
  if (id <= 0) return;
  const next = mode === 1 ? (Math.floor(id / 100) + 1) * 100 + 1 : id + 1;
  if (lessonSubjects[next] !== 0) return;
  lessonSubjects[next] = 1;
  noteProgress("en", next);
}
