import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { chance } from "#platform/chance";
import { clock } from "#platform/clock";
import { ease } from "#platform/ease";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { GameAirplaneSkin, shotPictures } from "#skins/games/flying";
import { ScoreGame } from "../ScoreGame";
import { AirplaneCell } from "./AirplaneCell";
import { AirplaneCore, type Means, shots } from "./AirplaneCore";

const NIGHT = "nightBg_png";
const STEP_MS = 20;
/** How far a press steers that is over before the plane's next step. */
const TAP = 40;
/** From a shot to the next one. */
const LOADING_MS = 600;
/** How far the nose goes up or down. */
const TILT = 8;
/** How wide a card may be on the plane. */
const ROOM = 220;
const MISSED = 50;
/** The record's type: what the child does. */
const GROUND = 0;
const SKY = 1;

/**
 * A plane carries something past tiles that show the same or something else. Over the ground it drops its cargo on the
 * same and bombs on the others; in the sky it catches the same and shoots the others.
 */
export class AirplanePanel extends Skinned(GameAirplaneSkin, ScoreGame) {
  static get Ins(): AirplanePanel {
    return single(AirplanePanel);
  }

  protected override readonly rules = { music: "bgm_16_mp3", grounds: ["skyBg_png", NIGHT] };
  core!: AirplaneCore<AirplaneCell>;
  /** What the plane carries; not seen while it falls. */
  carried!: AirplaneCell;
  #type = GROUND;
  /** The buttons for up and down that are held. */
  readonly #held = new Map<View, number>();
  /** The button that was touched last. */
  #touched?: View;

  protected override initData(): void {
    super.initData();
    this.lives = this.carry("blood", 0);
    this.seconds = this.carry("time", 0);
    this.goal = this.carry("score", 400);
    this.speed = this.carry("speed", 1);
    this.#type = this.carry("type", GROUND);
  }

  get #strips(): View[] {
    return [this.GP_Map0, this.GP_Map1, this.GP_Map2];
  }

  protected override initUI(): void {
    super.initUI();
    for (const strip of this.#strips) strip.tint = this.Img_bg.source === NIGHT ? "#8f98e0" : "#ffffff";
    for (const button of [this.Btn_ToUp, this.Btn_ToDwon, this.Btn_Shoot])
      button.visible = this.#type !== GROUND;
    for (const button of [this.Btn_DropBomb, this.Btn_DropCargo]) button.visible = this.#type !== SKY;
  }

  protected override begin(): void {
    super.begin();
    const { GP_Airplane, GP_Content } = this;
    this.core = new AirplaneCore<AirplaneCell>(GP_Airplane, GP_Content, this.speed, {
      second: () => this.#sendTiles(),
      met: (means, tile) => this.#meet(means, tile),
      gone: (thing) => (thing as View).destroy({ children: true }),
      missed: () => this.#miss(),
    });
    this.play.own(() => this.core.clear());
    this.#load();
    this.#strips.forEach((strip, i) => {
      strip.x = i * strip.width;
    });
    GP_Airplane.x = 0;
    this.play.move(GP_Airplane).to({ x: 400 }, 1000, ease.sineOut);
    this.play.every(STEP_MS, () => this.#step());
    this.#steer(this.Btn_ToUp, -1);
    this.#steer(this.Btn_ToDwon, 1);
    this.#fire(this.Btn_Shoot, "bullet", "shoot_mp3");
    this.#fire(this.Btn_DropBomb, "bomb", "shoot_daodan_mp3");
    this.play.touch(this.Btn_DropCargo, { begin: () => this.#drop() });
  }

  #step(): void {
    const way = this.core.update();
    for (const strip of this.#strips) {
      strip.x -= way;
      if (strip.x < -strip.width - 100) strip.x += 3 * strip.width;
    }
    this.GP_Airplane.angle += (this.core.steering * TILT - this.GP_Airplane.angle) / 8;
  }

  #steer(button: View, way: number): void {
    const hold = (isHeld: boolean) => {
      this.#held.set(button, isHeld ? way : 0);
      this.core.steering = [...this.#held.values()].reduce((sum, one) => sum + one, 0);
    };
    hold(false);
    let begun = 0;
    this.play.touch(button, {
      begin: () => {
        this.#touched = button;
        begun = clock.now;
        hold(true);
      },
      end: () => {
        hold(false);
        if (clock.now < begun + STEP_MS) this.core.sink(way * TAP);
      },
    });
  }

  #fire(button: View, means: "bullet" | "bomb", sound: string): void {
    let loadedAt = 0;
    this.play.touch(button, {
      begin: () => {
        // The second bullet of a double tap would fly on into a card that is to be caught.
        if (this.#touched === button && clock.now < loadedAt) return;
        this.#touched = button;
        loadedAt = clock.now + LOADING_MS;
        Utils.btnClickEff(button, true, means === "bullet");
        SoundManager.playEffect(sound);
        this.#release(shotPictures[means](), means);
      },
    });
  }

  #drop(): void {
    this.#touched = this.Btn_DropCargo;
    Utils.btnClickEff(this.Btn_DropCargo);
    if (!this.carried.visible) return;
    this.carried.visible = false;
    this.#release(new AirplaneCell(this.carried.Data, "orange"), "cargo");
  }

  /** What is being said by then names the next load, which won't be needed. */
  protected override reachGoal(): void {
    this.win();
  }

  #release(thing: View, means: Means): void {
    thing.position.copyFrom(this.GP_Airplane);
    this.GP_Content.addChild(thing);
    this.core.flying[means].add(thing);
  }

  /** Puts the next thing on the plane, and names it after what was just hit. */
  #load(hit = ""): void {
    this.GP_Cargo.destroyChildren();
    this.carried = new AirplaneCell(this.draw(this._items)!, "orange");
    this.carried.zoom = Math.min(1, ROOM / this.carried.width);
    this.GP_Cargo.addChild(this.carried);
    this.say([hit, this.carried.Data.sound]);
  }

  #sendTiles(): void {
    const { height } = this.GP_Content;
    if (this.#type !== SKY) this.#send(this.core.ground, 0.5, height - 80);
    if (this.#type !== GROUND) this.#send(this.core.sky, 0.3, 200 + chance.random() * (height - 550));
  }

  /** `part` of the tiles are the lesson's. */
  #send(row: Set<AirplaneCell>, part: number, y: number): void {
    const item = this.draw(chance.random() < part ? this._items : this.others);
    if (!item) return;
    const isSame = item.id === this.carried.Data.id;
    const tile = new AirplaneCell(item, isSame ? "orange" : "blue", isSame);
    tile.position.set(this.GP_Content.width + tile.width / 2, y);
    this.GP_Content.addChild(tile);
    row.add(tile);
  }

  #meet(means: Means, tile: AirplaneCell): void {
    if (this.play.ended) return;
    const { forSame, gain, loss, isHarmless } = shots[means];
    const isRight = (tile.Data.id === this.carried.Data.id) === forSame;
    if (forSame && isRight) this.splashEffectFun(tile);
    else this.explode(tile);
    if (means === "cargo") this.#load(tile.Data.sound);
    else this.say(tile.Data.sound);
    if (isRight) this.L_Score.add(gain, tile.middleIn(stage.root));
    else this.#fail(loss, isHarmless);
  }

  #miss(): void {
    if (this.play.ended) return;
    this.#load();
    this.#fail(MISSED);
  }

  #fail(points: number, isHarmless = false): void {
    this.L_Score.sub(points);
    if (!isHarmless) this.L_Blood.sub();
  }
}
