/*
 * Adds to the shared form the calls and replies of a registration. Number, fields and consent are
 * checked by the inherited submit before anything is sent from here. A new account is kept first,
 * then the progress made so far is reported, and then the lessons are set up and the others told.
 */
import { screens } from "#core/screens";
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { Skinned } from "#platform/view/Component";
import { PopRegSkin } from "#skins/accounts/login";
import { AccountForm } from "./AccountForm";
import { type Account, announce, keepAccount } from "./account";
import { reportAllProgress } from "./progress";

/** Opens an account for a parent, who is logged in at once. */
export class PopRegPage extends Skinned(PopRegSkin, AccountForm) {
  static get Ins(): PopRegPage {
    return single(PopRegPage);
  }

  protected readonly from = "reg";
  protected readonly refusals = { "-1": "用户已经存在", "-2": "验证码错误" };
  /**
   * A reply that is neither listed nor a refusal shows no notice, so a code sent successfully is
   * seen only by the countdown.
   */
  protected readonly codeReplies = {
    "-1": "手机号错误",
    "-2": "该手机已经注册过",
    "-4": "您今天已经发送过多条未使用过的验证码",
    "-5": "您今天已经发送过多条未使用过的验证码",
  };

  protected override onShow(): void {
    super.onShow();
    this.scope.tap(this.loginBtn, () => {
      screens.get("PopLoginPage").open();
      this.clickClose();
    });
    // Asked after the inherited opening has emptied the notice; the answer is dropped if the form
    // has said something by then.
    this.askNotice();
  }

  protected override onSendCode(): void {
    const { mobile } = this;
    // The code button is on from the start here, so the number is checked at the press; a wrong
    // one starts no countdown.
    if (this.checkMobile())
      this.requestCode("sms", { type: 1, mobile: mobile.text, deviceId: DBCenter.deviceId });
  }

  protected override send(): void {
    const { code, mobile, pwd } = this;
    const { classType } = DBCenter;
    this.submit("userReg", { classType, code: code.text, mobile: mobile.text, pwd: pwd.text });
  }

  protected override welcome(account: Account): void {
    keepAccount(account);
    reportAllProgress();
    LessonManager.classInit();
    announce();
    this.clickClose();
  }
}
