/*
 * Supplies the sliding puzzle with its pictures, its background and the panel it leads back to,
 * while the game itself is played by SlidePage. Each draw turns the list of words into puzzles
 * whose pieces and names all come from the same word.
 */
import { single } from "../../../core/single";
import { Utils } from "../../../core/Utils";
import { shuffle } from "../../../platform/chance";
import { piecesOf, SlidePage, type SlidePuzzle } from "./SlidePage";

const words =
  "elephant bear giraffe gorilla crocodile peacock dolphin starfish shark whale crab octopus pig sheep mouse " +
  "bull swan bird train scooter";

/** Twenty pictures, in another order each time. */
export class GamePuzzleImageNaoliPage extends SlidePage {
  static get Ins(): GamePuzzleImageNaoliPage {
    return single(GamePuzzleImageNaoliPage);
  }

  protected override readonly background = "dsbg04_png";
  protected override readonly home = "NaoliMainPanel";

  protected override draw(): SlidePuzzle[] {
    // Splitting makes a new array each time, so the shuffle leaves the list itself in order.
    return shuffle(words.split(" ")).map((word) => ({
      pieces: piecesOf(word, "block"),
      english: word,
      chinese: word,
    }));
  }

  protected override touched(): void {
    Utils.btnClickEff();
  }
}
