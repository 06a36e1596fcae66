import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import { Component, Skinned } from "#platform/view/Component";
import { LProgressSkin } from "#skins/widgets";
import { SoundManager } from "../SoundManager";

const MARGIN = 12;

/** How many of the steps are done. Hidden until the first one is. */
export class LProgress extends Skinned(LProgressSkin, Component) {
  totalStep = 3;

  constructor() {
    super();
    this.visible = false;
  }

  init(steps = 3): void {
    Motion.stopAll(this.progress);
    this.totalStep = steps;
    this.visible = false;
    this.progress.width = 0;
  }

  /** `done` counts from the start of the game. */
  add(done = 0): void {
    SoundManager.playEffect("buling_mp3");
    this.visible = true;
    new Motion(this as LProgress).to({ zoom: 1.1 }, 200).to({ zoom: 1 }, 100);
    new Motion(this.progress).to(
      { width: ((this.bg.width - MARGIN) * done) / this.totalStep },
      1000,
      ease.elasticInOut,
    );
  }
}
