/*
 * Plays the practice games with simulated touches and a clock moved by hand, checking points,
 * lives, results and what was heard. The zm course is entered before each test, and a record
 * passed to start sets up the round. Much of it is about timing: when a touch begins to count, how
 * long it is ignored after an answer, and how soon the win follows. Such limits are tested from
 * both sides, with one check just before the moment and one just after.
 */
import { beforeAll, beforeEach, expect, test } from "vitest";
import { Result } from "#core/GameBase";
import { DBCenter } from "#course/DBCenter";
import type { WordItem } from "#course/records";
import { isRude } from "#course/rude";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { finger, tap } from "#test/finger";
import { results, start } from "#test/start";
import { OpenclosePanel } from "./OpenclosePanel";
import { PyPracticePanel } from "./PyPracticePanel";
import { SearchPanel } from "./SearchPanel";
import { SeekPanel } from "./SeekPanel";
import { SelectPanel } from "./SelectPanel";
import { SpellPanel } from "./SpellPanel";

beforeAll(() => openApp());
beforeEach(() => DBCenter.enter("zm"));

/**
 * The sound follows the id unless it is given, which lets two words sound alike: see with c_mp3 is
 * heard as c.
 */
const word = (id: string, sound = `${id}_mp3`): WordItem => ({ id, img: "", sound, type: 1 });

test("search: what sounds the same is right too, and each card counts once", () => {
  const search = SearchPanel.Ins;
  start(search, { items: [word("see", "c_mp3"), word("c"), word("a")] });
  const find = (id: string) => search.cards.find(({ visible, Data }) => visible && Data!.id === id)!;
  // Looked up before the first touch, while all three are visible, and used for the whole round.
  const cards = ["c", "see", "a"].map(find);
  for (const card of cards) {
    tap(card);
    // Neither what has been found nor the pause after it is judged.
    for (const other of cards) tap(other);
    clock.advance(1000);
    // A card found earlier is touched again after the pause, and this costs no life either.
    tap(cards[0]!);
  }
  expect(search.L_Blood.CurentBlood).toBe(3);
  expect(results).toEqual([Result.WON]);
});

test("search: what has been found is named again as long as nothing else is asked", () => {
  const search = SearchPanel.Ins;
  start(search, { items: [word("a"), word("b")] });
  tap(search.cards.find(({ visible, Data }) => visible && Data!.id === "a")!);
  clock.advance(500);
  tap(search.Img_Play);
  // Once when it was found and once for the button.
  expect(heard.filter((name) => name === "a")).toHaveLength(2);
});

test("doors: they are asked for when all have been shown, and one right touch decides", () => {
  const lables = ["apple", "bear", "cat"];
  const doors = OpenclosePanel.Ins;
  start(doors, {
    items: ["apple", "bear"].map((question) => ({ question, sound: question, lables, donghua: "men" })),
  });
  // Comparing the match with isRight lets one search serve both: true finds the door of the
  // answer, false another one.
  const touch = (isRight: boolean) =>
    tap(doors.cells.find(({ frontString }) => (frontString === doors.item.question) === isRight)!);

  // At 7400 ms even the right door is ignored; from 7500 a touch is judged, and the wrong one
  // takes a life.
  clock.advance(7400);
  touch(true);
  expect(heard).toEqual(["menOpen", "menOpen", "menOpen"]);
  clock.advance(100);
  touch(false);
  expect(doors.L_Blood.CurentBlood).toBe(2);

  const { item } = doors;
  // The first right touch decides, so neither the wrong one nor the right one after it changes
  // anything.
  touch(true);
  touch(false);
  touch(true);
  // The next question comes 3500 ms after the right touch.
  clock.advance(3400);
  expect(doors.item).toBe(item);
  clock.advance(100);
  expect(doors.item).not.toBe(item);

  clock.advance(7500);
  touch(true);
  // After the last question the result takes 4500 ms.
  clock.advance(4400);
  expect(results).toEqual([]);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
  // One life was lost in all, on the first question, which leaves two lives and two stars.
  expect([doors.player!.Blood, doors.player!.StarLevel]).toEqual([2, 2]);
});

