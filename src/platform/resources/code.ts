import { afterSilence, download } from "../http";
import { carryOver, restart } from "../restart";

/** Code that hasn't come by then counts as lost. */
const PATIENCE_SECONDS = 30;
const REST_SECONDS = 3;

/**
 * Each start in vain makes the next one wait longer: a script may have been slow and not lost, and a file may be
 * missing for good.
 */
const patience = { times: 1, rest: REST_SECONDS };

/** The app has opened, so this start wasn't in vain: what is lost while a child plays is waited for no longer than at first. */
export function noteOpening(): void {
  Object.assign(carryOver("patience", patience), { times: 1, rest: REST_SECONDS });
}

/** In the app's page, and not in one that a network which wants a login puts in its place. */
const IS_APP = /id="?stage/;

/** What is being imported. */
const awaited = new Set<Promise<unknown>>();
let isStartingAnew = false;

/**
 * Waits for code that is being imported, or for what else the app can't open without; never fails. A browser remembers
 * an import that has failed, and after an update the old files are gone, so the one cure is a new start: as soon as the
 * page itself can be had.
 */
export function awaitCode<T>(importing: Promise<T>): Promise<T> {
  // On a desk, code that fails has a mistake in it, which no new start would mend.
  if (import.meta.env.DEV) return importing;
  // Not before: the stroke pages have this code, too, and what a restart hands over is the app's.
  carryOver("patience", patience);
  awaited.add(importing);
  return new Promise((done) => {
    importing.then(
      (code) => {
        awaited.delete(importing);
        done(code);
      },
      (error) => {
        console.error("Something that the app needs can't be had.", error);
        setTimeout(startAnew, 1000 * patience.rest);
      },
    );
  });
}

/** By address: the files that imports have needed. */
const files = new Map<string, Promise<void>>();

/**
 * A build calls this for each `import()`, with the files that it needs. They come as all files do: heard, waited for and
 * repeated. The import, which nobody could hear, then finds them in the browser's memory.
 */
export async function importCode<T>(run: () => Promise<T>, names: string[] = [], from?: string): Promise<T> {
  const needed = names.map((name) => {
    const { href } = new URL(name, from);
    if (!files.has(href))
      files.set(
        href,
        download(href, { tries: 5 }).then(() => {}),
      );
    return files.get(href);
  });
  await Promise.allSettled(needed);
  const importing = run();
  const code = awaitCode(importing);
  const endWait = afterSilence(PATIENCE_SECONDS * patience.times, () => startAnew(2));
  importing.then(endWait, endWait);
  return code;
}

async function startAnew(longer = 1): Promise<void> {
  if (isStartingAnew) return;
  isStartingAnew = true;
  patience.times *= longer;
  patience.rest *= 1.1;
  while (awaited.size > 0) {
    // An import that is never answered keeps its connection, and with six of them nothing else gets out.
    window.stop();
    const isThere = (await getPage("no-store")) && (await renewFiles()) && awaited.size > 0;
    if (isThere) restart();
    // The new page takes this one's place, unless its request is lost too.
    await new Promise((go) => setTimeout(go, 1000 * (isThere ? PATIENCE_SECONDS : REST_SECONDS)));
  }
  isStartingAnew = false;
}

/** Tells whether it has come, and is the app's. */
const getPage = (cache: RequestCache): Promise<boolean> =>
  download(location.href, { cache }).then(
    async (page) => IS_APP.test(await page.text()),
    () => false,
  );

/**
 * The next start takes what the browser has kept: an older page perhaps, or a login page in a script's place. Of the
 * scripts, `download` asks anew only for such: good copies, as of those that the app starts with, could become login
 * pages now. The page comes last, and without it there is no new start: if the line has died meanwhile, the browser
 * would show a page of its own, for good.
 */
async function renewFiles(): Promise<boolean> {
  const named = document.querySelectorAll<HTMLLinkElement | HTMLScriptElement>(
    'link[rel="modulepreload"], script[type="module"]',
  );
  await Promise.allSettled([...named].map((one) => download("href" in one ? one.href : one.src)));
  return getPage("reload");
}
