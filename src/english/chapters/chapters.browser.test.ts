/*
 * Plays the chapters through the running app: taps go to the screen, heard collects the sounds
 * that were started, and clock.advance moves the app's time on by hand. A test opens a chapter
 * with open, taps its lesson of pairs with launch, and then compares the screens and sounds
 * shortly before something is due and once it is. The tests share one title screen, one table of
 * lessons and the variable page, so the hooks zero the table and heard before a test, and close
 * and discard the page after it.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { liftHand, tap, tapAt } from "#test/finger";
import { closeAll, playThrough, playUntil, scenePage } from "#test/scenes";
import { eDBCenter } from "../eDBCenter";
import type { GamePairPage } from "../games/boards/GamePairPage";
import type { CategoryPage } from "./CategoryPage";
import { categoryAnimalPage, categoryFruitPage, categoryProfessionsPage, categorySportsPage } from "./pages";

await openApp();
DBCenter.enter("en");

const { lessonSubjects } = eDBCenter.ins;
const title = screens.get("LoadingClass");
let page: CategoryPage;

beforeEach(() => {
  // Changed in place, since the app reads this same object.
  for (const id in lessonSubjects) lessonSubjects[id] = 0;
  heard.length = 0;
});
afterEach(() => {
  closeAll();
  // Without this, getInstance would hand the next test the old page, with its strip's position and
  // the lesson it last showed.
  page.discard();
  vi.restoreAllMocks();
});

/** The numbers of the lessons that are open; two may share one. */
const playable = () => [
  ...new Set(page.buttons.filter(({ isLocked }) => !isLocked).map(({ lesson }) => lesson.id)),
];
const pairs = () => page.buttons.find(({ lesson }) => lesson.game === "gamePair")!;

/** The chapter with its lesson of pairs open: fruit speaks its titles, animal doesn't. */
function open(chapter: CategoryPage, isOpen = true): void {
  page = chapter;
  // Comes after page is set, which pairs reads, and before the page opens, which is when the locks
  // are read.
  lessonSubjects[pairs().lesson.id] = isOpen ? 1 : 0;
  page.open();
}

/** Taps the lesson, and lets its game's code come. */
async function launch(): Promise<void> {
  const load = vi.spyOn(screens, "load");
  tap(pairs());
  // Settled, not all: one test has the load rejected, and launch must still return.
  await Promise.allSettled(load.mock.results.map(({ value }) => value));
  // One turn of the real event loop, apart from the app's clock, so that what waits for the load
  // has run before a test moves the time.
  await new Promise((go) => setTimeout(go));
}

test("a chapter says its name once, and only the very first lesson is open", () => {
  open(categoryFruitPage.getInstance(), false);
  clock.advance(3000);
  expect(heard).toEqual(["diyizhangjie", "xinxianshuiguo"]);
  expect(playable()).toEqual([101]);
  tap(pairs());
  expect([screens.get("PopUnlockNoticePage").IsShow, title.IsShow]).toEqual([true, false]);
});

test("the strip shows the lesson to go on with, and else stays where it was", () => {
  open(categoryAnimalPage.getInstance(), false);
  const show = (...ids: number[]) => {
    for (const id of ids) lessonSubjects[id] = 1;
    page.close();
    page.open();
    return Math.round(page.strip.scrollX);
  };
  const far = show(201, 208);
  page.strip.scrollX = far - 40;
  // Evaluated from left to right: opened again with the same furthest lesson, the strip keeps the
  // 40 it was dragged back, and 209 doesn't move it either.
  expect([far > 0, show(), show(209)]).toEqual([true, far - 40, far - 40]);
  page.discard();
  page = categoryAnimalPage.getInstance();
  // 301 is the next chapter's first lesson. With that reached there is no lesson to go on with, so
  // the new page's strip stays at its start.
  expect(show(214, 301)).toBeCloseTo(0);
});

test("a chapter is silent under the locked notice, then says its whole name, one part after the other", () => {
  vi.spyOn(speaker, "load").mockReturnValue({ duration: 1.6 });
  open(categorySportsPage.getInstance(), false);
  const askForLocked = () => {
    liftHand();
    tap(pairs());
    clock.advance(5000);
    screens.get("PopUnlockNoticePage").close();
  };
  askForLocked();
  // splice(0) hands over what was heard and empties the list for the next part.
  const notice = heard.splice(0);
  // The number is said from 1000 ms and lasts 1600, so the topic, due at 2500, has to wait until
  // 2600. At 2590 only the number has been heard.
  clock.advance(2590);
  const number = heard.splice(0);
  clock.advance(2000);
  const topic = heard.splice(0);
  // The topic ended at about 4200 of the 4590 ms that have passed, and the introduction with it.
  // Closing this second notice therefore starts no other.
  askForLocked();
  clock.advance(5000);
  expect([notice, number, topic, heard]).toEqual([
    ["click", "meiyouxuewankecheng"],
    ["dishiyizhangjie"],
    ["yundong"],
    ["click", "meiyouxuewankecheng"],
  ]);
});

