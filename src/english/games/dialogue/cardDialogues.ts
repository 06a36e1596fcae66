import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { CardDialogueSkin } from "#skins/english/dialogue";
import { SeeCell, WhatCell } from "./cells";
import { TaskExchange } from "./Exchange";
import { PeekPage } from "./PeekPage";
import { seeScripts, whatScripts } from "./scripts";

/** Two talk about something that isn't shown; the child finds it among three cards. */
abstract class CardDialoguePage extends Skinned(CardDialogueSkin, PeekPage) {
  protected override readonly pauseMs = 3000;

  protected playWordSound(round: Scope): void {
    this.guess.show("wenhao");
    new TaskExchange(this.cast, round, [this.question, this.answer], { heard: () => this.peek() }).start();
  }

  /** The right card goes at once, so its mark lies on the picture that takes its place. */
  protected override showMark(isRight: boolean, picked: View): void {
    super.showMark(isRight, isRight ? this.guess : picked);
  }

  protected praise(): void {
    this.row.clear();
    this.guess.show(this.target);
  }
}

export class GameDialogueSeePage extends CardDialoguePage {
  protected readonly Cell = SeeCell;
  protected readonly scripts = seeScripts;

  protected override praise(): void {
    super.praise();
    this.cast.cheer(this.answer, 2);
  }
}

export class GameDialogueWhatPage extends CardDialoguePage {
  protected readonly Cell = WhatCell;
  protected readonly scripts = whatScripts;

  protected override praise(): void {
    super.praise();
    this.sound("goodjob_mp3");
    this.cast.jump(2);
    this.repeatAnswer();
  }
}
