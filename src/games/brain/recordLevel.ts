import { store } from "#platform/store";

/** Keeps the level that a game was just taken to, and the highest so far. */
export function recordLevel(game: string, level: number): void {
  store.set(`${game}PreGuan`, level);
  store.set(`${game}MaxGuan`, Math.max(level, Number(store.get(`${game}MaxGuan`)) || 0));
}
