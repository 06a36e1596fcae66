import type { PointData } from "pixi.js";
import { ClassPage } from "#english/ClassPage";
import { drawWith } from "#english/pieces/draw";
import type { Marks } from "#english/pieces/Marks";
import type { WordPlate } from "#english/pieces/WordPlate";
import type { Levels } from "#english/words";
import { swell } from "#games/shared/motions";
import { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import { cannonWords } from "./actionWords";
import type { Balloon } from "./Balloon";
import { along } from "./CannonBall";
import type { ChargeBar } from "./ChargeBar";

/** From the cannon's pivot to its muzzle. */
const BARREL = 145;
const MARK_MS = 2000;

/** The block comes with the third level. In each level from there on it goes round these places, beside its own. */
const BLOCK_LEVEL = 2;
// biome-ignore format: a way is a row.
const BLOCK_WAYS: [x: number, y: number][][] = [
  [[0, 0]],
  [[150, 0], [0, 0], [-150, 0], [0, 0]],
  [[150, 0], [150, -150], [0, -150], [-150, -150], [-150, 0], [0, 0]],
  [[150, 150], [0, 0], [-150, -150], [0, 0]],
];

/** A word is said; the child charges a cannon and shoots at the balloon that shows it. The balls left are the stars. */
export abstract class CannonPage extends ClassPage {
  /** Where the ball flies; the cannon and the ball are its children. */
  abstract readonly field: View;
  abstract readonly pao: View;
  abstract readonly bullet: View;
  abstract readonly objBlock: View;
  abstract readonly backObj: Balloon[];
  abstract readonly balls: View[];
  abstract readonly gobtn: View;
  abstract readonly bar: ChargeBar;
  abstract override readonly plate: WordPlate;
  abstract readonly marks: Marks;

  protected readonly firstRoundTime: number = 1500;
  protected readonly hitSound: string = "touch_mp3";

  /** The balloon of the word that is asked for; between two rounds there is none, and shots cost nothing. */
  holl?: Balloon;
  ballCount = 0;
  /** Lasts while a ball flies. */
  protected flight = new Scope();
  /** The words that are still to come. */
  #words: string[] = [];

  /** Sends the ball on its way, which ends with `gameover`. */
  protected abstract setBall(muzzle: PointData, charge: number): void;

  protected override get objImages(): Levels {
    return cannonWords[this.topic];
  }

  protected get stars(): number {
    return this.ballCount;
  }

  protected override get background(): string {
    return `${this.topic}SimpleBack_jpg`;
  }

  get isFlying(): boolean {
    return this.bullet.visible;
  }

  protected get muzzle(): PointData {
    return along(this.pao, this.pao.angle, BARREL);
  }

  protected deal(): void {
    this.#words = [...this.levelWords];
    this.holl = undefined;
    this.ballCount = this.balls.length;
    this.#showBalls(this.ballCount);
    for (const balloon of this.backObj) balloon.word = "";
    this.#placeBlock();
    this.bar.empty();
    this.play.touch(this.gobtn, { begin: () => this.ontouch() });
    this.play.release(this.gobtn, () => this.onend());
    this.play.after(this.firstRoundTime, () => this.#playWordSound());
  }

  /** Between two rounds a press may be meant for the next word: it charges also while a ball flies. */
  protected ontouch(): void {
    if (!this.isFlying || !this.holl) this.bar.start(this.play);
  }

  protected onend(): void {
    const charge = this.bar.empty();
    this.sound("biu_mp3");
    this.#showBalls(this.ballCount - 1);
    this.flight.end();
    this.flight = this.play.child();
    this.flight.own(() => {
      this.bullet.visible = false;
    });
    this.bullet.visible = true;
    this.bullet.position.copyFrom(this.muzzle);
    this.setBall(this.muzzle, charge);
  }

  /** The shot has ended: in this balloon, or in none. */
  protected gameover(reached?: Balloon): void {
    this.flight.end();
    if (reached && reached === this.holl) this.#hit(reached);
    else if (this.holl) this.#miss();
    this.#showBalls(this.ballCount);
  }

  #playWordSound(): void {
    // A ball that was shot at the last pictures doesn't count for these.
    if (this.isFlying) this.gameover();
    const word = this.#words.shift()!;
    this.nameWord(word);
    drawWith(word, this.levelWords, this.backObj.length).forEach((one, i) => {
      this.backObj[i]!.word = one;
    });
    this.holl = this.backObj.find((balloon) => balloon.word === word);
  }

  #hit(balloon: Balloon): void {
    this.holl = undefined;
    this.sound(this.hitSound);
    this.sound("goodjob_mp3");
    this.splashEffectFun(balloon);
    swell(balloon, this.level, 1.1);
    this.plate.text = "GOOD JOB";
    if (this.#words.length === 0) {
      this.endLevel();
      return;
    }
    this.marks.show(true, this.level, MARK_MS);
    this.play.after(MARK_MS, () => this.#playWordSound());
  }

  #miss(): void {
    this.sound("fail_mp3");
    if (--this.ballCount === 0) this.endLevel(false);
    else this.marks.show(false, this.level, MARK_MS);
  }

  /** They go from the left. */
  #showBalls(count: number): void {
    this.balls.forEach((ball, i) => {
      ball.visible = i >= this.balls.length - count;
    });
  }

  #placeBlock(): void {
    const { objBlock } = this;
    const way = BLOCK_WAYS[this.currentLevel - BLOCK_LEVEL];
    objBlock.position.set(0);
    objBlock.visible = way !== undefined;
    if (!way) return;
    const moves = this.play.move(objBlock).loop();
    for (const [x, y] of way) moves.to({ x, y }, 500);
  }
}
