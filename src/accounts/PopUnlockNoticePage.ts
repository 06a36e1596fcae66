/*
 * Chooses between two reasons for a lock, no network or an unfinished lesson, and sets text,
 * buttons, lion and voice to match. Going on closes the open panels and leads from the current
 * chapter's id to its lesson, and from there to the chapter or the test.
 */
import { GameManager } from "#core/GameManager";
import { Panel } from "#core/Panel";
import { screens } from "#core/screens";
import { single } from "#core/single";
import { UIManager } from "#core/UIManager";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { Figure } from "#platform/figure/Figure";
import { Skinned } from "#platform/view/Component";
import { PopUnlockNoticeSkin } from "#skins/accounts/notice";
import { Popup } from "./Popup";

const NOT_YET = "小朋友，你还有没有学完的课程，学完一个课程才能解锁下一个课程哦！";
const NO_NET = "请打开网络之后再进行学习";

/** Tells why something is locked, and leads on to where the child has got. */
export class PopUnlockNoticePage extends Skinned(PopUnlockNoticeSkin, Popup) {
  static get Ins(): PopUnlockNoticePage {
    return single(PopUnlockNoticePage);
  }

  #lion?: Figure;

  protected override onShow(): void {
    // The flag is text, so it is compared with "0"; a plain test for truth would take "0" as yes.
    const isOffline = DBCenter.hasNet === "0" && !DBCenter.isKnown;
    const isEnglish = DBCenter.CurentProject === "en";
    this.unlockNotice.text = isOffline ? NO_NET : NOT_YET;
    // At most one button shows: English gets one that only closes, other courses one that goes on
    // to the chapter, and offline there is neither.
    this.popUnlockConfirm.visible = !isOffline && isEnglish;
    this.popAdBtn.visible = !isOffline && !isEnglish;
    this.scope.tap(this.popUnlockConfirm, () => this.clickClose());
    this.press(this.popAdBtn, () => this.enterGame());
    this.scope.pulse(this.popAdBtn, 1.1, 500);
    // Made at the first opening and used again at later ones.
    this.#lion ??= Utils.playDb("lion", this.lion);
    this.#lion?.play("idle");
    // Without a network the lion stays idle and the voice about unfinished lessons isn't played.
    if (isOffline) return;
    this.#lion?.play("speak", 0);
    this.say("meiyouxuewankecheng_mp3", () => this.#lion?.play("idle"));
  }

  /** Starts the furthest chapter, from its lesson's list, which the child comes back to; a test has no list. */
  enterGame(): void {
    const { CurentProject: course } = DBCenter;
    const { CurentChapID: chapID } = LessonManager;
    // An id like sz_12_3 would give the table sz and the key 12; what follows a second underscore
    // is left out.
    const [table, key = ""] = chapID.split("_");
    const chapter = LessonManager.geChapInfo(chapID);
    const lesson = LessonManager.getLessonInfo(course, key);
    // The current chapter may belong to another course or be unknown; then nothing is started and
    // only this notice closes.
    if (table === course && chapter && lesson) {
      // Goes through a copy, because closing a panel can take it out of the list being walked.
      for (const screen of [...UIManager.uiLayer.children]) if (screen instanceof Panel) screen.close();
      if (lesson.lessonName === "unitTest") GameManager.initGameList(course, lesson, chapter);
      else {
        const list = screens.get(course === "sx" ? "MathLessonPanel" : "LessonPanel");
        // The list is opened for its lesson first, and the chapter is then entered from it.
        list.open(key);
        list.enterChap(chapID);
      }
    }
    this.close();
  }
}
