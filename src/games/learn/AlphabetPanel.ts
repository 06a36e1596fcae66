/*
 * Shows one of three lists of pinyin on cards, chosen by tabs. Opening the page and tapping a tab
 * both end in the same step, which draws the tab out, drops the old cards and fills the slots
 * anew. The cards' taps live in a scope of their own inside the page's, so they can be ended at
 * each change while the tabs go on listening.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Card } from "#core/tiles/Card";
import { DBCenter } from "#course/DBCenter";
import { Motion } from "#platform/Motion";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { AlphabetSkin } from "#skins/games/pinyinCharts";
import { ChartPanel } from "./ChartPanel";

const SLIDE_MS = 100;
/** Where the tabs stand; the chosen one is drawn out. */
const [RESTING, DRAWN_OUT] = [122, 70];

/** The pinyin alphabet on cards, under three tabs. */
export class AlphabetPanel extends Skinned(AlphabetSkin, ChartPanel) {
  static get Ins(): AlphabetPanel {
    return single(AlphabetPanel);
  }

  #lists = new Map<View, readonly string[]>([
    [this.btn_Initial, DBCenter.Initial],
    [this.btn_Vowel, DBCenter.Vowel],
    [this.btn_WholeSyllable, DBCenter.WholeSyllable],
  ]);
  #cards = new Scope();

  override onShow(): void {
    super.onShow();
    for (const tab of this.#lists.keys()) this.scope.tap(tab, () => this.changeTab(tab));
    this.showData(this.btn_Vowel);
  }

  protected changeTab(tab: View): void {
    SoundManager.playClickSound();
    this.showData(tab);
  }

  protected showData(chosen: View): void {
    for (const tab of this.#lists.keys()) {
      // A slide still under way would go on pulling its tab out after it was put back.
      Motion.stopAll(tab);
      tab.x = RESTING;
    }
    this.scope.move(chosen).to({ x: DRAWN_OUT }, SLIDE_MS);
    // Ended before the slots are emptied, so nothing listens to cards that are gone.
    this.#cards.end();
    this.#cards = this.scope.child();
    const list = this.#lists.get(chosen)!;
    // Slots beyond the end of the list stay empty, and entries beyond the last slot aren't shown.
    this.slots.forEach((slot, i) => {
      slot.destroyChildren();
      if (list[i]) this.#fill(slot, list[i]);
    });
  }

  /**
   * A tap adds the slot to the content again, which puts it last and so draws it above its
   * neighbours.
   */
  #fill(slot: View, entry: string): void {
    const card = new Card(entry, this.#cards);
    slot.addChild(card);
    // Its letter grows beyond the card.
    this.#cards.tap(card, () => this.GP_Content.addChild(slot));
  }
}
