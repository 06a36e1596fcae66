import { whenSaid } from "#core/speak";
import { HeartsPage } from "#english/HeartsPage";
import { questionOf, sentenceOf } from "#english/sentences";
import type { Levels } from "#english/words";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import type { Cast, Turn } from "./Cast";
import type { Speaker } from "./Speaker";
import { type Script, scriptFor } from "./scripts";

const MARK_ZOOM = 0.6;
const MARK_INSET = 20;
const LAST_WORDS_MS = 1000;

/** A game in which each word of a level has a round: something is said about it, and the child shows what. */
export abstract class RoundsPage extends HeartsPage {
  abstract readonly cast: Cast;

  protected abstract readonly scripts: readonly Script[];
  /** From a right answer to the next round, and to the end of the level after the last. */
  protected readonly pauseMs: number = 2500;
  protected readonly lastPauseMs: number = 0;
  /** What a round leaves stays until the next one puts something in its place. */
  protected readonly lingers: boolean = false;

  indexNum = 0;

  /** Takes away what the round before has left. */
  protected abstract tidy(): void;
  /** Begins the round. */
  protected abstract playWordSound(round: Scope): void;

  protected get script(): Script {
    return scriptFor(this.topic, this.scripts);
  }

  protected override get objImages(): Levels {
    return this.script.words;
  }

  protected override get background(): string {
    return this.script.background;
  }

  /** The round's word. */
  get target(): string {
    return this.levelWords[this.indexNum]!;
  }

  /** The figures that the script has for the level. */
  protected get figures(): readonly string[] {
    return this.script.speakers[this.currentLevel]!;
  }

  /** Who stands there in this round, from left to right. */
  protected get onStage(): readonly string[] {
    return this.figures;
  }

  protected get asker(): Speaker {
    return this.cast.speakers[0]!;
  }

  protected get answerer(): Speaker {
    return this.cast.speakers.at(-1)!;
  }

  protected get question(): Turn {
    return { speaker: this.asker, line: questionOf(this.script.set, this.target) };
  }

  protected get answer(): Turn {
    return { speaker: this.answerer, line: sentenceOf(this.script.set, this.target) };
  }

  protected override get isSpeaking(): boolean {
    return this.cast.isSpeaking;
  }

  protected deal(): void {
    this.#begin(0);
  }

  /** On a corner of what the child has picked, so that it is clear what is meant, and no line is hidden. */
  protected showMark(isRight: boolean, picked: View): void {
    const { right, top } = picked.boxIn(this);
    this.marks.position.set(right - MARK_INSET, top + MARK_INSET);
    this.marks.zoom = MARK_ZOOM;
    this.marks.show(isRight, this.level);
  }

  /** A wrong answer costs a heart and changes nothing else; a right one ends the round. */
  protected judge(picked: View, isRight: boolean, praise: () => void): void {
    this.showMark(isRight, picked);
    if (!isRight) {
      this.addFailed();
      return;
    }
    this.round.end();
    praise();
    if (this.indexNum + 1 === this.levelWords.length) this.endLevel(true, this.lastPauseMs);
    else this.play.after(this.pauseMs, () => this.#beginNext());
  }

  /** The last round's speaker may still have some words to say. */
  #beginNext(): void {
    const begin = () => this.#begin(this.indexNum + 1);
    whenSaid(this.play, () => this.isSpeaking, begin, LAST_WORDS_MS);
  }

  #begin(indexNum: number): void {
    this.indexNum = indexNum;
    if (indexNum === 0 || !this.lingers) {
      this.tidy();
      this.cast.bubble.hide();
    }
    this.cast.enter(this.onStage, this.level);
    this.playWordSound(this.newRound());
  }
}
