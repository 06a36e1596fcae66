import { execFileSync } from "node:child_process";
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { parseArgs } from "node:util";
import { fileOf } from "#art/voices/files";
import { join, level, silence, write } from "./audio";
import { speakEnglish } from "./english";
import { phrase } from "./mandarin/phrase";
import { endsPhrase, type Part, parts, sounding } from "./speech";
import { voiceTexts } from "./texts";

// Speaks every voice that isn't recorded yet, or whose words have changed; or those named, again; or, with
// --since=COMMIT, all that were new or changed after it.

const { positionals: named, values } = parseArgs({
  allowPositionals: true,
  options: { since: { type: "string" } },
});

const folder = "resource/assets/allSound";
const list = "art/voices/recorded.json";

const recorded: Record<string, string> = existsSync(list) ? JSON.parse(readFileSync(list, "utf8")) : {};

const known: Record<string, string> = values.since
  ? JSON.parse(execFileSync("git", ["show", `${values.since}:${list}`], { encoding: "utf8" }))
  : recorded;

function remember(): void {
  const sorted = Object.fromEntries(Object.entries(recorded).sort(([a], [b]) => (a < b ? -1 : 1)));
  writeFileSync(`${list}.part`, `${JSON.stringify(sorted, null, 2)}\n`);
  renameSync(`${list}.part`, list);
}

const voices = [...(await voiceTexts())].map(([name, text]) => ({
  name,
  speech: parts(text),
  file: `${folder}/${fileOf(name)}.mp3`,
}));
const wanted = voices.filter(({ name, speech, file }) =>
  named.length > 0 ? named.includes(name) : known[name] !== sounding(speech) || !existsSync(file),
);

// What nobody says any more goes.
const kept = new Set(voices.flatMap(({ name, file }) => [name, file]));
for (const name of Object.keys(recorded).filter((name) => !kept.has(name))) {
  const file = `${folder}/${fileOf(name)}.mp3`;
  if (!kept.has(file)) rmSync(file, { force: true });
  delete recorded[name];
}

const english = speakEnglish([
  ...new Set(
    wanted.flatMap(({ speech }) => speech.flatMap((part) => ("english" in part ? part.english : []))),
  ),
]);

/** A word alone is said more slowly than a sentence, a syllable alone most slowly. */
const pace = (syllables: number) => (syllables === 1 ? 1.5 : syllables <= 4 ? 1.2 : 1);

/** Seconds between two languages: at a sign, and within a phrase. */
const BREATH = 0.3;
const LINK = 0.08;

function speak(speech: Part[]): Float32Array {
  const syllables = speech.reduce(
    (sum, part) => sum + ("english" in part ? part.english.split(" ") : part.chinese).length,
    0,
  );
  const said = speech.flatMap((part, i) => {
    const last = i === speech.length - 1;
    const open = !last && !endsPhrase(part);
    const samples =
      "english" in part ? english.get(part.english)! : phrase(part.chinese, pace(syllables), open);
    return [level(samples), silence(last ? 0 : open ? LINK : BREATH)];
  });
  return level(join(said));
}

mkdirSync(folder, { recursive: true });
const writing = new Set<Promise<void>>();
for (const [i, { name, speech, file }] of wanted.entries()) {
  const written = write(speak(speech), file).then(() => {
    recorded[name] = sounding(speech);
    writing.delete(written);
  });
  writing.add(written);
  if (writing.size > 3) await Promise.race(writing);
  if (i % 100 === 99) remember();
}
await Promise.all(writing);
remember();
console.log(`voices: ${wanted.length} spoken`);
