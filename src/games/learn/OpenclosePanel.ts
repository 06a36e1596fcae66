/*
 * Runs a memory game: ask builds a shuffled row of covered cells, opens and shuts them in turn,
 * and only then names the one that is wanted and lets the cells be touched. A touch goes to
 * #judge, which reports a wrong cell, or shows the right one once more before the next question.
 * The opening round is timed on the question's scope, the reveal after a right answer on that of
 * play.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import type { OpenCloseItem } from "#course/items";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { GameOpencloseSkin } from "#skins/games/covers";
import { QuestionGame } from "../QuestionGame";
import { OpencloseCell } from "./OpencloseCell";

const STEP = 400;
/** From the first cell's turn to show its thing to the next one's. */
const TURN = 2500;
const OPEN_MS = 1500;

/** Doors open one after another and close again: behind which was it? */
export class OpenclosePanel extends Skinned(GameOpencloseSkin, QuestionGame<OpenCloseItem>) {
  static get Ins(): OpenclosePanel {
    return single(OpenclosePanel);
  }

  protected override readonly rules = { shuffles: true, winMs: 1000, fresh: true };
  cells: OpencloseCell[] = [];

  protected override ask({ lables, donghua }: OpenCloseItem): void {
    for (const old of this.cells) old.destroy({ children: true });
    this.cells = Utils.shuffle([...lables]).map((name) => new OpencloseCell(name, donghua));
    this.cells.forEach((cell, i) => {
      // Centres the row on 0: three cells stand at -400, 0 and 400, two at -200 and 200.
      cell.x = STEP * (i - (this.cells.length - 1) / 2);
      this.GP_Content.addChild(cell);
      // The first cell opens at 1000 and shuts at 2500, the second opens at 3500, so each is told
      // to shut before the next one opens.
      this.#show(cell, this.question, 1000 + TURN * i, OPEN_MS);
    });
    // With three cells this falls at 7500, just when the last one shuts (1000 + 5000 + 1500).
    this.question.after(TURN * this.cells.length, () => {
      this.#name();
      for (const cell of this.cells) this.hear(cell, () => this.#judge(cell));
    });
  }

  #judge(cell: OpencloseCell): void {
    SoundManager.playEffect("touch_mp3");
    Utils.btnClickEff(cell, true, false);
    if (cell.frontString !== this.item.question) {
      this.wrong();
      return;
    }
    this.right();
    // Opens at 1000 and shuts at 2000, with the name said in between at 1500. The step is counted
    // at 3500, when all that is over.
    this.#show(cell, this.play, 1000, 1000);
    this.play.after(1500, () => this.#name());
    this.play.after(3500, () => this.countStep());
    this.nextAfter(3500);
  }

  /** Says what is looked for. */
  #name(): void {
    const { question, sound } = this.item;
    this.say(`${DBCenter.CurentProject === "sz" ? question : sound}_mp3`);
  }

  #show(cell: OpencloseCell, scope: Scope, after: number, ms: number): void {
    scope.after(after, () => cell.open());
    scope.after(after + ms, () => cell.shut());
  }
}
