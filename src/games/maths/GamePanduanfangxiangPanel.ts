/*
 * Puts two vehicles in slots and asks how the first lies to the second. ask sets up the slots, the
 * mark, the street and the buttons from one item, then passes the question, its voice and dir to
 * pose. The floating gulls are set up in initUI, apart from the questions.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { PlaceItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import type { Picture } from "#platform/view/Picture";
import { GamePanduanfangxiangSkin } from "#skins/games/judge";
import { JudgeGame } from "./JudgeGame";

/** Shown the other way round. */
const mirrored = ["bus", "bicycle", "train", "airplane", "ship", "sailboat", "space shuttle"];

function park(place: Picture, size: number, key = ""): void {
  place.source = key;
  place.fit(size);
  // The name up to the first underscore decides. Both directions are set, so a place that held a
  // mirrored vehicle is turned back for the next.
  place.scaleX = mirrored.includes(key.split("_")[0]!) ? -1 : 1;
}

/** Is one vehicle above or below another, or in front of it or behind? */
export class GamePanduanfangxiangPanel extends Skinned(GamePanduanfangxiangSkin, JudgeGame<PlaceItem>) {
  static get Ins(): GamePanduanfangxiangPanel {
    return single(GamePanduanfangxiangPanel);
  }

  protected override readonly rules = { flashFirst: true, shuffles: true };

  protected override initUI(): void {
    super.initUI();
    const gulls = [
      { place: this.GP_Anim_Haiou1, way: -1, ms: 7000, by: 20 },
      { place: this.GP_Anim_Haiou2, way: 1, ms: 6000, by: 30 },
    ];
    for (const { place, way, ms, by } of gulls) {
      const at = { x: place.width / 2, y: place.height, scaleX: 0.4 * way, scaleY: 0.4 };
      place.destroyChildren();
      const gull = Utils.playDb("ou", place, { motion: "idle", ...at });
      if (!gull) continue;
      const flight = Utils.floatUpdown(gull, ms, true, by);
      this.scope.own(() => flight.stop());
    }
  }

  protected override ask({ sound, dir, imgs, inds }: PlaceItem): void {
    this.slots.forEach((slot, place) => {
      // inds holds the slot of each image: with [2, 0], slot 2 gets the first image, slot 0 the
      // second, and slot 1 none, as indexOf gives -1.
      park(slot, 120, imgs[inds.indexOf(place)]);
    });
    // The first is asked about, the second is what it is compared with.
    this.mark.position.copyFrom(this.slots[inds[0]!]!);
    this.street.visible = dir > 2;
    this.vehicles.forEach((vehicle, i) => {
      park(vehicle, 84, imgs[i % 2]);
    });
    this.answers.forEach((button, i) => {
      // Compares two truths: up to dir 2 the first two buttons show, and above it the others.
      button.visible = i < 2 === dir <= 2;
      this.question.tap(button, () => void SoundManager.playEffect("touch_mp3"));
    });
    this.pose(`${sound.split("_")[0]}？`, sound, dir);
  }
}
