/*
 * Plays the number games in the opened app: a test starts a game with its own items, moves the
 * clock by hand, taps, and then looks at the voices, the lives, the pictures or the result. The
 * games are shared instances, taken from their classes by Ins. The voices gather in one list that
 * said() empties, so an earlier call decides what a later one still finds. The waits matter as
 * much as the taps, since a tap that comes too early is ignored in several games.
 */
import { beforeAll, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { heard, openApp } from "#test/app";
import { tap } from "#test/finger";
import { looks } from "#test/rules/looks";
import { results, start } from "#test/start";
import type { Choice } from "./ChoiceGame";
import { GameChoicePanel } from "./GameChoicePanel";
import { GameClockPanel } from "./GameClockPanel";
import { GameCoushifaPanel } from "./GameCoushifaPanel";
import { GameFenDaojuPanel } from "./GameFenDaojuPanel";
import { GameFenHePanel } from "./GameFenHePanel";
import { GameGeshiweiDaojuPanel } from "./GameGeshiweiDaojuPanel";
import { GameHeDaojuPanel } from "./GameHeDaojuPanel";
import { GameJiafaDaojuPanel } from "./GameJiafaDaojuPanel";
import { GameJiajianfaPanel } from "./GameJiajianfaPanel";
import { GameJianfaDaojuPanel } from "./GameJianfaDaojuPanel";
import { GameLianhunDaojuPanel } from "./GameLianhunDaojuPanel";
import { GameLianjiaDaojuPanel } from "./GameLianjiaDaojuPanel";
import { GameLianjiajianfaPanel } from "./GameLianjiajianfaPanel";
import { GameNumberdonghuaPanel } from "./GameNumberdonghuaPanel";
import { GamePingshifaPanel } from "./GamePingshifaPanel";
import { GamePoshifaPanel } from "./GamePoshifaPanel";
import { GameXuandijiPanel } from "./GameXuandijiPanel";
import { GameYuanjiaoPanel } from "./GameYuanjiaoPanel";
import type { PropScene } from "./PropScene";

// The tables below are built before this has run, so they hold the classes, and Ins is read inside
// the tests.
beforeAll(() => openApp());

/**
 * Finds the choice by its value, so its place among the others doesn't matter. The value has to be
 * among the choices, as the exclamation mark quiets the type check and nothing more.
 */
const answer = (choose: Choice[], value: number | string) => tap(choose.find((one) => one.value === value)!);

/** The voices since the last time, without the sounds around them. */
const said = () =>
  heard
    .splice(0)
    .filter((name) => !/^(buling|fail|click|spring_.*)$/.test(name))
    .join(" ");

const img = "apple_png";

// The voices are written without their prefix, which is put before the numbers when they are
// compared: "3 jia 2" becomes "sound_3 jia sound_2".
test.each([
  [GameJiafaDaojuPanel, { img, left: 3, right: 2, total: 5, choose: [4, 5] }, 5, "3 jia 2 dengyu 5"],
  [
    GameJianfaDaojuPanel,
    { img, total: 5, left: 5, right: 3, answer: 2, choose: [2, 3] },
    2,
    "5 jian 3 dengyu 2",
  ],
  [GameFenDaojuPanel, { img, total: 5, left: 2, answer: 3, choose: [3, 4] }, 3, "5 fencheng 2 he 3"],
  [GameHeDaojuPanel, { img, left: 2, right: 2, total: 4, choose: [3, 4] }, 4, "2 he 2 hecheng 4"],
  [GameJiajianfaPanel, { type: 0, left: 9, right: 4, answer: 5, choose: [4, 5, 6] }, 5, "9 jian 4 dengyu 5"],
  [
    GameLianjiajianfaPanel,
    { number1: 3, yunsuanfu1: "+", number2: 4, yunsuanfu2: "-", number3: 2, answer: 5, choose: [4, 5, 6] },
    5,
    "3 jia 4 jian 2 dengyu 5",
  ],
])("a right answer is read out, and counts once: %o", ({ Ins: game }, item, right, voices) => {
  // The item comes twice, so that a question is still left after the first right answer. What is
  // said in the first 1100 ms is thrown away.
  start(game, { items: [item, item] });
  clock.advance(1100);
  said();
  answer(game.choose, right);
  for (const option of [...game.choose, ...game.choose]) {
    clock.advance(100);
    tap(option);
  }
  // By now each option, wrong ones included, has been tapped twice, over 400 ms for two choices or
  // 600 ms for three. Three lives at the end show that no such tap was taken as a mistake.
  clock.advance(4000);
  expect(said()).toBe(voices.replace(/\d+/g, "sound_$&"));
  expect(game.L_Blood.CurentBlood).toBe(3);
  expect(game.L_Progress.visible).toBe(true);
});

// The missing part is 0 in the item and stands in its answer: the right one for type 0, where 5 is
// 2 and 3, and the left one for type 1, where 7 is 3 and 4.
test.each([
  ["splits", { type: 0, total: 5, left: 2, right: 0, answer: 3 }, "5 fencheng 2 he ji", "5 fencheng 2 he 3"],
  [
    "is put together",
    { type: 1, total: 7, left: 0, right: 4, answer: 3 },
    "ji he 4 hecheng 7",
    "3 he 4 hecheng 7",
  ],
])("a bond that %s asks for its missing part", (_, item, question, solved) => {
  // Here "ji", the voice for the gap, takes the prefix as well. The question is fetched before the
  // answer is given, so the second call of said() finds just the solved bond.
  const game = GameFenHePanel.Ins;
  const voices = (text: string) => text.replace(/\d+|ji/g, "sound_$&");
  start(game, { items: [{ ...item, choose: [2, 3, 4] }] });
  clock.advance(3500);
  expect(said()).toBe(voices(question));
  answer(game.choose, 3);
  clock.advance(4000);
  expect(said()).toBe(voices(solved));
});

// One digit stands for one picture, 1 if it can be seen. Of 4 things the last 2 are taken away, so
// "1111" turns to "1100" and back a second later.
test("what is taken away goes and comes until the next question", () => {
  const game = GameJianfaDaojuPanel.Ins;
  const shown = () => game.shangGroup.pictures.map(({ visible }) => Number(visible)).join("");
  start(game, { items: [{ img, total: 4, left: 4, right: 2, answer: 2, choose: [2, 3] }] });
  expect(shown()).toBe("1111");
  clock.advance(1010);
  expect(shown()).toBe("1100");
  clock.advance(1000);
  expect(shown()).toBe("1111");
});

// 1 - 1 leaves nothing to draw, so the choice 0 has to show the numeral, under the name that
// symbolPicture(0) gives. The choice 1 must not have it.
test("an answer without things shows a 0, and no other does", () => {
  const game = GameJianfaDaojuPanel.Ins;
  start(game, { items: [{ img, total: 1, left: 1, right: 1, answer: 0, choose: [0, 1] }] });
  clock.advance(1000);
  const shown = (value: number) => looks(game.choose.find((one) => one.value === value)!).join();
  expect([0, 1].map((value) => shown(value).includes("number_0_2_png"))).toEqual([true, false]);
});

/**
 * The results are what is left after the first sign and after the second, and are taken as given,
 * not worked out. They must differ from 1 and 0, which serve as the wrong choices.
 */
const chain = (
  number1: number,
  sign1: string,
  number2: number,
  sign2: string,
  number3: number,
  results: [number, number],
) => ({
  ...{ number1, yunsuanfu1: sign1, number2, yunsuanfu2: sign2, number3 },
  ...{
    step1Answer: results[0],
    answer: results[1],
    choose1: [results[0], 1, 0],
    choose2: [results[1], 1, 0],
  },
  daoju: { img, bg: "dsbg01_png", part1ScaleX: 1, part2ScaleX: 1, part3ScaleX: -1 },
});
/**
 * For 8 + 5 the three results are 2, which fills 8 up to 10, then 3, which remains of the 5, and
 * 13. The last one is also the answer of the whole sum.
 */
const acrossTen = (number1: number, number2: number, ...results: [number, number, number]) => ({
  ...{ number1, number2, step1Answer: results[0], step2Answer: results[1], answer: results[2] },
  ...{ choose1: [results[0], 20, 0], choose2: [results[1], 20, 0], choose3: [results[2], 20, 0] },
});

// The last two rows subtract in different ways. 13 - 8 takes 8 from the ten and adds the 3 back: 2
// + 3 = 5. 13 - 5 first takes 3 to reach 10, then the other 2, which gives 8.
test.each([
  [
    GameLianjiaDaojuPanel,
    chain(2, "+", 3, "+", 4, [5, 9]),
    [5, 9],
    ["2 + 3 = ?", "5 + 4 = ?", "2 + 3 + 4 = 9"],
  ],
  [
    GameLianhunDaojuPanel,
    chain(6, "-", 2, "+", 3, [4, 7]),
    [4, 7],
    ["6 - 2 = ?", "4 + 3 = ?", "6 - 2 + 3 = 7"],
  ],
  [
    GameCoushifaPanel,
    acrossTen(8, 5, 2, 3, 13),
    [2, 3, 13],
    ["8 + ? = 10", "2 + ? = 5", "10 + 3 = ?", "8 + 5 = 13"],
  ],
  [
    GamePoshifaPanel,
    acrossTen(13, 8, 3, 2, 5),
    [3, 2, 5],
    ["13 - 10 = ?", "10 - 8 = ?", "3 + 2 = ?", "13 - 8 = 5"],
  ],
  [
    GamePingshifaPanel,
    acrossTen(13, 5, 2, 10, 8),
    [2, 10, 8],
    ["5 - 3 = ?", "13 - 3 = ?", "10 - 2 = ?", "13 - 5 = 8"],
  ],
])("%o is worked out on the blackboard", ({ Ins: game }, item, answers, written) => {
  // Gathers the question of each step before it is answered. The whole sum, which follows the last
  // answer, is read separately at the end, so there is one line more than there are answers.
  const board: string[] = [];
  start(game, { items: [item] });
  tap(game.startGroup);
  for (const right of answers) {
    clock.advance(1000);
    board.push(game.tips.text);
    // Nothing can be chosen before the question has been read out.
    for (const option of game.choose) tap(option);
    // The early taps included wrong choices, so the three lives at the end show that they were
    // ignored. After this wait the answer has to count.
    clock.advance(4500);
    answer(game.choose, right);
  }
  // The finished sum is read from the board at this point, before the long wait that takes the
  // game to its end.
  clock.advance(600);
  expect([...board, game.tips.text]).toEqual(written);
  clock.advance(9000);
  expect(game.L_Blood.CurentBlood).toBe(3);
  expect(results).toEqual([Result.WON]);
});

// The counts are listed by scene, then by mat. For 8 - 5 + 2 the first scene has one mat with 8
// things, and the second has the 3 that remain beside the 2 that are added.
test.each([
  [GameLianjiaDaojuPanel, chain(9, "-", 3, "-", 3, [6, 3]), [[9]]],
  [GameLianjiaDaojuPanel, chain(3, "+", 4, "+", 2, [7, 9]), [[3, 4, 2]]],
  [GameLianhunDaojuPanel, chain(8, "-", 5, "+", 2, [3, 5]), [[8], [3, 2]]],
])(
  "%o: what lies on one mat is a number of the sum, and none stands above a numeral",
  ({ Ins: game }, item, counts) => {
    start(game, { items: [item] });
    const thingsOf = ({ groups }: PropScene) => groups.flatMap(({ pictures }) => pictures);
    const onMats = (scene: PropScene) =>
      scene.mats.map((mat) => thingsOf(scene).filter((one) => mat.holds(one.middleIn(scene), scene)).length);
    // A thing belongs to the mat that holds its middle. The check after this one uses the stage's
    // coordinates instead, because the numerals lie outside the scenes.
    expect(game.scenes.map(onMats)).toEqual(counts);
    for (const thing of game.scenes.flatMap(thingsOf))
      expect(thing.boxIn(stage.root).right).toBeLessThan(game.chain[0]!.boxIn(stage.root).left);
  },
);

// 3 is wrong for both questions and 2 is right for the second. Had the taps after 150 ms counted,
// a life would be gone or the game won already.
test("a double tap on the right number doesn't answer the next question", () => {
  const game = GameChoicePanel.Ins;
  const count = (n: number) => ({
    id: String(n),
    sound: "",
    imgs: Array(n).fill(img),
    ind: [1, 2, 3],
    type: 2,
  });
  // The children are read again for each answer, so that buttons made for a new question are found
  // too.
  const keys = () => game.PL_Item.children as unknown as Choice[];
  start(game, { items: [count(1), count(2)] });
  answer(keys(), 1);
  clock.advance(150);
  for (const value of [3, 2]) answer(keys(), value);
  clock.advance(700);
  expect([game.L_Blood.CurentBlood, results]).toEqual([3, []]);
  answer(keys(), 2);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
});

// The number is 23. Its tens digit 2 is tapped first and costs a life, as the ones are due; the
// same 2 is right once the 3 has been written down.
test("the ones are asked for before the tens", () => {
  const game = GameGeshiweiDaojuPanel.Ins;
  start(game, { items: [{ kunGun: 2, danGun: 3, choose1: [2, 3, 4], choose2: [1, 2, 3] }] });
  expect(game.xiaGroup.visible).toBe(false);
  clock.advance(1500);
  answer(game.choose, 2);
  answer(game.choose, 3);
  clock.advance(2600);
  expect(game.geweiNumber.text).toBe("3");
  answer(game.choose, 2);
  expect(game.L_Blood.CurentBlood).toBe(2);
  clock.advance(2000);
  expect(results).toEqual([Result.WON]);
});

// The item is the place that is asked for. Counted from the right, number 2 is the fourth picture,
// which indexOf finds in "54321".
test.each([
  ["left", 0, "12345"],
  ["right", 1, "54321"],
])("places are counted from the %s", (side, order, numbers) => {
  // The first picture is number 1 or 5, wrong in both orders. It is tapped before the question is
  // said, and must not cost a life.
  const game = GameXuandijiPanel.Ins;
  start(game, { items: [2], order });
  expect(game.numbers.map(({ text }) => text).join("")).toBe(numbers);
  tap(game.pictures[0]!);
  clock.advance(3400);
  expect(said()).toBe(`请选择从${side === "left" ? "左" : "右"}数第2个`);
  tap(game.pictures[numbers.indexOf("2")]!);
  expect(game.L_Blood.CurentBlood).toBe(3);
  clock.advance(1100);
  expect(results).toEqual([Result.WON]);
});

// At the second check 500 ms have passed since the first tap but 300 since the second, so
// listening starts over when it is broken off.
test("a number is left when the child has listened to it to its end", () => {
  const game = GameNumberdonghuaPanel.Ins;
  start(game, { items: [1, 2].map((number) => ({ number, sound: `number${number}desc_mp3` })) });
  clock.advance(9000);
  expect(said()).toBe("number1desc");
  expect(game.Img_Next.visible).toBe(false);
  tap(game.Img_Sound);
  clock.advance(200);
  tap(game.Img_Sound);
  clock.advance(300);
  expect(game.Img_Next.visible).toBe(false);
  clock.advance(200);
  // What the child breaks off to go on doesn't count for the next number.
  tap(game.Img_Sound);
  // This third listening is cut short after 200 ms. The second number therefore stays until it has
  // been heard after a tap of its own.
  clock.advance(200);
  tap(game.Img_Next);
  clock.advance(9000);
  expect([game.item.number, results]).toEqual([2, []]);
  tap(game.GP_Finger);
  clock.advance(1500);
  expect(results).toEqual([Result.WON]);
});

// Nothing is tapped, so the loss comes from the time alone: with 5 in the record it is up by 6000
// ms.
test("the lesson on the clock's hands is lost when the time that its record gives is up", () => {
  const game = GameClockPanel.Ins;
  start(game, { time: 5 });
  clock.advance(6000);
  expect(results).toEqual([Result.LOST]);
});

// One item serves all four games. The two that put things together ask for the total, 4, and the
// two that take apart ask for 2, so the other choice is the one that the board must cover.
test.each([GameJiafaDaojuPanel, GameJianfaDaojuPanel, GameFenDaojuPanel, GameHeDaojuPanel])(
  "the board takes the place of the wrong group of things: %o",
  ({ Ins: game }) => {
    start(game, { items: [{ img, total: 4, left: 2, right: 2, answer: 2, choose: [2, 4] }] });
    clock.advance(1000);
    const value = game === GameJiafaDaojuPanel.Ins || game === GameHeDaojuPanel.Ins ? 4 : 2;
    answer(game.choose, value);
    clock.advance(1500);
    const hidden = game.choose.filter((one) => game.heibanGroup.holds(one.middleIn(stage.root), stage.root));
    expect(hidden.map((one) => one.value)).toEqual([value === 4 ? 2 : 4]);
  },
);

test("the equals sign stands as close to a single coin as to a full purse", () => {
  const game = GameYuanjiaoPanel.Ins;
  const [few, many] = [
    [1, 0],
    [4, 8],
  ].map(([yuan = 0, jiao = 0]) => {
    // Ten jiao make a yuan, so the values are 10 and 48, and the other choice, 9, is wrong for
    // both.
    const value = 10 * yuan + jiao;
    start(game, { items: [{ id: "1", yuan, jiao, answer: value, choose: [value, 9] }] });
    return game.answer.boxIn(game).left - game.purse.content.boxIn(game).right;
  });
  // The gaps may differ by less than 0.005, however wide the coins in the purse are.
  expect(few).toBeCloseTo(many!);
});
