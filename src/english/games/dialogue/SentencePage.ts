import { SoundManager } from "#core/SoundManager";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import type { Cell } from "./cells";
import { PeekPage } from "./PeekPage";

/** Three pictures hide; then somebody says a sentence about one of them, and says it again when tapped. */
export abstract class SentencePage extends PeekPage {
  abstract readonly playSound: View;

  /** From the start of a round to its sentence. */
  protected abstract readonly sentenceMs: number;

  protected canReplay = false;

  protected override get onStage(): readonly string[] {
    return [this.figures[this.indexNum]!];
  }

  protected override init(): void {
    super.init();
    // The button helps through the first level; after it the child knows to tap the speaker.
    this.showInLevel(this.playSound);
    for (const view of [this.answerer, this.playSound]) this.scope.tap(view, () => this.#replaySound());
  }

  protected playWordSound(round: Scope): void {
    SoundManager.loadSound(this.answer.line.voice);
    this.peek();
    round.after(this.sentenceMs, () => {
      this.canReplay = true;
      this.cast.say(this.answer);
    });
  }

  protected praise(_: Cell): void {
    this.sound("goodjob_mp3");
    this.cast.jump(3);
    this.repeatAnswer();
  }

  #replaySound(): void {
    if (this.canReplay && !this.cast.isSpeaking) this.cast.say(this.answer);
  }
}
