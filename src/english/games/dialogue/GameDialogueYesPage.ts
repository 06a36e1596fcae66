/*
 * Puts the round's picture on its card, has two speakers exchange a question and an answer about
 * it, and offers the cards yes and no once that has been heard. Question, answer and expected card
 * are all read from one `yesOrNo` lookup for the round's word and level, so what is said and what
 * is judged agree.
 */
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { YesSkin } from "#skins/english/dialogue";
import { ChoicePage } from "./ChoicePage";
import { OpenExchange } from "./Exchange";
import { yesOrNo, yesScripts } from "./scripts";

/** The lion asks about a picture; the child shows whether the answer was yes or no. */
export class GameDialogueYesPage extends Skinned(YesSkin, ChoicePage) {
  protected readonly scripts = yesScripts;

  get #talk() {
    return yesOrNo(this.script.set, this.target, this.currentLevel);
  }

  override get expected(): string {
    return this.#talk.choice;
  }

  protected override pictureOf(choice: string): string {
    return `${choice}Answer`;
  }

  protected playWordSound(round: Scope): void {
    this.soundGroup.pop(this.target, this.level);
    const turns = [
      { speaker: this.asker, line: this.#talk.question },
      { speaker: this.answerer, line: this.#talk.answer },
    ];
    new OpenExchange(this.cast, round, turns, { heard: () => this.offer(["yes", "no"]) }).start();
  }
}
