/*
 * Sends up a wave of items at a steady beat, each from a hole of its own, and counts those that
 * are hit. Every wave has its own scope for touches, and starting the next ends the one before, so
 * a hole answers for its present item alone. The speed shortens both the beat and the movement.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { someOf } from "#platform/chance";
import { ease } from "#platform/ease";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { GameHamsterSkin, type Hole } from "#skins/games/tapping";
import { ScoreGame } from "../ScoreGame";

/** As many come up at once. */
const MOST = 6;
/** Where what comes up is out of sight, and where it waits. */
const DOWN = 70;
const UP = -237;

/** Wave after wave comes up from the holes: hit what belongs to the lesson. */
export class HamsterPanel extends Skinned(GameHamsterSkin, ScoreGame) {
  static get Ins(): HamsterPanel {
    return single(HamsterPanel);
  }

  protected override readonly rules = {
    music: "bgm_10_mp3",
    grounds: ["dsbg10_png", "dsbg04_png"],
    scenery: true,
  };
  #wave = new Scope();

  protected override initData(): void {
    super.initData();
    this.seconds = this.take("time", 90);
    this.goal = this.take("score", 400);
    this.speed = this.take("speed", 1);
  }

  protected override begin(): void {
    super.begin();
    for (const { content } of this.holes) Object.assign(content, { y: DOWN, visible: false });
    this.play.every(2000 / this.speed, () => this.#sendUp());
    this.#sendUp();
  }

  #sendUp(): void {
    // Without this the handlers of the last wave would stay on the holes, and one hit would count
    // for an old item as well.
    this.#wave.end();
    this.#wave = this.play.child();
    // A shuffled copy gives each item a different hole by its index and leaves the skin's own
    // order alone.
    const holes = Utils.shuffle([...this.holes]);
    someOf([...this._items, ...this.others], MOST).forEach((item, i) => {
      this.#show(item, holes[i]!);
    });
  }

  #show(item: WordItem, { card, content, hamster, glare }: Hole): void {
    card.cell.setData(item);
    // A bomb shows the glare in place of the hamster and the card's surface; both are set each
    // time because the holes are used again.
    glare.visible = this.isBomb(item);
    for (const part of [hamster, card.surface]) part.visible = !glare.visible;
    content.visible = true;
    const ms = 500 / this.speed;
    // Up, wait and down take 500 ms each at speed 1, so 1500 ms in all, and the hole is empty
    // again before the next wave at 2000 ms.
    this.scope.move(content).to({ y: UP }, ms, ease.backOut).wait(ms).to({ y: DOWN }, ms);
    const touches = this.#wave.touch(content, {
      begin: () => {
        // One hit for each item: further touches on the same hole do nothing until the next wave.
        touches.stop();
        Utils.btnClickEff(card, true, false);
        if (this.isRight(item)) SoundManager.playEffect("buling_mp3");
        else this.explode(card);
        this.say(item.sound);
        this.count(item, card);
      },
    });
  }
}
