import { GameBase } from "#core/GameBase";
import type { LBlood } from "#core/widgets/LBlood";
import type { LTimer } from "#core/widgets/LTimer";
import { ease } from "#platform/ease";
import { host } from "#platform/host";
import { res } from "#platform/resources/Resources";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { Label } from "#platform/view/Label";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { pictureOf } from "./pictureOf";
import { recordLevel } from "./recordLevel";

/** How a game of brain training differs from the others. */
export interface BrainRules {
  /** The store keeps the levels under this name. */
  store: string;
  levels: number;
  /** Announces every level before it begins. */
  announces?: boolean;
  /** From the level's last right answer to the praise; none without. */
  praiseMs?: number;
  /** From the last right answer to the next level, or to its announcement. */
  nextMs: number;
}

/**
 * Levels of something to remember, each harder than the one before, with a single life.
 *
 * A game builds a level (`build`) and calls `pass` or `fail`. What belongs to one level, its touches above all,
 * goes into `round`, which ends as soon as the level is decided.
 */
export abstract class BrainGame extends GameBase {
  declare readonly Img_bg: Picture;
  declare readonly btn_Close: View;
  declare readonly startGroup: View;
  declare readonly L_Blood: LBlood;
  declare readonly L_Timer: LTimer;
  /** What is to be remembered, where it comes and goes. */
  declare readonly shangGroup?: View;
  /** The number of the level, where a game shows it. */
  declare readonly levelGroup?: View;
  declare readonly levelLable?: Label;

  protected abstract readonly rules: BrainRules;
  /** The level on show, from 1. */
  protected level = 0;
  protected round = new Scope();

  protected abstract build(level: number): void;

  /** The start button was touched, or the time to look is over. */
  protected startDati(): void {
    this.startGroup.visible = false;
    this.stopClock();
  }

  protected override addEvents(): void {
    this.scope.tap(this.btn_Close, () => this.clickClose());
    this.play.tap(this.startGroup, () => this.startDati());
    this.play.pulse(this.startGroup, 1.08, 600);
  }

  protected override begin(): void {
    this.L_Blood.init(1, () => this.lose());
    this.stopClock();
    for (const later of [this.levelGroup, this.shangGroup]) if (later) later.visible = false;
    this.startGroup.visible = true;
    this.level = 0;
  }

  /** The start button is pale until the pictures of these words have come, or failed to: its touch starts the time. */
  protected awaitPictures(words: string[]): void {
    const { play, startGroup } = this;
    const arm = (isArmed: boolean) => {
      startGroup.touchable = isArmed;
      startGroup.alpha = isArmed ? 1 : 0.4;
    };
    arm(false);
    res.fetchNamedIn(words.map(pictureOf), () => play.ended || arm(true));
  }

  /** To the next level, or to its announcement. */
  protected goOn(): void {
    if (this.rules.announces) this.announce();
    else this.next();
  }

  protected next(): void {
    this.level++;
    if (this.level > this.rules.levels) {
      this.winAfter(1000);
      return;
    }
    stage.secondTap.ignore();
    this.round = this.play.child();
    this.build(this.level);
  }

  /** The number of the next level grows and shrinks; then the level begins. */
  protected announce(): void {
    this.showLevel(this.level + 1);
    this.levelGroup!.zoom = 0;
    this.play
      .move(this.levelGroup!)
      .to({ zoom: 2 }, 300, ease.sineOut)
      .to({ zoom: 0 }, 300, ease.sineOut)
      .call(() => this.next());
  }

  protected showLevel(level: number): void {
    this.levelLable!.text = `第 ${level} 关`;
    this.levelGroup!.visible = true;
  }

  protected startClock(seconds: number, onEnd: () => void): void {
    this.L_Timer.visible = true;
    this.L_Timer.start(seconds, onEnd);
  }

  protected stopClock(): void {
    this.L_Timer.stop();
    this.L_Timer.visible = false;
  }

  protected pass(): void {
    const { store, levels, praiseMs, nextMs } = this.rules;
    this.round.end();
    recordLevel(store, this.level);
    if (this.level === levels) this.secureWin();
    if (praiseMs !== undefined) this.play.after(praiseMs, () => this.flash(true));
    this.play.after(nextMs, () => this.goOn());
  }

  /** The level is lost, and the game so much later. */
  protected fail(ms: number): void {
    this.round.end();
    this.play.after(ms, () => this.L_Blood.sub());
  }

  override clickClose(): void {
    super.clickClose();
    host.send("closeBannerAd", 0);
  }

  override onClose(): void {
    super.onClose();
    this.tellClosed();
  }

  protected tellClosed(): void {
    host.send("closeBannerAd", 0);
  }

  protected override onEnd(): void {
    this.player!.Blood = this.L_Blood.CurentBlood;
    this.player!.StarLevel = this.L_Blood.getStarLevel();
  }
}

/** Another background for every level, in turn. */
export const groundOf = (level: number): string => `dsbg0${(level % 9) + 1}_png`;
