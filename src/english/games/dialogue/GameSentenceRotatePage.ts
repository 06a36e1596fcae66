import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { CardSentenceSkin } from "#skins/english/dialogue";
import { TransCell } from "./cells";
import { SentencePage } from "./SentencePage";
import { sentencesOf } from "./scripts";

/** The pictures hide on cards, and the speaker tells nothing before all have been seen. */
export class GameSentenceRotatePage extends Skinned(CardSentenceSkin, SentencePage) {
  protected readonly Cell = TransCell;
  protected readonly scripts = sentencesOf("fruit", "farm_1", "ocean_1", "sports_1", "park", "animal");
  protected readonly sentenceMs: number = 7500;

  protected override playWordSound(round: Scope): void {
    this.canReplay = false;
    super.playWordSound(round);
  }
}
