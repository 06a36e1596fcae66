/*
 * Lays one letter item out on the panel and returns the steps for the guided base class. Each step
 * pairs a part of the screen with a voice file named after the item's id, word or text.
 */
import { single } from "#core/single";
import type { LetterLearnItem } from "#course/items";
import { Skinned } from "#platform/view/Component";
import { ZimuLearnSkin } from "#skins/games/learn";
import { GuidedGame, type GuidedStep } from "./GuidedGame";

/** A letter and the words that begin with it. */
export class ZimuLearnPanel extends Skinned(ZimuLearnSkin, GuidedGame<LetterLearnItem>) {
  static get Ins(): ZimuLearnPanel {
    return single(ZimuLearnPanel);
  }

  protected override show(item: LetterLearnItem): GuidedStep[] {
    const { id, word, text } = item;
    this.diban.source = item.diban;
    this.diban.fit(540);
    this.letter1.source = item.letter1;
    this.letter1.fit(230);
    this.letter2.source = item.letter2;
    this.letter2.fit(290);
    this.LB_Qp.text = word;
    this.GP_HZ.show(text);
    // The spread comes first, so that word wins over a tu that the item may carry.
    this.GP_Anim.show({ ...item, tu: word });
    return [
      { part: this.letter1, voice: `${id}_mp3` },
      { part: this.letter2, voice: `${id}_mp3` },
      { part: this.LB_Qp, voice: `${word}_mp3` },
      { part: this.GP_HZ, voice: `${text}_mp3` },
      { part: this.GP_Anim, voice: `${word}_mp3` },
    ];
  }
}
