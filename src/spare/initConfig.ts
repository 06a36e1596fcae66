import { Config } from "../platform/Config";

/** Replaces settings of the build while the app runs. */
export function initConfig(settings: Partial<typeof Config>): void {
  Object.assign(Config, settings);
  // Only their names: the challenge's check numbers are no business of a log.
  console.log(`Config: ${Object.keys(settings).join(", ")}`);
}
