/*
 * Runs the voice page and the song pages in the opened app, on a clock that the tests advance. For
 * the microphone it catches the record messages to the native side with their times, and so checks
 * when recording starts, stops and is played back, also when the page is closed or the app paused.
 * The song tests sample what is visible at chosen moments. Music volume is checked throughout,
 * since recordings and songs silence it and must give it back.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { MsgManager } from "#core/buses";
import { SoundManager } from "#core/SoundManager";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { eDBCenter } from "#english/eDBCenter";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { Picture } from "#platform/view/Picture";
import { heard, openApp } from "#test/app";
import { finger, tap, tapOn } from "#test/finger";
import { closeAll, playUntil } from "#test/scenes";
import { GameFruitSongPage } from "./GameFruitSongPage";
import { GameVoicePage } from "./GameVoicePage";

await openApp();
DBCenter.enter("en");

// Some cases mute the music, and the switch would carry over to the next test.
afterEach(() => {
  closeAll();
  SoundManager.MuteMusic = false;
});

describe("the microphone", () => {
  let page: GameVoicePage;
  let sent: string[];
  let start: number;

  function press(phase: "down" | "up" | "cancel", id = 2): void {
    const { x, y } = page.recordBtn.middleIn(stage.root);
    finger(phase, x, y, id);
  }

  beforeEach(() => {
    page = GameVoicePage.getInstance("fruit");
    page.open();
    clock.advance(500);
    sent = [];
    // Times in the messages count from here, after the 500 ms given to the page to open.
    start = clock.now;
    window.sendToNative = (message) => {
      if (message.startsWith("record")) sent.push(`${Math.round(clock.now - start)} ${message}`);
    };
  });

  // Recording starts 100 ms after the press, so a hold of 50 ms is over before it begins, and
  // still gives a recording.
  test.each([
    [50, "up", 1550],
    [800, "up", 1800],
    [800, "cancel", 1800],
  ] as const)("held for %i ms until %s, records until %i ms and plays that back", (ms, phase, stop) => {
    press("down");
    // Other fingers come and go.
    press("down", 3);
    // Finger 3 lifts at 0 ms while finger 2 still holds the button. If its release counted, the
    // long recordings would stop before 1800 ms.
    press("up", 3);
    press("down", 4);
    clock.advance(ms);
    press(phase);
    press("up", 4);
    // Brings the clock to 2990 ms after the stop. The way on and the music are due at about 3000
    // ms: for a stop at 1800, hidden at 4790 and there at 4810.
    clock.advance(stop - ms + 2990);
    expect([page.nextWord.visible, SoundManager.MusicVolume]).toEqual([false, 0]);
    clock.advance(20);
    expect([page.nextWord.visible, SoundManager.MusicVolume]).toEqual([true, 0.1]);
    expect(sent).toEqual(["100 record|1|1", `${stop} record|2|1`, `${stop + 500} record|3|1`]);
  });

  const ways = { closed: () => tap(page.closeBtn), paused: () => MsgManager.emit("onPause") };

  // After 50 ms nothing has been started, so nothing is sent. After 400 ms the stop goes out in
  // the same moment, without the delay that follows a release, and no playback comes after it.
  test.each([
    ["closed", 50, false, []],
    ["closed", 400, true, ["100 record|1|1", "400 record|2|1"]],
    ["paused", 50, true, []],
    ["paused", 400, false, ["100 record|1|1", "400 record|2|1"]],
  ] as const)(
    "%s after %i ms, stops at once, and the music follows its switch",
    (way, ms, isOff, messages) => {
      SoundManager.MuteMusic = isOff;
      press("down");
      clock.advance(ms);
      ways[way]();
      expect(SoundManager.MusicVolume).toBe(isOff ? 0 : 0.1);
      if (way === "paused") expect(page.recordBtn.visible).toBe(true);
      // The late release of the finger that held the button must not set off anything more in the
      // next 6 s.
      finger("up", 667, 600, 2);
      clock.advance(6000);
      expect(sent).toEqual(messages);
    },
  );

  test("the way on comes also if the app was paused after the release", () => {
    press("down");
    clock.advance(800);
    expect(page.wxmc.visible).toBe(true);
    press("up");
    expect(page.wxmc.visible).toBe(false);
    // Now 2800 ms after the press: the recording has stopped at 1800 and its playback begun at
    // 2300, but the way on is not due until about 4800. The pause falls into this wait.
    clock.advance(2000);
    MsgManager.emit("onPause");
    clock.advance(3000);
    expect(page.nextWord.visible).toBe(true);
  });

  test("each question plays its own slot; a double tap on a wrong card costs one heart, going on tapping the right one nothing", () => {
    playUntil(() => page.playWxSoundBtn.visible);
    // Drops the messages from the recording part, so that only the playbacks of the questions are
    // left.
    sent.length = 0;
    for (const word of page.currentObjArray) {
      tap(page.playWxSoundBtn);
      clock.advance(2600);
      // Only the first question gets a wrong card, before its right one; so a single heart may be
      // missing at the end.
      for (const right of word === page.currentObjArray[0] ? [false, true] : [true]) {
        const card = page.cards.find((one) => (one.word === word) === right)!;
        tap(card);
        tap(card);
      }
      tapOn();
      tapOn();
      clock.advance(600);
    }
    expect(sent.map((message) => message.split(" ")[1])).toEqual(["record|3|1", "record|3|2", "record|3|3"]);
    expect(page.hearts.CurentBlood).toBe(2);
  });
});

test("the fruit gathers twice, the song can be sung again, and its way on starts the sentences", () => {
  eDBCenter.ins.currentLessonId = screens
    .get("categoryFruitPage")
    .lessons.find(({ game }) => game === "gameFruitSong")!.id;
  // The way on leads to the lesson with the next id, so the song's own lesson has to be the
  // current one first.
  const next = eDBCenter.ins.currentLessonId + 1;
  const page = GameFruitSongPage.getInstance();
  page.open();
  for (const _ of ["first", "again"]) {
    tap(page.playButton);
    // Adds up to 52, 52.9, 53.1, 95.1 and 104.1 s into the song: six fruits are out, they vanish,
    // the first returns, six are out again, and the end clears them.
    const counts = [52_000, 900, 200, 42_000, 9000].map((ms) => {
      clock.advance(ms);
      return page.apples.filter(({ visible }) => visible).length;
    });
    expect([counts, SoundManager.MusicVolume]).toEqual([[6, 0, 1, 6, 0], 0]);
  }

  tap(page.nextLevel);
  expect(screens.get("LoadingClass").IsShow).toBe(true);
  expect([eDBCenter.ins.currentLessonId, eDBCenter.ins.lessonSubjects[next]]).toEqual([next, 1]);
  expect(SoundManager.MusicVolume).toBe(0.1);
});

test.each(["GameLetterSongPage", "GameSongPage"] as const)(
  "%s lets the alphabet swell three times",
  (name) => {
    const page = screens.get(name);
    page.open();
    heard.length = 0;
    tap(page.playButton);
    let swollen = "";
    for (let ms = 0; ms < 98_100; ms += 50) {
      clock.advance(50);
      const large = page.letters.children.find(({ scale }) => scale.x > 1.4);
      const letter = (large?.children[0] as Picture | undefined)?.source[0] ?? "";
      // A letter stays large for several samples but is added once. When none is large the letter
      // is an empty string, with which every string ends, so nothing is added.
      if (!swollen.endsWith(letter)) swollen += letter;
    }
    expect(swollen).toBe("ABCDEFGHIJKLMNOPQRSTUVWXYZ".repeat(3));
    expect([heard, page.playButton.visible, page.logo.visible]).toEqual([["abcsong"], true, false]);
    tap(page.closeBtn);
    expect(screens.get("categoryLetterPage").IsShow).toBe(true);
    expect(SoundManager.MusicVolume).toBe(0.1);
  },
);
