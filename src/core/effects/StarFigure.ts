import type { Figure } from "#platform/figure/Figure";
import { stage } from "#platform/stage";
import { View } from "#platform/view/View";
import { Utils } from "../Utils";

const PRAISE = ["jiayou_png", "bucuo_png", "taibangle_png"];

/** Three stars that fly in, as many of them bright as were earned, and a word for them. */
export class StarFigure extends View {
  #figure?: Figure;

  /** `comfort` is the word for none. */
  show(stars: number, comfort = "shibai_png"): void {
    const words = [comfort, ...PRAISE];
    const earned = stars in words ? stars : 0;
    this.#figure ??= Utils.playDb("guoguan", this);
    const figure = this.#figure;
    if (!figure) return;
    for (const star of [1, 2, 3]) figure.setSlot(`xing${star}`, star <= earned ? "xing_png" : "xingHui_png");
    figure.setSlot("bang", words[earned]!);
    const way = stage.orientation === "portrait" ? "Upright" : "";
    figure.play(`xing${way}`, 1);
    const heard = figure.onLoop(() => {
      heard.stop();
      figure.play(`idle${way}`);
    });
  }
}
