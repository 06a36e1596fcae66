/*
 * Names the folders that speaking reads from and checks that its programs and files are present.
 * `checkNeeds` runs each test in `needs` and throws one error that lists the command for every
 * failed one.
 */
import { spawnSync } from "node:child_process";
import { existsSync } from "node:fs";

export const RUNTIME = "tools/voices/runtime";
export const SYLLABLES = "/usr/share/gcin-voice/ogg";
export const LETTERS = "/usr/share/asterisk/sounds/en_US_f_Allison";

/**
 * `error` is set when the program can't be started; an exit code other than 0 still counts as
 * installed.
 */
const program = (name: string) => () => !spawnSync(name, ["--help"], { stdio: "ignore" }).error;

/** What speaking takes, by the command that installs it. */
const needs: Record<string, () => boolean> = {
  "apt-get install ffmpeg": program("ffmpeg"),
  "apt-get install lame": program("lame"),
  "apt-get install sox": program("sox"),
  "apt-get install gcin-voice": () => existsSync(SYLLABLES),
  "apt-get install asterisk-core-sounds-en-g722": () => existsSync(`${LETTERS}/letters/a.g722`),
  [`npm ci --prefix ${RUNTIME}`]: () => existsSync(`${RUNTIME}/node_modules/onnxruntime-node`),
};

export function checkNeeds(): void {
  const missing = Object.keys(needs).filter((command) => !needs[command]!());
  if (missing.length > 0) throw new Error(["To speak, this machine still needs:", ...missing].join("\n  "));
}
