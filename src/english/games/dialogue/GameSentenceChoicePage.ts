/*
 * Brings one figure on stage for each round, chosen by the round's number, and offers the number
 * cards as soon as its sentence begins.
 */
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { AgeSkin } from "#skins/english/dialogue";
import { ChoicePage } from "./ChoicePage";
import { Exchange } from "./Exchange";
import { ageScript } from "./scripts";

/** Somebody who is tapped says how old they are; the child picks that number. */
export class GameSentenceChoicePage extends Skinned(AgeSkin, ChoicePage) {
  protected readonly scripts = [ageScript];

  protected override get onStage(): readonly string[] {
    return [this.figures[this.indexNum]!];
  }

  protected playWordSound(round: Scope): void {
    // Drawn once, outside the callback, so the cards stay the same however often `begun` is
    // called.
    const words = this.draw();
    new Exchange(this.cast, round, [this.answer], { begun: () => this.offer(words) }).start();
  }

  protected override praise(): void {
    this.sound("goodjob_mp3");
  }
}
