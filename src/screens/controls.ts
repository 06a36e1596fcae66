import { SoundManager } from "#core/SoundManager";
import { type ScreenName, screens } from "#core/screens";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import type { Scope } from "#platform/Scope";
import { store } from "#platform/store";
import type { Label } from "#platform/view/Label";
import { View } from "#platform/view/View";

/** What is done when a part is tapped, by the part's name. */
export type Taps = Record<string, () => void>;

/** Wires those of the parts that the screen's skin holds; each answers with a click. */
export function wire(screen: object, scope: Scope, taps: Taps): void {
  for (const [name, run] of Object.entries(taps)) {
    const part = (screen as Record<string, unknown>)[name];
    if (!(part instanceof View)) continue;
    scope.tap(part, () => {
      SoundManager.playClickSound();
      run();
    });
  }
}

const popUp = (name: ScreenName) => (): void => screens.get(name).open();
const behindGate = (target: string) => (): void => screens.get("PopParentPage").open(target);

/** What parents find at the edges of homes, hubs and menus. */
export const parentTaps = {
  btn_Login: behindGate("login"),
  userInfo: behindGate("userInfo"),
  LB_Yhxy: popUp("PopYhxyPage"),
  popYhxyBtn: popUp("PopYhxyPage"),
  LB_Yszc: popUp("PopYszcPage"),
  popYszcBtn: popUp("PopYszcPage"),
  LB_Wtfk: popUp("PopFeedBackPage"),
  popFeedBackBtn: popUp("PopFeedBackPage"),
  LB_Jbts: popUp("PopJubaotousuPage"),
  kcjsBtn: popUp("PopKcjsPage"),
  btn_Market: popUp("PopAppPkgPage"),
  shareBtn: popUp("PopSharePage"),
} satisfies Taps;

interface AccountParts {
  btn_Login?: View;
  userInfo?: View;
  mobile?: Label;
  userid?: Label;
}

/** The login button, or whose account it is. */
export function showAccount({ btn_Login, userInfo, mobile, userid }: AccountParts): void {
  const { isKnown } = DBCenter;
  if (btn_Login) btn_Login.visible = !isKnown;
  if (userInfo) userInfo.visible = isKnown;
  if (mobile) mobile.text = DBCenter.mobile;
  if (userid) userid.text = DBCenter.userid;
}

/** Puts its moving picture on the way to more courses. */
export function showMoreLessons(moreGroup: View): void {
  const clip = Utils.createMovieClip("moreLesson")?.play(0);
  if (clip) moreGroup.addChild(clip).position.set(40);
}

/** Brings up the privacy policy until it has been accepted. */
export function askConsent(): void {
  if (store.get("showXy") !== null) return;
  SoundManager.playClickSound();
  screens.get("PopYszcPage").open();
}
