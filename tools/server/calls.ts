import { type Account, accountCalls } from "./accounts.ts";
import { challengeCalls, firstEntries } from "./challenge.ts";

/** What the stand-in remembers until it is started again. */
export class ServerState {
  /** How the daily challenges went. */
  readonly challenges = firstEntries();
  /** User id to course type to the furthest lesson; a login hands it back. */
  readonly progress = new Map<string, Map<string, string>>();
  /** By mobile number. */
  readonly accounts = new Map<string, Account>();
  nextUserId = 1;
}

/** Answers with a short code, a notice, or a record. */
export type Call = (state: ServerState, query: Partial<Record<string, string>>) => string | object;

/** The calls of the API by name. */
export const calls: Record<string, Call> = {
  ...accountCalls,
  ...challengeCalls,
  "updateLessonInfo.php": ({ progress }, { userId, type, lessons }) => {
    if (!userId || !type || !lessons) return "-1";
    if (!progress.has(userId)) progress.set(userId, new Map());
    progress.get(userId)!.set(type, lessons);
    return "1";
  },
};
