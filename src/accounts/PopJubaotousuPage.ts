/*
 * Gives the letter form the wording for reports; they go out by the same inherited call and with
 * the same type as feedback.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { PopJubaotousuSkin } from "#skins/accounts/letter";
import { LetterForm } from "./LetterForm";

/** Reports and complaints. */
export class PopJubaotousuPage extends Skinned(PopJubaotousuSkin, LetterForm) {
  static get Ins(): PopJubaotousuPage {
    return single(PopJubaotousuPage);
  }

  protected readonly notices = {
    short: "请输入10个字以上的举报投诉内容",
    failed: "举报投诉错误",
    sent: "举报投诉成功",
  };
}
