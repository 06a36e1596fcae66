/*
 * Plays the silhouette boards, the listening board and the word card on a clock that the tests
 * advance, and compares what is seen with what is heard, often to within a few milliseconds.
 * Pictures are carried from the tray to a silhouette, or single fingers are put down, moved and
 * lifted where the touch itself matters. Some tests give every sound a fixed length or watch which
 * sounds are requested, so after each test the replaced functions are restored as well as the
 * pages closed.
 */
import { afterEach, expect, test, vi } from "vitest";
import { SoundManager } from "#core/SoundManager";
import { DBCenter } from "#course/DBCenter";
import { captions } from "#english/captions";
import type { Silhouette } from "#english/pieces/Silhouette";
import { wordImageShowPage } from "#english/pieces/wordImageShowPage";
import type { ScenePage } from "#english/ScenePage";
import { wordsOf } from "#english/words";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { heard, openApp } from "#test/app";
import { finger, tap, tapAt, tapOn } from "#test/finger";
import { carryFrom } from "#test/players/shadows.players";
import { closeAll, playThrough, playUntil } from "#test/scenes";
import { GameSoundPage } from "./GameSoundPage";
import { GameSpellPage } from "./GameSpellPage";
import { gameStickFindPage } from "./gameStickFindPage";
import { gameStickPage } from "./gameStickPage";
import type { StickPage } from "./StickPage";

await openApp();
DBCenter.enter("en");
afterEach(() => {
  closeAll();
  vi.restoreAllMocks();
});

function open<P extends ScenePage>(page: P): P {
  page.open();
  // The page gets 400 ms to settle before the sounds are cleared, so what it says in that time
  // doesn't count in a test.
  clock.advance(400);
  heard.length = 0;
  return page;
}

/**
 * In the order of dealing, which is also the order of asking: the first shape is the tray's first
 * picture.
 */
const shapes = ({ stickObjGroup }: StickPage) => stickObjGroup.children as Silhouette[];
const shown = (page: StickPage) => shapes(page).flatMap(({ visible, word }) => (visible ? word : []));

test("only the silhouette that is asked for shows, and a hit brings the word card and the next one", () => {
  const page = open(gameStickPage.getInstance("fruit"));
  expect(shown(page)).toEqual(["apple"]);
  carryFrom(page.tray, shapes(page)[0]!);
  clock.advance(2000);
  expect(shown(page)).toEqual(["apple", "banana"]);
  // Taking the picture names it, placing it gives the touch sound, and the card then says the
  // caption and the word.
  expect(heard).toEqual(["apple", "touch", "苹果", "apple"]);
});

test("who takes the next picture hears its name alone, and sees the whole scene", () => {
  const page = open(gameStickPage.getInstance("fruit"));
  carryFrom(page.tray, shapes(page)[0]!);
  clock.advance(1000);
  const { x, y } = page.tray.moveImg!.middleIn(stage.root);
  finger("down", x, y);
  clock.advance(2000);
  // Without the second touch the card would have said "apple" once more after the caption. Taking
  // the banana closes the card first, so its name follows directly.
  expect([heard, wordImageShowPage.Ins.IsShow]).toEqual([["apple", "touch", "苹果", "banana"], false]);
  // Lifted so that no finger stays down into the next test.
  finger("up", x, y);
});

test("the word card lets a long name end, however quickly the picture was carried home", () => {
  // Every sound now lasts 1.2 s. The card is still silent 1190 ms after the carry and has spoken
  // 50 ms later, so it waits for the name to end and not merely for the picture to arrive.
  vi.spyOn(speaker, "load").mockReturnValue({ duration: 1.2 });
  const page = open(gameStickFindPage.getInstance("professions"));
  const [shape] = shapes(page);
  carryFrom(page.tray, shape!);
  clock.advance(1190);
  expect(heard).toEqual([shape!.word, "touch"]);
  clock.advance(50);
  expect(heard.slice(2)).toEqual([captions[shape!.word]]);
});

test("the word card lets each of its words end, and stays until it has said both", () => {
  vi.spyOn(speaker, "load").mockReturnValue({ duration: 1.7 });
  const card = wordImageShowPage.Ins;
  card.show("Orange", "Orange");
  heard.length = 0;
  // The looks come at 2490, 4190 and 4220 ms. Splicing empties the list, so each row holds only
  // what is new: the first word, then the second with the card still up, then silence with the
  // card gone.
  const seen = [2490, 1700, 30].map((ms) => {
    clock.advance(ms);
    return [heard.splice(0), card.IsShow];
  });
  expect(seen).toEqual([
    [["orange colour"], true],
    [["orange colour"], true],
    [[], false],
  ]);
  expect([card.englishWord.text, card.chineseWord.text]).toEqual(["orange", "orange"]);
});

test("the bus is in the street only where it is asked for", () => {
  const words = (page: StickPage) => shapes(open(page)).map(({ word }) => word);
  expect(words(gameStickPage.getInstance("traffic"))).not.toContain("bus");
  // The first page must go before the second one opens, as each is opened inside words().
  closeAll();
  expect(words(gameStickFindPage.getInstance("traffic"))).toContain("bus");
});

