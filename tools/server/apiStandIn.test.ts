/*
 * Tests the API on two levels: first by calling answer with a state of its own for each test, then
 * over HTTP through a Vite server that runs the plugin. The server reads its check numbers from an
 * .env file in a temporary folder, which must be written before the server is created.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { createServer, type ViteDevServer } from "vite";
import { afterAll, beforeAll, expect, test } from "vitest";
import { answer, apiStandIn } from "./apiStandIn";
import { ServerState } from "./state";

test("progress is kept by user and course, with every report", () => {
  const state = new ServerState();
  // Neither user is registered, but their reports are taken: ids from nextUserId on, here 1, don't
  // count as deleted.
  for (const query of [
    "type=3&userId=7&token=t&lessons=sx_2_1",
    "type=3&userId=7&token=t&lessons=sx_2_2",
    "type=4&userId=7&token=t&lessons=sz_%E5%A4%A9_learn",
    "type=1&userId=8&token=t&lessons=305&random=0.5",
  ]) {
    expect(answer(state, `/updateLessonInfo.php?${query}`)).toBe("1");
  }
  expect(Object.fromEntries(state.progress.get("7")!)).toEqual({ 3: "sx_2_1,sx_2_2", 4: "sz_天_learn" });
  expect(Object.fromEntries(state.progress.get("8")!)).toEqual({ 1: "305" });
});

test("an incomplete report is refused and kept nowhere", () => {
  const state = new ServerState();
  expect(answer(state, "/updateLessonInfo.php")).toBe("-1");
  expect(state.progress.size).toBe(0);
});

test("a challenge is ranked by the score within its check value", () => {
  const state = new ServerState();
  const ask = (address: string) => answer(state, `/${address}`)!;
  expect(ask(`challengeRes.php?&userId=7&token=t&st=200&s=${200 * 95}`)).toBe("1");
  // 19001 / 200 is 95.005, and a score that isn't whole is refused.
  expect(ask("challengeRes.php?&userId=8&token=t&st=200&s=19001")).toBe("-1");
  const { today } = JSON.parse(ask("challenge.php?userId=7&token=t&random=0.5"));
  // User 7 ties with 1002 at 95 points but took 200 against 232, so 7 comes first.
  expect(today.slice(0, 3).map(({ userId }: { userId: string }) => userId)).toEqual(["1001", "7", "1002"]);
});

let server: ViteDevServer;
const settings = mkdtempSync(join(tmpdir(), "settings-"));
beforeAll(async () => {
  writeFileSync(join(settings, ".env"), "VITE_CHECK_FACTOR=3\nVITE_CHECK_OFFSET=7\n");
  // Port 0 lets the system pick a free one, so the address is known only after listening. Without
  // a config file, the plugin given here is the only one added.
  server = await createServer({
    root: import.meta.dirname,
    configFile: false,
    envDir: settings,
    logLevel: "silent",
    server: { port: 0, ws: false },
    plugins: [apiStandIn()],
  });
  await server.listen();
});
afterAll(async () => {
  await server.close();
  rmSync(settings, { recursive: true });
});

test.each([
  ["updateLessonInfo.php?type=3&userId=7&token=t&lessons=sx_2_1", 200, "1"],
  [`challengeRes.php?userId=7&token=t&st=200&s=${(95 * 3 + 7) * 200}`, 200, "1"],
  ["nothing.php", 404, ""],
  ["toString", 404, ""],
])("the development server answers api/%s with %i", async (address, status, text) => {
  const reply = await fetch(`${server.resolvedUrls!.local[0]}api/${address}`);
  expect([reply.status, await reply.text()]).toEqual([status, text]);
});
