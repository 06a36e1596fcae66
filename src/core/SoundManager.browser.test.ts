import { expect, test, vi } from "vitest";
import { clock } from "#platform/clock";
import { speaker } from "#platform/sound/sound";
import { takeMissing } from "#test/missing";
import { SoundManager } from "./SoundManager";

test("the next screen asks again for music that couldn't be had, but not for what plays", async () => {
  const load = vi.spyOn(speaker, "load").mockRejectedValueOnce(new Error("404"));
  load.mockResolvedValue({ duration: 2 });
  const asked = [];
  for (let screen = 0; screen < 3; screen++) {
    SoundManager.playMusic("tune_mp3");
    await new Promise((go) => setTimeout(go));
    clock.advance(10_000);
    asked.push(load.mock.calls.length);
  }
  expect(asked).toEqual([1, 2, 2]);
  expect(takeMissing()).toHaveLength(1);
});
