/*
 * Sets up the picture puzzle with a blank, a freshly shuffled word list at each draw and the plain
 * word as caption.
 */
import { Utils } from "#core/Utils";
import { GamePuzzleImagePage } from "#english/games/boards/GamePuzzleImagePage";
import { shuffle } from "#platform/chance";
import { Puzzle } from "./Puzzle";

/**
 * The space after mouse matters: without it split would give one word, mousebull.
 */
const words =
  "elephant bear giraffe gorilla crocodile peacock dolphin starfish shark whale crab octopus pig sheep mouse " +
  "bull swan bird train scooter";

/** Twenty pictures, in another order each time. */
export class GamePuzzleImageNaoliPage extends Puzzle(GamePuzzleImagePage, "dsbg04_png") {
  protected override get hasBlank(): boolean {
    return true;
  }

  protected override draw(): string[] {
    return shuffle(words.split(" "));
  }

  protected override captionOf(word: string): string {
    return word;
  }

  protected override touched(): void {
    Utils.btnClickEff();
  }
}
