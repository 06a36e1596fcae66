import { speak } from "#core/speak";
import { FlipCard } from "#english/pieces/FlipCard";
import { Cover, type CoverKind } from "#games/shared/Cover";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { View } from "#platform/view/View";

/** A picture that is hidden. */
export interface Cell extends View {
  readonly frontString: string;
  /** From its middle to its neighbour's. */
  readonly pitch: number;
  reveal(scope: Scope): void;
  conceal(scope: Scope): void;
  /** The child has touched it; `then` comes when it can be judged, and never if it took no notice. */
  pick(scope: Scope, then: () => void): void;
  /** It was the wrong one. */
  refuse(scope: Scope): void;
  /** From a touch until it is judged. */
  readonly isTurning: boolean;
}

export type CellClass = new (word: string) => Cell;

/** Until an opening cover is out of its picture's way. */
const CLEAR_MS = 350;

/** A cover stays shut when it is touched. While it is open its picture is `grown`, as far as there is room. */
const coverCell = (kind: CoverKind, sound: string, grown = 1.3) =>
  class extends Cover implements Cell {
    readonly pitch = 420;
    readonly isTurning = false;

    constructor(readonly frontString: string) {
      super(kind, frontString);
    }

    reveal(scope: Scope): void {
      speak(scope, sound);
      this.open();
      scope.move(this.front).wait(CLEAR_MS).to({ zoom: grown }, 200, ease.backOut);
    }

    conceal(scope: Scope): void {
      this.shut();
      scope.move(this.front).to({ zoom: 1 }, 100);
    }

    pick(_: Scope, then: () => void): void {
      then();
    }

    refuse(): void {}
  };

export class BoxCell extends coverCell("xiangzi", "boxOpen_mp3") {}
export class ChuanghuCell extends coverCell("chuanghu", "windowOpen_mp3") {}
export class CupCell extends coverCell("beizi", "cupOpen_mp3") {}
export class DoorCell extends coverCell("men", "doorOpen_mp3", 1.1) {}
export class HuaCell extends coverCell("hua", "huaOpen_mp3", 1.15) {}
export class HuashengCell extends coverCell("huasheng", "huashengOpen_mp3", 1.5) {}
export class HuluCell extends coverCell("hulu", "huluOpen_mp3") {}
export class ShanziCell extends coverCell("shanzi", "shanziOpen_mp3", 1.45) {}

export class dialogueChuanghuCell extends ChuanghuCell {}
export class dialogueDoorCell extends DoorCell {}

/** A card turns up when it is touched, and back if it was the wrong one. */
export class TransCell extends View implements Cell {
  readonly pitch = FlipCard.SIZE + 20;
  isTurning = false;
  readonly #card;

  constructor(
    readonly frontString: string,
    back = "back_png",
  ) {
    super();
    this.#card = this.addChild(new FlipCard(frontString, back));
    this.#card.position.set(FlipCard.SIZE / 2);
    this.sized(FlipCard.SIZE).anchor();
  }

  reveal(scope: Scope): void {
    speak(scope, "touch_mp3");
    this.#card.showDraw2(scope);
  }

  conceal(scope: Scope): void {
    this.#card.showDraw2Back(scope);
  }

  pick(scope: Scope, then: () => void): void {
    if (this.#card.isFaceUp) return;
    this.isTurning = true;
    this.reveal(scope);
    scope.after(FlipCard.TURN_MS, () => {
      this.isTurning = false;
      then();
    });
  }

  refuse(scope: Scope): void {
    this.conceal(scope);
  }
}

export class SeeCell extends TransCell {
  constructor(word: string) {
    super(word, "lionBack_png");
  }
}

export class WhatCell extends TransCell {
  constructor(word: string) {
    super(word, "tigerBack_png");
  }
}
