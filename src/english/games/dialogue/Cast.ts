import { speak } from "#core/speak";
import { Finger } from "#english/pieces/Finger";
import type { Line } from "#english/sentences";
import { swell } from "#games/shared/motions";
import { Scope } from "#platform/Scope";
import { View } from "#platform/view/View";
import { Bubble } from "./Bubble";
import type { Speaker } from "./Speaker";

/** How high a speaker leaps for joy. */
const LEAP = 105;

export interface Turn {
  speaker: Speaker;
  line: Line;
}

/** The speakers of a page, with the bubble of the one who talks and the finger on the one to tap. */
export class Cast extends View {
  readonly bubble = new Bubble();
  readonly finger = new Finger();
  #sounding = new Scope();
  #voice?: Scope;

  constructor(readonly speakers: Speaker[]) {
    super();
    this.addChild(...speakers, this.bubble, this.finger);
  }

  get isSpeaking(): boolean {
    return this.#voice?.ended === false;
  }

  /** These figures take the places, at rest, and can be heard for as long as the scope lasts. */
  enter(names: readonly string[], sounding: Scope): void {
    this.#sounding = sounding;
    for (const [i, speaker] of this.speakers.entries()) speaker.become(names[i]!);
  }

  show({ speaker, line }: Turn): void {
    this.bubble.show(`${line.text} ${line.mark}`, speaker);
  }

  /** One speaks at a time: what was to follow the line before doesn't. */
  say(turn: Turn, then?: () => void): void {
    const { speaker, line } = turn;
    this.#voice?.end();
    const voice = this.#sounding.child();
    this.#voice = voice;
    this.show(turn);
    swell(this.bubble, voice, 1.08);
    speaker.play("speak");
    voice.own(() => {
      if (speaker.motion === "speak") speaker.play("idle");
    });
    speak(voice, line.voice, () => {
      voice.end();
      then?.();
    });
  }

  pointAt(speaker: Speaker, scope: Scope): void {
    this.finger.pointAt(speaker, scope, { x: 56 * speaker.zoom, y: 40 * speaker.zoom });
  }

  /** These leap for joy. What one of them is saying is still heard, but its bubble is out of the way. */
  jump(times: number, speakers = this.speakers): void {
    for (const speaker of speakers) speaker.play("jump", times);
    if (speakers.some((speaker) => speaker === this.bubble.speaker)) this.bubble.hide();
  }

  /** All leap for joy while one of them says this, in a bubble that keeps above its head: there must be room. */
  cheer(turn: Turn, times: number): void {
    const { bubble } = this;
    this.say(turn);
    bubble.rise(LEAP);
    for (const speaker of this.speakers) speaker.perform("jump", this.#sounding, () => bubble.rise(0), times);
  }
}
