/*
 * Plays the daily challenge in a browser, from its menu through the quiz and back, with the server
 * replaced at `window.fetch`. Requests gather in `asked` and are answered with `reply`; both are
 * reset before each test, as are the storage and the login. The date stands still until a test
 * moves it with `at`, while the quiz's timer is run down through the platform's `clock`. Menu and
 * quiz are the same instances in all tests, so open panels are closed after each one.
 */
import { afterEach, beforeAll, beforeEach, expect, test, vi } from "vitest";
import { Panel } from "#core/Panel";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { lastResult } from "#course/results";
import { clock } from "#platform/clock";
import { store } from "#platform/store";
import { ChallengeMainPanel } from "#screens/ChallengeMainPanel";
import type { ChallengeGrid } from "#screens/tiles/ChallengeGrid";
import type { ChallengePrizeGrid } from "#screens/tiles/ChallengePrizeGrid";
import { openApp } from "#test/app";
import { type Elsewhere, standIns } from "#test/elsewhere";
import { liftHand, tap } from "#test/finger";
import { players } from "#test/players/index";
import { GameChallengePanel } from "./GameChallengePanel";

let menu: ChallengeMainPanel;
let quiz: GameChallengePanel;
let elsewhere: Record<"ZimuVireoMainPanel" | "PopLoginPage", Elsewhere>;
/** What the server was asked, and what it says. */
const asked: URL[] = [];
let reply = "";

beforeAll(async () => {
  await openApp();
  [menu, quiz] = [ChallengeMainPanel.Ins, GameChallengePanel.Ins];
  const { fetch } = window;
  // Only addresses with "api/" in them get the made-up reply. Others, such as the app's own files,
  // still need the real `fetch`, which is why it is kept above.
  window.fetch = async (address, options) => {
    if (!String(address).includes("api/")) return fetch(address, options);
    asked.push(new URL(String(address), location.href));
    return new Response(reply);
  };
});

beforeEach(() => {
  // Only `Date` is faked, so `setTimeout` and `vi.waitFor` go on in real time. Months count from
  // 0: 4 is May.
  vi.useFakeTimers({ toFake: ["Date"], now: new Date(2026, 4, 10, 9) });
  localStorage.clear();
  elsewhere = standIns("ZimuVireoMainPanel", "PopLoginPage");
  // The "&" in the token shows whether it is escaped in the address: it has to arrive as "a%26b".
  Object.assign(DBCenter, { userid: "7", token: "a&b", httpReqTime: 0 });
  DBCenter.enter("zm");
  asked.length = 0;
  reply = "";
});

afterEach(() => {
  // The list is copied first, because closing a screen may change it during the loop.
  for (const screen of [...UIManager.uiLayer.children]) if (screen instanceof Panel) screen.close();
  vi.useRealTimers();
});

const at = (day: number, hour = 9, minute = 0) => vi.setSystemTime(new Date(2026, 4, day, hour, minute));
/**
 * Results are stored for each user under a key that ends in the user's id. An empty entry is read
 * as null.
 */
const stored = (key: string) => JSON.parse(store.get(`${key}_${DBCenter.userid}`) || "null");

/** Takes the whole challenge, with so many right answers. */
function take(right: number): void {
  quiz.open();
  // One touch starts the test, and each of the 20 questions takes two, the choice and the button
  // to go on: 1 + 2 * 20 = 41. With `right` 19, touches 0 to 38 go right and the last two give a
  // wrong answer.
  for (let i = 0; i < 41; i++) {
    liftHand();
    players.GameChallengePanel!(quiz, i <= 2 * right);
  }
}

/**
 * Waits for a row in today's list, so a reply that is waited for needs at least one place in
 * `today`.
 */
const replied = () => vi.waitFor(() => expect(menu.todayList.content.children).not.toHaveLength(0));

/**
 * A score that is hidden is given as false, whatever text its label still holds.
 */
const own = () => ({
  today: [menu.todayMyStime.text, menu.todayMyScore.visible && menu.todayMyScore.text],
  yesterday: [menu.yesterdayMyStime.text, menu.yesterdayMyScore.visible && menu.yesterdayMyScore.text],
});

