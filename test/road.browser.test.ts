import { beforeAll, expect, test } from "vitest";
import { GameBase } from "#core/GameBase";
import type { Panel } from "#core/Panel";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { clock } from "#platform/clock";
import { store } from "#platform/store";
import type { View } from "#platform/view/View";
import { EndPanel } from "#screens/EndPanel";
import { MathMainPanel } from "#screens/homes/MathMainPanel";
import { InitPanel } from "#screens/InitPanel";
import { MathLessonPanel } from "#screens/lists/MathLessonPanel";
import { TeachingPanel } from "#screens/TeachingPanel";
import { openApp } from "./app";
import { tap } from "./finger";
import { players } from "./players";

/** Lets time pass until something is so, playing whatever game is on. */
async function until(isSo: () => boolean): Promise<void> {
  for (let ms = 0; !isSo(); ms += 200) {
    if (ms > 400_000)
      throw new Error(`Stuck with ${UIManager.uiLayer.children.map((one) => one.constructor.name)}.`);
    clock.advance(200);
    // What loads, loads by the browser's time.
    if (ms % 2000 === 0) await new Promise((go) => setTimeout(go));
    const game = UIManager.uiLayer.children.find((one) => one instanceof GameBase);
    if (game && !isSo()) players[game.constructor.name]!(game, true);
  }
}

/** Waits for a screen and for what is to be touched there, and touches it. */
async function touch(screen: Panel, part: () => View): Promise<void> {
  await until(() => screen.IsShow && part().visible);
  clock.advance(1500);
  tap(part());
}

beforeAll(() => openApp());

test("a child plays its first lesson from the launch screen on, and finds the second one open", async () => {
  const launch = InitPanel.Ins;
  launch.setData("sx");
  launch.open();
  launch.showBtn();
  tap(launch.ImgBtn_Enter);
  await touch(MathMainPanel.Ins, () => MathMainPanel.Ins.tiles[0]!);
  expect(DBCenter.CurentProject).toBe("sx");
  await touch(MathLessonPanel.Ins, () => MathLessonPanel.Ins.chapsContainer.children[0] as View);

  const chapters = LessonManager.getLessonInfo("sx", "1")!.chaps;
  const stars = EndPanel.Ins;
  for (const { games, chapID } of chapters) {
    for (const [i, { gameID }] of games.entries()) {
      if (gameID !== games[i - 1]?.gameID) await touch(TeachingPanel.Ins, () => TeachingPanel.Ins.btn_Ok);
      await until(() => stars.IsShow);
      const isLast = chapID === chapters.at(-1)!.chapID && i === games.length - 1;
      expect(stars.btn_Ok.visible, `${chapID}, game ${i}`).toBe(!isLast);
      await touch(stars, () => (isLast ? stars.btn_Close : stars.btn_Ok));
    }
  }
  expect(store.get("sxLessons")).toBe(",sx_2_1");
  expect(MathLessonPanel.Ins.IsShow).toBe(true);

  // The app is closed and opened again.
  LessonManager.CurentChapID = "";
  LessonManager.classInit();
  expect(LessonManager.unLockArray.toSorted()).toEqual(["1", "2"]);
  expect(LessonManager.getLessonInfo("sx", "2")!.chaps.map((chap) => chap.chapIsUnLock)).toEqual([
    true,
    false,
    false,
  ]);
}, 120_000);
