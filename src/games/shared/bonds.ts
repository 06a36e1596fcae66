/** A whole and its two parts; a part of 0 is asked for. It is split, or put together. */
export interface Bond {
  total: number;
  left: number;
  right: number;
  splits: boolean;
}

const number = (value: number) => `sound_${value || "ji"}_mp3`;

/** The voices that read a bond: "5 splits into 2 and 3", or "2 and 3 make 5". */
export function readBond({ total, left, right, splits }: Bond): string[] {
  const parts = [number(left), "he_mp3", number(right)];
  return splits ? [number(total), "fencheng_mp3", ...parts] : [...parts, "hecheng_mp3", number(total)];
}