test("rising cards: who leaves after the last right one has won", () => {
  const select = SelectPanel.Ins;
  start(select, { items: [word("a"), word("b")], interferenceItems: [word("c")] });
  // In the first round nothing is won yet; in the second the panel is closed right after the
  // touch, and the win must already stand.
  for (const result of [[], [Result.WON]]) {
    clock.advance(1500);
    // Read anew in each round, because the question has changed.
    const { item } = select;
    tap(select.cards.find(({ visible, Data }) => visible && Data!.id === item.id)!);
    if (result.length > 0) tap(select.btn_Close);
    expect(results).toEqual(result);
    clock.advance(2000);
  }
});

/** The card has moved on by the time the finger lifts. */
function hold(card: View): void {
  const { x, y } = card.middleIn(stage.root);
  finger("down", x, y);
  clock.advance(500);
  finger("up", x, y);
}

test.each([750, 2450])("rising cards: a finger that goes down %i ms into the question counts", (ms) => {
  const select = SelectPanel.Ins;
  start(select, { items: [word("a")], interferenceItems: [word("c")] });
  clock.advance(ms);
  hold(select.cards.find(({ visible, Data }) => visible && Data!.id === "a")!);
  clock.advance(4000);
  // Three lives left show that the held touch wasn't taken for a mistake.
  expect([results, select.player!.Blood]).toEqual([[Result.WON], 3]);
});

test("hide and seek: a finger on a card that is about to go back counts", () => {
  const seek = SeekPanel.Ins;
  start(seek, { items: [word("a")], speed: 1 });
  // The finger goes down at 3450 ms and lifts at 3950.
  clock.advance(3450);
  hold(seek.spots.find((spot) => spot.hidden.visible)!.hidden);
  expect(seek.L_Score.CurentScore).toBe(10);
});

test("hide and seek: each card counts once, and a bomb takes points and a life", () => {
  const items = [word("a")];
  const bombs = [{ ...word("boom"), sound: "" }];
  const seek = SeekPanel.Ins;
  // At ten points a card, a score of 20 takes two catches.
  start(seek, { items, score: 20, speed: 1, blood: 2 });
  const catchTwice = () => {
    // The card is taken once, so the second tap goes to the same one even if it has been hidden
    // meanwhile.
    const { hidden } = seek.spots.find((spot) => spot.hidden.visible)!;
    tap(hidden);
    tap(hidden);
  };
  clock.advance(2600);
  catchTwice();
  expect(seek.L_Score.CurentScore).toBe(10);
  clock.advance(2000);
  catchTwice();
  // Its word is heard first.
  clock.advance(350);
  expect(results).toEqual([]);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
  seek.close();

  // Without items only bombs come up. The score stays at 0 and doesn't fall below it, and two
  // bombs use up both lives.
  start(seek, { interferenceItems: bombs, speed: 2, blood: 2 });
  clock.advance(1300);
  catchTwice();
  expect([seek.L_Score.CurentScore, seek.L_Blood.CurentBlood]).toEqual([0, 1]);
  clock.advance(1000);
  catchTwice();
  // The list still holds the win of the round before.
  expect(results).toEqual([Result.WON, Result.LOST]);
  seek.close();

  // Without lives a bomb only takes points.
  start(seek, { interferenceItems: bombs, speed: 2 });
  // The first card takes 1300 ms to come and the later ones 1000 each.
  for (let i = 0; i < 4; i++) {
    clock.advance(i ? 1000 : 1300);
    catchTwice();
  }
  // Four bombs have been hit, and no third result has come.
  expect(results).toHaveLength(2);
});

