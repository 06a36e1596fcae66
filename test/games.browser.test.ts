import { describe, expect, test } from "vitest";
import { type GameBase, Result } from "#core/GameBase";
import { gameTable } from "#core/gameTable";
import { Panel } from "#core/Panel";
import { Player } from "#core/Player";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { GameRecord } from "#course/records";
import { clock } from "#platform/clock";
import { openApp } from "./app";
import { players } from "./players";

/** Longer than any game takes a player who never hesitates. */
const MOST_MOVES = 1500;
const MOVE_MS = 200;

// Screens are made with their pictures at hand.
await openApp();

const inLessons = new Set(Object.values(gameTable).map(([name]) => name));
const games = [...inLessons].map((name) => ({ name, game: screens.get(name) as GameBase }));

/** The first and the last record that the lessons have for a game, and the course they are in. */
function recordsOf(name: string): { course: string; record: GameRecord }[] {
  const all = [...LessonManager.allGames()].filter(({ record }) => gameTable[record.gameID][0] === name);
  return [...new Set([all[0], all.at(-1)])]
    .filter((one) => one !== undefined)
    .map(({ table, record }) => ({ course: table.slice(0, 2), record }));
}

function start(game: GameBase, { course, record }: { course: string; record: GameRecord }): number[] {
  const results: number[] = [];
  DBCenter.enter(course);
  const player = new Player();
  player.init();
  game.start(record, player, ({ GameResult }) => results.push(GameResult));
  return results;
}

function playOn(name: string, game: GameBase, results: number[], right: boolean): void {
  for (let move = 0; move < MOST_MOVES && results.length === 0; move++) {
    clock.advance(MOVE_MS);
    if (results.length === 0) players[name]!(game, right);
  }
}

describe.each(games)("$name", ({ name, game }) => {
  test("has somebody to play it", () => expect(players[name]).toBeTypeOf("function"));

  test.each(recordsOf(name))("is won by right answers, once", (lesson) => {
    const results = start(game, lesson);
    playOn(name, game, results, true);
    clock.advance(5000);
    expect(results).toEqual([Result.WON]);
    expect(game.player!.StarLevel).toBeGreaterThan(0);
    game.close();
  });

  test("is over when it is left, and starts afresh at once", () => {
    const [lesson] = recordsOf(name);
    if (!lesson) return;
    const quiet = clock.alive;
    for (const ms of [0, 300, 1700, 4000]) {
      const results = start(game, lesson);
      clock.advance(ms);
      players[name]!(game, true);
      game.clickClose();
      game.close();
      // A unit test that is left tells nobody; it leads home by itself.
      expect(results).toHaveLength(name === "GameUnitTestPanel" ? 0 : 1);
      for (const screen of [...UIManager.uiLayer.children]) if (screen instanceof Panel) screen.close();
    }
    clock.advance(2000);
    expect(clock.alive).toBeLessThanOrEqual(quiet);
    const results = start(game, lesson);
    playOn(name, game, results, true);
    expect(results).toEqual([Result.WON]);
    game.close();
  });

  test("is lost by wrong answers, if it has lives", () => {
    // A first lesson may have nothing wrong to choose.
    const lesson = recordsOf(name).at(-1);
    if (!lesson) return;
    const results = start(game, lesson);
    if (game.L_Blood?.visible) {
      playOn(name, game, results, false);
      expect(results).toEqual([Result.LOST]);
    }
    game.close();
  });
});
