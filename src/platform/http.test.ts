import { afterEach, beforeEach, expect, test, vi } from "vitest";

// No more patient than a build is.
vi.stubEnv("DEV", false);
const { askAhead, download, get, isLineSilent, unlessSilent } = await import("./http");
const { Speaker } = await import("./sound/sound");
const { downloadInTurn, downloadLast } = await import("./turns");

const CALL = "https://server/api/login.php?token=secret";

/** By address: the server sends nothing of a reply until the test does. */
let line: Record<string, { signal: AbortSignal; body: ReadableStreamDefaultController }>;

const givenUp = () => Object.keys(line).filter((address) => line[address]!.signal.aborted);

/** So many seconds pass, and in each a byte of these replies comes. */
async function pass(seconds: number, ...arriving: string[]): Promise<void> {
  for (let second = 0; second < seconds; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    for (const address of arriving) line[address]!.body.enqueue(new Uint8Array(1));
    await vi.advanceTimersByTimeAsync(0);
  }
}

const sizeOf = (address: string) =>
  download(address).then(
    ({ size }) => size,
    () => "failed",
  );

/** Notes how each request was made. */
function answerWith(status: number): RequestInit[] {
  const requests: RequestInit[] = [];
  vi.stubGlobal("fetch", async (_: string, request: RequestInit) => {
    requests.push(request);
    return Object.defineProperties(new Response("1"), {
      ok: { value: status === 200 },
      status: { value: status },
    });
  });
  return requests;
}

beforeEach(() => {
  line = {};
  vi.useFakeTimers();
  vi.spyOn(console, "warn").mockReturnValue();
  vi.stubGlobal("fetch", async (address: string, { signal = new AbortController().signal } = {}) => {
    const start = (body: ReadableStreamDefaultController) => {
      line[address] = { signal, body };
      signal.onabort = () => body.error(new DOMException(address, "AbortError"));
    };
    return new Response(new ReadableStream({ start }));
  });
});

