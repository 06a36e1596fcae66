/*
 * Drives the pop-ups meant for parents in a real browser page and checks what they show, store,
 * ask of the server and tell the host app. Messages to the host collect in one list and requested
 * addresses in another, while a replaced fetch answers with whatever text the test has put in the
 * shared reply. Before each test the open views are closed, both lists are emptied and the reply
 * goes back to acceptance. Two kinds of time matter: pop-ups and their delays follow the app's
 * clock, which a test advances by hand, but a server's answer arrives through real promises and
 * has to be awaited.
 */
import { beforeAll, beforeEach, describe, expect, onTestFinished, test, vi } from "vitest";
import { MsgManager } from "#core/buses";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { keepDayResult } from "#course/challengeDays";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { eDBCenter } from "#english/eDBCenter";
import { Config } from "#platform/Config";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { store } from "#platform/store";
import { openApp } from "#test/app";
import { tap } from "#test/finger";
import { PopAppPkgPage } from "./PopAppPkgPage";
import { PopFeedBackPage } from "./PopFeedBackPage";
import { PopJubaotousuPage } from "./PopJubaotousuPage";
import { PopKcjsPage } from "./PopKcjsPage";
import { PopParentPage } from "./PopParentPage";
import { PopSharePage } from "./PopSharePage";
import { PopUserInfoPage } from "./PopUserInfoPage";
import { OFFLINE, PATIENCE_MS } from "./Popup";

/** A pop-up takes every touch. */
const SETTLED = 800;
/**
 * Only a plain "1" counts as acceptance here. The line feeds and the error page check that a reply
 * padded with white space, or one that isn't a code at all, is still taken as a refusal.
 */
const REFUSALS = ["-2", "-7\n", "\n<!DOCTYPE html><title>502</title>"];
const sent: string[] = [];
const asked: URL[] = [];
/**
 * Undefined means that there is no network: fetch then throws instead of answering.
 */
let reply: string | undefined;

beforeAll(async () => {
  window.sendToNative = (message) => sent.push(message);
  Config.marketApps.py = "app.pinyin";
  Config.marketApps.sx = "app.itself";
  await openApp();
  // Replaced only after openApp, so the app itself starts with the browser's own fetch.
  window.fetch = async (address) => {
    // Noted before the offline check, so that a request that fails is counted as well.
    asked.push(new URL(String(address), location.href));
    if (reply === undefined) throw new TypeError("offline");
    // A real response is read a little later.
    const text = reply;
    return { ok: true, text: async () => text } as Response;
  };
});

beforeEach(() => {
  // The loop runs over a copy, because closing a view can change the layer's children meanwhile.
  for (const view of [...UIManager.uiLayer.children]) (view as unknown as { close(): void }).close();
  sent.length = 0;
  asked.length = 0;
  reply = "1";
});

/** The reply has come. */
const answered = () => new Promise((resolve) => setTimeout(resolve));

/**
 * Opens a page and lets the clock pass the time during which it takes no taps yet. Without that
 * the first tap of a test would be lost.
 */
function open<P extends { open(): void }>(page: P): P {
  page.open();
  clock.advance(SETTLED);
  return page;
}

describe("the course introduction", () => {
  const shown = () =>
    (["sz", "sx", "py", "zm", "en"] as const).filter((code) => PopKcjsPage.Ins[code].visible);
  const marked = () =>
    (["sz", "sx", "py", "zm", "en"] as const).filter(
      (code) => PopKcjsPage.Ins[`${code}Btn`].img.source === "redCubeBottom_png",
    );

  // Neither "nl" nor an empty course has a text among the five tabs, so both fall back to "sz".
  test.each([
    ["sx", "sx"],
    ["nl", "sz"],
    ["", "sz"],
  ])("opens in course '%s' with that of '%s'", (course, tab) => {
    DBCenter.enter(course);
    open(PopKcjsPage.Ins);
    expect([shown(), marked()]).toEqual([[tab], [tab]]);
  });

  test("begins each text at its top", () => {
    const page = open(PopKcjsPage.Ins);
    // Scrolls the first text away from its top, so that the 0 below can only come from the change
    // of tab.
    page.kcScroller.content.y = -100;
    tap(page.enBtn);
    expect([shown(), marked(), page.kcScroller.scrollY]).toEqual([["en"], ["en"], 0]);
  });
});

