import { MatchPage } from "#english/games/action/MatchPage";
import { matchWords } from "#english/games/action/matchWords";
import { shuffle } from "#platform/chance";
import { Puzzle } from "./Puzzle";

/** The match boards of all topics, in another order each time. */
export class GameCleanNaoliPage extends Puzzle(MatchPage, "colorsSimpleBack_jpg") {
  protected override draw(): string[][] {
    return shuffle(Object.values(matchWords).flat());
  }
}
