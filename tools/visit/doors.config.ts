import { mergeConfig } from "vite";
import config from "./app.config.ts";

/** One build stands for those of all front doors: the page says which it is to be. */
export default mergeConfig(config, {
  define: {
    "import.meta.env.VITE_COURSE": "door.course",
    "import.meta.env.VITE_VIREO": "door.vireo",
  },
});
