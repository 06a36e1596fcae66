/*
 * Checks the lesson tables of all topics against the lesson numbers and the sound files on disk.
 */
import { existsSync } from "node:fs";
import { expect, test } from "vitest";
import { eDBCenter } from "../eDBCenter";
import { topics } from "../topics";
import { lessonsOf } from "./lessons";

test.each(topics)("every lesson of %s can be opened, and spelling alone ends the chapter", (topic) => {
  const lessons = lessonsOf(topic);
  expect(lessons.filter(({ id }) => !(id in eDBCenter.ins.lessonSubjects))).toEqual([]);
  // Lessons can share a number, so all that have the last one are compared.
  const last = lessons.filter(({ id }) => id === lessons.at(-1)!.id);
  expect(last.map(({ game }) => game)).toEqual(["gameSpell"]);
  // CategoryPage keeps each button under this name; a second of the same name would replace the
  // first.
  expect(new Set(lessons.map(({ button }) => button)).size).toBe(lessons.length);
});

test("every title and instruction that is spoken has its recording", () => {
  const voices = topics.flatMap(lessonsOf).flatMap(({ voices = [] }) => voices);
  const file = (key: string) => `resource/assets/allSound/${key.replace("_mp3", ".mp3")}`;
  expect(voices.filter((key) => !existsSync(file(key)))).toEqual([]);
});
