import { between, oneOf, shuffle } from "#platform/chance";

const unlike = "ou ing mifeng ang n j wu woniu piaochong x e a b ci ong yu tiger rabbit lion".split(" ");
/** A child would count these two as one kind, so a crowd has only one of them. */
const cats = ["ao", "cat"];

/** For each kind: the fewest of it, and a number that the crowd stays below as long as it can. */
const kinds = [
  [2, 6],
  [2, 12],
  [2, 12],
  [1, 15],
  [1, 15],
] as const;

/** Those that may be asked for. */
const ASKED = 3;

export interface Crowd {
  /** Who is in it, each as often as it is there. */
  figures: string[];
  asked: string;
  answer: number;
  choose: number[];
}

/** A crowd of up to 15, of three kinds at first, of four from level 11 on and of five from level 21 on. */
export function drawCrowd(level: number): Crowd {
  const counts: number[] = [];
  let all = 0;
  for (const [fewest, limit] of kinds.slice(0, level > 20 ? 5 : level > 10 ? 4 : 3)) {
    const count = between(fewest, limit - all);
    counts.push(count);
    all += count;
  }
  const drawn = shuffle([...unlike, oneOf(cats)]);
  const asked = between(0, ASKED);
  return {
    figures: counts.flatMap((count, i) => Array<string>(count).fill(drawn[i]!)),
    asked: drawn[asked]!,
    answer: counts[asked]!,
    choose: shuffle(counts.slice(0, ASKED)),
  };
}
