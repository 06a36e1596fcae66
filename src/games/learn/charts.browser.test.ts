import { beforeEach, expect, test, vi } from "vitest";
import { LearnType } from "#core/constants";
import type { OpenParam } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import type { Card } from "#core/tiles/Card";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { type Elsewhere, standIns } from "#test/elsewhere";
import { liftHand, tap, tapAt } from "#test/finger";
import { writeStroke } from "#test/stroke";
import { AlphabetPanel } from "./AlphabetPanel";
import type { CardGrid } from "./CardGrid";
import type { CardStrip } from "./CardStrip";
import type { ChartPanel } from "./ChartPanel";
import { PinyinDianduPanel } from "./PinyinDianduPanel";
import { PinyinSpellEndPanel } from "./PinyinSpellEndPanel";
import { PinyinSpellPanel } from "./PinyinSpellPanel";
import { PinyinZimuLearnPanel } from "./PinyinZimuLearnPanel";

let homes: Record<"PinyinZimuPanel" | "PinyinMainPanel", Elsewhere>;

// No test is registered until the app has opened, as the module waits here.
await openApp();
DBCenter.enter("py");

beforeEach(() => {
  homes = standIns("PinyinZimuPanel", "PinyinMainPanel");
});

/**
 * Lets half a second pass and forgets what was heard meanwhile, so that a test's list begins with
 * its own touches.
 */
function open<Chart extends ChartPanel>(chart: Chart, param?: OpenParam): Chart {
  chart.open(param);
  clock.advance(500);
  heard.length = 0;
  return chart;
}

/** What is heard after a touch, until all is silent. */
function after(view: View): string {
  heard.length = 0;
  tap(view);
  clock.advance(5000);
  return heard.join(" ");
}

const cardOf = (strip: CardStrip, place: number) => strip.children[place] as View;

test.each([
  [LearnType.INITIAL, 23, "touch sound_p sound_p_desc sound_p"],
  [LearnType.VOWEL, 24, "touch sound_o sound_o_desc sound_o sound_o2 sound_o3 sound_o4"],
  [LearnType.WHOLESYLLABLE, 16, "touch sound_chi sound_chi_desc sound_chi sound_chi2 sound_chi3 sound_chi4"],
])("chart %i has %i cards, and all of one is said", (type, count, said) => {
  const chart = open(PinyinZimuLearnPanel.Ins, type);
  expect(chart.GP_List.children).toHaveLength(count);
  // Place 1 is the second card of the strip: p, o and chi in the three charts.
  expect(after(cardOf(chart.GP_List, 1))).toBe(said);
  chart.clickClose();
  expect(homes.PinyinZimuPanel.IsShow).toBe(true);
});

test("another card, the picture and the way out each end what is being said", () => {
  const chart = open(PinyinZimuLearnPanel.Ins, LearnType.VOWEL);
  tap(chart.btn_Settings);
  // After only 100 ms the button's voice is still going, so the touch on the card has something to
  // end.
  clock.advance(100);
  expect(after(cardOf(chart.GP_List, 2))).toMatch(/^touch sound_e sound_e_desc sound_e sound_e2/);
  tap(chart.btn_Settings);
  expect(after(chart.board.GP_Anim)).toBe("sound_e_desc");
  tap(chart.btn_Settings);
  expect(after(chart.btn_Close)).toBe("click");
});

test("no two descriptions talk over each other", () => {
  const chart = open(PinyinZimuLearnPanel.Ins, LearnType.VOWEL);
  // Descriptions last 3 seconds here and other sounds 0.4, which leaves the picture's description
  // running when the card is touched.
  const load = vi
    .spyOn(speaker, "load")
    .mockImplementation((file) => ({ duration: /desc/.test(file) ? 3 : 0.4 }));
  const play = vi.spyOn(SoundManager, "playEffect");
  tap(chart.board.GP_Anim);
  // The first playEffect call is the picture's description. Its stop can be watched only now, once
  // the call has returned something.
  const stop = vi.spyOn(play.mock.results[0]!.value, "stop");
  tap(cardOf(chart.GP_List, 1));
  expect(stop).toHaveBeenCalled();
  // By 500 ms the name of 0.4 seconds is over, and its own description has begun.
  clock.advance(500);
  expect(heard).toEqual(["sound_a_desc", "touch", "sound_o", "sound_o_desc"]);
  for (const spy of [load, play]) spy.mockRestore();
  chart.clickClose();
});

test("each tab of the alphabet fills the board afresh", () => {
  const chart = open(AlphabetPanel.Ins);
  // Counts through all slots, so cards left over from the former tab would show: 24 and 16 would
  // make 40.
  const letters = () => chart.slots.flatMap(({ children }) => children).length;
  expect([letters(), chart.btn_Vowel.x]).toEqual([24, 70]);
  tap(chart.btn_WholeSyllable);
  clock.advance(200);
  // The chosen tab stands at 70 and the one given up moves to 122.
  expect([letters(), chart.btn_Vowel.x, chart.btn_WholeSyllable.x]).toEqual([16, 122, 70]);
  tap(chart.btn_Initial);
  expect(letters()).toBe(23);
  // Counted from 0, place 13 in b p m f d t n l g k h j q x is x.
  expect(after(chart.slots[13]!)).toBe("sound_x touch");
  chart.clickClose();
});

test("a letter that has grown is whole, and takes no touch from the card that it covers", () => {
  const chart = open(AlphabetPanel.Ins);
  const [ing, ong] = chart.slots.slice(-2).map((slot) => slot.children[0] as Card) as [Card, Card];
  // Measured before ong is touched, while nothing covers the card yet.
  const middle = ing.middleIn(stage.root);
  tap(ong);
  clock.advance(500);
  const { x, right } = ong.letter.boxIn(stage.root);
  expect(right).toBeLessThan(stage.width);
  // The grown letter must reach past the middle of ing, or the touch there would prove nothing.
  expect(x).toBeLessThan(middle.x);
  tapAt(middle.x, middle.y);
  expect(heard).toContain("sound_ing");
  clock.advance(1000);
  expect(ong.letter.x).toBe(ing.letter.x);
  chart.clickClose();
});

