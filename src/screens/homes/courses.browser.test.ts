/*
 * Runs the course homes in a browser against the app's lesson data, from opening to the way back.
 * A home is usually made by open, which sets course and progress first and remembers the home so
 * that it is closed afterwards. Where a test taps its way out, the screens it leads to are
 * replaced by recorders in elsewhere, which tell what they were opened with. Time is moved by hand
 * through clock, while loading takes real time and is awaited with vi.waitFor.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { MsgManager } from "#core/buses";
import { GameManager } from "#core/GameManager";
import type { Panel } from "#core/Panel";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { TableName } from "#course/records";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import { openApp } from "#test/app";
import { type Elsewhere, standIns } from "#test/elsewhere";
import { liftHand, tap } from "#test/finger";
import { goBack } from "../homes";
import { TestPanel } from "../lists/TestPanel";
import { EnglishVireoMainPanel } from "./EnglishVireoMainPanel";
import type { HomePanel } from "./HomePanel";
import { MainPanel } from "./MainPanel";
import { MathMainPanel } from "./MathMainPanel";
import { NaoliMainPanel } from "./NaoliMainPanel";
import type { PathHomePanel } from "./PathHomePanel";
import { PinyinMainPanel } from "./PinyinMainPanel";
import { PinyinZimuPanel } from "./PinyinZimuPanel";
import { ShiziMainPanel } from "./ShiziMainPanel";
import { ShiziMainPanel0301 } from "./ShiziMainPanel0301";
import { ShiziVireoMainPanel } from "./ShiziVireoMainPanel";
import { ZimuMainPanel } from "./ZimuMainPanel";
import { ZimuVireoMainPanel } from "./ZimuVireoMainPanel";

let elsewhere: Record<string, Elsewhere>;
let home: Panel | undefined;

beforeAll(() => openApp());

beforeEach(() => {
  // Homes hide their market parts without this mode, so a test that switches it to "0" must not
  // pass that on to the next one.
  DBCenter.isShowAppMarket = "1";
});

afterEach(() => home?.close());

/**
 * Progress goes into the store before classInit and the home comes last, because opening it reads
 * the chapter reached. Reaching "zm_B_write" stores ",zm_B_write" under "zmLessons". The home is a
 * new instance and not the shared Ins, so nothing it showed earlier carries over.
 */
function open<T extends Panel>(type: new () => T, course: string, reached?: string): T {
  liftHand();
  DBCenter.enter(course);
  if (reached) store.set(`${course}Lessons`, `,${reached}`);
  LessonManager.classInit();
  const opened = new type();
  home = opened;
  opened.open();
  stage.draw();
  return opened;
}

/** What a home needs to lead somewhere. */
function standAround(): void {
  elsewhere = standIns(
    "MainPanel",
    "ChallengeMainPanel",
    "ClassTestMainPanel",
    "LessonPanel",
    "TestPanel",
    "ZimuVireoLessonPanel",
    "ShiziVireoLessonPanel",
    "EnglishVireoLessonPanel",
    "PopUnlockNoticePage",
    "PinyinZimuLearnPanel",
  );
}

const everyHome: [new () => Panel, string][] = [
  [ZimuMainPanel, "zm"],
  [PinyinMainPanel, "py"],
  [ShiziMainPanel, "sz"],
  [ShiziMainPanel0301, "sz"],
  [ZimuVireoMainPanel, "zm"],
  [EnglishVireoMainPanel, "en"],
  [ShiziVireoMainPanel, "sz"],
  [PinyinZimuPanel, "py"],
  [NaoliMainPanel, "nl"],
  [MainPanel, "sx"],
];

test.each(everyHome)("%o leaves nothing going when it is closed", (type, course) => {
  // Short timers from earlier tests get a second to run out, or their end would upset the count.
  clock.advance(1000);
  const before = clock.alive;
  open(type, course);
  // Long enough for repeating work, such as a path home's drift every 10 ms, to be well under way
  // when the home closes.
  clock.advance(1500);
  home!.close();
  expect(clock.alive).toBe(before);
});

