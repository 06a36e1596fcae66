import * as accounts from "#accounts/screens";
import { screens } from "#core/screens";
import * as shell from "#screens/screens";

/** Each family lists its screens beside them, and its code is fetched when it is asked for. */
const families = {
  // The launch screen needs these two, so they come with the page.
  shell: async () => shell,
  accounts: async () => accounts,
  learn: () => import("#games/learn/screens"),
  arcade: () => import("#games/arcade/screens"),
  maths: () => import("#games/maths/screens"),
  tests: () => import("#games/tests/screens"),
  brain: () => import("#games/brain/screens"),
  english: () => import("#english/screens"),
  englishAction: () => import("#english/games/action/screens"),
  englishBoards: () => import("#english/games/boards/screens"),
  englishDialogue: () => import("#english/games/dialogue/screens"),
  englishOlder: () => import("#english/older/screens"),
  englishLetters: () => import("#english/letters/screens"),
};

type Listed = Awaited<ReturnType<(typeof families)[keyof typeof families]>>;
type Together<U> = (U extends unknown ? (one: U) => void : never) extends (all: infer A) => void ? A : never;

declare module "#core/screens" {
  interface Screens extends Together<Listed> {}
  interface Families extends Record<keyof typeof families, true> {}
}

export const allFamilies = Object.keys(families) as (keyof typeof families)[];

screens.offer(families);