test("gaps: a touch counts when nothing is being said, and a word without gaps is only read", () => {
  const fill = PyPracticePanel.Ins;
  // In ind a 1 leaves the part standing and a 0 makes a gap: ant has none, and egg begins as e
  // with two gaps.
  start(fill, {
    blood: 3,
    items: [
      { id: "ant", text: "ant", sound: "", py: ["ant"], ind: [1] },
      { id: "egg", text: "egg", sound: "", py: ["e", "g", "g"], ind: [1, 0, 0] },
    ],
    interferenceItems: ["a", "b"].map((id) => word(id)),
  });
  const touch = (part: string) => tap([...fill.tiles].find(({ text }) => text === part)!);
  clock.advance(500);
  touch("a");
  clock.advance(300);
  // The letter has been named before this double tap ends.
  for (let i = 0; i < 2; i++) {
    touch("a");
    clock.advance(450);
  }
  // Of three touches on the wrong letter only one cost a life: the first came too early, and the
  // last was the second half of a double tap.
  expect(fill.L_Blood.CurentBlood).toBe(2);
  for (const shown of ["eg_ ", "egg"]) {
    touch("g");
    // Comes right after the g, while that is being said, so b is missing from the voices below.
    touch("b");
    clock.advance(400);
    expect(fill.py.text).toBe(shown);
  }
  clock.advance(500);
  expect(results).toEqual([]);
  clock.advance(400);
  expect(results).toEqual([Result.WON]);
  expect(fill.player!.StarLevel).toBe(2);
  const voices = heard.filter((name) => !/map|fail|coin|buling/.test(name));
  expect(voices).toEqual(["ant", "egg", "a", "g", "g", "egg"]);
});

test("spelling: a letter goes to any free box of its own, or home", () => {
  const spell = SpellPanel.Ins;
  start(spell, { qp: "egg", time: 120, items: ["e", "g", "g"].map((id) => word(id)) });
  // Both points are measured before the finger goes down, since the piece moves along with it.
  const carry = (piece: View, box: View) => {
    const [from, to] = [piece, box].map((one) => one.middleIn(stage.root));
    finger("down", from!.x, from!.y);
    finger("move", to!.x, to!.y);
    finger("up", to!.x, to!.y);
    clock.advance(200);
  };
  const [e, first, second] = spell.boxes;
  const piece = (text: string) => [...spell.pieces].find((one) => one.text === text)!;
  const { x, y } = piece("g");
  carry(piece("g"), e!);
  // The box of e refuses a g, and the piece is back where it lay.
  expect(piece("g")).toMatchObject({ x, y });
  // One g fills the box and leaves the list of pieces, so that two of three remain. The other g
  // finds the box taken and goes home.
  carry(piece("g"), second!);
  carry(piece("g"), second!);
  expect(spell.pieces).toHaveLength(2);
  carry(piece("g"), first!);
  carry(piece("e"), e!);
  clock.advance(2700);
  expect(results).toEqual([]);
  clock.advance(100);
  expect(results).toEqual([Result.WON]);
  // The word is said twice in the round, with no voice for the single letters.
  expect(heard.filter((name) => name !== "buling")).toEqual(["egg", "egg"]);
});

test("spelling: a hyphen stands between its neighbours' boxes from the start", () => {
  const spell = SpellPanel.Ins;
  start(spell, { qp: "x-ray", time: 120, items: ["x", "r", "a", "y"].map((id) => word(id)) });
  const tiles: View[] = [...spell.boxes, ...spell.pieces];
  // The hyphen is the one child that is neither a box nor a piece; a second such child would fail
  // the check below.
  const [hyphen, ...others] = (spell.GP_Content.children as View[]).filter((part) => !tiles.includes(part));
  expect(others).toEqual([]);
  // The hyphen has no box of its own, so boxes 0 and 1 belong to x and r.
  const [x, dash, r] = [spell.boxes[0]!, hyphen!, spell.boxes[1]!].map((part) => part.boxIn(stage.root));
  expect([x!.right < dash!.left, dash!.right < r!.left]).toEqual([true, true]);
});

test("spelling: the letters of a pear never lie as another word that a child shouldn't read", () => {
  const spell = SpellPanel.Ins;
  // The order of the letters may differ from deal to deal, so a single deal would prove little.
  for (let deal = 0; deal < 100; deal++) {
    start(spell, { qp: "pear", time: 120, items: ["p", "e", "a", "r"].map((id) => word(id)) });
    expect(isRude(spell.pieces.map(({ text }) => text).join(""))).toBe(false);
    spell.close();
  }
});
