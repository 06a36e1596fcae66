/*
 * Shows the stars for a written letter with a word of praise and a single button. The values given
 * to show are stored before the panel opens, because onShow reads them from the fields. Both ways
 * out close the panel, and closing runs the onClose callback.
 */
import { StarFigure } from "#core/effects/StarFigure";
import { Panel } from "#core/Panel";
import { single } from "#core/single";
import { speak } from "#core/speak";
import { Utils } from "#core/Utils";
import { Skinned } from "#platform/view/Component";
import { PinyinSpellEndSkin } from "#skins/games/pinyinCharts";

/**
 * Indexed by the number of stars, 0 to 3.
 */
const VOICES = ["", "zhengeili_mp3", "bucuo_mp3", "taibangle_mp3"];

/** The stars for a letter. A touch anywhere writes it again; the button, if there is one, goes on. */
export class PinyinSpellEndPanel extends Skinned(PinyinSpellEndSkin, Panel) {
  static get Ins(): PinyinSpellEndPanel {
    return single(PinyinSpellEndPanel);
  }

  #figure = new StarFigure();
  #stars = 0;
  #onOk?: () => void;
  #onClose?: () => void;

  /**
   * Both callbacks are overwritten each time, so leaving one out also clears what an earlier call
   * had set on this shared panel.
   */
  show(stars = 0, onOk?: () => void, onClose?: () => void, vs = false): void {
    this.#stars = stars;
    this.#onOk = onOk;
    this.#onClose = onClose;
    this.open({ vs });
  }

  override onShow(): void {
    super.onShow();
    this.addMask();
    for (const view of [this.Mask!, this.btn_Again]) this.scope.tap(view, () => this.clickClose());
    this.scope.tap(this.btn_Ok, () => this.clickOk());
    this.GP_Anim.addChild(this.#figure);
    this.#figure.show(this.#stars);
    speak(this.scope, VOICES[this.#stars] ?? "");
    // With an onOk only btn_Ok is seen, without one only btn_Again.
    this.btn_Ok.visible = this.#onOk !== undefined;
    this.btn_Again.visible = !this.btn_Ok.visible;
  }

  protected clickOk(): void {
    Utils.btnClickEff(this.btn_Ok);
    // Runs before close, so that onClose finds its effect: PinyinSpellPanel moves to the next
    // letter here and shows it there.
    this.#onOk?.();
    this.close();
  }

  override onClose(): void {
    super.onClose();
    this.#onClose?.();
  }
}
