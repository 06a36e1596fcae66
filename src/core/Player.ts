import type { Figure } from "#platform/figure/Figure";
import { Component } from "#platform/view/Component";
import { Utils } from "./Utils";

/** The result of the game being played, and the lion that the jumping game moves. */
export class Player extends Component {
  Blood = 3;
  Score = 0;
  /** 0 left, 1 won, 2 lost. */
  GameResult = 0;
  /** A won game that writes no stars has earned them all. */
  StarLevel = 3;
  AnimName = "lionJump";
  #figure?: Figure;

  init(): void {
    this.Blood = 3;
    this.Score = 0;
    this.GameResult = 0;
    this.StarLevel = 3;
  }

  /** Shows the lion. */
  play(): void {
    this.#figure ??= Utils.playDb(this.AnimName, this, { scaleX: 0.5 });
    this.playJump();
  }

  playJump(): void {
    this.#figure?.play("jump", 1);
  }

  override destroy(): void {
    this.#figure?.destroy();
    this.#figure = undefined;
  }
}
