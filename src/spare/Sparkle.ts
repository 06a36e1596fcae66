import { chance } from "../platform/chance";
import { clock } from "../platform/clock";
import { Motion } from "../platform/Motion";
import { Picture } from "../platform/view/Picture";
import { View } from "../platform/view/View";

const SIZE = 120;

/** Sends out streaks of light, one every so many milliseconds, until it is destroyed. */
export class Sparkle extends View {
  #timer;

  constructor(readonly emission: number) {
    super();
    this.sized(SIZE).anchor();
    this.#timer = clock.every(emission, () => this.#emit());
  }

  override destroy(options?: Parameters<View["destroy"]>[0]): void {
    this.#timer.stop();
    super.destroy(options);
  }

  #emit(): void {
    const middle = SIZE / 2;
    const angle = 2 * Math.PI * chance.random();
    const streak = new Picture("flash_png").anchor();
    streak.width = 25;
    streak.height = 7;
    streak.position.set(middle);
    streak.rotation = angle;
    this.addChild(streak);
    new Motion(streak)
      .to(
        { x: middle * (Math.cos(angle) + 1), y: middle * (Math.sin(angle) + 1), zoom: 0.2 },
        350 + 100 * chance.random(),
      )
      .call(() => streak.destroy({ children: true }));
  }
}
