/*
 * Runs downloads and calls against a fake server under fake timers. By default each request opens
 * a stream kept in `line`, and the test decides when bytes come and when the reply ends; a request
 * that is given up shows by its aborted signal. Some tests put in a server that answers by itself.
 * The modules are loaded once for all tests, so what they hold lives on from one to the next, and
 * some tests first bring the line back to a good state.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";

// No more patient than a build is.
vi.stubEnv("DEV", false);
/**
 * Loaded here and not by a plain import, which would run before the variable above is set.
 */
const { askAhead, download, get, unlessSilent } = await import("./http");
const { downloadInTurn, downloadLast } = await import("./turns");

const PAGE = "https://app/";
/**
 * The token lets the check after each test notice an address that is written whole into a warning.
 */
const CALL = "https://server/api/login.php?token=secret";

/** By address: the server sends nothing of a reply until the test does. */
let line: Record<string, { signal: AbortSignal; body: ReadableStreamDefaultController }>;

const givenUp = () => Object.keys(line).filter((address) => line[address]!.signal.aborted);

/** So many seconds pass, and in each a byte of these replies comes. */
async function pass(seconds: number, ...arriving: string[]): Promise<void> {
  // Time moves first, then the bytes come; the step of 0 ms lets the readers take them before the
  // next second.
  for (let second = 0; second < seconds; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    for (const address of arriving) line[address]!.body.enqueue(new Uint8Array(1));
    await vi.advanceTimersByTimeAsync(0);
  }
}

/**
 * A failure becomes a value, so a test may hold the promise for long without an unhandled
 * rejection.
 */
const sizeOf = (address: string) =>
  download(address).then(
    ({ size }) => size,
    () => "failed",
  );

