import { afterEach, expect, test, vi } from "vitest";
import { get } from "./http";

afterEach(() => vi.unstubAllGlobals());

test.each([
  ["answers", async () => new Response("1"), ["1"]],
  ["fails", async () => new Response("no", { status: 500 }), []],
  ["is dead", () => Promise.reject(new TypeError("Failed to fetch")), []],
])("a server that %s is no trouble, and no token is logged", async (_, answer, replies) => {
  const warn = vi.spyOn(console, "warn").mockReturnValue();
  vi.stubGlobal("fetch", answer);
  const heard: string[] = [];
  get("https://server/api/login.php?token=secret", (text) => heard.push(text));
  await new Promise((go) => setTimeout(go));
  expect(heard).toEqual(replies);
  expect(JSON.stringify(warn.mock.calls)).not.toContain("secret");
});
