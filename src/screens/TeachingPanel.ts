/*
 * Shows a teacher and a blackboard with a game's instruction, and runs the caller's callback when
 * the card is closed. `show` stores the record and the callback before it opens the panel, because
 * `onShow` needs the record for the texts and the voice. The OK button depends on `showBtn`, which
 * may be called before or after the opening.
 */
import { Panel } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { speak } from "#core/speak";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import type { GameRecord } from "#course/records";
import { oneOf } from "#platform/chance";
import type { Figure } from "#platform/figure/Figure";
import { Skinned } from "#platform/view/Component";
import { TeachingSkin } from "#skins/screens/card";
import { instructionFor } from "./instructions";
import { onBlackboard } from "./onBlackboard";

const BACKGROUNDS: Record<string, string> = {
  zm: "zimuTeachingbg_png",
  py: "pinyinTeachingbg_png",
  sx: "mathTeachingbg_png",
  sz: "shiziTeachingbg_png",
};

const TEACHERS = ["cat", "tiger", "rabbit"];

/** The card before a game: a teacher tells how to play while the game loads. */
export class TeachingPanel extends Skinned(TeachingSkin, Panel) {
  static get Ins(): TeachingPanel {
    return single(TeachingPanel);
  }

  #record?: GameRecord;
  #onOk?: () => void;
  #isLoaded = false;
  #teacher?: Figure;
  #board?: Figure;

  show(record: GameRecord, onOk?: () => void): void {
    this.#record = record;
    this.#onOk = onOk;
    this.open();
  }

  /** The game has loaded, perhaps before the card opened. */
  showBtn(): void {
    this.#isLoaded = true;
    this.btn_Ok.visible = true;
  }

  override onShow(): void {
    super.onShow();
    this.scope.tap(this.btn_Ok, () => this.clickClose());
    // A course without an entry, such as `en`, keeps the picture that is already there.
    const background = BACKGROUNDS[DBCenter.CurentProject];
    if (background) this.Img_bg.source = background;
    this.btn_Ok.visible = this.#isLoaded;
    const { width, height } = this.GP_Content;
    // Chosen at random once; later games get the same teacher.
    this.#teacher ??= Utils.playDb(oneOf(TEACHERS), this.GP_Content, {
      motion: "idle",
      x: width / 2,
      y: height,
    });
    this.#board ??= Utils.playDb("heibanmeizi", this.heiBanDongHua, { scaleX: 1.3 });
    this.#board?.play("heibanmeizi");
    // The writing waits for the board to be there.
    for (const text of [this.LB_Title, this.LB_Desc]) {
      text.alpha = 0;
      this.scope.move(text).wait(200).to({ alpha: 1 }, 200);
    }
    this.#tell();
  }

  override clickClose(): void {
    super.clickClose();
    const onOk = this.#onOk;
    // Cleared before the call, so that a second close can't run it again and a callback that calls
    // `show` keeps the new one it sets.
    this.#onOk = undefined;
    onOk?.();
  }

  override onClose(): void {
    super.onClose();
    SoundManager.stopAllEffect();
    // Reset here and not in `onShow`, where the mark of a game that loaded before the opening
    // would be lost.
    this.#isLoaded = false;
  }

  #tell(): void {
    // Needs a record, so the panel has to be opened through `show`.
    const { gameID, type } = this.#record!;
    const { title, text, voice } = instructionFor(DBCenter.CurentProject, gameID, type);
    this.LB_Title.text = title;
    const { size, lines } = onBlackboard(text);
    this.LB_Desc.size = size;
    this.LB_Desc.text = lines.join("\n");
    if (!voice) return;
    this.#teacher?.play("speak", 0);
    speak(this.scope, voice, () => this.#teacher?.play("idle"));
  }
}
