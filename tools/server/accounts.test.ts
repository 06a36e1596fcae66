/*
 * Plays account calls against a fresh state in memory, without a server. One test follows a number
 * from unknown to registered and logged in; the other looks for remains after a deletion.
 */
import { inspect } from "node:util";
import { expect, test } from "vitest";
import { answer } from "./apiStandIn";
import { ServerState } from "./state";

test("whoever has registered can log in, by code or password, and finds the progress again", () => {
  const state = new ServerState();
  const ask = (call: string) => answer(state, `/${call}&mobile=13800138000`)!;
  const code = answer(state, "/regMsg.php")!.match(/\d{6}/)![0];
  expect([ask("userSms.php?"), ask(`loginOrReg.php?type=1&code=${code}`)]).toEqual(["-3", "-3"]);
  const { userId, token } = JSON.parse(ask(`userReg.php?pwd=secret&code=${code}`));
  answer(state, `/updateLessonInfo.php?type=3&userId=${userId}&token=${token}&lessons=sx_2_1`);
  // Now that the number is taken, a code for registering is refused with -2, and a second
  // registration with -1 although its code is right.
  expect([ask("sms.php?"), ask(`userReg.php?pwd=other&code=${code}`)]).toEqual(["-2", "-1"]);
  expect([ask("loginOrReg.php?type=0&pwd=other"), ask("loginOrReg.php?type=1&code=1")]).toEqual(["-4", "-5"]);
  for (const proof of ["type=0&pwd=secret", `type=1&code=${code}`]) {
    const account = JSON.parse(ask(`loginOrReg.php?${proof}`));
    expect(account).toMatchObject({ userId, mobile: "13800138000" });
    expect(account.classProcess).toContainEqual({ type: 3, process: "sx_2_1" });
  }
});

test("nothing stays of an account that is deleted", () => {
  const state = new ServerState();
  // A number found nowhere else in the state, so that the text search below counts this user only.
  state.nextUserId = 77001;
  answer(state, "/userReg.php?mobile=13800138000&pwd=secret&code=123456");
  answer(state, "/updateLessonInfo.php?type=3&userId=77001&token=t&lessons=sx_2_1");
  answer(state, "/challengeRes.php?userId=77001&token=t&st=200&s=19000");
  // The four are the account's key and its user id, the key of the progress, and the user id of
  // the challenge entry. The next id has moved on to 77002 and doesn't match.
  const traces = () => inspect(state, { depth: null }).match(/13800138000|77001/g);
  expect(traces()).toHaveLength(4);
  expect(answer(state, "/logOff.php?userId=77001&token=t")).toBe("1");
  // Another device may still have one to send.
  expect(answer(state, "/updateLessonInfo.php?type=3&userId=77001&token=t&lessons=sx_2_2")).toBe("-1");
  expect(traces()).toBeNull();
});
