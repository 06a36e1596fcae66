import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join } from "node:path";
import { gzipSync } from "node:zlib";

/** A build must work from any path. */
const PATH = "/some/where/";

const types: Record<string, string> = {
  ".html": "text/html",
  ".js": "text/javascript",
  ".json": "application/json",
};

/** As strict as a careful host may be. The README names it. */
const POLICY = "default-src 'self'; style-src 'self' 'unsafe-inline'; img-src 'self' data:; media-src blob:";

/** A file that a page has asked for. */
export interface Served {
  at: number;
  path: string;
  bytes: number;
}

/** A plain server of files, texts compressed, that notes what is taken from it. */
export async function serve(folder: string) {
  const served: Served[] = [];
  /** What is asked for while it is silent is never answered, as when a line dies under a request. */
  const line: { silent?: RegExp } = {};
  const packed = new Map<string, Buffer>();
  const read = async (path: string) => {
    const file = await readFile(join(folder, path));
    if (!types[extname(path)]) return file;
    if (!packed.has(path)) packed.set(path, gzipSync(file));
    return packed.get(path);
  };
  const server = createServer(async (request, response) => {
    const asked = decodeURIComponent(new URL(request.url!, "http://localhost").pathname);
    const path = asked.slice(PATH.length) || "index.html";
    if (line.silent?.test(path)) return;
    const body = asked.startsWith(PATH) ? await read(path).catch(() => undefined) : undefined;
    const type = body && types[extname(path)];
    response.writeHead(body ? 200 : 404, {
      "Content-Security-Policy": POLICY,
      // Without a date, browsers would ask for each file anew.
      ...(body && { "Last-Modified": new Date(0).toUTCString() }),
      ...(type && { "Content-Type": type, "Content-Encoding": "gzip" }),
    });
    response.end(body);
    served.push({ at: Date.now(), path, bytes: body?.length ?? 0 });
  });
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  const { port } = server.address() as AddressInfo;
  return { address: `http://127.0.0.1:${port}${PATH}`, served, line, close: () => void server.close() };
}
