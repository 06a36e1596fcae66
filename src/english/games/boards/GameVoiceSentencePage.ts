/*
 * Runs the course of the voice game unchanged and swaps only its word list and the line that is
 * shown and spoken, both chosen by `objType`.
 */
import { type SentenceSet, sentenceOf } from "#english/sentences";
import type { Levels } from "#english/words";
import { GameVoicePage } from "./GameVoicePage";
import { sentenceWords } from "./voiceWords";

/** The same with a short sentence around each word. */
export class GameVoiceSentencePage extends GameVoicePage {
  protected override get objImages(): Levels {
    return sentenceWords(this.objType as SentenceSet);
  }

  protected override lineOf(word: string) {
    return sentenceOf(this.objType as SentenceSet, word);
  }
}
