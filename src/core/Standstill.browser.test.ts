/*
 * Takes a small game through two slow pictures: the first comes in the end, the second never does.
 * Each call of `passes` stands for a frame: `pixels` follows what is on the stage, then the
 * standstill says whether the game's time may go on. Taps between the frames show who hears a
 * touch meanwhile.
 */
import { beforeAll, expect, test, vi } from "vitest";
import type { GameRecord } from "#course/records";
import { pixels } from "#platform/resources/Pixels";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { Picture } from "#platform/view/Picture";
import { skin } from "#platform/view/skin";
import { closeButton } from "#skins/kit";
import { openApp } from "#test/app";
import { tap } from "#test/finger";
import { GameBase } from "./GameBase";
import { PassTips } from "./PassTips";
import { Player } from "./Player";
import { Standstill } from "./Standstill";

const GameSkin = skin(() => ({ btn_Close: closeButton() }));

class Game extends Skinned(GameSkin, GameBase) {
  readonly answer = this.addChild(new Picture());
  readonly answered = vi.fn();

  override addEvents(): void {
    super.addEvents();
    this.scope.tap(this.answer, this.answered);
  }
}

beforeAll(openApp);

test("a game waits for what it shows, and hears only its close button meanwhile", async () => {
  const standstill = new Standstill();
  stage.standstill = standstill;
  const passes = (ms = 400) => {
    pixels.follow(stage.root);
    return !standstill.lasts(ms);
  };
  const game = new Game();
  game.start({} as GameRecord, new Player(), () => {});
  await stage.drawWhole();
  expect(passes()).toBe(true);

  let answer = () => {};
  const answers = new Promise<void>((go) => {
    answer = go;
  });
  // Holds back one request until `answer()` is called; by then the one-off stub is used up, so the
  // inner `fetch` is the real one.
  vi.spyOn(window, "fetch").mockImplementationOnce((address) => answers.then(() => fetch(address)));
  game.answer.source = "whale_png";
  game.answer.position.set(900, 300);
  pixels.follow(stage.root);
  // The wait adds up to 50, 450 and 500 ms, so the taps fall both before and after the rabbit
  // appears, past 300.
  for (const ms of [50, 400, 50]) {
    tap(game.answer);
    expect(passes(ms)).toBe(false);
  }
  expect(game.answered).not.toHaveBeenCalled();
  // The game goes on below the sign for right or wrong.
  PassTips.Ins.show();
  expect(passes()).toBe(false);
  PassTips.Ins.close();

  answer();
  await stage.drawWhole();
  expect(passes()).toBe(true);
  tap(game.answer);
  expect(game.answered).toHaveBeenCalledOnce();

  game.answer.source = "pig_png";
  vi.spyOn(window, "fetch").mockReturnValueOnce(new Promise(() => {}));
  expect([passes(), passes()]).toEqual([false, false]);
  // Closing takes the game off the layer, so time passes again though the picture never came.
  tap(game.btn_Close);
  expect([game.IsShow, passes()]).toEqual([false, true]);
});
