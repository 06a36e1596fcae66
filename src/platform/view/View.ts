import { Container, type DestroyOptions, type Graphics, type PointData, Rectangle } from "pixi.js";
import { Motion } from "../Motion";

/**
 * Where a view stands in its parent, kept when the parent's size changes. Distances are measured from the edge
 * of that name; `centerX` and `centerY` are offsets from the middle.
 */
export interface Pin {
  left?: number;
  right?: number;
  top?: number;
  bottom?: number;
  centerX?: number;
  centerY?: number;
  /** As wide and high as the parent. */
  fill?: boolean;
}

/**
 * A container with a size of its own: `width` and `height` are that size, whatever the scale, so they are right
 * at once and don't change with what moves inside. Without one given, a view is as large as its content.
 */
export class View extends Container {
  /** Nothing else masks on a plain canvas. */
  declare mask: Graphics | null;
  #pin?: Pin;
  #width?: number;
  #height?: number;
  #anchor?: [x: number, y: number];
  /** A touch on this other view, while it shows, is one on this view: so a hand may lie on what it points at. */
  reach?: View;

  /** A pinned view takes its place in whatever view of a given size it is put into. */
  get pin(): Pin | undefined {
    return this.#pin;
  }

  set pin(pin: Pin | undefined) {
    const settle = () => {
      if (this.parent instanceof View && this.parent.#width !== undefined) this.#place(this.parent);
    };
    if (!this.#pin) this.on("added", settle);
    this.#pin = pin;
    settle();
  }

  override get width(): number {
    return this.#width ?? this.#content().width;
  }

  override set width(value: number) {
    this.#width = value;
    this.resized();
  }

  override get height(): number {
    return this.#height ?? this.#content().height;
  }

  override set height(value: number) {
    this.#height = value;
    this.resized();
  }

  /** Both scales as one number, so that it can be moved. */
  get zoom(): number {
    return this.scale.x;
  }

  set zoom(value: number) {
    this.scale.set(value);
  }

  get scaleX(): number {
    return this.scale.x;
  }

  set scaleX(value: number) {
    this.scale.x = value;
  }

  get scaleY(): number {
    return this.scale.y;
  }

  set scaleY(value: number) {
    this.scale.y = value;
  }

  /** Lets the view be touched in all of its box, also where it shows nothing. */
  get touchable(): boolean {
    return this.eventMode === "static";
  }

  set touchable(value: boolean) {
    this.eventMode = value ? "static" : "passive";
    this.hitArea = value
      ? { contains: (x, y) => this.box().contains(x, y) || this.#reaches({ x, y }) }
      : null;
  }

  sized(width: number, height = width): this {
    this.width = width;
    this.height = height;
    return this;
  }

  /** Turns and scales about a point of its box, 0 to 1, which stands at x, y whatever size the view takes. */
  anchor(x = 0.5, y = x): this {
    this.#anchor = [x, y];
    this.#pivot();
    return this;
  }

  /** The view's box in its own units. */
  box(): Rectangle {
    const content = this.#width === undefined || this.#height === undefined ? this.#content() : undefined;
    return new Rectangle(
      this.#width === undefined ? content!.x : 0,
      this.#height === undefined ? content!.y : 0,
      this.#width ?? content!.width,
      this.#height ?? content!.height,
    );
  }

  /** The box that holds the view, in the units of another view, or of the stage. */
  boxIn(other: Container): Rectangle {
    return around(corners(this.box()).map((corner) => other.toLocal(corner, this)));
  }

  /** The middle of the view, in the units of another view, or of the stage. */
  middleIn(other: Container): PointData {
    const { x, y, width, height } = this.box();
    return other.toLocal({ x: x + width / 2, y: y + height / 2 }, this);
  }

  /** Whether a point of the other view, or of the stage, lies on this one. */
  holds(point: PointData, other: Container): boolean {
    const { x, y } = this.toLocal(point, other);
    return this.box().contains(x, y);
  }

  /** Takes all children off for good. */
  destroyChildren(): this {
    for (const child of this.removeChildren()) child.destroy({ children: true });
    return this;
  }

  /** What is gone moves no more. */
  override destroy(options?: DestroyOptions): void {
    Motion.stopAll(this);
    super.destroy(options);
  }

  /** Puts pinned children in their places. */
  layout(): void {
    for (const child of this.children) if (child instanceof View && child.pin) child.#place(this);
  }

  /** Keeps everything in place after a change of size. */
  protected resized(): void {
    this.layout();
    this.#pivot();
    if (this.pin && !this.pin.fill && this.parent instanceof View) this.#place(this.parent);
  }

  #reaches(point: PointData): boolean {
    const { reach } = this;
    return reach?.parent != null && reach.visible && reach.holds(point, this);
  }

  #pivot(): void {
    if (!this.#anchor) return;
    const { x, y, width, height } = this.box();
    this.pivot.set(x + width * this.#anchor[0], y + height * this.#anchor[1]);
  }

  #place(parent: View): void {
    const { left, right, top, bottom, centerX, centerY, fill } = this.pin!;
    const { width, height } = parent;
    if (fill) {
      // What moves in a screen isn't put back when another one opens above it.
      if (this.#width === width && this.#height === height) return;
      this.#width = width;
      this.#height = height;
      this.position.set(0);
      this.layout();
      return;
    }
    const box = this.box();
    const x0 = (box.x - this.pivot.x) * this.scale.x;
    const y0 = (box.y - this.pivot.y) * this.scale.y;
    const w = box.width * this.scale.x;
    const h = box.height * this.scale.y;
    if (left !== undefined) this.x = left - x0;
    else if (right !== undefined) this.x = width - right - w - x0;
    else if (centerX !== undefined) this.x = (width - w) / 2 + centerX - x0;
    if (top !== undefined) this.y = top - y0;
    else if (bottom !== undefined) this.y = height - bottom - h - y0;
    else if (centerY !== undefined) this.y = (height - h) / 2 + centerY - y0;
  }

  #content(): Rectangle {
    const boxes = this.children.filter((child) => child.visible).map(boxInParent);
    return boxes.length > 0 ? union(boxes) : new Rectangle();
  }
}

function boxInParent(child: Container): Rectangle {
  child.updateLocalTransform();
  const box = child instanceof View ? child.box() : child.getLocalBounds().rectangle;
  return around(corners(box).map((corner) => child.localTransform.apply(corner)));
}

const corners = ({ x, y, width, height }: Rectangle): PointData[] => [
  { x, y },
  { x: x + width, y },
  { x, y: y + height },
  { x: x + width, y: y + height },
];

/** The smallest box that holds all points. */
function around(points: PointData[]): Rectangle {
  const left = Math.min(...points.map((p) => p.x));
  const top = Math.min(...points.map((p) => p.y));
  const right = Math.max(...points.map((p) => p.x));
  const bottom = Math.max(...points.map((p) => p.y));
  return new Rectangle(left, top, right - left, bottom - top);
}

const union = (boxes: Rectangle[]) => around(boxes.flatMap(corners));
