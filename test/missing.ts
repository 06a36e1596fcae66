import { afterAll, afterEach, expect } from "vitest";
import { missing } from "#platform/resources/missing";

// Every browser test fails when a picture, a figure, a motion, a clip or a sound that doesn't exist is asked for.

const told = new Set<string>();
missing.tell = (text) => told.add(text);

/** What was found missing so far; a test that means to ask for such a thing takes it away. */
export function takeMissing(): string[] {
  const all = [...told];
  told.clear();
  return all;
}

for (const after of [afterEach, afterAll]) after(() => expect(takeMissing().join(" ")).toBe(""));