test("five questions of each course are asked once a day, and the server hears how it went", () => {
  take(19);
  const { score, chooseArray } = lastResult("challengeRes_7")!;
  expect(score).toBe("95");
  for (const project of ["sx", "zm", "py", "sz"]) {
    expect(chooseArray.filter((question) => question.project === project)).toHaveLength(5);
  }
  const { sTime } = stored("todayChallengeRes");
  expect(sTime).toBeGreaterThan(10);
  expect(stored("todayChallengeRes")).toEqual({ score: "95", sTime, date: "2026-05-10" });
  // The last parameter is the score times the seconds, so it changes with either of them.
  expect(asked.map(({ pathname, search }) => [pathname, search])).toEqual([
    ["/api/challengeRes.php", `?&userId=7&token=a%26b&st=${sTime}&s=${95 * sTime}`],
  ]);

  liftHand();
  tap(quiz.backBtn);
  // The quiz asks about four courses, yet the course that was entered before is still the current
  // one.
  expect([quiz.IsShow, menu.IsShow, DBCenter.CurentProject]).toEqual([false, true, "zm"]);
  expect(asked[1]!.pathname).toBe("/api/challenge.php");

  const startAgain = () => {
    liftHand();
    quiz.open();
    liftHand();
    tap(quiz.startBtn);
  };
  startAgain();
  expect([quiz.test.visible, quiz.descLable.text]).toEqual([
    false,
    "今天已经参加过挑战了，明天再来参加挑战吧！",
  ]);
  // One minute past midnight is only some 15 hours after the first run: the calendar day counts,
  // not 24 hours.
  at(11, 0, 1);
  startAgain();
  expect(quiz.test.visible).toBe(true);
});

test("days in a row are counted for each user", () => {
  const days = (user: string, day: number) => {
    DBCenter.userid = user;
    at(day);
    take(20);
    quiz.open();
    return quiz.challengeDaysLabel.text;
  };
  // User 7 gets 1, 2 and 3 on the 10th, 11th and 12th, and falls back to 1 on the 14th because the
  // 13th was missed. User 8 has a count of its own, 1 on the 11th.
  expect([days("7", 10), days("7", 11), days("8", 11), days("7", 12), days("7", 14)]).toEqual([..."12131"]);
});

test("time runs out after 901 seconds, and a run that is left doesn't use up the day", () => {
  quiz.open();
  players.GameChallengePanel!(quiz, true);
  liftHand();
  players.GameChallengePanel!(quiz, true);
  tap(quiz.btn_Close);
  // This is more than the 901 seconds of a run, so a timer that outlived the closed quiz would
  // store a result here.
  clock.advance(1_000_000);
  expect(stored("todayChallengeRes")).toBeNull();

  quiz.open();
  liftHand();
  tap(quiz.startBtn);
  clock.advance(901_000);
  // Nothing was handed in, so the score is 0, but the run still counts for the day.
  expect(stored("todayChallengeRes")).toMatchObject({ score: "0", sTime: 901 });
});

test("who isn't logged in is led to the login", () => {
  DBCenter.userid = 0;
  quiz.open();
  liftHand();
  tap(quiz.startBtn);
  expect(elsewhere.PopLoginPage.opened).toEqual(["新用户登录就能参加每日挑战,不会有任何骚扰电话"]);
  expect(quiz.testDesc.visible).toBe(true);
});

test("the server's ranking is asked for every ten minutes, and tells the child's results elsewhere", async () => {
  const place = (userId: number, sTime: number | string) => ({ userId, score: 90, sTime });
  // User 7 comes after 3000 others, at place 3001. The menu shows far fewer rows, but has to keep
  // that rank in the last one. One time is a string, the other a number, and both have to be read.
  reply = JSON.stringify({
    today: [...Array(3000).fill(place(3, 59)), place(7, "600")],
    yesterday: [place(7, 65)],
    ruleStr: "规则",
  });
  menu.open();
  await replied();
  expect(menu.ruleLabel.text).toBe("规则");
  // The reply's results for the child show only from the next opening of the menu.
  expect(own()).toEqual({ today: ["今天还未开始挑战", false], yesterday: ["昨天未参加挑战", false] });

  // Exactly ten minutes later nothing is asked again, so the count of requests below stays at 1.
  at(10, 9, 10);
  menu.open();
  expect(own()).toEqual({ today: ["10分0秒", "90"], yesterday: ["1分5秒", "90"] });
  const lines = menu.todayList.content.children as ChallengeGrid[];
  expect([asked.length, lines.length, lines.at(-1)!.gradeLabel.text]).toEqual([1, 51, "3001"]);

  // A day later the result of the 10th moves over to yesterday. The new reply isn't JSON, and the
  // list is empty.
  at(11);
  reply = "<html>";
  menu.open();
  expect(own()).toEqual({ today: ["今天还未开始挑战", false], yesterday: ["10分0秒", "90"] });
  expect([asked.length, menu.todayList.content.children.length]).toEqual([2, 0]);
});

