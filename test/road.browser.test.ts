import { beforeAll, expect, test } from "vitest";
import { GameBase } from "../src/core/GameBase";
import type { Panel } from "../src/core/Panel";
import { DBCenter } from "../src/course/DBCenter";
import { LessonManager } from "../src/course/LessonManager";
import { clock } from "../src/platform/clock";
import { store } from "../src/platform/store";
import type { View } from "../src/platform/view/View";
import { UIManager } from "../src/core/UIManager";
import { EndPanel } from "../src/screens/EndPanel";
import { MathMainPanel } from "../src/screens/homes/MathMainPanel";
import { InitPanel } from "../src/screens/InitPanel";
import { MathLessonPanel } from "../src/screens/lists/MathLessonPanel";
import { TeachingPanel } from "../src/screens/TeachingPanel";
import { openApp } from "./app";
import { tap } from "./finger";
import { players } from "./players";

/** Plays whatever game is on until the screen has come and settled. */
async function until<Screen extends Panel>(screen: Screen): Promise<Screen> {
  for (let ms = 0; !screen.IsShow; ms += 200) {
    if (ms > 400_000) throw new Error(`${screen.constructor.name} never came.`);
    clock.advance(200);
    // What loads, loads by the browser's time.
    if (ms % 2000 === 0) await new Promise((go) => setTimeout(go));
    const game = UIManager.uiLayer.children.find((one) => one instanceof GameBase);
    if (game) players[game.constructor.name]!(game, true);
  }
  clock.advance(1500);
  return screen;
}

beforeAll(() => openApp());

test("a child plays its first lesson from the launch screen on, and finds the second one open", async () => {
  const launch = InitPanel.Ins;
  launch.setData("sx");
  launch.open();
  launch.showBtn();
  tap(launch.ImgBtn_Enter);
  tap((await until(MathMainPanel.Ins)).tiles[0]!);
  expect(DBCenter.CurentProject).toBe("sx");
  tap((await until(MathLessonPanel.Ins)).chapsContainer.children[0] as View);

  const chapters = LessonManager.getLessonInfo("sx", "1")!.chaps;
  for (const { games, chapID } of chapters) {
    for (const [i, { gameID }] of games.entries()) {
      if (gameID !== games[i - 1]?.gameID) tap((await until(TeachingPanel.Ins)).btn_Ok);
      const { btn_Ok, btn_Close } = await until(EndPanel.Ins);
      const isLast = chapID === chapters.at(-1)!.chapID && i === games.length - 1;
      expect(btn_Ok.visible, `${chapID}, game ${i}`).toBe(!isLast);
      tap(isLast ? btn_Close : btn_Ok);
    }
  }
  expect(store.get("sxLessons")).toBe(",sx_2_1");
  await until(MathLessonPanel.Ins);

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
