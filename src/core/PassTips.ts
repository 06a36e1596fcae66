import { clock } from "#platform/clock";
import { ease } from "#platform/ease";
import { Skinned } from "#platform/view/Component";
import { PassTipsSkin } from "#skins/screens/card";
import { Panel } from "./Panel";
import { SoundManager } from "./SoundManager";
import { single } from "./single";

export const FLASH_MS = 800;

/** Flashes right or wrong over a game, which goes on below and still hears touches. */
export class PassTips extends Skinned(PassTipsSkin, Panel) {
  static get Ins(): PassTips {
    return single(PassTips);
  }

  #pass = true;

  constructor() {
    super();
    this.eventMode = "none";
  }

  show(pass = true, vs = false): void {
    this.#pass = pass;
    this.open({ vs });
  }

  override onShow(): void {
    super.onShow();
    this.img.source = this.#pass ? "pass_png" : "nopass_png";
    this.img.fit(260);
    this.img.zoom = 0.4;
    this.layout();
    this.scope.move(this.img).to({ zoom: 1 }, 300, ease.backOut);
    SoundManager.playEffect(this.#pass ? "buling_mp3" : "fail_mp3");
    // Not the scope's timer: a later flash doesn't make this one longer.
    clock.after(FLASH_MS, () => this.close());
  }
}
