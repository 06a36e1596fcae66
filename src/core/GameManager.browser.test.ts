/*
 * Plays chapters through the lists, the teaching card and the stars, with one game class that ends
 * when a test calls win, lose or clickClose. The helper play opens a chapter with chosen games,
 * start waits for the card or the game, and press taps once a button listens. The screens and
 * GameManager's static fields live on between tests, so progress is reset before each test and the
 * screens are closed after it.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { type GameId, LGames } from "#course/LGames";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import { EndPanel } from "#screens/EndPanel";
import { MathLessonPanel } from "#screens/lists/MathLessonPanel";
import { TeachingPanel } from "#screens/TeachingPanel";
import { openApp } from "#test/app";
import { tap } from "#test/finger";
import { GameBase } from "./GameBase";
import { GameManager } from "./GameManager";
import { SoundManager } from "./SoundManager";
import { screens } from "./screens";
import { single } from "./single";

/** Stands for the games: it ends when the test says so. */
class AnyGame extends GameBase {
  static get Ins(): AnyGame {
    return single(AnyGame);
  }

  stars?: number;

  /**
   * Left undefined, this keeps the 3 stars that Player.init has set; GameBase.end calls it before
   * the result is handed over.
   */
  protected override onEnd(): void {
    if (this.stars !== undefined) this.player!.StarLevel = this.stars;
  }
}

let game: AnyGame;
let list: MathLessonPanel;
let card: TeachingPanel;
let stars: EndPanel;
/**
 * Two ids that open the same screen, so a test can tell a repeated game, which gets no card, from
 * a new one.
 */
const [COUNT, COMPARE] = [LGames.SHUYISHU, LGames.XUANFUHAO];

beforeAll(async () => {
  await openApp();
  [game, list, card, stars] = [AnyGame.Ins, MathLessonPanel.Ins, TeachingPanel.Ins, EndPanel.Ins];
  screens.register({ GameShuyishuPanel: AnyGame, GameXuanfuhaoPanel: AnyGame });
});

beforeEach(() => {
  game.stars = undefined;
  store.set("sxLessons", "");
  DBCenter.enter("sx");
  LessonManager.classInit();
});

afterEach(() => {
  vi.restoreAllMocks();
  for (const screen of [game, card, stars, list]) screen.close();
});

/** Starts a chapter from its list, with games of the test's choice. */
async function play(chapID: string, ...games: GameId[]): Promise<void> {
  // The middle part of the id names the lesson: "sx_1_3" gives "1".
  const lesson = LessonManager.getLessonInfo("sx", chapID.split("_")[1]!)!;
  const chap = lesson.chaps.find((one) => one.chapID === chapID)!;
  // The chapter reads its games through a getter, so the getter is replaced; restoreAllMocks
  // brings it back after the test.
  vi.spyOn(chap, "games", "get").mockReturnValue(games.map((gameID) => ({ gameID })));
  chap.chapIsUnLock = true;
  list.open(lesson.lessonName);
  list.enterGame(chap);
  await start();
}

/** The card comes once the game has loaded; true if there was one. */
async function start(): Promise<boolean> {
  // A repeated game opens without a card. Otherwise the card is up first, and its button shows
  // only when the game's module has loaded.
  await vi.waitFor(() => expect(game.IsShow || (card.IsShow && card.btn_Ok.visible)).toBe(true));
  const withCard = card.IsShow;
  if (withCard) press(card.btn_Ok);
  expect(game.IsShow).toBe(true);
  return withCard;
}

function press(button: Parameters<typeof tap>[0]): void {
  // The stars ignore a tap that comes too early, as the test of a lost game shows at 1000 ms; 1500
  // ms gets past that.
  clock.advance(1500);
  stage.draw();
  tap(button);
}

