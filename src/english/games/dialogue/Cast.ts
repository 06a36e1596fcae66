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
    this.bubble.hide();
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

  /** These leap for joy. A line that is still being said keeps above its speaker's head; one that has been said goes. */
  jump(times: number, speakers = this.speakers): void {
    const { bubble, isSpeaking } = this;
    for (const speaker of speakers) {
      speaker.perform("jump", this.#sounding, () => bubble.rise(0), times);
      if (speaker !== bubble.speaker) continue;
      if (isSpeaking) bubble.rise(LEAP);
      else bubble.hide();
    }
  }
}