const pathHomes: [new () => HomePanel, TableName][] = [
  [ZimuMainPanel, "zm"],
  [PinyinMainPanel, "py"],
  [MathMainPanel, "sx"],
  [ShiziMainPanel, "sz"],
];

test.each(pathHomes)("%o opens with the furthest lesson in view, whichever it is", (type, course) => {
  const path = open(type, course);
  // Each lesson in turn becomes the furthest, and the home is opened anew to scroll to it; the
  // filter keeps those whose tile sticks out on the left or right. The first 102 reach past the
  // first hundred characters, so ShiziMainPanel must also turn to its second slice, for places 100
  // and 101.
  const hidden = LessonManager.LessonsArray[course]!.slice(0, 102).filter((key) => {
    path.close();
    LessonManager.CurentChapID = LessonManager.getLessonInfo(course, key)!.chaps[0]!.chapID;
    path.open();
    const { left, right } = path.tiles.find(({ data }) => data === key)!.boxIn(stage.root);
    return left < 0 || right > stage.width;
  });
  expect(hidden).toEqual([]);
});

test.each([
  [MathMainPanel, "sx", "sx_19_3"],
  [ShiziMainPanel, "sz", "sz_楼_spell"],
] as const)(
  "%o begins at the start of its path once a parent has opened all of it",
  (type, course, chapter) => {
    const home = open<PathHomePanel>(type, course, chapter);
    // The last chapter has no next one, so updateLessonInfo skips the scrolling; the lesson is
    // still among the tiles because turnTo comes before that.
    expect(home.GP_Content_Scroller.scrollX).toBeCloseTo(0);
    expect(home.tiles.map(({ data }) => data)).toContain(chapter.split("_")[1]);
  },
);

test.each(pathHomes)("%o offers the list of games only if its course has one", (type, course) => {
  expect("Btn_Test" in open(type, course)).toBe(LessonManager.getLessonInfo(course, "test") !== null);
});

test("the list of games leads back to the pinyin home that opened it", () => {
  DBCenter.isShowAppMarket = "0";
  for (const [type, way] of [
    [PinyinMainPanel, PinyinMainPanel.Ins.Btn_Test],
    [PinyinZimuPanel, PinyinZimuPanel.Ins.btn_Games],
  ] as const) {
    DBCenter.enter("py");
    // The way back opens the shared instance, so the test has to start from Ins as well.
    type.Ins.open();
    tap(way);
    expect(TestPanel.Ins.chapsContainer.children).toHaveLength(4);
    tap(TestPanel.Ins.btn_Close);
    expect(type.Ins.IsShow).toBe(true);
    type.Ins.close();
  }
});

