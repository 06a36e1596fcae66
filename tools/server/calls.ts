import { accountCalls, isDeleted } from "./accounts.ts";
import { challengeCalls } from "./challenge.ts";
import type { Call } from "./state.ts";

/** The calls of the API by name. */
export const calls: Record<string, Call> = {
  ...accountCalls,
  ...challengeCalls,
  "platMsg.php": () => "每天学一点，每天都有新发现。记得休息，看看远处。",
  /** All that was reported stays: the device that reports last may be behind another. */
  "updateLessonInfo.php": (state, { userId, type, lessons }) => {
    if (!userId || !type || !lessons || isDeleted(state, userId)) return "-1";
    const { progress } = state;
    const courses = progress.get(userId) ?? new Map<string, string>();
    const before = courses.get(type);
    progress.set(userId, courses.set(type, before ? `${before},${lessons}` : lessons));
    return "1";
  },
};
