/*
 * Plays the comparing, joining and catching games by tapping their views, while a clock moved by
 * hand stands in for real time. Each test starts a panel with its own items, taps and lets time
 * pass, then checks lives, lines, the voices in `heard` and the outcome in `results`. The panels
 * are shared single instances, so a test relies on `start` to put its game back to the beginning.
 */
import { beforeAll, describe, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { PassTips } from "#core/PassTips";
import type { CompareItem, NumberLinkItem, PictureSignItem, SignCardItem } from "#course/items";
import { clock } from "#platform/clock";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { tap } from "#test/finger";
import { results, start } from "#test/start";
import { GameClocklianxianPanel } from "./GameClocklianxianPanel";
import { GameKantubidaxiaoPanel } from "./GameKantubidaxiaoPanel";
import { GameKantuxuanfuhaoPanel } from "./GameKantuxuanfuhaoPanel";
import { GamePanduanzuoyouPanel } from "./GamePanduanzuoyouPanel";
import { GameShunxulianxianPanel } from "./GameShunxulianxianPanel";
import { GameShuzidaojulianxianPanel } from "./GameShuzidaojulianxianPanel";
import { MathSelectPanel } from "./MathSelectPanel";

/**
 * Taps, then moves the clock on by `ms`, so that what the tap set off has that long to happen
 * before the next line runs.
 */
function touch(view: View, ms = 0): void {
  tap(view);
  clock.advance(ms);
}

beforeAll(() => openApp());

const apples = (count: number) => Array<string>(count).fill("apple_png");

describe("comparing groups", () => {
  // Type 1 asks for more, 2 for fewer and 3 for as many. `lower` is the second group to choose
  // from and counts only for type 3.
  const compare = (type: number, left: number, right: number, lower = 0): CompareItem => ({
    id: "1",
    sound: "请选择多的_mp3",
    type,
    l_data: left,
    r_data_1: right,
    r_data_2: lower,
    l_imgs_1: apples(left),
    r_imgs_1: apples(right),
    r_imgs_2: apples(lower),
  });

  // After the item come the index of the right group, the equation on the board, the sign's word
  // in the voice and the sign's picture between the groups. With 2 and 3 and more wanted, the
  // board says "3 > 2", but the picture is `xiaoyu`, because from left to right 2 < 3.
  test.each([
    ["more, on the left", compare(1, 3, 2), 0, "3 > 2", "dayu", "dayu"],
    ["more, on the right", compare(1, 2, 3), 1, "3 > 2", "dayu", "xiaoyu"],
    ["fewer, on the left", compare(2, 2, 3), 0, "2 < 3", "xiaoyu", "xiaoyu"],
    ["fewer, on the right", compare(2, 4, 2), 1, "2 < 4", "xiaoyu", "dayu"],
    ["as many", compare(3, 3, 4, 3), 1, "3 = 3", "dengyu", "dengyu"],
  ])(
    "%s: board and voice begin with the answer, the sign between the groups is true from left to right",
    (_, item, answer, equation, said, sign) => {
      const game = GameKantubidaxiaoPanel.Ins;
      const verdict = () => [PassTips.Ins.img.source, heard.at(-1)];
      start(game, { items: [item] });
      // The first of the trio is the model to compare with, so the answers begin at its second
      // group. For 3, 4 and 3, answer 1 is the last group.
      const groups = item.type === 3 ? game.trio.slice(1) : game.pair;
      const [right, wrong] = [groups[answer], groups[1 - answer]];
      touch(wrong!);
      expect(game.L_Blood.CurentBlood).toBe(2);
      expect(verdict()).toEqual(["nopass_png", "fail"]);
      // Touching the model is no answer: it must not cost a life, which the count of 2 further
      // down confirms.
      if (item.type === 3) touch(game.trio[0]!);
      touch(right!);
      expect(verdict()).toEqual(["pass_png", "buling"]);
      // Once the question is answered, a wrong tap must cost nothing more.
      touch(wrong!);
      expect(game.L_Blood.CurentBlood).toBe(2);
      clock.advance(6000);
      expect(game.tips.text).toBe(equation);
      expect(game.fuhao.source).toBe(`${sign}_2_png`);
      // Characters 0 and 4 of "3 > 2" are its numbers, which holds only while both have one digit.
      expect(heard.join()).toContain(`sound_${equation[0]},${said},sound_${equation[4]}`);
      expect(results).toEqual([Result.WON]);
    },
  );
});

test("who asks for the question before it comes hears it once, to its end", () => {
  const game = GameKantubidaxiaoPanel.Ins;
  const item = { id: "1", sound: "请选择多的_mp3", type: 1, l_data: 1, r_data_1: 2, r_data_2: 0 };
  start(game, { items: [{ ...item, l_imgs_1: apples(1), r_imgs_1: apples(2), r_imgs_2: [] }] });
  clock.advance(900);
  // The tap comes before the question is spoken by itself. The 3000 ms after it give a second
  // reading time to show up in `heard`.
  touch(game.btn_Sound, 3000);
  expect(heard).toEqual(["请选择多的"]);
});

test("who leaves after the last right answer has won", () => {
  const game = GamePanduanzuoyouPanel.Ins;
  start(game, { items: [{ id: "3" }] });
  // Id 3 stands for the third place, index 2. The game is closed with no time passing, so the win
  // has to count already.
  touch(game.answers[2]!);
  game.clickClose();
  expect(results).toEqual([Result.WON]);
});

test("an answer before the prompt keeps it from being spoken", () => {
  const game = GameKantuxuanfuhaoPanel.Ins;
  const item: PictureSignItem = {
    id: "1",
    type: 1,
    l_data: 2,
    r_data: 1,
    l_imgs: apples(2),
    r_imgs: apples(1),
  };
  start(game, { items: [item, item] });
  // Nine seconds are long enough for the prompt to be heard if the answer hadn't kept it back.
  touch(game.signs[0]!, 9000);
  expect(heard).not.toContain("请选择正确的运算符号");
  expect(heard.slice(-4)).toEqual(["sound_2", "dayu", "sound_1", "buling"]);
});

test("a single thing fills its group, and is larger than each of three", () => {
  const game = GameKantuxuanfuhaoPanel.Ins;
  start(game, { items: [{ id: "1", type: 1, l_data: 3, r_data: 1, l_imgs: apples(3), r_imgs: apples(1) }] });
  const [three, one] = [game.leftGroup, game.rightGroup].map((group) => group.children[0]!.getBounds().width);
  // `PictureGroup` gives one picture a side of 200 and each of three a side of 110. Comparing the
  // ratio leaves out any scale that both groups share.
  expect(one! / three!).toBeCloseTo(200 / 110);
});

describe("joining numbers and things", () => {
  const game = () => GameShuzidaojulianxianPanel.Ins;
  const items = [1, 2, 3, 4, 5].map(
    (n): NumberLinkItem => ({
      id: String(n),
      sound: `sound_${n}_mp3`,
      type: 0,
      img: `number_${n}_1_png`,
      imgs: apples(n),
    }),
  );

  test("another card of the same row takes the place of the first", () => {
    start(game(), { items });
    const [one, other] = game().upper;
    touch(one!);
    touch(other!);
    expect([one!.status, other!.status]).toEqual(["free", "chosen"]);
    expect(game().lines.children).toHaveLength(0);
    // The rows are shuffled, so the expected sound is taken from the card's own `pair` and not
    // from its position.
    expect(heard).toContain(`sound_${other!.pair}`);
    clock.advance(500);
  });

  test("a wrong pair loses its frames at once, and one life, however wildly the child taps meanwhile", () => {
    start(game(), { items });
    const { upper, lower, lines, L_Blood } = game();
    touch(upper[0]!);
    touch(lower.find(({ pair }) => pair !== upper[0]!.pair)!);
    expect(lines.children).toHaveLength(1);
    // No time has passed since the second tap: the frames must go with the mistake itself, while
    // its line is still there.
    expect([...upper, ...lower].some(({ surfaces }) => surfaces.chosen.visible)).toBe(false);
    // These taps, 30 ms apart, fall in the time in which the wrong line is still shown.
    for (const card of [...upper, ...lower]) touch(card, 30);
    clock.advance(600);
    expect(L_Blood.CurentBlood).toBe(2);
    expect(lines.children).toHaveLength(0);
    // The last taps may leave one card chosen, but two would mean that a pair was taken up during
    // the mistake.
    expect([...upper, ...lower].filter(({ status }) => status !== "free").length).toBeLessThan(2);
  });

  test.each([
    ["costs nothing", [0, 1, 2, 3, 4], 3],
    ["costs a heart for one mistake, and none for what follows", [1, 1, 2, 3, 4, 0], 2],
  ])("a child that touches a card every half second and %s", (_, partners, hearts) => {
    start(game(), { items });
    const { upper, lower, L_Blood } = game();
    // Each entry tells whose partner the next upper card is joined to. In the second case card 0
    // first goes to the partner of card 1, which is wrong; cards 1 to 4 then find their own, and
    // the sixth entry comes back to card 0, as 5 % 5 = 0.
    const pairs = partners.map((partner, i) => [upper[i % 5]!, upper[partner]!.pair] as const);
    for (const [card, pair] of pairs) {
      touch(card, 500);
      touch(lower.find((one) => one.pair === pair)!, 500);
    }
    // Leaves room for the 1000 ms that the panel passes to `winAfter`.
    clock.advance(1600);
    expect([L_Blood.CurentBlood, results]).toEqual([hearts, [Result.WON]]);
  });

  test("the lines leave with the game, and the next one starts with nothing chosen", () => {
    start(game(), { items });
    const { upper, lower, lines } = game();
    touch(upper[0]!);
    touch(lower.find(({ pair }) => pair === upper[0]!.pair)!, 500);
    expect(lines.children).toHaveLength(1);
    game().close();
    expect(lines.children).toHaveLength(0);
    start(game(), { items });
    // These cards were read before the restart, and are still the ones in play because the panel
    // is reused.
    expect(upper.every(({ status }) => status === "free")).toBe(true);
  });
});

test("a clock shows the hour with its short hand, and the bar grows as soon as a right line is drawn", () => {
  const game = GameClocklianxianPanel.Ins;
  // An entry holds the angles of the short and the long hand and the time to join it to: 3 o'clock
  // is 90, 0 and "3:00".
  const choose = [3, 6, 9, 12].map((hour): [number, number, string] => [hour * 30, 0, `${hour}:00`]);
  start(game, { items: [{ choose }] });
  for (const { content, pair } of game.upper) {
    // The hands are told apart by their height. The short one turns 30 degrees an hour, so 90 / 30
    // = 3.
    const [short, long] = [content.shizhen, content.fenzhen].toSorted((a, b) => a.height - b.height);
    expect([`${Math.round(short!.angle / 30)}:00`, long!.angle]).toEqual([pair, 0]);
  }
  const [card] = game.upper;
  touch(card!);
  touch(game.lower.find(({ pair }) => pair === card!.pair)!);
  expect(game.L_Progress.visible).toBe(true);
});

test.each([
  ["up", 0, [3, 4, 5, 6, 7]],
  ["down", 1, [9, 8, 7, 6, 5]],
  ["down when the record doesn't say", undefined, [9, 8, 7, 6, 5]],
])("five numbers are joined in order: %s", (_, order, numbers) => {
  const game = GameShunxulianxianPanel.Ins;
  start(game, { items: [5, 3, 9, 4, 7, 6, 8], order });
  const key = (number: number) => game.keys.find(({ value }) => value === number)!;
  clock.advance(1200);
  // Beginning with the second number is a mistake and costs one life, yet the row can still be
  // finished from its first number.
  touch(key(numbers[1]!));
  expect(game.L_Blood.CurentBlood).toBe(2);
  for (const number of numbers) touch(key(number), 250);
  // Five numbers in a row are joined by four lines.
  expect(game.lines.children).toHaveLength(4);
  clock.advance(2000);
  expect(results).toEqual([Result.WON]);
});

test("who touches the first number at once still hears the task", () => {
  const game = GameShunxulianxianPanel.Ins;
  start(game, { items: [1, 2, 3], order: 0 });
  touch(game.keys.find(({ value }) => value === 1)!, 1100);
  expect(heard.at(-1)).toBe("请将数字按从小到大的顺序连起来");
});

describe("rising cards", () => {
  const ROUND = 3500;
  const items = [1, 2, 3, 4, 5].map(
    (n): SignCardItem => ({ id: String(n), img: "dayu_png", sound: `sound_${n}_mp3`, ifn: 0, type: 0 }),
  );
  const game = () => MathSelectPanel.Ins;
  // Looks the card up anew at each call, since the item asked for changes from round to round.
  const card = (right: boolean) => game().cards.find(({ Data }) => (Data!.id === game().item.id) === right)!;

  test("a round without a touch costs a life, and three of them the game", () => {
    start(game(), { items });
    clock.advance(ROUND + 100);
    expect(game().L_Blood.CurentBlood).toBe(2);
    // With the first wait this makes 10,600 ms, just past the end of the third round at 10,500.
    clock.advance(2 * ROUND);
    expect(results).toEqual([Result.LOST]);
    const said = heard.length;
    clock.advance(2 * ROUND);
    // A lost game must stay silent: two more rounds' time adds no voice.
    expect(heard).toHaveLength(said);
  });

  test("only the first touch of a round counts", () => {
    start(game(), { items });
    clock.advance(1500);
    // The wrong touch takes the one life. The right touch after it doesn't win that life back, and
    // the second wrong one takes no other.
    touch(card(false), 100);
    touch(card(true), 100);
    touch(card(false), ROUND);
    expect(game().L_Blood.CurentBlood).toBe(2);
  });
});
