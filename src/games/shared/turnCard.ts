import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import type { Picture } from "#platform/view/Picture";
import type { ItemCard } from "./ItemCard";

/** What lies below the item of an open card. */
const FACE = "dizimu_png";

/** Shows the card's back, or without one its item. */
function showSide(card: ItemCard, back?: string): void {
  (card.surface as Picture).source = back ?? FACE;
  card.cell.visible = back === undefined;
}

/** The card spins before it shows its other side. */
export function turnCard(scope: Scope, card: ItemCard, ms: number, back?: string, then?: () => void): void {
  Motion.stopAll(card);
  card.scaleX = 1;
  scope
    .move(card)
    .to({ scaleX: 0 }, ms)
    .to({ scaleX: 1 }, ms)
    .to({ scaleX: 0 }, ms)
    .call(() => {
      showSide(card, back);
      then?.();
    })
    .to({ scaleX: 1 }, ms);
}
