import { afterEach, expect, test, vi } from "vitest";
import { Microphone } from "./Microphone";
import "./standIn";

afterEach(() => vi.restoreAllMocks());

const silence = () => new AudioContext().createMediaStreamDestination().stream;

test("the microphone is asked for before the child speaks, and isn't left open", async () => {
  const stream = silence();
  const asked = vi.spyOn(navigator.mediaDevices, "getUserMedia").mockResolvedValue(stream);
  window.sendToNative!("getPermission|0");
  expect(asked).toHaveBeenCalledOnce();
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
