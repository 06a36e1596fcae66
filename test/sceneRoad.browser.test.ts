import { expect, test, vi } from "vitest";
import { screens } from "#core/screens";
import { lessonsOf } from "#english/chapters/lessons";
import { sceneGames } from "#english/sceneGames";
import { chapterOf, topics } from "#english/topics";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import type { View } from "#platform/view/View";
import { loadBehindLaunch } from "#screens/homes";
import { heard, openShell } from "./app";
import { finger, tap } from "./finger";
import { playThrough, scenePage } from "./scenes";

await openShell();

/** What loads, loads by the browser's time. */
const until = (isSo: () => unknown) =>
  vi.waitUntil(
    () => {
      clock.advance(200);
      return isSo();
    },
    { interval: 1, timeout: 50_000 },
  );

/** Drags what the view stands on until the view is in reach, and taps it. */
function reach(view: View): void {
  const { width, height } = stage;
  for (let pulls = 0; pulls < 40; pulls++) {
    const { x } = view.middleIn(stage.root);
    if (x > 200 && x < width - 200) break;
    const to = width / 2 + Math.max(-500, Math.min(500, width / 2 - x));
    finger("down", width / 2, 0.7 * height);
    // The finger rests before it lifts, so that nothing glides on.
    for (const _ of [1, 2]) finger("move", to, 0.7 * height);
    finger("up", to, 0.7 * height);
    clock.advance(600);
  }
  tap(view);
}

test("the launch screen leads to the home", async () => {
  loadBehindLaunch("en", "english", (launch) => launch.showBtn());
  const { ImgBtn_Enter } = screens.get("InitPanel");
  await until(() => ImgBtn_Enter.visible);
  tap(ImgBtn_Enter);
  await until(() => screens.get("mainPage").IsShow);
});

test.each(topics)(
  "a child goes on through %s, each lesson opened by the one before it",
  async (topic) => {
    const home = screens.get("mainPage");
    reach(home.entries[topic]);
    const chapter = screens.get(chapterOf(topic).page);
    await until(() => chapter.IsShow);
    let reached = lessonsOf(topic)[0]!.id;
    for (const button of chapter.buttons) {
      const { id, game, objType, voices = [] } = button.lesson;
      const playable = chapter.buttons.filter(({ isLocked }) => !isLocked);
      expect(playable.at(-1)!.lesson.id, button.lesson.button).toBe(reached);
      // The song leads into the next lesson by itself.
      if (!scenePage() && !screens.get("LoadingClass").IsShow) {
        heard.length = 0;
        reach(button);
      }
      await until(scenePage);
      expect([scenePage()!.constructor.name, scenePage()!.objType]).toEqual([sceneGames[game].page, objType]);
      expect(heard).toEqual(expect.arrayContaining(voices.map((key) => key.replace("_mp3", ""))));
      playThrough();
      reached = id + 1;
    }
    tap(chapter.closeBtn);
    expect(home.IsShow).toBe(true);
  },
  180_000,
);

test("the store knows how far the child has come", () => {
  expect(store.get("enLessons")).toBe(`,${lessonsOf("park").at(-1)!.id}`);
});
