/*
 * Drives the opened app by taps and checks where the home leads, how one comes back to it, and
 * which topics a stored progress unlocks. The tests share one home, one store and one record of
 * open lessons, so each starts from a logged-out user with no lesson open, and ends with the
 * screens closed and the spies undone. Ways between screens are walked with go(), which taps a
 * part and waits until its target is the only named screen open.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { MsgManager } from "#core/buses";
import { ResManager } from "#core/ResManager";
import { SoundManager } from "#core/SoundManager";
import { type ScreenName, screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { DBCenter } from "#course/DBCenter";
import { clock } from "#platform/clock";
import { host } from "#platform/host";
import { res } from "#platform/resources/Resources";
import { store } from "#platform/store";
import type { View } from "#platform/view/View";
import { loadBehindLaunch } from "#screens/homes";
import { heard, openApp } from "#test/app";
import { liftHand, tap } from "#test/finger";
import { closeAll, scrollTo } from "#test/scenes";
import { eDBCenter } from "../eDBCenter";
import { chapterOf, topics } from "../topics";

await openApp();

const home = screens.get("mainPage");
const { lessonSubjects } = eDBCenter.ins;

/** Lets what loads come, and expects nothing but these to be open then. */
const arrive = (...names: ScreenName[]) =>
  vi.waitFor(() => {
    // Read anew at each try, since screens come and go while waitFor repeats. The result follows
    // the order of screens.names, so several expected names must be given in that order.
    const open = UIManager.uiLayer.children;
    expect(
      screens.names.filter((name) => open.some((one) => one.constructor === screens.classOf(name))),
    ).toEqual(names);
  });

async function go(part: View, to: ScreenName): Promise<void> {
  tap(part);
  await arrive(to);
}

function logIn(userid: string, progress: string): void {
  store.set("userid", userid);
  store.set("enLessons", progress);
  MsgManager.emit("updateUserInfo");
}

const unlocked = () => topics.filter((topic) => !home.entries[topic].suo.visible);

beforeEach(() => {
  DBCenter.isShowAppMarket = "1";
  for (const id in lessonSubjects) lessonSubjects[id] = 0;
  logIn("", "");
  home.open();
  // This comes after open(), which scrolls when the furthest topic has changed since the test
  // before.
  home.myScroller.scrollX = 0;
});
afterEach(() => {
  closeAll();
  vi.restoreAllMocks();
});

test("a topic whose pictures fail opens all the same, and only its own are asked for", async () => {
  const load = vi.spyOn(res, "loadGroup").mockResolvedValue(false);
  await go(home.animalBtn, "categoryAnimalPage");
  // What all chapters share has come with the first topic, while the home stood.
  expect(["englishCategory", "topic_fruit"].map(ResManager.checkGroupLoaded)).toEqual([true, true]);
  // englishCategory belongs to the animal topic's groups as well, but it has come already and
  // isn't asked for again. lessons_animal isn't among the groups that the home itself loads for a
  // topic.
  expect(load.mock.calls.map(([group]) => group)).toEqual(["topic_animal", "lessons_animal"]);
});

test("a finger reaches every topic, locked or not, and comes back to where it was, under the same music", async () => {
  // Emptied after the home has opened, which may have started the music itself.
  heard.length = 0;
  for (const topic of topics) {
    const { page } = chapterOf(topic);
    scrollTo(home.entries[topic], home.myScroller);
    const { scrollX } = home.myScroller;
    await go(home.entries[topic], page);
    await go(screens.get(page).closeBtn, "mainPage");
    // Coming back shows the furthest topic again, but it is the same one as before, so the world
    // must not move to it.
    expect(home.myScroller.scrollX).toBe(scrollX);
  }
  expect(heard).not.toContain("bgMain");
});

test("the pointing hand leads where it points", () => go(home.finger, "categoryFruitPage"));

const doors: Record<string, () => Promise<void>> = {
  "the hub": async () => {
    await go(home.btn_Close, "MainPanel");
    // Another course is entered first, so that "en" at the end can only come from the home's own
    // opening.
    DBCenter.enter("sx");
    heard.length = 0;
    await go(screens.get("MainPanel").enBtn, "mainPage");
    expect(heard).toContain("bgMain");
  },
  "the launch screen": async () => {
    home.close();
    await new Promise((done) => loadBehindLaunch("en", "english", (launch) => done(launch.showBtn())));
    await go(screens.get("InitPanel").ImgBtn_Enter, "mainPage");
  },
  "the Vireo home": async () => {
    await go(home.moreGroup, "MainPanel");
    await go(screens.get("MainPanel").enVireoBtn, "EnglishVireoMainPanel");
    await go(screens.get("EnglishVireoMainPanel").btn_Close, "mainPage");
  },
  "the class test": async () => {
    await go(home.testGroup, "ClassTestMainPanel");
    await go(screens.get("ClassTestMainPanel").btn_Close, "mainPage");
  },
};

test.each(Object.keys(doors))("%s leads here", async (door) => {
  await doors[door]!();
  expect(DBCenter.CurentProject).toBe("en");
  expect(ResManager.checkGroupLoaded("englishHome")).toBe(true);
});

test.each([
  ["letterBtn", "ZimuMainPanel", "zm", false],
  ["pyBtn", "PinyinMainPanel", "py", true],
] as const)(
  "%s leads to its course and back, with the music as its switch says",
  async (part, name, code, isOff) => {
    // No hook resets the switch, so it is tapped only if the row before left it the other way.
    if (SoundManager.MuteMusic !== isOff) tap(home.soundBgBtn);
    await go(home[part], name);
    expect(DBCenter.CurentProject).toBe(code);
    await go(screens.get(name).btn_Close, "mainPage");
    expect([DBCenter.CurentProject, SoundManager.MusicVolume]).toEqual(["en", isOff ? 0 : 0.1]);
  },
);

