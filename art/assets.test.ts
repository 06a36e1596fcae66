/*
 * Holds what the courses and the code ask for against what the bundles contain, and what the
 * modules load against the groups there are. A missing key or recording is listed by name when a
 * test fails. The checks on voices and on size read the disk by relative paths, so they need the
 * recordings, the resource config and the packed files in place under the working directory.
 */
import { existsSync, readFileSync, statSync } from "node:fs";
import { expect, test, vi } from "vitest";
import { modules } from "#core/modules";
import type { ResourceConfig } from "#platform/resources/bundle";
import { askedBy, askedByCode, type Keys } from "#tools/assets/asked";
import { bundles, groups } from "#tools/assets/contents";
import { topics } from "./pictures/topics";
import { fileOf } from "./voices/files";

// Vitest moves this above the imports, so whatever they pull in gets an empty res and the real
// module is not loaded.
vi.mock("#platform/resources/Resources", () => ({ res: {} }));

const asked: [string, Keys][] = [
  ...(["zm", "py", "sx", "sz", "en", "nl"] as const).map((code): [string, Keys] => [code, askedBy(code)]),
  ["the code", askedByCode()],
];

const keysOf = (part: "pictures" | "figures" | "clips") =>
  Object.values(bundles).flatMap((bundle) => Object.keys(bundle[part] ?? {}));

test.each(asked)("what %s asks for is there", (_, keys) => {
  const missing = (["pictures", "figures", "clips"] as const).flatMap((part) => {
    const there = new Set(keysOf(part));
    // The English pages name only the ending of a picture that each topic has of its own.
    const isThere = (key: string) =>
      there.has(key) || Object.keys(topics).every((topic) => there.has(topic + key));
    return [...keys[part]].filter((key) => !isThere(key)).map((key) => `${part}: ${key}`);
  });
  expect(missing).toEqual([]);
});

test.each(asked)("what %s has spoken is there", (course, { voices }) => {
  const recorded = (name: string) => existsSync(`resource/assets/allSound/${fileOf(name)}.mp3`);
  // A key a_mp3 becomes a, and for zm either a or zm_a will do.
  const names = [...voices].map((key) => key.replace(/_mp3$/, ""));
  expect(names.filter((name) => !recorded(name) && !recorded(`${course}_${name}`))).toEqual([]);
});

test("a key lies in one bundle, so that no picture hides another", () => {
  for (const part of ["pictures", "figures", "clips"] as const) {
    const keys = keysOf(part);
    // indexOf finds the first place, so a key that lies in two bundles is reported from its second
    // place on.
    expect(keys.filter((key, i) => keys.indexOf(key) !== i)).toEqual([]);
  }
});

test("every picture of a figure or a clip is there", () => {
  const there = new Set(keysOf("pictures"));
  const shown = Object.values(bundles).flatMap(({ figures = {}, clips = {} }) => [
    ...Object.values(figures).flatMap(({ slots }) => slots.map(({ picture }) => picture)),
    ...Object.values(clips).flatMap(({ frames }) => frames),
  ]);
  expect(shown.filter((key) => key && !there.has(key))).toEqual([]);
});

test("every group that a module loads is there", () => {
  expect(Object.values(modules).flatMap((all) => all.filter((group) => !groups[group]))).toEqual([]);
});

// Brain training takes the groups of two other courses along, so it has no limit of its own.
test.each([
  ["loading", 300],
  ...["zimu", "pinyin", "math", "english", "shizi"].map((name): [string, number] => [name, 1536]),
])("%s stays small enough for a phone", (name, most) => {
  const config: ResourceConfig = JSON.parse(readFileSync("resource/default.res.json", "utf8"));
  // A name without a module stands for the group of that name. The set counts a file once even
  // when several groups share it.
  const files = new Set((modules[name] ?? [name]).flatMap((group) => config.groups[group]!.files));
  const bytes = [...files].reduce((sum, file) => sum + statSync(`resource/assets/pack/${file}`).size, 0);
  // An empty list of files would pass the limit, so there has to be something to weigh.
  expect(bytes).toBeGreaterThan(0);
  expect(bytes / 1024).toBeLessThan(most);
});
