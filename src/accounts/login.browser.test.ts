/*
 * Drives the login and registration pages by taps and typing against a fetch that answers from a
 * table, and checks what is stored, shown and sent. Before each test the store, DBCenter, asked
 * and answers are set back, and afterwards the pop-ups are closed, since the pages are single
 * instances that all tests share. Two kinds of time pass: clock.advance moves the app's timers,
 * while answered waits a few real milliseconds for the promises of the calls. open, fill and press
 * are the usual path; a test that needs an answer to come late taps by itself and waits
 * afterwards.
 */
import { afterEach, beforeAll, beforeEach, describe, expect, onTestFinished, test, vi } from "vitest";
import { MsgManager } from "#core/buses";
import { UIManager } from "#core/UIManager";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { reportProgress } from "#course/LMsdk";
import { clock } from "#platform/clock";
import { store } from "#platform/store";
import type { TextInput } from "#platform/view/TextInput";
import { openApp } from "#test/app";
import { tap } from "#test/finger";
import { PopLoginPage } from "./PopLoginPage";
import { PopRegPage } from "./PopRegPage";
import { OFFLINE, PATIENCE_MS } from "./Popup";
import { PopXyPage } from "./PopXyPage";

const MOBILE = "13800138000";
/** The next tap isn't the last one's second half. */
const SETTLED = 600;
/**
 * The "null" and the empty text are entries without a chapter, which must leave the progress on
 * the device as it is.
 */
const ACCOUNT = {
  userId: 7,
  mobile: MOBILE,
  token: "t7",
  areaId: 12345,
  classProcess: [
    { type: 3, process: ",sx_2_1" },
    { type: 4, process: "null" },
    { type: 5, process: "" },
    { type: 6, process: ",nl_1" },
  ],
};

/** What was asked of the server, and what it answers by call; a call without an answer fails. */
const asked: [call: string, query: Record<string, string>][] = [];
/**
 * A test may change it before it opens a page, as beforeEach puts a new one in place.
 */
let answers: Record<string, string> = {};

beforeAll(() => openApp());

beforeEach(() => {
  for (const key of ["userid", "mobile", "token", "areaId"]) store.set(key, "");
  for (const { lessons } of Object.values(courses)) store.set(lessons, "");
  // These keys end in a course's number and a user's id, so they are found by their beginning.
  store.remove((key) => key.startsWith("unreported_"));
  Object.assign(DBCenter, { userid: 0, mobile: "", token: "", areaId: 0, deviceId: "d&1" });
  DBCenter.enter("sx");
  LessonManager.classInit();
  // Emptied and not replaced, as it is a constant that the stub and the tests share.
  asked.length = 0;
  answers = { regMsg: "welcome", loginOrReg: JSON.stringify(ACCOUNT), userReg: JSON.stringify(ACCOUNT) };
  vi.stubGlobal("fetch", async (address: string) => {
    const { pathname, searchParams } = new URL(address, location.href);
    // A call is known by the name of its script, so the query and the folder don't matter here.
    const call = pathname.match(/(\w+)\.php$/)![1]!;
    asked.push([call, Object.fromEntries(searchParams)]);
    // An empty answer still succeeds with 200; a call fails with 500 when its key is missing.
    return new Response(answers[call] ?? "", { status: call in answers ? 200 : 500 });
  });
});

afterEach(() => {
  // Goes through a copy, because closing a view may take it out of the list that is being walked.
  for (const view of [...UIManager.uiLayer.children]) (view as unknown as { close(): void }).close();
  vi.unstubAllGlobals();
});

const answered = () => new Promise((go) => setTimeout(go, 5));

/**
 * As course number and chapter, such as "3:sx_9_1", in the order in which they were sent.
 */
const reported = () =>
  asked.filter(([call]) => call === "updateLessonInfo").map(([, { type, lessons }]) => `${type}:${lessons}`);

