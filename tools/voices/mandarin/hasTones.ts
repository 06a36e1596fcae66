/** A syllable's pitch at its beginning, middle and end, in semitones from the speaker's high level tone. */
type Shape = [first: number, middle: number, last: number];

const fits: Record<number, (shape: Shape, isAlone: boolean) => boolean> = {
  1: (shape) => Math.max(...shape) - Math.min(...shape) < 1.5 && shape[1] > -2.5,
  2: ([first, middle, last]) => last - first > 2.5 && middle > first - 1 && last > -3.5,
  3: ([first, middle, last], isAlone) =>
    middle < -8 && (!isAlone || (first > middle + 1 && last > middle + 2)),
  4: ([first, , last]) => first - last > 3.5 && first > -3,
  5: () => true,
};

function shapeOf(heights: number[]): Shape {
  const around = (part: number) => {
    const some = heights.slice((part - 0.1) * heights.length, (part + 0.1) * heights.length + 1);
    return some.sort((a, b) => a - b)[some.length >> 1]!;
  };
  return [around(0.1), around(0.45), around(0.88)];
}

/**
 * Whether a measured pitch, in Hz, has these tones one after the other: level, rising, low, falling. Nothing tells
 * where a syllable ends, so every parting is tried that gives each a fair share of the voice.
 */
export function hasTones(
  pitch: number[],
  high: number,
  tones: number[],
  isAlone = tones.length === 1,
): boolean {
  const heights = pitch.filter(Boolean).map((hertz) => 12 * Math.log2(hertz / high));
  const share = heights.length / tones.length;

  function goesOn(from: number, index: number): boolean {
    if (index === tones.length) return from === heights.length;
    const least = (tones[index] === 5 ? 0.25 : 0.4) * share;
    for (let to = Math.min(heights.length, from + Math.floor(1.7 * share)); to > from + least; to--) {
      // The voice takes a while to come from the tone before.
      const own = heights.slice(from + (index > 0 ? (to - from) / 4 : 0), to);
      if (fits[tones[index]!]!(shapeOf(own), isAlone) && goesOn(to, index + 1)) return true;
    }
    return false;
  }
  return goesOn(0, 0);
}
