/*
 * Checks that a throwing host function doesn't stop the app.
 */
import { expect, test, vi } from "vitest";
import { host } from "./host";

test("the app goes on when the host's function fails, and says so once", () => {
  const told = vi.spyOn(console, "warn").mockReturnValue();
  const sendToNative = vi.fn(() => {
    throw new Error("Java exception");
  });
  vi.stubGlobal("window", { sendToNative });
  // The second send must still reach the host, though its failure, having the same text, isn't
  // told again.
  for (let i = 0; i < 2; i++) host.send("record", 1, 1);
  expect(sendToNative.mock.calls).toEqual([["record|1|1"], ["record|1|1"]]);
  expect(told.mock.calls).toEqual([[expect.stringMatching(/"record".*Java exception/)]]);
});
