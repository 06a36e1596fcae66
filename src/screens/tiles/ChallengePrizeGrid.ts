/*
 * Fills one line of the prize winners with rank, id, detail and date. Fields of the wrong type
 * come out blank through the helpers of `ranking`.
 */
import { Component, Skinned } from "#platform/view/Component";
import { ChallengePrizeGridSkin } from "#skins/screens/tiles";
import { asNumber, asText, isMe, twoDigits } from "./ranking";

/** A child that won a prize. */
export class ChallengePrizeGrid extends Skinned(ChallengePrizeGridSkin, Component) {
  setData(rank: number, userId: unknown, detail: unknown, date?: unknown): void {
    this.gradeLabel.text = twoDigits(rank);
    // An id may be text or a number; 7 and "7" look the same.
    this.userId.text = asText(userId) || asNumber(userId);
    this.detail.text = asText(detail);
    // Month and day of "2024-01-31".
    this.cDate.text = asText(date).slice(5, 10);
    this.isme.visible = isMe(userId);
  }
}
