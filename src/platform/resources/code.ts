import { download } from "../http";
import { restart } from "../restart";

/** Code that hasn't come by then counts as lost. */
const PATIENCE_MS = 30_000;
const RETRY_MS = 3000;

/**
 * Waits for code that is being imported; never fails. A browser remembers an import that has failed, and after an
 * update the old files are gone, so the one cure is a new start: as soon as the page itself can be had.
 */
export function awaitCode<T>(importing: Promise<T>): Promise<T> {
  // On a desk, code that fails has a mistake in it, which no new start would mend.
  if (import.meta.env.DEV) return importing;
  return new Promise((done) => {
    let hasCome = false;
    let next = setTimeout(startAnew, PATIENCE_MS);
    const tryLater = () => {
      clearTimeout(next);
      if (!hasCome) next = setTimeout(startAnew, RETRY_MS);
    };
    function startAnew() {
      download(location.href, "no-store").then(() => hasCome || restart(), tryLater);
    }
    importing.then(
      (code) => {
        hasCome = true;
        clearTimeout(next);
        done(code);
      },
      (error) => {
        console.error("Some code can't be had.", error);
        tryLater();
      },
    );
  });
}
