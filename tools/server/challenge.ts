/*
 * Takes in challenge results and ranks them by day. A result is stored with its local time as
 * text, and the start of that text later decides whether it belongs to today or yesterday.
 */
import { type Call, DAY_MS, type Entry, timeText } from "./state.ts";

function ranking(entries: Entry[], msAgo: number): Entry[] {
  const day = timeText(msAgo).slice(0, 10);
  // The filter makes a new array, so sorting leaves the order in the state alone. Equal scores are
  // ordered by the smaller sTime.
  return entries
    .filter(({ cDateTime }) => cDateTime.startsWith(day))
    .sort((a, b) => b.score - a.score || a.sTime - b.sTime);
}

export const challengeCalls: Record<string, Call> = {
  "challenge.php": ({ challenges }, { userId }) => {
    const yesterday = ranking(challenges, DAY_MS);
    const prize = yesterday.slice(0, 3).map((entry) => ({
      userId: entry.userId,
      prizeDetail: "贴纸一套",
      pDate: timeText(DAY_MS).slice(0, 10),
    }));
    return {
      today: ranking(challenges, 0),
      yesterday,
      prize,
      ruleStr: "每天挑战一次，15分钟答20道题。答对的多、用时少的排在前面。",
      prizeStr: "每天的前三名得到一套贴纸。",
      myPrize: prize.find((won) => won.userId === userId) ?? {},
    };
  },
  /** The score comes only within the check value. */
  "challengeRes.php": ({ challenges, checkFactor, checkOffset }, { userId, token, st, s }) => {
    // With factor 3 and offset 7, s=58400 and st=200 give 292, then 285, then 95. Missing numbers
    // become NaN, which fails the integer test below, as does the result of dividing by zero.
    const score = (Number(s) / Number(st) - checkOffset) / checkFactor;
    if (!userId || !token || !Number.isInteger(score) || score < 0 || score > 100) return "-1";
    challenges.push({ userId, score, sTime: Number(st), cDateTime: timeText() });
    return "1";
  },
};
