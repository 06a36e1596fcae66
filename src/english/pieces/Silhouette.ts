import { LFilter } from "#core/widgets/LFilter";
import { Picture } from "#platform/view/Picture";

/** A word's picture as a white shape, until it is revealed. x and y are its middle. */
export class Silhouette extends Picture {
  constructor(
    readonly word: string,
    size: number,
  ) {
    super(`${word}_png`);
    this.fit(size).anchor();
    this.filters = [LFilter.WhiteFilter];
  }

  get isRevealed(): boolean {
    return !this.filters?.length;
  }

  reveal(): void {
    this.filters = [];
  }
}
