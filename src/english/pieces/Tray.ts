import { drag } from "#games/shared/drag";
import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import { image } from "#platform/view/build";
import type { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";
import { card } from "#skins/kit";

const SIZE = 204;
/** What lies within its rim. */
const ROOM = 190;
const SPRING_MS = 300;
/** Beyond the right edge of the stage. */
const AWAY = SIZE + 300;

interface Carried {
  /** The child has picked the piece up, as often as it does. */
  taken?(): void;
  /** The piece lay on its place, and is gone together with the tray. */
  placed(): void;
}

/**
 * A box at the bottom right, from which the child drags a picture to its place. It is there only while it has
 * something to offer. Put it into the page, above the scene.
 */
export class Tray extends View {
  readonly bottomGroup = card(SIZE, SIZE, { visible: false });
  /** The piece on offer, and its place. */
  moveImg?: Picture;
  currentImg?: Picture;

  constructor() {
    super();
    this.addChild(this.bottomGroup);
    this.sized(SIZE);
    this.pin = { right: 0, bottom: 0 };
  }

  /** Offers a copy of the target until it is dropped on it, or the scope ends. A miss only sends it back. */
  offer(target: Picture, scope: Scope, on: Carried): void {
    const { width, height } = target;
    const offered = scope.child();
    const at = { x: AWAY + SIZE / 2, y: SIZE / 2, width, height, center: true };
    const piece = this.addChild(image(target.source, at));
    this.moveImg = piece;
    this.currentImg = target;
    offered.own(() => {
      this.bottomGroup.visible = false;
      this.moveImg = undefined;
      this.currentImg = undefined;
      piece.destroy({ children: true });
    });
    drag(piece, offered, {
      taken: () => {
        Motion.stopAll(piece);
        piece.zoom = 1;
        this.bottomGroup.visible = false;
        on.taken?.();
      },
      dropped: () => {
        if (!piece.boxIn(this).intersects(target.boxIn(this))) return this.#springIn(piece, offered);
        offered.end();
        on.placed();
      },
    });
    this.#springIn(piece, offered);
  }

  #springIn(piece: Picture, scope: Scope): void {
    const { bottomGroup } = this;
    const ratio = ROOM / Math.max(piece.width, piece.height);
    // What has to shrink gets some air around it.
    piece.zoom = ratio > 1 ? 1 : ratio - 0.2;
    Motion.stopAll(bottomGroup);
    bottomGroup.x = AWAY;
    bottomGroup.visible = true;
    scope.move(bottomGroup).to({ x: 0 }, SPRING_MS, ease.elasticOut);
    scope.move(piece).to({ x: SIZE / 2, y: SIZE / 2 }, SPRING_MS, ease.elasticOut);
  }
}
