/*
 * Shows an account from DBCenter and the store and changes it: its area, the login, the locks on
 * the courses, the package in use. onShow sets the fields anew and binds the buttons to the scope,
 * so taps, timers and what goes through this.ask end with the page; logOff alone still hears its
 * reply afterwards. The buttons for logOff, unlockAll and lockAll don't act themselves but hand
 * the method's name to PopParentPage. Before the stored account or its locks change, #hasGone
 * checks that no other page has put somebody else in its place.
 */
import { hear, MsgManager } from "#core/buses";
import { screens } from "#core/screens";
import { single } from "#core/single";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import { forgetResults } from "#course/results";
import { eDBCenter } from "#english/eDBCenter";
import { lockLessons } from "#english/home/progress";
import { ask } from "#platform/api";
import { Config } from "#platform/Config";
import { chance } from "#platform/chance";
import { host } from "#platform/host";
import { isRefusal } from "#platform/isRefusal";
import { store } from "#platform/store";
import { Skinned } from "#platform/view/Component";
import { PopUserInfoSkin } from "#skins/accounts/userInfo";
import { ALL_OPEN, announce, followAccount, forgetAccount, isArea } from "./account";
import { OFFLINE, PATIENCE_MS, Popup } from "./Popup";

/** The last chapter of each course: whoever has got there may open everything. */
const lastChapters = {
  enLessons: "1414",
  pyLessons: "py_test5_1",
  sxLessons: "sx_19_3",
  szLessons: "sz_楼_spell",
  zmLessons: "zm_test5_1",
};

const UPDATED = "系统升级完成，请关闭APP重新打开。";

const NOT_DELETED = "注销失败，请重新登录后再试，或者联系客服";

const areaRefusals: Record<string, string> = {
  "-1": "用户数据错误",
  "-2": "用户数据错误",
  "-3": "学区ID错误",
};

/** The account of the parent who has logged in. */
export class PopUserInfoPage extends Skinned(PopUserInfoSkin, Popup) {
  static get Ins(): PopUserInfoPage {
    return single(PopUserInfoPage);
  }

  /** The newest package that there is. */
  version = 0;