/**
 * Replaces the whole text of the field and fires the event that a keyboard would, so the page's
 * own handling of input runs.
 */
function type(field: TextInput, text: string): void {
  tap(field);
  const element = document.activeElement as HTMLInputElement;
  element.value = text;
  element.dispatchEvent(new InputEvent("input"));
  field.blur();
}

/**
 * Waiting for the answer makes the notice from the server stand before the test goes on, and
 * regMsg the first entry in asked.
 */
async function open<P extends PopLoginPage | PopRegPage>(page: P, reason?: string): Promise<P> {
  page.open(reason);
  clock.advance(SETTLED);
  await answered();
  return page;
}

/**
 * Fills what is visible, so it serves both ways to log in; the field of the other way stays empty.
 * The tap on the consent toggles it, so a further tap takes it back.
 */
function fill(page: PopLoginPage | PopRegPage): void {
  type(page.mobile, MOBILE);
  if (page.code.visible) type(page.code, "123456");
  if (page.pwd.visible) type(page.pwd, "a&b=c#+%");
  tap(page.agreeXyCheck);
}

async function press(page: PopLoginPage | PopRegPage): Promise<void> {
  tap(page.submitBtn);
  await answered();
}

describe("the login", () => {
  // The sz progress must survive, as the account has only "null" for that course. The page has to
  // be closed by the time the app is told, which is why IsShow is noted with each event.
  test("stores the account and the progress that the server has, and tells the app", async () => {
    store.set("szLessons", ",sz_天_drill");
    const page = await open(PopLoginPage.Ins);
    const told: unknown[] = [];
    const hear = ({ name }: { name: string }) => told.push([name, page.IsShow]);
    for (const name of ["updateUserInfo", "updateLessonInfo"]) MsgManager.on(name, hear);
    fill(page);
    await press(page);
    for (const name of ["updateUserInfo", "updateLessonInfo"]) MsgManager.off(name, hear);
    // The first entry is regMsg, asked by the opening.
    expect(asked[1]).toMatchObject(["loginOrReg", { type: "1", mobile: MOBILE, code: "123456" }]);
    expect(asked[1]![1]).not.toHaveProperty("pwd");
    expect(["userid", "mobile", "token", "areaId"].map((key) => store.get(key))).toEqual([
      "7",
      MOBILE,
      "t7",
      "12345",
    ]);
    expect(DBCenter.isLoggedIn).toBe(true);
    expect([store.get("sxLessons"), store.get("szLessons")]).toEqual([",sx_2_1", ",sz_天_drill"]);
    expect(LessonManager.CurentChapID).toBe("sx_2_1");
    expect(told).toContainEqual(["updateUserInfo", false]);
    expect([page.pwd.text, page.code.text]).toEqual(["", ""]);
  });

  // The columns are the course, the progress here, that in the account, what must be stored
  // afterwards and what is reported. The further one stays, and the server is told when it lies
  // here: sx_9_1 beats sx_2_1 and is reported, but gives way to sx_10_1, which a comparison of
  // texts would put first. In sx_3_1,sx_99_1,sx_4_1 the last one wins, yet in
  // sx_4_1,sx_99_1,sx_3_1 it is sx_99_1, as the sx_3_1 after it is no further than sx_4_1.
  test.each([
    ["sx", ",sx_9_1", "sx_2_1", ",sx_9_1", ["3:sx_9_1"]],
    ["sx", ",sx_9_1", "sx_10_1", ",sx_10_1", []],
    ["sx", ",sx_9_1", "sx_9_1", ",sx_9_1", []],
    ["sx", ",sx_9_1", "undefined", ",sx_9_1", ["3:sx_9_1"]],
    ["sx", ",sx_2_1", "sx_3_99", ",sx_3_99", []],
    ["sx", ",sx_2_1", "sx_4_1,sx_99_1,sx_3_1", ",sx_99_1", []],
    ["sx", "", "sx_3_1,sx_99_1,sx_4_1", ",sx_4_1", []],
    ["sx", "", "sx_99_1", ",sx_99_1", []],
    ["sx", ",sx_2_1", "sx_99_1", ",sx_99_1", ["3:sx_2_1", "3:sx_99_1"]],
    ["sx", "", "sx_99_1,sx_2_1,sx_99_1", ",sx_99_1", []],
    ["sx", ",sx_99_1", "sx_3_1", ",sx_99_1", ["3:sx_99_1"]],
    ["py", ",py_a_read", "py_a_write", ",py_a_read", ["2:py_a_read"]],
    ["en", ",0", "", ",0", []],
    ["en", ",805", "203", ",805", ["1:805"]],
    ["en", ",805", "101,1001,203", ",1001", []],
    ["en", ",205", "299", ",299", []],
  ] as const)(
    "%s at %j here and %j in the account is kept as %j",
    async (course, own, process, kept, reports) => {
      // This type is the course's number and hides the helper of that name within the test; fill
      // still uses the helper.
      const { type, lessons } = courses[course];
      store.set(lessons, own);
      answers.loginOrReg = JSON.stringify({ ...ACCOUNT, classProcess: [{ type, process }] });
      const page = await open(PopLoginPage.Ins);
      fill(page);
      await press(page);
      expect([DBCenter.isLoggedIn, page.IsShow]).toEqual([true, false]);
      expect([store.get(lessons), reported()]).toEqual([kept, reports]);
    },
  );

  test("brings back what this account did here, and the server never answered", async () => {
    // The key names course 3 and user 7, who logs in here. The next one belongs to user 17, so its
    // chapter must not turn up in the progress of this account.
    store.set("unreported_3_7", "sx_5_1");
    store.set("unreported_4_17", "sz_天_drill");
    const page = await open(PopLoginPage.Ins);
    fill(page);
    await press(page);
    expect([store.get("sxLessons"), store.get("szLessons"), reported()]).toEqual([
      ",sx_5_1",
      "",
      ["3:sx_5_1"],
    ]);
  });

  // The columns are the chapters waiting here, those in the account, what is kept and what is
  // reported. Several waiting chapters are sent one by one and in their order: sx_2_1,sx_98_1
  // gives two reports, and the account's sx_99_1 follows as a third, because it has to stay the
  // last.
  test.each([
    ["sx_2_1,sx_98_1", "sx_98_1,sx_99_1", ",sx_99_1", ["3:sx_2_1", "3:sx_98_1", "3:sx_99_1"]],
    ["sx_2_1", "sx_99_1", ",sx_99_1", ["3:sx_2_1", "3:sx_99_1"]],
    ["sx_99_1", "sx_99_1,sx_2_1", ",sx_99_1", ["3:sx_99_1"]],
    ["sx_5_1", "sx_3_1,sx_99_1,sx_4_1", ",sx_5_1", ["3:sx_5_1"]],
  ])("with %s waiting here and %s in the account keeps %s", async (waiting, process, kept, reports) => {
    store.set("unreported_3_7", waiting);
    answers.loginOrReg = JSON.stringify({ ...ACCOUNT, classProcess: [{ type: 3, process }] });
    const page = await open(PopLoginPage.Ins);
    fill(page);
    await press(page);
    expect([store.get("sxLessons"), reported()]).toEqual([kept, reports]);
  });

  test("brings back a report that the server took while it answered the login", async () => {
    answers = { ...answers, loginOrReg: JSON.stringify({ ...ACCOUNT, userId: 17 }), updateLessonInfo: "1" };
    const page = await open(PopLoginPage.Ins);
    fill(page);
    // Sent before the login, whose answer still has just sx_2_1. Since the server takes the
    // report, nothing is left waiting in the store, and the page itself must remember sx_5_1 to
    // keep it.
    reportProgress({ type: 3, userId: 17, token: "t17" }, "sx_5_1");
    await answered();
    expect(store.get("unreported_3_17")).toBeNull();
    await press(page);
    // A single report: what the server has taken isn't sent again after the login.
    expect([store.get("sxLessons"), reported()]).toEqual([",sx_5_1", ["3:sx_5_1"]]);
  });

  // While load is pending no login may be sent, and the patience runs out as it does for a silent
  // server. The second press waits for the same promise, so come releases both attempts at once;
  // exactly one login shows that the abandoned attempt does nothing more.
  test("has all that it needs before the server is asked, or gives up", async () => {
    let come = () => {};
    const load = vi.spyOn(LessonManager, "load").mockReturnValue(
      new Promise((resolve) => {
        come = resolve;
      }),
    );
    // Put back even if the test fails, or later logins would wait for ever.
    onTestFinished(() => load.mockRestore());
    const logins = () => asked.filter(([call]) => call === "loginOrReg");
    const page = await open(PopLoginPage.Ins);
    fill(page);
    await press(page);
    expect([logins(), page.notice.text, page.submitBtn.touchable]).toEqual([[], "正在登陆...", false]);
    clock.advance(PATIENCE_MS);
    await answered();
    expect([logins(), page.notice.text, page.submitBtn.touchable]).toEqual([[], OFFLINE, true]);
    await press(page);
    come();
    await answered();
    expect([logins().length, DBCenter.isLoggedIn, store.get("sxLessons")]).toEqual([1, true, ",sx_2_1"]);
  });

  test.each([
    { classProcess: { 3: "x" } },
    { classProcess: [null, { type: 3, process: {} }] },
    { mobile: undefined },
  ])("passes over what it can't read in %j", async (odd) => {
    // JSON leaves out an undefined field, so the last case is an answer without a mobile, for
    // which the typed number is stored.
    answers.loginOrReg = JSON.stringify({ ...ACCOUNT, classProcess: [], ...odd });
    const page = await open(PopLoginPage.Ins);
    fill(page);
    await press(page);
    expect([page.IsShow, DBCenter.isLoggedIn]).toEqual([false, true]);
    expect([store.get("mobile"), store.get("sxLessons")]).toEqual([MOBILE, ""]);
  });

  // Two rounds of submitting and changing the way to log in: the notice about the empty code goes
  // with the code field, and that about the empty password with the password field. The number is
  // needed both ways, so its notice outlives the change.
  test("drops a notice about the code or the password together with its field, and no other", async () => {
    const page = await open(PopLoginPage.Ins);
    fill(page);
    page.code.text = "";
    const notices = [];
    for (const part of [page.submitBtn, page.loginTypeBtn, page.submitBtn, page.loginTypeBtn]) {
      tap(part);
      notices.push(page.notice.text);
    }
    type(page.mobile, "138");
    tap(page.submitBtn);
    tap(page.loginTypeBtn);
    expect([...notices, page.notice.text]).toEqual([
      "请输入正确的验证码",
      "",
      "请输入6个字符以上的密码",
      "",
      "请输入正确的手机号",
    ]);
  });

  // The way to log in changes while the answer is under way. What concerns the code alone is then
  // out of place, so neither a code that was sent nor a wrong one is told; an unknown user is told
  // all the same.
  test.each([
    ["sendCode", "userSms", "1", "welcome"],
    ["sendCode", "userSms", "-3", "用户不存在"],
    ["submitBtn", "loginOrReg", "-5", ""],
    ["submitBtn", "loginOrReg", "-3", "该手机号用户不存在"],
  ] as const)(
    "after %s and a change to the password, %s is answered by %s, and the notice is '%s'",
    async (button, call, answer, notice) => {
      answers[call] = answer;
      const page = await open(PopLoginPage.Ins);
      fill(page);
      // A known text, which shows whether the answer has written over it.
      page.notice.text = "welcome";
      tap(page[button]);
      // Tapped without waiting in between, so the answer finds the field already changed.
      tap(page.loginTypeBtn);
      await answered();
      expect([page.notice.text, page.submitBtn.touchable]).toEqual([notice, true]);
    },
  );

  // Unless it is escaped, the & in the password would begin a new parameter and the # would cut
  // off the rest. The stub reads the query back, so equal texts prove the escaping, also for the
  // device's id.
  test("by password sends it as it was typed", async () => {
    const page = await open(PopLoginPage.Ins);
    tap(page.loginTypeBtn);
    fill(page);
    await press(page);
    expect(asked.at(-1)).toMatchObject(["loginOrReg", { type: "0", pwd: "a&b=c#+%", deviceId: "d&1" }]);
    expect(asked.at(-1)![1]).not.toHaveProperty("code");
  });

  // Known refusals have their own text. What isn't an account, be it a page of HTML, null, a
  // userId of 0 or a failed call, is told like a lost connection.
  test.each([
    ["code", "-1", "手机号或者密码不能为空"],
    ["code", "-4", "手机号或者密码错误"],
    ["code", "-5", "验证码错误"],
    ["pwd", "-2", "手机号或者验证码不能为空"],
    ["pwd", "-5", "验证码错误"],
    ["pwd", "-6", "一个账号只能登陆5台设备"],
    ["code", "<html>busy</html>", OFFLINE],
    ["code", "null", OFFLINE],
    ["code", '{"userId":0,"token":"t"}', OFFLINE],
    ["code", undefined, OFFLINE],
  ] as const)(
    "by %s that is answered by %s says why it failed, and can be tried again",
    async (by, answer, text) => {
      // Without its key the stub fails the call with 500.
      if (answer === undefined) delete answers.loginOrReg;
      else answers.loginOrReg = answer;
      const page = await open(PopLoginPage.Ins);
      if (!page[by].visible) tap(page.loginTypeBtn);
      fill(page);
      await press(page);
      expect([page.notice.text, page.IsShow, DBCenter.isLoggedIn]).toEqual([text, true, false]);
      // The second press reaches the server just if the button was armed again.
      await press(page);
      expect(asked.filter(([call]) => call === "loginOrReg")).toHaveLength(2);
    },
  );

  test("needs the consent, and goes on once it is given", async () => {
    const page = await open(PopLoginPage.Ins);
    fill(page);
    // Takes back the tick that fill has set.
    tap(page.agreeXyCheck);
    await press(page);
    clock.advance(SETTLED);
    // The last call is still regMsg, so nothing was sent without the consent.
    expect([asked.at(-1)![0], PopXyPage.Ins.IsShow]).toEqual(["regMsg", true]);
    // No second tap on the submit button follows: the event that PopXyPage emits must carry the
    // login on.
    tap(PopXyPage.Ins.agree);
    await answered();
    expect([page.IsShow, PopXyPage.Ins.IsShow, DBCenter.isLoggedIn]).toEqual([false, false, true]);
  });

  test("tells the caller's reason once, else the server's notice", async () => {
    const page = await open(PopLoginPage.Ins, "first log in");
    // With a reason to show, the server isn't even asked for its notice; the next opening, without
    // one, asks again.
    expect([page.notice.text, asked]).toEqual(["first log in", []]);
    page.close();
    await open(page);
    expect(page.notice.text).toBe("welcome");
  });

  test("tells all that the operator writes, whichever way a parent logs in", async () => {
    // The text speaks of both the password and the code. A change of the way to log in drops the
    // form's own notices about either, but must not take this one for such.
    answers.regMsg = "忘记密码请用验证码登录";
    const page = await open(PopLoginPage.Ins);
    const notices = [page.notice.text];
    for (let changes = 0; changes < 2; changes++) {
      tap(page.loginTypeBtn);
      notices.push(page.notice.text);
    }
    expect(notices).toEqual(Array(3).fill(answers.regMsg));
  });

  // A refusal and a page of HTML aren't shown. In the last case the form has complained about the
  // number before the answer comes, and that complaint stays.
  test.each([
    ["<html>busy</html>", ""],
    ["-1", ""],
    ["welcome", "请输入正确的手机号"],
  ])("shows no notice %s that is a refusal, or comes when there is more to say", async (notice, text) => {
    answers.regMsg = notice;
    const page = PopLoginPage.Ins;
    // Not through open, which would wait for the answer before the tap.
    page.open();
    clock.advance(SETTLED);
    if (text) tap(page.submitBtn);
    await answered();
    expect([asked.length, page.notice.text]).toEqual([1, text]);
  });

  test("drops an answer that comes after the page has closed", async () => {
    const page = await open(PopLoginPage.Ins);
    fill(page);
    tap(page.submitBtn);
    page.close();
    // The same instance is shown again when the answer to the first opening comes, so a check of
    // IsShow alone would let it in.
    await open(page);
    expect([page.IsShow, page.notice.text, DBCenter.isLoggedIn]).toEqual([true, "welcome", false]);
  });
});

