/*
 * Feeds the strip one server reply per case through a mocked fetch and compares the text and
 * visibility that result.
 */
import { beforeAll, expect, test, vi } from "vitest";
import { Scope } from "#platform/Scope";
import { openShell } from "#test/app";
import { NoticeStrip } from "./NoticeStrip";

beforeAll(() => openShell());

test.each([
  ["a text", "新课程上线啦", "新课程上线啦"],
  ["lines, one after another", "小朋友们好！\r\n新的课程\n已经上线。\n", "小朋友们好！ 新的课程 已经上线。"],
  ["the beginning of a long text", "好".repeat(600), `${"好".repeat(100)}…`],
  ["no page of HTML", "<!doctype html>\n<title>App</title>", ""],
  ["no refusal", "-1", ""],
  ["nothing for nothing", "\n", ""],
])("the strip shows %s", async (_, reply, shown) => {
  const answered = vi.spyOn(window, "fetch").mockResolvedValue(new Response(reply));
  const strip = new NoticeStrip();
  // The strip starts with a text that no case expects, so a blank label proves that the reply has
  // been handled.
  strip.msgLabel.text = "?";
  strip.show("pinyinApple", new Scope());
  await vi.waitFor(() => expect(strip.msgLabel.text).toBe(shown));
  expect(strip.visible).toBe(shown !== "");
  answered.mockRestore();
});
