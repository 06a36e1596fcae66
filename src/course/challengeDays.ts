import { store } from "#platform/store";
import { DBCenter } from "./DBCenter";
import { dateText, isNumber, stored } from "./results";

export const challengeRules =
  "挑战时间为15分钟，每天只能挑战一次，挑战题目为拼音、识字、数学、英语，每天挑战题目不同。";

/** How a user's challenge went, as it is stored. The server may send either number as a text. */
export interface DayResult {
  score: number | string;
  sTime: number | string;
  date: string;
}

const days = {
  today: { key: "todayChallengeRes_", msAgo: 0 },
  yesterday: { key: "preChallengeRes_", msAgo: 86_400_000 },
};
type Day = keyof typeof days;

const keyOf = (day: Day) => `${days[day].key}${DBCenter.userid}`;
const dateOf = (day: Day) => dateText(new Date(Date.now() - days[day].msAgo));

export const isResult = ({ score, sTime }: Omit<DayResult, "date">): boolean =>
  isNumber(score) && isNumber(sTime);

/** The user's result of that day, if there is one. */
export function dayResult(day: Day): DayResult | undefined {
  const result = stored<DayResult>(keyOf(day));
  return result?.date === dateOf(day) && isResult(result) ? result : undefined;
}

export function keepDayResult(day: Day, { score, sTime }: Omit<DayResult, "date">): void {
  turnDay();
  store.set(keyOf(day), JSON.stringify({ score, sTime, date: dateOf(day) }));
}

/** What was today's result the day before is now yesterday's. An older one would hide what the server told. */
export function turnDay(): void {
  const last = stored<DayResult>(keyOf("today"));
  if (last?.date === dateOf("yesterday")) store.set(keyOf("yesterday"), JSON.stringify(last));
}
