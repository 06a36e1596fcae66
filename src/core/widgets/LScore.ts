/*
 * Keeps a running score against a goal and shows each change as a number flying over the plate.
 * The score itself changes at once, while the written one follows when gained points land, or
 * immediately when points are taken. All flights share the one label LB_Curent, so a new flight
 * cuts off the one before it.
 */
import type { PointData } from "pixi.js";
import { Motion } from "#platform/Motion";
import { stage } from "#platform/stage";
import { Component, Skinned } from "#platform/view/Component";
import { LScoreSkin } from "#skins/widgets";
import { ColorData } from "../constants";

/** The points, and the goal that wins the game. */
export class LScore extends Skinned(LScoreSkin, Component) {
  MaxScore = 400;
  CurentScore = 0;
  /** How the points are written. */
  wording = (points: number): string => `${points}/${this.MaxScore}`;
  #onEnd?: () => void;

  constructor() {
    super();
    // What flies in and out counts for nothing.
    this.sized(this.plate.width, this.plate.height);
  }

  init(max: number, onEnd?: () => void): void {
    this.MaxScore = max;
    this.CurentScore = 0;
    this.#onEnd = onEnd;
    this.showScore();
  }

  /** The points fly in from a place on the stage; the goal counts at once. */
  add(points: number, from?: PointData): void {
    // Those that still fly give way to these.
    if (this.LB_Curent.visible) this.showScore();
    this.CurentScore += points;
    // A given place is in stage coordinates and is converted to the plate's own; without one the
    // points rise from below the plate.
    const start = from ? this.toLocal(from, stage.root) : { x: this.width / 4 + 30, y: this.height * 4 };
    this.flyIn(points, start).call(() => {
      this.LB_Curent.visible = false;
      this.showScore();
    });
    if (this.CurentScore < this.MaxScore) return;
    const onEnd = this.#onEnd;
    // Cleared before the call, so the goal is told once per init, and a callback that calls init
    // again keeps its new handler.
    this.#onEnd = undefined;
    onEnd?.();
  }

  sub(points: number): void {
    this.CurentScore = Math.max(0, this.CurentScore - points);
    // Written before the flight starts, since fly stops a gain still under way, and with it the
    // step that would have written the score.
    this.showScore();
    this.fly(`-${points}`, ColorData.Red, { x: this.width / 4, y: this.height / 3 })
      .to({ y: this.height + 50, zoom: 1.2 }, 100)
      .wait(300)
      .to({ y: this.height * 4, alpha: 0, zoom: 1 }, 200);
  }

  showScore(): void {
    this.LB_Score.text = this.wording(this.CurentScore);
  }

  protected flyIn(points: number, start: PointData): Motion {
    return this.fly(`+${points}`, ColorData.Green, start)
      .to({ x: this.width / 4 + 30, y: this.height + 50, zoom: 1.2 }, 100)
      .wait(300)
      .to({ x: this.width / 4, y: this.height / 3, alpha: 0, zoom: 1 }, 200);
  }

  protected fly(text: string, color: number, { x, y }: PointData): Motion<LScore["LB_Curent"]> {
    const label = this.LB_Curent;
    // A flight that was cut off may leave the label half faded or enlarged, so everything that a
    // flight changes is set anew below.
    Motion.stopAll(label);
    label.text = text;
    label.color = color;
    label.position.set(x, y);
    label.visible = true;
    label.alpha = 1;
    label.zoom = 1;
    return new Motion(label);
  }
}
