import { hear } from "#core/buses";
import { SoundManager } from "#core/SoundManager";
import { screens } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import type { Query } from "#platform/api";
import { chance } from "#platform/chance";
import { isRefusal } from "#platform/isRefusal";
import type { Label } from "#platform/view/Label";
import type { TextInput } from "#platform/view/TextInput";
import type { View } from "#platform/view/View";
import { type Account, readAccount } from "./account";
import { OFFLINE, Popup } from "./Popup";

const SEND = "发送验证码";
const WAIT_SECONDS = 60;
const WRONG_MOBILE = "请输入正确的手机号";

/** The country, before a whole number or its first digit: 1861... without its own 1 begins like that, too. */
const CHINA = /^(00)?86(?=1(\d{10}|$))/;

const isMobile = (text: string) => /^1\d{10}$/.test(text);

/** Who asks for the consent, and the notice that it was given. */
export const consents = { login: "agreeLoginXyMsg", reg: "agreeRegXyMsg" };

/** Leaves only digits in a field, without what comes before them, and no more than that many. */
function digits(field: TextInput, most: number, before = /^/): string {
  // Chinese input methods give digits of another width.
  const text = field.text.normalize("NFKC").replace(/\D/g, "").replace(before, "").slice(0, most);
  if (!field.isComposing) field.text = text;
  return text;
}

/** What a login and a registration share: a mobile number, a code sent to it, a password, and the consent. */
export abstract class AccountForm extends Popup {
  declare readonly mobile: TextInput;
  declare readonly code: TextInput;
  declare readonly pwd: TextInput;
  declare readonly sendCode: View & { caption: Label };
  declare readonly notice: Label;
  declare readonly agreeXyCheck: View;
  declare readonly tick: View;
  declare readonly popYszcBtn: View;
  declare readonly popYhxyBtn: View;
  declare readonly submitBtn: View;

  protected abstract readonly from: keyof typeof consents;
  /** What the server's codes mean. */
  protected abstract readonly refusals: Record<string, string>;
  protected abstract readonly codeReplies: Record<string, string>;
  /** A code was sent a moment ago. */
  protected isWaiting = false;
  /** What the operator tells everybody who comes here. */
  #told = "";

  protected override onShow(): void {
    this.tick.visible = false;
    this.notice.text = "";
    this.sendCode.caption.text = SEND;
    this.isWaiting = false;
    this.mobile.onEdit = () => this.#editMobile();
    this.code.onEdit = () => {
      if (digits(this.code, 6)) this.notice.text = "";
    };
    this.scope.own(() => {
      for (const field of [this.mobile, this.code, this.pwd]) field.text = "";
    });
    this.press(this.popYszcBtn, () => screens.get("PopYszcPage").open());
    this.press(this.popYhxyBtn, () => screens.get("PopYhxyPage").open());
    this.press(this.submitBtn, () => this.#submit());
    this.scope.tap(this.sendCode, () => this.onSendCode());
    this.scope.tap(this.agreeXyCheck, () => {
      this.tick.visible = !this.tick.visible;
    });
    hear(this.scope, consents[this.from], () => {
      this.tick.visible = true;
      SoundManager.playClickSound();
      this.#submit();
    });
    this.arm(this.submitBtn, true);
    this.arm(this.sendCode, true);
  }

  protected abstract onSendCode(): void;

  /** Sends the form, whose number is right and which has the consent. */
  protected abstract send(): void;

  protected abstract welcome(account: Account): void;

  /** A whole number was typed. */
  protected onMobile(_isRight: boolean): void {}

  /** Whether code and password, where they are asked for, can be right. */
  protected get fault(): string | undefined {
    if (this.code.visible && this.code.text.length !== 6) return "请输入正确的验证码";
    if (this.pwd.visible && this.pwd.text.length < 6) return "请输入6个字符以上的密码";
    return undefined;
  }

  /** Whether the form says this of a field that isn't shown. */
  protected isBeside(notice: string): boolean {
    if (notice === this.#told) return false;
    const { code, pwd } = this;
    return (!code.visible && notice.includes("验证码")) || (!pwd.visible && notice.includes("密码"));
  }

  /** Tells of a number that can't be right. */
  protected checkMobile(mobile = this.mobile.text): boolean {
    const isRight = isMobile(mobile);
    if (!isRight) this.notice.text = WRONG_MOBILE;
    return isRight;
  }

  /** Shows what the operator tells, unless there is something to say about the form. */
  protected askNotice(query: Query = {}): void {
    this.ask("regMsg", { classType: DBCenter.DefaultClassType, ...query }, (reply) => {
      if (this.notice.text || isRefusal(reply)) return;
      this.#told = reply;
      this.notice.text = reply;
    });
  }

  /** Has a code sent; the next one can be had in a minute. */
  protected requestCode(call: string, query: Query): void {
    let left = WAIT_SECONDS;
    const show = () => {
      this.sendCode.caption.text = `${left}秒后重发`;
    };
    this.isWaiting = true;
    this.arm(this.sendCode, false);
    show();
    const waiting = this.scope.every(1000, () => {
      left--;
      if (left >= 0) {
        show();
        return;
      }
      waiting.stop();
      this.isWaiting = false;
      this.sendCode.caption.text = SEND;
      this.arm(this.sendCode, true);
    });
    const tell = (notice: string) => {
      if (!this.isBeside(notice)) this.notice.text = notice;
    };
    const onReply = (reply: string) => {
      if (Object.hasOwn(this.codeReplies, reply)) tell(this.codeReplies[reply]!);
      else if (isRefusal(reply)) tell("验证码发送失败，请稍后再试");
    };
    this.ask(call, query, onReply, () => tell(OFFLINE));
  }

  /** Sends the form. It can be sent again once the server has refused it or can't be reached. */
  protected submit(call: string, query: Query): void {
    this.arm(this.submitBtn, false);
    const { deviceId, classType, apkInfo } = DBCenter;
    const onReply = (reply: string) => {
      const account = readAccount(reply, String(query.mobile));
      if (account) {
        this.welcome(account);
        return;
      }
      const isChanged = this.code.visible !== "code" in query;
      const notice = Object.hasOwn(this.refusals, reply) ? this.refusals[reply]! : OFFLINE;
      this.refuse(isChanged && this.isBeside(notice) ? "" : notice);
    };
    const fields = { ...query, deviceId, classType, apkInfo, random: chance.random() };
    this.ask(call, fields, onReply, () => this.refuse(OFFLINE));
  }

  protected refuse(notice: string): void {
    this.notice.text = notice;
    this.arm(this.submitBtn, true);
  }

  #editMobile(): void {
    const mobile = digits(this.mobile, 11, CHINA);
    if (!mobile) return;
    this.notice.text = "";
    if (mobile.length === 11) this.onMobile(this.checkMobile(mobile));
  }

  #submit(): void {
    if (!this.checkMobile()) return;
    const { fault } = this;
    if (fault) this.notice.text = fault;
    else if (this.tick.visible) this.send();
    else screens.get("PopXyPage").open(this.from);
  }
}
