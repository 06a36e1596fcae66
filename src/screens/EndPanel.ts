/*
 * Shows the stars of a finished game with a matching voice, and up to three buttons for what comes
 * next. The caller sets the callbacks first and then calls `show`, because `onShow` decides from
 * them which buttons appear. A choice clears all three, so they must be set anew for the next
 * opening.
 */
import { StarFigure } from "#core/effects/StarFigure";
import { Panel } from "#core/Panel";
import { single } from "#core/single";
import { speak } from "#core/speak";
import { Utils } from "#core/Utils";
import type { Timer } from "#platform/clock";
import { ease } from "#platform/ease";
import { Skinned } from "#platform/view/Component";
import { EndSkin } from "#skins/screens/card";

/** When a game has ended, a touch is meant for it for so long. */
const LATE_MS = 1000;
const VOICES = ["shibaile_mp3", "zhengeili_mp3", "bucuo_mp3", "taibangle_mp3"];

/** The stars after a game, and the ways on. A button shows while its action is set. */
export class EndPanel extends Skinned(EndSkin, Panel) {
  static get Ins(): EndPanel {
    return single(EndPanel);
  }

  onClickOkCallback?: () => void;
  onClickRestartCallback?: () => void;
  onClickCloseCallback?: () => void;
  #figure = new StarFigure();
  #stars = 0;
  #voice?: Timer;

  get btn_Ok_Label() {
    return this.btn_Ok.caption;
  }

  show(stars = 0, vs = false): void {
    // Kept before `open`, which is handed only `vs`; `onShow` reads the stars from here.
    this.#stars = stars;
    this.open({ vs });
  }

  override onShow(): void {
    super.onShow();
    this.addMask();
    this.scope.tap(this.btn_Ok, () => this.#choose(this.onClickOkCallback));
    this.scope.tap(this.btn_Restart, () => this.#choose(this.onClickRestartCallback));
    this.scope.tap(this.btn_Close, () => this.clickClose());
    this.GP_Anim.addChild(this.#figure);
    this.#figure.show(this.#stars);
    // 2 stars play "bucuo_mp3"; a count outside 0 to 3, such as 4, finds no entry and falls back
    // to the first voice.
    this.#voice = speak(this.scope, VOICES[this.#stars] ?? VOICES[0]!);
    this.btn_Ok.visible = this.onClickOkCallback !== undefined;
    this.btn_Restart.visible = this.onClickRestartCallback !== undefined;
    this.btn_Close.visible = this.onClickCloseCallback !== undefined;
    if (!this.btn_Ok.visible) this.btn_Ok_Label.text = "";
    this.btn_Close.dress(!this.btn_Ok.visible && !this.btn_Restart.visible);
    for (const button of [this.btn_Ok, this.btn_Restart, this.btn_Close]) {
      button.zoom = 0;
      // Scaled to 0, a button has no area to touch; it starts growing after 1000 ms and is full
      // size at 1250 ms.
      this.scope.move(button).wait(LATE_MS).to({ zoom: 1 }, 250, ease.backOut);
    }
  }

  override clickClose(): void {
    super.clickClose();
    // Taken out before `#forget` clears the field, and run last, so callbacks that it sets are
    // kept.
    const onClose = this.onClickCloseCallback;
    this.#forget();
    onClose?.();
  }

  /** The way on is taken under the stars, which then make room. */
  #choose(action?: () => void): void {
    this.#voice?.stop();
    Utils.btnClickEff();
    // `action` is already held as an argument, so clearing the fields doesn't lose it.
    this.#forget();
    action?.();
    this.close();
  }

  #forget(): void {
    this.onClickOkCallback = undefined;
    this.onClickRestartCallback = undefined;
    this.onClickCloseCallback = undefined;
  }
}
