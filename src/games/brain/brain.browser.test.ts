/*
 * Plays the brain games in a browser with simulated fingers and a clock that the tests move by
 * hand. start() opens a game from its lesson record and gathers what it reports at its end, so a
 * test can check both the result and the moment it comes. The first test runs through the games
 * with the automatic players; the others fix the timing and touch rules of single games. Tests
 * close their game, since Ins hands out the same panel again.
 */
import { expect, onTestFinished, test, vi } from "vitest";
import { type GameBase, Result } from "#core/GameBase";
import { gameTable } from "#core/gameTable";
import { Player } from "#core/Player";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { clock } from "#platform/clock";
import { res } from "#platform/resources/Resources";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import type { Picture } from "#platform/view/Picture";
import { openApp } from "#test/app";
import { finger, hand, tap, tapAt, tapOn } from "#test/finger";
import { players } from "#test/players/index";
import type { BrainGame } from "./BrainGame";
import { GameAppearPanel } from "./GameAppearPanel";
import { GameBackPanel } from "./GameBackPanel";
import { GameRoutePanel } from "./GameRoutePanel";
import { GameShanjiPanel } from "./GameShanjiPanel";
import { GameShuyishunaoliPanel } from "./GameShuyishunaoliPanel";
import { GameShuzishunxuPanel } from "./GameShuzishunxuPanel";
import { Route } from "./Route";

await openApp();

/**
 * Finds the record whose table entry names the class of the panel, looking at the first game of
 * each chapter. Each report adds a pair of result and stars to ends, so an empty list means the
 * game is still running.
 */
function start<Game extends GameBase>(type: { readonly Ins: Game; name: string }) {
  DBCenter.enter("nl");
  const games = LessonManager.getLessonInfo("nl", "nl")!.chaps.map(({ games }) => games[0]!);
  const record = games.find(({ gameID }) => gameTable[gameID][0] === type.name)!;
  const ends: [result: number, stars: number][] = [];
  const game = type.Ins;
  game.start(record, new Player(), ({ GameResult, StarLevel }) => ends.push([GameResult, StarLevel]));
  return { game, ends };
}

test.each([
  ["shuzishunxu", GameShuzishunxuPanel],
  ["shanji", GameShanjiPanel],
  ["appear", GameAppearPanel],
  ["back", GameBackPanel],
  ["route", GameRoutePanel],
  ["shuliang", GameShuyishunaoliPanel],
])("%s keeps the level that was passed, and one mistake ends it", (key, type) => {
  const { game, ends } = start<GameBase>(type);
  // Makes one move every 200 ms until the goal is reached. The limit of 100 moves keeps a game
  // that gets stuck from hanging the test; the expectation after it then fails.
  const play = (right: boolean, isOver: () => boolean) => {
    for (let move = 0; move < 100 && !isOver(); move++) {
      clock.advance(200);
      players[type.name]!(game, right);
    }
  };
  // For the key back these are backPreGuan and backMaxGuan, stored as text.
  const levels = () => ["Pre", "Max"].map((which) => store.get(`${key}${which}Guan`));
  play(true, () => levels()[0] === "2");
  expect(levels()).toEqual(["2", "2"]);
  play(false, () => ends.length > 0);
  expect(ends).toEqual([[Result.LOST, 0]]);
  game.close();
});

test("numbers hide when the time to look is over, and all show after a mistake", () => {
  const { game, ends } = start(GameShuzishunxuPanel);
  // This tap falls into the time to look, when the cells take no answers yet.
  tap(game.cells[0]!);
  clock.advance(61_100);
  expect(game.cells[0]!.numberLabel.visible).toBe(false);
  expect(game.levelLable.text).toBe("第 1 关");
  tap(game.cells[0]!);
  // Level 1 has a single number, so that tap passed it; 1600 ms is just more than the 1500 ms
  // before level 2.
  clock.advance(1600);
  tap(game.startGroup);
  // Number 2 is tapped while 1 is due, which is the mistake.
  tap(game.cells[1]!);
  expect(game.cells.map(({ numberLabel }) => numberLabel.visible)).toEqual([true, true]);
  clock.advance(1400);
  expect(ends).toEqual([]);
  // Together 1600 ms have gone by since the mistake, past the 1500 ms that fail() was given; after
  // 1400 ms the game was still open.
  clock.advance(200);
  expect(ends).toEqual([[Result.LOST, 0]]);
  game.close();
});

test("going on tapping answers one trial, even when the next one begins meanwhile", () => {
  const { game } = start(GameBackPanel);
  tap(game.startGroup);
  // Trials come every 3000 ms, so this is in the second one, the first that has an older trial to
  // compare with at N = 1. The third begins between the next tap and tapOn().
  clock.advance(5600);
  tap(game.wzBtn);
  clock.advance(350);
  tap(game.wzBtn);
  clock.advance(100);
  // A copy is needed because the game changes these counts in place; the same objects would be
  // equal at any time.
  const { right, wrong } = structuredClone(game.core);
  tapOn();
  expect([game.core.right, game.core.wrong]).toEqual([right, wrong]);
  clock.advance(600);
  tap(game.wzBtn);
  // By now the tap is a new answer to the third trial and must raise one of the counts, right or
  // wrong.
  expect([game.core.right, game.core.wrong]).not.toEqual([right, wrong]);
  game.close();
});

