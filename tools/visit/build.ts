import { execFileSync } from "node:child_process";

/** Builds as `npm run build` does, which a test's own process, with its settings, can't. */
export function build(args: string[] = [], settings: Record<string, string> = {}): void {
  execFileSync(process.execPath, ["node_modules/vite/bin/vite.js", "build", "--logLevel=warn", ...args], {
    env: { ...process.env, NODE_ENV: "production", ...settings },
    stdio: "inherit",
  });
}

/** Makes the build that stands for all front doors, and names its folder. */
export function buildDoors(settings: Record<string, string> = {}): string {
  const folder = ".cache/doors";
  build(["--config=tools/visit/doors.config.ts", `--outDir=${folder}`], settings);
  return folder;
}
