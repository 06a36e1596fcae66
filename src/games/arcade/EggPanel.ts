/*
 * Runs one round for each question: fill the eggs, open them in turn, name the item, then let the
 * child choose. The steps are chained by callbacks, so no egg can be chosen before the last one
 * has closed. A wrong choice goes back to choosing with the same eggs, a right one leads on to the
 * next question.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { GameEggSkin } from "#skins/games/eggs";
import { QuestionGame } from "../QuestionGame";
import { drawFromAll } from "../shared/distractors";
import type { EggCell } from "./EggCell";

/** From the middle of an egg to that of the next. */
const STEP = 285;

/** The eggs show what they hold, one after another; then one thing is named, and the child finds its egg again. */
export class EggPanel extends Skinned(GameEggSkin, QuestionGame<WordItem>) {
  static get Ins(): EggPanel {
    return single(EggPanel);
  }

  protected override readonly rules = { music: "bgm_12_mp3", scenery: true };

  protected override ask(item: WordItem): void {
    const others = drawFromAll(item, this._items, this.carry("interferenceItems", []), this.eggs.length - 1);
    const contents = Utils.shuffle([item, ...others]);
    const filled = this.eggs.slice(0, contents.length);
    this.eggs.forEach((egg, i) => {
      egg.visible = i < contents.length;
      // Centres the row around 0, whatever its length: three eggs stand at -285, 0 and 285, two at
      // -142.5 and 142.5.
      egg.x = (i - (contents.length - 1) / 2) * STEP;
    });
    filled.forEach((egg, i) => {
      egg.setData(contents[i]!);
    });
    this.#reveal(filled, () => {
      stage.secondTap.ignore();
      this.say(item.sound);
      this.#letChoose(filled);
    });
  }

  #reveal([egg, ...others]: EggCell[], then: () => void): void {
    // Calls itself with the rest of the list once this egg has closed; the empty list ends the
    // chain.
    if (egg) egg.openEgg(this.question, () => this.#reveal(others, then));
    else then();
  }

  #letChoose(eggs: EggCell[]): void {
    // Each attempt has its own scope. Ending it at the first tap keeps the other eggs shut while
    // the chosen one opens, and a wrong answer starts a new one.
    const choice = this.question.child();
    for (const egg of eggs) {
      choice.tap(egg, () => {
        choice.end();
        egg.openEgg(this.question, () => this.#judge(egg, eggs));
      });
    }
  }

  #judge({ Data }: EggCell, eggs: EggCell[]): void {
    if (Data!.id !== this.item.id) {
      this.wrong();
      this.#letChoose(eggs);
      return;
    }
    this.right();
    this.say(this.item.sound);
    this.nextAfter(1000);
  }
}
