/** The blackboard's room for an instruction, below its title. */
const WIDTH = 620;
const MOST_LINES = 3;
const SIZES = [36, 34, 32, 30, 28];

/** Where one takes a breath, a line may end. */
const PHRASE = /[^，。？！]+[，。？！]*/g;

/** As a multiple of its size. */
const breadth = (line: string) => [...line].reduce((sum, char) => sum + (/[ -~]/.test(char) ? 0.6 : 0.92), 0);
const longest = (lines: string[]) => Math.max(...lines.map(breadth));

/** Breaks an instruction between its phrases: as large as it can be, in few lines, and those about equally long. */
export function onBlackboard(text: string): { size: number; lines: string[] } {
  const phrases: string[] = text.match(PHRASE) ?? [];
  // Each phrase goes on with the line before, or begins one.
  const ways = phrases
    .slice(1)
    .reduce(
      (ways, phrase) =>
        ways.flatMap((lines) => [
          [...lines.slice(0, -1), lines.at(-1) + phrase],
          [...lines, phrase],
        ]),
      [phrases.slice(0, 1)],
    )
    .filter(({ length }) => length <= MOST_LINES)
    .sort((one, other) => one.length - other.length || longest(one) - longest(other));
  for (const size of SIZES) {
    const lines = ways.find((way) => size * longest(way) <= WIDTH);
    if (lines) return { size, lines };
  }
  return { size: SIZES.at(-1)!, lines: [text] };
}
