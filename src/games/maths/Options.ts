import { Utils } from "../../core/Utils";
import { LFilter } from "../../core/widgets/LFilter";
import type { Scope } from "../../platform/Scope";
import type { Picture } from "../../platform/view/Picture";

/** How an option looks before it is answered, and once it was right. */
export type Faces = (value: number) => { before: string; grey?: boolean; right: string };

/** The usual faces: pale, then in colour. */
export const paleFaces: Faces = (value) => ({
  before: `number_${value}b_png`,
  right: `number_${value}_png`,
});

/** Three numerals to choose from. */
export class Options {
  constructor(
    readonly pictures: readonly Picture[],
    readonly faces: Faces = paleFaces,
    readonly size = 130,
  ) {}

  /** Shows the values in random places and hears which one is tapped, until the question ends. */
  offer(values: number[], question: Scope, choose: (value: number, picture: Picture) => void): void {
    Utils.shuffle(values).forEach((value, i) => {
      const picture = this.pictures[i];
      if (!picture) return;
      const { before, grey } = this.faces(value);
      this.#show(picture, before);
      picture.filters = grey ? [LFilter.GreyFilter] : [];
      question.tap(picture, () => {
        Utils.btnClickEff(picture, true, false);
        choose(value, picture);
      });
    });
  }

  showRight(value: number, picture: Picture): void {
    this.#show(picture, this.faces(value).right);
    picture.filters = [];
  }

  #show(picture: Picture, source: string): void {
    picture.source = source;
    picture.fit(this.size);
  }
}
