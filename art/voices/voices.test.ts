import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { gaps as classGaps } from "#course/questions/classPinyin";
import { gapQuestion, gaps } from "#course/questions/pinyin";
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
  const wanted = [...texts.keys()].map((name) => `${fileOf(name)}.mp3`);
  const files = [...new Set([...wanted, ...readdirSync("resource/assets/allSound")])].map((file) =>
    file.toLowerCase(),
  );
  expect(files.filter((file, i) => files.indexOf(file) !== i)).toEqual([]);
});

test("a tone that the child is asked for is the tone that it hears", () => {
  const misleading = [...Object.values(gaps).flat(), ...classGaps].filter((row) => {
    const { type, answer, questionSound } = gapQuestion(row);
    const place = row.split(" ").findIndex((syllable) => syllable.includes("["));
    const heard = recorded[questionSound!.replace("_mp3", "")]!.split(" ")[place]!;
    return type === 3 && Number(heard.at(-1)) !== Number(String(answer).at(-1)) + 1;
  });
  expect(misleading).toEqual([]);
});
