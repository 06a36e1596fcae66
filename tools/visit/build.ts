import { execFileSync } from "node:child_process";
import { basename } from "node:path";

/**
 * Builds as `npm run build` does, which a test's own process can't, and names the folder. `dist/` and the environment's
 * settings are the release's alone.
 */
function build(config: string, settings: Record<string, string> = {}): string {
  const folder = `.cache/${basename(config, ".config.ts")}`;
  const others = Object.entries(process.env).filter(([name]) => !name.startsWith("VITE_"));
  execFileSync(
    process.execPath,
    ["node_modules/vite/bin/vite.js", "build", "--logLevel=warn", `--config=${config}`, `--outDir=${folder}`],
    { env: { ...Object.fromEntries(others), NODE_ENV: "production", ...settings }, stdio: "inherit" },
  );
  return folder;
}

/** The app as a release without settings is. */
export const buildApp = () => build("tools/visit/app.config.ts");

/** The build that stands for all front doors. */
export const buildDoors = (settings?: Record<string, string>) =>
  build("tools/visit/doors.config.ts", settings);

export const buildScenes = () => build("tools/bench/scenes.config.ts");