test.each([
  ["letterBtn", "ZimuMainPanel", "challengeGroup", "ChallengeMainPanel"],
  ["pyBtn", "PinyinMainPanel", "testGroup", "ClassTestMainPanel"],
] as const)(
  "%s has its way back without app-market mode, also after a detour",
  async (part, name, way, menu) => {
    DBCenter.isShowAppMarket = "0";
    const other = screens.get(name);
    await go(home[part], name);
    liftHand();
    await go(Reflect.get(other, way), menu);
    await go(screens.get(menu).btn_Close, name);
    expect(other.moreGroup.visible).toBe(false);
    liftHand();
    await go(other.btn_Close, "mainPage");
  },
);

test("who has gone on to the hub is led back to the hub", async () => {
  await go(home.pyBtn, "PinyinMainPanel");
  await go(screens.get("PinyinMainPanel").btn_Py, "PinyinZimuPanel");
  await go(screens.get("PinyinZimuPanel").moreGroup, "MainPanel");
  await go(screens.get("MainPanel").pyBtn, "PinyinMainPanel");
  // The course was entered from the home at first, but from the hub the second time, and the later
  // way in decides where its close button leads.
  await go(screens.get("PinyinMainPanel").btn_Close, "MainPanel");
});

test.each([
  ["btn_Login", "PopParentPage"],
  ["popYszcBtn", "PopYszcPage"],
  ["popYhxyBtn", "PopYhxyPage"],
  ["btn_Market", "PopAppPkgPage"],
] as const)("%s opens %s above the home", (part, name) => {
  tap(home[part]);
  expect(UIManager.uiLayer.children).toEqual([home, screens.get(name)]);
});

test("the first visit asks for consent above everything", () => {
  localStorage.removeItem("showXy");
  home.open();
  expect(UIManager.uiLayer.children.at(-1)).toBe(screens.get("PopYszcPage"));
  // Consent is put back, or the page would come up over the home in the tests that follow.
  store.set("showXy", 1);
});

test("the host is asked when the home is opened anew, not when a topic leads back to it", () => {
  const asked = vi.spyOn(host, "send");
  const questions = () => {
    // splice(0) takes the calls out of the record, so each look sees only what was sent since the
    // last one.
    const sent = asked.mock.calls.splice(0).map((message) => message.join("|"));
    return sent.filter((message) => message.endsWith("|0"));
  };
  home.close();
  home.open();
  expect(questions()).toEqual([]);
  home.closePage();
  home.open();
  expect(questions()).toEqual(["getDeviceId|0", "isShowAppMarket|0"]);
});

test("the ways out follow the host's answer", () => {
  for (const flag of ["0", "1"]) {
    DBCenter.isShowAppMarket = flag;
    MsgManager.emit("isShowAppMarket");
    expect([home.btn_Close.visible, home.moreGroup.visible]).toEqual([flag === "1", flag === "1"]);
  }
});

// 305 opens the 15 and 14 lessons of the first two topics and five of the third, 34 in all. In the
// second row "x" is passed over and 201 gives 15 + 1. 9999 stops at all 197 lessons, and without a
// user the progress counts for nothing.
test.each([
  ["7", ",305", 15 + 14 + 5, 3],
  ["7", ",x,201,", 16, 2],
  ["7", ",9999", 197, 14],
  ["7", "null", 0, 1],
  ["", ",305", 0, 1],
])(
  "user '%s' with the progress '%s' has %i lessons open, and is shown topic %i",
  (userid, progress, lessons, count) => {
    // Closed while the store changes, and no message is sent: opening alone has to restore the
    // progress.
    home.close();
    store.set("userid", userid);
    store.set("enLessons", progress);
    home.open();
    expect(Object.values(lessonSubjects).filter(Boolean)).toHaveLength(lessons);
    expect(unlocked()).toEqual(topics.slice(0, count));
    const furthest = home.entries[topics[count - 1]!];
    expect(furthest.holds(home.finger, home.mainGroup)).toBe(true);
    expect(home.holds(furthest, home.mainGroup)).toBe(true);
  },
);

test("no lesson of an account stays open when another page of the browser has changed the account", () => {
  const open = ["7", "8", ""].map((userid) => {
    logIn(userid, userid === "7" ? ",1414" : ",101");
    return Object.values(lessonSubjects).filter(Boolean).length;
  });
  // The last user is empty while ",101" is still stored, and yet no lesson is open.
  expect(open).toEqual([197, 1, 0]);
});

test("a log-out brings the locks and the login button back", () => {
  logIn("7", ",1414");
  expect([unlocked().length, home.btn_Login.visible]).toEqual([14, false]);
  screens.get("PopUserInfoPage").logOut();
  expect([unlocked(), home.btn_Login.visible]).toEqual([["fruit"], true]);
});

test("the figures in view take turns", () => {
  home.myScroller.scrollX = home.foodBtn.x - home.width / 2;
  home.open();
  const start = clock.now;
  const turns: string[] = [];
  for (const entry of Object.values(home.entries))
    vi.spyOn(entry, "greet").mockImplementation(() =>
      turns.push(`${entry.topic} ${Math.round(clock.now - start)}`),
    );
  clock.advance(8500);
  // Three figures are in view, with turns at 1000, 3000 and 5000. A round lasts 1000 + 3 * 2000 =
  // 7000, so the first figure comes again at 8000; the second would follow at 10000, after the
  // clock has stopped at 8500.
  expect(turns).toEqual(["colors 1000", "food 3000", "family 5000", "colors 8000"]);
});
