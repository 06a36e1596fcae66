import { LFilter } from "#core/widgets/LFilter";
import { Scope } from "#platform/Scope";
import { Picture } from "#platform/view/Picture";
import type { Choice } from "./ChoiceGame";

const SIZE = 160;

/** A coloured key with a number on it. */
export class NumberTile extends Picture implements Choice {
  value = 0;
  readonly #scope = new Scope();

  /** `rightFace` ends the picture's key once the number was right. */
  constructor(readonly rightFace = "") {
    super();
    this.#scope.touch(this, {
      begin: () => {
        this.zoom = 0.92;
      },
      end: () => {
        this.zoom = 1;
      },
    });
  }

  override destroy(options?: Parameters<Picture["destroy"]>[0]): void {
    this.#scope.end();
    super.destroy(options);
  }

  draw(isRight: boolean): void {
    this.source = `number_${this.value}${isRight ? this.rightFace : "b"}_png`;
    this.fit(SIZE);
  }
}

/** A numeral that is grey until it was right. */
export class GreyNumber extends NumberTile {
  override draw(isRight: boolean): void {
    this.source = `number_${this.value}_2_png`;
    this.filters = isRight ? [] : [LFilter.GreyFilter];
  }
}
