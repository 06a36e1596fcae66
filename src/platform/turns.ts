import { download, isLineSilent, isLineSlow, watchLine } from "./http";

/** A file that needn't come at once. */
export interface Wanted {
  readonly address: string;
  /** A moment; what was wanted last comes first. */
  wantedAt: number;
  /** While it says so, the file comes after all others, and alone. */
  isLast?: () => boolean;
  /** It has been let down, and the next request hasn't been answered yet either. */
  isLost?: boolean;
}

/** So many share the line, and on a slow one fewer: each one more would hold up a voice that is wanted meanwhile. */
const MOST = 4;
const MOST_SLOW = 2;

let moment = 0;
let taken = 0;
const waiting = new Map<Wanted, () => void>();

export const turns = {
  /** Later than all moments before. */
  next: () => ++moment,

  /** Before a file is chosen, what is on the stage by then says that it is wanted. */
  onChoice: () => {},
};

/** Fetches a file when it is its turn. On a silent line it stays wanted, and is asked for until that brings something. */
export async function downloadInTurn(file: Wanted): Promise<Blob> {
  for (let isAgain = false; ; isAgain = true) {
    await new Promise<void>((go) => {
      waiting.set(file, go);
      // All that is wanted now is known a little later.
      queueMicrotask(choose);
    });
    const answered = () => {
      file.isLost = false;
    };
    try {
      file.isLost = isAgain;
      return await download(file.address, { onStart: answered });
    } catch (error) {
      if ((error as Error).name !== "AbortError" || !isLineSilent()) throw error;
    } finally {
      answered();
      taken--;
      // Before it waits again: one file that never comes doesn't hold up the last.
      choose();
    }
  }
}

/** Fetches what is large and can wait: on a good line it takes its turn, on another it comes last. */
export const downloadLast = (address: string) =>
  downloadInTurn({ address, wantedAt: turns.next(), isLast: watchLine() });

const rank = ({ wantedAt, isLast }: Wanted) => (isLast?.() ? 0 : wantedAt);

function choose(): void {
  const most = isLineSlow() ? MOST_SLOW : MOST;
  if (taken < most && waiting.size > 0) turns.onChoice();
  for (; taken < most && waiting.size > 0; taken++) {
    const [file, go] = [...waiting].reduce((one, other) => (rank(other[0]) > rank(one[0]) ? other : one));
    if (rank(file) === 0 && taken > 0) return;
    waiting.delete(file);
    go();
  }
}
