/** When nothing at all has arrived for so long, what is still awaited counts as missing. A slow line isn't a dead one. */
const PATIENCE_MS = 8000;

const awaited = new Set<AbortController>();
let watch: ReturnType<typeof setTimeout> | undefined;

function waitAnew(): void {
  clearTimeout(watch);
  watch = setTimeout(() => {
    for (const request of awaited) request.abort();
  }, PATIENCE_MS);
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
