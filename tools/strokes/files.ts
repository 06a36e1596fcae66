import { readFileSync } from "node:fs";
import { characters } from "#course/tables/characterRows";
import type { Hanzi } from "#hanzi/StrokeView";

export const fileOf = (zi: string) => `resource/assets/strokes/${zi}.json`;
export const entryOf = (zi: string): Hanzi => JSON.parse(readFileSync(fileOf(zi), "utf8"));

/** The characters on the command line; without any, those of the course. */
export function asked(): string[] {
  const named = [...process.argv.slice(2).join("")];
  return named.length > 0 ? named : characters.map(({ zi }) => zi);
}
