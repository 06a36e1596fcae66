/*
 * Runs an n-back exercise: a picture flashes in a cell, and two buttons tell whether the cell or
 * the picture is the same as N trials before. NBack draws the trials and keeps the score, while
 * this panel does the timing and shows the marks. A level builds a new NBack with N equal to the
 * level, and startDati then calls the loop once per trial until NBack has none left.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { GameBackSkin } from "#skins/games/brain";
import { BrainGame } from "./BrainGame";
import { NBack, type Trait } from "./NBack";
import { pictureOf } from "./pictureOf";
import { anyTopic, topics } from "./topics";

const TRIAL_MS = 3000;
const SHOWN_MS = 800;
const MARK_MS = 500;

/** Is it in the same place as before, and is it the same picture? */
export class GameBackPanel extends Skinned(GameBackSkin, BrainGame) {
  static get Ins(): GameBackPanel {
    return single(GameBackPanel);
  }

  protected override readonly rules = { store: "back", levels: 10, praiseMs: 0, nextMs: 600 };
  core = new NBack(1, []);
  #words: string[] = [];
  /** Takes the presses that are meant for the trial on show. */
  #trial = new Scope();

  protected override begin(): void {
    super.begin();
    const words = anyTopic();
    this.#words = words === topics.ocean ? words.slice(0, 10) : words;
    this.next();
    this.awaitPictures(this.#words);
  }

  protected override build(level: number): void {
    // Shuffling a copy leaves the order of the word list alone. NBack draws from the first few
    // pictures, so the shuffle decides which ones a level uses.
    this.core = new NBack(level, Utils.shuffle([...this.#words]));
    for (const { img } of this.cells) img.visible = false;
    this.startGroup.visible = true;
    this.#showButtons(false);
    this.currentNLable.text = `当前N=${level}`;
    this.currentLevelLable.text = 1;
    this.totalLevelLable.text = this.core.total;
    this.#showCounts();
  }

  protected override startDati(): void {
    super.startDati();
    this.#showButtons(true);
    this.round.every(TRIAL_MS, () => this.#loop());
    // The first trial comes at once, and the timer brings the following ones.
    this.#loop();
  }

  #loop(): void {
    const trial = this.core.next();
    if (!trial) {
      // Six right and four wrong answers make 60 percent and pass; a level without any answer
      // counts as 0 and fails.
      if (this.core.isPassed) this.pass();
      else this.fail(1000);
      return;
    }
    stage.secondTap.ignore();
    this.#trial.end();
    this.#trial = this.round.child();
    this.#trial.tap(this.wzBtn, () => this.#press("cell"));
    this.#trial.tap(this.wtBtn, () => this.#press("picture"));
    this.currentLevelLable.text = this.core.count;
    // NBack.next() may just have counted a missed repeat of the trial before, so the counts are
    // written again here.
    this.#showCounts();
    const { img } = this.cells[trial.cell]!;
    img.source = pictureOf(trial.picture);
    img.fit(130);
    img.visible = true;
    this.round.after(SHOWN_MS, () => {
      img.visible = false;
    });
  }

  #press(trait: Trait): void {
    const isRight = this.core.press(trait);
    // NBack gives undefined for a second press in the same trial and during the first N trials;
    // such a press leaves no mark and no sound.
    if (isRight === undefined) return;
    const button = trait === "cell" ? this.wzBtn : this.wtBtn;
    Utils.btnClickEff(button);
    SoundManager.playEffect(isRight ? "buling_mp3" : "fail_mp3");
    button.duicuo.source = isRight ? "true1_png" : "false2_png";
    button.duicuo.visible = true;
    this.play.after(MARK_MS, () => {
      button.duicuo.visible = false;
    });
    this.#showCounts();
  }

  #showButtons(visible: boolean): void {
    for (const button of [this.wzBtn, this.wtBtn]) {
      button.visible = visible;
      button.duicuo.visible = false;
    }
  }

  #showCounts(): void {
    const { right, wrong, percent } = this.core;
    this.wzRightLable.text = right.cell;
    this.wzWrongLable.text = wrong.cell;
    this.wtRightLable.text = right.picture;
    this.wtWrongLable.text = wrong.picture;
    // Rounding down keeps the label in step with the pass mark: 28 right of 47 answers is 59.6
    // percent, shown as 59%, and not enough.
    this.rightRateLable.text = percent === undefined ? "0.00%" : `${Math.floor(percent)}%`;
  }
}