  protected override onShow(): void {
    this.mobile.text = DBCenter.mobile;
    this.userId.text = DBCenter.userid;
    this.areaIdInput.text = "";
    this.#tell("");
    this.logOffBtn.visible = DBCenter.isShowAppMarket !== "1";
    // A page closed while a deletion was under way can leave this button disarmed, because the
    // timer that arms it ended with the scope.
    this.arm(this.logOffBtn, true);
    this.updateGameBtn.visible = false;
    this.updating.visible = false;
    this.#showArea();
    this.#showLocks();
    this.press(this.areaIdConfirm, () => this.#setAreaId());
    this.arm(this.areaIdConfirm, true);
    this.press(this.feedBackBtn, () => {
      screens.get("PopFeedBackPage").open();
      this.close();
    });
    // Not through press, since logOut ends in clickClose, which makes the click itself.
    this.scope.tap(this.logOutBtn, () => this.logOut());
    for (const act of ["logOff", "unlockAll", "lockAll"] as const)
      this.press(this[`${act}Btn`], () => screens.get("PopParentPage").open(act));
    this.press(this.updateGameBtn, () => this.#updateGame());
    if (Config.updateUrl) this.ask("version", {}, (reply) => this.onVersionComplete(reply));
  }

  logOut(): void {
    // Has to come first: forgetAccount empties the store for whoever is in it, and would throw out
    // the new account.
    if (this.#hasGone()) return;
    forgetAccount();
    Object.assign(DBCenter, { userid: 0, token: "", mobile: "", areaId: 0, httpReqTime: 0 });
    lockLessons();
    MsgManager.emit("updateUserInfo");
    LessonManager.defaultLesson();
    if (this.IsShow) this.clickClose();
  }

  /** Deletes the account. Whoever is logged out may trust that it is gone, also after the page has closed. */
  logOff(): void {
    // Taken now, for DBCenter may hold another account when the reply comes.
    const { userid: userId, token } = DBCenter;
    this.#tell("正在注销用户，请稍等");
    this.arm(this.logOffBtn, false);
    const giveUp = (notice = OFFLINE) => {
      patience.stop();
      this.#tell(notice);
      this.arm(this.logOffBtn, true);
    };
    const patience = this.scope.after(PATIENCE_MS, giveUp);
    // A reply that comes after the patience has run out still counts, so a deleted account is
    // forgotten here even then.
    const onReply = (reply: string) => {
      if (isRefusal(reply)) {
        giveUp(NOT_DELETED);
        return;
      }
      forgetResults(userId);
      // Somebody else may have logged in meanwhile.
      if (String(DBCenter.userid) === String(userId)) this.logOut();
    };
    // The bare ask, since this.ask would drop the reply once the page has closed.
    ask("logOff", { userId, token, random: chance.random() }, onReply, giveUp);
  }

  unlockAll(): void {
    if (this.#hasGone()) return;
    // Stored progress begins with a comma, so enLessons becomes ",1414". What was stored there
    // before is lost.
    for (const [key, chapter] of Object.entries(lastChapters)) store.set(key, `,${chapter}`);
    LessonManager.classInit();
    announce();
    store.set(ALL_OPEN, 1);
    this.#showLocks();
    this.#tell("全部课程已经解锁");
  }

  /** From now on chapters open one by one again; those that are open stay so. */
  lockAll(): void {
    if (this.#hasGone()) return;
    // 0 and not an empty text: keepAccount takes even "0" as a sign that the progress here wasn't
    // earned, and forgets it at the next login.
    store.set(ALL_OPEN, 0);
    this.#showLocks();
    this.#tell("恢复过关模式,该模式下已解锁过的课程，无法重新锁上");
  }

  /** Offers the update if there is a newer package than the one in use. */
  onVersionComplete(reply: string): void {
    // A reply that is no number gives NaN, which is greater than nothing, so no update is offered.
    this.version = Number.parseInt(reply, 10);
    if (!this.#isNewer) return;
    this.#tell("有新版本可以更新，请您点击更新。");
    this.updateGameBtn.visible = true;
  }

  get #isNewer(): boolean {
    // A stored version goes before the built-in one: with "12" stored, 13 is newer and 12 isn't.
    return this.version > Number.parseInt(store.get("version") || String(eDBCenter.ins.version), 10);
  }

  #updateGame(): void {
    this.updateGameBtn.visible = false;
    if (!this.#isNewer) return;
    // Listens before the host is asked, so that no progress is missed.
    hear(this.scope, "updateGameProgress", () => this.#showProgress(String(DBCenter.updateGameProgress)));
    this.className.text = "系统升级,请不要关闭APP";
    this.#showProgress("0");
    this.updating.visible = true;
    host.send("updateGame", this.version, Config.updateUrl);
  }

  /** Percent; 101 once the package is in place. */
  #showProgress(progress: string): void {
    // At "45" the text ends in 45%, while "100" means that the download is over and the unpacking
    // goes on.
    if (progress === "101") {
      this.classDesc.text = UPDATED;
      this.#tell(UPDATED);
      this.scope.after(2000, () => {
        this.updating.visible = false;
      });
    } else if (progress === "100") this.classDesc.text = "正在解压资源包。。。";
    else this.classDesc.text = `正在下载资源包。。。${progress}%`;
  }

  #setAreaId(): void {
    // Full-width digits become plain ones, so １２３４５ passes as 12345. 123 is refused and 00123
    // isn't; the id stays a text to keep its zeros.
    const areaId = this.areaIdInput.text.normalize("NFKC").trim();
    if (!/^\d{5}$/.test(areaId)) {
      this.#tell("请输入正确的学区ID");
      return;
    }
    // Armed again by refuse or by the next opening, not by a success.
    this.arm(this.areaIdConfirm, false);
    const { userid: userId, token } = DBCenter;
    const refuse = (notice: string) => {
      this.#tell(notice);
      this.arm(this.areaIdConfirm, true);
    };
    const onReply = (reply: string) => {
      if (isRefusal(reply)) {
        refuse(areaRefusals[reply] ?? "学区ID设置失败，请稍后再试");
        return;
      }
      // The area was set for the account that asked, and somebody else must not get it.
      if (this.#hasGone()) return;
      DBCenter.areaId = areaId;
      store.set("areaId", areaId);
      this.#tell("学区ID设置成功");
      this.#showArea();
    };
    this.ask("setAreaId", { areaId, userId, token }, onReply, () => refuse(OFFLINE));
  }

  /** Whether another page of this browser has changed the account. Then this one closes, and does nothing to the new. */
  #hasGone(): boolean {
    // By now followAccount has loaded the other account into DBCenter, so a caller that gets true
    // must simply return.
    const hasGone = followAccount();
    if (hasGone && this.IsShow) this.clickClose();
    return hasGone;
  }

  #tell(notice: string): void {
    this.userInfoNotice.text = notice;
  }

  /** An area that is known can't be changed here. */
  #showArea(): void {
    // An id kept as the number 123 has lost its zeros, which padStart brings back: 00123.
    const isKnown = isArea(DBCenter.areaId);
    this.areaId.text = String(DBCenter.areaId).padStart(5, "0");
    this.areaId1.visible = !isKnown;
    this.areaId2.visible = isKnown;
  }

  #showLocks(): void {
    // Missing, empty and "0" all count as locked.
    const isOpen = store.get(ALL_OPEN) === "1";
    this.unlockAllGroup.visible = !isOpen;
    this.lockAllGroup.visible = isOpen;
  }
}
