import { pyConfig } from "#course/pinyin";
import { isWritten } from "#course/written";
import type { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { DianduGridSkin } from "#skins/tiles";
import { MsgManager } from "../buses";
import { SoundManager } from "../SoundManager";
import { Utils } from "../Utils";

const NO_CHARACTER = 0x999392;
const TOUCHED = 0xbc0b0b;

/** Longer syllables are written smaller. */
const SIZES = [70, 70, 70, 60, 50, 40, 35];

/** A line of the point-and-read chart: a syllable in its four tones, each said when it is touched. */
export class DianduGrid extends Skinned(DianduGridSkin, Component) {
  /**
   * Takes the plain syllable and its four tones, and what the chart is told when one of them is touched. With
   * `onlyWritten`, a tone that no character has can't be.
   */
  setData(
    [syllable = "", ...tones]: readonly string[],
    spelled: readonly string[],
    scope: Scope,
    onlyWritten = false,
  ): void {
    tones.forEach((text, i) => {
      const tone = i + 1;
      const label = this.py[i]!;
      const open = !onlyWritten || isWritten(syllable, tone);
      label.text = text;
      label.size = SIZES[text.length] ?? 70;
      this.pyLine[i]!.visible = !open;
      if (!open) {
        label.color = NO_CHARACTER;
        return;
      }
      scope.tap(this.boxes[i]!, () => {
        MsgManager.emit("dianduMsg", spelled[i]);
        label.color = TOUCHED;
        Utils.btnClickEff(this.boxes[i], true, false);
        SoundManager.stopAllEffect();
        if (pyConfig.WholeSyllable.includes(syllable)) SoundManager.playPinyinSound(syllable, tone);
        else SoundManager.playName(`${syllable === "ba" ? "baa" : syllable}${tone}_mp3`);
      });
    });
  }
}
