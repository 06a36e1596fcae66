import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { followLogin, keepProgress, reportProgress } from "#course/LMsdk";
import { chance } from "#platform/chance";
import { eDBCenter } from "./eDBCenter";
import { furthestLesson } from "./home/progress";

/** Opens the lesson after the one that was finished, or with mode 1 the next chapter. */
export function postFinshLesson(mode: 0 | 1 = 0): void {
  const { currentLessonId: id, lessonSubjects } = eDBCenter.ins;
  if (id <= 0) return;
  const next = mode === 1 ? (Math.floor(id / 100) + 1) * 100 + 1 : id + 1;
  if (lessonSubjects[next] !== 0) return;
  lessonSubjects[next] = 1;
  followLogin();
  // Without a login the lessons begin locked at each start, while the store remembers how far the child was.
  if (next > furthestLesson()) keepProgress("en", next);
  const { userid, token } = DBCenter;
  reportProgress({ type: courses.en.type, userId: userid, token, lessons: next, random: chance.random() });
}
