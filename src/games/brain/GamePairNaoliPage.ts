import { single } from "#core/single";
import { PairPage } from "#english/games/boards/PairPage";
import { pairWords } from "./pairWords";

/** Pairs of all topics. */
export class GamePairNaoliPage extends PairPage {
  static get Ins(): GamePairNaoliPage {
    return single(GamePairNaoliPage);
  }

  protected override readonly background = "dsbg07_png";
  protected override readonly home = "NaoliMainPanel";
  protected override readonly totalLevel = 100;
  protected override readonly words = pairWords;
}
