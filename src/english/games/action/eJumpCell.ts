import { WordTile } from "#english/pieces/WordTile";
import type { JumpPlace } from "#games/shared/JumpCore";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { image, place } from "#platform/view/build";
import { View } from "#platform/view/View";

const SIZE = 150;

/** A place of the track: a platform, on which a word's picture may stand, or a gap. The lion stands at x and y. */
export class eJumpCell extends View {
  readonly isFirm: boolean;
  /** The word that is still to be had here. */
  objString?: string;
  #img?: WordTile;

  constructor({ isFirm, item }: JumpPlace<string>, jumpBottom: string) {
    super();
    this.isFirm = isFirm;
    this.objString = item;
    if (isFirm) this.addChild(image(jumpBottom, { fit: SIZE, x: -SIZE / 2, y: -14 }));
    if (item) this.#img = this.addChild(place(new WordTile(item, SIZE), { y: -SIZE / 2 }));
  }

  /** The picture goes up between the lion and the score, to be seen while it is named. */
  lift(scope: Scope): void {
    this.objString = undefined;
    scope.move(this.#img!).to({ y: -215, zoom: 0.9 }, 300, ease.sineOut).wait(600).to({ zoom: 0 }, 200);
  }

  clear(): void {
    this.objString = undefined;
    this.#img?.destroy({ children: true });
  }
}