test("a syllable that is touched is spelled out, unless it is struck out", () => {
  const chart = open(PinyinDianduPanel.Ins, "vireo");
  // Lines count from 0 but tones from 1: tone(0, 3) takes the third box of the first line, baa3.
  const tone = (line: number, place: number) =>
    (chart.PY_List.children[line] as unknown as { boxes: View[] }).boxes[place - 1]!;
  expect(chart.PY_List.children).toHaveLength(16);
  expect(after(tone(0, 3))).toBe("baa3");
  expect(chart.pdLabel.text).toBe("b-ǎ bǎ");
  expect(after(tone(5, 2))).toBe("bei2");

  tap(chart.pbGroup);
  expect(chart.pdGroup.visible).toBe(true);
  expect(after(tone(5, 2))).toBe("");

  // The initial already chosen keeps the scroll at 100, while another one sends the list back to
  // the top.
  chart.PY_Scroller.scrollY = 100;
  expect(after(cardOf(chart.GP_List, 0))).toBe("touch sound_b");
  expect([chart.PY_Scroller.scrollY, chart.pdGroup.visible]).toEqual([100, false]);
  tap(cardOf(chart.GP_List, 1));
  expect(chart.PY_Scroller.scrollY).toBe(0);

  chart.clickClose();
  expect(homes.PinyinZimuPanel.IsShow).toBe(true);
  // Opened without a param this time, so closing leads to the main panel. The syllable is still
  // silent, as the switch has outlived the closing.
  open(chart);
  expect(after(tone(5, 2))).toBe("");
  // Taps the switch once more before the shared instance is left to the next tests.
  tap(chart.pbGroup);
  chart.clickClose();
  expect(homes.PinyinMainPanel.IsShow).toBe(true);
});

test.each([
  ["another initial", 1, (chart: PinyinDianduPanel) => cardOf(chart.GP_List, 1)],
  ["the same one again", 1, (chart: PinyinDianduPanel) => cardOf(chart.GP_List, 0)],
  ["the switch", 0, (chart: PinyinDianduPanel) => chart.pbGroup],
])("after a tap on %s an initial's name is stopped %i times", (_, times, next) => {
  liftHand();
  const chart = open(PinyinDianduPanel.Ins);
  const play = vi.spyOn(speaker, "play");
  tap(cardOf(chart.GP_List, 0));
  // A touch on an initial plays the touch sound and then the name, so the latest call is the name.
  const stop = vi.spyOn(play.mock.results.at(-1)!.value, "stop");
  clock.advance(300);
  tap(next(chart));
  expect(stop).toHaveBeenCalledTimes(times);
  play.mockRestore();
  chart.clickClose();
});

const stars = PinyinSpellEndPanel.Ins;
const write = ({ card }: PinyinSpellPanel) => {
  // Strokes are written until the card's step is falsy, which is when the letter is done.
  while (card.step) writeStroke(card);
};

test.each([
  [15, "taibangle"],
  [35, "bucuo"],
  [55, "zhengeili"],
])("a letter written in %i seconds earns its stars, and the next one follows", (seconds, praise) => {
  const practice = open(PinyinSpellPanel.Ins);
  clock.advance(seconds * 1000);
  write(practice);
  // The praise is due 400 ms after the last stroke: silent at 390, heard 10 ms later.
  clock.advance(390);
  expect(heard).not.toContain(praise);
  clock.advance(10);
  expect(heard).toContain(praise);
  expect(after(stars.btn_Ok)).toBe("click sound_p");
  // The helper let 5 seconds pass after the button, and 60 - 5 = 55 shows that the next letter got
  // a full clock.
  expect([stars.IsShow, practice.L_Timer.Time_Curent]).toEqual([false, 55]);
  practice.clickClose();
});

test("the strip marks the letter being written, and follows it", () => {
  const practice = open(PinyinSpellPanel.Ins);
  // Twelve letters, from b to j, are written and confirmed, which brings the thirteenth, q, to the
  // card.
  for (let i = 0; i < 12; i++) {
    write(practice);
    liftHand();
    tap(stars.btn_Ok);
  }
  const chosen = (practice.GP_List.children as CardGrid[]).filter((card) => card.chosen);
  expect(chosen.map(({ content }) => content)).toEqual(["q"]);
  expect(after(chosen[0]!)).toBe("touch sound_q");
  practice.clickClose();
});

test("when time is up, a touch anywhere begins the letter again", () => {
  const practice = open(PinyinSpellPanel.Ins);
  tap(cardOf(practice.GP_List, 2));
  // One second more than the 60 that a letter is given.
  clock.advance(61_000);
  expect([stars.IsShow, stars.btn_Ok.visible]).toEqual([true, false]);
  heard.length = 0;
  tapAt(20, 20);
  expect(heard).toEqual(["click", "sound_m"]);
  expect(practice.L_Timer.Time_Curent).toBe(60);
  practice.clickClose();
});

test("no stars come for a letter that has been left", () => {
  const practice = open(PinyinSpellPanel.Ins);
  write(practice);
  tap(cardOf(practice.GP_List, 1));
  // Well past the 400 ms after which the stars would have come.
  clock.advance(1000);
  expect(stars.IsShow).toBe(false);
  // The same again for leaving by the close button instead of by another card.
  write(practice);
  practice.clickClose();
  clock.advance(1000);
  expect(stars.IsShow).toBe(false);
});
