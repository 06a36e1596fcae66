/*
 * Holds one number and its label; the panel hides the label and compares the number with the one
 * due.
 */
import { Component, Skinned } from "#platform/view/Component";
import { GameShuzishunxuCellSkin } from "#skins/games/brain";

/** A number on the board. */
export class GameShuzishunxuCell extends Skinned(GameShuzishunxuCellSkin, Component) {
  constructor(readonly number: number) {
    super();
    this.numberLabel.text = number;
    this.sized(160, 150).anchor();
  }
}
