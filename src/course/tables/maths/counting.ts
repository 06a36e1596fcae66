import type {
  ChoiceItem,
  CountFiguresItem,
  CountPicturesItem,
  NumberLinkItem,
  NumberShowItem,
  OrdinalItem,
  WriteItem,
} from "#course/items";
import { LGames } from "#course/LGames";
import type { GameRecord } from "#course/records";
import { around, range } from "./arithmetic";
import { game, numbered } from "./games";
import { copies, type Figure, figures, type Thing, things } from "./things";

/** Type 1 shows the numbers 1 to 5, type 2 those up to 10. */
export const showNumbers = (type: 1 | 2): GameRecord =>
  game<NumberShowItem>(
    LGames.NUMBERDONGHUA,
    (type === 1 ? range(1, 5) : range(6, 10)).map((number) => ({
      id: String(number),
      number,
      sound: `number${number}desc_mp3`,
    })),
    { blood: 0, type },
  );

export const writeNumbers = (from: number, to: number): GameRecord<WriteItem>[] =>
  range(from, to).map((number) => ({
    gameID: LGames.XIESHUZI,
    items: [{ id: String(number), img: `1_${number}`, sound: `sound_${number}_mp3` }],
  }));

/** How many there are of the kind asked for, and of two others beside it. */
const fewCrowds = [
  [3, 2, 4],
  [1, 4, 3],
  [5, 2, 3],
  [2, 3, 4],
  [4, 3, 2],
];
const largeCrowds = [
  [7, 6, 5],
  [9, 5, 4],
  [6, 8, 5],
  [10, 4, 5],
  [8, 7, 4],
];

/** Asks for each of the five kinds once, in a crowd with the two that follow it. */
const crowds = <Kind>(sizes: number[][], kinds: Kind[]): Kind[][] =>
  sizes.map((counts, i) =>
    counts.flatMap((count, k) => Array<Kind>(count).fill(kinds[(i + k) % kinds.length]!)),
  );

type Five<Kind> = [Kind, Kind, Kind, Kind, Kind];

/** Up to five of a kind, moving. */
export const countFigures = (...kinds: Five<Figure>): GameRecord =>
  game<CountFiguresItem>(
    LGames.SHUYISHUDONGHUA,
    crowds(fewCrowds, kinds).map((anis, i) => {
      const answer = fewCrowds[i]![0]!;
      return { id: "1", questionSound: figures[kinds[i]!], choose: around(answer, i, [1, 5]), answer, anis };
    }),
  );

/** Six to ten of a kind. */
export const countPictures = (...kinds: Five<Thing>): GameRecord =>
  game<CountPicturesItem>(
    LGames.SHUYISHU,
    numbered(
      crowds(largeCrowds, kinds).map((imgs, i) => {
        const kind = kinds[i]!;
        const answer = largeCrowds[i]![0]!;
        return {
          questionImg: kind,
          questionSound: things[kind],
          choose: around(answer, i, [5, 10]),
          answer,
          imgs,
        };
      }),
    ),
  );

/** One of the first thing, two of the second, up to five. */
export const linkNumbers = (...kinds: Five<Thing>): GameRecord =>
  game<NumberLinkItem>(
    LGames.SHUZIDAOJULIANXIAN,
    kinds.map((kind, i) => ({
      id: String(i + 1),
      sound: `sound_${i + 1}_mp3`,
      type: 0,
      img: `number_${i + 1}_1_png`,
      imgs: copies(kind, i + 1),
    })),
  );

/** How many there are of two kinds together. */
export const countTogether = (...groups: Partial<Record<Thing, number>>[]): GameRecord =>
  game<ChoiceItem>(
    LGames.CHOICE,
    groups.map((group, i) => {
      const imgs = Object.entries(group).flatMap(([thing, count]) => copies(thing as Thing, count));
      return {
        id: String(imgs.length),
        sound: "数一数一共有几个_mp3",
        imgs,
        ind: around(imgs.length, i, [1, 5]),
        type: 2,
      };
    }),
  );

/** Five in a row; the child finds the first, the second ... from the left, or from the right. */
export const findPlace = (from: Side): GameRecord =>
  game(LGames.XUANDIJI, range(1, 5), { order: from === "left" ? 0 : 1 });

/** Five animals in a row, as the pictures "queue1" and so on show them. */
export const queues: Record<Queue, Five<Thing>> = {
  1: ["rabbit", "bear", "duck", "monkey", "pig"],
  2: ["turtle", "fox", "chick", "panda", "dog"],
  3: ["elephant", "cat", "fish", "crab", "rabbit"],
};
export type Queue = 1 | 2 | 3;
type Side = "left" | "right";

export function placeOf(from: Side, queue: Queue, thing: Thing): number {
  const index = queues[queue].indexOf(thing);
  return from === "left" ? index + 1 : 5 - index;
}

export const queueQuestion = (from: Side, thing: Thing): string =>
  `从${from === "left" ? "左" : "右"}数${things[thing]}排第几`;

/** Asks for the place of each animal of a row. */
export const tellPlace = (from: Side, queue: Queue): GameRecord =>
  game<OrdinalItem>(
    LGames.XUSHUXUANDIJI,
    queues[queue].map((thing, i) => {
      const answer = placeOf(from, queue, thing);
      return {
        img: `queue${queue}_png`,
        sound: `${queueQuestion(from, thing)}_mp3`,
        choose: around(answer, i, [1, 5]),
        answer,
      };
    }),
  );

/** Five numbers to join from the smallest up, or from the greatest down. */
export const joinInOrder = (direction: "up" | "down", ...numbers: Five<number>): GameRecord =>
  game(LGames.SHUNXULIANXIAN, numbers, { order: direction === "up" ? 0 : 1 });