/** Notes how each request was made, but for the page. */
function answerWith(status: number): RequestInit[] {
  const requests: RequestInit[] = [];
  vi.stubGlobal("fetch", async (address: string, request: RequestInit) => {
    if (address === PAGE) return new Response();
    requests.push(request);
    // A Response can't be constructed with status 0, so both properties are laid over an ordinary
    // one.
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
  vi.stubGlobal("location", { href: PAGE });
  vi.spyOn(console, "warn").mockReturnValue();
  vi.stubGlobal("fetch", async (address: string, { signal = new AbortController().signal } = {}) => {
    // The page stays silent; a test that needs its answer brings its own server.
    if (address === PAGE) return new Promise(() => {});
    const start = (body: ReadableStreamDefaultController) => {
      line[address] = { signal, body };
      // As with a real fetch, giving up a request also breaks the body that is being read.
      signal.onabort = () => body.error(new DOMException(address, "AbortError"));
    };
    return new Response(new ReadableStream({ start }));
  });
});

afterEach(() => {
  expect(JSON.stringify(vi.mocked(console.warn).mock.calls)).not.toContain("secret");
  // Must be asked while the timers are still the fake ones.
  expect(vi.getTimerCount()).toBe(0);
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

// Status 0 parts the two: a file is accepted with it, a call is not.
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
  const file = sizeOf("file");
  await pass(2);
  expect([await file, heard]).toEqual([size, [reply]]);
  // What was refused is let go, and the browser stores nothing of a call.
  const results = [reply, size, size].slice(0, requests.length);
  // The call was made first, then the file's tries; the list is cut to the requests made.
  expect(requests.map(({ signal }) => signal!.aborted)).toEqual(results.map((one) => one === "failed"));
  expect(requests[0]!.cache).toBe("no-store");
});

test("a call is given up before a pop-up stops waiting, whatever trickles in", async () => {
  const [replied, failed] = [vi.fn(), vi.fn()];
  void get(CALL, replied, failed);
  // A byte each second doesn't prolong the call: it lives at 13 s and is given up by 14.
  await pass(13, CALL);
  expect(givenUp()).toEqual([]);
  await pass(1);
  expect([givenUp(), replied.mock.calls.length, failed.mock.calls.length]).toEqual([[CALL], 0, 1]);
});

/** The replies to these end. */
async function end(...addresses: string[]): Promise<void> {
  // A reply closed before any byte came gives a file of size 0, which later tests count on.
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
  // Emptied, so that the keys then show just the test's own requests, in the order they were made.
  line = {};
}

test("files that can wait come a few at a time, what was wanted last first, and a voice comes at once", async () => {
  await recover();
  const files = ["a", "b", "c", "d", "e", "f", "g"].map((address) => ({ address, turn: 1 }));
  const ended = Promise.all(files.map((file) => downloadInTurn(file)));
  await vi.advanceTimersByTimeAsync(0);
  expect(Object.keys(line)).toEqual(["a", "b", "c", "d"]);
  // The turn is raised while the file waits, so f overtakes e; e and g, still equal, keep their
  // order.
  files[5]!.turn = 2;
  const voice = download("voice");
  await end("a");
  await end("b", "c");
  expect(Object.keys(line)).toEqual(["a", "b", "c", "d", "voice", "f", "e", "g"]);
  await end("d", "e", "f", "g", "voice");
  await Promise.all([ended, voice]);
});

test("on a slow line they come two at a time, and music when nothing else does", async () => {
  await recover();
  const files = ["a", "b", "c", "d", "e", "f", "g"].map((address) => ({ address, turn: 1 }));
  const ended = Promise.all([downloadLast("music"), ...files.map((file) => downloadInTurn(file))]);
  // Two seconds without a byte make the line count as slow.
  await pass(2);
  // The four already under way go on; after them come e and f, then g alone, and music last,
  // though it was asked for first.
  for (const next of [["a", "b", "c", "d"], ["e", "f"], ["g"], ["music"]]) {
    expect(Object.keys(line).slice(-next.length)).toEqual(next);
    await end(...next);
  }
  await ended;
});

test("a file that is wanted again while it waits for its turn comes both times", async () => {
  await recover();
  const others = ["a", "b", "c", "d"].map((address) => downloadInTurn({ address, turn: 1 }));
  const file = { address: "e", turn: 1 };
  const both = [downloadInTurn(file), downloadInTurn(file)];
  await vi.advanceTimersByTimeAsync(0);
  // The four open streams end empty, while both requests for e get one byte from the new server:
  // hence 0 four times and 1 twice.
  answerWith(200);
  await end("a", "b", "c", "d");
  expect((await Promise.all([...others, ...both])).map(({ size }) => size)).toEqual([0, 0, 0, 0, 1, 1]);
});

test("where files are silent for long and come all the same, another isn't given up so soon", async () => {
  const files = [sizeOf("first"), sizeOf("music")];
  await pass(4, "music");
  await pass(1, "first");
  await end("first");
  files.push(sizeOf("slow"));
  await pass(1, "music");
  files.push(sizeOf("later"));
  await pass(1, "music", "later");
  await end("later");
  const { slow } = line;
  await pass(5, "music");
  // The same entry means that it wasn't asked for again, after 7 silent seconds.
  expect(line.slow).toBe(slow);
  await end("slow", "music");
  // Music got a byte in 4 + 1 + 1 + 5 = 11 of the seconds.
  expect(await Promise.all(files)).toEqual([1, 11, 0, 1]);
});

test("what the browser has kept doesn't speak for a dead line: what waits for that isn't asked for in vain", async () => {
  let isBack = false;
  vi.stubGlobal("fetch", async (address: string) => {
    // A weak phone takes its time.
    if (address === "kept") await new Promise((go) => setTimeout(go, 200));
    if (isBack || address === "kept") return new Response("1");
    throw new TypeError("Failed to fetch");
  });
  const code = sizeOf("code");
  // Kept files keep arriving while the line is dead, and the code must outlast all five seconds
  // without failing.
  for (let second = 0; second < 5; second++) {
    const kept = download("kept");
    await pass(1);
    await kept;
  }
  isBack = true;
  await pass(3);
  expect(await code).toBe(1);
});

// The numbers are how many others run at once, the seconds each takes, the seconds before the page
// answers, and the most that the code may take.
test.each([
  ["other files come quicker than the page", 1, 0.5, 1.5, 4],
  ["five others are always under way", 5, 6, 2.5, 10],
  ["music takes long", 1, 30, 0.5, 4],
])(
  "while %s, code that has failed comes soon after the line's return",
  async (_, many, seconds, ofPage, most) => {
    let isBroken = true;
    const rest = (seconds: number) => new Promise((go) => setTimeout(go, 1000 * seconds));
    vi.stubGlobal("fetch", async (address: string, { signal }: RequestInit) => {
      if (isBroken) throw new TypeError("Failed to fetch");
      if (address === PAGE) await rest(ofPage);
      signal!.throwIfAborted();
      // A byte comes each half second, so the code, with nothing left after its first, has size 1.
      let left = address === "other" ? seconds : 0;
      const pull = async (body: ReadableStreamDefaultController) => {
        await rest(0.5);
        body.enqueue(new Uint8Array(1));
        left -= 0.5;
        if (left <= 0) body.close();
      };
      return new Response(new ReadableStream({ pull }));
    });
    const came = vi.fn();
    void sizeOf("code").then(came);
    await vi.advanceTimersByTimeAsync(300);
    isBroken = false;
    // Each asks anew as soon as it has its file, so the line is never idle before the code comes.
    const others = Array.from({ length: many }, async () => {
      do await download("other");
      while (came.mock.calls.length === 0);
    });
    await pass(most);
    expect(came).toHaveBeenCalledExactlyOnceWith(1);
    // Lets the others end, or their timers would still be there after the test.
    await pass(2 * seconds);
    await Promise.all(others);
  },
);

test("nobody waits for a line that has been silent for 8 s, and what was wanted comes all the same", async () => {
  const files = ["a", "b", "c", "d", "e", "f"].map((address) => ({ address, turn: 1 }));
  const ended = Promise.all(files.map((file) => downloadInTurn(file)));
  const told = vi.fn();
  void unlessSilent(ended).then(told);
  // The silence counts from the last byte of any file, here at 5 s: 8 s later nothing is told, a
  // second after that it is.
  await pass(5, "a");
  await pass(8);
  expect(told).not.toHaveBeenCalled();
  await pass(1);
  expect(told).toHaveBeenCalledExactlyOnceWith(undefined);
  answerWith(200);
  await pass(6);
  // The five bytes that a had are dropped with its first request; the new one brings 1.
  expect((await ended).map(({ size }) => size)).toEqual([1, 1, 1, 1, 1, 1]);
});

test("a voice that is asked for as a dead line comes back is heard", async () => {
  const picture = downloadInTurn({ address: "picture", turn: 1 });
  await pass(13);
  expect(givenUp()).toEqual(["picture"]);
  // A single try means that this very request must live until its reply ends.
  const voice = download("voice", { tries: 1 });
  await pass(1, "voice");
  answerWith(200);
  await end("voice");
  expect((await voice).size).toBe(1);
  await picture;
});

test("a file that was asked for ahead has all its time still before it when it is needed, and may be asked for again", async () => {
  for (const address of ["font", "pictures"]) askAhead(address);
  await pass(20);
  const [font, pictures] = [sizeOf("font"), sizeOf("pictures")];
  // By now 27 s have passed in silence, but only 7 since the files were needed.
  await pass(7);
  expect(givenUp()).toEqual([]);
  await end("font");
  answerWith(200);
  await pass(4);
  // The font came by the request still open, so its size is 0; the pictures were asked for again
  // and have 1.
  expect([await font, await pictures]).toEqual([0, 1]);
});

// The login page has status 200, so the status alone doesn't give it away.
test.each([
  [
    "a network's login page",
    async () => new Response("<h1>Welcome to our hotel</h1>", { headers: { "Content-Type": "text/html" } }),
  ],
  ["a refusal", async () => new Response("", { status: 404 })],
  ["a way to another server", () => Promise.reject(new TypeError("Failed to fetch"))],
])("%s that the browser has kept in a file's place is replaced", async (_, kept) => {
  // Only a request that passes over the browser's store gets the real picture.
  vi.stubGlobal("fetch", async (address: string, { cache }: RequestInit) =>
    cache === "reload" || address === PAGE ? new Response("picture") : kept(),
  );
  const picture = download("picture");
  await pass(2);
  expect(await (await picture).text()).toBe("picture");
});
