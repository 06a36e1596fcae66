/*
 * Lets cards rain down and judges those near the line whenever a drum is beaten. Up to three drums
 * take the first items of the lesson; a beat remembers its drum, then goes through the cards on
 * the line and settles each against that drum's item. The remembered drum is shared state: the
 * judgement reads it, so it has to be set before any card is judged or settled.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import { fallingCard, GameDrumSkin } from "#skins/games/falling";
import type { ItemCard } from "../shared/ItemCard";
import { FallingGame } from "./FallingGame";
import { isOnLine } from "./falling";

const MARGIN = 50;

/** Three drums show something each: the child beats one when the same crosses the line above. */
export class DrumPanel extends Skinned(GameDrumSkin, FallingGame) {
  static get Ins(): DrumPanel {
    return single(DrumPanel);
  }

  protected override readonly rules = { music: "bgm_12_mp3", grounds: ["dsbg03_png"] };
  #beaten?: ItemCard;

  get drums(): ItemCard[] {
    return [this.GP_Drum1, this.GP_Drum2, this.GP_Drum3];
  }

  /** Those that a beat would hit. */
  get onLine(): ItemCard[] {
    // The set is copied into an array, so settling a card, which deletes it from the set, doesn't
    // disturb a loop over this result.
    return [...this.cards].filter((card) => isOnLine(card, this.Img_Line.y));
  }

  /** A capital and its small letter sound alike, so either is right. */
  override isRight({ id, sound }: WordItem): boolean {
    const asked = this.#beaten?.Data;
    return id === asked?.id || sound === asked?.sound;
  }

  protected override begin(): void {
    super.begin();
    this.jigu.visible = false;
    this.drums.forEach((drum, i) => {
      const item = this._items[i];
      // With fewer than three items the drums left over are hidden and get no touch handler.
      drum.visible = item !== undefined;
      if (!item) return;
      drum.cell.setData(item);
      this.play.touch(drum, { begin: () => this.#beat(drum) });
    });
    this.rain(() => fallingCard(150), MARGIN);
  }

  #beat(drum: ItemCard): void {
    this.#beaten = drum;
    SoundManager.playEffect("jiguyinxiao_mp3");
    this.#swing(drum);
    for (const card of this.onLine) {
      // Counting the last card may have ended the game, and then the remaining cards are destroyed
      // with it; they must not be read any more.
      if (this.play.ended) return;
      const item = card.Data!;
      if (this.isRight(item)) this.say(item.sound);
      else SoundManager.playEffect("fail_mp3");
      this.settle(card, drum);
    }
  }

  /** The sticks come down on the drum. */
  #swing(drum: ItemCard): void {
    const { jigu } = this;
    const { x, y } = drum.cell.middleIn(this);
    Utils.btnClickEff(drum, true, false);
    // A quick second beat would otherwise leave the first swing running, and its last step would
    // hide the sticks in the middle of the new one.
    Motion.stopAll(jigu);
    Object.assign(jigu, { x, y: y - 110, visible: true });
    this.scope
      .move(jigu)
      .to({ y: y - 50 }, 80)
      .to({ y: y - 110 }, 120)
      .call(() => {
        jigu.visible = false;
      });
  }
}
