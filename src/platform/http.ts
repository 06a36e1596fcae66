import { warnOnce } from "./log";

/** All that a call may take: it is over before a pop-up stops waiting and invites the next one. */
const CALL_SECONDS = 14;

/** The development server may be busy for long. */
const PATIENCE = import.meta.env.DEV ? 20 : 1;

/**
 * When a line dies for a moment, what was under way is lost, and nobody says so. But if an answer comes to what was
 * asked for later, whoever has stayed silent for so long is lost. If its server was only slow, the next try has longer.
 */
const LOST_SECONDS = 4 * PATIENCE;

/**
 * After this silence nobody waits for the line, and what is under way is given up, unless files that came on this line
 * have been silent for as long: a browser has six connections.
 */
const SILENT_SECONDS = 8 * PATIENCE;

/** So often the page is asked for while the line is silent or files wait for it: it is small and surely there. */
const ASK_SECONDS = 2;

/** In seconds. It passes in steps while files are wanted, so that a time in which the page is busy or asleep doesn't count. */
let now = 0;
const STEP_SECONDS = 0.25;
let steps: ReturnType<typeof setInterval>;
let wanted = 0;

/** When something last came over the line, as far as that can be told, and when it had been asked for. */
let heardAt = 0;
let answeredFrom = 0;

/** When the page was last asked for. */
let questionAt = 0;

/** The longest silence of files that came all the same: others get as much more time. It fades with each part that comes. */
let usualSilence = 0;
const FADE = 0.97;

/** A file on its way. */
interface Transfer {
  heardAt: number;
  patience: number;
  connection: AbortController;
}

const transfers = new Set<Transfer>();
/** Requests that only ask whether the line is back. */
let questions: AbortController[] = [];
/** What waits for it, and is told what its next try costs. */
let waiting: ((cost: number) => void)[] = [];

/** A try after the page's answer costs 1, and one after a file's less: a weak phone may only have kept that, and be slow. */
const COST_AFTER_FILE = 0.1;

export const isLineSilent = () => now - heardAt >= SILENT_SECONDS;

function step(): void {
  now += STEP_SECONDS;
  for (const one of transfers)
    if (now - one.heardAt >= one.patience + usualSilence && (isLineSilent() || one.heardAt < answeredFrom))
      one.connection.abort();
  // What waits needn't wait for the end of music.
  const quietSince = waiting.length > 0 ? questionAt : Math.max(questionAt, heardAt);
  if (now - quietSince >= ASK_SECONDS) askLine();
}

function askLine(): void {
  questionAt = now;
  // One more would never leave the browser.
  if (transfers.size + questions.length > 5) questions.shift()?.abort();
  const question = new AbortController();
  questions.push(question);
  const askedAt = now;
  fetch(location.href, { cache: "no-store", signal: question.signal }).then(
    () => noteAnswer(askedAt, 1),
    () => {},
  );
}

function noteAnswer(askedAt: number, cost = COST_AFTER_FILE): void {
  heardAt = now;
  answeredFrom = Math.max(answeredFrom, askedAt);
  for (const question of questions) question.abort();
  questions = [];
  for (const go of waiting) go(cost);
  waiting = [];
}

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

/** Calls back after so many seconds in which no file brought anything. Returns what ends the wait. */
export function afterSilence(seconds: number, run: () => void): () => void {
  let [left, before] = [seconds, arrived];
  const watch = setInterval(() => {
    if (arrived > before) [left, before] = [seconds, arrived];
    else if (--left === 0) run();
  }, 1000);
  return () => clearInterval(watch);
}

/** What is coming, or nothing once the line has been silent for long. */
export function unlessSilent<T>(coming: Promise<T>): Promise<T | undefined> {
  return new Promise((done, fail) => {
    const end = afterSilence(SILENT_SECONDS, () => done(undefined));
    coming.then(done, fail).finally(end);
  });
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
  const file = request(address);
  // Until it is needed, the app's own code may take up a slow line: what has failed by then is asked for again.
  file.catch(() => ahead.delete(address));
  ahead.set(address, file);
}

