import { PyGrid } from "#core/tiles/PyGrid";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { pinyinVoice } from "#course/pinyin";
import { Component, Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { PinyinBoardSkin } from "#skins/games/pinyinBoard";

/** Something on the board that speaks when it's touched. */
export interface Speaking {
  view: View;
  voices: string[];
}

const LETTER = { width: 340, height: 290 };

/** A letter or syllable of pinyin, a picture that it is heard in, and its four tones. */
export class PinyinBoard extends Skinned(PinyinBoardSkin, Component) {
  /** What can be touched, in the order of learning. */
  speaking: Speaking[] = [];
  /** All there is to hear, in order. */
  voices: string[] = [];
  /** The longest of the voices. */
  description = "";

  setData(entry: string, style = 2): void {
    this.GP_Content.destroyChildren();
    this.figure.destroyChildren();
    const letter = new PyGrid();
    letter.setData(undefined, entry, style);
    this.GP_Content.addChild(letter);
    letter.setSize(LETTER.width, LETTER.height);
    this.Img_Yingzi.scaleX = (letter.width * letter.zoom) / this.Img_Yingzi.width;
    // The goose is drawn half as large again as the others.
    Utils.playDb(entry, this.figure, { motion: "", scaleX: entry === "e" ? 2 / 3 : 1 });

    const forms = DBCenter.getTone(entry);
    this.GP_Tone.visible = forms.length > 0;
    forms.forEach((form, i) => {
      this.forms[i]!.text = form;
    });
    const first = pinyinVoice(entry);
    this.description = `sound_${entry}_desc_mp3`;
    const tones = forms.map((_, i) => pinyinVoice(entry, i + 1));
    this.speaking = [
      { view: this.letter, voices: [first] },
      { view: this.GP_Anim, voices: [this.description] },
      ...tones.map((tone, i) => ({ view: this.tones[i]!, voices: [tone] })),
    ];
    this.voices = [first, this.description, first, ...tones.slice(1)];
  }
}
