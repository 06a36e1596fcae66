import { splash } from "#core/effects/SplashEffect";
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { speak } from "#core/speak";
import { Scope } from "#platform/Scope";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { Page } from "./Page";
import { postFinshLesson } from "./postFinshLesson";
import { chapterOf, type Topic, topicOf } from "./topics";

/** What a lesson's button opens: a game or a song on a topic. It leads back to that topic's chapter. */
export abstract class ScenePage extends Page {
  abstract readonly bgImg: Picture;

  #voice = new Scope();

  /** The topic, with "_1" for its second set of sentences. */
  constructor(readonly objType: string = "fruit") {
    super();
  }

  override get wayOut(): View {
    return this.closeBtn;
  }

  protected get topic(): Topic {
    return topicOf(this.objType);
  }

  protected get home(): ScreenName {
    return chapterOf(this.topic).page;
  }

  protected get background(): string {
    return `${this.topic}Bg_png`;
  }

  /** Owns the voices and sounds. */
  protected get sounding(): Scope {
    return this.scope;
  }

  /** Begins to play. */
  protected abstract init(): void;

  override onShow(): void {
    super.onShow();
    this.bgImg.source = this.background;
    this.init();
  }

  /** Opens what comes after this lesson. */
  protected finishLesson(): void {
    postFinshLesson(0);
  }

  /** Says these one after another, then goes on. One voice speaks at a time; what was to follow the last doesn't. */
  protected say(keys: string | readonly string[], then?: () => void): void {
    this.#voice.end();
    const voice = this.sounding.child();
    this.#voice = voice;
    speak(voice, keys, () => {
      voice.end();
      then?.();
    });
  }

  /** Until what the page says has been heard. */
  protected get isSaying(): boolean {
    return this.#voice.alive > 0;
  }

  protected sayWord(word: string, then?: () => void): void {
    this.say(`${word}_mp3`, then);
  }

  /** Has a word's voice fetched that is wanted soon: on a slow line it would come too late. */
  protected expectWord(word: string): void {
    void SoundManager.loadSound(`${word}_mp3`);
  }

  /** A sound that stops no voice. */
  protected sound(key: string): void {
    speak(this.sounding, key);
  }

  protected splashEffectFun(target: View): void {
    splash(target, this, this.scope);
  }
}
