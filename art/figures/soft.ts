/** A colour made lighter (towards 1) or darker (towards -1). */
export function shade(colour: string, by: number): string {
  const target = by > 0 ? 255 : 0;
  const parts = [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
  return `#${parts
    .map((part) =>
      Math.round(part + (target - part) * Math.abs(by))
        .toString(16)
        .padStart(2, "0"),
    )
    .join("")}`;
}

/** A path filled with one colour in the light of the picture set, which comes from the upper left. */
export function soft(path: string, colour: string): string {
  const id = `soft${colour.slice(1)}`;
  const stops = [0.28, 0, -0.16].map(
    (by, i) => `<stop offset="${i / 2}" stop-color="${shade(colour, by)}"/>`,
  );
  return `<linearGradient id="${id}" x1=".25" y1="0" x2=".7" y2="1">${stops.join("")}</linearGradient><path d="${path}" fill="url(#${id})"/>`;
}

/** A path drawn with a round pen, with a light along its upper side. */
export function tube(path: string, colour: string, width: number): string {
  const line = (stroke: string, size: number, more = "") =>
    `<path d="${path}" fill="none" stroke="${stroke}" stroke-width="${size}" stroke-linecap="round" stroke-linejoin="round"${more}/>`;
  const lift = ` transform="translate(${-width * 0.1} ${-width * 0.12})" opacity=".7"`;
  return (
    line(shade(colour, -0.12), width) +
    line(colour, width * 0.8) +
    line(shade(colour, 0.3), width * 0.3, lift)
  );
}

export function oval(x: number, y: number, rx: number, ry = rx): string {
  return `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0Z`;
}

export function rounded(
  x: number,
  y: number,
  width: number,
  height: number,
  r = Math.min(width, height) / 2,
): string {
  const arc = (dx: number, dy: number) => `a${r} ${r} 0 0 1 ${dx} ${dy}`;
  return `M${x + r} ${y}h${width - 2 * r}${arc(r, r)}v${height - 2 * r}${arc(-r, r)}h${2 * r - width}${arc(-r, -r)}v${2 * r - height}${arc(r, -r)}Z`;
}
