import { afterEach, beforeAll, beforeEach, describe, expect, test, vi } from "vitest";
import { MsgManager } from "#core/buses";
import { GameManager } from "#core/GameManager";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import { openApp } from "#test/app";
import { type Elsewhere, standIns } from "#test/elsewhere";
import { liftHand, tap } from "#test/finger";
import { goBack } from "../homes";
import { MathMainPanel } from "./MathMainPanel";
import { MathVireoMainPanel } from "./MathVireoMainPanel";
import { NaoliMainPanel } from "./NaoliMainPanel";

let elsewhere: Record<string, Elsewhere>;
/**
 * The home opened last. afterEach closes this one alone, so a test that opens another real screen
 * and needs it gone must close it itself.
 */
let home: MathMainPanel | MathVireoMainPanel;

beforeAll(() => openApp());

beforeEach(() => {
  elsewhere = standIns("MainPanel", "ChallengeMainPanel", "MathLessonPanel", "PopUnlockNoticePage");
  DBCenter.isShowAppMarket = "1";
  DBCenter.userid = 0;
  for (const key of ["newerMoreClass", "newerSxFirstLesson"]) store.set(key, "");
});

// Some tests have closed the home already, so close must bear being called twice.
afterEach(() => home.close());

/**
 * Stores the progress before classInit, which the tests count on to take it up: reach("sx_5_1")
 * writes ",sx_5_1".
 */
function reach(chapID: string): void {
  DBCenter.enter("sx");
  store.set("sxLessons", `,${chapID}`);
  LessonManager.classInit();
}

function openHome(type: typeof MathMainPanel | typeof MathVireoMainPanel = MathMainPanel): void {
  home = new type();
  home.open();
  stage.draw();
}

/**
 * The cast checks nothing, so this is for tests that opened a MathMainPanel.
 */
const path = () => (home as MathMainPanel).GP_Content_Scroller;

describe("the maths home", () => {
  test("stays where the child has moved it", () => {
    reach("sx_5_1");
    openHome();
    path().scrollX = 50;
    home.close();
    home.open();
    expect(path().scrollX).toBe(50);
    // Nobody reopens the home here: the unlocking itself must scroll it on, from 50 to beyond
    // 1000.
    LessonManager.unLockChap("sx_12_1");
    expect(path().scrollX).toBeGreaterThan(1000);
  });

  test("opens the chapters of any lesson, and points at the first until it has been tapped", () => {
    reach("sx_1_1");
    openHome();
    expect(home.Img_Finger.parent).toBe(home.moreGroup);
    store.set("newerMoreClass", 1);
    home.open();
    expect(home.Img_Finger.parent).toBe(home.tiles[0]);
    tap(home.tiles[1]!);
    expect(elsewhere.MathLessonPanel!.opened).toEqual(["2"]);
    expect(home.IsShow).toBe(false);
    home.open();
    // Tapping the second lesson does not count; the finger stays until the first lesson has been
    // entered, be it by a tap on the finger itself.
    expect(home.Img_Finger.visible).toBe(true);
    tap(home.Img_Finger);
    expect(elsewhere.MathLessonPanel!.opened).toEqual(["2", "1"]);
    home.open();
    expect(home.Img_Finger.visible).toBe(false);
  });

  test("starts a test lesson at once, if it is open", () => {
    // Stubbed, so that the tap starts no real game.
    const start = vi.spyOn(GameManager, "initGameList").mockReturnValue();
    reach("sx_4_4");
    openHome();
    tap(home.tiles[4]!);
    expect(elsewhere.PopUnlockNoticePage!.opened).toEqual(["test1"]);
    expect(home.IsShow).toBe(true);

    LessonManager.unLockChap("sx_test1_1");
    expect(home.tiles[4]!.Img_Lock.visible).toBe(false);
    tap(home.tiles[4]!);
    expect(start).toHaveBeenCalledOnce();
    expect(home.IsShow).toBe(false);
    start.mockRestore();
  });

  test("leaves to the hub by either way, and then never points there again", () => {
    openHome();
    expect(home.Img_Finger.parent).toBe(home.moreGroup);
    // This home must leave the hub's pageFrom as it finds it, whereas the Vireo home writes
    // "sxVireo" there.
    elsewhere.MainPanel!.pageFrom = "zmVireo";
    tap(home.btn_Close);
    expect(elsewhere.MainPanel).toMatchObject({ IsShow: true, pageFrom: "zmVireo" });
    home.open();
    expect(home.Img_Finger.parent).toBe(home.tiles[0]);
  });

  test("hides the ways out while the app may not advertise itself", () => {
    DBCenter.isShowAppMarket = "0";
    openHome();
    expect(home.btn_Close.visible).toBe(false);
    DBCenter.isShowAppMarket = "1";
    MsgManager.emit("isShowAppMarket");
    expect(home.btn_Close.visible).toBe(true);
  });

  test("leaves nothing going when it is closed", () => {
    // Lets what earlier tests set going run out before the count is taken.
    clock.advance(1000);
    const before = clock.alive;
    openHome();
    clock.advance(1000);
    expect(clock.alive).toBeGreaterThan(before);
    home.close();
    expect(clock.alive).toBe(before);
  });
});