test("a field of a row that is missing or of another kind is left blank, and the row keeps its rank", async () => {
  reply = JSON.stringify({
    today: [
      { userId: 7, score: null, cDateTime: 1798270000 },
      { score: 90, sTime: 59, cDateTime: "2026-05-10 09:05:00" },
    ],
    prize: [{ userId: 3, pDate: 20261225 }],
    ruleStr: "规则",
    myPrize: { prizeDetail: {} },
  });
  menu.open();
  await replied();
  const places = menu.todayList.content.children as ChallengeGrid[];
  expect(places.map((row) => [row.userId, row.score, row.sTime, row.cTime].map(({ text }) => text))).toEqual([
    ["7", "", "", ""],
    ["", "90", "0分59秒", "09:05"],
  ]);
  const [prize] = menu.prizeList.content.children as ChallengePrizeGrid[];
  expect([prize!.userId.text, prize!.detail.text, prize!.cDate.text]).toEqual(["3", "", ""]);
  expect([menu.ruleLabel.text, menu.myPrizeLabel.text]).toEqual(["规则", "加油!努力获得奖励哦!"]);
  // User 7's place has neither a usable score nor a time, so it must not be stored as the child's
  // result.
  expect(store.get("todayChallengeRes_7")).toBeFalsy();
});

test("a prize stays on show while the server is of no use, but nobody else sees it", async () => {
  // The single place in `today` is there for `replied` to wait for.
  reply = JSON.stringify({ today: [{ userId: 7 }], myPrize: { prizeDetail: "贴纸" } });
  menu.open();
  await replied();
  menu.close();
  reply = "<html>";
  at(10, 9, 11);
  menu.open();
  // A short real wait lets the useless reply arrive before the prize is looked at.
  await new Promise((go) => setTimeout(go, 5));
  expect([asked.length, menu.myPrizeLabel.text]).toEqual([2, "贴纸"]);
  menu.close();
  // Another page of the browser has logged somebody else in.
  DBCenter.userid = "8";
  menu.open();
  // The date hasn't moved since the last request, so the third one comes from the change of user.
  expect([asked.length, menu.myPrizeLabel.text]).toEqual([3, "加油!努力获得奖励哦!"]);
});

test("an older result doesn't hide yesterday's", () => {
  // The entry for today is two days old, so it is neither today's result nor yesterday's. The one
  // dated the 9th has to be found under the other key.
  store.set("todayChallengeRes_7", JSON.stringify({ score: "50", sTime: 100, date: "2026-05-08" }));
  store.set("preChallengeRes_7", JSON.stringify({ score: "80", sTime: 59, date: "2026-05-09" }));
  menu.open();
  expect(own()).toEqual({ today: ["今天还未开始挑战", false], yesterday: ["0分59秒", "80"] });
});

test("the start button loads all courses, and the close button leads home", async () => {
  menu.open();
  menu.pageFrom = "zmVireo";
  tap(menu.startBtn);
  expect(menu.IsShow).toBe(false);
  // The quiz opens only once the courses are loaded, hence the long limit.
  await vi.waitFor(() => expect(quiz.IsShow).toBe(true), 30_000);
  tap(quiz.btn_Close);
  liftHand();
  tap(menu.btn_Close);
  expect([menu.IsShow, menu.pageFrom]).toEqual([false, ""]);
  await vi.waitFor(() => expect(elsewhere.ZimuVireoMainPanel.IsShow).toBe(true), 20_000);
});
