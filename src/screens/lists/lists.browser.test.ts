import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { openApp } from "../../../test/app";
import { tap } from "../../../test/finger";
import { GameManager } from "../../core/GameManager";
import { screens } from "../../core/screens";
import { DBCenter } from "../../course/DBCenter";
import { LessonManager } from "../../course/LessonManager";
import { stage } from "../../platform/stage";
import { store } from "../../platform/store";
import type { View } from "../../platform/view/View";
import { MathLessonPanel } from "./MathLessonPanel";
import { MathVireoLessonPanel } from "./MathVireoLessonPanel";
import type { StripListPanel } from "./StripListPanel";

const start = vi.spyOn(GameManager, "initGameList").mockReturnValue();
const startedChapters = () => start.mock.calls.map(([, , chap]) => chap.chapID);

let list: StripListPanel;
const chapter = (i: number) => list.chapsContainer.children[i] as View;

beforeAll(() => openApp());

beforeEach(() => {
  DBCenter.enter("sx");
  store.set("sxLessons", ",sx_3_2");
  LessonManager.classInit();
});

afterEach(() => {
  list.close();
  start.mockClear();
});

afterAll(() => start.mockRestore());

function open(type: typeof MathLessonPanel | typeof MathVireoLessonPanel, key?: string): void {
  list = new type();
  list.open(key);
  stage.draw();
}

test("an open chapter starts and knows the next one of its lesson; a locked one tells so", () => {
  open(MathLessonPanel, "3");
  expect(list.checkHaveNextChap()).toBe("");
  tap(chapter(2));
  expect(startedChapters()).toEqual([]);
  expect(screens.get("PopUnlockNoticePage")!.IsShow).toBe(true);
  screens.get("PopUnlockNoticePage")!.close();
  stage.draw();

  tap(chapter(1));
  expect(startedChapters()).toEqual(["sx_3_2"]);
  expect(list.IsShow).toBe(false);
  expect(list.checkHaveNextChap()).toBe("sx_3_3");
  list.enterChap("sx_4_1");
  list.enterChap("sx_3_3");
  expect(startedChapters()).toEqual(["sx_3_2", "sx_3_3"]);
  expect(list.checkHaveNextChap()).toBe("");
});

test("a lesson that was left for the list is shown once no other is asked for", () => {
  const shown = () => list.lessonIcon.source;
  open(MathLessonPanel, "2");
  list.setOpenPram("4");
  list.open("3");
  expect(shown()).toBe("lessonIcon_3_png");
  list.open();
  expect(shown()).toBe("lessonIcon_4_png");
  list.open();
  expect(shown()).toBe("lessonIcon_4_png");
});

test("games come back to the Vireo list until it is closed", () => {
  open(MathVireoLessonPanel, "2");
  tap(chapter(0));
  expect(startedChapters()).toEqual(["sxVireo_2_1"]);
  expect(DBCenter.MathLessonPanel).toBe("vireo");
  list.open();
  tap(list.btn_Close);
  expect(DBCenter.MathLessonPanel).toBe("");
  expect(screens.get("MathVireoMainPanel")!.IsShow).toBe(true);
  screens.get("MathVireoMainPanel")!.close();
});
