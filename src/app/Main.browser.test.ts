/*
 * Starts the whole app in a real page and follows one session, then checks a lone speaker. The
 * first test is a single story whose steps build on each other: the start with lost fonts, the
 * first touch, the background and the return. The second restores the mocks that the first left
 * behind, and fakes the state of the audio context instead.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { SoundManager } from "#core/SoundManager";
import { clock } from "#platform/clock";
import { Speaker } from "#platform/sound/sound";
import { InitPanel } from "#screens/InitPanel";
import { Main } from "./Main";

const wait = (ms: number) => new Promise((go) => setTimeout(go, ms));

beforeAll(() => {
  document.head.append(Object.assign(document.createElement("base"), { href: "/" }));
  document.body.style.cssText = "margin:0;width:334px;height:188px";
});

test("the app opens, reports again, asks again for fonts that were lost, sounds from the first touch on, and stands still in the background", async () => {
  const woken = vi.spyOn(AudioContext.prototype, "resume");
  const sent: string[] = [];
  window.sendToNative = (message) => sent.push(message);
  // Kept before the spy takes its place: the mock passes on to it whatever isn't a font, and
  // calling window.fetch there would lead back into the mock.
  const line = window.fetch;
  let losesFonts = true;
  const asked = vi
    .spyOn(window, "fetch")
    .mockImplementation((address, init) =>
      losesFonts && /woff2$/.test(String(address))
        ? Promise.resolve(new Response("", { status: 503 }))
        : line(address, init),
    );
  // Must be stored before the start, as the request expected below carries all three values: 7, t
  // and sx_2_1.
  Object.assign(localStorage, { userid: "7", token: "t", unreported_3_7: "sx_2_1" });
  const starting = new Main().start(document.body);
  // Before the first wait, so that the answers are there for the launch screen.
  expect(sent).toEqual(["isShowAppMarket|0", "apkInfo|0", "getDeviceId|0"]);
  await starting;
  losesFonts = false;
  expect(asked.mock.calls.map(String)).toContainEqual(
    expect.stringContaining("userId=7&token=t&lessons=sx_2_1"),
  );
  await SoundManager.loadSound("click_mp3");
  SoundManager.playMusic("click_mp3");
  await vi.waitFor(() => expect(InitPanel.Ins.ImgBtn_Enter.visible).toBe(true), 50_000);
  // Music has been asked for by now, but without a touch the context may not be woken.
  expect(woken).not.toHaveBeenCalled();
  await vi.waitFor(() => expect(document.fonts.size).toBe(4), 10_000);

  // Spied on only from here, so that the count holds just what the touch sets off. dispatchEvent
  // runs its listeners before it returns, which is why no wait follows.
  const sounded = vi.spyOn(AudioBufferSourceNode.prototype, "start");
  const connected = vi.spyOn(AudioNode.prototype, "connect");
  document.body.dispatchEvent(new PointerEvent("pointerdown"));
  // Silence, to wake the phone, and the music that had been waiting.
  expect(sounded).toHaveBeenCalledTimes(2);
  // Voices, which are as loud as they were recorded, are to be understood above it.
  expect((connected.mock.contexts.at(-1) as GainNode).gain.value).toBeCloseTo(0.1);
  const [context] = woken.mock.contexts as AudioContext[];

  // The page isn't really hidden, so both the getter and the event have to be played.
  const hidden = vi.spyOn(document, "hidden", "get").mockReturnValue(true);
  document.dispatchEvent(new Event("visibilitychange"));
  await vi.waitFor(() => expect(context!.state).toBe("suspended"), 5000);
  const left = clock.now;
  await wait(1500);
  expect(clock.now).toBe(left);

  hidden.mockReturnValue(false);
  document.dispatchEvent(new Event("visibilitychange"));
  await vi.waitFor(() => expect(clock.now).toBeGreaterThan(left), 5000);
  // At least 1500 ms have passed in the background; less than 1000 on the clock shows that they
  // aren't made up for.
  expect(clock.now - left).toBeLessThan(1000);
});

test.each([
  ["running", 1],
  ["suspended", 0],
] as const)("before any touch, a context that is %s sounds %i voices", (state, count) => {
  vi.restoreAllMocks();
  vi.spyOn(BaseAudioContext.prototype, "state", "get").mockReturnValue(state);
  const sounded = vi.spyOn(AudioBufferSourceNode.prototype, "start");
  const own = new Speaker();
  // A tenth of a second of silence, 2400 samples at 24000 a second, stands ready without a
  // request.
  own.load = () => new AudioBuffer({ length: 2400, sampleRate: 24000 });
  own.open();
  own.play("title.mp3");
  expect(sounded).toHaveBeenCalledTimes(count);
});
