/*
 * Supplies the pair game with the words of one topic, over two levels; four topics have a back of
 * their own, and the others keep that of PairPage.
 */
import type { Topic } from "#english/topics";
import { wordsOf } from "#english/words";
import { PairPage } from "./PairPage";

const backs: Partial<Record<Topic, string>> = {
  numbers: "catBack_png",
  family: "lionBack_png",
  food: "lionBack_png",
  sports: "tigerBack_png",
};

/** Pairs of one topic's words. */
export class GamePairPage extends PairPage {
  override get totalLevel(): number {
    return 2;
  }

  protected get pairImages(): string[] {
    return wordsOf(this.topic);
  }

  protected override get back(): string {
    return backs[this.topic] ?? super.back;
  }
}
