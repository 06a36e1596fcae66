import { FillGradient } from "pixi.js";
import { Scope } from "../Scope";
import { Shape } from "./Shape";
import { View } from "./View";

export interface ButtonStyle {
  width: number;
  height: number;
  /** Top and bottom of the face, and the edge below it. */
  colors: [top: string, bottom: string, edge: string];
  radius?: number;
  border?: number;
  /** How high the edge stands; a press pushes the face down on it. */
  depth?: number;
}

/** A button that looks as if it could be pressed, and goes down when it is. x and y are its middle. */
export class Button extends View {
  readonly #face = new View();
  readonly #scope = new Scope();

  constructor(
    readonly style: ButtonStyle,
    ...content: View[]
  ) {
    super();
    const { width, height, depth = 8 } = style;
    this.addChild(this.#edge(), this.#face);
    this.#face.addChild(this.#front(), ...content);
    for (const view of content) view.position.set(view.x + width / 2, view.y + height / 2);
    this.sized(width, height + depth);
    this.pivot.set(width / 2, height / 2);
    this.touchable = true;
    this.cursor = "pointer";
    this.#scope.touch(this, {
      begin: ({ finger }) => {
        this.#face.y = depth * 0.7;
        // Heard by the page: the button itself may have left the stage by then.
        const rise = ({ pointerId }: PointerEvent) => {
          if (pointerId !== finger) return;
          removeEventListener("pointerup", rise);
          if (!this.destroyed) this.#face.y = 0;
        };
        addEventListener("pointerup", rise);
      },
    });
  }

  override destroy(options?: Parameters<View["destroy"]>[0]): void {
    this.#scope.end();
    super.destroy(options);
  }

  #edge(): Shape {
    const { width, height, colors, radius = Math.min(width, height) / 2, depth = 8 } = this.style;
    const shape = new Shape();
    for (const [grow, alpha] of [
      [6, 0.05],
      [3, 0.07],
      [0, 0.09],
    ] as const) {
      shape.draw
        .roundRect(-grow, depth + 6 - grow, width + 2 * grow, height + 2 * grow, radius + grow)
        .fill({ color: "#2b3a67", alpha });
    }
    shape.draw.roundRect(0, depth, width, height, radius).fill(colors[2]);
    return shape;
  }

  #front(): Shape {
    const { width, height, colors, radius = Math.min(width, height) / 2, border = 5 } = this.style;
    const shape = new Shape();
    shape.draw.roundRect(0, 0, width, height, radius).fill("#ffffff");
    shape.draw
      .roundRect(border, border, width - 2 * border, height - 2 * border, radius - border)
      .fill(vertical(colors[0], colors[1]));
    return shape;
  }
}

/** Each is a texture of its own, so all shapes of the same colours share one. */
const gradients = new Map<string, FillGradient>();

/** A fill that changes from the top of the shape to its bottom. */
export function vertical(top: string, bottom: string): FillGradient {
  const key = top + bottom;
  const colorStops = [top, bottom].map((color, offset) => ({ offset, color }));
  if (!gradients.has(key)) gradients.set(key, new FillGradient({ end: { x: 0, y: 1 }, colorStops }));
  return gradients.get(key)!;
}
