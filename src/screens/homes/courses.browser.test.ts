import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { GameManager } from "#core/GameManager";
import type { Panel } from "#core/Panel";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import { openApp } from "#test/app";
import { type Elsewhere, standIns } from "#test/elsewhere";
import { tap } from "#test/finger";
import { goBack } from "../homes";
import { EnglishVireoMainPanel } from "./EnglishVireoMainPanel";
import type { HomePanel } from "./HomePanel";
import { MainPanel } from "./MainPanel";
import { NaoliMainPanel } from "./NaoliMainPanel";
import { PinyinMainPanel } from "./PinyinMainPanel";
import { PinyinZimuPanel } from "./PinyinZimuPanel";
import { ShiziMainPanel } from "./ShiziMainPanel";
import { ShiziMainPanel0301 } from "./ShiziMainPanel0301";
import { ShiziVireoMainPanel } from "./ShiziVireoMainPanel";
import { ZimuMainPanel } from "./ZimuMainPanel";
import { ZimuVireoMainPanel } from "./ZimuVireoMainPanel";

let elsewhere: Record<string, Elsewhere>;
let home: Panel | undefined;

beforeAll(() =>
  openApp(["loading", "preload", "com", "main", "zimu", "pinyin", "math", "naoli", "shizi", "shiziMore"]),
);

beforeEach(() => {
  DBCenter.isShowAppMarket = "1";
});

afterEach(() => home?.close());

function open<T extends Panel>(type: new () => T, course: string, reached?: string): T {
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
  clock.advance(1000);
  const before = clock.alive;
  open(type, course);
  clock.advance(1500);
  home!.close();
  expect(clock.alive).toBe(before);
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
  ])("%o is where the hub leads back to", (type, course, { Ins }) => {
    tap(open(type, course).moreGroup);
    expect(elsewhere.MainPanel).toMatchObject({ IsShow: true, pageFrom: `${course}Vireo` });
    DBCenter.enter("sx");
    goBack(elsewhere.MainPanel!, "sx");
    expect([Ins.IsShow, DBCenter.CurentProject]).toEqual([true, course]);
    Ins.close();
  });
});

describe("the characters' home", () => {
  // From the second character of a hundred on, the path begins before the one reached.
  test.each([
    [250, 200, 49],
    [101, 100, undefined],
    [599, 500, undefined],
  ])("opens at character %i", (place, start, tile) => {
    const key = LessonManager.LessonsArray.sz![place]!;
    const home = open(ShiziMainPanel, "sz", `sz_${key}_${place === 599 ? "spell" : "write"}`);
    expect(home.sliceIndex).toBe(start);
    expect(home.tiles[place - start]!.data).toBe(key);
    expect(home.tabPictures[start / 100]!.source).toBe("redCubeBottom_png");
    const { x } = home.tiles[tile ?? 0]!;
    expect(home.GP_Content_Scroller.scrollX).toBeCloseTo(tile === undefined ? 0 : x + 38);
  });

  test("had all characters along one path before", () => {
    const home = open(ShiziMainPanel0301, "sz", `sz_${LessonManager.LessonsArray.sz![400]}_write`);
    expect(home.GP_Content_Scroller.scrollX).toBeCloseTo(home.tiles[291]!.x + 38);
    expect(home.tiles.filter(({ visible }) => visible).length).toBeLessThan(15);
  });

  test("shows another hundred at a tap, where the path stands", () => {
    const home = open(ShiziMainPanel, "sz", "sz_木_write");
    const { scrollX } = home.GP_Content_Scroller;
    tap(home.tabs[3]!);
    expect(home.tiles[0]!.data).toBe(LessonManager.LessonsArray.sz![300]);
    expect(home.tiles[0]!.Img_Lock.visible).toBe(true);
    expect(home.GP_Content_Scroller.scrollX).toBe(scrollX);
  });
});

describe("the pinyin hub", () => {
  beforeEach(standAround);

  test("makes pinyin current, whichever course led to it", () => {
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
    await vi.waitFor(() => expect(elsewhere.PinyinZimuLearnPanel!.opened).toEqual([1]), 10_000);
  });
});

describe("the home of brain training", () => {
  test("shows how far the child got in each game, and starts it", () => {
    const start = vi.spyOn(GameManager, "initGameList").mockReturnValue();
    store.set("backMaxGuan", 9);
    store.set("backPreGuan", 7);
    const { tiles } = open(NaoliMainPanel, "nl");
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
    expect(DBCenter.CurentProject).toBe(door.slice(0, 2));
    target.Ins.close();
  });

  test("has no way back where it is the front door itself", () => {
    DBCenter.deviceType = "IOS";
    expect(open(MainPanel, "sx").btn_Close.visible).toBe(false);
    DBCenter.deviceType = "Android";
    expect(open(MainPanel, "sx").btn_Close.visible).toBe(true);
  });
});
