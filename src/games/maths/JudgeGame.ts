import type { Label } from "#platform/view/Label";
import type { View } from "#platform/view/View";
import { QuestionGame } from "../QuestionGame";

/** A question that is read out and written down, and answered by touching one of a few places. */
export abstract class JudgeGame<Item extends object> extends QuestionGame<Item> {
  declare readonly LB_Desc: Label;
  declare readonly Img_Sound: View;
  /** What can be touched, in the order in which the lessons count it from 1. */
  declare readonly answers: View[];

  protected pose(question: string, voice: string, answer: number): void {
    const sayQuestion = () => this.say(voice);
    this.LB_Desc.text = question;
    sayQuestion();
    this.question.tap(this.Img_Sound, sayQuestion);
    this.answers.forEach((place, i) => {
      this.letAnswer(place, i + 1 === answer, () => {
        this.right();
        this.goOn();
      });
    });
  }
}
