import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { type GameBase, Result } from "#core/GameBase";
import { type GameName, gameTable } from "#core/gameTable";
import { Player } from "#core/Player";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { CourseCode, GameRecord } from "#course/records";
import { chance, seeded } from "#platform/chance";
import { clock } from "#platform/clock";
import { heard, openApp } from "../app";
import { finger, hand } from "../finger";
import { players } from "../players";
import { closeAll } from "../scenes";
import { looks } from "./looks";

/** Longer than any game takes a player who never hesitates. */
const MOST_MS = 1_200_000;
const MOVE_MS = 200;
/** So many plays of a game with a countdown show whether luck can take a star. */
const DEALS = 8;

const aimed: GameName[] = ["ArcheryPanel", "MathArcheryPanel", "ArtilleryPanel"];
/** Every tap is a shot, a beat, a jump or a choice of its own. */
const hearEveryTap: GameName[] = ["AirplanePanel", "DrumPanel", "JumpPanel", "LinkPanel"];
/** The plane stays at the height where the last play left it. */
const carriesOn: GameName[] = ["AirplanePanel"];
/** The first lessons' clocks are short, and a star hangs on how many bombs come. */
const needsLuck = ["py_a_drill", "py_o_drill"];

/** Records that agree in these are won in the same time. */
const paceOf = ({ time, score, speed, type }: GameRecord) => `${[time, score, speed, type]}`;

/** What every game of a course owes to a small child's hand. */
export async function holdRules(course: CourseCode): Promise<void> {
  await openApp();
  DBCenter.enter(course);
  const all = [...LessonManager.allGames()].filter(({ table }) => table.startsWith(course));
  const nameOf = ({ record }: (typeof all)[number]): GameName => gameTable[record.gameID][0];
  let game: GameBase;
  let results: number[] = [];

  function start(name: GameName, record: object, deal = 1): void {
    closeAll();
    clock.advance(1000);
    results = [];
    chance.random = seeded(deal);
    game = screens.get(name) as GameBase;
    game.start(structuredClone(record) as never, new Player(), ({ GameResult, StarLevel }) => {
      results.push(GameResult, StarLevel);
    });
  }
  function play(ms = MOST_MS, right = true, isDone = () => false): void {
    const isOver = () => results.length > 0 || isDone();
    for (const end = clock.now + ms; clock.now < end && !isOver(); ) {
      clock.advance(MOVE_MS);
      if (!isOver()) players[game.constructor.name]!(game, right);
    }
  }
  function leave(): void {
    if (results.length === 0) game.clickClose();
    closeAll();
  }
  const lives = () => game.L_Blood?.CurentBlood ?? 0;

  // A unit test is no game: it has pages of questions, and its own tests.
  const names = new Set(all.map(nameOf).filter((name) => name !== "GameUnitTestPanel"));
  describe.each([...names])("%s", (name) => {
    const places = all.filter((place) => nameOf(place) === name);
    const { record } = places[0]!;

    beforeEach(() => start(name, record));
    afterEach(() => {
      hand.calm();
      leave();
    });

    test.skipIf(carriesOn.includes(name))(
      "looks as it did at first when it is opened again, whenever it was left",
      () => {
        clock.advance(100);
        const first = looks(game);
        for (const ms of [300, 1700, 2300, 4000, 6100, 9000]) {
          play(ms);
          leave();
          start(name, record);
          clock.advance(100);
          expect(looks(game)).toEqual(first);
        }
      },
    );

    test.each([150, 350])("takes two taps %i ms apart for one answer", (ms) => {
      hand.again = ms;
      play();
      expect(results).toEqual([Result.WON, 3]);
      start(name, record);
      const before = lives();
      play(60_000, false, () => lives() < before);
      expect(before - lives()).toBeLessThanOrEqual(1);
    });

    test.skipIf(hearEveryTap.includes(name))("isn't answered by a hand that only goes on tapping", () => {
      Object.assign(hand, { again: 450, times: 3 });
      play();
      expect(results).toEqual([Result.WON, 3]);
    });

    test("isn't answered by a finger that was down before the question", ({ skip }) => {
      skip(lives() === 0);
      for (let question = 0; question < 6 && results.length === 0; question++) {
        const { x, y } = hand.last;
        finger("down", x, y, 2);
        play(2000);
        // By now the next question is there.
        clock.advance(6000);
        const before = lives();
        finger("up", x, y, 2);
        expect(lives()).toBe(before);
      }
    });

    test.runIf(aimed.includes(name))("follows a finger that aims, also when it stays on the glass", () => {
      hand.rests = true;
      play();
      expect(results).toEqual([Result.WON, 3]);
    });

    test("gives three stars for no mistake, whatever is drawn", () => {
      const timed = places.filter(
        ({ chap, record: { time, score } }) => time && score && !needsLuck.includes(chap.chapID),
      );
      const paces = new Map(timed.map((place) => [paceOf(place.record), place]));
      for (const { chap, record } of paces.values())
        for (let deal = 1; deal <= DEALS; deal++) {
          start(name, record, deal);
          play();
          expect([chap.chapID, deal, ...results]).toEqual([chap.chapID, deal, Result.WON, 3]);
        }
    });

    test("is silent when it has been left, and counts no more", () => {
      for (const ms of [300, 1700, 4000, 9000]) {
        start(name, record);
        play(ms);
        leave();
        const ends = results.length;
        heard.length = 0;
        clock.advance(15_000);
        expect([heard, results.length]).toEqual([[], ends]);
      }
    });
  });
}
