/*
 * Plays the three games in which things are tapped before they vanish: bubbles, hamsters and
 * flying cards. Each test starts a panel, advances the clock to a known moment of its rhythm, taps
 * and compares score, lives, sounds and results. The moments are sums of all the steps before, so
 * changing one step shifts everything after it.
 */
import { beforeAll, beforeEach, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import type { WordItem } from "#course/records";
import { clock } from "#platform/clock";
import { heard, openApp } from "#test/app";
import { tap } from "#test/finger";
import { results, start } from "#test/start";
import type { ItemCard } from "../shared/ItemCard";
import { BubblePanel } from "./BubblePanel";
import { CutPanel } from "./CutPanel";
import { HamsterPanel } from "./HamsterPanel";

const item = (id: string): WordItem => ({ id, img: `${id}_png`, sound: `${id}_mp3`, type: 0 });
/**
 * Tests compare with this very object, so it must not be copied on its way into a game.
 */
const bomb: WordItem = { id: "boom", img: "boom_png", sound: "", type: 0 };
const fruit = ["apple", "pear", "peach"].map(item);

beforeAll(() => openApp());
beforeEach(() => DBCenter.enter("zm"));

test("a bubble comes, waits and goes, and bursts once", () => {
  const game = BubblePanel.Ins;
  start(game, { items: fruit, speed: 2, score: 20 });
  const { bubble } = game;
  // At speed 2 the bubble is still hidden at 990 ms, full at 1500, gone at 1900 and back at 2200.
  clock.advance(990);
  expect(bubble.visible).toBe(false);
  clock.advance(510);
  expect(bubble.zoom).toBeCloseTo(1);
  clock.advance(400);
  expect(bubble.zoom).toBe(0);
  clock.advance(300);
  // Read before the tap, as the same bubble later shows another word.
  const { sound } = bubble.Data!;
  tap(bubble);
  // The second tap on a burst bubble must neither earn points nor be heard.
  tap(bubble);
  expect(game.L_Score.CurentScore).toBe(10);
  expect(heard.slice(-2)).toEqual(["paopaoposui", sound.replace("_mp3", "")]);
  clock.advance(1000);
  tap(bubble);
  // Its word is heard first.
  expect(results).toEqual([]);
  clock.advance(450);
  expect(results).toEqual([Result.WON]);
});

test("a bomb takes points, but none that aren't there, and a life if there are any", () => {
  const game = BubblePanel.Ins;
  start(game, { items: [item("plum")], interferenceItems: [bomb], blood: 2, score: 100, speed: 1 });
  // Looks every half second until a bubble of the wanted kind is at least half grown. Those it
  // lets pass cost nothing.
  const burst = (isRight: boolean) => {
    do clock.advance(500);
    while (!game.bubble.visible || game.bubble.zoom < 0.5 || game.isRight(game.bubble.Data!) !== isRight);
    tap(game.bubble);
    return [game.L_Score.CurentScore, game.L_Blood.CurentBlood];
  };
  // The score is already 0 and stays there, but a life goes. Later the same bomb takes the 10
  // points and the last life, which ends the game.
  expect(burst(false)).toEqual([0, 1]);
  expect(burst(true)).toEqual([10, 1]);
  expect(results).toEqual([]);
  expect(burst(false)).toEqual([0, 0]);
  expect(results).toEqual([Result.LOST]);
});

test("of ten bubbles in a row, three at most are bombs", () => {
  const game = BubblePanel.Ins;
  // No items are given here, so the bubbles show those of the start before, and this test has to
  // follow the one above.
  start(game, { blood: 0, score: 400, speed: 1 });
  const bombs = Array.from({ length: 200 }, () => {
    clock.advance(2000);
    return game.bubble.Data === bomb;
  });
  // 200 bubbles hold 191 rows of ten, beginning at 0 to 190; cutting off nine gives just as many
  // turns.
  const tens = bombs.slice(9).map((_, i) => bombs.slice(i, i + 10).filter(Boolean).length);
  // Exactly 3 shows that the limit is kept and also reached.
  expect(Math.max(...tens)).toBe(3);
  game.close();
});

/**
 * A card is up while its content stands above the hole's own zero line.
 */
const cardsUp = ({ holes }: HamsterPanel) =>
  holes.filter(({ content }) => content.y < 0).map(({ card }) => card);

test("every wave shows each thing once, and each takes one hit", () => {
  const game = HamsterPanel.Ins;
  start(game, { items: fruit, interferenceItems: [bomb], score: 50, time: 30 });
  // Three right hits make 30. The second wave would make 60, but the game ends at 50, and the hits
  // after that count for nothing.
  for (const score of [30, 50]) {
    clock.advance(900);
    const up = cardsUp(game);
    expect(up.map(({ Data }) => Data!.id).sort()).toEqual(["apple", "boom", "peach", "pear"]);
    const right = up.filter(({ Data }) => Data !== bomb);
    // Each card is tapped again only after all have had their first hit, so a second hit that
    // counted would spoil the score.
    for (const card of [...right, ...right]) tap(card);
    expect(game.L_Score.CurentScore).toBe(score);
    clock.advance(1100);
  }
  expect(results).toEqual([Result.WON]);
});

test("a bomb among the hamsters explodes, and time runs out", () => {
  const game = HamsterPanel.Ins;
  start(game, { items: fruit, interferenceItems: [bomb], time: 5 });
  clock.advance(900);
  tap(cardsUp(game).find(({ Data }) => Data === bomb)!);
  expect(heard.at(-1)).toBe("bomb");
  expect(game.L_Score.CurentScore).toBe(0);
  // With the 900 ms before, this goes well beyond the five seconds of the game.
  clock.advance(6000);
  expect(results).toEqual([Result.LOST]);
});

test("the first touch of a volley counts, and a volley may be let go", () => {
  const game = CutPanel.Ins;
  // Each volley brings new cards, so they are looked up again at every call.
  const cards = () => game.GP_Content.children as ItemCard[];
  const cardWith = (isRight: boolean) => cards().find(({ Data }) => game.isRight(Data!) === isRight)!;
  const state = () => [game.L_Score.CurentScore, game.L_Blood.CurentBlood];
  start(game, {
    items: fruit.map((one) => ({ ...one, interferenceNum: 2 })),
    interferenceItems: ["plum", "egg"].map(item),
  });
  expect(cards()).toHaveLength(3);
  expect(heard).toContain(cardWith(true).Data!.id);
  // The cards rise to 350 after one second and to 190 after 1.8; by 3.5 seconds the volley is
  // over, and no life is lost.
  clock.advance(1000);
  expect(cards()[0]!.y).toBeCloseTo(350);
  clock.advance(800);
  expect(cards()[0]!.y).toBeCloseTo(190);
  clock.advance(1700);
  expect(state()).toEqual([0, 3]);

  clock.advance(1500);
  // The right card is touched first, so the wrong one after it costs nothing.
  tap(cardWith(true));
  tap(cardWith(false));
  expect(state()).toEqual([10, 3]);
  // Every 3500 ms there is a new volley. The first wrong card takes the 10 points and a life, the
  // next two only a life each.
  for (const lives of [2, 1, 0]) {
    clock.advance(3500);
    tap(cardWith(false));
    expect(state()).toEqual([0, lives]);
  }
  expect(results).toEqual([Result.LOST]);
});

test("among the cards that fly only the named one is right; the others may be equal", () => {
  const game = CutPanel.Ins;
  const items = fruit.slice(0, 2).map((one) => ({ ...one, interferenceNum: 2 }));
  start(game, { items, interferenceItems: fruit });
  const counts = new Set<number>();
  for (let volley = 0; volley < 40; volley++) {
    const shown = (game.GP_Content.children as ItemCard[]).map(({ Data }) => Data!);
    // Other sounds are mixed in, so the last fruit heard is the one this volley asks for.
    const named = heard.findLast((voice) => fruit.some(({ id }) => id === voice));
    expect(shown).toHaveLength(3);
    expect([...new Set(shown.filter((one) => game.isRight(one)).map(({ id }) => id))]).toEqual([named]);
    // Counts the different words besides the named one: 0 if all three cards show it, 2 if the
    // others differ from it and from each other.
    counts.add(new Set(shown.filter(({ id }) => id !== named).map(({ id }) => id)).size);
    clock.advance(3500);
  }
  expect([...counts].sort()).toEqual([0, 1, 2]);
  game.close();
  start(game, { items: [{ ...fruit[0]!, interferenceNum: 2 }], interferenceItems: [item("boom")] });
  // Two other cards are wanted but only one word is there for them, so it may come twice.
  expect(game.GP_Content.children).toHaveLength(3);
  game.close();
});
