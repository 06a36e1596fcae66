import { type Drawing, drawing, icon, shade, tag } from "./drawing";

const WIDTH = 1334;

interface Waves {
  colors: [top: string, bottom: string];
  /** Their mean height, and how far they leave it. */
  y: number;
  by: number;
  count: number;
}

/** An icon on its lower edge. */
export type Standing = [name: string, x: number, foot: number, size: number];

/** Land or water that goes by, with things between its far waves and its near ones. The next strip joins smoothly. */
export const strip = (height: number, things: Standing[], far: Waves, near: Waves): Drawing =>
  drawing(
    WIDTH + 2,
    height,
    waves(far, height),
    ...things.map(([name, x, foot, size]) => icon(name, x, foot - size, size)),
    waves(near, height),
  );

function waves({ colors, y, by, count }: Waves, height: number): string {
  const points = Array.from({ length: 69 }, (_, i) => {
    const x = i * 20 - 10;
    return `${x} ${(y - by * Math.cos((x / WIDTH) * 2 * Math.PI * count)).toFixed(1)}`;
  });
  const { defs, fill } = shade(`waves${count}`, ...colors);
  return defs + tag("path", { d: `M-10 ${height}L${points.join("L")}L1350 ${height}Z`, fill });
}
