import type { Point } from "#games/shared/tracing/lines";
import type { StrokeCard } from "#games/shared/tracing/StrokeCard";
import { stage } from "#platform/stage";
import { finger } from "./finger";

/** The way of the stroke whose turn it is, on the stage. */
export const wayOf = (card: StrokeCard): Point[] =>
  (card.step?.stroke.way ?? []).map(([x, y]) => {
    const at = stage.root.toLocal({ x, y }, card.GP_Letter);
    return [at.x, at.y];
  });

/** A finger traces that stroke. */
export function writeStroke(card: StrokeCard): void {
  wayOf(card).forEach(([x, y], i, way) => {
    finger(i === 0 ? "down" : "move", x, y);
    if (i === way.length - 1) finger("up", x, y);
  });
}
