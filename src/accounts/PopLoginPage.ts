/*
 * Adds to the shared form a choice between code and password, which decides the visible fields,
 * and through them the checks and the query. A press on the submit button passes the inherited
 * checks, then waits here for the tables, then goes to the server. An accepted account is stored
 * and its progress joined before the lessons are set up and the others are told.
 */
import { screens } from "#core/screens";
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { chance } from "#platform/chance";
import { Skinned } from "#platform/view/Component";
import { PopLoginSkin } from "#skins/accounts/login";
import { AccountForm } from "./AccountForm";
import { type Account, announce, keepAccount, keepArea } from "./account";
import { OFFLINE, PATIENCE_MS } from "./Popup";
import { joinProgress, loadTables } from "./progress";

/** Logs a parent in by a code sent to the phone, or by a password. */
export class PopLoginPage extends Skinned(PopLoginSkin, AccountForm) {
  static get Ins(): PopLoginPage {
    return single(PopLoginPage);
  }

  protected readonly from = "login";
  protected readonly refusals = {
    "-1": "手机号或者密码不能为空",
    "-2": "手机号或者验证码不能为空",
    "-3": "该手机号用户不存在",
    "-4": "手机号或者密码错误",
    "-5": "验证码错误",
    "-6": "一个账号只能登陆5台设备",
  };
  /**
   * Looked up by the server's reply. A refusal missing here gets the general failure notice, and
   * another unlisted reply says nothing.
   */
  protected readonly codeReplies = {
    "1": "验证码已发送请注意查看",
    "-1": "手机号错误",
    "-3": "用户不存在",
    "-4": "您今天已经发送过多条未使用过的验证码",
    "-5": "您今天已经发送过多条未使用过的验证码",
    "-6": "您今天已经发送过多的验证码",
  };

  /** A caller may say why a login is needed. */
  protected override onShow(reason?: string): void {
    // Must come first: it empties the notice and turns the code button on, both of which are
    // changed below.
    super.onShow();
    this.arm(this.sendCode, false);
    this.#useCode(true);
    this.press(this.loginTypeBtn, () => this.#useCode(!this.code.visible));
    this.scope.tap(this.regBtn, () => {
      screens.get("PopRegPage").open();
      this.clickClose();
    });
    if (reason) this.notice.text = reason;
    else this.askNotice({ deviceType: DBCenter.deviceType });
  }

  /** A number that is typed wholly may be sent a code. */
  protected override onMobile(isRight: boolean): void {
    // During the minute after a code was sent the countdown owns the button, so typing a number
    // leaves it alone.
    if (!this.isWaiting) this.arm(this.sendCode, isRight);
  }

  protected override onSendCode(): void {
    const { classType: type, deviceId } = DBCenter;
    this.requestCode("userSms", { type, mobile: this.mobile.text, deviceId, random: chance.random() });
  }

  /** All that the login needs must be there first: the server takes a code only once. */
  protected override async send(): Promise<void> {
    const { mobile, code, pwd, scope } = this;
    // Gathered before the wait, so that editing a field or changing the kind of login meanwhile
    // doesn't alter what is sent.
    const query = {
      type: code.visible ? 1 : 0,
      mobile: mobile.text,
      ...(code.visible ? { code: code.text } : { pwd: pwd.text }),
    };
    this.notice.text = "正在登陆...";
    this.arm(this.submitBtn, false);
    // Whichever comes first decides: loaded tables give true, the end of the patience gives false
    // and the offline notice.
    const isReady = await Promise.race([
      loadTables().then(() => true),
      new Promise<false>((giveUp) => scope.after(PATIENCE_MS, () => giveUp(false))),
    ]);
    // The page was closed during the wait, so nothing is sent.
    if (scope.ended) return;
    if (isReady) this.submit("loginOrReg", query);
    else this.refuse(OFFLINE);
  }

  protected override welcome(account: Account): void {
    keepAccount(account);
    keepArea(account);
    joinProgress(account);
    LessonManager.classInit();
    this.clickClose();
    announce();
  }

  #useCode(isCode: boolean): void {
    this.code.visible = isCode;
    this.sendCode.visible = isCode;
    this.pwd.visible = !isCode;
    // The button names the other way, the one it would change to.
    this.loginTypeDesc.text = isCode ? "手机密码登陆" : "免密登陆";
    // Comes after the fields are switched, since it looks at what is visible: a notice about a
    // wrong code goes when the password takes its place.
    if (this.isBeside(this.notice.text)) this.notice.text = "";
  }
}
