import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { GamePanduanzuoyouSkin } from "#skins/games/judge";
import { JudgeGame } from "./JudgeGame";

/** Each is called what its voice says. */
const parts = ["左耳_mp3", "右耳_mp3", "左手_mp3", "右手_mp3", "左腿_mp3", "右腿_mp3"];

/** Touch the ear, the hand or the leg that is named, on the left or on the right. */
export class GamePanduanzuoyouPanel extends Skinned(GamePanduanzuoyouSkin, JudgeGame<{ id: string }>) {
  static get Ins(): GamePanduanzuoyouPanel {
    return single(GamePanduanzuoyouPanel);
  }

  protected override readonly rules = { flashFirst: true };

  protected override ask({ id }: { id: string }): void {
    const voice = parts[Number(id) - 1] ?? "";
    this.pose(`请点一点${voice.replace("_mp3", "")}`, voice, Number(id));
  }
}
