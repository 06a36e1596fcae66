import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { drone } from "#core/speak";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { clock } from "#platform/clock";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { GameArtillerySkin, LAMP, shell } from "#skins/games/flying";
import type { ItemCard } from "../shared/ItemCard";
import { chargeAfter, Shell } from "./ArtilleryCore";
import { TargetGame } from "./TargetGame";

const STEP_MS = 10;
/** How far the cannon turns from straight up. */
const TURN = 75;
/** Where the barrier moves: from the left edge, and from the right one. */
const LEFT = 150;
const RIGHT = 250;
/** The record's difficulty for a barrier that moves. */
const MOVING = 2;

/** Something is named, and the child turns a cannon to it, holds the button and lets go. The shells are counted. */
export class ArtilleryPanel extends Skinned(GameArtillerySkin, TargetGame) {
  static get Ins(): ArtilleryPanel {
    return single(ArtilleryPanel);
  }

  protected override readonly rules = { music: "bgm_6_mp3", grounds: ["dsbg02_png", "dsbg04_png"] };
  protected override readonly mostTurn = TURN;
  #shells = 0;
  /** Lasts while the button is held. */
  #charging = new Scope();

  protected get weapon(): View {
    return this.GP_Transmitter;
  }

  protected override initData(): void {
    super.initData();
    this.lives = 0;
    this.#shells = this.carry("bulletCount", 3);
  }

  protected override initUI(): void {
    this.GP_Bullet.fill(...Array.from({ length: this.#shells }, shell));
    this.Img_BulletBg.width = this.GP_Bullet.width + 40;
    super.initUI();
  }

  protected override begin(): void {
    this.#placeBarrier(this.carry("difficulty", 0));
    this.#showCharge(0);
    super.begin();
  }

  #placeBarrier(difficulty: number): void {
    const { Img_Barrier, GP_Content } = this;
    Img_Barrier.visible = difficulty > 0;
    // Back to its place, from wherever it stopped in the last game.
    GP_Content.layout();
    if (difficulty !== MOVING) return;
    const end = GP_Content.width - RIGHT;
    const ms = (end - LEFT) * 5;
    Img_Barrier.x = LEFT;
    this.play.move(Img_Barrier).to({ x: end }, ms).to({ x: LEFT }, ms).loop();
  }

  protected override ask(item: WordItem): void {
    super.ask(item);
    this.question.tap(this.Btn_Play, () => Utils.btnClickEff(this.Btn_Play));
    this.grow(...this.shown);
    this.takeUp();
  }

  protected override takeUp(): void {
    super.takeUp();
    this.Bullet.position.copyFrom(this.GP_Transmitter);
    let since = 0;
    this.hands.touch(this.Btn_Go, {
      begin: () => {
        since = clock.now;
        this.#charge(since);
      },
      // Lifted elsewhere, it goes on charging.
      end: (touch) => {
        if (this.Btn_Go.holds(touch, stage.root)) this.#fire(chargeAfter(clock.now - since));
      },
    });
  }

  #charge(since: number): void {
    this.#charging.end();
    this.#charging = this.hands.child();
    drone(this.#charging, "xuli_mp3");
    this.#charging.frame(() => this.#showCharge(chargeAfter(clock.now - since)));
  }

  #showCharge(charge: number): void {
    const level = (charge / 100) * this.GP_Dynamics.length;
    this.GP_Dynamics.forEach((lamp, i) => {
      const source = level > i ? "r1_png" : "y1_png";
      if (lamp.source !== source) {
        lamp.source = source;
        lamp.fit(LAMP);
      }
    });
  }

  #fire(charge: number): void {
    this.hands.end();
    SoundManager.playEffect("biu_mp3");
    this.#shells--;
    // Unseen, it keeps its place, and so do the others.
    this.GP_Bullet.children[this.#shells]!.alpha = 0;
    const { GP_Transmitter, GP_Content, Img_Barrier, Bullet } = this;
    const shot = new Shell(GP_Transmitter, GP_Transmitter.angle, charge, GP_Content.width);
    const flight = this.play.every(STEP_MS, () => {
      const isFlying = shot.fly();
      Bullet.position.copyFrom(shot);
      const hit = this.shown.find((target) => target.holds(shot, GP_Content));
      const isStopped = Img_Barrier.visible && Img_Barrier.holds(shot, GP_Content);
      if (isFlying && !hit && !isStopped) return;
      flight.stop();
      this.#land(hit);
    });
  }

  #land(target?: ItemCard): void {
    if (target && target.Data?.id === this.item.id) {
      this.right();
      this.next();
    } else {
      this.flash(false);
      this.takeUp();
    }
    if (this.#shells === 0) this.lose();
  }

  /** Nothing is left over that could make fewer than three stars. */
  protected override onEnd(): void {}
}