test("the board comes back under a finger that goes on tapping; a new picture elsewhere is heard at once", () => {
  const { game, ends } = start(GameShanjiPanel);
  const tapThere = () => tapAt(hand.last.x, hand.last.y);
  tap(game.startGroup);
  clock.advance(700);
  tap(game.cells[0]!);
  clock.advance(1250);
  // The board has just come back with a second picture, and the finger taps where the first one
  // was found. It must not count, so the next tap can still pass the level.
  tapThere();
  tap(game.cells[1]!);
  clock.advance(1250);
  expect(game.cells).toHaveLength(3);
  tapThere();
  clock.advance(2000);
  expect(ends).toEqual([]);
  // After two seconds the same place counts as a choice, and an old picture there is a mistake.
  tapThere();
  clock.advance(1100);
  expect(ends).toEqual([[Result.LOST, 0]]);
  game.close();
});

test.each([700, 800, 900, 1000, 1100, 1200, 1300])(
  "who taps a picture that was found again every %i ms has time to see the new one",
  (ms) => {
    const { game, ends } = start(GameShanjiPanel);
    tap(game.startGroup);
    clock.advance(700);
    tap(game.cells[0]!);
    // With 700 ms this makes four taps, the last at 2800 ms; with 1300 ms it makes two, the last
    // at 2600 ms.
    for (let at = ms; at < 3200; at += ms) {
      clock.advance(ms);
      tapAt(hand.last.x, hand.last.y);
    }
    tap(game.cells[1]!);
    clock.advance(1250);
    // A third cell proves that none of the repeated taps failed the level and that the new picture
    // was accepted.
    expect([ends, game.cells.length]).toEqual([[], 3]);
    game.close();
  },
);

test("who doesn't find the new picture in time has lost", () => {
  const { game, ends } = start(GameShanjiPanel);
  tap(game.startGroup);
  // The board comes about 600 ms after the start and the clock runs 5 seconds, but at 6500 ms the
  // game is not over yet; 200 ms later it is.
  clock.advance(600 + 5900);
  expect(ends).toEqual([]);
  clock.advance(200);
  // Running out of time still reports three stars, whereas a wrong tap reports none.
  expect(ends).toEqual([[Result.LOST, 3]]);
  game.close();
});

test.each([
  ["shanji", GameShanjiPanel, () => GameShanjiPanel.Ins.cells[0]!.children[0]],
  ["back", GameBackPanel, () => GameBackPanel.Ins.cells.find(({ img }) => img.visible)!.img],
  ["appear", GameAppearPanel, () => GameAppearPanel.Ins.cards[0]!.img],
])("%s can't be started before the pictures of this play's topic have come", (_, type, shown) => {
  // The fake does not call back by itself, so the test decides when the pictures have come. It is
  // restored even if an expectation fails.
  const fetching = vi.spyOn(res, "fetchNamedIn").mockReturnValue();
  onTestFinished(() => fetching.mockRestore());
  // A first play is opened and closed so that its request is still waiting when the second play
  // starts.
  start<BrainGame>(type).game.close();
  const { game } = start<BrainGame>(type);
  const [before, now] = fetching.mock.calls;
  // The late answer to the closed play must not open the new one: the start button stays after a
  // tap.
  before![1]!();
  clock.advance(700);
  tap(game.startGroup);
  clock.advance(700);
  expect(game.startGroup.visible).toBe(true);
  now![1]!();
  tap(game.startGroup);
  clock.advance(700);
  // The picture on show has to be among the names that this play asked for, not those of the play
  // before.
  expect(now![0]).toContain((shown() as Picture).source);
  game.close();
});

test("bombs hide before the ends show, and come back when one goes off", () => {
  const { game } = start(GameRoutePanel);
  tap(game.startGroup);
  clock.advance(700);
  const { bombs, ends } = game.route.board;
  const shown = () => game.cells.filter(({ img }) => img.visible).map(({ number }) => number);
  expect(shown()).toEqual(bombs);
  // The board was built about 600 ms after the tap, so 2200 ms is just past the 1500 ms for which
  // the bombs show.
  clock.advance(1500);
  expect(shown()).toEqual([]);
  clock.advance(1500);
  // shown() lists cells by rising number, while the ends may come in either order. The comparison
  // is numeric because a plain sort would put 10 before 5.
  expect(shown()).toEqual([...ends].sort((a, b) => a - b));
  players.GameRoutePanel!(game, false);
  // The ends may be visible as well, so it is enough that the bombs are among the cells shown.
  expect(shown()).toEqual(expect.arrayContaining([...bombs]));
  game.close();
});

test("a finger that stays on its card sets off none of the bombs around it", () => {
  const { game, ends } = start(GameRoutePanel);
  tap(game.startGroup);
  clock.advance(700);
  // In rows of four these bombs are the eight neighbours of card 5. The panel reads the board from
  // its route, so replacing the route moves the bombs without building new cells.
  game.route = new Route({ ends: [5, 15], bombs: [0, 1, 2, 4, 6, 8, 9, 10] });
  const { x, y } = game.cells[5]!.middleIn(stage.root);
  finger("down", x, y);
  // A square is 160 wide, so 74 from the middle stays inside it on every side, corners included.
  for (const dx of [-74, 0, 74]) for (const dy of [-74, 0, 74]) finger("move", x + dx, y + dy);
  clock.advance(3000);
  expect(ends).toEqual([]);
  // 90 to the left is past the edge at 80 and lands on the bomb in cell 4; one end must be
  // reported, although the finger is lifted afterwards.
  finger("move", x - 90, y);
  finger("up", x - 90, y);
  clock.advance(3000);
  expect(ends).toHaveLength(1);
  game.close();
});
