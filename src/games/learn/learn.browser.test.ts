/*
 * Plays the learning games from outside: a record starts a panel, touches and a hand-moved clock
 * carry it on, and voices, results and messages to the phone are compared. The function that takes
 * messages for the phone is replaced before the app opens, so they land in an array that is
 * emptied before each test. Reading the voices empties their list as well, so a second reading
 * tells only what is new. Most steps are taken by going after the pointing hand, wherever the game
 * has put it.
 */
import { beforeAll, beforeEach, expect, test, vi } from "vitest";
import { MsgManager } from "#core/buses";
import { type GameBase, Result } from "#core/GameBase";
import { SoundManager } from "#core/SoundManager";
import { DBCenter } from "#course/DBCenter";
import type { GameRecord } from "#course/records";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { tap, tapAt } from "#test/finger";
import { results, start } from "#test/start";
import type { ItemCard } from "../shared/ItemCard";
import type { LearnGame } from "./LearnGame";
import { PinyinLearnPanel } from "./PinyinLearnPanel";
import { ReadPanel } from "./ReadPanel";
import { ShiziLearnPanel } from "./ShiziLearnPanel";
import { TonePanel } from "./TonePanel";
import { WriteHanziPanel } from "./WriteHanziPanel";
import { ZimuLearnPanel } from "./ZimuLearnPanel";

const sent: string[] = [];

/** What was said, without the sounds of touches and of praise. */
const voices = () => heard.splice(0).filter((name) => !["click", "buling"].includes(name));

function startIn<Game extends GameBase>(course: string, game: Game, record: Partial<GameRecord>): Game {
  DBCenter.enter(course);
  return start(game, record);
}

/**
 * Waits in steps of 100 ms until the hand is visible, rests 300 ms and taps where it points. The
 * wait gives up after 12 seconds, so a hand that stays away makes an expectation fail instead of
 * hanging the run.
 */
function follow({ GP_Finger }: LearnGame<object>, touches: number): void {
  for (let i = 0; i < touches; i++) {
    for (let ms = 0; !GP_Finger.visible && ms < 12_000; ms += 100) clock.advance(100);
    clock.advance(300);
    tap(GP_Finger);
  }
}

beforeAll(async () => {
  // Set before the app opens, so that messages sent during the opening are caught too.
  window.sendToNative = (message) => sent.push(message);
  await openApp();
});
// Empties the array in place, because the handler keeps pushing to this same one.
beforeEach(() => void sent.splice(0));

const apple = { id: "a", letter1: "A-b_png", letter2: "a_1_png", diban: "diban1_png", type: 1 };
/**
 * Each row splits at its space: "ant 蚂蚁" gives the word ant and the text 蚂蚁, and the rest comes
 * from apple.
 */
const cards = ["apple 苹果", "ant 蚂蚁"].map((row) => {
  const [word, text] = row.split(" ");
  return { ...apple, word, text };
});

test("a letter's cards are learned part by part, and won a second after the last", () => {
  const panel = startIn("zm", ZimuLearnPanel.Ins, { items: cards });
  // Two cards of five steps make ten voices; one of the eleven touches adds nothing to the list.
  follow(panel, 11);
  expect(voices()).toEqual(["a", "a", "apple", "苹果", "apple", "a", "a", "ant", "蚂蚁", "ant"]);
  // The win has to fall between 1800 and 2000 ms after the last touch.
  clock.advance(1800);
  expect(results).toEqual([]);
  clock.advance(200);
  expect(results).toEqual([Result.WON]);
});

test("who listens to a letter again in the middle of a step takes that step again", () => {
  const panel = startIn("zm", ZimuLearnPanel.Ins, { items: cards });
  follow(panel, 3);
  // The word of the third step has only begun when the letter is touched.
  clock.advance(100);
  tap(panel.letter1);
  clock.advance(3000);
  expect(voices()).toEqual(["a", "a", "apple", "a"]);
  follow(panel, 2);
  // The word apple comes again before 苹果, so the broken third step was repeated and not skipped.
  expect(voices()).toEqual(["apple", "苹果"]);
});

