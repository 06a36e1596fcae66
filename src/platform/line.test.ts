/*
 * Runs the app's downloads over a simulated line, once for each of 300 seeds, and checks that what
 * can be had has come by a deadline. randomLine turns a seed into a speed, a delay, a bad time and
 * files with faults. serve puts its own fetch in the browser's place and moves the queued requests
 * on in steps of the fake clock. All of them write to one story, which a failed expectation
 * prints.
 */
import { afterEach, expect, test, vi } from "vitest";
import { seeded } from "./chance";

const STEP_MS = 100;
/** A browser has no more to one server. */
const CONNECTIONS = 6;

interface Line {
  /** What it brings in a second. */
  bytes: number;
  delay: number;
  /** What becomes of all that is under way in its bad time: it waits, is lost without a word, or fails. */
  trouble: "comes" | "waits" | "is lost" | "fails";
  isBad: () => boolean;
  files: Record<string, { size: number; fault?: string; delay?: number }>;
}

/**
 * Stays in the queue until its last byte, a failure or an abort. Without askedAt it still waits
 * for a connection; with a body its reply has begun.
 */
interface Request {
  address: string;
  answer: (reply: Response) => void;
  fail: (error: Error) => void;
  left: number;
  askedAt?: number;
  isLost?: boolean;
  body?: ReadableStreamDefaultController;
}

const seconds = (ms: number) => `${(ms / 1000).toFixed(1)} s`;

function randomLine(seed: number, story: string[]): Line & { to: number } {
  const random = seeded(seed);
  const between = (least: number, most: number) => Math.round(least + random() * (most - least));
  const oneOf = <T>(...all: T[]) => all[between(0, all.length - 1)]!;
  const files: Line["files"] = { music: { size: 290_000 }, font: { size: 200_000 } };
  for (let i = 0; i < 16; i++) {
    const fault = random() < 0.04 ? oneOf("never answered", "broken off", "not there") : undefined;
    const isLate = random() < 0.04;
    files[`picture ${i}`] = { size: between(5000, 50_000), fault, delay: isLate ? 3000 : 0 };
    files[`voice ${i}`] = { size: 15_000 };
    if (fault ?? isLate) story.push(`picture ${i} is ${fault ?? "answered late"}`);
  }
  const trouble = oneOf("comes", "waits", "is lost", "is lost", "fails");
  const [bytes, delay] = [oneOf(20_000, 40_000, 125_000, 2_500_000), oneOf(20, 200, 600)];
  const from = between(500, 15_000);
  const to = from + between(300, 20_000);
  // On a train it comes and goes.
  const pause = oneOf(0, 6000);
  // With a pause of 6000 each 9 s begin well: if from is 1000, it is bad from 7000 until 10,000,
  // then again from 16,000, as long as that is before to. With a pause of 0 the whole stretch is
  // bad.
  const isBad = () => {
    const now = Date.now();
    return trouble !== "comes" && now >= from && now < to && (now - from) % 9000 >= pause;
  };
  // Goes before the notes on pictures, so story[1] is such a note if there is one. The test's last
  // check relies on that.
  story.unshift(
    `Line ${seed}: ${bytes} bytes a second, ${delay} ms; from ${seconds(from)} to ${seconds(to)}${pause ? ", now and then," : ""} what is under way ${trouble}`,
  );
  return { bytes, delay, trouble, isBad, to, files };
}

