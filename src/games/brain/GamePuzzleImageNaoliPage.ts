import { Utils } from "#core/Utils";
import { SlidePage, type SlidePuzzle } from "#english/games/boards/SlidePage";
import { shuffle } from "#platform/chance";
import { Puzzle } from "./Puzzle";

const words =
  "elephant bear giraffe gorilla crocodile peacock dolphin starfish shark whale crab octopus pig sheep mouse " +
  "bull swan bird train scooter";

/** Twenty pictures, in another order each time. */
export class GamePuzzleImageNaoliPage extends Puzzle(SlidePage, "dsbg04_png") {
  protected override draw(): SlidePuzzle[] {
    return shuffle(words.split(" ")).map((word) => ({
      pieces: [...[1, 2, 3, 4, 5].map((i) => `${word}_0${i}_png`), "block_png"],
      english: word,
      chinese: word,
    }));
  }

  protected override touched(): void {
    Utils.btnClickEff();
  }
}
