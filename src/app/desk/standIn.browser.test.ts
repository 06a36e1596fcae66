import { afterEach, expect, onTestFinished, test, vi } from "vitest";
import { Microphone } from "./Microphone";
import "./standIn";

afterEach(() => vi.restoreAllMocks());

/**
 * A real stream with a silent track, which a MediaRecorder accepts without any device.
 */
const silence = () => new AudioContext().createMediaStreamDestination().stream;

test("the microphone is asked for before the child speaks, and isn't left open", async () => {
  const stream = silence();
  const asked = vi.spyOn(navigator.mediaDevices, "getUserMedia").mockResolvedValue(stream);
  window.sendToNative!("getPermission|0");
  expect(asked).toHaveBeenCalledOnce();
  // A stream is active until its last track has ended, so this waits for the microphone to be let
  // go.
  await vi.waitUntil(() => !stream.active, { timeout: 10_000 });
});

test.each([
  ["comes after the take", async () => silence()],
  ["is refused", () => Promise.reject(new Error("Permission denied"))],
])("when the permission %s, playing it throws nothing", async (_, answer) => {
  vi.spyOn(navigator.mediaDevices, "getUserMedia").mockImplementation(answer);
  const microphone = new Microphone();
  microphone.record("1");
  await microphone.stop();
  await expect(microphone.play("1")).resolves.toBeUndefined();
});

test("where a page must say whether it plays or records, it records from the question to the end of each use", async () => {
  const session = { type: "" };
  // Must be there before the Microphone is made, whose constructor already sets the type. It is
  // configurable so that it can be deleted afterwards.
  Object.defineProperty(navigator, "audioSession", { value: session, configurable: true });
  onTestFinished(() => void Reflect.deleteProperty(navigator, "audioSession"));
  const seen: string[] = [];
  const answers = [() => Promise.resolve(silence()), () => Promise.reject(new Error("Permission denied"))];
  vi.spyOn(navigator.mediaDevices, "getUserMedia").mockImplementation(() => {
    // Notes the type at the moment of the question. The first is granted and the second refused,
    // and after both the count of uses is back at 0.
    seen.push(session.type);
    return answers.shift()!();
  });
  const microphone = new Microphone();
  const playing = () => session.type === "playback";
  expect(playing()).toBe(true);
  microphone.record("1");
  await microphone.stop();
  expect(playing()).toBe(true);
  await microphone.ask();
  expect([playing(), seen]).toEqual([true, ["play-and-record", "play-and-record"]]);
});
