import { mergeConfig, type Plugin } from "vite";
import config from "../visit/app.config.ts";

const startScenes: Plugin = {
  name: "start-scenes",
  transformIndexHtml: {
    order: "pre",
    handler: (page) => page.replace("/src/app/index.ts", "/tools/bench/scenes.ts"),
  },
};

/** The code as a phone gets it, on a page that opens any screen. */
export default mergeConfig(config, { plugins: [startScenes] });