test("sharing is asked of the host, as often as a parent likes", () => {
  const page = open(PopSharePage.Ins);
  // The second tap on the same button must send a second message, and the page stays open
  // throughout.
  for (const way of [page.haoyou, page.pyq, page.pyq]) tap(way);
  expect([sent, page.IsShow]).toEqual([["fx|1", "fx|2", "fx|2"], true]);
});

test("other apps open in the market, beside a banner that leaves with the page", () => {
  const page = open(PopAppPkgPage.Ins);
  // Packages are set for py and sx before the app opens, yet one app is offered. The market
  // message below shows that it is the one of py.
  expect(page.apps).toHaveLength(1);
  tap(page.apps[0]!);
  expect(page.IsShow).toBe(true);
  tap(page.popCloseBtn);
  expect(sent).toEqual(["showBannerAd|0", "intentMarket|app.pinyin", "closeBannerAd|0"]);
});

// Each page is given as a function, because the table is built while tests are collected, before
// beforeAll has opened the app.
describe.each([
  ["feedback", () => PopFeedBackPage.Ins, "请输入10个字以上的反馈", "问题反馈错误", "您的问题已经反馈成功"],
  [
    "a complaint",
    () => PopJubaotousuPage.Ins,
    "请输入10个字以上的举报投诉内容",
    "举报投诉错误",
    "举报投诉成功",
  ],
])("%s", (_, page, short, failed, done) => {
  test("is sent whole, and once", async () => {
    // A guest has an empty id, which goes to the server as "0".
    DBCenter.userid = "";
    const form = open(page());
    // Nine characters, one short of the ten that are needed: the notice appears and no request
    // leaves.
    form.feedBackInput.text = "一二三四五六七八九";
    tap(form.feedBackBtn);
    expect([form.feedBackNotice.text, asked]).toEqual([short, []]);

    // Put into the address as it is, this text would end at the "&" and add a second type. The
    // parameters read back below must be exactly three, with the text whole.
    const text = "声音&type=2\n没有了 100%";
    form.feedBackInput.text = text;
    reply = undefined;
    tap(form.feedBackBtn);
    await answered();
    expect(form.feedBackNotice.text).toBe(OFFLINE);

    // The loop assigns to the shared reply itself, so each round makes the server give the next
    // refusal. The form must stay usable after each one.
    for (reply of REFUSALS) {
      tap(form.feedBackBtn);
      await answered();
      expect(form.feedBackNotice.text).toBe(failed);
    }

    reply = "1";
    tap(form.feedBackBtn);
    await answered();
    // Once accepted, the same form sends nothing more. That leaves five requests: one offline,
    // three refused and one accepted.
    tap(form.feedBackBtn);
    expect(form.feedBackNotice.text).toBe(done);
    expect(asked.map(({ searchParams }) => [...searchParams])).toEqual(
      Array(5).fill([
        ["feedContent", text],
        ["userId", "0"],
        ["type", "1"],
      ]),
    );

    form.close();
    open(form);
    expect([form.feedBackInput.text, form.feedBackNotice.text]).toEqual(["", ""]);
    // A reopened form is a new one: even the same text may go out again, as the sixth request.
    form.feedBackInput.text = text;
    tap(form.feedBackBtn);
    expect(asked).toHaveLength(6);
  });

  test("ends before its address gets too long for a server", () => {
    const form = open(page());
    tap(form.feedBackInput);
    // Goes into the field that the tap has focused, as typing would. Each of these characters
    // takes nine in an address (%E5%AD%97), so all 2000 would need 18000. Between 7000 and 8000,
    // some 800 of them are left.
    document.execCommand("insertText", false, "字".repeat(2000));
    tap(form.feedBackBtn);
    const { length } = asked[0]!.href;
    expect([length > 7000, length < 8000]).toEqual([true, true]);
  });
});

