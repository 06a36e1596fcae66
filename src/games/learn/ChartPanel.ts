import { Panel } from "#core/Panel";
import type { ScreenName } from "#core/screens";
import { screens } from "#core/screens";
import type { View } from "#platform/view/View";

/** A chart of pinyin that the child explores as it likes, until it goes back to where it came from. */
export abstract class ChartPanel extends Panel {
  declare readonly btn_Close: View;

  protected get home(): ScreenName {
    return "PinyinZimuPanel";
  }

  override onShow(): void {
    super.onShow();
    this.scope.tap(this.btn_Close, () => this.clickClose());
  }

  override onClose(): void {
    screens.get(this.home).open();
    super.onClose();
  }
}
