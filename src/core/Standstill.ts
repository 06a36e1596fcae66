import type { PointData } from "pixi.js";
import { pixels } from "#platform/resources/Pixels";
import { stage } from "#platform/stage";
import { Component, Skinned } from "#platform/view/Component";
import { StandstillSkin } from "#skins/widgets";
import { Panel } from "./Panel";
import { UIManager } from "./UIManager";
import { Utils } from "./Utils";

/** On a good line a picture comes before anybody misses it. */
const SOON_MS = 300;
const GROUND = 225;
const HOP = { height: 40, ms: 700 };

/** Hops above a game while pictures that it shows are on their way: then its time stands still. */
export class Standstill extends Skinned(StandstillSkin, Component) {
  readonly #rabbit = Utils.playDb("rabbit", this.plate, { scaleX: 0.7 });
  #waited = 0;

  constructor() {
    super();
    this.pin = { fill: true };
    this.eventMode = "none";
  }

  lasts(passed: number): boolean {
    const lasts = this.#wayOut !== undefined;
    this.#waited = lasts ? this.#waited + passed : 0;
    if (this.#waited > SOON_MS) this.#show();
    else this.removeFromParent();
    return lasts;
  }

  /** Only the way out of the game hears a touch. A finger that was down before may still end what it means. */
  hears(point: PointData): boolean {
    return this.#wayOut?.holds(point, stage.root) ?? true;
  }

  /** That of the game that waits; a touch may come before the first frame in which it does. */
  get #wayOut(): Panel["wayOut"] {
    // What only flashes over a game, which goes on below, lets touches through.
    const game = UIManager.uiLayer.children.findLast(({ eventMode }) => eventMode !== "none");
    const wayOut = game instanceof Panel ? game.wayOut : undefined;
    return wayOut && pixels.isAwaited(game!) ? wayOut : undefined;
  }

  #show(): void {
    if (!this.parent) {
      stage.root.addChild(this);
      this.sized(stage.width, stage.height);
    }
    const height = HOP.height * Math.abs(Math.sin((Math.PI * this.#waited) / HOP.ms));
    this.#rabbit?.position.set(this.plate.width / 2, GROUND - height);
  }
}