// The columns are what is typed, what stays in the field, the notice and how many codes are asked
// for. From 138 0013 80009 the spaces go and so does the twelfth digit; +86 or 0086 before a whole
// number is dropped, and full-width digits become plain ones.
test.each([
  ["1380a", "1380", "", 0],
  ["23800138000", "23800138000", "请输入正确的手机号", 0],
  ["138 0013 80009", MOBILE, "", 1],
  ["+86 138 0013 8000", MOBILE, "", 1],
  ["0086 138 0013 8000", MOBILE, "", 1],
  ["１３８００１３８０００", MOBILE, "", 1],
  ["861", "1", "", 0],
  ["8612345678", "8612345678", "", 0],
])("of %s the number %s stays, and a code can be sent to a right one", async (typed, text, notice, sent) => {
  const page = await open(PopLoginPage.Ins);
  type(page.mobile, typed);
  tap(page.sendCode);
  expect([page.mobile.text, page.notice.text]).toEqual([text, notice]);
  expect(asked.filter(([call]) => call === "userSms")).toHaveLength(sent);
});

// Changing the text during a composition would disturb the input method, so the full-width digits
// stay until compositionend and become plain ones then.
test("a number is left alone while an input method composes it", async () => {
  const page = await open(PopLoginPage.Ins);
  tap(page.mobile);
  const element = document.activeElement as HTMLInputElement;
  const composed = "１３８００１３８０００";
  element.value = composed;
  element.dispatchEvent(new InputEvent("input", { isComposing: true }));
  expect([element.value, page.notice.text]).toEqual([composed, ""]);
  element.dispatchEvent(new CompositionEvent("compositionend"));
  expect(element.value).toBe(MOBILE);
  page.mobile.blur();
});

