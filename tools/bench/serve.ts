import { readFile } from "node:fs/promises";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { extname, join } from "node:path";
import { gzipSync } from "node:zlib";

const types: Record<string, string> = {
  ".html": "text/html",
  ".js": "text/javascript",
  ".json": "application/json",
};

/** A file that a page has asked for. */
export interface Served {
  at: number;
  bytes: number;
}

/** Serves a folder, texts compressed, and notes what is taken from it: also by workers, which the page knows nothing of. */
export async function serve(folder: string) {
  const served: Served[] = [];
  const server = createServer(async (request, response) => {
    const path = decodeURIComponent(new URL(request.url!, "http://localhost").pathname);
    const file = await readFile(join(folder, path.endsWith("/") ? `${path}index.html` : path)).catch(
      () => undefined,
    );
    const type = types[extname(path)];
    const body = file && type ? gzipSync(file) : file;
    response.writeHead(file ? 200 : 404, type ? { "Content-Type": type, "Content-Encoding": "gzip" } : {});
    response.end(body);
    served.push({ at: Date.now(), bytes: body?.length ?? 0 });
  });
  await new Promise<void>((ready) => server.listen(0, "127.0.0.1", ready));
  const { port } = server.address() as AddressInfo;
  return { address: `http://127.0.0.1:${port}/`, served, close: () => server.close() };
}
