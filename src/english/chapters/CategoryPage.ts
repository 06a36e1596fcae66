import { screens } from "#core/screens";
import { Utils } from "#core/Utils";
import { res } from "#platform/resources/Resources";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { CategorySkin } from "#skins/english/category";
import { isOpen, isReached } from "../home/progress";
import { Page } from "../Page";
import { inTurn } from "../pieces/inTurn";
import { chapterOf, type Topic, topics } from "../topics";
import { EnterClass } from "./EnterClass";
import { LessonButton } from "./LessonButton";
import { lessonsOf, type NumberedLesson } from "./lessons";

const CHAPTER_VOICE_MS = 1000;
const TITLE_VOICE_MS = 2500;

/** A topic's chapter: it says its name, and shows its lessons in a strip, each open or locked. */
export class CategoryPage extends Skinned(CategorySkin, Page) {
  /** The base of one topic's page. */
  static of(topic: Topic) {
    return class extends CategoryPage {
      constructor() {
        super();
        this.#build(topic);
      }
    };
  }

  categoryType!: Topic;
  lessons: NumberedLesson[] = [];
  buttons: LessonButton[] = [];
  #intro?: Scope;
  #isSpeaking?: () => boolean;
  #furthest?: LessonButton;

  protected get home() {
    return "mainPage" as const;
  }

  override onShow(): void {
    super.onShow();
    void res.loadGroup(`lessons_${this.categoryType}`);
    this.#intro ??= this.#introduce();
  }

  override onResize(): void {
    this.strip.width = this.width;
    this.strip.keepInRange();
  }

  /** Reads the locks anew. */
  override addEvents(): void {
    super.addEvents();
    for (const button of this.buttons) {
      button.isLocked = !isOpen(button.lesson.id);
      this.scope.tap(button, () => (button.isLocked ? this.showPopUnlock() : this.enter(button.lesson)));
    }
    this.#showFurthest();
  }

  showPopUnlock(): void {
    Utils.btnClickEff();
    const notice = screens.get("PopUnlockNoticePage");
    notice.open();
    if (this.#intro?.ended) return;
    // The notice speaks, too: the chapter says its name after it.
    this.#intro?.end();
    notice.once("removed", () => {
      this.#intro = this.#introduce();
    });
  }

  enter(lesson: NumberedLesson): void {
    Utils.btnClickEff();
    // A lesson that speaks or sings by itself isn't talked over.
    if (lesson.voices || lesson.song) this.#intro?.end();
    EnterClass.getInstance().enter(lesson, this, this.#isSpeaking);
  }

  #build(topic: Topic): void {
    this.categoryType = topic;
    this.lessons = lessonsOf(topic);
    this.buttons = this.lessons.map((lesson) => new LessonButton(lesson));
    for (const button of this.buttons) Object.assign(this, { [button.lesson.button]: button });
    this.strip.show(this.buttons);
    this.bgImg.source = `${topic}Bg_png`;
    const { number, title } = chapterOf(topic);
    this.chapterName.text = `第${number}章`;
    this.topicName.text = title;
    Utils.playDb("heiban", this.heiBanDongHua, { motion: "heiban" })?.setSlot("writing", this.writing);
  }

  /** Says the chapter's number and its topic. */
  #introduce(): Scope {
    const intro = this.scope.child();
    const { chapterVoice, titleVoice } = chapterOf(this.categoryType);
    this.#isSpeaking = inTurn(intro, [
      { at: CHAPTER_VOICE_MS, voice: chapterVoice },
      { at: TITLE_VOICE_MS, voice: titleVoice },
      { at: 0, begun: () => intro.end() },
    ]);
    return intro;
  }

  /** The lesson to go on with breathes; the strip moves only for one that is new. A finished chapter has none. */
  #showFurthest(): void {
    const nextTopic = topics[chapterOf(this.categoryType).number];
    const open = nextTopic && isReached(nextTopic) ? [] : this.buttons.filter(({ isLocked }) => !isLocked);
    const furthest = open.filter(({ lesson }) => lesson.id === open.at(-1)!.lesson.id);
    for (const button of this.buttons) button.zoom = 1;
    for (const button of furthest) this.scope.pulse(button, 1.07, 600);
    if (furthest[0] && furthest[0] !== this.#furthest) this.strip.bringIntoView(furthest[0]);
    this.#furthest = furthest[0];
  }
}
