/*
 * Receives the app's messages through window.sendToNative, splits them at the bars and looks up
 * the head to find what to do. Answers go back through window.sendToJS in the same form. Heads
 * that only a phone can serve are logged with a note, and one microphone serves all recordings.
 */
import { Microphone } from "./Microphone";
import { closePage, openPage } from "./strokePages";

/** Plays the native app's part on a developer's desk, and in a build for browsers. */

const microphone = new Microphone();

/**
 * The timer lets the sender finish before the answer comes, and answers keep their order. Without
 * sendToJS at that moment the answer is dropped. For example, ("apkInfo", "desk") arrives as
 * "apkInfo|desk".
 */
const answer = (...fields: (string | number)[]) => setTimeout(() => window.sendToJS?.(fields.join("|")));

/**
 * By the action in the message: "record|1|5" records into slot 5, "record|3|5" plays it. Other
 * actions do nothing.
 */
const recording: Record<string, (slot: string) => void> = {
  1: (slot) => microphone.record(slot),
  2: () => void microphone.stop(),
  3: (slot) => void microphone.play(slot),
};

/** What is done here, by the head of the message. */
const heads: Record<string, (first: string, second: string) => void> = {
  getDeviceId: () => answer("deviceIdRes", "desk", "Android"),
  apkInfo: () => answer("apkInfo", "desk"),
  isShowAppMarket: () => answer("isShowAppMarket", 1),
  getPermission: () => void microphone.ask(),
  record: (action, slot) => recording[action]?.(slot),
  writeWebView: (zi) =>
    openPage("write", { zi, type: "quiz" }, (report) =>
      report === "complete" ? answer("writeRes") : answer("writeBishun", report),
    ),
  destroyWriteWebView: () => closePage("write"),
  bihuaWebView: (zi, action) =>
    openPage("bihua", { zi, type: "animation", action }, () => answer("bihuaRes")),
  destroyBihuaWebView: () => closePage("bihua"),
  updateGame: (version) => {
    for (const percent of [0, 50, 100]) answer("updateGameProgress", percent);
    answer("updateGameScuccess", version);
  },
  closeApp: () => location.replace("about:blank"),
};

/** What only a phone can do. */
const phone: Record<string, string> = {
  screenOrientation: "turns the screen: 0 upright, 1 across",
  intentMarket: "opens the app market at this app",
  agreeYszc: "notes the consent",
  closeXy: "notes that the agreement has been answered",
  fx: "shares the app: 1 with a friend, 2 with all",
  showBannerAd: "shows a banner",
  closeBannerAd: "hides the banner",
};

// A function that is already there is kept, so a real host goes first.
window.sendToNative ??= (message) => {
  const [head = "", first = "", second = ""] = message.split("|");
  console.info(`to the host: ${message}${Object.hasOwn(phone, head) ? ` (${phone[head]})` : ""}`);
  // Only the table's own keys count; a head such as "toString" would otherwise find an inherited
  // function.
  if (Object.hasOwn(heads, head)) heads[head]!(first, second);
};
