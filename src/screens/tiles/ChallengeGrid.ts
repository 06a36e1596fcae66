/*
 * Fills one line of the challenge's ranking. Apart from the rank, the values come in with unknown
 * types, and the helpers of `ranking` turn them into text or leave them blank.
 */
import { Component, Skinned } from "#platform/view/Component";
import { ChallengeGridSkin } from "#skins/screens/tiles";
import { asNumber, asText, isMe, minutes, twoDigits } from "./ranking";

/** A child's place in the day's challenge. */
export class ChallengeGrid extends Skinned(ChallengeGridSkin, Component) {
  setData(rank: number, userId: unknown, score: unknown, seconds: unknown, dateTime?: unknown): void {
    // The first three ranks show a picture, the others a number such as "04".
    const medal = rank <= 3;
    this.gradeImg.visible = medal;
    this.gradeLabel.visible = !medal;
    if (medal) {
      this.gradeImg.source = `grade${rank}_png`;
      this.gradeImg.fit(46);
    } else {
      this.gradeLabel.text = twoDigits(rank);
    }
    this.isme.visible = isMe(userId);
    this.userId.text = asText(userId) || asNumber(userId);
    this.score.text = asNumber(score);
    // A blank from `asNumber` stops here and stays blank. Zero becomes the text "0", which counts
    // as true, so it shows "0分0秒".
    this.sTime.text = asNumber(seconds) && minutes(Number(seconds));
    // Hours and minutes of "2024-01-31 09:05:00".
    this.cTime.text = asText(dateTime).slice(11, 16);
  }
}