/** Answers over this line. Returns what is asked for, in its order. */
function serve({ bytes, delay, trouble, isBad, files }: Line, story: string[]): string[] {
  const asked: string[] = [];
  let requests: Request[] = [];
  const end = (one: Request) => {
    requests = requests.filter((other) => other !== one);
  };
  const fetch = (address: string, { signal }: { signal: AbortSignal }) =>
    new Promise<Response>((answer, fail) => {
      const request: Request = { address, answer, fail, left: files[address]?.size ?? 1000 };
      requests.push(request);
      // The reason is an AbortError, by which insist knows what was given up. Once the reply has
      // begun, fail does nothing, and the body's error ends the read instead. A file sent whole is
      // spared, as an error would discard parts not yet read.
      signal.onabort = () => {
        end(request);
        fail(signal.reason);
        if (request.left > 0) request.body?.error(signal.reason);
      };
    });
  vi.stubGlobal("fetch", fetch);
  vi.stubGlobal("location", { href: "the page" });

  function send(one: Request, size: number): void {
    const start = (body: ReadableStreamDefaultController) => {
      one.body = body;
    };
    // The stream calls start while it is being built, so body is set by the next line.
    if (!one.body) one.answer(new Response(new ReadableStream({ start })));
    one.body!.enqueue(new Uint8Array(Math.min(one.left, size)));
    one.left -= size;
    if (one.left > 0) return;
    end(one);
    one.body!.close();
  }

  setInterval(() => {
    const now = Date.now();
    for (const one of requests.slice(0, CONNECTIONS)) {
      const fault = files[one.address]?.fault;
      if (one.askedAt === undefined) {
        one.askedAt = now;
        asked.push(one.address);
        story.push(`${seconds(now)}: ${one.address}`);
      }
      // Once lost, a request stays lost when the line is good again, and holds its connection
      // until it is aborted.
      one.isLost ||= fault === "never answered" || (isBad() && trouble === "is lost");
      if (fault === "broken off" || (isBad() && trouble === "fails")) {
        end(one);
        one.fail(new TypeError("Failed to fetch"));
      } else if (fault === "not there" && !isBad()) {
        end(one);
        one.answer(new Response("", { status: 404 }));
      }
    }
    // For a line that waits this is all that happens: its requests keep their place and go on
    // afterwards.
    if (isBad()) return;
    const open = requests.slice(0, CONNECTIONS);
    // A request that has just moved up into a freed connection has no askedAt yet. Taking now for
    // it leaves it out, since the delay is above 0.
    const served = open.filter(
      ({ address, isLost, askedAt }) =>
        !isLost && now >= (askedAt ?? now) + delay + (files[address]?.delay ?? 0),
    );
    // Those served share the step: 125,000 bytes a second make 12,500 in 100 ms, or 2500 for each
    // of five.
    for (const one of served) send(one, Math.ceil((bytes * STEP_MS) / 1000 / served.length));
  }, STEP_MS);
  return asked;
}

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.unstubAllEnvs();
});

test("whatever the line does, all that can be had comes soon, and nobody waits for the rest for ever", async () => {
  for (let seed = 1; seed <= 300; seed++) {
    vi.useFakeTimers({ now: 0 });
    // The line's state lives in variables of the http module, so each seed needs a fresh copy. It
    // must be imported after DEV is set, which is read while the module loads.
    vi.resetModules();
    // No more patient than a build is.
    vi.stubEnv("DEV", false);
    const { download } = await import("./http");
    const { downloadInTurn, downloadLast, turns } = await import("./turns");
    const story: string[] = [];
    const line = randomLine(seed, story);
    const asked = serve(line, story);

    const awaited = new Set<string>();
    const want = async (address: string, fetch: () => Promise<Blob>) => {
      awaited.add(address);
      // A failure becomes undefined. Music or a font that fails without a fault stays in awaited,
      // and so fails the test.
      const came = await fetch().catch(() => undefined);
      story.push(`${seconds(Date.now())}: ${address} ${came ? "has come" : "is given up"}`);
      // A voice that is late has been done without. What the stage shows is asked for again.
      if (came || line.files[address]!.fault || address.startsWith("voice")) awaited.delete(address);
      else if (address.startsWith("picture")) setTimeout(() => want(address, fetch), 2000);
    };
    for (const address of ["music", "font"]) void want(address, () => downloadLast(address));
    for (let i = 0; i < 16; i++) {
      const turn = turns.next();
      void want(`picture ${i}`, () => downloadInTurn({ address: `picture ${i}`, turn }));
      void want(`voice ${i}`, () => download(`voice ${i}`));
      await vi.advanceTimersByTimeAsync(500);
    }
    const bytes = Object.values(line.files).reduce((sum, { size }) => sum + size, 0);
    // At 20,000 bytes a second, 1,170,000 bytes take 58.5 s. If the bad time ends at 12 s, later
    // than the 8 s spent asking, the deadline is 12 + 13 + 58.5 = 83.5 s.
    const end = Math.max(line.to, Date.now()) + 13_000 + (1000 * bytes) / line.bytes;
    while (awaited.size > 0 && Date.now() < end) await vi.advanceTimersByTimeAsync(1000);
    expect([...awaited], story.join("\n")).toEqual([]);
    // A good line pays nothing.
    if (line.trouble === "comes" && !story[1]?.startsWith("picture"))
      expect(asked.toSorted(), story.join("\n")).toEqual(Object.keys(line.files).toSorted());
    vi.useRealTimers();
  }
});
