import { Component, Skinned } from "#platform/view/Component";
import { ChallengePrizeGridSkin } from "#skins/screens/tiles";
import { isMe, twoDigits } from "./ranking";

/** A child that won a prize. */
export class ChallengePrizeGrid extends Skinned(ChallengePrizeGridSkin, Component) {
  setData(rank: number, userId: number | string, detail: string, date?: string | null): void {
    this.gradeLabel.text = twoDigits(rank);
    this.userId.text = userId;
    this.detail.text = detail;
    // Month and day of "2024-01-31".
    this.cDate.text = date?.slice(5, 10) ?? "";
    this.isme.visible = isMe(userId);
  }
}
