/*
 * Keeps one bubble view in use for the whole game and takes a touch on it as the answer. A
 * repeating timer fills it with a newly drawn item, moves it to a random spot and lets it grow and
 * shrink; a touch hides it, plays the effects for right or wrong and passes the item on to be
 * counted. The item is read back from the bubble itself, so what is shown and what is judged are
 * the same.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { chance } from "#platform/chance";
import { ease } from "#platform/ease";
import { Skinned } from "#platform/view/Component";
import { GameBubbleSkin } from "#skins/games/tapping";
import { ScoreGame } from "../ScoreGame";
import { burst } from "../shared/burst";

/** Bubbles come one at a time: burst those that hold something of the lesson. */
export class BubblePanel extends Skinned(GameBubbleSkin, ScoreGame) {
  static get Ins(): BubblePanel {
    return single(BubblePanel);
  }

  protected override readonly rules = {
    music: "bgm_9_mp3",
    grounds: ["dsbg02_png", "dsbg05_png"],
    scenery: true,
  };

  protected override initData(): void {
    super.initData();
    this.lives = this.carry("blood", 0);
    this.seconds = this.carry("time", 0);
    this.goal = this.carry("score", 400);
    this.speed = this.carry("speed", 1);
  }

  protected override begin(): void {
    super.begin();
    this.bubble.visible = false;
    this.play.touch(this.bubble, { begin: () => this.#burst() });
    // At speed 1 a bubble comes every 2000 ms and lives 500 + 1000 + 300 = 1800 ms, so it has
    // shrunk away before the view is used again. Both times are divided by the speed, which keeps
    // that order at a higher one.
    this.play.every(2000 / this.speed, () => this.#blow());
  }

  #blow(): void {
    const item = this.drawMixed();
    if (!item) return;
    const { bubble, GP_Content, speed } = this;
    bubble.cell.setData(item);
    bubble.position.set(chance.random() * GP_Content.width, chance.random() * GP_Content.height);
    bubble.zoom = 0.01;
    bubble.visible = true;
    this.scope
      .move(bubble)
      .to({ zoom: 1 }, 500 / speed, ease.backOut)
      .wait(1000 / speed)
      .to({ zoom: 0 }, 300 / speed);
  }

  #burst(): void {
    const { bubble } = this;
    const item = bubble.Data!;
    bubble.visible = false;
    if (this.isRight(item)) {
      SoundManager.playEffect("paopaoposui_mp3");
      burst("paopaoposui", bubble, this, this.scope);
      this.say(item.sound);
    } else {
      this.explode(bubble);
    }
    this.count(item, bubble);
  }
}
