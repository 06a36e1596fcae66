import { printed } from "#course/pinyin";
import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Component, Skinned } from "#platform/view/Component";
import { CardSkin } from "#skins/tiles";
import { SoundManager } from "../SoundManager";

const GROW_MS = 500;
const LARGE = 3;
/** What is kept free between the grown letter and the edge of the stage. */
const MARGIN = 40;

/** A card of the pinyin alphabet: a touch shows its letter large for a moment, and says it. */
export class Card extends Skinned(CardSkin, Component) {
  constructor(
    readonly data: string,
    scope: Scope,
  ) {
    super();
    const { bg, letter } = this;
    // The grown letter takes no touches from the cards that it covers.
    this.sized(bg.width, bg.height);
    letter.text = printed(data);
    const { x } = letter;
    scope.tap(this, () => {
      Motion.stopAll(letter);
      letter.zoom = 1;
      letter.x = x;
      letter.sharpAt(LARGE);
      const right = letter.middleIn(stage.root).x + (LARGE * letter.width) / 2;
      const inwards = Math.max(0, right + MARGIN - stage.width);
      scope
        .move(letter)
        .to({ zoom: LARGE, x: x - inwards }, GROW_MS)
        .to({ zoom: 1, x }, GROW_MS)
        .call(() => letter.sharpAt(1));
      SoundManager.stopAllEffect();
      SoundManager.playPinyinSound(data);
      SoundManager.playEffect("touch_mp3");
    });
  }
}
