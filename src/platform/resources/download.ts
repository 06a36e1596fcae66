/**
 * When nothing at all has arrived for so many seconds, what is still awaited counts as missing: a slow line isn't a
 * dead one. The development server may be busy for long.
 */
const PATIENCE = import.meta.env.DEV ? 180 : 8;

const awaited = new Set<AbortController>();
let watch: ReturnType<typeof setTimeout> | undefined;

/** Second by second, so that time in which the page itself was busy doesn't count. */
function waitAnew(seconds = PATIENCE): void {
  clearTimeout(watch);
  if (seconds === 0) for (const request of awaited) request.abort();
  else watch = setTimeout(() => waitAnew(seconds - 1), 1000);
}

/** Fetches a file of the app's own; fails when it can't be had, and never waits for ever. */
export async function download(address: string, cache?: RequestCache): Promise<Blob> {
  const request = new AbortController();
  if (awaited.size === 0) waitAnew();
  awaited.add(request);
  try {
    const reply = await fetch(address, { cache, signal: request.signal });
    if (!reply.ok) throw new Error(`${address}: ${reply.status}`);
    const reader = reply.body!.getReader();
    const parts: BlobPart[] = [];
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      parts.push(part.value);
      waitAnew();
    }
    return new Blob(parts);
  } finally {
    awaited.delete(request);
  }
}
