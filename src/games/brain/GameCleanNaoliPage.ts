import { matchWords } from "#english/games/action/actionWords";
import { GameCleanPage } from "#english/games/action/GameCleanPage";
import type { Levels } from "#english/words";
import { shuffle } from "#platform/chance";
import { Puzzle } from "./Puzzle";

/** The match boards of all topics, in another order each time. */
export class GameCleanNaoliPage extends Puzzle(GameCleanPage, "colorsSimpleBack_jpg") {
  readonly #boards = shuffle(Object.values(matchWords).flat());

  protected override get objImages(): Levels {
    return this.#boards;
  }
}
