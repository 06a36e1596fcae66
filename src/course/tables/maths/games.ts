import type { GameId } from "#course/LGames";
import type { GameRecord } from "#course/records";

export type Fields = Omit<GameRecord, "gameID" | "items">;

/** A game of questions: three lives and no countdown. */
export function game<Item extends object | number>(
  gameID: GameId,
  items: Item[],
  fields: Fields = {},
): GameRecord {
  return { gameID, blood: 3, time: 0, sk: 1, ...fields, items };
}

/** Puts each game of a chapter before the next of the ten backgrounds, from the `first` on. */
export function scenes(first: number, ...games: GameRecord[]): GameRecord[] {
  return games.map((record, i) => ({ ...record, bg: scene(first + i) }));
}

export const scene = (n: number): string => `dsbg${String(((n - 1) % 10) + 1).padStart(2, "0")}_png`;

/** Counts the items of a game by their id. */
export const numbered = <Item extends object>(items: Item[]): (Item & { id: string })[] =>
  items.map((item, i) => ({ ...item, id: String(i + 1) }));
