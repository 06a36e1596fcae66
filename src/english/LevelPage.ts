import { PassLevel } from "#core/effects/PassLevel";
import { Panel } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { screens } from "#core/screens";
import { Utils } from "#core/Utils";
import type { LTimer } from "#core/widgets/LTimer";
import { Scope } from "#platform/Scope";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";

const NEXT_MS = 1200;

/** The seconds left make the stars. Who wins with the last one has earned them all. */
function starsFor(left: number): number {
  if (left <= 0 || left >= 20) return 3;
  return left >= 10 ? 2 : 1;
}

/** A page of puzzles: one level after another, each against the clock, with stars in the end. */
export abstract class LevelPage extends Panel {
  declare readonly Img_bg: Picture;
  declare readonly L_Timer: LTimer;
  declare readonly closeBtn: View;
  declare readonly restart: View;
  declare readonly nextLevel: View;
  declare readonly board: View;

  protected abstract readonly background: string;
  /** The screen that the page was opened from. */
  protected abstract readonly home: ScreenName;
  protected abstract readonly levelTime: number;
  /** From the end of a level to its stars. */
  protected abstract readonly endTime: number;
  protected abstract get totalLevel(): number;

  currentLevel = 0;
  /** Ends with the next level. */
  protected level = new Scope();
  /** Ends when the level is decided. */
  protected play = new Scope();

  /** Lays out the level. */
  protected abstract deal(): void;

  override onShow(): void {
    super.onShow();
    this.Img_bg.source = this.background;
    this.scope.tap(this.closeBtn, () => this.clickClose());
    this.scope.tap(this.restart, () => {
      Utils.btnClickEff();
      this.restartLevel();
    });
    this.scope.tap(this.nextLevel, () => {
      Utils.btnClickEff();
      this.currentLevel++;
      this.goLevel();
    });
    this.init();
  }

  override clickClose(): void {
    super.clickClose();
    screens.get(this.home).open();
  }

  /** Begins with the first level. */
  protected init(): void {
    this.currentLevel = 0;
    this.goLevel();
  }

  protected goLevel(): void {
    this.level.end();
    this.level = this.scope.child();
    this.play = this.level.child();
    this.restart.visible = false;
    this.nextLevel.visible = false;
    this.board.visible = true;
    this.L_Timer.visible = true;
    this.L_Timer.start(this.levelTime, () => this.timeUp());
    this.play.own(() => this.L_Timer.stop());
    this.deal();
  }

  protected restartLevel(): void {
    this.goLevel();
  }

  protected timeUp(): void {
    this.endLevel(false);
  }

  protected endLevel(win = true): void {
    if (this.play.ended) return;
    this.play.end();
    this.level.after(this.endTime, () => this.#showStars(win));
  }

  /** Makes room for the stars. */
  protected clear(): void {
    this.board.visible = false;
    this.L_Timer.visible = false;
  }

  #showStars(win: boolean): void {
    const { level, nextLevel } = this;
    this.clear();
    const stars = PassLevel.Ins;
    this.addChild(stars, this.closeBtn, this.restart, nextLevel);
    level.own(() => stars.removeFromParent());
    stars.play(win ? starsFor(this.L_Timer.Time_Curent) : 0);
    SoundManager.playEffect(win ? "win_mp3" : "lose_mp3");
    this.restart.visible = !win;
    if (!win || this.currentLevel + 1 >= this.totalLevel) return;
    level.after(NEXT_MS, () => {
      nextLevel.visible = true;
      nextLevel.zoom = 1;
      level.move(nextLevel).to({ zoom: 1.2 }, 300).wait(100).to({ zoom: 1 }, 300).wait(100).loop();
    });
  }
}
