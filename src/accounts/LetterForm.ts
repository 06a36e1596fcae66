/*
 * Holds the whole life of a short letter: empty fields on opening, a check of the length, one
 * request, and a notice of how it went. A subclass brings only the wording and the fields.
 */
import { DBCenter } from "#course/DBCenter";
import { isRefusal } from "#platform/isRefusal";
import type { Label } from "#platform/view/Label";
import type { TextInput } from "#platform/view/TextInput";
import type { View } from "#platform/view/View";
import { OFFLINE, Popup } from "./Popup";

const LEAST = 10;

/** Sends what a parent writes to the makers, once each time it is opened. */
export abstract class LetterForm extends Popup {
  declare readonly feedBackInput: TextInput;
  declare readonly feedBackBtn: View;
  declare readonly feedBackNotice: Label;
  /**
   * The button stays off when the notice shown equals the sent one, so that text must differ from
   * the failed one and from the offline one.
   */
  protected abstract readonly notices: { short: string; failed: string; sent: string };

  protected override onShow(): void {
    this.feedBackInput.text = "";
    this.feedBackNotice.text = "";
    this.press(this.feedBackBtn, () => this.#send());
    this.arm(this.feedBackBtn, true);
  }

  #send(): void {
    const { text } = this.feedBackInput;
    // Nine characters are too few, ten are enough; spaces count as well.
    if (text.length < LEAST) {
      this.feedBackNotice.text = this.notices.short;
      return;
    }
    // Off before the request goes out, so that a second press can't send the letter twice.
    this.arm(this.feedBackBtn, false);
    const tell = (notice: string) => {
      this.feedBackNotice.text = notice;
      this.arm(this.feedBackBtn, notice !== this.notices.sent);
    };
    this.ask(
      "feedBack",
      { feedContent: text, userId: Number(DBCenter.userid), type: 1 },
      (reply) => tell(isRefusal(reply) ? this.notices.failed : this.notices.sent),
      () => tell(OFFLINE),
    );
  }
}
