/*
 * Plays a dialogue in rounds, in which a different figure answers each time and the child then
 * picks a card. The round's question and answer run through an exchange, and its end offers the
 * cards; judging and praise come from the choice page.
 */
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { ChoiceDialogueSkin } from "#skins/english/dialogue";
import { ChoicePage } from "./ChoicePage";
import { Exchange } from "./Exchange";
import type { Speaker } from "./Speaker";
import { choiceScripts } from "./scripts";

/** The lion asks three others in turn; after each answer the child picks its picture. */
export class GameDialogueChoicePage extends Skinned(ChoiceDialogueSkin, ChoicePage) {
  protected readonly scripts = choiceScripts;

  protected override get onStage(): readonly string[] {
    return ["lion", ...this.figures];
  }

  protected override get answerer(): Speaker {
    // Place 0 is the lion's, so round 0 is answered from place 1, by the first of the figures.
    return this.cast.speakers[1 + this.indexNum]!;
  }

  protected playWordSound(round: Scope): void {
    const words = this.draw();
    // The cards are offered after each hearing, but an open choice ignores that, so listening
    // again leaves them as they are.
    new Exchange(this.cast, round, [this.question, this.answer], { heard: () => this.offer(words) }).start();
  }
}