afterEach(() => {
  expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).not.toContain("secret");
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each([
  [200, 1, "1"],
  [0, 1, "failed"],
  [500, "failed", "failed"],
])("with status %i a file is %s long, and a call's reply is %s", async (status, size, reply) => {
  const requests = answerWith(status);
  const heard: string[] = [];
  await get(
    CALL,
    (text) => heard.push(text),
    () => heard.push("failed"),
  );
  expect([await sizeOf("file"), heard]).toEqual([size, [reply]]);
  // What was refused is let go, and the browser stores nothing of a call.
  expect(requests.map(({ signal }) => signal!.aborted)).toEqual([reply === "failed", size === "failed"]);
  expect(requests[0]!.cache).toBe("no-store");
});

test("a call is given up before a pop-up stops waiting, whatever trickles in", async () => {
  const [replied, failed] = [vi.fn(), vi.fn()];
  void get(CALL, replied, failed);
  await pass(13, CALL);
  expect(givenUp()).toEqual([]);
  await pass(1);
  expect([givenUp(), replied.mock.calls.length, failed.mock.calls.length]).toEqual([[CALL], 0, 1]);
});

test("a file and a sound that hang are given up while others keep arriving", async () => {
  const hung = [sizeOf("picture"), new Speaker().prepare("voice")];
  const other = sizeOf("other");
  await pass(8, "other");
  expect(givenUp()).toEqual(["picture", "voice"]);
  line.other!.body.close();
  expect(await Promise.all([...hung, other])).toEqual(["failed", undefined, 8]);
});

test("on a slow line a file takes its time, and the next waits its turn, until the line is dead", async () => {
  const sizes = Promise.all([sizeOf("first"), sizeOf("next")]);
  await pass(60, "first");
  line.first!.body.close();
  await pass(7);
  expect(givenUp()).toEqual([]);
  await pass(1);
  expect([givenUp(), await sizes]).toEqual([["next"], [60, "failed"]]);
});

/** The replies to these end. */
async function end(...addresses: string[]): Promise<void> {
  for (const address of addresses) line[address]!.body.close();
  await vi.advanceTimersByTimeAsync(0);
}

/** Makes the line a good one again. */
async function recover(): Promise<void> {
  for (const address of ["1", "2", "3"]) {
    void download(address);
    await vi.advanceTimersByTimeAsync(0);
    await end(address);
  }
  line = {};
}

test("files that can wait come a few at a time, what was wanted last first, and a voice comes at once", async () => {
  await recover();
  const files = ["a", "b", "c", "d", "e", "f", "g"].map((address) => ({ address, wantedAt: 1 }));
  const ended = Promise.all(files.map((file) => downloadInTurn(file)));
  await vi.advanceTimersByTimeAsync(0);
  expect(Object.keys(line)).toEqual(["a", "b", "c", "d"]);
  files[5]!.wantedAt = 2;
  const voice = download("voice");
  await end("a");
  await end("b", "c");
  expect(Object.keys(line)).toEqual(["a", "b", "c", "d", "voice", "f", "e", "g"]);
  await end("d", "e", "f", "g", "voice");
  await Promise.all([ended, voice]);
});

test("on a slow line they come two at a time, and music when nothing else does", async () => {
  await recover();
  const files = ["a", "b", "c", "d", "e", "f", "g"].map((address) => ({ address, wantedAt: 1 }));
  const ended = Promise.all([downloadLast("music"), ...files.map((file) => downloadInTurn(file))]);
  await pass(2);
  for (const next of [["a", "b", "c", "d"], ["e", "f"], ["g"], ["music"]]) {
    expect(Object.keys(line).slice(-next.length)).toEqual(next);
    await end(...next);
  }
  await ended;
});

test("on a silent line nobody waits for long, but what was wanted comes as soon as it can, and before music", async () => {
  await recover();
  const files = ["a", "b", "c", "d", "e", "f"].map((address) => ({ address, wantedAt: 1 }));
  const music = downloadLast("music");
  const ended = Promise.all(files.map((file) => downloadInTurn(file)));
  const told = vi.fn();
  void unlessSilent(ended).then(told);
  await pass(7);
  expect(told).not.toHaveBeenCalled();
  await pass(1);
  expect(told).toHaveBeenCalledExactlyOnceWith(undefined);
  await pass(10);
  expect(isLineSilent()).toBe(true);
  const came: string[] = [];
  while (came.length < 7) {
    const next = Object.keys(line).find((file) => !came.includes(file) && !line[file]!.signal.aborted)!;
    came.push(next);
    await pass(1, next);
    await end(next);
  }
  expect([came.at(-1), isLineSilent()]).toEqual(["music", false]);
  await Promise.all([ended, music]);
});

test("one file that never comes doesn't hold up the last, and is lost once others come", async () => {
  await recover();
  const lost = downloadInTurn({ address: "picture", wantedAt: 1 }).catch(() => "lost");
  const others = [downloadLast("music")];
  await pass(8);
  await end("music");
  others.push(download("voice"));
  await pass(1, "voice");
  await end("voice");
  await pass(7);
  expect(await lost).toBe("lost");
  await Promise.all(others);
});

test("a file that was asked for ahead and stayed unanswered is asked for again, unless the app can do without", async () => {
  for (const address of ["pictures", "font"]) askAhead(address);
  const [pictures, font] = [download("pictures"), download("font", { isSpare: true }).catch(() => "failed")];
  await pass(8);
  expect(await font).toBe("failed");
  line.pictures!.body.enqueue(new Uint8Array(1));
  line.pictures!.body.close();
  expect((await pictures).size).toBe(1);
});

test.each([7, 9])(
  "the app waits for a font no less because its own code took %i s to come",
  async (seconds) => {
    askAhead("font");
    await pass(seconds);
    const font = download("font", { isSpare: true });
    await pass(7);
    line.font!.body.close();
    expect((await font).size).toBe(0);
  },
);

test.each([
  [
    "a network's login page",
    async () => new Response("<h1>Welcome to our hotel</h1>", { headers: { "Content-Type": "text/html" } }),
  ],
  ["a refusal", async () => new Response("", { status: 404 })],
  ["a way to another server", () => Promise.reject(new TypeError("Failed to fetch"))],
])("%s that the browser has kept in a file's place is replaced", async (_, kept) => {
  vi.stubGlobal("fetch", async (_: string, { cache }: RequestInit) =>
    cache === "reload" ? new Response("picture") : kept(),
  );
  expect(await (await download("picture")).text()).toBe("picture");
});