test("the next code can be had after a minute, whatever is typed meanwhile", async () => {
  answers.userSms = "1";
  const page = await open(PopLoginPage.Ins);
  type(page.mobile, MOBILE);
  tap(page.sendCode);
  await answered();
  expect([page.notice.text, page.sendCode.caption.text]).toEqual(["验证码已发送请注意查看", "60秒后重发"]);
  // Typing the number anew must not end the wait, and the tap after it sends nothing: of three
  // taps two reach the server.
  type(page.mobile, MOBILE);
  tap(page.sendCode);
  // After 60 seconds the caption counts 0 and the button still waits; it takes one second more to
  // come free.
  clock.advance(60_000);
  expect(page.sendCode.caption.text).toBe("0秒后重发");
  clock.advance(1000);
  expect(page.sendCode.caption.text).toBe("发送验证码");
  tap(page.sendCode);
  expect(asked.filter(([call]) => call === "userSms")).toHaveLength(2);
});

// After the form come the user and the mark for opened courses that the other page stores, then
// the area and sx progress expected afterwards. User 8 is somebody else. User 7 is the same
// account, but with a mark of 1 or even 0 its progress wasn't earned and goes too. The
// registration leaves the area empty, though the answer has one.
test.each([
  ["login", "another account", () => PopLoginPage.Ins, 8, "", "12345", ",sx_2_1"],
  ["registration", "another account", () => PopRegPage.Ins, 8, "", "", ""],
  ["login", "courses that a parent has opened", () => PopLoginPage.Ins, 7, 1, "12345", ",sx_2_1"],
  ["login", "courses that a parent had opened", () => PopLoginPage.Ins, 7, 0, "12345", ",sx_2_1"],
] as const)(
  "the %s takes over nothing of %s, if another page of the browser has logged in",
  async (_, __, form, userid, isUnlockAll, area, progress) => {
    const page = await open(form());
    const theirs = { userid, areaId: 54321, isUnlockAll, sxLessons: ",sx_9_1", enLessons: ",805" };
    // Written straight into the store while the form is open, as another page would, so DBCenter
    // knows nothing of it.
    for (const [key, text] of Object.entries(theirs)) store.set(key, text);
    fill(page);
    await press(page);
    expect(Object.keys(theirs).map((key) => store.get(key))).toEqual(["7", area, "", progress, ""]);
    // Nothing is reported either, or the account would get chapters of the other one.
    expect([String(DBCenter.areaId || ""), reported()]).toEqual([area, []]);
  },
);

