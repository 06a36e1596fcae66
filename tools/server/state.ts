export interface Account {
  userId: string;
  pwd: string;
}

export interface Entry {
  userId: string;
  score: number;
  sTime: number;
  cDateTime: string;
}

export const DAY_MS = 86_400_000;

/** Local date and time, as in "2024-01-31 09:05:00". */
export const timeText = (msAgo = 0) => new Date(Date.now() - msAgo).toLocaleString("sv-SE");

/** Children who took the challenge before anybody here did. */
const firstEntries = (): Entry[] =>
  [0, DAY_MS].flatMap((msAgo) =>
    [100, 95, 95, 90, 80, 65].map((score, i) => ({
      userId: String(1001 + i),
      score,
      sTime: 185 + 47 * i,
      cDateTime: timeText(msAgo),
    })),
  );

/** What the stand-in remembers until it is started again. */
export class ServerState {
  /** How the daily challenges went. */
  challenges = firstEntries();
  /** User id to course type to all lessons that were reported; a login hands them back. */
  readonly progress = new Map<string, Map<string, string>>();
  /** By mobile number. */
  readonly accounts = new Map<string, Account>();
  nextUserId = 1;
  /** The two numbers of a challenge's check value. */
  checkFactor = 1;
  checkOffset = 0;
}

/** Answers with a short code, a notice, or a record. */
export type Call = (state: ServerState, query: Partial<Record<string, string>>) => string | object;
