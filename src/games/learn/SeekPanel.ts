/*
 * Plays a catching game to a steady beat: each beat draws an item, hides it at a random spot, and
 * lets it slide out and back. A touch hands it to #judge, which names a right item or blows up a
 * wrong one, and counts both. #catch holds the one open touch, so a card can't be caught any more
 * once the next has come.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { oneOf } from "#platform/chance";
import { Motion } from "#platform/Motion";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { GameSeekSkin, type Spot } from "#skins/games/covers";
import { ScoreGame } from "../ScoreGame";

/** Cards peep out of their hiding places: catch them, but not the bombs. */
export class SeekPanel extends Skinned(GameSeekSkin, ScoreGame) {
  static get Ins(): SeekPanel {
    return single(SeekPanel);
  }

  protected override readonly rules = {
    music: "bgm_7_mp3",
    grounds: ["dsbg10_png", "dsbg08_png"],
    scenery: true,
    fresh: true,
  };
  /** Lasts until the card is caught or the next one comes. */
  #catch = new Scope();

  protected override initData(): void {
    super.initData();
    this.lives = this.take("blood", 0);
    this.seconds = this.take("time", 0);
    this.goal = this.take("score", 400);
    this.speed = this.take("speed", 2);
  }

  protected override initUI(): void {
    super.initUI();
    for (const { hidden } of this.spots) hidden.visible = false;
  }

  protected override begin(): void {
    super.begin();
    // At the usual speed of 2 a card comes every 1000 ms, and its 250 out, 500 waiting and 250
    // back fill just that time.
    this.play.every(2000 / this.speed, () => this.#peep());
  }

  #peep(): void {
    const item = this.drawMixed();
    if (!item) return;
    const spot = oneOf(this.spots);
    const { hidden, out } = spot;
    // The same spot may be drawn again; its old motion would otherwise go on pulling at the new
    // card.
    Motion.stopAll(hidden);
    hidden.cell.setData(item);
    Object.assign(hidden, { x: 0, y: 0, alpha: 0, zoom: 1, visible: true });
    SoundManager.playEffect("drop_mp3");
    this.scope
      .move(hidden)
      .to({ ...out, alpha: 1 }, 500 / this.speed)
      .wait(1000 / this.speed)
      .to({ x: 0, y: 0, alpha: 0 }, 500 / this.speed)
      .call(() => {
        hidden.visible = false;
      });
    this.#catch.end();
    this.#catch = this.play.child();
    this.#catch.touch(hidden, {
      begin: () => {
        // Closed before judging, so that a second touch can't count the same card twice.
        this.#catch.end();
        this.#judge(item, spot);
      },
    });
  }

  #judge(item: WordItem, { hidden }: Spot): void {
    if (this.isRight(item)) {
      Utils.btnClickEff(hidden, true, false);
      SoundManager.playEffect("buling_mp3");
      this.say(item.sound);
    } else {
      hidden.visible = false;
      this.explode(hidden);
    }
    this.count(item, hidden);
  }
}
