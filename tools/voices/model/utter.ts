import { readFileSync } from "node:fs";
import { RUNTIME } from "../needs";
import { runtime, type Session, type Tensor } from "./runtime";
import { fileOfStage, type Stage, TOKENS } from "./stages";

/** The model's frames in a second. It gives a phoneme's length in pairs of them. */
export const FRAMES = 80;

/** Frames by which a sound runs ahead of its phoneme. */
const LEAD = 5;

/** The energy below which the voice has died away. */
const FAINT = 5.5;

/** How the model would say something, frame by frame. `pitch` and `slow` may be changed before it sounds. */
export interface Delivery {
  /** Where each phoneme begins to be heard. */
  starts: number[];
  /** Where the voice ends. */
  end: number;
  /** Hz; next to nothing in silence. */
  pitch: Float32Array;
  /** How many frames each becomes. */
  slow: Float32Array;
}

const sessions = new Map<Stage, Session>();
let tokens: Record<string, number> | undefined;

const tensor = (data: Float32Array | BigInt64Array, ...dims: number[]) =>
  new (runtime("onnxruntime-node").Tensor)(data, [1, ...dims]);

async function run(stage: Stage, ...inputs: Tensor[]): Promise<Tensor[]> {
  // On one thread the sums come out the same every time; voices are spoken side by side instead.
  const options = { intraOpNumThreads: 1, logSeverityLevel: 3 };
  const session =
    sessions.get(stage) ??
    (await runtime("onnxruntime-node").InferenceSession.create(fileOfStage(stage), options));
  sessions.set(stage, session);
  const made = await session.run(Object.fromEntries(session.inputNames.map((name, i) => [name, inputs[i]!])));
  return session.outputNames.map((name) => made[name]!);
}

/** A voice has a row for each number of phonemes; a far one adds stray syllables. */
function styleOf(voice: string, phonemes: number): Tensor {
  const rows = new Uint8Array(readFileSync(`${RUNTIME}/node_modules/kokoro-js/voices/${voice}.bin`));
  return tensor(new Float32Array(rows.buffer).slice((phonemes - 1) * 256, phonemes * 256), 256);
}

/** The columns at the given places, which may lie between two. */
function columns({ data, dims }: Tensor, places: number[]): Tensor {
  const [, rows = 0, width = 0] = dims;
  const out = new Float32Array(rows * places.length);
  for (const [i, place] of places.entries()) {
    const left = Math.floor(place);
    const right = Math.min(left + 1, width - 1);
    for (let row = 0; row < rows; row++) {
      const [a, b] = [data[row * width + left]!, data[row * width + right]!];
      out[row * places.length + i] = a + (b - a) * (place - left);
    }
  }
  return tensor(out, rows, places.length);
}

/**
 * Speaks phonemes that end in a sign. The model's own lengths stay, for longer phonemes make it babble; the sounds
 * are slowed once they are shaped. `care` lengthens them a little all the same, which makes some words clearer.
 */
export async function utter(
  phonemes: string,
  voice: string,
  direct: (delivery: Delivery) => void,
  care = 1,
): Promise<Float32Array> {
  tokens ??= JSON.parse(readFileSync(TOKENS, "utf8")).model.vocab as Record<string, number>;
  const ids = [...`$${phonemes}$`].map((sign) => {
    if (tokens![sign] === undefined) throw new Error(`The model has no "${sign}", as in ${phonemes}`);
    return BigInt(tokens![sign]);
  });
  const style = styleOf(voice, phonemes.length);
  const [lengths, manner, letters] = await run("read", tensor(BigInt64Array.from(ids), ids.length), style);

  // The opening and the last phoneme are mostly silence.
  const last = phonemes.length - 1;
  const owners = [...lengths!.data].flatMap((length, i) =>
    Array<number>(Math.max(1, Math.round(length * (i > 0 && i < last ? care : 1)))).fill(i),
  );
  const [pitch, energy] = await run("intone", columns(manner!, owners), style);
  const starts = [...phonemes].map((_, i) => 2 * owners.indexOf(i + 1) - LEAD);
  const end = energy!.data.findLastIndex((value) => value > FAINT) + 1;
  const delivery = { starts, end, pitch: pitch!.data, slow: pitch!.data.map(() => 1) };
  direct(delivery);

  const [sounds] = await run("shape", columns(letters!, owners), pitch!, energy!, style);
  const places: number[] = [];
  for (let at = 0; at < delivery.slow.length; at += 1 / delivery.slow[Math.floor(at)]!) places.push(at);
  const [wave] = await run("sound", columns(sounds!, places), columns(pitch!, places), style);
  return wave!.data;
}
