import { Utils } from "#core/Utils";
import { swell } from "#games/shared/motions";
import type { Scope } from "#platform/Scope";
import { Component, type Constructor, Skinned } from "#platform/view/Component";
import { OwnStarsSkin } from "#skins/english/ownStars";
import type { ClassPage } from "./ClassPage";

/** From one star to the next. */
const STAR_MS = 300;
const BREATHE_AFTER_MS = 1500;

/** A title under three stars, which are lit one after another. The lion looks on. */
class StarPanel extends Skinned(OwnStarsSkin, Component) {
  constructor() {
    super();
    this.pin = { fill: true };
    this.touchable = true;
    Utils.playDb("lion", this.lion, { motion: "idle" });
  }

  play(earned: number, scope: Scope, onStar: () => void): void {
    this.isWin.source = earned > 0 ? "win_title_png" : "lose_title_png";
    scope.after(BREATHE_AFTER_MS, () => scope.pulse(this.win, 1.2, 1000));
    if (earned === 0) return;
    this.stars.forEach((star, i) => {
      scope.after((i + 1) * STAR_MS, () => {
        if (i < earned) star.source = "xing_png";
        swell(star, scope, 1.2);
        onStar();
      });
    });
  }
}

/** A game as the older pages have it: with a star panel of its own, whose stars come with this sound. */
export function OwnStars<B extends Constructor<ClassPage>>(Game: B, starSound = "click_mp3"): B {
  abstract class WithOwnStars extends (Game as Constructor<ClassPage>) {
    protected override showResult(stars: number, shown: Scope): void {
      const panel = this.addChild(new StarPanel());
      shown.own(() => panel.destroy({ children: true }));
      panel.play(stars, shown, () => this.sound(starSound));
      if (stars > 0) this.sound("win_mp3");
    }
  }
  return WithOwnStars as unknown as B;
}
