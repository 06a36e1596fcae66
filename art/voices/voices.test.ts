/*
 * Compares the words that the voices have now with the record of what was last spoken, and looks
 * for clashes among the files. The current texts and the record are loaded once and shared by the
 * tests. Both sides are compared as sounds, syllables with a tone digit, so a changed reading
 * counts even where the characters stay the same.
 */
import { readdirSync, readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { gaps as classGaps } from "#course/questions/classPinyin";
import { gapQuestion, gaps } from "#course/questions/pinyin";
import { readOut } from "#games/maths/equations";
import { readBond } from "#games/shared/bonds";
import { parts, sounding } from "#tools/voices/speech";
import { voiceTexts } from "#tools/voices/texts";
import { fileOf } from "./files";
import { syllableTakes, takes } from "./takes";

const texts = await voiceTexts();
const recorded: Record<string, string> = JSON.parse(readFileSync("art/voices/recorded.json", "utf8"));

test("every voice has been recorded with the words that it has now (npx tsx tools/voices/make.ts)", () => {
  const changed = [...texts].filter(([name, text]) => recorded[name] !== sounding(parts(text)));
  expect(changed.map(([name]) => name)).toEqual([]);
});

test("no take is left over from a voice that has gone or is read otherwise now", () => {
  // Names and sounds go into one set, since a take may be keyed by either.
  const known = new Set(Object.entries(recorded).flat());
  expect(Object.keys({ ...takes, ...syllableTakes }).filter((key) => !known.has(key))).toEqual([]);
});

test("what is put together from numbers or characters has one speaker: the man, who says those", () => {
  const bond = { total: 15, left: 12, right: 3 };
  const pieces = [
    ...["12 + 3 = 15", "20 - ? = 9", "7 > 5", "3 < 40"].flatMap(readOut),
    ...[true, false].flatMap((splits) => readBond({ ...bond, splits })),
    ...["请按笔画顺序将_mp3", "字写出来_mp3", "字笔画顺序_mp3"],
  ].map((key) => key.replace("_mp3", ""));
  // A reading without a space is a single syllable and needs no joined take.
  expect(pieces.filter((name) => recorded[name]!.includes(" ") && !takes[name]?.joined)).toEqual([]);
});

test.each([
  ["李子", "li3 zi5"],
  ["titlePinyin", "pin1 yin1 le4 yuan2"],
  ["sz_水_desc", "di1 da1 di1"],
  ["game_xiaoxiaole", "pang2 bian1"],
  ["sz_视_desc", "kan4 yi2 huir4,"],
  ["sz_鸭_desc", "yao2 yao2 bai2 bai3"],
])("%s has %s, whatever the dictionary or a shorter word suggests", (name, sounds) => {
  expect(sounding(parts(texts.get(name)!))).toContain(sounds);
});

test("no two voices share a file on a disk that ignores capitals", () => {
  const wanted = [...texts.keys()].map((name) => `${fileOf(name)}.mp3`);
  // Exact doubles go before the capitals do. What is then still double differs in capitals alone.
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
    // For type 3 the answer's last digit counts from 0 and the tone from 1: an answer ending in 2
    // must be heard as tone 3.
    return type === 3 && Number(heard.at(-1)) !== Number(String(answer).at(-1)) + 1;
  });
  expect(misleading).toEqual([]);
});
