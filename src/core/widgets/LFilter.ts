import { ColorMatrixFilter } from "pixi.js";

type Row = [r: number, g: number, b: number, a: number, offset: number];

function filter(red: Row, green: Row, blue: Row): ColorMatrixFilter {
  const made = new ColorMatrixFilter({ resolution: "inherit" });
  made.matrix = [...red, ...green, ...blue, 0, 0, 0, 1, 0];
  return made;
}

const GREY: Row = [0.3086, 0.6094, 0.082, 0, 0];
const NONE: Row = [0, 0, 0, 0, 0];

/** Colour filters; each read makes a new one. The shape of the picture stays. */
export class LFilter {
  static get WhiteFilter(): ColorMatrixFilter {
    return filter([1, 0, 0, 0, 1], [0, 1, 0, 0, 1], [0, 0, 1, 0, 1]);
  }

  static get GreyFilter(): ColorMatrixFilter {
    return filter(GREY, GREY, GREY);
  }

  static get BlackFilter(): ColorMatrixFilter {
    return filter(NONE, NONE, NONE);
  }
}
