import { store } from "#platform/store";

/** Keeps the level that a game was just taken to, and the highest so far. */
export function recordLevel(game: string, level: number): void {
  store.set(`${game}PreGuan`, level);
  const highest = store.get(`${game}MaxGuan`);
  if (highest === null || level > Number(highest)) store.set(`${game}MaxGuan`, level);
}
