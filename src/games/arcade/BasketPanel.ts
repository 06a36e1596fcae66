/*
 * Lets the child drag a basket sideways while cards rain down, and checks in every frame which of
 * them it has caught. The falling and the settling of cards come from the base class; the drag
 * only changes the basket's x, which the next check reads.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { clamp } from "#platform/clamp";
import { Skinned } from "#platform/view/Component";
import { fallingCard, GameBasketSkin, trayOf } from "#skins/games/falling";
import { FallingGame } from "./FallingGame";
import { isCaught } from "./falling";

const DEPTH = 20;
const REACH = 50;

/** The child drags a basket under what belongs to the lesson, and away from the rest. */
export class BasketPanel extends Skinned(GameBasketSkin, FallingGame) {
  static get Ins(): BasketPanel {
    return single(BasketPanel);
  }

  protected override readonly rules = { music: "bgm_15_mp3", grounds: ["dsbg02_png"] };

  protected override initUI(): void {
    // Emptied first, so that building the tray again doesn't leave two.
    this.GP_Items.destroyChildren();
    this.GP_Items.addChild(trayOf(this._items));
    super.initUI();
  }

  protected override begin(): void {
    super.begin();
    const { Img_Basket } = this;
    Img_Basket.x = this.GP_Content.width / 2;
    let grip = 0;
    this.play.hold(Img_Basket, {
      begin: ({ x }) => {
        // Keeps the basket from jumping to the finger: taken at 530 with its middle at 500, it
        // follows 30 behind.
        grip = Img_Basket.x - x;
      },
      move: ({ x }) => {
        const edge = Img_Basket.width / 2;
        Img_Basket.x = clamp(x + grip, edge, this.GP_Content.width - edge);
      },
    });
    this.rain(() => fallingCard(160));
    this.play.frame(() => this.#catch());
  }

  #catch(): void {
    for (const card of this.cards) {
      // Goes on to the other cards, since one frame may catch several.
      if (!isCaught(card, this.Img_Basket, DEPTH, REACH)) continue;
      this.say(card.Data!.sound);
      Utils.btnClickEff(this.Img_Basket, true, false);
      this.settle(card, this.Img_Basket);
    }
  }
}
