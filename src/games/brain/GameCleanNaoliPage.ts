import { single } from "#core/single";
import { MatchPage } from "#english/games/action/MatchPage";
import { matchWords } from "#english/games/action/matchWords";
import { shuffle } from "#platform/chance";

/** The match boards of all topics, in another order each time. */
export class GameCleanNaoliPage extends MatchPage {
  static get Ins(): GameCleanNaoliPage {
    return single(GameCleanNaoliPage);
  }

  protected override readonly background = "colorsSimpleBack_jpg";
  protected override readonly home = "NaoliMainPanel";

  protected override draw(): string[][] {
    return shuffle(Object.values(matchWords).flat());
  }
}
