import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { parts, sounding } from "#tools/voices/speech";
import { voiceTexts } from "#tools/voices/texts";
import { fileOf } from "./files";

const texts = await voiceTexts();
const recorded: Record<string, string> = JSON.parse(readFileSync("art/voices/recorded.json", "utf8"));

test("every voice has been recorded with the words that it has now (npx tsx tools/voices/make.ts)", () => {
  const changed = [...texts].filter(([name, text]) => recorded[name] !== sounding(parts(text)));
  expect(changed.map(([name]) => name)).toEqual([]);
});

test("no two voices share a file on a disk that ignores capitals", () => {
  const files = [...new Set([...texts.keys()].map(fileOf))].map((file) => file.toLowerCase());
  expect(files.filter((file, i) => files.indexOf(file) !== i)).toEqual([]);
});
