/*
 * Plays the two basket games and the drum game as a player would, with simulated fingers and a
 * clock that moves only when a test advances it. The app is opened once, and a lesson is entered
 * before each test, since `start` needs both. What a game did is read from its score, from
 * `results` and from `heard`; these two are compared as whole lists, so a test must begin with
 * them empty.
 */
import { beforeAll, beforeEach, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import type { WordItem } from "#course/records";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { advanceUntil } from "#test/advanceUntil";
import { heard, openApp } from "#test/app";
import { finger, tap } from "#test/finger";
import { results, start } from "#test/start";
import { Basket2Panel } from "./Basket2Panel";
import { BasketPanel } from "./BasketPanel";
import { DrumPanel } from "./DrumPanel";
import type { FallingGame } from "./FallingGame";

/**
 * In `heard` a sound stands without its ending, so `plum_mp3` turns up as `plum`. A sound of its
 * own lets several letters share one voice.
 */
const item = (id: string, sound = `${id}_mp3`): WordItem => ({ id, img: "apple_png", sound, type: 0 });

/** The winning word is heard before the game ends. */
const WORD_MS = 450;

const scoreOf = ({ L_Score }: FallingGame) => L_Score.CurentScore;

beforeAll(() => openApp());
beforeEach(() => DBCenter.enter("zm"));

/** Drags the basket below the oldest card, or as far from it as it goes, until the card is gone. */
function drag(basket: BasketPanel, isBelow: boolean): void {
  // A Set gives its members in the order they were added, so the first is the oldest. There must
  // be a card by now, or the next lines fail.
  const [card] = basket.cards;
  const { x, y } = basket.Img_Basket;
  const isLeft = card!.x < stage.width / 2;
  finger("down", x, y);
  // To miss, the finger goes 500 beyond the edge on the side away from the card, which pushes the
  // basket as far as the game lets it.
  finger("move", isBelow ? card!.x : isLeft ? stage.width + 500 : -500, y);
  // Lifting the finger back at its first place doesn't move the basket, which stays where the last
  // move put it.
  finger("up", x, y);
  advanceUntil(() => !basket.cards.has(card!));
}

test("the basket earns what belongs to the lesson, and what it lets pass costs nothing", () => {
  // A catch earns 10, so a score of 20 takes two of them and leaves room for a miss in between.
  const basket = start(BasketPanel.Ins, { items: [item("apple")], score: 20 });
  drag(basket, true);
  expect(scoreOf(basket)).toBe(10);
  drag(basket, false);
  expect(scoreOf(basket)).toBe(10);
  const { x, width } = basket.Img_Basket;
  // `x` is the basket's middle, so half its width from the edge is as far as it goes. Which edge
  // it is depends on where the card fell.
  expect([width / 2, stage.width - width / 2]).toContain(x);
  expect(results).toEqual([]);
  drag(basket, true);
  clock.advance(WORD_MS);
  expect(results).toEqual([Result.WON]);
  expect(basket.cards.size).toBe(0);
});

test("a second finger on the basket leaves it to the first", () => {
  const { Img_Basket } = start(BasketPanel.Ins, { items: [item("apple")] });
  const { x, y } = Img_Basket;
  finger("down", x - 60, y, 1);
  finger("down", x + 60, y, 2);
  // The second finger moves and lifts while the first still drags. Only the first one's way
  // counts: from x - 60 to x - 260, which is 200 to the left.
  finger("move", x + 62, y, 2);
  finger("move", x - 160, y, 1);
  finger("up", x + 62, y, 2);
  finger("move", x - 260, y, 1);
  finger("up", x - 260, y, 1);
  expect(Img_Basket.x).toBeCloseTo(x - 200);
});

test("something else in the basket costs points, but none that aren't there", () => {
  const basket = start(BasketPanel.Ins, { items: [], interferenceItems: [item("plum")], time: 9 });
  drag(basket, true);
  expect(scoreOf(basket)).toBe(0);
  expect(heard).toEqual(["bgm_15", "plum"]);
  // Ten seconds are more than the nine the game was given, so it is the time that ends it.
  clock.advance(10_000);
  expect(results).toEqual([Result.LOST]);
});

test("a basket that comes late still catches what hasn't fallen past it", () => {
  const basket = start(Basket2Panel.Ins, { items: [item("apple")] });
  const [card] = basket.cards;
  basket.Img_Basket.x = 300;
  // The card's upper edge is already below the basket's `y`, but still within the reach in which
  // it can be caught.
  advanceUntil(() => card!.y - card!.height / 2 > basket.Img_Basket.y);
  basket.Img_Basket.x = card!.x;
  clock.advance(20);
  expect(scoreOf(basket)).toBe(10);
});

/**
 * The finger works in the stage's coordinates, so the arrow's middle is converted first. With 0 ms
 * the press and the lift come without any time between them.
 */
const hold = (arrow: Basket2Panel["Img_Left"], ms: number) => {
  const { x, y } = arrow.middleIn(stage.root);
  finger("down", x, y);
  clock.advance(ms);
  finger("up", x, y);
};

test("an arrow moves the basket while it is held, and never to the edge", () => {
  const { Img_Basket, Img_Left, Img_Right } = start(Basket2Panel.Ins, { items: [item("apple")] });
  const { x, width } = Img_Basket;
  hold(Img_Right, 200);
  // Nothing moves after the lift: 200 ms of holding make 100, and these further 200 ms add
  // nothing.
  clock.advance(200);
  expect(Img_Basket.x).toBeCloseTo(x + 100);
  // At 0.5 per ms this would be 1500 to the left, so the basket must have been stopped, with its
  // outer side 160 from the edge.
  hold(Img_Left, 3000);
  expect(Img_Basket.x).toBeCloseTo(160 + width / 2);
});

test("an arrow takes each tap, however quick, also while right or wrong flashes over the game", () => {
  const { cards, Img_Basket, Img_Left } = start(Basket2Panel.Ins, { items: [item("apple")] });
  advanceUntil(() => cards.size === 0);
  // Each tap is measured from where the one before left the basket, so one that is swallowed shows
  // at once, even a tap of 0 ms.
  for (const ms of [50, 0, 50, 0]) {
    const { x } = Img_Basket;
    hold(Img_Left, ms);
    expect(Img_Basket.x).toBeLessThan(x);
    clock.advance(100);
  }
});

test("a capital is caught for its small letter; a row that falls past costs points; none comes after the end", () => {
  const letters = [item("b", "b_mp3"), item("B", "b_mp3"), item("B-b", "b_mp3")];
  const basket = start(Basket2Panel.Ins, { items: letters, score: 20 });
  // Brings the game from one row to the next. The new row comes between 980 and 1020 ms after the
  // last card is gone, and `heard` is emptied just before, so that it holds only what the new row
  // brings.
  const rowEnds = () => {
    advanceUntil(() => basket.cards.size === 0);
    clock.advance(980);
    expect(basket.cards.size).toBe(0);
    heard.length = 0;
    clock.advance(40);
  };
  rowEnds();
  expect(scoreOf(basket)).toBe(10);
  expect(heard).toContain("b");
  expect(basket.cards.size).toBe(3);

  // Half a second takes the basket 250 to the left, where it catches nothing of this row, and the
  // 10 points are lost again.
  hold(basket.Img_Left, 500);
  rowEnds();
  expect(scoreOf(basket)).toBe(0);
  // The first round takes the basket back and the second leaves it there, so two rows are caught:
  // 0, 10, 20, and the game is won.
  for (const way of [basket.Img_Right, undefined]) {
    if (way) hold(way, 500);
    advanceUntil(() => basket.cards.size === 0);
    clock.advance(1020);
  }
  expect(results).toEqual([Result.WON]);
  heard.length = 0;
  clock.advance(3000);
  expect(basket.cards.size).toBe(0);
  expect(heard).toEqual([]);
});

test("a drum counts what is on the line, and nothing else", () => {
  const items = ["apple", "pear", "peach"].map((id) => item(id));
  const drums = start(DrumPanel.Ins, { items, score: 20 });
  // Waits for a card on the line, then beats its own drum or the first that isn't. Either way the
  // card must leave the line at once, so that it can't be counted twice.
  const beat = (isRight: boolean) => {
    advanceUntil(() => drums.onLine.length > 0);
    const [card] = drums.onLine;
    tap(drums.drums.find(({ Data }) => (Data!.id === card!.Data!.id) === isRight)!);
    expect(drums.onLine).toEqual([]);
    return scoreOf(drums);
  };
  tap(drums.GP_Drum1);
  expect(scoreOf(drums)).toBe(0);
  expect(heard.at(-1)).toBe("jiguyinxiao");
  // The beats run from left to right: 10 for the first, back to 0, still 0 because the score
  // doesn't go below it, then 10 again.
  expect([beat(true), beat(false), beat(false), beat(true)]).toEqual([10, 0, 0, 10]);
  expect(results).toEqual([]);
  beat(true);
  clock.advance(WORD_MS);
  expect(results).toEqual([Result.WON]);
});

test("the drum of a capital takes its small letter", () => {
  const [capital, small] = ["B", "b"].map((id) => item(id, "b_mp3"));
  const drums = start(DrumPanel.Ins, { items: [capital!], interferenceItems: [small!], score: 20 });
  // The line may still be empty or hold the capital, so this waits for the very record of the
  // small letter. It is an interference item, yet it earns points.
  advanceUntil(() => drums.onLine[0]?.Data === small);
  tap(drums.GP_Drum1);
  expect(scoreOf(drums)).toBe(10);
});
