import { download } from "../http";
import { restart } from "../restart";

/** Code that hasn't come by then counts as lost. */
const PATIENCE_MS = 30_000;
const RETRY_MS = 3000;

/** In the app's page, and not in one that a network which wants a login puts in its place. */
const IS_APP = /id="?stage/;

/** What is being imported. */
const awaited = new Set<Promise<unknown>>();
let isStartingAnew = false;

/**
 * Waits for code that is being imported; never fails. A browser remembers an import that has failed, and after an
 * update the old files are gone, so the one cure is a new start: as soon as the page itself can be had.
 */
export function awaitCode<T>(importing: Promise<T>): Promise<T> {
  // On a desk, code that fails has a mistake in it, which no new start would mend.
  if (import.meta.env.DEV) return importing;
  awaited.add(importing);
  return new Promise((done) => {
    const patience = setTimeout(startAnew, PATIENCE_MS);
    importing.then(
      (code) => {
        awaited.delete(importing);
        clearTimeout(patience);
        done(code);
      },
      (error) => {
        console.error("Some code can't be had.", error);
        clearTimeout(patience);
        setTimeout(startAnew, RETRY_MS);
      },
    );
  });
}

async function startAnew(): Promise<void> {
  if (isStartingAnew) return;
  isStartingAnew = true;
  while (awaited.size > 0) {
    // An import that is never answered keeps its connection, and with six of them nothing else gets out.
    window.stop();
    const isThere = await download(location.href, { cache: "no-store" }).then(
      async (page) => awaited.size > 0 && IS_APP.test(await page.text()),
      () => false,
    );
    if (isThere) restart();
    // The new page takes this one's place, unless its request is lost too.
    await new Promise((go) => setTimeout(go, isThere ? PATIENCE_MS : RETRY_MS));
  }
  isStartingAnew = false;
}
