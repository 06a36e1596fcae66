import { afterEach, beforeEach } from "vitest";
import type { GameBase } from "#core/GameBase";
import { Player } from "#core/Player";
import type { GameRecord } from "#course/records";
import { heard } from "./app";

/** How the games that this test has started have ended. */
export const results: number[] = [];

let game: GameBase | undefined;

/** Starts a game with a record of the test's own. It is closed when the test is over. */
export function start<Game extends GameBase>(panel: Game, record: Partial<GameRecord>): Game {
  game = panel;
  panel.start(record as GameRecord, new Player(), ({ GameResult }) => results.push(GameResult));
  return panel;
}

beforeEach(() => {
  results.length = 0;
  heard.length = 0;
});
afterEach(() => game?.close());
