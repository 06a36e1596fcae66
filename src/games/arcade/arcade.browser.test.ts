/*
 * Plays five arcade games through taps and drags and checks what is spoken, shown, scored and
 * reported as the result. Time moves only when clock.advance is called, so many checks come in
 * pairs, one just before a moment and one just after it. Each panel is reached through its Ins and
 * given a small record by start. The helpers in each group find eggs, halves or cards by their
 * data or text, since their places on the stage can differ.
 */
import { beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import type { CharacterSearchItem, WordBuildItem } from "#course/items";
import type { LineItem, WordItem } from "#course/records";
import { chance, seeded } from "#platform/chance";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { heard, openApp } from "#test/app";
import { carry } from "#test/carry";
import { finger, tap } from "#test/finger";
import { results, start } from "#test/start";
import { EggPanel } from "./EggPanel";
import { GameHanzichazhaoPanel } from "./GameHanzichazhaoPanel";
import { JumpPanel } from "./JumpPanel";
import { KantupinciPanel } from "./KantupinciPanel";
import type { LineCell } from "./LineCell";
import { LinePanel } from "./LinePanel";

/**
 * Leaves only the words: music and effects are dropped by the beginning of their names, so a word
 * whose name begins with one of these would be dropped too.
 */
const spoken = () => heard.filter((name) => !/^(bgm|huaOpen|touch|buling|fail|jump)/.test(name));

beforeAll(() => openApp());
// Runs before each test, so that a course is entered and the draws repeat exactly, whatever an
// earlier test has drawn.
beforeEach(() => {
  DBCenter.enter("zm");
  chance.random = seeded(1);
});

const item = (id: string): WordItem => ({ id, img: `${id}_png`, sound: `${id}_mp3`, type: 0 });

describe("eggs", () => {
  const game = () => EggPanel.Ins;
  // Looks only among visible eggs and compares ids with the item being asked. With isRight false
  // it gives the first wrong one.
  const eggWith = (isRight: boolean) =>
    game().eggs.find(({ visible, Data }) => visible && (Data!.id === game().item.id) === isRight)!;
  // Two wrong items and two lives, enough for one mistake without losing the game.
  const others = { interferenceItems: ["pear", "peach"].map(item), blood: 2 };

  test("take one touch at a time, when all of them have been open", () => {
    start(game(), { items: [item("apple"), item("egg")], ...others });
    // These four taps fill the first 4400 ms. Each is on a wrong egg, yet none costs a life,
    // because the word has not been named: that happens by 4500 ms.
    for (let i = 0; i < 4; i++) {
      tap(eggWith(false));
      clock.advance(1100);
    }
    expect(spoken()).toEqual([]);
    clock.advance(100);
    expect(spoken()).toEqual(["apple"]);

    // The wrong egg is touched first, so the right one touched in the same moment doesn't count.
    // The life goes between 1490 and 1500 ms later, from 2 to 1.
    tap(eggWith(false));
    tap(eggWith(true));
    clock.advance(1490);
    expect(game().L_Blood.CurentBlood).toBe(2);
    clock.advance(10);
    expect(game().L_Blood.CurentBlood).toBe(1);
    // Now the right egg is touched alone. After 1500 ms the word has been heard twice in all, and
    // 1000 ms later the next item is up.
    tap(eggWith(true));
    clock.advance(1500);
    expect(spoken()).toEqual(["apple", "apple"]);
    clock.advance(1000);
    expect(game().item.id).toBe("egg");
  });

  test("are fewer when there is too little to put into them", () => {
    // One item and one wrong item fill two eggs, and the rest must stay hidden. The right one must
    // still be among the two.
    start(game(), { items: [item("apple")], interferenceItems: [item("pear")] });
    expect(game().eggs.filter(({ visible }) => visible)).toHaveLength(2);
    expect(eggWith(true)).toBeDefined();
  });
});

describe("leaping", () => {
  const game = () => JumpPanel.Ins;
  const state = () => [game().L_Score.CurentScore, game().L_Blood.CurentBlood];

  /** Gaps and mushrooms with an item in turn. */
  beforeEach(() => {
    // Counts draws from zero for each test: draws 0, 3, 6 and so on give 0.1, the others 0.9. This
    // runs after the outer beforeEach and so replaces the seeded source.
    let draws = 0;
    chance.random = () => (draws++ % 3 === 0 ? 0.1 : 0.9);
  });

  test("over a gap collects; into it, a life goes, and the next item comes first", () => {
    start(game(), { items: [item("apple")], score: 30, blood: 3 });
    // The long jump clears the gap and earns 10 points within 500 ms. The short one tapped in the
    // same moment is ignored, otherwise a life would be gone.
    tap(game().Img_Jump2);
    tap(game().Img_Jump1);
    clock.advance(500);
    expect(state()).toEqual([10, 3]);
    expect(spoken()).toEqual(["apple"]);
    tap(game().Img_Jump1);
    // A tap 10 ms before the fall ends is ignored as well. The life goes at 800 ms, and only one
    // goes.
    clock.advance(790);
    tap(game().Img_Jump1);
    expect(state()).toEqual([10, 3]);
    clock.advance(10);
    expect(state()).toEqual([10, 2]);
    // Two more falls of 800 ms each use up the lives, 2 to 1 to 0, while the 10 points stay.
    for (const lives of [1, 0]) {
      tap(game().Img_Jump1);
      clock.advance(800);
      expect(state()).toEqual([10, lives]);
    }
    expect(results).toEqual([Result.LOST]);
  });

  test("needn't wait for the landing to put the finger on the button", () => {
    start(game(), { items: [item("apple")], score: 30, blood: 3 });
    tap(game().Img_Jump2);
    // The middle of the button is taken beforehand, since the finger goes down and up in separate
    // steps here.
    const { x, y } = game().Img_Jump2.middleIn(stage.root);
    // At 450 ms the leap is still under way, as it takes up to 500 ms. The finger goes down then
    // and is still down at 550 ms, after the landing.
    clock.advance(450);
    finger("down", x, y);
    clock.advance(100);
    // Read after the landing and before the release, so that a change can only come from the jump
    // that the release sets off.
    const { here } = game();
    finger("up", x, y);
    expect(game().here).not.toBe(here);
  });

  test("wins with the item that a fall leads to, and keeps the life", () => {
    // The goal is 10 points and there is one life. The fall would take that life, but the item it
    // leads to reaches the goal, so the result is a win with three stars.
    start(game(), { items: [item("apple")], score: 10, blood: 1 });
    tap(game().Img_Jump1);
    clock.advance(2000);
    expect(results).toEqual([Result.WON]);
    expect([game().player!.StarLevel, game().player!.Score]).toEqual([3, 10]);
  });

  test("goes on as long as there are lives", () => {
    // A goal of 900 keeps the game from being won. Of 30 lives, 29 falls leave 1, and the child
    // must still stand on something visible.
    start(game(), { items: [item("apple")], score: 900, blood: 30 });
    for (let i = 0; i < 29; i++) {
      tap(game().Img_Jump1);
      clock.advance(800);
    }
    expect(state()).toEqual([0, 1]);
    expect(game().here.IsShow).toBe(true);
  });
});

describe("halves", () => {
  const game = () => LinePanel.Ins;
  // The id ties halves to their word: "a" and "pple" both have id 1, as "apple" does.
  const half = (id: string, text: string): LineItem => ({ id, text, img: "", sound: "" });
  const words = [half("1", "apple"), half("2", "bear")];
  const sides = {
    left: [half("1", "a"), half("2", "b")],
    right: [half("1", "pple"), half("2", "ear")],
  };
  // Finds a half by its text and takes the first match, so the texts in a record must differ.
  const touch = (...texts: string[]) => {
    for (const text of texts)
      tap((game().GP_Content.children as LineCell[]).find(({ Data }) => Data.text === text)!);
  };

  test("cost one life for a mistake, however often they are touched", () => {
    start(game(), { items: words, ...sides, blood: 3 });
    // Six touches in one moment hold more than one wrong pair, such as "b" with "pple" and "a"
    // with "ear". Still only one life goes, 3 to 2, and no line is left after 600 ms.
    touch("a", "b", "pple", "a", "ear", "pple");
    clock.advance(600);
    expect(game().L_Blood.CurentBlood).toBe(2);
    expect(game().lines.children).toHaveLength(0);
  });

  test("show the word that they make, and win when it has gone", () => {
    start(game(), { items: words, ...sides, blood: 3 });
    // The right half is touched first here: the order of the sides doesn't matter.
    touch("pple", "a");
    clock.advance(600);
    expect([game().GP_Mask.visible, game().LB_Py.text]).toEqual([true, "apple"]);
    clock.advance(3000);
    expect(game().GP_Mask.visible).toBe(false);
    // "pple" has already been joined, so touching it again must not become half of a wrong pair
    // with "b".
    touch("pple", "b", "ear");
    // The win waits for the second word to leave the screen: not yet at 3900 ms, but there by 4100
    // ms.
    clock.advance(3900);
    expect(results).toEqual([]);
    clock.advance(200);
    expect(results).toEqual([Result.WON]);
    expect(spoken()).toEqual(["apple", "bear"]);
  });

  test("joined in a hurry say the word on show, which stays as long as any", () => {
    start(game(), { items: words, ...sides });
    touch("a", "pple");
    // The second pair is joined 200 ms after the first, before the first word's show is over.
    clock.advance(200);
    touch("b", "ear");
    clock.advance(600);
    expect([game().LB_Py.text, spoken()]).toEqual(["bear", ["apple", "bear"]]);
    // This is 3700 ms after the first pair but 3500 ms after the second. A single word is gone by
    // 3600 ms, so the show must be timed from the second.
    clock.advance(2900);
    expect(game().GP_Mask.visible).toBe(true);
  });

  test("are named to their end before the word is, which is fetched meanwhile", () => {
    // Every sound now claims to last one second, which makes the end of the half's voice
    // predictable.
    const load = vi.spyOn(speaker, "load").mockReturnValue({ duration: 1 });
    const right = [{ ...half("1", "raffe"), sound: "耳_mp3" }];
    start(game(), { items: [half("1", "giraffe")], left: [half("1", "gi")], right });
    touch("gi", "raffe");
    // At 990 ms the half is still speaking, yet the word's sound has already been requested. By
    // 1010 ms the word follows.
    clock.advance(990);
    expect(spoken()).toEqual(["耳"]);
    expect(load.mock.lastCall![0]).toContain("giraffe");
    clock.advance(20);
    expect(spoken()).toEqual(["耳", "giraffe"]);
    // Put back at the end, or later tests would go on with the false length.
    load.mockRestore();
  });

  test("don't talk into the word when their own voice comes late", () => {
    // A promise that never settles stands for a voice that doesn't arrive.
    const load = vi.spyOn(speaker, "load").mockReturnValue(new Promise(() => {}));
    const play = vi.spyOn(speaker, "play");
    const right = [{ ...half("1", "raffe"), sound: "尾_mp3" }];
    start(game(), { items: [half("1", "giraffe")], left: [half("1", "gi")], right });
    touch("gi", "raffe");
    // Watches the stop of whatever the latest play returned, to learn when that voice is given up.
    const silence = vi.spyOn(play.mock.results.at(-1)!.value, "stop");
    // The late voice gets its chance for 3000 ms. By 3200 ms it has been stopped once and the word
    // is said without it.
    clock.advance(3000);
    expect(silence).not.toHaveBeenCalled();
    clock.advance(200);
    expect([spoken(), silence.mock.calls.length]).toEqual([["尾", "giraffe"], 1]);
    load.mockRestore();
    play.mockRestore();
  });
});

test("a character is found wherever it stands, and asked for once, whatever is touched meanwhile", () => {
  DBCenter.enter("sz");
  const game = GameHanzichazhaoPanel.Ins;
  const board: CharacterSearchItem = {
    question: "天",
    lables: [..."天天天大人山日月大人山日月大人山日月天"],
    total: 4,
  };
  // The record's total is 4, but only three of the characters asked for have cards, and finding
  // those three must be enough to win.
  start(game, { items: [board] });
  const cards = (text: string) => game.cards.filter((card) => card.visible && card.text.text === text);
  expect(game.cards.every(({ visible }) => visible)).toBe(true);
  // The last of the nineteen has no card.
  expect(cards("天")).toHaveLength(3);
  const [first, ...others] = cards("天");
  clock.advance(800);
  // One right card and then two wrong ones are touched at 300 ms intervals. After 2900 ms in all,
  // just three sounds have been spoken, so the wrong touches neither repeat nor cut short the
  // request.
  tap(first!);
  clock.advance(300);
  tap(cards("大")[0]!);
  clock.advance(300);
  tap(cards("山")[0]!);
  clock.advance(1500);
  expect(spoken()).toEqual(["天", "请找出所有的", "天"]);
  // Each remaining card is tapped twice, so a second touch on a found card must do no harm.
  for (const card of others) for (let i = 0; i < 2; i++) tap(card);
  clock.advance(2000);
  expect(results).toEqual([Result.WON]);
  expect(game.player!.Blood).toBe(1);
});

test("a word takes each of its characters once, and then is said", () => {
  DBCenter.enter("sz");
  const game = KantupinciPanel.Ins;
  // The second argument is split into single characters.
  const word = (ci: string, zi: string): WordBuildItem => ({ ci, zi: [...zi], type: 1, tu: "star" });
  start(game, { items: [word("星星", "星大"), word("大人", "")] });
  const [first, second] = game.boxes;
  // The word needs the same character twice, so two separate pieces carry it.
  const [star, other] = game.pieces.filter(({ text }) => text === "星");
  const stray = game.pieces.find(({ text }) => text === "大")!;
  const home = stray.x;
  // A character that isn't in the word stays where it was dropped for a moment and is back home
  // within 200 ms.
  carry(stray, first!);
  expect(stray.x).not.toBe(home);
  clock.advance(200);
  expect(stray.x).toBe(home);

  // Either piece fits either box, but a box takes only one. The second piece is refused here and
  // stays visible, ready for the first box.
  carry(star!, second!);
  carry(other!, second!);
  clock.advance(200);
  expect([star!.visible, other!.visible]).toEqual([false, true]);
  carry(other!, first!);
  // With both boxes full, the word is said once and stays up for 3000 ms before the next one
  // comes.
  clock.advance(2900);
  expect(spoken()).toEqual(["星星"]);
  expect(game.item.ci).toBe("星星");
  clock.advance(100);
  expect(game.item.ci).toBe("大人");
});
