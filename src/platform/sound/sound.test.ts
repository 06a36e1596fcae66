/*
 * Checks when a sound played through a `Speaker` tells its end, and which recordings are loaded,
 * kept or dropped. Each test gets a fresh speaker with a replaced `load` that answers with bare
 * durations. Tests of the end let promises settle with `arrive` first and then move the shared
 * clock by hand, for a voice must have begun before its time can run.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { clock } from "../clock";
import { Speaker } from "./sound";

const arrive = () => new Promise((go) => setTimeout(go));
const ended = vi.fn();
let speaker: Speaker;

beforeEach(() => {
  ended.mockClear();
  speaker = new Speaker();
  speaker.load = async (address) => {
    if (address === "missing") throw new Error("404");
    if (address === "slow") return new Promise(() => {});
    return { duration: 2 };
  };
});

// A slow voice waits 5000 ms, then counts as missing for 1500, hence 6500. The long step
// afterwards shows that no second end follows.
test.each([
  ["there", 2000],
  [["missing", "there"], 2000],
  ["missing", 1500],
  ["slow", 6500],
])("whoever waits for a voice that is %s goes on", async (address, ms) => {
  speaker.play(address, { onEnd: ended });
  await arrive();
  clock.advance(ms - 20);
  expect(ended).not.toHaveBeenCalled();
  clock.advance(10_000);
  expect(ended).toHaveBeenCalledOnce();
});

test("a voice that is stopped never ends, not even one on its way", async () => {
  const onItsWay = speaker.play("there", { onEnd: ended });
  onItsWay.stop();
  await arrive();
  // The first load has come meanwhile and is kept, so this voice begins inside `play`.
  const playing = speaker.play("there", { onEnd: ended });
  clock.advance(1000);
  playing.stop();
  clock.advance(10_000);
  expect(ended).not.toHaveBeenCalled();
  expect(clock.alive).toBe(0);
});

test("a recording on its way is asked for once, and one that has failed is asked for again", async () => {
  const load = vi.spyOn(speaker, "load");
  for (const address of ["there", "missing"]) {
    await Promise.all([speaker.prepare(address), speaker.prepare(address)]);
    await speaker.prepare(address);
  }
  // Calls made together share one load. A third finds `there` kept, but a failure leaves nothing
  // behind.
  expect(load.mock.calls.map(([address]) => address)).toEqual(["there", "missing", "missing"]);
});

test("a voice that the line has lost is asked for once more", async () => {
  const decodeAudioData = vi.fn(async () => ({ duration: 2 }));
  vi.stubGlobal(
    "OfflineAudioContext",
    class {
      decodeAudioData = decodeAudioData;
    },
  );
  const lost = () => Promise.reject(new TypeError("Failed to fetch"));
  // The second time, the browser is told to leave aside what it may have kept.
  const fetch = vi
    .fn(async () => new Response("voice"))
    .mockImplementationOnce(lost)
    .mockImplementationOnce(lost);
  vi.stubGlobal("fetch", fetch);
  // This speaker has its own loader, which decodes offline while no context is open. Two requests
  // are lost, so it takes a third to decode anything.
  await new Speaker().prepare("voice");
  expect(decodeAudioData).toHaveBeenCalledOnce();
  vi.unstubAllGlobals();
});

test("only the recordings played last are kept, for they are large, but a home's and a lesson's music are", async () => {
  const seconds = { home: 80, voice: 2, lesson: 80, book: 500 };
  const load = vi.spyOn(speaker, "load").mockImplementation(async (address) => ({
    duration: seconds[address.split(" ")[0] as keyof typeof seconds],
  }));
  const voices = Array.from({ length: 80 }, (_, voice) => `voice ${voice}`);
  const loads = async (...addresses: string[]) => {
    load.mockClear();
    for (const address of addresses) await speaker.prepare(address);
    return load.mock.calls.map(([address]) => address);
  };
  await loads("home", "lesson", ...voices);
  expect(await loads("home", "lesson", ...voices)).toEqual([]);
  // So far 80 + 80 + 80 × 2 = 320 seconds just fit. `voice 80` makes 322 and drops `home`, played
  // longest ago; its return then drops `lesson`.
  expect(await loads("voice 80", "voice 0", "home")).toEqual(["voice 80", "home"]);
  // What is being played is kept, however long it is.
  expect(await loads("book", "book", "voice 80")).toEqual(["book", "voice 80"]);
});

test("a voice that begins late in a slow frame is heard to its end", async () => {
  const time = vi.spyOn(performance, "now");
  const draw = (at: number) => {
    time.mockReturnValue(at);
    clock.catchUp(200);
  };
  draw(0);
  time.mockReturnValue(150);
  // This is 150 ms after the clock's last step. Counted from that step, 2000 ms would end in the
  // frame at 2000, too early; 2150 is first passed at 2200.
  speaker.play("there", { onEnd: ended });
  await arrive();
  for (let at = 200; at <= 2000; at += 200) draw(at);
  expect(ended).not.toHaveBeenCalled();
  draw(2200);
  expect(ended).toHaveBeenCalledOnce();
  time.mockRestore();
});