const tian = { zi: "天", py: "tiān", type: 1, tu: "天空", ci1: "天空", ci2: "" };

test("a character's strokes are shown for ten seconds, whether the phone can show them or not", () => {
  const panel = startIn("sz", ShiziLearnPanel.Ins, { items: [tian] });
  expect(sent).toContain("bihuaWebView|天|0");
  follow(panel, 3);
  // The message that ends in 1 is not yet sent at the moment of the third touch.
  expect(sent).not.toContain("bihuaWebView|天|1");
  clock.advance(5000);
  // Who touches the pencil again waits no longer, and the character can be heard meanwhile.
  for (const part of [panel.pencil, panel.GP_HZ]) tap(part);
  // Together with the 5000 above this makes 9900 ms, so the hand must still be away; 700 more
  // carry it past ten seconds.
  clock.advance(4900);
  // One message, although the pencil was touched a second time.
  expect(sent.filter((message) => message === "bihuaWebView|天|1")).toHaveLength(1);
  expect(panel.GP_Finger.visible).toBe(false);
  clock.advance(700);
  expect(panel.GP_Finger.visible).toBe(true);
  // The strokes aren't shown again.
  tap(panel.pencil);
  follow(panel, 1);
  expect(voices()).toEqual(["天", "sz_天_desc", "天", "字笔画顺序", "天", "天空"]);
  clock.advance(2500);
  expect(results).toEqual([Result.WON]);
  expect(sent.at(-1)).toBe("destroyBihuaWebView|天");
});

test("the phone is asked for no strokes once the game is closed", () => {
  const panel = startIn("sz", ShiziLearnPanel.Ins, { items: [tian] });
  follow(panel, 3);
  panel.clickClose();
  // Two seconds more, so that a request which was only put off would still show up.
  clock.advance(2000);
  expect(sent.filter((message) => !message.startsWith("screen"))).toEqual([
    "bihuaWebView|天|0",
    "destroyBihuaWebView|天",
  ]);
});

test.each([
  ["a", ["a", "a_desc", "a", "a2", "a3", "a4", "a", "a_desc", "a", "a2", "a3", "a4"]],
  ["b", ["b", "b_desc", "b", "b_desc", "b"]],
])("%s is won when all its voices have been heard", (id, names) => {
  const panel = startIn("py", PinyinLearnPanel.Ins, { items: [{ id, type: 2, qp: id, text: "啊" }] });
  // Out of turn it only plays.
  tap(panel.btn_Play);
  // Lets the voices of the early touch run out before the list is emptied, so they aren't taken
  // for the game's own.
  clock.advance(5000);
  heard.length = 0;
  // The five voices of b need three touches, and the twelve of a need seven.
  follow(panel, names.length === 5 ? 3 : 7);
  clock.advance(5000);
  expect(voices()).toEqual(names.map((name) => `sound_${name}`));
  expect(results).toEqual([Result.WON]);
});

test("a letter and its tones let one another finish, and only the picture silences them", () => {
  const panel = startIn("py", PinyinLearnPanel.Ins, { items: [{ id: "a", type: 2, qp: "ā", text: "啊" }] });
  const { letter, tones, GP_Anim } = panel.board;
  /** Touches them in quick succession, and waits for the hand. */
  const touch = (...parts: View[]) => {
    // The touches are 200 ms apart, so one lands while the voice of the one before may still be
    // going.
    for (const part of parts) {
      tap(part);
      clock.advance(200);
    }
    clock.advance(700);
  };
  const isPointedAt = (view: View) => view.holds(panel.GP_Finger, panel.GP_Finger.parent!);
  touch(letter, GP_Anim);
  // The picture cut the letter's voice short, so that step isn't done and the hand stays with the
  // letter.
  expect(isPointedAt(letter)).toBe(true);
  touch(letter, letter, tones[1]!);
  // Two touches on the letter and one on a tone let its voice finish, so the hand has moved on.
  expect(isPointedAt(GP_Anim)).toBe(true);
  expect(voices()).toEqual(["sound_a", "sound_a_desc", "sound_a", "sound_a2"]);
  // Its card in the strip says all, and begins anew.
  tap(panel.GP_List.children[0] as View);
  clock.advance(3000);
  expect(isPointedAt(letter)).toBe(true);
  follow(panel, 7);
  clock.advance(1500);
  // A tone touched after the last step doesn't keep the win away.
  tap(tones[0]!);
  clock.advance(1000);
  expect(results).toEqual([Result.WON]);
});

