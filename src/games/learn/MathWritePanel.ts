/*
 * Joins MathWriteSkin to TracingGame, which brings the behaviour; this class adds only access
 * through single.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { MathWriteSkin } from "#skins/games/tracing";
import { TracingGame } from "./TracingGame";

/** Write the numbers up to ten. */
export class MathWritePanel extends Skinned(MathWriteSkin, TracingGame) {
  static get Ins(): MathWritePanel {
    return single(MathWritePanel);
  }
}
