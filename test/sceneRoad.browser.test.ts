import { expect, test, vi } from "vitest";
import { screens } from "#core/screens";
import { lessonsOf } from "#english/chapters/lessons";
import { sceneGames } from "#english/sceneGames";
import { chapterOf, topics } from "#english/topics";
import { clock } from "#platform/clock";
import { store } from "#platform/store";
import type { Scroller } from "#platform/view/Scroller";
import type { View } from "#platform/view/View";
import { loadBehindLaunch } from "#screens/homes";
import { heard, openShell } from "./app";
import { tap } from "./finger";
import { playThrough, scenePage, scrollTo } from "./scenes";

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

function reach(view: View, row: Scroller): void {
  // A child looks before it taps; at once, and where it tapped last, that would be a double tap.
  clock.advance(1000);
  scrollTo(view, row);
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
    reach(home.entries[topic], home.myScroller);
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
        reach(button, chapter.strip);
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