const letter = { id: "a", img: "A-b_png", sound: "a_mp3", type: 0 };

test("the phone is asked for the microphone once, though the screen is made anew", () => {
  // Has to run before the tests that open ReadPanel: the request goes out once, and the array is
  // emptied before each test, so a later place would find nothing.
  for (let i = 0; i < 2; i++) new ReadPanel().destroy();
  expect(sent).toEqual(["getPermission|0"]);
});

test("the phone stops recording when the game is left, and plays nothing back", () => {
  const panel = startIn("zm", ReadPanel.Ins, { items: [letter] });
  clock.advance(1000);
  tap(panel.Img_Start);
  clock.advance(500);
  panel.clickClose();
  clock.advance(5000);
  // Exactly two messages in the five seconds after leaving; a third would mean that something is
  // played back.
  expect(sent.filter((message) => message.startsWith("record"))).toEqual(["record|1|1", "record|2|1"]);
});

test("the word of the last card read is heard before the stars", () => {
  const panel = startIn("zm", ReadPanel.Ins, { items: [letter] });
  tap(panel.Img_Start);
  clock.advance(4000);
  tap(panel.Img_Next);
  tap(panel.GP_Content.children[0] as View);
  // The result comes between 350 and 450 ms after the touch, which leaves room for the word.
  clock.advance(350);
  expect(results).toEqual([]);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
});

/** All has been read aloud, and the first card is to be found. */
function startQuiz() {
  const items = ["a", "b", "c"].map((id) => ({ ...letter, id }));
  const panel = startIn("zm", ReadPanel.Ins, { items });
  // Each round reads one card: start, four seconds, next. The loop ends when the core turns to the
  // quiz.
  while (!panel.core.isQuiz) {
    tap(panel.Img_Start);
    clock.advance(4000);
    tap(panel.Img_Next);
  }
  const cards = panel.GP_Content.children as ItemCard[];
  return { panel, card: cards.find(({ Data }) => panel.core.isRight(Data!))! };
}

test("a slow double tap on the right card doesn't answer the next question", () => {
  const { panel, card } = startQuiz();
  tap(card);
  // Read after the right touch, so this is already the next question's target.
  const { target } = panel.core;
  // Three cards, touched at 250, 500 and 750 ms, include the new right one, yet nothing may be
  // judged.
  for (const card of panel.GP_Content.children) {
    clock.advance(250);
    tap(card as View);
  }
  expect([panel.L_Blood.CurentBlood, panel.core.target]).toEqual([3, target]);
  clock.advance(100);
  // At 850 ms touches count again, and going through all cards is sure to meet the target.
  for (const card of panel.GP_Content.children) tap(card as View);
  expect(panel.core.target).not.toBe(target);
});

test("going on tapping the right card doesn't answer the next question", () => {
  const { panel, card } = startQuiz();
  // The point is kept rather than the card, as the child goes on tapping the same place.
  const { x, y } = card.middleIn(stage.root);
  tapAt(x, y);
  const { target } = panel.core;
  // Touches fall at 450, 900 and 1350 ms. The last two come later than the 850 ms that were enough
  // above, so going on tapping must prolong the pause.
  for (let i = 0; i < 3; i++) {
    clock.advance(450);
    tapAt(x, y);
  }
  expect([panel.L_Blood.CurentBlood, panel.core.target]).toEqual([3, target]);
});

