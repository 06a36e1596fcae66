import { beforeAll, expect, test } from "vitest";
import { screens } from "../src/core/screens";
import { DBCenter } from "../src/course/DBCenter";
import { LessonManager } from "../src/course/LessonManager";
import { clock } from "../src/platform/clock";
import { store } from "../src/platform/store";
import type { View } from "../src/platform/view/View";
import { openApp } from "./app";
import { tap } from "./finger";
import { players } from "./players";

/** Waits, playing whatever game is on, until a screen has come. */
async function until(name: string, ms = 400_000): Promise<Record<string, View>> {
  const screen = screens.get(name)!;
  for (let waited = 0; !screen.IsShow; waited += 200) {
    if (waited > ms) throw new Error(`${name} never came.`);
    clock.advance(200);
    // Loading is the browser's business, not the clock's.
    if (waited % 2000 === 0) await new Promise((go) => setTimeout(go));
    const game = games().find((one) => (screens.get(one) as { IsShow: boolean }).IsShow);
    if (game) players[game]!(screens.get(game), true);
  }
  clock.advance(1500);
  return screen as unknown as Record<string, View>;
}

const games = () => Object.keys(players).filter((name) => screens.names.includes(name));

beforeAll(() => openApp());

test("a child plays its first lesson from the launch screen on, and finds the second one open", async () => {
  const launch = screens.get("InitPanel")!;
  launch.setData("sx");
  launch.open();
  launch.showBtn();
  tap((launch as unknown as Record<string, View>).ImgBtn_Enter!);

  const home = await until("MathMainPanel");
  expect(DBCenter.CurentProject).toBe("sx");
  tap(home.MG_0!);

  await until("MathLessonPanel");
  const chapters = LessonManager.getLessonInfo("sx", "1")!.chaps;
  tap((screens.get("MathLessonPanel") as unknown as { chapsContainer: View }).chapsContainer.children[0] as View);

  for (const [i, chapter] of chapters.entries()) {
    for (let game = 0; game < chapter.games.length; game++) {
      const again = chapter.games[game]!.gameID === chapter.games[game - 1]?.gameID;
      if (!again) tap((await until("TeachingPanel")).btn_Ok!);
      const stars = await until("EndPanel");
      const isLast = i === chapters.length - 1 && game === chapter.games.length - 1;
      expect(stars.btn_Ok!.visible).toBe(!isLast);
      tap(isLast ? stars.btn_Close! : stars.btn_Ok!);
    }
  }

  expect(store.get("sxLessons")).toBe(",sx_2_1");
  await until("MathLessonPanel");

  // The app is closed and opened again.
  LessonManager.CurentChapID = "";
  LessonManager.classInit();
  expect(LessonManager.unLockArray).toEqual(["2", "1"]);
  expect(LessonManager.getLessonInfo("sx", "2")!.chaps.map((chap) => chap.chapIsUnLock)).toEqual([
    true,
    false,
    false,
  ]);
}, 120_000);
