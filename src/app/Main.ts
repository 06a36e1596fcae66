/*
 * Prepares the host, the stage and the files, opens the launch screen and has the front course
 * loaded behind it. Drawing context and files are awaited together, and only then are the page's
 * events followed and the first screen opened. From there on, touches and the page's visibility
 * steer the stage and the speaker.
 */
import { reportAgain } from "#accounts/progress";
import { MsgManager } from "#core/buses";
import { SoundManager } from "#core/SoundManager";
import { Standstill } from "#core/Standstill";
import { screens } from "#core/screens";
import { UIManager } from "#core/UIManager";
import { courses } from "#course/courses";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { loadFonts, loadLostFonts } from "#platform/fonts";
import { host } from "#platform/host";
import { awaitCode, noteOpening } from "#platform/resources/code";
import { CONFIG, ROOT } from "#platform/resources/files";
import { res } from "#platform/resources/Resources";
import { speaker } from "#platform/sound/sound";
import { stage } from "#platform/stage";
import { loadBehindLaunch } from "#screens/homes";
import { hearHost } from "./hearHost";
import "./screens";

/** Starts the app: from the empty page to the launch screen, behind which the course loads. */
export class Main {
  /**
   * An error in these steps is logged and not passed on, so the promise resolves even when the app
   * hasn't opened.
   */
  async start(page: HTMLElement): Promise<void> {
    try {
      hearHost();
      // The answers decide what the launch screen shows.
      for (const question of ["isShowAppMarket", "apkInfo", "getDeviceId"]) host.send(question, 0);
      // The drawing context takes as long as the files.
      await Promise.all([stage.init(page), awaitCode(this.#load())]);
      this.#followPage(page);
      this.#open();
    } catch (error) {
      console.error("The app can't start.", error);
    }
  }

  /** What the launch screen is made of. */
  async #load(): Promise<void> {
    // Set before the loading begins, so that keys handed over on the way already reach the
    // SoundManager.
    res.onSounds = (keys) => {
      for (const key of keys) SoundManager.loadSound(key);
    };
    await Promise.all([res.loadConfig(CONFIG, ROOT), loadFonts(), screens.load("shell", "accounts")]);
    // The groups are asked for only after the configuration has come. Each reports its success as
    // a value: one false among them, as in [true, false], ends the start.
    const groups = DBCenter.isVireo ? ["loading", "loadingVireo"] : ["loading"];
    const came = await Promise.all(groups.map((group) => res.loadGroup(group)));
    if (!came.every(Boolean)) throw new Error("The launch screen's pictures can't be loaded.");
  }

  #open(): void {
    UIManager.Init();
    stage.standstill = new Standstill();
    // The account comes before the report, which is sent in the name of the user.
    LessonManager.restoreAccount();
    reportAgain();
    stage.start();
    const front = DBCenter.DefaultProject;
    // A front course without an entry or a module falls back to "main". The button appears only
    // when the callback runs, and the fonts lost at the start are asked for again then, with
    // nothing waiting for them.
    loadBehindLaunch(front, courses[front]?.module ?? "main", (launch) => {
      launch.showBtn();
      noteOpening();
      void loadLostFonts();
    });
    speaker.open();
  }

  /** A touch lets the page sound; in the background everything stands still. */
  #followPage(page: HTMLElement): void {
    // A mouse counts as a user's gesture at pointerdown, a finger only at pointerup or touchend.
    // The listeners stay, so unlock is called again at each of these events.
    for (const touch of ["pointerdown", "pointerup", "touchend"])
      page.addEventListener(touch, () => speaker.unlock());
    document.addEventListener("visibilitychange", () => {
      if (document.hidden) {
        // Stage and speaker stop before onPause goes out, and run again before onResume does, so
        // listeners find them in their new state.
        stage.stop();
        speaker.pause();
        MsgManager.emit("onPause");
      } else {
        stage.start();
        speaker.resume();
        MsgManager.emit("onResume");
      }
    });
  }
}