describe("the user centre", () => {
  const told: string[] = [];
  // These listeners stay for the whole run, so the list is emptied before each test, after the
  // set-up that may itself send messages.
  MsgManager.on("updateUserInfo", () => told.push("user"));
  MsgManager.on("updateLessonInfo", () => told.push("lessons"));

  beforeEach(() => {
    localStorage.clear();
    DBCenter.enter("sx");
    // The account of user 7 is written to the store first, since classInit reads it from there.
    // The "&" in the token shows whether addresses are encoded, and area "0" means that none has
    // been chosen.
    for (const [key, value] of Object.entries({
      userid: "7",
      mobile: "13800000000",
      token: "t&1",
      areaId: "0",
    }))
      store.set(key, value);
    LessonManager.classInit();
    DBCenter.isShowAppMarket = "0";
    told.length = 0;
  });

  /** Answers the gate's question. */
  function pass(wait = SETTLED): void {
    // The gate must be open already. The two numbers are read from its question and the digits of
    // their product tapped one by one: 6 and 7 give 42, so the keys 4 and 2. The last wait lets
    // the gate open what lies behind it.
    const gate = PopParentPage.Ins;
    clock.advance(SETTLED);
    const [a = 0, b = 0] = gate.question.text.match(/\d+/g)!.map(Number);
    for (const digit of String(a * b)) tap(gate.numbers[Number(digit)]!);
    clock.advance(wait);
  }

  test("isn't there without a login, also if another page of the browser has logged out", () => {
    // Written to the store alone, as another page of the browser would do it: this page still
    // holds user 7 in memory. The gate has to notice and lead to the login.
    store.set("userid", "");
    store.set("sxLessons", ",sx_2_1");
    PopParentPage.Ins.open("userInfo");
    pass();
    expect([PopUserInfoPage.Ins.IsShow, screens.get("PopLoginPage").IsShow]).toEqual([false, true]);
    // The child goes on where the guest is, not where the account was.
    expect([told, LessonManager.CurentChapID]).toEqual([expect.arrayContaining(["user"]), "sx_2_1"]);
  });

  test.each<[string, (page: PopUserInfoPage) => void]>([
    ["a log-out", (page) => tap(page.logOutBtn)],
    ["a deletion", (page) => page.logOff()],
    ["the opening of all courses", (page) => page.unlockAll()],
    ["the return to locks", (page) => page.lockAll()],
    [
      "a new area",
      (page) => {
        page.areaIdInput.text = "01234";
        tap(page.areaIdConfirm);
      },
    ],
  ])("%s changes nothing of whom another page of the browser has logged in meanwhile", async (_, act) => {
    const page = open(PopUserInfoPage.Ins);
    // Another account with its own token, area, locks and progress, so that a write meant for user
    // 7 would show in at least one of them.
    const theirs = { userid: 8, token: "t8", areaId: 54321, isUnlockAll: 1, sxLessons: ",sx_2_1" };
    for (const [key, text] of Object.entries(theirs)) store.set(key, text);
    // A copy taken before the action, against which the whole store is compared afterwards.
    const stored = { ...localStorage };
    act(page);
    await answered();
    expect({ ...localStorage }).toEqual(stored);
    // The page closes and this page of the browser goes on as user 8, with that user's progress.
    expect([page.IsShow, DBCenter.userid, LessonManager.CurentChapID]).toEqual([false, "8", "sx_2_1"]);
  });

  test("takes no second tap that was meant for the gate, and has nothing final under its keys", () => {
    const page = PopUserInfoPage.Ins;
    PopParentPage.Ins.open("userInfo");
    // Half the usual wait: the user centre is already open but doesn't take taps yet, so a hasty
    // tap on the log-out button does nothing.
    pass(400);
    tap(page.logOutBtn);
    expect([page.IsShow, DBCenter.isLoggedIn]).toEqual([true, true]);
    clock.advance(SETTLED);
    // Boxes in the coordinates of the stage can be compared although they belong to different
    // pages. No key of the gate may lie over a button that logs out, unlocks or deletes.
    const keys = open(PopParentPage.Ins).numbers.map((key) => key.boxIn(stage.root));
    for (const button of [page.logOutBtn, page.unlockAllBtn, page.logOffBtn])
      expect(keys.filter((key) => key.intersects(button.boxIn(stage.root)))).toEqual([]);
  });

  test.each([
    ["7", false],
    ["8", true],
  ])(
    "hears of a deleted account after it has given up and closed; user %s stays: %s",
    async (userid, stays) => {
      // Will hold the resolver of the pending request, so that the test decides when the server
      // answers.
      let answer = (_: Response) => {};
      const server = vi.spyOn(window, "fetch").mockReturnValue(
        new Promise((resolve) => {
          answer = resolve;
        }),
      );
      onTestFinished(() => server.mockRestore());
      const page = open(PopUserInfoPage.Ins);
      tap(page.logOffBtn);
      pass();
      expect(page.userInfoNotice.text).toMatch("正在注销");
      // The page gives up waiting, but the request is still under way and the server may yet
      // delete the account.
      clock.advance(PATIENCE_MS);
      expect(page.userInfoNotice.text).toBe(OFFLINE);
      page.close();
      // The late answer concerns user 7. It must log out that user, but not user 8, who has come
      // in the meantime.
      DBCenter.userid = userid;
      answer({ ok: true, text: async () => "1" } as Response);
      await answered();
      expect([DBCenter.isLoggedIn, store.get("token") !== ""]).toEqual([stays, stays]);
    },
  );

  // An area has exactly five digits: these have four, a letter, and six.
  test.each(["1234", "1234a", "123456"])("takes no area '%s'", (typed) => {
    const page = open(PopUserInfoPage.Ins);
    page.areaIdInput.text = typed;
    tap(page.areaIdConfirm);
    expect([page.userInfoNotice.text, asked]).toEqual(["请输入正确的学区ID", []]);
  });

  // Areas are texts: as a number, 00000 would be the same as the "0" for no area. The last row has
  // a full-width zero and a trailing space, which must be gone before the request.
  test.each([
    ["01234", "01234"],
    ["00000", "00000"],
    ["０1234 ", "01234"],
  ])("of '%s' keeps the area %s that the server accepts", async (typed, area) => {
    const page = open(PopUserInfoPage.Ins);
    page.areaIdInput.text = typed;
    // A refused area must not be stored, and the same input can be confirmed again without
    // retyping.
    reply = "-3";
    tap(page.areaIdConfirm);
    await answered();
    expect([page.userInfoNotice.text, store.get("areaId")]).toEqual(["学区ID错误", "0"]);
    reply = "1";
    tap(page.areaIdConfirm);
    await answered();
    expect(asked.at(-1)!.search).toBe(`?areaId=${area}&userId=7&token=t%261`);
    expect([store.get("areaId"), page.areaId.text, page.areaId1.visible]).toEqual([area, area, false]);
    page.close();
    expect(open(page).areaId2.visible).toBe(true);
  });

  test("shows the zeros that an area has lost as a number", () => {
    // As a number 01234 has become 1234, and the page has to fill it up to five digits again.
    store.set("areaId", 1234);
    LessonManager.restoreAccount();
    expect(open(PopUserInfoPage.Ins).areaId.text).toBe("01234");
  });

  test.each(REFUSALS)("takes %j for neither a new area nor a deleted account", async (refusal) => {
    store.set("sxLessons", ",sx_3_1");
    reply = refusal;
    const page = open(PopUserInfoPage.Ins);
    page.areaIdInput.text = "01234";
    tap(page.areaIdConfirm);
    await answered();
    expect(page.userInfoNotice.text).toMatch(/错误|失败/);
    expect([store.get("areaId"), page.areaIdConfirm.touchable]).toEqual(["0", true]);
    tap(page.logOffBtn);
    pass();
    await answered();
    // The refusal must still be shown when the time for waiting has run out.
    clock.advance(PATIENCE_MS);
    expect(page.userInfoNotice.text).toMatch("注销失败");
    expect([DBCenter.isLoggedIn, store.get("sxLessons"), page.logOffBtn.touchable]).toEqual([
      true,
      ",sx_3_1",
      true,
    ]);
  });

  test("opens everything for a parent, for good", () => {
    const page = open(PopUserInfoPage.Ins);
    tap(page.unlockAllBtn);
    pass();
    expect(store.get("isUnlockAll")).toBe("1");
    expect(told).toContain("lessons");
    for (const course of ["sx", "py", "sz", "zm"] as const) {
      DBCenter.enter(course);
      LessonManager.classInit();
      expect(LessonManager.unLockArray).toEqual(expect.arrayContaining(LessonManager.LessonsArray[course]!));
      // An empty next chapter means that progress stands at the very end of the course, and this
      // holds for each course entered here.
      expect(LessonManager.getNextChapID(LessonManager.CurentChapID)).toBe("");
    }
    page.close();
    open(page);
    expect([page.unlockAllGroup.visible, page.lockAllGroup.visible]).toEqual([false, true]);
    // A mark of the English course, set to show that the return to locks leaves it alone.
    eDBCenter.ins.lessonSubjects[305] = 1;
    tap(page.lockAllBtn);
    pass();
    expect([page.unlockAllGroup.visible, store.get("isUnlockAll")]).toEqual([true, "0"]);
    expect(eDBCenter.ins.lessonSubjects[305]).toBe(1);
    // Locks return, but the progress stays at the last chapter.
    expect(store.get(courses.sx.lessons)).toBe(",sx_19_3");
  });

  test("logs out, and forgets all but the brain training", () => {
    store.set("nlLessons", "kept");
    store.set("sxLessons", ",sx_3_1");
    LessonManager.classInit();
    eDBCenter.ins.lessonSubjects[101] = 1;
    // Emptied again, since classInit may have sent messages and the first one after the log-out is
    // checked below.
    told.length = 0;
    const page = open(PopUserInfoPage.Ins);
    tap(page.logOutBtn);
    expect([DBCenter.isLoggedIn, DBCenter.mobile, store.get("token"), store.get("sxLessons")]).toEqual([
      false,
      "",
      "",
      "",
    ]);
    expect([store.get("nlLessons"), LessonManager.CurentChapID]).toEqual(["kept", "sx_1_1"]);
    expect([eDBCenter.ins.lessonSubjects[101], page.IsShow, told[0]]).toEqual([0, false, "user"]);
    // The next home reads the empty texts again.
    LessonManager.classInit();
    expect([DBCenter.userid, DBCenter.areaId]).toEqual([0, 0]);
  });

  test("deletes the account only for a parent, who is logged out once it is gone", async () => {
    // Keys that end in the id of this user. "challengeDays_17" below ends in 7 too, but belongs to
    // user 17, so deletion must go by the whole id.
    const own = ["challengeRes_7", "challengeDays_7", "unreported_3_7"];
    for (const key of ["sx_unit_1", "py_test", "backMaxGuan", ...own]) store.set(key, 3);
    keepDayResult("today", { score: 95, sTime: 200 });
    store.set("challengeDays_17", "another user's");
    reply = undefined;
    const page = open(PopUserInfoPage.Ins);
    tap(page.logOffBtn);
    // The tap only opens the gate: nothing is asked of the server before the right answer.
    expect([asked, DBCenter.isLoggedIn]).toEqual([[], true]);
    pass();
    expect(asked[0]!.search).toMatch(/^\?userId=7&token=t%261&random=0\.\d+$/);
    await answered();
    expect([DBCenter.isLoggedIn, page.IsShow, page.userInfoNotice.text]).toEqual([true, true, OFFLINE]);
    expect(store.get("sx_unit_1")).toBe("3");
    reply = "1";
    // Called directly, which skips the gate that was passed above.
    page.logOff();
    await answered();
    expect([DBCenter.isLoggedIn, page.IsShow]).toEqual([false, false]);
    // A key whose text is empty counts as gone, so only entries with text are compared.
    expect(Object.entries(localStorage).filter(([, text]) => text)).toEqual([
      ["challengeDays_17", "another user's"],
    ]);
  });

  test("can't delete the account in the edition of an app market", () => {
    DBCenter.isShowAppMarket = "1";
    expect(open(PopUserInfoPage.Ins).logOffBtn.visible).toBe(false);
  });

  test("offers a newer package and shows how it comes", () => {
    const page = open(PopUserInfoPage.Ins);
    // Version 3 is no newer than the running package, so there is nothing to offer; 4 is.
    page.onVersionComplete("3");
    expect(page.updateGameBtn.visible).toBe(false);
    page.onVersionComplete("4");
    tap(page.updateGameBtn);
    expect([sent, page.updating.visible]).toEqual([[`updateGame|4|${Config.updateUrl}`], true]);
    // Up to 99 the number is a percentage, as 40 shows; 100 stands for unpacking and 101 for the
    // end.
    const texts = ["40", "100", "101"].map((progress) => {
      DBCenter.updateGameProgress = progress;
      MsgManager.emit("updateGameProgress");
      return page.classDesc.text;
    });
    expect(texts).toEqual([
      "正在下载资源包。。。40%",
      "正在解压资源包。。。",
      "系统升级完成，请关闭APP重新打开。",
    ]);
    // The progress display goes after a while, but its last text stays as a notice, because the
    // parent still has to restart the app.
    clock.advance(2000);
    expect([page.updating.visible, page.userInfoNotice.text]).toEqual([false, texts[2]]);
  });

  test("leads to the feedback form", () => {
    const page = open(PopUserInfoPage.Ins);
    tap(page.feedBackBtn);
    expect([page.IsShow, screens.get("PopFeedBackPage").IsShow]).toEqual([false, true]);
  });
});
