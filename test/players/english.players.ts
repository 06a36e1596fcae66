/*
 * Plays the pair and cutting pages, and lends both moves to other player tables.
 */
import { PairCellStatusType } from "#core/constants";
import type { eCutCell } from "#english/games/action/eCutCell";
import type { GameCutPage } from "#english/games/action/GameCutPage";
import type { PairPage } from "#english/games/boards/PairPage";
import { tap } from "../finger";
import { team } from "./team";

export function turnPair({ cards }: PairPage, right: boolean): void {
  const withStatus = (status: number) => [...cards].filter(([cell]) => cell.status === status);
  const word = withStatus(PairCellStatusType.SHOW)[0]?.[1].word;
  // With no card shown, the first one lying face down will do. With one shown, right play seeks
  // the same word and wrong play another.
  const next = withStatus(PairCellStatusType.BACK).find(
    ([, card]) => !word || (card.word === word) === right,
  );
  if (next) tap(next[1]);
}

export function cut({ air, currentString }: GameCutPage, right: boolean): void {
  const cell = (air.children as eCutCell[]).find(({ cutString }) => (cutString === currentString) === right);
  // A cell at 400 or lower on the screen is left for a later call.
  if (cell && cell.y < 400) tap(cell);
}

export default team({ GamePairPage: turnPair, GameCutPage: cut });
