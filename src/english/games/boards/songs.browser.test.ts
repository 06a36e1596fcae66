/*
 * Checks that the fruit song and the alphabet song hold back their scenes while they load, and
 * that the cues of the fruit song follow the sound instead of the tap or the clock. Requests for
 * these songs go into a shared list, and the tests settle them by hand while they move the app's
 * clock themselves. A test has to take its requests off the list again, because the next one
 * counts from an empty list.
 */
import { afterEach, expect, test, vi } from "vitest";
import { SoundManager } from "#core/SoundManager";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { openApp } from "#test/app";
import { tap } from "#test/finger";
import { takeMissing } from "#test/missing";
import { closeAll, scenePage } from "#test/scenes";
import { GameFruitSongPage } from "./GameFruitSongPage";

await openApp();
DBCenter.enter("en");
afterEach(() => {
  closeAll();
  vi.restoreAllMocks();
});

/** The requests for a song, which the test answers. */
const asked: { come(): void; fail(): void }[] = [];
const { load } = speaker;
// Stays in place for all the tests: restoreAllMocks undoes spies, not a plain assignment.
speaker.load = (address) =>
  /Bananas|abcsong/.test(address)
    ? new Promise((come, fail) => asked.push({ come: () => come({ duration: 100 }), fail }))
    : load(address);

async function pass(ms: number): Promise<void> {
  // The real timeout lets settled promises run their callbacks first, so a song that has just come
  // in is dealt with before the clock moves on.
  await new Promise((go) => setTimeout(go));
  clock.advance(ms);
}

test("the title screen waits for the song until it has failed, and the cues wait for one that comes late", async () => {
  const chapter = screens.get("categoryFruitPage");
  chapter.open();
  chapter.enter(chapter.lessons.find(({ game }) => game === "gameFruitSong")!);
  await pass(20_000);
  expect([asked.length, scenePage()]).toEqual([1, undefined]);
  asked.pop()!.fail();
  await vi.waitUntil(scenePage);
  expect(takeMissing()).toEqual([expect.stringContaining("Apples and Bananas")]);

  const page = GameFruitSongPage.getInstance();
  await pass(1000);
  tap(page.playButton);
  await pass(3000);
  // The failed request was popped, so this is a second one for the same song.
  expect(asked).toHaveLength(1);
  asked.pop()!.come();
  // The first apple is due about 11 s into the song. Counted from the tap it would be out by now,
  // at 3000 + 10,900 = 13,900 ms.
  await pass(10_900);
  expect(page.apples[0]!.visible).toBe(false);
  await pass(200);
  expect(page.apples[0]!.visible).toBe(true);
});

test("the lines keep to a tune that plays on while the screen stalls", () => {
  const tune = { time: 0, volume: 1, stop: () => {} };
  vi.spyOn(SoundManager, "playEffect").mockImplementation((_, __, { onStart } = {}) => {
    clock.after(0, () => onStart?.());
    return tune;
  });
  const page = GameFruitSongPage.getInstance();
  page.open();
  tap(page.playButton);
  // The clock moves only 100 ms for each reading while the tune leaps ahead, so lines timed by the
  // clock would not appear. The first 50 ms let onStart come.
  const singing = [10_900, 11_050, 16_900, 104_050].map((time) => {
    clock.advance(50);
    tune.time = time;
    clock.advance(50);
    return [page.lyrics.children.length, page.playButton.visible];
  });
  expect(singing).toEqual([
    [0, false],
    [1, false],
    [0, false],
    [0, true],
  ]);
});

test("the letter menu waits for the alphabet song", async () => {
  const menu = screens.get("categoryLetterPage");
  menu.open();
  tap((menu as unknown as Record<string, typeof menu>).song!);
  await pass(20_000);
  expect([asked.length, scenePage()]).toEqual([1, undefined]);
  asked.pop()!.come();
  await vi.waitUntil(scenePage);
});
