import type { PracticeItem } from "#course/items";
import { oneOf, shuffle } from "#platform/chance";

/** A word with gaps, to be filled from the first to the last. */
export class GappedWord {
  readonly parts: readonly string[];
  /** The places of the parts that are still missing. */
  #gaps: number[];

  /** `room` is how many options there will be. With more gaps than that, the last ones are filled already. */
  constructor({ py, ind }: Pick<PracticeItem, "py" | "ind">, room: number) {
    this.parts = py;
    const gaps = [...py.keys()].filter((i) => ind[i] === 0);
    this.#gaps = gaps.length > room ? gaps.slice(0, room - 1) : gaps;
  }

  get missing(): string[] {
    return this.#gaps.map((i) => this.parts[i]!);
  }

  get isWhole(): boolean {
    return this.#gaps.length === 0;
  }

  /** What there is to read. */
  get shown(): string {
    return this.parts
      .map((part, i) => (this.#gaps.includes(i) ? `${"_".repeat(part.length)} ` : part))
      .join("");
  }

  /** Fills the first gap, if that is what belongs there. */
  fill(part: string): boolean {
    if (part !== this.missing[0]) return false;
    this.#gaps.shift();
    return true;
  }

  /** All that is missing, and as many others as there is room for, each drawn anew. */
  options(others: readonly string[], room: number): string[] {
    const count = others.length > 0 ? room - this.#gaps.length : 0;
    const rest = Array.from({ length: count }, () => oneOf(others));
    return shuffle([...this.missing, ...rest]);
  }
}
