import { ColorMatrixFilter } from "pixi.js";
import { Picture } from "#platform/view/Picture";

let white: ColorMatrixFilter | undefined;

function whiteFilter(): ColorMatrixFilter {
  const filter = new ColorMatrixFilter({ resolution: "inherit" });
  filter.matrix = [0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 1, 0];
  return filter;
}

/** A word's picture as a white shape, until it is revealed. x and y are its middle. */
export class Silhouette extends Picture {
  constructor(
    readonly word: string,
    size: number,
  ) {
    super(`${word}_png`);
    this.fit(size).anchor();
    white ??= whiteFilter();
    this.filters = [white];
  }

  get isRevealed(): boolean {
    return !this.filters?.length;
  }

  reveal(): void {
    this.filters = [];
  }
}
