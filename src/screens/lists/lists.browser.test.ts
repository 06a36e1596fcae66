/*
 * Runs the chapter lists in the opened app with simulated taps and a clock that the tests move on
 * by hand. Starting a game is replaced by a spy, so a test reads from its calls which chapters
 * would have begun. The tests share `list`: each sets it, the helpers read it, and it is closed
 * after the test. Before each test the maths course is entered with known progress; tests of other
 * courses enter their own.
 */
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { GameManager } from "#core/GameManager";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import type { View } from "#platform/view/View";
import { heard, openApp } from "#test/app";
import { standIns } from "#test/elsewhere";
import { liftHand, tap } from "#test/finger";
import type { ChapterListPanel } from "./ChapterListPanel";
import type { ChapterTile } from "./ChapterTile";
import { LessonPanel } from "./LessonPanel";
import { MathLessonPanel } from "./MathLessonPanel";
import { MathVireoLessonPanel } from "./MathVireoLessonPanel";
import { ShiziVireoLessonPanel } from "./ShiziVireoLessonPanel";
import { TestPanel } from "./TestPanel";

/**
 * Returns nothing and starts no game; the calls are still recorded, with the chapter as the third
 * argument.
 */
const start = vi.spyOn(GameManager, "initGameList").mockReturnValue();
const startedChapters = () => start.mock.calls.map(([, , chap]) => chap.chapID);

let list: ChapterListPanel;
const chapter = (i: number) => list.chapsContainer.children[i] as View;

beforeAll(() => openApp());

beforeEach(() => {
  // Ends the tap guard that an earlier test may have left behind, as its last tap would otherwise
  // swallow the first one here.
  liftHand();
  DBCenter.enter("sx");
  // Stored before `classInit`, which takes the progress in. It leaves the second chapter of lesson
  // 3 open and the third locked.
  store.set("sxLessons", ",sx_3_2");
  LessonManager.classInit();
});

afterEach(() => {
  // Every test has to set `list`, or this would close the one of the test before.
  list.close();
  // Forgets the calls but keeps the replacement, so that each test counts its own starts.
  start.mockClear();
});

afterAll(() => start.mockRestore());

function open(type: typeof MathLessonPanel | typeof MathVireoLessonPanel, key?: string): void {
  list = new type();
  list.open(key);
  stage.draw();
}

test("a double tap on close leaves the list, and not the home behind it too", () => {
  DBCenter.isShowAppMarket = "1";
  open(MathVireoLessonPanel, "2");
  const home = screens.get("MathVireoMainPanel");
  tap(list.btn_Close);
  // 200 ms later the second tap still belongs to the double tap and the home ignores it. After
  // `liftHand` the same button works, which shows that the tap was held back and the button wasn't
  // dead.
  clock.advance(200);
  tap(home.btn_Close);
  expect([list.IsShow, home.IsShow]).toEqual([false, true]);
  liftHand();
  tap(home.btn_Close);
  expect(home.IsShow).toBe(false);
  screens.get("MathMainPanel").close();
});

test("a double tap on a locked chapter shows the notice, and doesn't take its way on", () => {
  DBCenter.enter("zm");
  // The progress ends at the drill. A letter's chapters run learn, write, drill, listen, spell, so
  // the one at index 4 is still locked.
  store.set("zmLessons", ",zm_C_drill");
  LessonManager.classInit();
  list = LessonPanel.Ins;
  list.open("C");
  clock.advance(1000);
  const notice = screens.get("PopUnlockNoticePage");
  const spelling = chapter(4);
  tap(spelling);
  clock.advance(300);
  const { x, y } = spelling.middleIn(stage.root);
  // Makes sure that the notice's button really lies where the tile was tapped. Without this the
  // second tap could miss it, and the test would pass for the wrong reason.
  expect(notice.popAdBtn.holds({ x, y }, stage.root)).toBe(true);
  tap(spelling);
  expect([notice.IsShow, startedChapters()]).toEqual([true, []]);
  notice.close();
});

test("the notice of a locked chapter ends the lesson's name", () => {
  const play = vi.spyOn(speaker, "play");
  DBCenter.enter("zm");
  // `list` is typed as a ChapterListPanel, so the badge is reached through a constant of the
  // panel's own type.
  const lesson = LessonPanel.Ins;
  list = lesson;
  list.open("C");
  tap(lesson.badge);
  // The sound exists only once the badge has been tapped, so its `stop` can't be watched any
  // earlier.
  const stop = vi.spyOn(play.mock.results.at(-1)!.value, "stop");
  clock.advance(300);
  // The name is still sounding after the pause, so it is the tap on the locked chapter that ends
  // it.
  expect(stop).not.toHaveBeenCalled();
  tap(chapter(4));
  expect(stop).toHaveBeenCalled();
  play.mockRestore();
  screens.get("PopUnlockNoticePage").close();
});

