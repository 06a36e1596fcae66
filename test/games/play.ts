import { afterEach, describe, expect, test, vi } from "vitest";
import { type GameBase, Result } from "#core/GameBase";
import { GameManager } from "#core/GameManager";
import { type GameName, gameTable } from "#core/gameTable";
import { Panel } from "#core/Panel";
import { ResManager } from "#core/ResManager";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { CourseCode } from "#course/records";
import { clock } from "#platform/clock";
import { openShell } from "../app";
import { liftHand, tap } from "../finger";
import { players } from "../players";

/** Longer than any game takes a player who never hesitates. */
const MOST_MOVES = 1500;
const MOVE_MS = 200;

type Place = ReturnType<typeof LessonManager.allGames> extends Iterable<infer One> ? One : never;

/** A game that the sequencer has started, and how it has ended so far. */
interface Play {
  game: GameBase;
  results: number[];
}

const { onEnd } = GameManager;

/** Has the sequencer play this one record: its card, the card's button, the game. */
async function start({ table, chap, record }: Place): Promise<Play> {
  const results: number[] = [];
  GameManager.onEnd = (player) => {
    results.push(player.GameResult);
    onEnd(player);
  };
  const lesson = LessonManager.getLessonInfo(table, chap.chapID.split("_")[1]!)!;
  GameManager.initGameList(DBCenter.CurentProject, lesson, { ...chap, games: [record] });
  const card = screens.get("TeachingPanel");
  await vi.waitUntil(() => card.btn_Ok.visible, { interval: 1, timeout: 10_000 });
  liftHand();
  tap(card.btn_Ok);
  const game = UIManager.uiLayer.children.at(-1) as GameBase;
  expect(game.GameData).toBe(record);
  return { game, results };
}

function playOn(name: GameName, { game, results }: Play, right: boolean): void {
  for (let move = 0; move < MOST_MOVES && results.length === 0; move++) {
    clock.advance(MOVE_MS);
    if (results.length === 0) players[name]!(game, right);
  }
}

function closeAll(): void {
  for (const screen of [...UIManager.uiLayer.children]) if (screen instanceof Panel) screen.close();
}

/** Plays every game of a course's lessons, with only the code that the course's own door loads. */
export async function playGamesOf(course: CourseCode): Promise<void> {
  await openShell();
  await new Promise<void>((loaded) => ResManager.openModule(courses[course].module, loaded, false));
  const all = [...LessonManager.allGames()].filter(({ table }) => table.startsWith(course));
  const nameOf = ({ record }: Place) => gameTable[record.gameID][0];

  DBCenter.enter(course);
  // The list that a game leads back to.
  screens.get("LessonPanel").setOpenPram(courses[course].start?.unLock ?? "");
  afterEach(closeAll);

  describe.each([...new Set(all.map(nameOf))])("%s", (name) => {
    const places = all.filter((place) => nameOf(place) === name);
    const [first, last] = [places[0]!, places.at(-1)!];

    test.each([...new Set([first, last])])("is won by right answers, once: $chap.chapID", async (place) => {
      const record = structuredClone(place.record);
      const play = await start(place);
      playOn(name, play, true);
      clock.advance(5000);
      expect(play.results).toEqual([Result.WON]);
      expect(play.game.player!.StarLevel).toBeGreaterThan(0);
      // The lesson's table is as it was.
      expect(place.record).toEqual(record);
    });

    test("is over when it is left, and starts afresh at once", async () => {
      const leaveAfter = async (ms: number) => {
        const { game, results } = await start(first);
        clock.advance(ms);
        players[name]!(game, true);
        game.clickClose();
        // A unit test that is left tells nobody; it leads home by itself.
        expect(results).toHaveLength(name === "GameUnitTestPanel" ? 0 : 1);
        closeAll();
      };
      clock.advance(5000);
      const quiet = clock.alive;
      for (const ms of [0, 300, 1700, 4000]) await leaveAfter(ms);
      clock.advance(5000);
      expect(clock.alive).toBeLessThanOrEqual(quiet);
      const play = await start(first);
      playOn(name, play, true);
      expect(play.results).toEqual([Result.WON]);
    });

    // A first lesson may have nothing wrong to choose, and whoever moves the clock's hands only learns.
    test("is lost by wrong answers, if it has lives", async ({ skip }) => {
      const play = await start(last);
      skip(!play.game.L_Blood?.visible || name === "GameClockPanel");
      playOn(name, play, false);
      expect(play.results).toEqual([Result.LOST]);
    });
  });
}
