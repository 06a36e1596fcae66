/*
 * Plays the dialogue and sentence pages. While no answers are open, the players tap where the
 * cast's finger points to move the talk along; once a choice or a row opens, they pick the
 * expected answer or another one. Many pages share the same two functions because they differ
 * neither in that order nor in the fields that are read.
 */
import type { Cast } from "#english/games/dialogue/Cast";
import type { ChoicePage } from "#english/games/dialogue/ChoicePage";
import type { GameDialogueStickPage } from "#english/games/dialogue/GameDialogueStickPage";
import type { PeekPage } from "#english/games/dialogue/PeekPage";
import { stage } from "#platform/stage";
import { carry } from "../carry";
import { tap, tapAt } from "../finger";
import { team } from "./team";

/** Taps where the finger points. */
export function follow({ finger }: Cast): void {
  // The finger's own origin is brought into stage coordinates, and the tap goes to that spot
  // rather than to a named view.
  const { x, y } = stage.root.toLocal({ x: 0, y: 0 }, finger);
  if (finger.visible) tapAt(x, y);
}

export function choose({ cast, choice, expected }: ChoicePage, right: boolean): void {
  if (choice.isOpen) tap(choice.cards.find(({ word }) => (word === expected) === right)!);
  else follow(cast);
}

export function find({ cast, row, target }: PeekPage, right: boolean): void {
  // The cell is told by the string on its front, and an open row must hold a fitting one.
  if (row.isOpen) tap(row.cells.find(({ frontString }) => (frontString === target) === right)!);
  else follow(cast);
}

function stick({ cast, tray: { moveImg, currentImg } }: GameDialogueStickPage, right: boolean): void {
  // Wrong play never carries the piece; it only goes on following the finger.
  if (moveImg && currentImg && right) carry(moveImg, currentImg);
  else follow(cast);
}

export default team({
  GameDialoguePage: choose,
  GameDialogueChoicePage: choose,
  GameDialogueLikePage: choose,
  GameDialogueNumbersPage: choose,
  GameDialogueTruePage: choose,
  GameDialogueYesPage: choose,
  GameSentenceChoicePage: choose,
  GameSentenceNumbersPage: choose,
  GameDialogueChuanghuPage: find,
  GameDialogueDoorPage: find,
  GameDialogueSeePage: find,
  GameDialogueWhatPage: find,
  GameSentenceBoxPage: find,
  GameSentenceChuanghuPage: find,
  GameSentenceCupPage: find,
  GameSentenceDoorPage: find,
  GameSentenceHuaPage: find,
  GameSentenceHuashengPage: find,
  GameSentenceHuluPage: find,
  GameSentencePage: find,
  GameSentenceRotatePage: find,
  GameSentenceShanziPage: find,
  GameDialogueStickPage: stick,
});
