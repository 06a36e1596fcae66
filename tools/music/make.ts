/**
 * Plays the scores of art/music/ and writes their recordings; with names, only those.
 * Needs fluidsynth, the sound font of fluid-soundfont-gm, and lame.
 */
import { execFileSync } from "node:child_process";
import { mkdtempSync, rmSync, statSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { effects } from "#art/music/effects";
import { songs } from "#art/music/songs";
import { tunes } from "#art/music/tunes";
import { arrangeLines, arrangeTune, type Part } from "./arrange";
import { midiFile } from "./midi";
import {
  delay,
  fade,
  loop,
  loudness,
  MUSIC_KBPS,
  mix,
  peak,
  SAMPLE_RATE,
  type Samples,
  setLoudness,
  trim,
} from "./sound";

const SOUND_FONT = "/usr/share/sounds/sf2/FluidR3_GM.sf2";
const TARGET = new URL("../../resource/assets/allSound/", import.meta.url).pathname;
const LOUDNESS = -20;
const EFFECT_KBPS = 64;

/**
 * Every part goes through the same part.mid in here, which works because each fluidsynth run ends
 * before the next part is written.
 */
const folder = mkdtempSync(join(tmpdir(), "music-"));
const wanted = process.argv.slice(2);
const isWanted = ([name]: [string, unknown]) => !wanted.length || wanted.includes(name);
for (const [name, effect] of Object.entries(effects).filter(isWanted)) {
  // Effects are played without reverb, tunes and songs with it.
  const played = mix(arrangeLines(effect.step, effect.lines).map((part) => play(part, false)));
  write(name, effect.seconds ? loop(played, effect.seconds) : trim(played), EFFECT_KBPS);
}
for (const [name, tune] of Object.entries(tunes).filter(isWanted)) {
  write(name, loop(mix(arrangeTune(tune).map((part) => play(part, true))), tune.seconds), MUSIC_KBPS);
}
for (const [name, { seconds, step, played }] of Object.entries(songs).filter(isWanted)) {
  const pieces = played.flatMap(({ at, lines }) => {
    // A piece is rendered once and then laid at each of its starts.
    const piece = mix(arrangeLines(step, lines).map((part) => play(part, true)));
    return at.map((start) => delay(piece, start));
  });
  // The cut comes before the fade, so that the fade works on the piece at its final length.
  write(name, fade(mix(pieces).slice(0, seconds * SAMPLE_RATE), 0.001, 1), MUSIC_KBPS);
}
// play needs the folder, so this has to follow all three loops.
rmSync(folder, { recursive: true });

/** One instrument at its loudness, both sides in one. */
function play({ instrument, notes, level }: Part, inRoom: boolean): Samples {
  const file = join(folder, "part.mid");
  writeFileSync(file, midiFile(instrument, notes));
  // R switches the reverb and C0 turns the chorus off; raw floats go to standard output.
  const settings = `-niq -C0 -R${Number(inRoom)} -r ${SAMPLE_RATE} -Traw -Ofloat -F-`.split(" ");
  // Uncompressed sound soon exceeds Node's default limit for output, which would make the call
  // throw.
  const played = execFileSync("fluidsynth", [...settings, SOUND_FONT, file], { maxBuffer: 2 ** 28 });
  // The copy gives the bytes a buffer of their own that starts at 0; a Node Buffer may be a view
  // into a larger one.
  const both = new Float32Array(Uint8Array.from(played).buffer);
  // Left and right samples alternate. Their sum may be louder than either, which doesn't matter as
  // the loudness is set next.
  const one = new Float32Array(both.length / 2).map((_, i) => both[2 * i]! + both[2 * i + 1]!);
  return setLoudness(one, LOUDNESS + level, Infinity);
}

function write(name: string, samples: Samples, kbps: number) {
  // Parts were levelled one by one, and mixing them changes the total, so the whole is set again.
  const sound = setLoudness(samples, LOUDNESS);
  const file = join(TARGET, `${name}.mp3`);
  encode(sound, file, kbps);
  const facts = [
    `${(sound.length / SAMPLE_RATE).toFixed(2)} s`,
    `${loudness(sound).toFixed(1)} LUFS`,
    `peak ${(20 * Math.log10(peak(sound))).toFixed(1)} dB`,
    `${(statSync(file).size / 1024).toFixed(1)} KB`,
  ];
  console.log(name.padEnd(30), ...facts.map((fact) => fact.padStart(14)));
}

function encode(samples: Samples, file: string, kbps: number) {
  // Full scale 1 becomes 32767. Int16Array wraps what is larger instead of clipping it, so samples
  // must stay within -1 and 1.
  const input = Buffer.from(Int16Array.from(samples, (sample) => Math.round(sample * 32767)).buffer);
  // Raw input has no header, so rate, width and the single channel are told here; lame wants the
  // rate in kHz.
  const format = `-r -s ${SAMPLE_RATE / 1000} --bitwidth 16 -mm --resample 32`.split(" ");
  execFileSync("lame", [...format, "-b", String(kbps), "-q0", "--quiet", "-", file], {
    input,
    stdio: ["pipe", "ignore", "ignore"],
  });
}
