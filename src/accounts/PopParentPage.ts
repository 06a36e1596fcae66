/*
 * Puts a multiplication between a child and the pages for parents. Opening stores the name of a
 * target and asks a question; typed digits gather until they equal the product, and then the
 * stored target is run. A wrong answer brings a new question.
 */
import { SoundManager } from "#core/SoundManager";
import { screens } from "#core/screens";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { Skinned } from "#platform/view/Component";
import { PopParentSkin } from "#skins/accounts/gate";
import { followAccount } from "./account";
import { Popup } from "./Popup";

/**
 * Looked up at each call and not when the module loads, so the pages needn't be there yet.
 */
const userCentre = () => screens.get("PopUserInfoPage");
const login = () => screens.get("PopLoginPage");

/** What lies behind the gate. */
const targets: Record<string, () => void> = {
  login: () => login().open(),
  userInfo: () => {
    // Comes before the login state is read, which decides between the user centre and the login.
    followAccount();
    (DBCenter.isLoggedIn ? userCentre() : login()).open();
  },
  logOff: () => userCentre().logOff(),
  unlockAll: () => userCentre().unlockAll(),
  lockAll: () => userCentre().lockAll(),
};

const LOG_OFF = "注销用户将删除用户所有信息，请家长谨慎操作";

/** Lets parents pass: whoever can multiply. */
export class PopParentPage extends Skinned(PopParentSkin, Popup) {
  static get Ins(): PopParentPage {
    return single(PopParentPage);
  }

  #target = "";
  #product = 0;
  #typed = "";

  /** Asks anew, for the new target, also while it is open. */
  override open(target = "login"): void {
    super.open();
    this.#target = target;
    this.noticeLabel.text = target === "logOff" ? LOG_OFF : "";
    this.#ask();
  }

  protected override onShow(): void {
    this.numbers.forEach((number, digit) => {
      this.scope.tap(number, () => this.#type(digit));
    });
    this.say("parentOperation_mp3");
  }

  #ask(): void {
    // Factors from 5 to 9 and from 2 to 9 give products between 10 and 81, so an answer has two
    // digits, as the typing expects.
    const [a, b] = [Utils.getRandom(5, 9), Utils.getRandom(2, 9)];
    this.#product = a * b;
    this.question.text = `${a} × ${b} =`;
    this.#show("");
  }

  #type(digit: number): void {
    // A right answer stays at two digits until the page closes, so further taps in that moment do
    // nothing.
    if (this.#typed.length === 2) return;
    this.#show(this.#typed + digit);
    // For 7 × 8, a 5 gives 5 and waits; a 6 then gives 56 and passes, while a 4 gives 54 and asks
    // anew.
    if (Number(this.#typed) === this.#product) {
      // Taken now, so that a target set during the short delay doesn't change what this answer
      // opens.
      const pass = targets[this.#target];
      this.scope.after(100, () => {
        pass?.();
        for (const page of [login(), userCentre()]) if (page.IsShow) page.hesitate();
        this.clickClose();
      });
      return;
    }
    SoundManager.playClickSound();
    if (this.#typed.length === 2) this.#ask();
  }

  #show(typed: string): void {
    this.#typed = typed;
    this.answer.text = typed;
  }
}
