import { printed } from "#course/pinyin";
import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { CardSkin } from "#skins/tiles";
import { SoundManager } from "../SoundManager";

const GROW_MS = 500;

/** A card of the pinyin alphabet: a touch shows its letter large for a moment, and says it. */
export class Card extends Skinned(CardSkin, Component) {
  constructor(
    readonly data: string,
    scope: Scope,
  ) {
    super();
    this.letter.text = printed(data);
    scope.tap(this, () => {
      Motion.stopAll(this.letter);
      this.letter.zoom = 1;
      scope.move(this.letter).to({ zoom: 3 }, GROW_MS).to({ zoom: 1 }, GROW_MS);
      SoundManager.playEffect(`sound_${data}_mp3`, undefined, { stopAll: true });
      SoundManager.playEffect("touch_mp3");
    });
  }
}
