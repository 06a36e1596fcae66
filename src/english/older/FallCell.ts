import { NotificationManager } from "#core/buses";
import { Utils } from "#core/Utils";
import type { Scope } from "#platform/Scope";
import { eCutCell } from "../games/action/eCutCell";

/** A thrown picture that judges a touch itself, and tells whoever listens. Left to fall, it tells nothing. */
export class FallCell extends eCutCell {
  /** Throws it from below `initX`, in the turn of the `target` word. */
  init(target: string, initX: number, scope: Scope): void {
    const touches = scope.touch(this, {
      begin: () => {
        touches.stop();
        Utils.btnClickEff();
        this.cutFruit(scope);
        NotificationManager.sendMsg(this.cutString === target ? "addScore" : "addFailed", { obj: this });
      },
    });
    this.throw(initX, scope, () => touches.stop());
  }
}
