import { afterSilence, download, FILE_SECONDS, isLineSlow } from "./http";

/** A file that needn't come at once. */
export interface Wanted {
  readonly address: string;
  /** A moment; what was wanted last comes first. What is large and can wait has 0: on a slow line it comes alone. */
  wantedAt: number;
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

/** Fetches a file when it is its turn. */
export async function downloadInTurn(file: Wanted): Promise<Blob> {
  await new Promise<void>((go, fail) => {
    const giveUp = () => {
      end();
      waiting.delete(file);
      fail(new Error(`${file.address} was given up.`));
    };
    // What can wait keeps nobody.
    const end = file.wantedAt > 0 ? afterSilence(FILE_SECONDS, giveUp) : () => {};
    waiting.set(file, () => {
      end();
      go();
    });
    // All that is wanted now is known a little later.
    queueMicrotask(choose);
  });
  return download(file.address).finally(() => {
    taken--;
    choose();
  });
}

function choose(): void {
  const most = isLineSlow() ? MOST_SLOW : MOST;
  if (taken < most && waiting.size > 0) turns.onChoice();
  for (; taken < most && waiting.size > 0; taken++) {
    const [file, go] = [...waiting].reduce((one, other) =>
      other[0].wantedAt > one[0].wantedAt ? other : one,
    );
    if (file.wantedAt === 0 && taken > 0 && isLineSlow()) return;
    waiting.delete(file);
    go();
  }
}
