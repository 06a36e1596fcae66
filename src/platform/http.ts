import { warnOnce } from "./log";

/** A file counts as missing after so many seconds of silence. The development server may be busy for long. */
export const FILE_SECONDS = import.meta.env.DEV ? 180 : 8;

/** All that a call may take: it is over before a pop-up stops waiting and invites the next one. */
const CALL_SECONDS = 14;

/** How many seconds a request has left. */
interface Patience {
  left: number;
  /** A later file has come whole since this one was heard of. */
  isOvertaken?: boolean;
}

/** That of the files under way, in the order in which they were asked for. */
const files: Patience[] = [];

/**
 * That of those who wait for the line as such, and what it begins with. The browser doesn't tell how imports get on: any
 * file that comes speaks for them, and they may come after all files.
 */
const listeners = new Map<Patience, number>();

/** Second by second, so that time in which the page was busy or asleep doesn't count. */
const countDown = (patience: Patience, onEnd: () => void) =>
  setInterval(() => {
    if (--patience.left === 0) onEnd();
  }, 1000);

/** On a slow line a file takes longer, from its first byte to the last. Some small ones may come quickly between. */
const SLOW_MS = 400;
const BETWEEN = 3;
let quickFiles = BETWEEN;

export const isLineSlow = () => quickFiles < BETWEEN;

/** So many bytes in a millisecond make a good line, if there are enough to tell. */
const GOOD_PACE = 300;
const ENOUGH = 256_000;
let arrived = 0;

/** Tells whether the line has yet to show that it is a good one: how it was until now doesn't count. */
export function watchLine(): () => boolean {
  const [before, begun] = [arrived, performance.now()];
  return () => arrived - before < Math.max(ENOUGH, GOOD_PACE * (performance.now() - begun));
}

let isSilent = false;

/** The line has let a file down, and has brought nothing since. */
export const isLineSilent = () => isSilent;

/** Calls back after so many seconds, and not while the line still brings files. Returns what ends the wait. */
export function afterSilence(seconds: number, run: () => void): () => void {
  const patience = { left: seconds };
  const watch = countDown(patience, run);
  listeners.set(patience, seconds);
  return () => {
    clearInterval(watch);
    listeners.delete(patience);
  };
}

/** What is coming, or nothing once the line has been silent for as long as a file is waited for. */
export function unlessSilent<T>(coming: Promise<T>): Promise<T | undefined> {
  return new Promise((done, fail) => {
    const end = afterSilence(FILE_SECONDS, () => done(undefined));
    coming.then(done, fail).finally(end);
  });
}

/**
 * The one way to the network. A request that has failed or run out of patience is given up, for a browser has only
 * six connections to a server.
 */
async function request<T>(
  address: string,
  patience: Patience,
  read: (reply: Response) => Promise<T>,
  cache?: RequestCache,
): Promise<T> {
  const connection = new AbortController();
  const watch = countDown(patience, () => connection.abort());
  try {
    return await read(await fetch(address, { cache, signal: connection.signal }));
  } catch (error) {
    connection.abort();
    throw error;
  } finally {
    clearInterval(watch);
  }
}

/** The server has answered, but not with the file. */
export class Refused extends Error {
  constructor(
    address: string,
    readonly status: number,
  ) {
    super(`${address}: ${status}`);
  }
}

const ahead = new Map<string, Promise<Blob>>();

/** Fetches a file that will be asked for soon. */
export function askAhead(address: string): void {
  const file = fetchFile(address);
  // Until it is needed, the app's own code may take up a slow line: what has failed by then is asked for again.
  file.catch(() => ahead.delete(address));
  ahead.set(address, file);
}

interface Wish {
  cache?: RequestCache;
  /** With 2 it is waited for twice as long as usual. */
  patience?: number;
  /** The app can do without: once the line has been silent, it isn't asked for again. */
  isSpare?: boolean;
  /** Its first bytes have come. */
  onStart?: () => void;
}

/** Fetches a file of the app's own; fails when it can't be had, and never waits for ever. */
export function download(address: string, wish: Wish = {}): Promise<Blob> {
  const file = ahead.get(address);
  ahead.delete(address);
  if (!file) return fetchFile(address, wish);
  // What is still under way is given time anew, for the same reason.
  for (const waiting of files) waiting.left = Math.max(waiting.left, FILE_SECONDS);
  return file.catch((error) => {
    if (wish.isSpare && error.name === "AbortError") throw error;
    return fetchFile(address);
  });
}

async function fetchFile(address: string, wish: Wish = {}): Promise<Blob> {
  const patience: Patience = { left: FILE_SECONDS * (wish.patience ?? 1) };
  const read = async ({ ok, status, headers, body }: Response): Promise<Blob> => {
    const isPage = headers.get("Content-Type")?.startsWith("text/html");
    // A host's own scheme may answer without any status.
    if ((!ok && status !== 0) || (isPage && !wish.cache)) throw new Refused(address, status);
    const reader = body!.getReader();
    const parts: BlobPart[] = [];
    const begun = performance.now();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      if (parts.push(part.value) === 1) wish.onStart?.();
      arrived += part.value.length;
      isSilent = false;
      // A slow line isn't a dead one: later files may just be waiting their turn. An earlier one has been overtaken.
      patience.isOvertaken = false;
      for (const waiting of files.slice(files.indexOf(patience)))
        waiting.left = Math.max(waiting.left, FILE_SECONDS);
      for (const [waiting, seconds] of listeners) waiting.left = seconds;
    }
    for (const waiting of files.slice(0, files.indexOf(patience))) waiting.isOvertaken = true;
    quickFiles = performance.now() - begun > SLOW_MS ? 0 : quickFiles + 1;
    return new Blob(parts);
  };
  files.push(patience);
  try {
    return await request(address, patience, read, wish.cache);
  } catch (error) {
    const { name, status = 0 } = error as Partial<Refused>;
    if (wish.cache || name === "AbortError" || status >= 500) {
      isSilent ||= status === 0 && !patience.isOvertaken;
      throw error;
    }
    // The browser may have kept a refusal, or a network's login page, in the file's place.
    return fetchFile(address, { ...wish, cache: "reload" });
  } finally {
    files.splice(files.indexOf(patience), 1);
  }
}

/**
 * Gets an address of the API and hands over the text of a good reply. The address may carry a token or a password,
 * so neither it nor the browser's error, which may quote it, is passed on or logged, and the browser keeps nothing.
 */
export async function get(
  address: string,
  onReply?: (text: string) => void,
  onFailure?: () => void,
): Promise<void> {
  let failure = "The server can't be reached.";
  const read = (reply: Response) => {
    if (reply.ok) return reply.text();
    failure = `A request was answered with ${reply.status}.`;
    throw new Error(failure);
  };
  const text = await request(address, { left: CALL_SECONDS }, read, "no-store").catch(() =>
    warnOnce(failure),
  );
  if (text === undefined) onFailure?.();
  else onReply?.(text);
}
