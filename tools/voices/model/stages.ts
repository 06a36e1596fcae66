import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { type Graph, runtime } from "./runtime";

const MODEL = "onnx-community/Kokoro-82M-v1.0-ONNX";
const FOLDER = ".cache/voices";

const PITCH = "/encoder/F0_proj/Conv_output_0";
const ENERGY = "/encoder/N_proj/Conv_output_0";
const SOUNDS = "/decoder/decoder/decode.3/Div_4_output_0";

/** The model is cut into four, by the values that go in and come out, so that pitch and pace can be set between. */
const stages = {
  read: [
    ["input_ids", "style"],
    [
      "/encoder/predictor/ReduceSum_output_0",
      "/encoder/Transpose_output_0",
      "/encoder/text_encoder/Transpose_2_output_0",
    ],
  ],
  intone: [
    ["/encoder/MatMul_output_0", "style"],
    [PITCH, ENERGY],
  ],
  shape: [["/encoder/MatMul_1_output_0", PITCH, ENERGY, "style"], [SOUNDS]],
  sound: [[SOUNDS, PITCH, "style"], ["waveform"]],
} satisfies Record<string, [inputs: string[], outputs: string[]]>;

export type Stage = keyof typeof stages;

export const fileOfStage = (stage: string) => `${FOLDER}/${stage}.onnx`;
export const TOKENS = `${FOLDER}/tokenizer.json`;

/** The part of a graph that makes some of its values from others. */
function cut(graph: Graph, inputs: string[], outputs: string[]): Graph {
  const needed = new Set(outputs);
  const node = graph.node.toReversed().filter(({ input, output }) => {
    const serves = output.some((name) => name && needed.has(name) && !inputs.includes(name));
    if (serves) for (const name of input) needed.add(name);
    return serves;
  });
  const declared = (name: string) =>
    graph.input.find((value) => value.name === name) ?? { name, type: { tensorType: { elemType: 1 } } };
  return {
    node: node.reverse(),
    initializer: graph.initializer.filter(({ name }) => needed.has(name)),
    input: inputs.map(declared),
    output: outputs.map(declared),
  };
}

async function take(file: string, folder?: string): Promise<Uint8Array> {
  const source = folder ? join(folder, file) : `https://huggingface.co/${MODEL}/resolve/main/${file}`;
  try {
    if (folder) return readFileSync(source);
    const reply = await fetch(source);
    if (!reply.ok) throw new Error(`status ${reply.status}`);
    return new Uint8Array(await reply.arrayBuffer());
  } catch (error) {
    throw new Error(
      `${source} can't be had (${(error as Error).message}). --model=FOLDER names a copy of ${MODEL}.`,
    );
  }
}

/** Takes the model from huggingface.co, once, or from a folder that is laid out alike, and cuts it. */
export async function prepareModel(folder?: string): Promise<void> {
  if (!folder && existsSync(TOKENS)) return;
  const tokens = await take("tokenizer.json", folder);
  const { ModelProto } = runtime("onnx-proto").onnx;
  const model = ModelProto.decode(await take("onnx/model.onnx", folder));
  mkdirSync(FOLDER, { recursive: true });
  // Written last: it says that all is there.
  rmSync(TOKENS, { force: true });
  for (const [stage, [inputs, outputs]] of Object.entries(stages)) {
    const graph = cut(model.graph, inputs, outputs);
    writeFileSync(fileOfStage(stage), ModelProto.encode({ ...model, graph }).finish());
  }
  writeFileSync(`${TOKENS}.part`, tokens);
  renameSync(`${TOKENS}.part`, TOKENS);
}
