import { ColorData } from "#core/constants";
import { Utils } from "#core/Utils";
import type { Timer } from "#platform/clock";
import type { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import { Component, Skinned } from "#platform/view/Component";
import { StrokeStepSkin } from "#skins/games/strokes";
import { beckon, showDuring } from "../motions";
import { ink } from "./ink";
import { along, type Point } from "./lines";
import type { Piece } from "./Pen";
import type { Coloured } from "./Trace";
import type { Stroke } from "./writing";

/** The hand goes from place to place, this far apart, in this time. */
const LEG = 100;
const LEG_MS = 300;
const BACK_MS = 10;
/** Between the dots along the way. */
const DOTS = 36;
/** Further than a curved stroke reaches from the middle that it turns about. */
const RADIUS = 500;
/** A dot would vanish under its marks: its number stands beside it, and the hand comes up to it from afar. */
const BESIDE_DOT = { number: -52, near: 14, far: 60 };

/** One stroke: it shows the way to the finger and takes on colour behind it. */
export class StrokeStep extends Skinned(StrokeStepSkin, Component) implements Piece {
  #play?: Scope;
  #hint?: Motion;
  #back?: Timer;

  constructor(
    readonly stroke: Stroke,
    number: number,
    readonly color: number,
  ) {
    super();
    ink(this.bg, stroke.way, stroke.pen, ColorData.White);
    // No white may shine through at the edge.
    ink(this.clip, stroke.way, stroke.pen + 2, ColorData.White);
    this.Img_StartPoint.source = `${2 * number - 1}_png`;
    const [x, y] = stroke.way[0]!;
    const aside = this.#isDot ? BESIDE_DOT.number : 0;
    this.Img_StartPoint.position.set(x + aside, y + aside);
    this.Img_EndPoint.source = `${2 * number}_png`;
    this.Img_EndPoint.position.set(...stroke.way.at(-1)!);
    // Until it is this stroke's turn.
    for (const mark of [this.Img_StartPoint, this.Img_EndPoint]) mark.alpha = 0.3;
    this.Img_Finger.visible = false;
  }

  get #isDot(): boolean {
    return this.stroke.way.length === 1;
  }

  /** Shows where the stroke begins and ends, or no longer. */
  mark(shown: boolean): void {
    this.Img_StartPoint.visible = shown;
    this.Img_EndPoint.visible = shown && !this.#isDot;
  }

  /** From now on, and as long as the scope lasts, the stroke can be traced. */
  start(play: Scope): void {
    this.#play = play;
    this.mark(true);
    showDuring(play, this.Img_Finger);
    for (const mark of [this.Img_StartPoint, this.Img_EndPoint]) {
      mark.alpha = 1;
      beckon(mark, play);
    }
    for (const [x, y] of along(this.stroke.way, DOTS)) this.bg.draw.circle(x, y, 4).fill("#a9c3e8");
    this.#showWay();
  }

  /** Whether a touch here begins a trace. */
  begin(at: Point): boolean {
    const begins = this.stroke.trace.begin(at);
    if (begins) this.#back?.stop();
    return begins;
  }

  /** Colours the stroke up to the finger, unless that ends the trace. */
  move(at: Point): "on" | "lost" | "done" {
    const result = this.stroke.trace.move(at);
    if (result === "done") this.#finish();
    else if (result === "lost") this.end();
    else this.#colour(result, at);
    return typeof result === "string" ? result : "on";
  }

  /** The finger was lifted or lost its way: the stroke is to be traced from its start. */
  end(): void {
    this.#showWay();
    this.#back = this.#play!.every(BACK_MS, () => this.#runBack());
    this.#runBack();
  }

  #runBack(): void {
    const left = this.stroke.trace.back();
    if (left) this.#fill(left);
    else {
      this.#back?.stop();
      this.fill.draw.clear();
    }
  }

  #finish(): void {
    this.#hide();
    this.mark(false);
    this.fill.draw.clear();
    this.bg.draw.clear();
    ink(this.bg, this.stroke.way, this.stroke.pen, this.color);
  }

  /** The hand goes with a finger that is followed along the line. */
  #colour(shape: Coloured, at: Point): void {
    this.#hide();
    this.#fill(shape);
    if (!Array.isArray(shape)) return;
    this.Img_Finger.position.set(...at);
    this.Img_Finger.visible = true;
  }

  #fill(shape: Coloured): void {
    this.fill.draw.clear();
    if (Array.isArray(shape)) ink(this.fill, shape, this.stroke.pen + 2, this.color);
    else if ("from" in shape) {
      const { from, to, anticlockwise } = shape;
      Utils.drawSector(shape, RADIUS, [from, to], this.color, anticlockwise, this.fill);
    } else {
      const { x, y, width, height } = shape;
      Utils.drawRect(x, y, width, height, this.color, this.fill);
    }
  }

  /** A hand goes from the start to the end, again and again. */
  #showWay(): void {
    const hand = this.Img_Finger;
    const { way } = this.stroke;
    const { near, far } = BESIDE_DOT;
    const [start, ...others] = this.#isDot
      ? [far, near, near, far].map((by): Point => [way[0]![0] + by, way[0]![1] + by])
      : along(way, LEG);
    this.#hint?.stop();
    hand.visible = true;
    const hint = this.#play!.move(hand).call(() => hand.position.set(...start!));
    for (const [x, y] of others) hint.to({ x, y }, LEG_MS);
    this.#hint = hint.loop();
  }

  #hide(): void {
    this.#hint?.stop();
    this.Img_Finger.visible = false;
  }
}
