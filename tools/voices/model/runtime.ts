/*
 * Loads the speech packages from the folder `RUNTIME` and gives them types. `Packages` ties each
 * package name to the few members used, so a call of `runtime` with that name returns them typed.
 */
import { createRequire } from "node:module";
import { resolve } from "node:path";
import { RUNTIME } from "../needs";

// These packages are installed only where somebody speaks, so what is used of them is declared here.

export interface Tensor {
  data: Float32Array;
  dims: number[];
}

export interface Session {
  inputNames: string[];
  outputNames: string[];
  run(inputs: Record<string, Tensor>): Promise<Record<string, Tensor>>;
}

export interface Graph {
  node: { input: string[]; output: string[] }[];
  initializer: { name: string }[];
  input: { name: string }[];
  output: { name: string }[];
}

interface Packages {
  "onnxruntime-node": {
    Tensor: new (data: Float32Array | BigInt64Array, dims: number[]) => Tensor;
    InferenceSession: { create(file: string, options: object): Promise<Session> };
  };
  "onnx-proto": {
    onnx: {
      ModelProto: {
        decode(bytes: Uint8Array): { graph: Graph };
        encode(model: { graph: Graph }): { finish(): Uint8Array };
      };
    };
  };
  phonemizer: { phonemize(text: string, language: string): Promise<string[]> };
}

/**
 * `createRequire` wants an absolute path, and `resolve` starts from the working directory, so this
 * must run from the project's root. Nothing is loaded until `runtime` is called; a missing package
 * throws there.
 */
export const runtime: <Name extends keyof Packages>(name: Name) => Packages[Name] = createRequire(
  resolve(RUNTIME, "package.json"),
);
