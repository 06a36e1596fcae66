/*
 * Joins the tracing game to a skin and gets its instance through single; all play is inherited.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { WriteSkin } from "#skins/games/tracing";
import { TracingGame } from "./TracingGame";

/** Write the letters of pinyin. */
export class WritePanel extends Skinned(WriteSkin, TracingGame) {
  static get Ins(): WritePanel {
    return single(WritePanel);
  }
}