describe("the maths Vireo home", () => {
  test("is where the hub and the challenge lead back to", async () => {
    reach("sx_1_1");
    for (const [part, name] of [
      ["moreGroup", "MainPanel"],
      ["challengeGroup", "ChallengeMainPanel"],
    ] as const) {
      openHome(MathVireoMainPanel);
      tap((home as MathVireoMainPanel)[part]);
      const next = elsewhere[name]!;
      expect(next).toMatchObject({ IsShow: true, pageFrom: "sxVireo" });
      // Leaves the maths course, so that only goBack can have brought "sx" back.
      DBCenter.enter("zm");
      goBack(next, "sx");
      expect(DBCenter.CurentProject).toBe("sx");
      expect(next.pageFrom).toBe("");
      await vi.waitFor(() => expect(MathVireoMainPanel.Ins.IsShow).toBe(true), 10_000);
      // Ins is not the instance in home. Left open, it would satisfy the wait of the second round
      // at once.
      MathVireoMainPanel.Ins.close();
    }
  });

  test("is where brain training leads back to, by close buttons alone", async () => {
    DBCenter.isShowAppMarket = "0";
    openHome(MathVireoMainPanel);
    tap((home as MathVireoMainPanel).nlBtn);
    await vi.waitFor(() => expect(NaoliMainPanel.Ins.IsShow).toBe(true), 10_000);
    liftHand();
    tap(NaoliMainPanel.Ins.btn_Close);
    // Brain training closes to the hub, which still carries "sxVireo" as the place to go back to.
    expect(elsewhere.MainPanel).toMatchObject({ IsShow: true, pageFrom: "sxVireo" });
  });

  test("closes up where the mode hides something, and its links stay in the middle", () => {
    const seen = ["1", "0"].map((mode) => {
      DBCenter.isShowAppMarket = mode;
      openHome(MathVireoMainPanel);
      const { btn_Login, LB_Yhxy, LB_Jbts, challengeGroup, fenhezhuangxiangGroup } =
        home as MathVireoMainPanel;
      const [firstWay, firstLink] =
        mode === "1" ? [challengeGroup, btn_Login] : [fenhezhuangxiangGroup, LB_Yhxy];
      const [way, first, last] = [firstWay, firstLink, LB_Jbts].map((part) => part.boxIn(home));
      home.close();
      // The second number is 0 when the links are centred: in a home 1000 wide, a row from 300 to
      // 700 gives 300 + 700 - 1000.
      return [way!.x, first!.left + last!.right - home.width].map(Math.round);
    });
    expect(seen).toEqual([
      [24, 0],
      [24, 0],
    ]);
  });

  test("shows neither login nor account while the app may not advertise itself", () => {
    DBCenter.isShowAppMarket = "0";
    openHome(MathVireoMainPanel);
    expect(home.btn_Login.visible).toBe(false);
    // With a user id the account does appear in this mode; only the login stays hidden.
    DBCenter.userid = "17";
    MsgManager.emit("updateUserInfo");
    expect([home.btn_Login.visible, home.userInfo.visible, home.userid.text]).toEqual([false, true, "17"]);
  });
});
