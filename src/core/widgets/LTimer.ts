import { clock, type Timer } from "#platform/clock";
import { Motion } from "#platform/Motion";
import { Component, Skinned } from "#platform/view/Component";
import { LTimerSkin } from "#skins/widgets";

/** A countdown in seconds. It shows 0 for a second before time is up. */
export class LTimer extends Skinned(LTimerSkin, Component) {
  Time_All = 60;
  Time_Curent = 60;
  #tick?: Timer;
  #pulse?: Motion;
  #onEnd?: () => void;
  #onUpdate?: () => void;

  start(seconds: number, onEnd?: () => void, onUpdate?: () => void): void {
    this.stop();
    this.Time_All = seconds;
    this.Time_Curent = seconds;
    this.#onEnd = onEnd;
    this.#onUpdate = onUpdate;
    this.LB_Time.text = seconds;
    this.#tick = clock.every(1000, () => this.updateTime());
  }

  /** More time; the seconds keep their beat. */
  add(seconds: number): void {
    this.Time_Curent += seconds;
    this.LB_Time.text = this.Time_Curent;
    if (this.Time_Curent >= 10) this.#calm();
  }

  stop(): void {
    this.#tick?.stop();
    this.#calm();
  }

  #calm(): void {
    this.#pulse?.stop();
    this.#pulse = undefined;
    this.GP_Timer.zoom = 1;
  }

  updateTime(): void {
    this.Time_Curent--;
    if (this.Time_Curent < 0) {
      this.stop();
      this.#onEnd?.();
      return;
    }
    if (this.Time_Curent < 10) {
      this.#pulse ??= new Motion(this.GP_Timer)
        .to({ zoom: 1.2 }, 350)
        .wait(150)
        .to({ zoom: 1 }, 350)
        .wait(150)
        .loop();
    }
    this.LB_Time.text = this.Time_Curent;
    this.#onUpdate?.();
  }

  /** Three stars with two thirds of the time left, two with one third. */
  getStarLevel(): number {
    const third = this.Time_All / 3;
    if (this.Time_Curent >= third * 2) return 3;
    return this.Time_Curent >= third ? 2 : 1;
  }
}
