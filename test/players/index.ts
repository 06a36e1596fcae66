import type { Player } from "./team";

/**
 * Merges the default tables of all player modules into one.
 */
export const players: Record<string, Player<unknown>> = Object.assign(
  {},
  ...Object.values(import.meta.glob("./*.players.ts", { eager: true, import: "default" })),
);
