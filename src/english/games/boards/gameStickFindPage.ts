import { type Levels, topicWords, wordsOf } from "#english/words";
import { StickPage } from "./StickPage";

const [inTown, ...farther] = topicWords.traffic;
const TRAFFIC: Levels = [[...inTown!, "bus"], ...farther];

/** The word card says these twice in English. */
const UNTRANSLATED = [...wordsOf("numbers"), ...wordsOf("colors"), ...wordsOf("fruit").slice(2)];

/** All silhouettes show from the start: the child must find the one that fits. */
export class gameStickFindPage extends StickPage {
  protected override get stickImages(): Levels {
    return this.topic === "traffic" ? TRAFFIC : super.stickImages;
  }

  protected override captionOf(word: string): string {
    return UNTRANSLATED.includes(word) ? word : super.captionOf(word);
  }
}
