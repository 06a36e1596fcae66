import { expect, test, vi } from "vitest";
import { awaitCode } from "./code";

test("code that is lost makes the app start anew, but not into a page that isn't its own", async () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  vi.stubEnv("DEV", false);
  vi.spyOn(console, "error").mockReturnValue();
  const reload = vi.fn();
  vi.stubGlobal("location", { href: "index.html", reload });
  vi.stubGlobal("window", { stop() {} });
  let page = "<title>Welcome to our hotel</title>";
  vi.stubGlobal("fetch", async () => new Response(page));
  void awaitCode(Promise.reject(new TypeError("Failed to fetch")));
  await vi.advanceTimersByTimeAsync(20_000);
  expect(reload).not.toHaveBeenCalled();
  page = '<div id="stage"></div>';
  await vi.advanceTimersByTimeAsync(5000);
  expect(reload).toHaveBeenCalledOnce();
});
