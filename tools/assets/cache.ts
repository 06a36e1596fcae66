import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { deserialize, serialize } from "node:v8";

export function hash(...parts: (string | Buffer)[]): string {
  const sum = createHash("sha1");
  for (const part of parts) sum.update(part);
  return sum.digest("hex");
}

const hashOf = (...files: string[]) => hash(...files.map((file) => readFileSync(file)));

/** Every picture is drawn anew when one of these changes. */
const pens = hashOf(
  ...["fonts", "icons", "render"].map((name) => `tools/assets/${name}.ts`),
  ...["sharp", "@iconify-json/fluent-emoji"].map((name) => `node_modules/${name}/package.json`),
);

/** A bundle is made anew when this changes, whatever is in it. */
export const means = hash(pens, hashOf("tools/assets/bundle.ts", "tools/assets/pack.ts"));

/** Whole or not at all, whoever reads it meanwhile. */
export function write(path: string, data: string | Buffer): void {
  mkdirSync(dirname(path), { recursive: true });
  const part = `${path}.${process.pid}.part`;
  writeFileSync(part, data);
  renameSync(part, path);
}

/** What was once made from these isn't made again, so that one new picture costs one drawing. */
export async function cached<T>(from: (string | Buffer)[], make: () => Promise<T>): Promise<T> {
  const path = `.cache/made/${hash(pens, ...from)}`;
  if (existsSync(path)) return deserialize(readFileSync(path));
  const made = await make();
  write(path, serialize(made));
  return made;
}
