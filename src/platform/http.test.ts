import { afterEach, expect, test, vi } from "vitest";
import { get } from "./http";

afterEach(() => vi.unstubAllGlobals());

test.each([
  ["answers", async () => new Response("1"), ["1"]],
  ["fails", async () => new Response("no", { status: 500 }), ["failed"]],
  ["is dead", () => Promise.reject(new TypeError("Failed to fetch")), ["failed"]],
])("it is told that the server %s, and no token is logged", async (_, answer, replies) => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  vi.stubGlobal("fetch", answer);
  const heard: string[] = [];
  await get(
    "https://server/api/login.php?token=secret",
    (text) => heard.push(text),
    () => heard.push("failed"),
  );
  expect(heard).toEqual(replies);
  expect(JSON.stringify(warn.mock.calls)).not.toContain("secret");
});
