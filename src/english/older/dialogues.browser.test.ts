/*
 * Plays the older dialogue pages on the test clock and judges them by the sounds collected in
 * `heard`, which all tests here share. The first test goes through whole games up to the chapter
 * page; the second checks the shop's exact order of lines.
 */
import { afterEach, expect, test } from "vitest";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { heard, openApp } from "#test/app";
import { tap } from "#test/finger";
import { closeAll, playThrough } from "#test/scenes";
import { GameDialogueLikePage } from "./GameDialogueLikePage";
import { GameSceneDialoguePage } from "./GameSceneDialoguePage";
import { GameSentencePage } from "./GameSentencePage";

await openApp();
DBCenter.enter("en");

afterEach(closeAll);

test.each([
  ["the ages", () => GameDialogueLikePage.getInstance(), "categoryAnimalPage", "I'm ten years old"],
  ["fruit", () => GameSentencePage.getInstance(), "categoryFruitPage", "apple"],
  ["more fruit", () => GameSentencePage.getInstance("fruit_1"), "categoryFruitPage", "orange"],
  ["colours", () => GameSentencePage.getInstance("colors"), "categoryColorsPage", "brown"],
] as const)("the older game of %s is won twice and leads to its chapter", (_, page, chapter, voice) => {
  heard.length = 0;
  page().open();
  playThrough();
  expect(heard).toContain(voice);
  expect(heard.filter((sound) => sound === "win")).toHaveLength(2);
  expect(screens.get(chapter).IsShow).toBe(true);
});

test("the shop plays its two lines, the first again on a tap, and is silent once it is left", () => {
  const shop = GameSceneDialoguePage.getInstance();
  shop.open();
  // Emptied after opening, so the list at the end starts with the tiger's offer.
  heard.length = 0;
  // The wish comes at 4200 + 3000 = 7200 ms, so its text has just appeared.
  clock.advance(7300);
  expect(shop.cast.bubble.text).toBe("May I have some apples ?");
  clock.advance(5000);
  // Both are tapped, but only the tiger has a tap handler, hence a single repeat in the list.
  for (const speaker of shop.cast.speakers) tap(speaker);
  tap(shop.closeBtn);
  clock.advance(5000);
  expect(heard).toEqual(["can I help you", "May I have some apples", "can I help you", "click"]);
});
