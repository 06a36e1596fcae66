/*
 * Checks, with `speaker.load` stubbed, that sound which fails to come neither blocks its caller
 * nor stays lost.
 */
import { expect, test, vi } from "vitest";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { takeMissing } from "#test/missing";
import { SoundManager } from "./SoundManager";

test("a song that a dead line keeps back lets the child enter without it", async () => {
  vi.useFakeTimers({ toFake: ["setInterval", "clearInterval"] });
  // Never settles, so `loadSong` can end only by giving up the wait.
  const load = vi.spyOn(speaker, "load").mockReturnValue(new Promise(() => {}));
  const loading = SoundManager.loadSong("song_mp3");
  vi.advanceTimersByTime(180_000);
  await loading;
  load.mockRestore();
  vi.useRealTimers();
});

test("the next screen asks again for music that couldn't be had, but not for what plays", async () => {
  const load = vi.spyOn(speaker, "load").mockRejectedValueOnce(new Error("404"));
  load.mockResolvedValue({ duration: 2 });
  const asked = [];
  for (let screen = 0; screen < 3; screen++) {
    SoundManager.playMusic("tune_mp3");
    // Lets the rejection reach `onEnd`, which clears the channel; otherwise the second screen
    // would take the tune for playing.
    await new Promise((go) => setTimeout(go));
    // Five rounds of a 2-second tune: it loops without end, so the third screen asks for nothing.
    clock.advance(10_000);
    asked.push(load.mock.calls.length);
  }
  expect(asked).toEqual([1, 2, 2]);
  expect(takeMissing()).toHaveLength(1);
});
