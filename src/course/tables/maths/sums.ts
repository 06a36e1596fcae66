import type { BondItem, ChainItem, PropChainItem, PropSumItem, SumItem, TenStepsItem } from "#course/items";
import { type GameId, LGames } from "#course/LGames";
import type { GameRecord } from "#course/records";
import { around, type Expression, expressions } from "./arithmetic";
import { type Fields, game, numbered, scene } from "./games";
import type { Thing } from "./things";

/** A sum for each thing that shows it: { panda: "2+1", fish: "3+2" }. */
type ThingSums = Partial<Record<Thing, string>>;

function withThings(
  gameID: GameId,
  rows: ThingSums,
  item: (sum: Sum, turn: number) => Shown,
  fields?: Fields,
) {
  const items = Object.entries(rows).map(([thing, text], i) => ({
    img: `${thing}_png`,
    ...item(toSum(expressions(text)[0]!), i),
  }));
  return game<PropSumItem>(gameID, numbered(items), fields);
}

type Shown = Omit<PropSumItem, "id" | "img">;

interface Sum {
  left: number;
  sign: string;
  right: number;
  answer: number;
}

const toSum = ({ numbers, signs, results }: Expression): Sum => ({
  left: numbers[0]!,
  sign: signs[0]!,
  right: numbers[1]!,
  answer: results[0]!,
});

/** Groups of things can be counted at a glance up to here. */
const FEW = 5;

const joined = ({ left, right, answer }: Sum, turn: number): Shown => ({
  total: answer,
  left,
  right,
  choose: around(answer, turn, [1, FEW], 2),
});

const parted =
  (fewest: number) =>
  ({ left, right, answer }: Sum, turn: number): Shown => ({
    total: left,
    left,
    right,
    answer,
    choose: around(answer, turn, [fewest, FEW], 2),
  });

/** The known part lies in the basket, the other one is asked for. */
const split = ({ left, right, answer }: Sum, turn: number): Shown => ({
  total: left,
  left: right,
  right: answer,
  answer,
  choose: around(answer, turn, [1, FEW], 2),
});

export const addThings = (rows: ThingSums): GameRecord => withThings(LGames.JIAFADAOJU, rows, joined);
export const combineThings = (rows: ThingSums): GameRecord => withThings(LGames.HEDAOJU, rows, joined);
export const splitThings = (rows: ThingSums): GameRecord => withThings(LGames.FENDAOJU, rows, split);
export const takeThings = (rows: ThingSums): GameRecord => withThings(LGames.JIANFADAOJU, rows, parted(1));
/** One is left, or nothing. */
export const takeThingsOrAll = (rows: ThingSums): GameRecord =>
  withThings(LGames.JIANFADAOJU, rows, parted(0), { type: 2 });

/**
 * What a practice game is about, as its card tells it: 1 adding and 2 subtracting up to 5, 3 both up to 10, 4 both
 * up to 20, 5 adding and 6 subtracting across ten.
 */
const highest = { 1: 5, 2: 5, 3: 10, 4: 20, 5: 20, 6: 20 };

export const practise = (type: keyof typeof highest, rows: string): GameRecord =>
  game<SumItem>(
    LGames.JIAJIANFA,
    numbered(
      expressions(rows).map((expression, i) => {
        const { sign, ...sum } = toSum(expression);
        return { type: sign === "+" ? 1 : 0, ...sum, choose: around(sum.answer, i, [1, highest[type]]) };
      }),
    ),
    { type },
  );

/** "5=2+?" splits 5, "2+?=5" combines. Type 1 asks up to 5, 2 up to 9, 3 ten, 4 up to 20. */
export const practiseBonds = (type: 1 | 2 | 3 | 4, rows: string): GameRecord =>
  game<BondItem>(
    LGames.FENYUHE,
    rows.split(" ").map((row, i) => {
      const splits = row.indexOf("=") < row.indexOf("+");
      const [left, right, total] = (splits ? row.replace(/(.+)=(.+)/, "$2=$1") : row)
        .split(/[+=]/)
        .map((part) => (part === "?" ? 0 : Number(part))) as [number, number, number];
      const answer = total - left - right;
      return {
        type: splits ? 0 : 1,
        total,
        left,
        right,
        answer,
        choose: around(answer, i, [1, Math.max(total, 3)]),
      };
    }),
    { type },
  );

function chainItem({ numbers, signs, results }: Expression) {
  const [number1, number2, number3] = numbers as [number, number, number];
  const [yunsuanfu1, yunsuanfu2] = signs as [string, string];
  return { number1, yunsuanfu1, number2, yunsuanfu2, number3, answer: results[1]! };
}

export const practiseChains = (rows: string): GameRecord =>
  game<ChainItem>(
    LGames.LIANJIAJIANFA,
    expressions(rows).map((chain, i) => ({
      ...chainItem(chain),
      choose: around(chain.results[1]!, i, [1, 10]),
    })),
  );

/** Things that come look towards the others, things that go look away. */
const facing = (sign: string) => (sign === "+" ? 1 : -1);

function thingChains(gameID: GameId, rows: ThingSums, fields?: Fields): GameRecord {
  const items = Object.entries(rows).map(([thing, text], i): PropChainItem => {
    const chain = expressions(text)[0]!;
    const [step1Answer, answer] = chain.results as [number, number];
    const [first, second] = chain.signs as [string, string];
    return {
      ...chainItem(chain),
      step1Answer,
      choose1: around(step1Answer, i, [1, 10]),
      choose2: around(answer, i + 1, [1, 10]),
      daoju: {
        img: `${thing}_png`,
        bg: scene(i + 1),
        part1ScaleX: 1,
        part2ScaleX: facing(first),
        part3ScaleX: facing(second),
      },
    };
  });
  return game(gameID, items, fields);
}

/** Type 1 adds twice, 2 subtracts twice. */
export const addOrTakeTwice = (type: 1 | 2, rows: ThingSums): GameRecord =>
  thingChains(LGames.LIANJIADAOJU, rows, { type });
export const addAndTake = (rows: ThingSums): GameRecord => thingChains(LGames.LIANHUNDAOJU, rows);

/** The results of the two steps that lead to the answer. */
const waysAcrossTen = {
  /** 8+5: 8 needs 2 to make ten, 3 of the 5 are left. */
  makeTen: { gameID: LGames.COUSHIFA, steps: (a: number, b: number) => [10 - a, b - (10 - a)] },
  /** 13-8: 10 and 3, and 10-8 is 2. */
  breakTen: { gameID: LGames.POSHIFA, steps: (a: number, b: number) => [a - 10, 10 - b] },
  /** 13-5: 3 of the 5 lead to 10, 2 are still to go. */
  levelTen: { gameID: LGames.PINGSHIFA, steps: (a: number, b: number) => [b - (a - 10), 10] },
};

export function acrossTen(way: keyof typeof waysAcrossTen, rows: string): GameRecord {
  const { gameID, steps } = waysAcrossTen[way];
  const items = expressions(rows).map((expression, i): TenStepsItem => {
    const { left, right, answer } = toSum(expression);
    const [step1Answer, step2Answer] = steps(left, right) as [number, number];
    const choices = (result: number, step: number) => around(result, i + step, [1, 20]);
    return {
      number1: left,
      number2: right,
      step1Answer,
      step2Answer,
      answer,
      choose1: choices(step1Answer, 0),
      choose2: choices(step2Answer, 1),
      choose3: choices(answer, 2),
    };
  });
  return game(gameID, items);
}
