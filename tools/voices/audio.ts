import { execFile, execFileSync } from "node:child_process";
import { rename } from "node:fs/promises";
import { extname } from "node:path";
import { promisify } from "node:util";

/** Samples a second: the model's, and the files'. */
export const RATE = 24000;

/** Level of every voice and the highest peak, of 1. Peaks grow a little in the MP3. */
const LOUDNESS = 0.12;
const PEAK = 0.75;

/** What turns a file that sox can't read into a WAV. */
const readers: Record<string, (file: string) => [command: string, args: string[]]> = {
  ".mp3": (file) => ["lame", ["--quiet", "--decode", file, "-"]],
  ".g722": (file) => ["ffmpeg", ["-v", "error", "-i", file, "-f", "wav", "-"]],
};

const maxBuffer = 1 << 28;
const plain = `-t f32 -c 1 -r ${RATE} -`.split(" ");

function sox(source: string[], input: Uint8Array | undefined, effects: string[]): Float32Array {
  const raw = execFileSync("sox", ["-V1", ...source, ...plain, ...effects], { input, maxBuffer });
  return new Float32Array(raw.buffer.slice(raw.byteOffset, raw.byteOffset + raw.byteLength));
}

/** The samples of a file, after some effects of sox. */
export function decode(file: string, effects: string[] = []): Float32Array {
  const reader = readers[extname(file)];
  const input = reader && execFileSync(...reader(file), { maxBuffer });
  return sox(input ? ["-t", "wav", "-"] : [file], input, effects);
}

/** Speech so many times as fast, at its own pitch. */
export const hurried = ({ buffer, byteOffset, byteLength }: Float32Array, times: number): Float32Array =>
  sox(plain, new Uint8Array(buffer, byteOffset, byteLength), ["tempo", "-s", String(times)]);

export const silence = (seconds: number) => new Float32Array(Math.round(seconds * RATE));

/** One after another. */
export function join(parts: Float32Array[]): Float32Array {
  const out = new Float32Array(parts.reduce((sum, part) => sum + part.length, 0));
  let at = 0;
  for (const part of parts) {
    out.set(part, at);
    at += part.length;
  }
  return out;
}

/** Samples in which a level is measured. */
export const BLOCK = RATE / 50;

export function levels(samples: Float32Array): number[] {
  return Array.from({ length: Math.ceil(samples.length / BLOCK) }, (_, i) => {
    const block = samples.subarray(i * BLOCK, (i + 1) * BLOCK);
    return Math.sqrt(block.reduce((sum, value) => sum + value * value, 0) / BLOCK);
  });
}

/** Loudness of what is heard: the mean level without pauses and faint ends. */
export function loudness(samples: Float32Array): number {
  const all = levels(samples);
  const heard = all.filter((level) => level > Math.max(...all) / 6);
  return Math.sqrt(heard.reduce((sum, level) => sum + level * level, 0) / heard.length);
}

/** Cuts the silence at both ends and brings a voice to the common loudness. */
export function level(samples: Float32Array): Float32Array {
  const all = levels(samples);
  const floor = Math.max(...all) / 150;
  const from = Math.max(0, all.findIndex((value) => value > floor) - 1) * BLOCK;
  const to = (all.findLastIndex((value) => value > floor) + 2) * BLOCK;
  const gain = LOUDNESS / loudness(samples);
  const out = samples.slice(from, to).map((value) => {
    const loud = Math.abs(value * gain);
    // Above half of the room a peak is bent, not cut.
    const bent = loud < PEAK / 2 ? loud : PEAK / 2 + (PEAK / 2) * Math.tanh((loud - PEAK / 2) / (PEAK / 2));
    return Math.sign(value) * bent;
  });
  // A slower rise would swallow the burst of a b or a d.
  const [rise, fall] = [BLOCK / 20, BLOCK / 2];
  for (let i = 0; i < out.length; i++) out[i]! *= Math.min(1, i / rise, (out.length - 1 - i) / fall);
  return out;
}

let written = 0;

/** Writes an MP3; the file is whole or isn't there. */
export async function write(samples: Float32Array, file: string): Promise<void> {
  const temporary = `${file}.${written++}.part`;
  const format = `-r -s ${RATE / 1000} --signed --little-endian --bitwidth 16 -m m`;
  const run = promisify(execFile)("lame", [
    ..."--quiet --resample 24 -b 40".split(" "),
    ...format.split(" "),
    "-",
    temporary,
  ]);
  run.child.stdin!.end(Buffer.from(Int16Array.from(samples, (value) => value * 32767).buffer));
  await run;
  await rename(temporary, file);
}
