import { DBCenter } from "#course/DBCenter";
import { printed } from "#course/pinyin";
import { Component, Skinned } from "#platform/view/Component";
import { CardGridSkin } from "#skins/games/cardStrip";
import { ink } from "#skins/kit";

const MARGIN = 50;

/** A coloured card with a letter, a syllable or a number on it. */
export class CardGrid extends Skinned(CardGridSkin, Component) {
  /** `place` chooses the colour. */
  constructor(
    readonly content: string,
    place: number,
  ) {
    super();
    this.text.text = DBCenter.CurentProject === "py" ? printed(content) : content;
    // Below a letter there is room for a tail, which no number has.
    if (/^\d+$/.test(content)) this.text.y += 8;
    this.bg.source = `bg_card_1_${place % 6 || 6}_png`;
    this.bg.width = this.text.width + 2 * MARGIN;
    this.sized(this.bg.width, this.bg.height);
    this.light.draw.roundRect(11, 11, this.width - 22, this.height - 29, 20).fill("#fffdf6");
    this.chosen = false;
  }

  /** The chosen card is lit, and its writing dark. */
  get chosen(): boolean {
    return this.light.visible;
  }

  set chosen(chosen: boolean) {
    this.light.visible = chosen;
    this.text.color = chosen ? ink : "#ffffff";
  }
}
