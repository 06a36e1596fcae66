import type { PointData } from "pixi.js";

/**
 * How things are laid out: in rows of `line` from the ground up, the same with a single row in the middle, or in
 * columns of `line` from the left.
 */
export interface PropLayout {
  form: "rows" | "centred" | "columns";
  line: number;
  /** Side of the square that one thing takes. */
  size: number;
  width: number;
  height: number;
}

/** Where so many things stand, from the first line to what is left over. */
export function propPlaces(count: number, { form, line, size, width, height }: PropLayout): PointData[] {
  const full = Math.floor(count / line);
  const rest = count - full * line;
  return Array.from({ length: count }, (_, i) => {
    const row = Math.floor(i / line);
    const inRow = i % line;
    if (form === "columns") {
      if (row < full) return { x: size * row, y: height - size * (inRow + 1) };
      return { x: full ? size * full : (width - size) / 2, y: (height - size) / 2 };
    }
    const left = (width - size * (row < full ? line : rest)) / 2;
    const isAlone = form === "centred" && count <= line;
    return { x: left + size * inRow, y: isAlone ? (height - size) / 2 : height - size * (row + 1) };
  });
}
