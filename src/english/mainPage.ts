/*
 * Adds nothing to Panel but a getter for the instance that `single` hands out.
 */
import { Panel } from "#core/Panel";
import { single } from "#core/single";

export class mainPage extends Panel {
  static get Ins(): mainPage {
    return single(mainPage);
  }
}
