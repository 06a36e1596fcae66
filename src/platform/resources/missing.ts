import { warnOnce } from "../log";

type Kind = "picture" | "figure" | "motion" | "clip" | "sound";

/** Where every key that exists nowhere is told of. The app goes on without it; a test fails. */
export const missing = {
  tell: warnOnce,

  report(kind: Kind, key: string): void {
    missing.tell(`There is no ${kind} ${key}.`);
  },
};
