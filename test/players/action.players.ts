/*
 * Holds the moves for the action games, listed by page name. Each function reads the page as it
 * stands, makes one small move or none, and is meant to be called again and again, so holding a
 * button or steering stretches over several calls. With `right` false it makes the wrong move on
 * purpose, or none.
 */
import type { CannonPage } from "#english/games/action/CannonPage";
import type { GameCleanPage } from "#english/games/action/GameCleanPage";
import type { GameDrumFallPage } from "#english/games/action/GameDrumFallPage";
import type { GameFallPage } from "#english/games/action/GameFallPage";
import type { GameJumpPage } from "#english/games/action/GameJumpPage";
import type { GameJumpXuLiPage } from "#english/older/GameJumpXuLiPage";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { carry } from "../carry";
import { aimAt, finger, tap } from "../finger";
import { cut } from "./english.players";
import { team } from "./team";

/** The finger that holds a button while the other one aims. */
const THUMB = 2;

export function thumb(phase: "down" | "up", button: View): void {
  const { x, y } = button.middleIn(stage.root);
  finger(phase, x, y, THUMB);
}

/**
 * The first button suits a firm next cell and the second one a cell that isn't; a wrong hop swaps
 * them.
 */
export function hop({ cells, isStanding, jumpBtn1, jumpBtn2 }: GameJumpPage, right: boolean): void {
  if (isStanding) tap(cells[1]!.isFirm === right ? jumpBtn1 : jumpBtn2);
}

function hopByCharge({ cells, isStanding, bar, gobtn }: GameJumpXuLiPage, right: boolean): void {
  // The button stays down from call to call until the charge is reached, then is let go. A firm
  // next cell needs 3 and another 13, so a right hop to a firm one presses at 2 and releases at 3.
  if (isStanding) thumb(bar.charge < (cells[1]!.isFirm === right ? 3 : 13) ? "down" : "up", gobtn);
}

/** Aims, and holds the button until the charge is what the balloon at that place needs. */
const shoot = (charges: number[]) => (page: CannonPage, right: boolean) => {
  const { holl, backObj, bar, gobtn } = page;
  if (!holl || page.isFlying || page.ballCount === 0) return;
  // The balloon's place picks its charge: with 10, 16 and 20, a target at index 2 is shot at 20. A
  // wrong shot takes the first balloon that isn't the target.
  const place = backObj.findIndex((balloon) => (balloon === holl) === right);
  aimAt(backObj[place]!);
  thumb(bar.charge < charges[place]! ? "down" : "up", gobtn);
};

function beat({ board, drumList, onLine }: GameDrumFallPage, right: boolean): void {
  const drum = drumList.find(({ word }) => onLine.some((tile) => tile.word === word) === right);
  if (drum && board.visible) tap(drum);
}

function steer({ wave, target, moveObj, leftBtn, rightBtn }: GameFallPage, right: boolean): void {
  const tile = wave.find(({ word }) => (word === target) === right);
  // The distance to the middle of the moving object: a tile at 400 and an object at 200 that is
  // 100 wide give 150, so the right button is tapped. Within 30, or without a tile, nothing is.
  const way = tile ? tile.x - moveObj.x - moveObj.width / 2 : 0;
  if (Math.abs(way) > 30) tap(way < 0 ? leftBtn : rightBtn);
}

/** A board that is left without a swap is lost by rule, whoever plays it: another is dealt in its place. */
function swap(page: GameCleanPage, right: boolean): void {
  if (!right || page.isBusy) return;
  const pair = page.core.findSwap()?.map((cell) => page.cards.get(cell)!);
  if (pair) carry(pair[0]!, pair[1]!);
  else page.goLevel();
}

export default team({
  GameArtilleryHorPage: shoot([12, 12, 12]),
  GameArtilleryPage: shoot([12, 12, 12]),
  GameArtilleryPaoPage: shoot([10, 16, 20]),
  GameCleanPage: swap,
  GameCutFindPage: cut,
  GameDrumFallPage: beat,
  GameDrumFallPage1: beat,
  GameFallPage: steer,
  GameJumpPage: hop,
  GameJumpXuLiPage: hopByCharge,
});
