/*
 * Feeds the pair game with the words of the English topics except numbers, over 100 levels, and
 * takes its home from Puzzle.
 */
import { PairPage } from "#english/games/boards/PairPage";
import { topics } from "#english/topics";
import { wordsOf } from "#english/words";
import { Puzzle } from "./Puzzle";

/** Pairs of all topics but the numbers. */
export class GamePairNaoliPage extends Puzzle(PairPage, "dsbg07_png") {
  override get totalLevel(): number {
    return 100;
  }

  protected get pairImages(): string[] {
    return topics.filter((topic) => topic !== "numbers").flatMap(wordsOf);
  }
}