describe("the registration", () => {
  test("logs the new account in and hands it the progress of the device", async () => {
    const login = await open(PopLoginPage.Ins);
    tap(login.regBtn);
    const page = PopRegPage.Ins;
    clock.advance(SETTLED);
    expect([login.IsShow, page.IsShow]).toEqual([false, true]);
    // Progress from before there was an account: sx_3_1 must stay, though the answer names sx_2_1,
    // and the server has to hear of it.
    store.set("sxLessons", ",sx_3_1");
    store.set("enLessons", ",805");
    fill(page);
    await press(page);
    expect(reported()).toEqual(["3:sx_3_1", "1:805"]);
    expect(asked.at(-1)![1]).toMatchObject({ userId: "7", token: "t7" });
    // Third from the end, as the two reports follow it. The classType is the number of sx, the
    // course that beforeEach enters.
    expect(asked.at(-3)).toMatchObject(["userReg", { code: "123456", pwd: "a&b=c#+%", classType: "3" }]);
    expect([page.IsShow, DBCenter.token, store.get("token")]).toEqual([false, "t7", "t7"]);
    expect([store.get("areaId"), store.get("sxLessons")]).toEqual(["", ",sx_3_1"]);
  });

  // The welcome stays when the code was sent, unlike in the login, which says so. The call is sms
  // here and userSms there.
  test.each([
    ["1", "welcome"],
    ["-2", "该手机已经注册过"],
    ["-6", "验证码发送失败，请稍后再试"],
  ])("is silent only about a code that was sent: %s", async (answer, notice) => {
    answers = { regMsg: "welcome", sms: answer };
    const page = await open(PopRegPage.Ins);
    page.mobile.text = MOBILE;
    tap(page.sendCode);
    await answered();
    expect(page.notice.text).toBe(notice);
  });

  // The number comes first, then the code, then the password, one notice at a time. Up to the end
  // regMsg is the sole call, so an unfinished form never reaches the server, and the refused code
  // starts no countdown.
  test("asks for what is missing, in order", async () => {
    const page = await open(PopRegPage.Ins);
    tap(page.sendCode);
    expect([page.notice.text, page.sendCode.caption.text]).toEqual(["请输入正确的手机号", "发送验证码"]);
    type(page.mobile, MOBILE);
    await press(page);
    expect(page.notice.text).toBe("请输入正确的验证码");
    type(page.code, "123456");
    await press(page);
    expect(page.notice.text).toBe("请输入6个字符以上的密码");
    expect(asked.map(([call]) => call)).toEqual(["regMsg"]);
  });
});
