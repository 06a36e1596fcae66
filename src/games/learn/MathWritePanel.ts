import { MathWriteSkin } from "../../../resource/eui_skins/games/tracing";
import { single } from "../../core/single";
import { Skinned } from "../../platform/view/Component";
import { TracingGame } from "./TracingGame";

/** Write the numbers up to ten. */
export class MathWritePanel extends Skinned(MathWriteSkin, TracingGame) {
  static get Ins(): MathWritePanel {
    return single(MathWritePanel);
  }
}
