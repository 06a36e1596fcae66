import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import type { LetterTile } from "#skins/games/letterTile";
import { drag } from "./drag";

/** Puts tiles side by side in the middle of a view; `gaps` is what all the gaps have together. Many are smaller. */
export function lineUp(tiles: readonly LetterTile[], area: View, y: number, gaps: number): void {
  const count = tiles.length;
  tiles.forEach((tile, i) => {
    tile.zoom = Math.min(1, area.width / (count * tile.width + gaps));
    const step = (tile.width + gaps / count) * tile.zoom;
    tile.position.set(area.width / 2 + (i - (count - 1) / 2) * step, y);
    area.addChild(tile);
  });
}

/**
 * Lets loose pieces be carried to the boxes of a word. A box takes one piece, with its own text on it; any other goes
 * home.
 */
export function letBuild(
  pieces: readonly LetterTile[],
  boxes: readonly LetterTile[],
  scope: Scope,
  placed: (isWhole: boolean) => void,
): void {
  for (const box of boxes) box.letters.visible = false;
  for (const piece of pieces) {
    const home = { x: piece.x, y: piece.y };
    drag(piece, scope, {
      taken: () => {
        Motion.stopAll(piece);
        piece.parent!.addChild(piece);
      },
      dropped: () => {
        const middle = piece.middleIn(piece.parent!);
        const box = boxes.find(
          (one) => !one.letters.visible && one.text === piece.text && one.holds(middle, piece.parent!),
        );
        if (!box) {
          scope.move(piece).to(home, 200);
          return;
        }
        piece.visible = false;
        box.letters.visible = true;
        placed(boxes.every(({ letters }) => letters.visible));
      },
    });
  }
}
