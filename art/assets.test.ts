import { existsSync, readdirSync, statSync } from "node:fs";
import { expect, test, vi } from "vitest";
import { modules } from "#core/modules";
import { askedBy, askedByCode, type Keys } from "#tools/assets/asked";
import { bundles, groups } from "#tools/assets/contents";
import { fileOf } from "./voices/files";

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
    return [...keys[part]].filter((key) => !there.has(key)).map((key) => `${part}: ${key}`);
  });
  expect(missing).toEqual([]);
});

test.each(asked)("what %s has spoken is there", (course, { voices }) => {
  const recorded = (name: string) => existsSync(`resource/assets/allSound/${fileOf(name)}.mp3`);
  const names = [...voices].map((key) => key.replace(/_mp3$/, ""));
  expect(names.filter((name) => !recorded(name) && !recorded(`${course}_${name}`))).toEqual([]);
});

test("a key lies in one bundle, so that releasing a group takes nothing from another", () => {
  for (const part of ["pictures", "figures", "clips"] as const) {
    const keys = keysOf(part);
    expect(keys.filter((key, i) => keys.indexOf(key) !== i)).toEqual([]);
  }
});

test("every picture of a figure or a clip is loaded with it, or always there", () => {
  const always = new Set(["com", "loading"].flatMap((group) => groups[group]!));
  const lost = Object.entries(bundles).flatMap(([name, { figures = {}, clips = {} }]) => {
    const beside = new Set([name, ...always].flatMap((bundle) => Object.keys(bundles[bundle]!.pictures)));
    const shown = [
      ...Object.values(figures).flatMap(({ slots }) => slots.map(({ picture }) => picture)),
      ...Object.values(clips).flatMap(({ frames }) => frames),
    ];
    return shown.filter((key) => key && !beside.has(key)).map((key) => `${name}: ${key}`);
  });
  expect(lost).toEqual([]);
});

test("every group that a module loads is there, and every bundle is in one", () => {
  const loaded = new Set(["loading", ...Object.values(modules).flat()]);
  expect([...loaded].filter((group) => !groups[group]?.length)).toEqual([]);
  const held = new Set(Object.values(groups).flat());
  expect(Object.keys(bundles).filter((name) => !held.has(name))).toEqual([]);
});

// Brain training takes the groups of two other courses along, so it has no limit of its own.
test.each([
  ["loading", 300],
  ...["zimu", "pinyin", "math", "english", "shizi"].map((name): [string, number] => [name, 3072]),
])("%s stays small enough for a phone", (name, most) => {
  const pack = "resource/assets/pack";
  const held = new Set((modules[name] ?? [name]).flatMap((group) => groups[group]!));
  const files = readdirSync(pack).filter((file) => held.has(file.replace(/(-\d+)?\.(webp|json)$/, "")));
  expect(files.length).toBeGreaterThan(held.size);
  expect(files.reduce((sum, file) => sum + statSync(`${pack}/${file}`).size, 0) / 1024).toBeLessThan(most);
});
