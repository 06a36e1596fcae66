import { Label, type LabelStyle } from "./Label";
import { Picture } from "./Picture";
import { Shape } from "./Shape";
import { note } from "./skin";
import { type Pin, View } from "./View";

/** Where a part stands. With `center`, x and y are its middle, about which it also turns and grows. */
export interface Place {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  center?: boolean;
  pin?: Pin;
  name?: string;
  alpha?: number;
  angle?: number;
  zoom?: number;
  visible?: boolean;
}

export function place<V extends View>(view: V, at: Place): V {
  if (at.width !== undefined) view.width = at.width;
  if (at.height !== undefined) view.height = at.height;
  if (at.center) view.anchor();
  view.position.set(at.x ?? 0, at.y ?? 0);
  if (at.pin) view.pin = at.pin;
  if (at.name) view.label = at.name;
  if (at.alpha !== undefined) view.alpha = at.alpha;
  if (at.angle) view.angle = at.angle;
  if (at.zoom !== undefined) view.zoom = at.zoom;
  if (at.visible === false) view.visible = false;
  return note(view);
}

export function group(at: Place, ...children: View[]): View {
  const view = new View();
  if (children.length > 0) view.addChild(...children);
  return place(view, at);
}

/** Puts a component of its own class into a skin. */
export const part = <V extends View>(view: V, at: Place = {}): V => place(view, at);

/** `fit` shows the picture as large as that box allows. */
export function image(source: string, at: Place & { fit?: number | [number, number] } = {}): Picture {
  const picture = new Picture(source);
  if (at.fit !== undefined) {
    const [width, height] = [at.fit, at.fit].flat() as [number, number];
    picture.fit(width, height);
  }
  return place(picture, at);
}

export const label = (text: string | number, style: LabelStyle & Place & { atMost?: number } = {}): Label => {
  const view = new Label(text, style);
  if (style.atMost) view.atMost(style.atMost);
  return place(view, style);
};

export interface BoxStyle {
  color?: number | string;
  alpha?: number;
  radius?: number;
  border?: { color: number | string; width: number };
}

/** A filled rectangle; with `pin: { fill: true }` it follows its parent's size. */
export class Box extends Shape {
  constructor(readonly style: BoxStyle = {}) {
    super();
  }

  override layout(): void {
    if (!this.draw) return;
    const { color = 0, alpha = 1, radius = 0, border } = this.style;
    this.draw.clear().roundRect(0, 0, Math.max(0, this.width), this.height, radius).fill({ color, alpha });
    if (border) this.draw.stroke({ ...border, alignment: 1 });
  }
}

export function box(width: number, height: number, style: BoxStyle & Place = {}): Box {
  const { alpha, ...at } = style;
  const view = new Box(style);
  return place(view, { width, height, ...at });
}

/** Children side by side, from left to right. */
export class Row extends View {
  constructor(
    readonly gap = 0,
    ...children: View[]
  ) {
    super();
    this.fill(...children);
  }

  /** Puts these into the row, in place of what was there. */
  fill(...children: View[]): void {
    this.destroyChildren();
    if (children.length > 0) this.addChild(...children);
    this.arrange();
  }

  arrange(): void {
    let x = 0;
    for (const child of this.children as View[]) {
      child.x = x + child.pivot.x * child.scale.x;
      x += child.width * child.scale.x + this.gap;
    }
  }
}

export const row = (gap: number, at: Place, ...children: View[]): Row => place(new Row(gap, ...children), at);