test("a piece goes home from another silhouette, and from a touch that is taken away; a second finger does nothing", () => {
  const page = open(gameStickFindPage.getInstance("animal"));
  const piece = page.tray.moveImg!;
  const home = piece.middleIn(stage.root);
  const own = shapes(page)[0]!.middleIn(stage.root);
  carryFrom(page.tray, shapes(page)[1]!);
  clock.advance(400);
  expect(piece.middleIn(stage.root)).toEqual(home);
  finger("down", home.x, home.y);
  // The second finger goes down on the piece while the first holds it, and is lifted over the
  // right silhouette. If it could drag, the piece would be placed and the last check would fail.
  finger("down", home.x, home.y, 2);
  finger("move", own.x, own.y, 2);
  finger("up", own.x, own.y, 2);
  finger("move", 1200, 200);
  finger("cancel", 1200, 200);
  clock.advance(400);
  expect(piece.middleIn(stage.root)).toEqual(home);
  expect(shapes(page).some(({ isRevealed }) => isRevealed)).toBe(false);
});

test("a piece that is in the hand when the time is up can still be placed, but wins nothing", () => {
  const page = open(gameStickFindPage.getInstance("home"));
  // All but the last are placed, with 400 ms after each for the next picture to come into the
  // tray.
  for (const shape of shapes(page).slice(0, -1)) {
    carryFrom(page.tray, shape);
    clock.advance(400);
  }
  const [from, to] = [page.tray.moveImg!.middleIn(stage.root), page.tray.currentImg!.middleIn(stage.root)];
  finger("down", from.x, from.y);
  finger("move", to.x, to.y);
  // The time runs out with the finger still down, so the drop comes after the end of the level.
  clock.advance(99000);
  finger("up", to.x, to.y);
  expect(shapes(page).every(({ isRevealed }) => isRevealed)).toBe(true);
  clock.advance(5000);
  expect(heard.filter((sound) => /^(win|lose)$/.test(sound))).toEqual(["lose"]);
});

test.each([GameSoundPage, gameStickPage, GameSpellPage])("%o says nothing that isn't on its way", (Page) => {
  // Set before the page is made, so that requests made while it opens are seen too. The real
  // loading still happens.
  const fetched = vi.spyOn(SoundManager, "loadSound");
  const page = open(new Page("home"));
  // The single letters are there for the spelling page; other sounds, such as praise, are left out
  // of the comparison.
  const voices = [...wordsOf("home"), ..."abcdefghijklmnopqrstuvwxyz"];
  const said: string[] = [];
  let coming: string[] = [];
  playUntil(() => {
    // push returns the new length, which is at least 1, so the filter keeps each voice while
    // noting it in `said`.
    const late = heard.splice(0).filter((sound) => voices.includes(sound) && said.push(sound));
    expect(coming).toEqual(expect.arrayContaining(late.map((voice) => `${voice}_mp3`)));
    // Taken after the comparison: a voice must have been requested by the end of the step before,
    // and a request in the same step as the sound comes too late.
    coming = fetched.mock.calls.flat();
    return page.nextLevel.visible;
  });
  // Shows that voices were really compared, since the check above also passes when nothing was
  // said.
  expect(said.length).toBeGreaterThan(3);
});

test("the finger speaks too; a shape that was found costs a heart, but going on tapping doesn't", () => {
  const page = open(GameSoundPage.getInstance("fruit"));
  // Kept, because page.target may move on once the shape is found.
  const found = page.target!;
  tap(page.finger);
  expect([heard, page.plate.text]).toEqual([[found.word], found.word]);
  // Taps at 0, 200 and 650 ms: the first is the right answer and the others are taken as part of
  // the same tapping. The next one, 1600 ms later, costs a heart.
  for (const ms of [200, 450, 1600]) {
    tap(found);
    clock.advance(ms);
  }
  expect(page.hearts.CurentBlood).toBe(3);
  tap(found);
  expect(page.hearts.CurentBlood).toBe(2);
  const wrong = page.currentObjArray.find((shape) => !shape.isRevealed && shape !== page.target)!;
  tap(wrong);
  clock.advance(150);
  tap(wrong);
  expect(page.hearts.CurentBlood).toBe(1);
});

test("going on tapping where the next level was asked for doesn't answer it", () => {
  const page = open(GameSoundPage.getInstance("fruit"));
  playUntil(() => page.nextLevel.visible);
  const spot = page.nextLevel.middleIn(stage.root);
  tapAt(spot.x, spot.y);
  const wrong = page.currentObjArray.find((shape) => shape !== page.target)!;
  // Puts a wrong shape right under the finger, with the spot converted from the stage's units into
  // those of the shape's parent.
  wrong.position.copyFrom(wrong.parent!.toLocal(spot, stage.root));
  tapOn();
  expect(page.hearts.CurentBlood).toBe(3);
  clock.advance(2000);
  // After a pause the same spot does cost a heart, which proves that the shape lay there and that
  // the earlier tapping was ignored on purpose.
  tapAt(spot.x, spot.y);
  expect(page.hearts.CurentBlood).toBe(2);
});

test("a long touch on the speaker counts, wherever the hand is that moves over it", () => {
  const page = open(GameSoundPage.getInstance("fruit"));
  const { x, y } = page.playSound.middleIn(stage.root);
  // 20 touches of 250 ms with gaps of 30 ms spread over 5.6 s, so they meet the moving hand in
  // many positions. Each must give exactly one sound.
  for (let i = 0; i < 20; i++) {
    finger("down", x, y);
    clock.advance(250);
    finger("up", x, y);
    clock.advance(30);
  }
  expect(heard).toHaveLength(20);
});

test.each([
  [GameSoundPage, "animal"],
  [GameSoundPage, "food"],
  [GameSoundPage, "colors"],
  [gameStickPage, "numbers"],
] as const)("what no lesson opens can be won too (%#)", (Page, topic) => {
  open(new Page(topic));
  playThrough();
  expect(heard).toContain("win");
});