test("the title screen says title and instruction, takes every touch, and then makes room for the game", async () => {
  open(categoryFruitPage.getInstance());
  await launch();
  // Neither tap may get through: the first would add a click to heard, the second would close the
  // chapter.
  tap(pairs());
  tap(page.closeBtn);
  clock.advance(3 * 300 + 2 * 400 - 20);
  expect([heard, page.IsShow, scenePage()]).toEqual([
    ["click", "fanfanleTitle", "fruitFanfanleDesc"],
    true,
    undefined,
  ]);
  // Completes the 1700 ms of which the sum above left out the last 20.
  clock.advance(20);
  expect([page.IsShow, title.IsShow, scenePage()?.objType]).toEqual([false, false, "fruit"]);
});

test("who skips hears no more of the title screen", async () => {
  open(categoryFruitPage.getInstance());
  await launch();
  clock.advance(1490);
  expect(title.skip.visible).toBe(false);
  clock.advance(10);
  tap(title.skip);
  const game = scenePage();
  heard.length = 0;
  clock.advance(5000);
  // The same game is still there after 5000 ms, so the title screen that was skipped didn't open a
  // second one later.
  expect([heard, game?.IsShow, scenePage() === game]).toEqual([[], true, true]);
});

test("a silent title stays for three seconds, on its topic's background and without a way to skip it", async () => {
  open(categoryAnimalPage.getInstance());
  await launch();
  clock.advance(2990);
  expect([title.loading.source, title.skip.visible, scenePage()]).toEqual(["animalBg_png", false, undefined]);
  clock.advance(10);
  expect(scenePage()?.objType).toBe("animal");
});

test("a silent title makes room when the chapter has said its whole name", async () => {
  vi.spyOn(speaker, "load").mockReturnValue({ duration: 1.6 });
  open(categoryProfessionsPage.getInstance());
  await launch();
  // Number and topic take from 1000 to 4200 ms. At 4180 the title's own 3000 ms are long over, but
  // it still waits for the voice.
  clock.advance(1000 + 2 * 1600 - 20);
  expect([heard.length, scenePage()?.objType]).toEqual([3, undefined]);
  clock.advance(50);
  expect(scenePage()?.objType).toBe("professions");
});

test("a game that can't be fetched leaves the child on the chapter", async () => {
  open(categoryAnimalPage.getInstance());
  // Has to be in place before launch, whose tap asks for the game's code.
  vi.spyOn(screens, "load").mockRejectedValue(new Error("offline"));
  await launch();
  clock.advance(5000);
  expect([page.IsShow, title.IsShow, scenePage()]).toEqual([true, false, undefined]);
});

test("a last level that is won counts, also when it is left before its stars", async () => {
  open(categoryAnimalPage.getInstance());
  await launch();
  clock.advance(3000);
  const game = scenePage() as GamePairPage;
  playThrough(() => game.isLastLevel);
  playUntil(() => [...game.cards.keys()].every(({ status }) => status === 0));
  clock.advance(800);
  heard.length = 0;
  tap(game.closeBtn);
  clock.advance(5000);
  const { id } = pairs().lesson;
  // The locks are read when the chapter opens again, so the next lesson shows as open only if the
  // win was counted by then. The lone click shows that nothing of the game sounds on after it is
  // closed.
  expect([playable(), heard]).toEqual([[id, id + 1], ["click"]]);
});

describe("going on tapping", () => {
  /** Tells what the later taps made heard. */
  function tapAgain(view: View): string[] {
    // Taken before the first tap, which may remove the view; the later taps go to whatever is
    // there by then.
    const { x, y } = view.middleIn(stage.root);
    tapAt(x, y);
    return [250, 450, 550].flatMap((ms) => {
      clock.advance(ms);
      // Emptied just before the tap, so that only what the tap itself starts is told.
      heard.length = 0;
      tapAt(x + 20, y - 10);
      return [...heard];
    });
  }

  async function begin(): Promise<GamePairPage> {
    open(categoryAnimalPage.getInstance());
    await launch();
    clock.advance(3000);
    return scenePage() as GamePairPage;
  }

  test("doesn't close the chapter with the game, but a tap after a pause does", async () => {
    tapAgain((await begin()).closeBtn);
    expect(page.IsShow).toBe(true);
    // Longer than the longest gap in tapAgain, which is 550 ms.
    clock.advance(600);
    tap(page.closeBtn);
    expect(page.IsShow).toBe(false);
  });

  test("turns no card of the next level, and starts no lesson after the last", async () => {
    const game = await begin();
    playUntil(() => game.nextLevel.visible);
    expect(tapAgain(game.nextLevel)).toEqual([]);
    playUntil(() => game.finishBtn.visible);
    expect(tapAgain(game.finishBtn)).toEqual([]);
    expect([page.IsShow, title.IsShow]).toEqual([true, false]);
  });
});
