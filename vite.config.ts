import { cp } from "node:fs/promises";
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

export default defineConfig({
  base: "./",
  build: {
    target: "es2022",
    chunkSizeWarningLimit: 2000,
    // The host opens the stroke pages by themselves.
    rollupOptions: {
      input: ["index.html", ...["bihua", "index", "write"].map((page) => `game/hanzi/${page}.html`)],
    },
  },
  plugins: [copyResources(), apiStandIn()],
});
