import { LFilter } from "#core/widgets/LFilter";
import { Scope } from "#platform/Scope";
import { Picture } from "#platform/view/Picture";
import type { Choice } from "./ChoiceGame";

/** A number to answer with: a coloured key, unless it has another face. */
export class NumberTile extends Picture implements Choice {
  value = 0;
  readonly #scope = new Scope();

  /** How the picture's key ends once the number was right, and before. */
  constructor(
    readonly rightFace = "",
    readonly face = "b",
  ) {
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
    this.source = `number_${this.value}${isRight ? this.rightFace : this.face}_png`;
  }
}

/** A numeral that is grey until it was right. */
export class GreyNumber extends NumberTile {
  override draw(isRight: boolean): void {
    this.source = `number_${this.value}_2_png`;
    this.filters = isRight ? [] : [LFilter.GreyFilter];
  }
}