describe("a home", () => {
  beforeEach(standAround);

  test.each<[new () => HomePanel, string, string | undefined, string, string]>([
    [ZimuMainPanel, "zm", "zm_B_write", "LessonPanel", "B"],
    [PinyinMainPanel, "py", "py_o_learn", "LessonPanel", "o"],
    [ShiziMainPanel, "sz", "sz_人_learn", "LessonPanel", "人"],
    [ZimuVireoMainPanel, "zm", undefined, "ZimuVireoLessonPanel", "B"],
    [ShiziVireoMainPanel, "sz", undefined, "ShiziVireoLessonPanel", "人"],
    [EnglishVireoMainPanel, "en", undefined, "EnglishVireoLessonPanel", "animal"],
  ])("%o opens the chapters of a lesson", (type, course, reached, list, key) => {
    const { tiles } = open(type, course, reached);
    // The homes with a path have locks: with "zm_B_write" reached, the second tile opens and the
    // third is refused with its own key. The refusal is tried first, since the other tap closes
    // the home.
    if (reached) {
      tap(tiles[2]!);
      expect(elsewhere.PopUnlockNoticePage!.opened).toEqual([tiles[2]!.data]);
      expect(home!.IsShow).toBe(true);
    }
    tap(tiles[1]!);
    expect(elsewhere[list]!.opened).toEqual([key]);
    expect(home!.IsShow).toBe(false);
  });

  test.each<[new () => HomePanel, string, { readonly Ins: Panel }]>([
    [ZimuVireoMainPanel, "zm", ZimuVireoMainPanel],
    [ShiziVireoMainPanel, "sz", ShiziVireoMainPanel],
    [EnglishVireoMainPanel, "en", EnglishVireoMainPanel],
    [PinyinZimuPanel, "py", PinyinZimuPanel],
  ])("%o is where the hub leads back to", async (type, course, { Ins }) => {
    tap(open(type, course).moreGroup);
    expect(elsewhere.MainPanel).toMatchObject({ IsShow: true, pageFrom: `${course}Vireo` });
    // Another course is made current first, so that the return has to restore the right one by
    // itself.
    DBCenter.enter("sx");
    goBack(elsewhere.MainPanel!, "sx");
    await vi.waitFor(() => expect([Ins.IsShow, DBCenter.CurentProject]).toEqual([true, course]), 10_000);
    Ins.close();
  });
});

describe("the characters' home", () => {
  test.each([250, 101, 599])("opens at the hundred of character %i", (place) => {
    const key = LessonManager.LessonsArray.sz![place]!;
    const home = open(ShiziMainPanel, "sz", `sz_${key}_write`);
    // Place 250 is tile 50 under tab 2, 101 is tile 1 under tab 1, and 599 is tile 99 under tab 5.
    expect(home.tiles[place % 100]!.data).toBe(key);
    expect(home.tabPictures[Math.floor(place / 100)]!.source).toBe("redCubeBottom_png");
  });

  test("had all characters along one path before, and only those in view on the stage, in their order", () => {
    const home = open(ShiziMainPanel0301, "sz", `sz_${LessonManager.LessonsArray.sz![400]}_write`);
    // Tiles out of view are taken off the stage and have no parent, while the array still holds
    // all of them.
    expect(home.tiles[400]!.parent).not.toBeNull();
    expect(home.tiles.filter(({ parent }) => parent).length).toBeLessThan(15);
    const path = home.GP_Content_Scroller;
    // The path goes to the lesson, to its start and back again. Tiles return to the stage on the
    // way, and the last order has to equal the first.
    const order = [path.scrollX, 0, path.scrollX].map((x) => {
      path.scrollX = x;
      clock.advance(20);
      path.content.sortChildren();
      return path.content.children.map(({ uid }) => uid);
    });
    expect(order[2]).toEqual(order[0]);
    expect(order[1]).not.toEqual(order[0]);
  });

  test("shows another hundred at a tap, where the path stands", () => {
    const home = open(ShiziMainPanel, "sz", "sz_木_write");
    const { scrollX } = home.GP_Content_Scroller;
    tap(home.tabs[3]!);
    expect(home.tiles[0]!.data).toBe(LessonManager.LessonsArray.sz![300]);
    expect(home.tiles[0]!.Img_Lock.visible).toBe(true);
    // The furthest lesson has not changed, so updateLessonInfo does not scroll.
    expect(home.GP_Content_Scroller.scrollX).toBe(scrollX);
  });
});

