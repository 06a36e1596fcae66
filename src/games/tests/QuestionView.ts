import type { Question } from "#course/records";
import { Component } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { questionSkin } from "#skins/games/quiz";
import type { OptionKey } from "./OptionKey";

/** A question and its choices, on a page of a test. */
export class QuestionView extends Component {
  /** What is asked. */
  declare readonly timu: View;
  declare readonly choose: OptionKey[];

  constructor(
    readonly question: Question,
    place: string,
    hasSign: boolean,
  ) {
    super();
    this.pin = { fill: true };
    this.useSkin(questionSkin(question, place, hasSign));
  }

  /** Shows which choice is the child's. */
  select(value: string | number): void {
    for (const option of this.choose) option.isChosen = option.value === value;
  }

  /** Shows what the child chose, and what was right. Nothing here can be touched any more. */
  solve(): void {
    const { chosen, answer } = this.question;
    this.interactiveChildren = false;
    if (chosen) this.select(chosen);
    for (const option of this.choose) {
      if (String(option.value) === String(answer)) option.mark(true);
      else if (option.value === chosen) option.mark(false);
    }
  }
}
