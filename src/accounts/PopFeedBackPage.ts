/*
 * Gives the letter form the wording for feedback; checking and sending are inherited, and the sent
 * notice must stay unlike the failed one.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { PopFeedBackSkin } from "#skins/accounts/letter";
import { LetterForm } from "./LetterForm";

export class PopFeedBackPage extends Skinned(PopFeedBackSkin, LetterForm) {
  static get Ins(): PopFeedBackPage {
    return single(PopFeedBackPage);
  }

  protected readonly notices = {
    short: "请输入10个字以上的反馈",
    failed: "问题反馈错误",
    sent: "您的问题已经反馈成功",
  };
}
