import { download, isLineSlow, watchLine } from "./http";

/** A file that needn't come at once. */
export interface Wanted {
  readonly address: string;
  /** The highest comes first. */
  turn: number;
  /** While it says so, the file comes after all others, and alone. */
  isLast?: () => boolean;
}

/** So many share the line, and on a slow one fewer: each one more would hold up a voice that is wanted meanwhile. */
const MOST = 4;
const MOST_SLOW = 2;

let last = 0;
let taken = 0;
const waiting = new Map<() => void, Wanted>();

export const turns = {
  /** For what is wanted now: it comes before all that was wanted earlier. */
  next: () => ++last,

  /** Before a file is chosen, what is on the stage by then says that it is wanted. */
  onChoice: () => {},
};

/** Fetches a file when it is its turn. */
export const downloadInTurn = (file: Wanted, tries?: number): Promise<Blob> =>
  download(file.address, { tries, inTurn: (run) => takeTurn(file, run) });

/** Fetches what is wanted now, but large. */
export const downloadNext = (address: string) => downloadInTurn({ address, turn: turns.next() });

/** Fetches what is large and can wait: on a good line it takes its turn, on another it comes last. */
export const downloadLast = (address: string) =>
  downloadInTurn({ address, turn: turns.next(), isLast: watchLine() }, 4);

async function takeTurn<T>(file: Wanted, run: () => Promise<T>): Promise<T> {
  await new Promise<void>((go) => {
    waiting.set(go, file);
    // All that is wanted now is known a little later.
    queueMicrotask(choose);
  });
  try {
    return await run();
  } finally {
    taken--;
    choose();
  }
}

const rank = ({ turn, isLast }: Wanted) => (isLast?.() ? 0 : turn);

function choose(): void {
  const most = isLineSlow() ? MOST_SLOW : MOST;
  if (taken < most && waiting.size > 0) turns.onChoice();
  for (; taken < most && waiting.size > 0; taken++) {
    const [go, file] = [...waiting].reduce((one, other) => (rank(other[1]) > rank(one[1]) ? other : one));
    if (rank(file) === 0 && taken > 0) return;
    waiting.delete(go);
    go();
  }
}
