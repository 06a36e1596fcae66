import { DBCenter } from "#course/DBCenter";
import { ask } from "#platform/api";
import type { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { NoticeStripSkin } from "#skins/screens/controls";

/** Where the text comes in again. */
const START = 750;

/** A notice from the server that runs through a strip. There is no strip without one. */
export class NoticeStrip extends Skinned(NoticeStripSkin, Component) {
  #asked = false;

  constructor() {
    super();
    this.visible = false;
  }

  /** Asks for the page's notice, once, and lets it run for as long as the scope lasts. */
  show(page: string, scope: Scope): void {
    if (!this.#asked) {
      ask("platMsg", { page, classType: DBCenter.DefaultClassType }, (text) => {
        this.msgLabel.text = text;
        this.visible = text !== "";
      });
    }
    this.#asked = true;
    const { msgLabel } = this;
    scope.every(20, () => {
      if (!this.visible) return;
      msgLabel.x -= 1;
      if (msgLabel.x < -msgLabel.width) msgLabel.x = START;
    });
  }
}
