/*
 * Scatters the items as grey cards and asks for them one by one, in the order of the list. #ask
 * puts the sticker back at its home and opens a question scope for tapping and dragging it. A drop
 * on the right card ends the question, colours the card and leads to the next #ask after a pause;
 * any other drop sends the sticker home.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import { GameStickSkin, sticker } from "#skins/games/stick";
import { RatedGame } from "../RatedGame";
import { drag } from "../shared/drag";
import type { ItemCard } from "../shared/ItemCard";
import { scatter } from "../shared/scatter";

const GAP = 10;
/** How long a card is admired in its colours. */
const PAUSE = 1500;

/** Grey cards lie about; one sticker after another gives its card the colours. */
export class StickPanel extends Skinned(GameStickSkin, RatedGame<WordItem>) {
  static get Ins(): StickPanel {
    return single(StickPanel);
  }

  protected override readonly rules = { music: "bgm_2_mp3", grounds: ["dsbg02_png"], fresh: true };
  /** The cards that are still grey. */
  readonly grey = new Set<ItemCard>();
  /**
   * Read at construction, before any drag has moved the sticker.
   */
  readonly #home = { x: this.GP_Drag.x, y: this.GP_Drag.y };

  protected override initData(): void {
    super.initData();
    this.seconds = this.take("time", 90);
  }

  protected override initUI(): void {
    super.initUI();
    const turning = Utils.rotate(this.Img_Guang, 2000, true);
    // The turning runs outside the scope's own motions, so it is handed over to be stopped with
    // it.
    this.scope.own(() => turning.stop());
    this.scope
      .move(this.Img_Drag)
      .to({ zoom: 1.07 }, 700, ease.sineOut)
      .to({ zoom: 1 }, 700, ease.sineIn)
      .loop();
  }

  protected override begin(): void {
    super.begin();
    this.#deal();
    this.#ask(0);
  }

  #deal(): void {
    this.GP_Content.destroyChildren();
    this.grey.clear();
    const places = scatter(this._items.length, this.GP_Drag.width, GAP, this.GP_Content);
    this._items.forEach((item, i) => {
      const card = sticker();
      card.cell.setData(item);
      card.position.copyFrom(places[i]!);
      card.isGrey = true;
      this.grey.add(card);
      this.GP_Content.addChild(card);
    });
  }

  #ask(index: number): void {
    const item = this._items[index];
    // With four items, #ask(4) finds none: all are done.
    if (!item) {
      this.win();
      return;
    }
    this.GP_Mask.visible = false;
    for (const card of [this.GP_Drag, this.GP_Curent]) card.cell.setData(item);
    this.GP_Drag.position.copyFrom(this.#home);
    this.GP_Drag.visible = true;
    this.Img_Drag.visible = true;
    this.say(item.sound);

    const question = this.play.child();
    question.tap(this.GP_Drag, () => this.say(item.sound));
    drag(this.GP_Drag, question, {
      taken: () => {
        // The sticker may be caught while still gliding home; that motion would pull it from the
        // finger.
        Motion.stopAll(this.GP_Drag);
        this.Img_Drag.visible = false;
      },
      dropped: () => {
        const card = this.#cardBelow(item);
        if (!card) {
          this.#putBack();
          return;
        }
        // Ended first, so the sticker can't be dragged or tapped again during the pause.
        question.end();
        this.#colour(card, item);
        this.play.after(PAUSE, () => this.#ask(index + 1));
      },
    });
  }

  /** The item's own card, if the middle of the sticker is on it. */
  #cardBelow({ id }: WordItem): ItemCard | undefined {
    const middle = this.GP_Drag.middleIn(this);
    // Only grey cards are searched, so of two cards with the same id the second sticker must find
    // the one still left.
    return [...this.grey].find((card) => card.Data?.id === id && card.holds(middle, this));
  }

  #colour(card: ItemCard, { sound }: WordItem): void {
    this.grey.delete(card);
    card.isGrey = false;
    SoundManager.playEffect("buling_mp3");
    this.say(sound);
    this.GP_Drag.visible = false;
    this.GP_Mask.visible = true;
    // Called as soon as the last card has its colours, 1500 ms before #ask comes to win.
    if (this.grey.size === 0) this.secureWin();
  }

  #putBack(): void {
    this.play
      .move(this.GP_Drag)
      .to(this.#home, 200)
      .call(() => {
        this.Img_Drag.visible = true;
      });
  }
}
