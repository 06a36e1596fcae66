import { DBCenter } from "#course/DBCenter";
import { ask } from "#platform/api";
import { isRefusal } from "#platform/isRefusal";
import type { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { NoticeStripSkin } from "#skins/screens/controls";

/** Where the text comes in again. */
const START = 750;
/** A longer text would be a wider picture than some phones can draw. */
const MOST = 100;

function onOneLine(text: string): string {
  const characters = [...text.trim().replace(/\s+/g, " ")];
  return characters.slice(0, MOST).join("") + (characters.length > MOST ? "…" : "");
}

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
        const notice = isRefusal(text) ? "" : onOneLine(text);
        this.msgLabel.text = notice;
        this.visible = notice !== "";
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
