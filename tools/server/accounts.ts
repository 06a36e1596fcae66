/*
 * Handles registering, login and deletion of accounts that are kept in the state by mobile number.
 * Most replies are short codes, negative when refused; a registration or login returns a record
 * with the progress reported so far. Progress and challenges are keyed by user id instead, so
 * calls that get an id search the accounts for it. Ids must never be reused, since an id below the
 * next one without an account counts as deleted.
 */
import { randomUUID } from "node:crypto";
import type { Call, ServerState } from "./state.ts";

/** No message is sent from here, so the pages tell which code to type. */
const CODE = "123456";

const isMobile = (text = "") => /^1\d{10}$/.test(text);

/**
 * The mobile number must have an account: both callers make sure of it first. Course types without
 * a report get an empty text, so the list has five entries even for a new user. The token is made
 * afresh and not stored.
 */
function logIn({ accounts, progress }: ServerState, mobile: string): object {
  const { userId } = accounts.get(mobile)!;
  const classProcess = [1, 2, 3, 4, 5].map((type) => ({
    type,
    process: progress.get(userId)?.get(String(type)) ?? "",
  }));
  return { userId, mobile, token: randomUUID(), areaId: 0, classProcess };
}

/**
 * The map is keyed by mobile number, so this goes through the accounts one by one; undefined if
 * none has the id.
 */
const mobileOf = (accounts: ServerState["accounts"], userId?: string) =>
  [...accounts].find(([, account]) => account.userId === userId)?.[0];

/** Ids are given in order, and none twice. */
export const isDeleted = ({ accounts, nextUserId }: ServerState, userId: string) =>
  Number(userId) < nextUserId && !mobileOf(accounts, userId);

export const accountCalls: Record<string, Call> = {
  "regMsg.php": () => `测试服务器的验证码是 ${CODE}`,
  "userSms.php": ({ accounts }, { mobile = "" }) => {
    if (!isMobile(mobile)) return "-1";
    return accounts.has(mobile) ? "1" : "-3";
  },
  "sms.php": ({ accounts }, { mobile = "" }) => {
    if (!isMobile(mobile)) return "-1";
    return accounts.has(mobile) ? "-2" : "1";
  },
  "loginOrReg.php": (state, { type, mobile, code, pwd }) => {
    const byCode = type === "1";
    if (!mobile || !(byCode ? code : pwd)) return byCode ? "-2" : "-1";
    const account = state.accounts.get(mobile);
    if (!account) return "-3";
    // Which proof is compared depends on the type: a wrong code gives -5, a wrong password -4.
    if (byCode ? code !== CODE : pwd !== account.pwd) return byCode ? "-5" : "-4";
    return logIn(state, mobile);
  },
  "userReg.php": (state, { mobile = "", code, pwd = "" }) => {
    if (state.accounts.has(mobile)) return "-1";
    if (code !== CODE) return "-2";
    // The id is taken before the counter rises: the first account gets "1" and leaves 2. It is
    // stored as text because ids from a query are compared with it by ===.
    state.accounts.set(mobile, { userId: String(state.nextUserId++), pwd });
    return logIn(state, mobile);
  },
  "setAreaId.php": ({ accounts }, { userId, areaId }) => {
    if (!mobileOf(accounts, userId)) return "-1";
    return /^\d{5}$/.test(areaId ?? "") ? "1" : "-3";
  },
  /** Nothing of the user may stay. */
  "logOff.php": (state, { userId = "" }) => {
    state.accounts.delete(mobileOf(state.accounts, userId) ?? "");
    state.progress.delete(userId);
    state.challenges = state.challenges.filter((entry) => entry.userId !== userId);
    return "1";
  },
  "feedBack.php": (_, { feedContent }) => (feedContent ? "1" : "-1"),
  /** Of the newest package. */
  "version.php": () => "4",
};
