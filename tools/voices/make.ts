/*
 * Compares the texts of all voices with a stored list of what each was last recorded as saying,
 * and has the differing ones spoken. Entries and files that no voice uses go first. Workers, each
 * with a child process of its own, then take voices from one shared queue and note each success in
 * the shared record, which is saved along the way and at the end.
 */
import { execFileSync, fork } from "node:child_process";
import { once } from "node:events";
import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { availableParallelism } from "node:os";
import { parseArgs } from "node:util";
import { fileOf } from "#art/voices/files";
import { prepareModel } from "./model/stages";
import { checkNeeds } from "./needs";
import type { Order } from "./speaker";
import { parts, sounding } from "./speech";
import { voiceTexts } from "./texts";

// Speaks every voice that isn't recorded yet, or whose words have changed; or those with the given names or sounds,
// again; or, with --since=COMMIT, all that were new or changed after it.

const { positionals: named, values } = parseArgs({
  allowPositionals: true,
  options: { since: { type: "string" }, model: { type: "string" } },
});

const folder = "resource/assets/allSound";
const list = "art/voices/recorded.json";

const recorded: Record<string, string> = existsSync(list) ? JSON.parse(readFileSync(list, "utf8")) : {};

/**
 * Only the comparison uses the older list; what is updated and saved is still the present one.
 */
const known: Record<string, string> = values.since
  ? JSON.parse(execFileSync("git", ["show", `${values.since}:${list}`], { encoding: "utf8" }))
  : recorded;

function remember(): void {
  const sorted = Object.fromEntries(Object.entries(recorded).sort(([a], [b]) => (a < b ? -1 : 1)));
  // Renaming a finished file means that a run stopped while writing leaves the former list whole.
  writeFileSync(`${list}.part`, `${JSON.stringify(sorted, null, 2)}\n`);
  renameSync(`${list}.part`, list);
}

const voices = [...(await voiceTexts())].map(([name, text]) => ({
  name,
  said: sounding(parts(text)),
  file: `${folder}/${fileOf(name)}.mp3`,
}));
const wanted = voices.filter(({ name, said, file }) =>
  named.length > 0 ? named.includes(name) || named.includes(said) : known[name] !== said || !existsSync(file),
);

// What nobody says any more goes.
const kept = new Set(voices.flatMap(({ name, file }) => [name, file]));
for (const name of Object.keys(recorded).filter((name) => !kept.has(name))) {
  const file = `${folder}/${fileOf(name)}.mp3`;
  // Names may share a file, so it stays while another voice needs it, though the old name's entry
  // goes.
  if (!kept.has(file)) rmSync(file, { force: true });
  delete recorded[name];
}

const left = [...wanted];
let spoken = 0;

/** Keeps one core speaking until nothing is left. */
async function work(): Promise<void> {
  const speaker = fork(new URL("speaker.ts", import.meta.url));
  // Without this, a speaker that dies before answering would leave its worker waiting forever. The
  // array has the shape of a message's arguments, so its text is read as a fault.
  const gone = once(speaker, "exit").then(() => ["the speaker's process has ended"]);
  try {
    // Nothing is awaited between looking and taking, so no two workers get the same voice.
    for (let voice = left.shift(); voice; voice = left.shift()) {
      speaker.send(voice satisfies Order);
      const [fault] = await Promise.race([once(speaker, "message"), gone]);
      if (fault) throw new Error(`${voice.name}: ${fault}`);
      recorded[voice.name] = voice.said;
      if (++spoken % 20 === 0) remember();
      if (spoken % 200 === 0) console.log(`voices: ${spoken} of ${wanted.length}`);
    }
  } finally {
    speaker.kill();
  }
}

try {
  const unknown = named.filter((one) => !wanted.some(({ name, said }) => one === name || one === said));
  if (unknown.length > 0) throw new Error(`There is no voice named ${unknown.join(", ")}.`);
  if (wanted.length > 0) {
    checkNeeds();
    await prepareModel(values.model);
  }
  mkdirSync(folder, { recursive: true });
  // With 3 voices wanted on 8 cores, 3 workers start.
  await Promise.all(Array.from({ length: Math.min(availableParallelism(), wanted.length) }, work));
} catch (error) {
  // The other workers are still running: each ends its present voice, finds the queue empty and
  // stops.
  left.length = 0;
  console.error(`${(error as Error).message}\nSee art/voices/README.md.`);
  process.exitCode = 1;
}
remember();
console.log(`voices: ${spoken} spoken`);
