import { mergeConfig } from "vite";
import config from "../../vite.config.ts";

/** The app for whoever tests or measures it: `.env` files hold a release's settings. */
export default mergeConfig(config, { envDir: false });
