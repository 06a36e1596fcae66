import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { clamp } from "#platform/clamp";
import { clock } from "#platform/clock";
import { ease } from "#platform/ease";
import type { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { fallingCard, GameBasket2Skin } from "#skins/games/falling";
import { drawOthers } from "../shared/distractors";
import { FallingGame } from "./FallingGame";
import { isCaught, rowOf } from "./falling";

const SIDE = 200;
/** Where a row appears, and how far it stays from both sides, as the basket does. */
const TOP = 100;
const MARGIN = 160;
const MOST = 4;
const DEPTH = 100;
const REACH = 150;
/** How far the basket moves in a millisecond. */
const PACE = 0.5;
/** How far a press moves it that is over before the next frame. */
const TAP = 75;
const PAUSE = 1000;
/** What a row costs that nobody caught anything of. */
const MISSED = 10;

/** A row of cards falls, and one of them is named: the child moves the basket under it with two arrows. */
export class Basket2Panel extends Skinned(GameBasket2Skin, FallingGame) {
  static get Ins(): Basket2Panel {
    return single(Basket2Panel);
  }

  protected override readonly rules = { music: "bgm_15_mp3", grounds: ["dsbg04_png"], scenery: true };
  #named?: WordItem;
  #push?: Motion<View>;

  /** What sounds like the one that was named is right too. */
  override isRight({ id, sound }: WordItem): boolean {
    return id === this.#named?.id || sound === this.#named?.sound;
  }

  protected override initData(): void {
    super.initData();
    this.speed = 2 * this.carry("speed", 1);
  }

  protected override begin(): void {
    super.begin();
    this.Img_Basket.x = this.GP_Content.width / 2;
    this.#hold(this.Img_Left, -1);
    this.#hold(this.Img_Right, 1);
    this.play.frame(() => this.#catch());
    this.#deal();
  }

  /** The basket moves for as long as the arrow is held, or until the other one is touched. */
  #hold(arrow: View, way: -1 | 1): void {
    const { Img_Basket, GP_Content } = this;
    let push: Motion<View> | undefined;
    let [begun, x] = [0, 0];
    this.play.touch(arrow, {
      begin: () => {
        begun = clock.now;
        const middle = GP_Content.width / 2;
        x = middle + way * (middle - MARGIN - Img_Basket.width / 2);
        this.#push?.stop();
        push = this.play.move<View>(Img_Basket).to({ x }, Math.abs(x - Img_Basket.x) / PACE);
        this.#push = push;
      },
      end: () => {
        push?.stop();
        if (clock.now === begun) Img_Basket.x += clamp(x - Img_Basket.x, -TAP, TAP);
      },
    });
  }

  #deal(): void {
    const named = this.draw(this._items);
    if (!named) return;
    this.#named = named;
    this.say(named.sound);
    const row = Utils.shuffle([named, ...drawOthers(named, this._items, MOST - 1)]);
    const places = rowOf(row.length, SIDE, this.GP_Content.width, MARGIN);
    row.forEach((item, i) => {
      const card = fallingCard(SIDE);
      this.drop(card, item, places[i]!, TOP + SIDE / 2);
      card.zoom = 0;
      this.play.move(card).to({ zoom: 1 }, 300, ease.backOut);
    });
  }

  #catch(): void {
    const caught = [...this.cards].find((card) => isCaught(card, this.Img_Basket, DEPTH, REACH));
    if (!caught) return;
    const item = caught.Data!;
    this.say(item.sound);
    Utils.btnClickEff(this.Img_Basket, true, false);
    this.flash(this.isRight(item));
    this.settle(caught, this.Img_Basket);
    this.#next();
  }

  /** One card is out of sight, and with it the row. */
  protected override missed(): void {
    this.flash(false);
    if (!this.isGoalReached) this.L_Score.sub(MISSED);
    this.#next();
  }

  #next(): void {
    for (const card of this.cards) this.discard(card);
    this.play.after(PAUSE, () => this.#deal());
  }
}
