import { Scenery } from "#core/effects/Scenery";
import { GameBase } from "#core/GameBase";
import { SoundManager } from "#core/SoundManager";
import type { LBlood } from "#core/widgets/LBlood";
import type { LTimer } from "#core/widgets/LTimer";
import type { GameRecord } from "#course/records";
import type { Picture } from "#platform/view/Picture";

export interface RatedRules {
  music?: string;
  /** The background of each skin, for records that name none; else it is the one that the screen was made with. */
  grounds?: readonly string[];
  /** What a record leaves out doesn't come from the last play. */
  fresh?: boolean;
  /** Plants and creatures live about it. */
  scenery?: boolean;
}

/** A game against the clock, with lives, or both: what is left of them in the end makes the stars. */
export abstract class RatedGame<Item extends object | number> extends GameBase<Item> {
  declare readonly Img_bg: Picture;
  declare readonly L_Blood: LBlood;
  declare readonly L_Timer: LTimer;

  protected readonly rules: RatedRules = {};
  protected _items: Item[] = [];
  /** 0 for a game without. */
  protected lives = 0;
  protected seconds = 0;
  #ground?: string;
  #scenery?: Scenery;

  protected override initData(): void {
    this._items = this.take("items", []);
    this.lives = this.take("blood", 0);
    this.seconds = this.take("time", 0);
  }

  protected override initUI(): void {
    const { grounds = [], scenery } = this.rules;
    this.#ground ??= this.Img_bg.source;
    this.Img_bg.source = this.carry("bg", grounds[this.carry("sk", 1) - 1] ?? grounds[0] ?? this.#ground);
    this.L_Blood.visible = this.lives > 0;
    this.L_Timer.visible = this.seconds > 0;
    this.L_Blood.pin = { top: 34, right: this.seconds > 0 ? 200 : 30 };
    this.layout();
    if (!scenery) return;
    this.#scenery ??= new Scenery(this, "game");
    this.#scenery.walk(this.scope);
  }

  protected override carry<K extends keyof GameRecord<Item>>(key: K, own: NonNullable<GameRecord<Item>[K]>) {
    return this.rules.fresh ? this.take(key, own) : super.carry(key, own);
  }

  protected override begin(): void {
    const { music } = this.rules;
    if (music) SoundManager.playMusic(music);
    this.L_Blood.init(this.lives, this.lives > 0 ? () => this.lose() : undefined);
    if (this.seconds > 0) this.L_Timer.start(this.seconds, () => this.lose());
  }

  protected override onEnd(): void {
    const stars = [
      ...(this.lives > 0 ? [this.L_Blood.getStarLevel()] : []),
      ...(this.seconds > 0 ? [this.L_Timer.getStarLevel()] : []),
    ];
    const sum = stars.reduce((all, one) => all + one, 0);
    this.player!.StarLevel = Math.floor(sum / Math.max(1, stars.length));
  }
}
