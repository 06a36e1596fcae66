import { box, Row } from "#platform/view/build";
import { Component, Skinned } from "#platform/view/Component";
import { Picture } from "#platform/view/Picture";
import { LBloodSkin } from "#skins/widgets";
import { LFilter } from "./LFilter";

const GAP = 10;

/** The lives: one heart each, grey once it is lost, or gone. */
export class LBlood extends Skinned(LBloodSkin, Component) {
  Blood = 3;
  CurentBlood = 3;
  #hearts: Picture[] = [];
  #onEnd?: () => void;
  #onSub?: () => void;
  #onAdd?: () => void;

  constructor(readonly keepsLost = true) {
    super();
  }

  init(lives: number, onEnd?: () => void, onSub?: () => void, onAdd?: () => void): void {
    this.Blood = lives;
    this.CurentBlood = lives;
    this.#onEnd = onEnd;
    this.#onSub = onSub;
    this.#onAdd = onAdd;
    this.#hearts = Array.from({ length: lives }, () => new Picture("heart_png").fit(58));
    this.GP_Content.destroyChildren();
    // Red hearts are lost among flags and balloons.
    const plate = { x: -14, y: -4, color: "#ffffff", alpha: 0.85, radius: 32 };
    if (lives > 0)
      this.GP_Content.addChild(box((58 + GAP) * lives + 18, 64, plate), new Row(GAP, ...this.#hearts));
    this.#show();
    this.sized((58 + GAP) * lives, 58);
    if (this.parent) (this.parent as Component).layout();
  }

  /** Takes lives; whenever none is left the game hears it. */
  sub(lives = 1): void {
    this.CurentBlood = Math.max(0, this.CurentBlood - lives);
    this.#show();
    this.#onSub?.();
    if (this.CurentBlood === 0) this.#onEnd?.();
  }

  /** Gives lives back, but no more than there were. */
  add(lives = 1): void {
    this.CurentBlood = Math.min(this.Blood, this.CurentBlood + lives);
    this.#show();
    this.#onAdd?.();
  }

  /** Three stars for all lives, fewer in proportion. Where there are none, none can be lost. */
  getStarLevel(most = 3): number {
    return this.Blood > 0 ? Math.round(this.CurentBlood / (this.Blood / most)) : most;
  }

  #show(): void {
    this.GP_Content.visible = this.keepsLost || this.CurentBlood > 0;
    this.#hearts.forEach((heart, i) => {
      const isLost = i < this.Blood - this.CurentBlood;
      if (!this.keepsLost) heart.visible = !isLost;
      else if (isLost !== Boolean(heart.filters?.length)) heart.filters = isLost ? [LFilter.GreyFilter] : [];
    });
  }
}
