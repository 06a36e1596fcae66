import type {
  ClockItem,
  ClockLinkItem,
  HundredsItem,
  MoneyItem,
  TensItem,
  TensStepsItem,
} from "#course/items";
import { LGames } from "#course/LGames";
import type { GameRecord } from "#course/records";
import { around } from "./arithmetic";
import { game } from "./games";

/** What a number is taken for: its neighbour digits changed round, or one more or ten more. */
function lookalikes(number: number): number[] {
  const digits = String(number);
  const swapped = [...digits].slice(1).map((digit, i) => {
    return Number(digits.slice(0, i) + digit + digits[i] + digits.slice(i + 2));
  });
  return [...new Set([number, ...swapped, number + 1, number > 90 ? number - 10 : number + 10])].slice(0, 3);
}

const tensAndOnes = (number: number) => ({ kunGun: Math.floor(number / 10), danGun: number % 10 });

const tensItem = (number: number, i: number): TensItem => ({
  ...tensAndOnes(number),
  choose: number <= 20 ? around(number, i, [10, 20]) : lookalikes(number),
  answer: number,
});

export const countRods = (...numbers: number[]): GameRecord => game(LGames.SHUGUN, numbers.map(tensItem));
export const readAbacus = (...numbers: number[]): GameRecord => game(LGames.GESHIWEI, numbers.map(tensItem));

/** First the ones, then the tens. */
export const tellDigits = (...numbers: number[]): GameRecord =>
  game<TensStepsItem>(
    LGames.GESHIWEIDAOJU,
    numbers.map((number, i) => {
      const digits = tensAndOnes(number);
      return {
        ...digits,
        choose1: around(digits.danGun, i, [0, 9]),
        choose2: around(digits.kunGun, i + 1, [1, 9]),
      };
    }),
  );

export const readLargeAbacus = (...numbers: number[]): GameRecord =>
  game<HundredsItem>(
    LGames.GESHIBAIWEI,
    numbers.map((number) => ({
      baiwei: Math.floor(number / 100),
      shiwei: Math.floor(number / 10) % 10,
      gewei: number % 10,
      choose: lookalikes(number),
      answer: number,
    })),
  );

/** Coins of one yuan and of one jiao; ten jiao are a yuan. */
export const countMoney = (...coins: [yuan: number, jiao: number][]): GameRecord =>
  game<MoneyItem>(
    LGames.YUANJIAO,
    coins.map(([yuan, jiao]) => {
      const answer = 10 * yuan + jiao;
      const choose = [...new Set([answer, yuan + jiao, 10 * jiao + yuan, answer + 1, answer + 10])].slice(
        0,
        3,
      );
      return { yuan, jiao, choose, answer };
    }),
  );

/** Where the hands stand at a time such as "07:15", in degrees from the top. */
export function handsAt(time: string): { hour: number; minute: number } {
  const [hours, minutes] = time.split(":").map(Number) as [number, number];
  return { hour: ((hours % 12) + minutes / 60) * 30, minute: minutes * 6 };
}

/** The hands themselves: what they are and how they go. */
export const meetClock = (): GameRecord => game(LGames.CLOCK, []);

/** Each clock is read among the times of its neighbours. */
export const readClocks = (...times: string[]): GameRecord =>
  game<ClockItem>(
    LGames.CLOCKXUAN,
    times.map((time, i) => {
      const { hour, minute } = handsAt(time);
      return {
        fenzhenRotation: minute,
        shizhenRotation: hour,
        choose: [0, 1, 2].map((step) => times[(i + step) % times.length]!),
        answer: time,
        sound: `${time.replace(":", ".")}_mp3`,
      };
    }),
  );

/** Four clocks and their times a round. */
export const joinClocks = (...rounds: [string, string, string, string][]): GameRecord =>
  game<ClockLinkItem>(
    LGames.CLOCKLIANXIAN,
    rounds.map((times) => ({
      choose: times.map((time): [number, number, string] => {
        const { hour, minute } = handsAt(time);
        return [hour, minute, time];
      }),
    })),
  );