test("a chapter leads from game to game, into the next chapter, and at the lesson's end back to its list", async () => {
  await play("sx_1_3", COUNT, COUNT, COMPARE);
  game.win();
  press(stars.btn_Ok);
  // COUNT follows COUNT, so there is no card. COMPARE, which comes next, has another id and brings
  // one.
  expect(await start()).toBe(false);
  game.win();
  press(stars.btn_Ok);
  expect(await start()).toBe(true);
  game.win();
  // The third win makes the level 3, the length of the list, so the button now leads to the next
  // chapter.
  expect(stars.btn_Ok_Label.text).toBe("这一关已学完,进入下一关");
  press(stars.btn_Ok);
  expect(GameManager.CurentChapter?.chapID).toBe("sx_1_4");

  await play("sx_1_4", COUNT);
  game.win();
  expect([stars.btn_Ok.visible, stars.btn_Close.visible]).toEqual([false, true]);
  press(stars.btn_Close);
  expect([list.IsShow, game.IsShow, stars.IsShow]).toEqual([true, false, false]);
});

test("only the furthest chapter moves the child on, and only once", async () => {
  await play("sx_1_1", COUNT);
  game.win();
  // The win has already used up OnEnd, so end returns at once for these three calls and the
  // chapter is counted once.
  game.clickClose();
  game.lose();
  game.win();
  expect(store.get("sxLessons")).toBe(",sx_1_2");
  expect(stars.IsShow).toBe(true);

  // With sx_3_1 as the furthest chapter, winning sx_1_1 must leave the progress as it is.
  store.set("sxLessons", ",sx_3_1");
  LessonManager.classInit();
  await play("sx_1_1", COUNT);
  game.win();
  expect(store.get("sxLessons")).toBe(",sx_3_1");
});

test("a lost game can be played again, and leaves no trace on the next result", async () => {
  await play("sx_1_1", COUNT);
  // Written to the shared player at the loss. If Player.init didn't reset it, the win below would
  // show 0 stars instead of 3.
  game.stars = 0;
  game.lose();
  expect([stars.btn_Ok.visible, stars.btn_Restart.visible]).toEqual([false, true]);
  // That is still meant for the game.
  clock.advance(1000);
  tap(stars.btn_Restart);
  expect(stars.IsShow).toBe(true);
  press(stars.btn_Restart);
  expect(await start()).toBe(false);
  // Restarting opens the list for a moment through endGame; enterGame must close it again.
  expect(list.IsShow).toBe(false);
  game.stars = undefined;
  const show = vi.spyOn(stars, "show");
  game.win();
  expect(show).toHaveBeenCalledWith(3, false);
});

test("brain training's home makes way for a game that is played again", async () => {
  DBCenter.enter("nl");
  const home = screens.get("NaoliMainPanel");
  const lesson = LessonManager.getLessonInfo("nl", "nl")!;
  const chap = lesson.chaps[0]!;
  vi.spyOn(chap, "games", "get").mockReturnValue([{ gameID: COUNT }]);
  // Called directly, since brain training has no chapter list to go through; its origin is
  // NaoliMainPanel.
  GameManager.initGameList("nl", lesson, chap);
  await start();
  game.lose();
  press(stars.btn_Restart);
  await start();
  expect(home.IsShow).toBe(false);
});

test("who leaves a game is back at the chapters", async () => {
  await play("sx_1_1", COUNT);
  game.clickClose();
  expect([list.IsShow, game.IsShow, stars.IsShow]).toEqual([true, false, false]);
  // Leaving gives Result.LEFT, which opens the list and never reaches the step that unlocks a
  // chapter.
  expect(store.get("sxLessons")).toBe("");
});

test("the stars' voice has stopped when the game begins again", async () => {
  await play("sx_1_1", COUNT);
  const speak = vi.spyOn(SoundManager, "playEffect");
  game.lose();
  // Calls and results share their indexes, so the place of the call with this key finds the voice
  // it returned.
  const voice = speak.mock.results[speak.mock.calls.findIndex(([key]) => key === "shibaile_mp3")]!.value;
  const stop = vi.spyOn(voice, "stop");
  // The spy still runs the real start; it only records when that happened, to compare with the
  // stop.
  const begin = vi.spyOn(game, "start");
  press(stars.btn_Restart);
  await start();
  expect(stop).toHaveBeenCalledBefore(begin);
});
