import { cp } from "node:fs/promises";
import legacy from "@vitejs/plugin-legacy";
import { defineConfig, type Plugin } from "vite";
import { apiStandIn } from "./tools/server/apiStandIn.ts";

/** Pictures and recordings are fetched by key while the app runs, so a build takes them along as they are. */
function copyResources(): Plugin {
  return {
    name: "copy-resources",
    apply: "build",
    async writeBundle({ dir }) {
      for (const name of ["default.res.json", "assets"]) {
        await cp(`resource/${name}`, `${dir}/resource/${name}`, { recursive: true });
      }
    },
  };
}

/** Newer syntax is rewritten for these web views, and they are given the methods of `lib` in tsconfig.json that they lack. */
const oldPhones = () =>
  legacy({
    modernTargets: ["ios_saf >= 15.0", "chrome >= 90"],
    renderLegacyChunks: false,
    modernPolyfills: [
      ...["array.at", "string.at-alternative", "typed-array.at", "object.has-own"],
      ...["find-last", "find-last-index", "to-reversed", "to-sorted", "to-spliced", "with"].map(
        (name) => `array.${name}`,
      ),
    ].map((name) => `es.${name}`),
  });

export default defineConfig({
  base: "./",
  optimizeDeps: { include: ["pixi.js", "pixi.js/graphics", "pixi.js/text"] },
  build: {
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      checks: { pluginTimings: false },
      output: {
        // In one piece, the drawing library doesn't fetch its parts one after the other.
        codeSplitting: { groups: [{ name: "drawing", test: /node_modules.pixi/ }] },
      },
      // The host opens the stroke pages by themselves.
      input: ["index.html", ...["bihua", "index", "write"].map((page) => `game/hanzi/${page}.html`)],
    },
  },
  plugins: [oldPhones(), copyResources(), apiStandIn()],
});
