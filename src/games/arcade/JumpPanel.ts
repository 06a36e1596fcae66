import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import type { WordItem } from "#course/records";
import { ease } from "#platform/ease";
import { Skinned } from "#platform/view/Component";
import { GameJumpSkin } from "#skins/games/jump";
import { ScoreGame } from "../ScoreGame";
import { JumpCore } from "../shared/JumpCore";
import { JumpCell } from "./JumpCell";

const STEP = JumpCell.WIDTH;
/** They reach beyond both edges of the longest phone, also while the track moves. */
const PLACES = 12;
/** How much of the track can be seen behind the lion. */
const BEHIND = 2 * STEP;
const POINTS = 10;

/** The lion leaps from mushroom to mushroom, one or two places far, and collects what stands there. */
export class JumpPanel extends Skinned(GameJumpSkin, ScoreGame) {
  static get Ins(): JumpPanel {
    return single(JumpPanel);
  }

  protected override readonly rules = { music: "bgm_6_mp3", grounds: ["skyBg_png"] };
  /** In the order of the track. */
  cells: JumpCell[] = [];
  /** Where the lion is, or will be when it lands. */
  here!: JumpCell;
  /** Only a standing lion leaps. */
  #isStanding = false;
  #core!: JumpCore<WordItem>;

  protected override initData(): void {
    super.initData();
    this.lives = this.carry("blood", 3);
    this.goal = this.carry("score", 400);
  }

  protected override begin(): void {
    super.begin();
    const lion = this.player!;
    this.GP_Content.destroyChildren();
    this.GP_Track.x = 0;
    this.strips.forEach((strip, i) => {
      strip.x = i * strip.width - BEHIND;
    });
    this.#core = new JumpCore(this._items);
    this.here = new JumpCell({ isFirm: true });
    this.cells = [this.here];
    this.GP_Content.addChild(this.here, lion);
    this.#goOn();
    lion.zoom = 1.6;
    lion.position.set(STEP / 2, 0);
    lion.play();
    this.#isStanding = true;
    // For the whole game: a finger may be down already when the lion lands.
    [this.Img_Jump1, this.Img_Jump2].forEach((button, i) => {
      this.play.tap(button, () => {
        if (this.#isStanding) this.#leap(i + 1);
      });
    });
  }

  /** The track goes on to the right, and what has been left behind is gone. */
  #goOn(): void {
    const edge = -BEHIND - this.GP_Track.x;
    while (this.cells[0]!.x + STEP < edge) this.cells.shift()!.destroy({ children: true });
    while (this.cells.length < PLACES) {
      const cell = new JumpCell(this.#core.next());
      cell.x = this.cells.at(-1)!.x + STEP;
      this.cells.push(cell);
      this.GP_Content.addChildAt(cell, 0);
    }
    for (const strip of this.strips)
      if (strip.x + strip.width < edge) strip.x += this.strips.length * strip.width;
  }

  #leap(places: number): void {
    const lion = this.player!;
    this.#isStanding = false;
    SoundManager.playEffect("jump_mp3");
    lion.playJump();
    this.here = this.#ahead(places);
    this.play.move(this.GP_Track).to({ x: -this.here.x }, 500);
    this.play.move(lion).to({ y: -100 }, 250, ease.sineOut).to({ y: 0 }, 250, ease.sineIn);
    this.play
      .move(lion)
      .to({ x: this.here.x + STEP / 2 }, 500)
      .call(() => this.#land());
  }

  #ahead(places: number): JumpCell {
    return this.cells[this.cells.indexOf(this.here) + places]!;
  }

  #land(): void {
    this.#goOn();
    if (!this.here.IsShow) {
      this.#fall();
      return;
    }
    this.#collect();
    this.#isStanding = !this.isGoalReached;
  }

  #collect(): void {
    const item = this.here.Data;
    if (!item) return;
    this.say(item.sound);
    this.here.getEffect(this.scope);
    this.L_Score.add(POINTS);
  }

  /** Into the water, and up again on the next mushroom. */
  #fall(): void {
    const lion = this.player!;
    this.play
      .move(lion)
      .to({ y: 400 }, 300, ease.sineIn)
      .call(() => {
        this.here = this.#ahead(1);
        lion.position.set(this.here.x + STEP / 2, 0);
        this.#collect();
        // That may have won the game.
        if (this.isGoalReached) return;
        this.L_Score.sub(POINTS);
        this.L_Blood.sub();
        this.#isStanding = true;
      });
  }
}