interface Wish {
  cache?: RequestCache;
  /** So often the line may let it down. */
  tries?: number;
  /** Runs each request when it may. */
  inTurn?: (run: () => Promise<Blob>) => Promise<Blob>;
}

/** Fetches a file of the app's own; fails when it can't be had, and waits for a line that is dead. */
export async function download(address: string, wish: Wish = {}): Promise<Blob> {
  if (wanted++ === 0) steps = setInterval(step, STEP_SECONDS * 1000);
  try {
    return await insist(address, wish);
  } finally {
    if (--wanted === 0) {
      clearInterval(steps);
      // The next file finds a line that has yet to fall silent.
      noteAnswer(now);
    }
  }
}

async function insist(
  address: string,
  { cache, tries = 2, inTurn = (run) => run() }: Wish,
  patience = LOST_SECONDS,
): Promise<Blob> {
  const early = ahead.get(address);
  ahead.delete(address);
  try {
    return await (early ?? inTurn(() => request(address, cache, patience)));
  } catch (error) {
    const isGivenUp = (error as Error).name === "AbortError";
    // The browser may have kept a refusal, or a network's login page, in the file's place.
    if (!isGivenUp && !cache) return insist(address, { cache: "reload", tries, inTurn }, patience);
    if (tries <= 1 || error instanceof Refused) throw error;
    const cost = !isGivenUp || isLineSilent() ? await new Promise<number>((go) => waiting.push(go)) : 1;
    return insist(address, { cache, tries: tries - cost, inTurn }, isGivenUp ? 2 * patience : patience);
  }
}

/** What comes so soon may be from the browser's memory, and says nothing of the line. */
const KEPT_MS = 100;

/** A browser that is asked again at once for what was given up ties it to the dead answer, and never asks the server. */
const BREATH_MS = 50;

async function request(address: string, cache?: RequestCache, patience = LOST_SECONDS): Promise<Blob> {
  const file = { heardAt: now, patience, connection: new AbortController() };
  const [askedAt, askedMs] = [now, performance.now()];
  const isFromLine = () => performance.now() - askedMs > KEPT_MS;
  transfers.add(file);
  try {
    const reply = await fetch(address, { cache, signal: file.connection.signal });
    const { ok, status, headers, body } = reply;
    const isPage = headers.get("Content-Type")?.startsWith("text/html");
    // A host's own scheme may answer without any status.
    if ((!ok && status !== 0) || (isPage && address !== location.href)) throw new Refused(address, status);
    const reader = body!.getReader();
    const parts: BlobPart[] = [];
    const begun = performance.now();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      parts.push(part.value);
      arrived += part.value.length;
      usualSilence = Math.max(FADE * usualSilence, now - file.heardAt);
      file.heardAt = now;
      if (isFromLine()) heardAt = now;
    }
    if (isFromLine()) noteAnswer(askedAt);
    quickFiles = performance.now() - begun > SLOW_MS ? 0 : quickFiles + 1;
    return new Blob(parts);
  } catch (error) {
    file.connection.abort();
    await new Promise((go) => setTimeout(go, BREATH_MS));
    throw error;
  } finally {
    transfers.delete(file);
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
  const connection = new AbortController();
  let left = CALL_SECONDS;
  const watch = setInterval(() => --left === 0 && connection.abort(), 1000);
  let failure = "The server can't be reached.";
  let text: string | undefined;
  try {
    const reply = await fetch(address, { cache: "no-store", signal: connection.signal });
    if (reply.ok) text = await reply.text();
    else failure = `A request was answered with ${reply.status}.`;
  } catch {}
  clearInterval(watch);
  if (text === undefined) {
    connection.abort();
    warnOnce(failure);
    onFailure?.();
  } else onReply?.(text);
}
