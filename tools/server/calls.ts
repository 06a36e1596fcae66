import { accountCalls } from "./accounts.ts";
import { challengeCalls } from "./challenge.ts";
import type { Call } from "./state.ts";

/** The calls of the API by name. */
export const calls: Record<string, Call> = {
  ...accountCalls,
  ...challengeCalls,
  "platMsg.php": () => "每天学一点，每天都有新发现。记得休息，看看远处。",
  "updateLessonInfo.php": ({ progress }, { userId, type, lessons }) => {
    if (!userId || !type || !lessons) return "-1";
    if (!progress.has(userId)) progress.set(userId, new Map());
    progress.get(userId)!.set(type, lessons);
    return "1";
  },
};
