/*
 * Runs a round as question, answer and search: the exchange between the lion and the round's
 * figure comes first, and once it has been heard three covers peek and then take touches. All the
 * level's figures stay on stage, and only the one who answers changes.
 */
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { CoverDialogueSkin } from "#skins/english/dialogue";
import { type Cell, dialogueChuanghuCell, dialogueDoorCell } from "./cells";
import { PatientExchange } from "./Exchange";
import { MARK_MS, PeekPage } from "./PeekPage";
import type { Speaker } from "./Speaker";
import { doorScripts, windowScripts } from "./scripts";

/** The lion asks three others in turn; after each answer the child looks for it in three houses. */
abstract class CoverDialoguePage extends Skinned(CoverDialogueSkin, PeekPage) {
  protected override readonly pauseMs = 3500;
  protected override readonly lastPauseMs = 1500;
  /** Also at the end of a level, where the last door has yet to shut. */
  protected override readonly lingers = true;

  protected override get onStage(): readonly string[] {
    return ["lion", ...this.figures];
  }

  protected override get answerer(): Speaker {
    // The lion is `speakers[0]`, so the figures start at 1: in the third round `indexNum` is 2 and
    // `speakers[3]` answers.
    return this.cast.speakers[1 + this.indexNum]!;
  }

  protected playWordSound(round: Scope): void {
    new PatientExchange(this.cast, round, [this.question, this.answer], { heard: () => this.peek() }).start();
  }

  protected override compareBackTouch(cell: Cell): void {
    this.sound("touch_mp3");
    super.compareBackTouch(cell);
  }

  protected praise(cell: Cell): void {
    this.sound("goodjob_mp3");
    this.cast.jump(3, [this.asker]);
    // These run on the level because `judge` has already ended the round. The cover opens at 1000
    // ms and shuts at 2000, well before the next round at 3500.
    this.level.after(MARK_MS, () => cell.reveal(this.level));
    this.level.after(2 * MARK_MS, () => cell.conceal(this.level));
  }
}

export class GameDialogueChuanghuPage extends CoverDialoguePage {
  protected readonly Cell = dialogueChuanghuCell;
  protected readonly scripts = windowScripts;
}

export class GameDialogueDoorPage extends CoverDialoguePage {
  protected readonly Cell = dialogueDoorCell;
  protected readonly scripts = doorScripts;
}