describe("the pinyin hub", () => {
  beforeEach(standAround);

  test("makes pinyin current, whichever course led to it", () => {
    // The helper enters "sx" first, so "py" can only come from the home's own onShow.
    open(PinyinZimuPanel, "sx");
    expect([DBCenter.CurentProject, DBCenter.classType]).toEqual(["py", 2]);
  });

  test("keeps the boards while the app may not advertise itself", async () => {
    DBCenter.isShowAppMarket = "0";
    const hub = open(PinyinZimuPanel, "py");
    for (const part of [hub.btn_Close, hub.moreGroup, hub.btn_Login, hub.noticeGroup])
      expect(part.visible).toBe(false);
    tap(hub.btn_Vowel);
    expect(hub.IsShow).toBe(false);
    // The value is the LearnType.VOWEL that btn_Vowel hands on, and it arrives only after the
    // module is loaded.
    await vi.waitFor(() => expect(elsewhere.PinyinZimuLearnPanel!.opened).toEqual([1]), 10_000);
  });
});

describe("the home of brain training", () => {
  test("shows how far the child got in each game, and starts it", () => {
    const start = vi.spyOn(GameManager, "initGameList").mockReturnValue();
    store.set("backMaxGuan", 9);
    store.set("backPreGuan", 7);
    store.set("routeMaxGuan", "x");
    const { tiles } = open(NaoliMainPanel, "nl");
    // Each pair is the best level, then the last: 9 and 7 make "97" on the fifth tile. The sixth
    // has "x" as its best and nothing as its last, and both read 0.
    expect(tiles.map(({ maxGuan, preGuan }) => maxGuan.text + preGuan.text).join(" ")).toBe(
      "00 00 00 00 97 00",
    );
    tap(tiles[4]!);
    expect(start.mock.calls[0]![2].chapName).toBe("N-BACK");
    expect(home!.IsShow).toBe(false);
    start.mockRestore();
  });

  test("opens a puzzle once it is loaded, and its title has been up for three seconds", async () => {
    const { GamePairNaoliPage } = standIns("GamePairNaoliPage");
    const LoadingClass = screens.get("LoadingClass");
    const brain = open(NaoliMainPanel, "nl");
    tap(brain.fanfanleBtn);
    await vi.waitFor(() => expect(LoadingClass.IsShow).toBe(true));
    // The title takes the touch that would start the game beneath it.
    tap(brain.tiles[1]!);
    expect(brain.IsShow).toBe(true);
    clock.advance(2900);
    expect(GamePairNaoliPage.IsShow).toBe(false);
    // Loading takes real time and the title takes clock time, so each try moves the clock on by
    // 100 ms; the first one completes the 3000 ms.
    await vi.waitFor(() => {
      clock.advance(100);
      expect(GamePairNaoliPage.IsShow).toBe(true);
    });
    expect([LoadingClass.IsShow, brain.IsShow]).toEqual([false, false]);
  });
});

describe("the hub of all courses", () => {
  test.each(["szBtn", "zmVireoBtn"] as const)("leads into a course by %s", async (door) => {
    const hub = open(MainPanel, "sx");
    const target = door === "szBtn" ? ShiziMainPanel : ZimuVireoMainPanel;
    standIns("PopYszcPage");
    tap(hub[door]);
    expect(hub.IsShow).toBe(false);
    await vi.waitFor(() => expect(target.Ins.IsShow).toBe(true));
    // The first two letters of the button's name are the course: "zmVireoBtn" gives "zm".
    expect(DBCenter.CurentProject).toBe(door.slice(0, 2));
    target.Ins.close();
  });

  test("offers the login or the account, never both", () => {
    const hub = open(MainPanel, "sx");
    // One hub stays open through both accounts, so the message alone has to switch the parts.
    const offered = ["7", ""].map((userid) => {
      DBCenter.userid = userid;
      MsgManager.emit("updateUserInfo");
      return [hub.btn_Login.visible, hub.userInfo.visible];
    });
    expect(offered).toEqual([
      [false, true],
      [true, false],
    ]);
  });

  test("has no way back where it is the front door itself", () => {
    DBCenter.deviceType = "IOS";
    expect(open(MainPanel, "sx").btn_Close.visible).toBe(false);
    DBCenter.deviceType = "Android";
    expect(open(MainPanel, "sx").btn_Close.visible).toBe(true);
  });
});