test("an open chapter starts and knows the next one of its lesson; a locked one tells so", () => {
  open(MathLessonPanel, "3");
  // No chapter has been started yet, so there is no next one.
  expect(list.checkHaveNextChap()).toBe("");
  tap(chapter(2));
  expect(startedChapters()).toEqual([]);
  expect(screens.get("PopUnlockNoticePage").IsShow).toBe(true);
  screens.get("PopUnlockNoticePage").close();
  stage.draw();

  tap(chapter(1));
  expect(startedChapters()).toEqual(["sx_3_2"]);
  expect(list.IsShow).toBe(false);
  expect(list.checkHaveNextChap()).toBe("sx_3_3");
  // Lesson 3 is the one listed, so a chapter of lesson 4 is passed over; "sx_3_3" is started, and
  // being the last it has no successor.
  list.enterChap("sx_4_1");
  list.enterChap("sx_3_3");
  expect(startedChapters()).toEqual(["sx_3_2", "sx_3_3"]);
  expect(list.checkHaveNextChap()).toBe("");
});

test("all chapters of a maths lesson are in view when its list opens", () => {
  // Collects the keys of the lessons that stick out, so that a failure names them.
  const hidden = LessonManager.LessonsArray.sx!.filter((key) => {
    open(MathLessonPanel, key);
    // Measured against the stage's root, so the strip's own offset and the tiles' zoom are
    // included.
    const boxes = list.chapsContainer.children.map((tile) => (tile as View).boxIn(stage.root));
    list.close();
    return boxes.some(({ left, right }) => left < 0 || right > stage.width);
  });
  expect(hidden).toEqual([]);
});

test("a lesson that was left for the list is shown once no other is asked for", () => {
  const shown = () => (list as MathLessonPanel).lessonIcon.source;
  open(MathLessonPanel, "2");
  // The key is kept for the next `open` without one. Opening "3" neither shows it nor uses it up.
  list.setOpenPram("4");
  list.open("3");
  expect(shown()).toBe("lessonIcon_3_png");
  list.open();
  expect(shown()).toBe("lessonIcon_4_png");
  // A further `open` without a key stays with the lesson shown last.
  list.open();
  expect(shown()).toBe("lessonIcon_4_png");
});

test("games come back to the Vireo list until it is closed", () => {
  open(MathVireoLessonPanel, "2");
  tap(chapter(0));
  expect(startedChapters()).toEqual(["sxVireo_2_1"]);
  // The panel's `flag` names this field of DBCenter. It says "vireo" from the start of a game
  // until the list is closed, and is empty afterwards.
  expect(DBCenter.MathLessonPanel).toBe("vireo");
  list.open();
  tap(list.btn_Close);
  expect(DBCenter.MathLessonPanel).toBe("");
  expect(screens.get("MathVireoMainPanel").IsShow).toBe(true);
  screens.get("MathVireoMainPanel").close();
});

describe("the list of a word lesson", () => {
  // Each row gives the panel, course, key, expected voice, home and order of chapters. The two
  // rows for "天" differ in the panel, whose table has seven chapters instead of four.
  test.each([
    [LessonPanel, "zm", "B", "b", "ZimuMainPanel", "learn write drill listen spell read"],
    [LessonPanel, "py", "zh", "sound_zh", "PinyinMainPanel", "learn write drill listen read"],
    [LessonPanel, "sz", "天", "天", "ShiziMainPanel", "learn write drill spell"],
    [
      ShiziVireoLessonPanel,
      "sz",
      "天",
      "天",
      "ShiziVireoMainPanel",
      "learn write tone drill listen spell read",
    ],
  ] as const)(
    "%o of %s: says %s, puts the chapters in order, leads home",
    (type, course, key, voice, home, kinds) => {
      // Called before the panel opens, so that the close button leads to an object whose `IsShow`
      // can be read.
      const elsewhere = standIns(home);
      DBCenter.enter(course);
      const opened = new type();
      list = opened;
      opened.open(key);
      const chapters = opened.chapsContainer.children as ChapterTile[];
      // The third part of an id is the kind, as in "zm_C_drill".
      expect(chapters.map(({ chap }) => chap.chapID.split("_")[2]).join(" ")).toBe(kinds);
      tap(opened.badge);
      expect(heard.at(-1)).toBe(voice);
      tap(opened.btn_Close);
      expect(elsewhere[home]!.IsShow).toBe(true);
      expect(opened.IsShow).toBe(false);
    },
  );
});

test("small games are open, whatever the lessons' locks", () => {
  const { PinyinZimuPanel } = standIns("PinyinZimuPanel");
  DBCenter.enter("py");
  list = new TestPanel();
  list.open("test");
  // TestPanel plays a chapter without asking for its lock, so the third game starts though no
  // progress was stored for it.
  tap(chapter(2));
  expect(startedChapters()).toEqual(["test_artillery"]);
  // `pageFrom` was never set, so closing leads to the Vireo home of the pinyin course.
  list.open();
  tap(list.btn_Close);
  expect(PinyinZimuPanel.IsShow).toBe(true);
});
