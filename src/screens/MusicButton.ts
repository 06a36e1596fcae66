/*
 * Flips `SoundManager.MuteMusic` on a tap and picks the picture from that flag on render, so the
 * button keeps no state of its own and also follows changes made elsewhere.
 */
import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { MusicButtonSkin } from "#skins/screens/controls";

/** Turns the music off and on, and shows which it is. */
export class MusicButton extends Skinned(MusicButtonSkin, Component) {
  readonly #scope = new Scope();

  constructor() {
    super();
    this.anchor();
    this.#scope.tap(this, () => {
      Utils.btnClickEff(this);
      SoundManager.MuteMusic = !SoundManager.MuteMusic;
    });
    this.onRender = () => this.#show(SoundManager.MuteMusic ? "bgClose_png" : "bgOpen_png");
  }

  override destroy(options?: Parameters<Component["destroy"]>[0]): void {
    // The scope is the button's own, so nobody else ends its tap.
    this.#scope.end();
    super.destroy(options);
  }

  #show(picture: string): void {
    // Called on every render, so an unchanged picture is not fitted again.
    if (this.Img.source === picture) return;
    this.Img.source = picture;
    this.Img.fit(48);
  }
}
