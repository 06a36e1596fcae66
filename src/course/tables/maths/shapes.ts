import type { FindItem, PicturePairItem, PictureSearchItem } from "#course/items";
import { LGames } from "#course/LGames";
import type { GameRecord, WordItem } from "#course/records";
import { game, numbered } from "./games";
import { money, shaped, shapes } from "./things";

type Shape = keyof typeof shapes;

const picture = (word: string, name: string): WordItem => ({
  id: word,
  img: `${word}_png`,
  sound: `${name}_mp3`,
  type: 0,
});

const stick = (type: number, names: Record<string, string>, words = Object.keys(names)): GameRecord => ({
  gameID: LGames.STICK,
  time: 180,
  type,
  items: words.map((word) => picture(word, names[word]!)),
});

/** Type 1 for the first shapes, 2 for the next ones. */
export const stickShapes = (type: 1 | 2, ...some: Shape[]): GameRecord => stick(type, shapes, some);
export const stickMoney = (): GameRecord => stick(3, money);

const kinds = Object.entries(shaped) as [keyof typeof shaped, Record<string, string>][];

/** A shape above, a thing of that shape below; each round takes other things. */
export const joinShapes = (): GameRecord =>
  game<PicturePairItem>(
    LGames.MATHTUPIANLIANXIAN,
    [0, 1, 2].map((round) => ({
      choose: kinds.map(([shape, like]) => [
        `${shape}_png`,
        `${Object.keys(like)[round]}_png`,
        shapes[shape],
      ]),
    })),
  );

/** All things of one shape, among all the others. */
export const findShapes = (): GameRecord => {
  const imgs = kinds.flatMap(([, like]) => Object.keys(like));
  const items = kinds.map(([shape, like]): Omit<PictureSearchItem, "id"> => {
    const answer = Object.keys(like);
    return {
      questionImg: shape,
      questionSound: shapes[shape],
      question: `${shapes[shape]}的东西`,
      answer,
      total: answer.length,
      imgs: [...imgs],
    };
  });
  return game(LGames.TUPIANCHAZHAO, numbered(items));
};

/** Two pictures that differ in seven of ten things. */
export const findDifferences = (): GameRecord => {
  const things = kinds
    .flatMap(([shape, like]) => [[shape, shapes[shape]], ...Object.entries(like)])
    .slice(0, 10);
  return game<FindItem>(
    LGames.FIND,
    things.map(([word, name], i) => ({ ...picture(word!, name!), same: i % 4 === 1 })),
    { time: 180, map: 0 },
  );
};
