import type { PointData } from "pixi.js";
import { Config } from "#platform/Config";
import { between, shuffle, someOf } from "#platform/chance";
import { ease } from "#platform/ease";
import { Clip } from "#platform/figure/Clip";
import { Figure } from "#platform/figure/Figure";
import { Motion } from "#platform/Motion";
import { Shape } from "#platform/view/Shape";
import type { View } from "#platform/view/View";
import { SoundManager } from "./SoundManager";
import { UIManager } from "./UIManager";

export interface FigureOptions {
  motion?: string;
  x?: number;
  y?: number;
  scaleX?: number;
  scaleY?: number;
}

export class Utils {
  /** Answers a touch: the target pulses and clicks. */
  static btnClickEff(target?: View, scale = true, sound = true): void {
    if (target && scale) new Motion(target).to({ zoom: 1.2 }, 100).to({ zoom: 1 }, 100);
    if (sound) SoundManager.playClickSound();
  }

  /** Puts an animated figure into a view, or above all screens. None comes when there is none of that name. */
  static playDb(name: string, parent?: View, options: FigureOptions = {}): Figure | undefined {
    const { motion, x = 0, y = 0, scaleX = 1, scaleY = scaleX } = options;
    const figure = Figure.make(name);
    if (!figure) return undefined;
    figure.position.set(x, y);
    figure.scale.set(scaleX, scaleY);
    if (parent) parent.addChild(figure);
    else UIManager.addAnim(figure);
    if (motion !== undefined) figure.play(motion || undefined);
    return figure;
  }

  static createMovieClip(name: string): Clip | undefined {
    return Clip.make(name);
  }

  /** The angle of a point around a centre, clockwise from the right, 0 up to 2 pi. */
  static getAngle(point: PointData, centre: PointData): number {
    const angle = Math.atan2(point.y - centre.y, point.x - centre.x);
    return angle < 0 ? angle + 2 * Math.PI : angle;
  }

  /** The number that the server checks a challenge's score by. */
  static sTrans(score: number): number {
    return score * Config.checkFactor + Config.checkOffset;
  }

  /** Sinks by the amplitude and rises again. */
  static floatUpdown(target: View, period: number, loop: boolean, amplitude = 10): Motion<View> {
    const { y } = target;
    const motion = new Motion(target)
      .to({ y: y + amplitude }, period / 2, ease.circIn)
      .to({ y }, period / 2, ease.circOut);
    return loop ? motion.loop() : motion;
  }

  /** Turns once round. */
  static rotate(target: View, period: number, loop: boolean, clockwise = true): Motion<View> {
    const motion = new Motion(target)
      .call(() => {
        target.angle = 0;
      })
      .to({ angle: clockwise ? 360 : -360 }, period);
    return loop ? motion.loop() : motion;
  }

  /** Fills a rectangle, in the given drawing or in a new one. */
  static drawRect(
    x: number,
    y: number,
    width: number,
    height: number,
    color: number,
    shape = new Shape(),
  ): Shape {
    shape.draw.rect(x, y, width, height).fill(color);
    return shape;
  }

  /** Fills what lies between an arc and its chord. */
  static drawArc(
    { x, y }: PointData,
    radius: number,
    [from, to]: [from: number, to: number],
    color: number,
    anticlockwise = false,
    shape = new Shape(),
  ): Shape {
    shape.draw.beginPath().arc(x, y, radius, from, to, anticlockwise).fill(color);
    return shape;
  }

  /** Fills a slice of a disc. */
  static drawSector(
    { x, y }: PointData,
    radius: number,
    [from, to]: [from: number, to: number],
    color: number,
    anticlockwise = false,
    shape = new Shape(),
  ): Shape {
    shape.draw.beginPath().moveTo(x, y).arc(x, y, radius, from, to, anticlockwise).fill(color);
    return shape;
  }

  /** A red disc that fills by a degree a frame, again and again, as long as it is shown. */
  static getSectorProgress(): Shape {
    const shape = new Shape();
    let degrees = 0;
    shape.onRender = () => {
      degrees = (degrees % 360) + 1;
      shape.draw.clear();
      Utils.drawSector({ x: 50, y: 50 }, 50, [0, (degrees * Math.PI) / 180], 0xff0000, false, shape);
    };
    return shape;
  }

  /** The fields of an address's query; one that comes more than once has a list. */
  static parseQuery(query = location.search): Record<string, string | string[]> {
    const fields = new URLSearchParams(query.split("?")[1]);
    return Object.fromEntries(
      [...new Set(fields.keys())].map((key) => {
        const values = fields.getAll(key);
        return [key, values.length > 1 ? values : values[0]!];
      }),
    );
  }

  /** Shuffles the list itself. */
  static readonly shuffle = shuffle;

  /** A whole number from min up to, but not including, max. */
  static readonly getRandom = between;

  /** Some of the list's elements, in random order. */
  static readonly getRandomArrayElements = someOf;
}
