import { execFileSync } from "node:child_process";
import { existsSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { decode } from "./audio";

const recorded = "/usr/share/asterisk/sounds/en_US_f_Allison";
const numbers = ["zero", "one", "two", "three", "four", "five", "six", "seven", "eight", "nine", "ten"];

/** Letters and numbers are a speaker's recordings. */
function recording(text: string): string | undefined {
  const word = text.replace(/[,.!?]$/, "");
  const number = numbers.indexOf(word);
  const file = number < 0 ? `letters/${word.toLowerCase()}` : `digits/${number}`;
  return (number >= 0 || /^[a-z]$/i.test(word)) && existsSync(`${recorded}/${file}.g722`)
    ? `${recorded}/${file}.g722`
    : undefined;
}

/** Slower than its habit, with clear formants. */
const voice = `(voice_cmu_us_slt_arctic_hts)
(set! hts_engine_params (cons (car hts_engine_params) '(("-r" 0.87) ("-b" 0.3) ("-g" 0.0) ("-u" 0.5))))`;

/** Speaks many texts with one start of the synthesiser. */
export function speakEnglish(texts: string[]): Map<string, Float32Array> {
  const folder = mkdtempSync(join(tmpdir(), "voices-"));
  const spoken = new Map<string, Float32Array>();
  const rest: string[] = [];
  for (const text of texts) {
    const file = recording(text);
    if (file) spoken.set(text, decode(file));
    else rest.push(text);
  }
  const lines = rest.map(
    (text, i) => `(utt.save.wave (utt.synth (Utterance Text ${JSON.stringify(text)})) "${folder}/${i}.wav")`,
  );
  writeFileSync(`${folder}/all.scm`, [voice, ...lines].join("\n"));
  if (rest.length > 0)
    execFileSync("festival", ["-b", `${folder}/all.scm`], { stdio: ["ignore", "ignore", "inherit"] });
  for (const [i, text] of rest.entries()) spoken.set(text, decode(`${folder}/${i}.wav`));
  rmSync(folder, { recursive: true });
  return spoken;
}