test.each([
  ["only watches", Infinity, Result.LOST],
  ["jumps every two seconds", 2000, Result.WON],
  ["jumps every three seconds", 3000, Result.WON],
  ["jumps all the time", 100, Result.WON],
])("a ride over the tones, by a child who %s", (_, every, result) => {
  const stopped = vi.spyOn(SoundManager, "stopEffect");
  const panel = startIn("py", TonePanel.Ins, {
    items: [letter],
    speed: 0.5,
    tones: [1, 2, 3, 4, 1, 2, 3, 4],
  });
  clock.advance(1000);
  // Forgets the stops made while the game was starting; only those during the ride matter.
  stopped.mockClear();
  for (let ms = 100; ms < 45_000 && results.length === 0; ms += 100) {
    // For the child who only watches, ms % Infinity is ms itself and never 0, so no tap is made.
    if (ms % every === 0) tap(panel.Rt_bg);
    clock.advance(100);
  }
  expect(results).toEqual([result]);
  const syllables = voices().filter((name) => name.startsWith("sound_"));
  expect(new Set(syllables)).toEqual(new Set(["sound_a", "sound_a2", "sound_a3", "sound_a4"]));
  // Every ten points stand for one syllable said: a score of 80 needs eight.
  expect(syllables).toHaveLength(panel.L_Score.CurentScore / 10);
  expect(stopped).not.toHaveBeenCalled();
  stopped.mockRestore();
});

test("each stroke is named, and the written character may be left or written again", () => {
  const panel = startIn("sz", WriteHanziPanel.Ins, { items: [{ zi: "大" }] });
  clock.advance(1500);
  expect(voices()).toEqual(["请按笔画顺序将", "大", "字写出来"]);
  for (const stroke of ["横", "撇", "撇", "捺"]) {
    MsgManager.emit("updateWriteBishun", stroke);
    clock.advance(500);
  }
  MsgManager.emit("updateWriteRes");
  // Covers both delays after the last stroke: the character is said at 1000 ms and the buttons
  // appear at 1500.
  clock.advance(1600);
  expect(voices()).toEqual(["横_write", "撇_write", "撇_write", "捺_write", "大"]);
  tap(panel.writeAgainBtn);
  tap(panel.Img_Next);
  // The win is due 1000 ms after going on: not yet at 900, there at 1100.
  clock.advance(900);
  expect(results).toEqual([]);
  clock.advance(200);
  expect(results).toEqual([Result.WON]);
  // The character is sent once at the start and once for writing again, while the closing message
  // names 天 whatever was written.
  expect(sent.filter((message) => message.includes("WebView"))).toEqual([
    "writeWebView|大",
    "writeWebView|大",
    "destroyWriteWebView|天",
  ]);
});

test("a child who writes at once still hears the whole instruction", () => {
  startIn("sz", WriteHanziPanel.Ins, { items: [{ zi: "大" }] });
  // At 100 ms the first part of the instruction is still being said, so the stroke's name sounds
  // along with it and the rest follows.
  clock.advance(100);
  MsgManager.emit("updateWriteBishun", "横");
  clock.advance(1500);
  expect(voices()).toEqual(["请按笔画顺序将", "横_write", "大", "字写出来"]);
});

test("a character written twice doesn't open the way past the next one", () => {
  const panel = startIn("sz", WriteHanziPanel.Ins, { items: [{ zi: "大" }, { zi: "小" }] });
  MsgManager.emit("updateWriteRes");
  clock.advance(1600);
  tap(panel.writeAgainBtn);
  MsgManager.emit("updateWriteRes");
  // The second writing would show the buttons after 1500 ms. Going on after 500 ends that turn,
  // and the 2000 that follow would reveal a delay left running.
  clock.advance(500);
  tap(panel.Img_Next);
  clock.advance(2000);
  expect(panel.Img_Next.visible).toBe(false);
});
