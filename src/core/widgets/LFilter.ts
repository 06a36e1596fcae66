import { CanvasFilterSystem, ColorMatrixFilter } from "pixi.js";

type Row = [r: number, g: number, b: number, a: number, offset: number];

/** `css` does the same on a plain canvas. */
function filter(css: string, red: Row, green: Row, blue: Row): ColorMatrixFilter {
  const made = new ColorMatrixFilter({ resolution: "inherit" });
  made.matrix = [...red, ...green, ...blue, 0, 0, 0, 1, 0];
  return Object.assign(made, { getCanvasFilterString: () => css });
}

const GREY: Row = [0.3086, 0.6094, 0.082, 0, 0];
const NONE: Row = [0, 0, 0, 0, 0];

/** Colour filters; each read makes a new one. The shape of the picture stays. */
export class LFilter {
  static get WhiteFilter(): ColorMatrixFilter {
    return filter("brightness(0) invert(1)", [1, 0, 0, 0, 1], [0, 1, 0, 0, 1], [0, 0, 1, 0, 1]);
  }

  static get GreyFilter(): ColorMatrixFilter {
    return filter("grayscale(1)", GREY, GREY, GREY);
  }

  static get BlackFilter(): ColorMatrixFilter {
    return filter("brightness(0)", NONE, NONE, NONE);
  }
}

// A plain canvas would filter all of itself for each picture.
const { push } = CanvasFilterSystem.prototype;
CanvasFilterSystem.prototype.push = function (instruction) {
  instruction.filterEffect.filterArea = instruction.container?.getLocalBounds().rectangle;
  push.call(this, instruction);
};
