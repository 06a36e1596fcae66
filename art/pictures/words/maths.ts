/*
 * Draws figures, money, clocks and rows of things, and gathers them in one record by name. The
 * keys for queues and crowds are made from the course's own tables, such as a thing's name
 * followed by its count, so a change there changes the keys here. The things in those rows are
 * looked up in `icons` while the module loads, and a name found neither in the topics nor in
 * `objects` makes loading fail.
 */
import { crowds } from "#course/questions/classMaths";
import { queues } from "#course/tables/maths/counting";
import { handsAt } from "#course/tables/maths/measuring";
import {
  box,
  type Drawing,
  disc,
  drawing,
  type HueName,
  hues,
  icon,
  ink,
  line,
  polygon,
  solid,
  tag,
  turned,
  write,
} from "../drawing";
import { topics } from "../topics";

/** A plane figure is flat: with light and shade a circle would be a ball. */
const shape = (hue: HueName, d: string) =>
  drawing(200, 200, line(d, hues[hue][2], 7, { fill: hues[hue][1] }));

const shapes = {
  circle: shape("red", "M100 16A84 84 0 0 1 100 184A84 84 0 0 1 100 16Z"),
  square: shape("blue", "M24 24H176V176H24Z"),
  triangle: shape("green", polygon(100, 118, 3, 98)),
  rectangle: shape("orange", "M12 50H188V150H12Z"),
  oval: shape("violet", "M12 100A88 58 0 0 1 188 100A88 58 0 0 1 12 100Z"),
  diamond: shape("teal", "M100 14L168 100L100 186L32 100Z"),
  pentagram: shape("yellow", polygon(100, 108, 5, 94, 40)),
  heartShape: shape(
    "pink",
    "M100 176C20 118 12 78 30 52C50 26 84 32 100 62C116 32 150 26 170 52C188 78 180 118 100 176Z",
  ),
};

/**
 * A white veil, shared by coins and notes, that lets the hue beneath show through while the
 * writing stays readable.
 */
const pale = { fill: "#fff", opacity: 0.55 };

function coin(value: string, unit: string, hue: HueName, radius: number): Drawing {
  // Two half circles, from top to bottom and back, as one arc can't return to its start. For `r`
  // 70 they join at 100, 30 and 100, 170.
  const round = (r: number) =>
    `M100 ${100 - r}A${r} ${r} 0 0 1 100 ${100 + r}A${r} ${r} 0 0 1 100 ${100 - r}Z`;
  // Everything scales with the radius, so the coins differ in size as well as hue. At radius 70
  // the value sits at x 79 and the smaller unit at 126.6.
  return drawing(
    200,
    200,
    solid(hue, round(radius)),
    disc(100, 100, radius - 11, pale),
    write(value, "number", radius, 100 - radius * 0.3, 100 + radius * 0.36, { fill: ink }),
    write(unit, "title", radius * 0.55, 100 + radius * 0.38, 100 + radius * 0.3, { fill: ink }),
  );
}

const note = (value: string, hue: HueName) =>
  drawing(
    200,
    200,
    solid(hue, "M8 52H192V148H8Z", 10),
    box(18, 60, 164, 80, 10, pale),
    write(value, "number", 70, 78, 125, { fill: ink }),
    write("元", "title", 42, 138, 118, { fill: ink }),
  );

const money = {
  "1jiaocoin": coin("1", "角", "gray", 70),
  "5jiaocoin": coin("5", "角", "yellow", 78),
  "1yuancoin": coin("1", "元", "gray", 94),
  "5yuannote": note("5", "violet"),
  "10yuannote": note("10", "blue"),
};

function clock(time: string): Drawing {
  // Both are angles in degrees for `turned`, not hours and minutes.
  const { hour, minute } = handsAt(time);
  // Numeral `i + 1` stands 30 degrees further clockwise than the one before, counted from the top:
  // hence sine for x and minus cosine for y. The 3 lands at 168, 108; the extra 8 allows for text
  // being placed by its baseline.
  const numerals = Array.from({ length: 12 }, (_, i) => {
    const angle = ((i + 1) * Math.PI) / 6;
    return write(String(i + 1), "number", 24, 100 + 68 * Math.sin(angle), 108 - 68 * Math.cos(angle), {
      fill: ink,
    });
  });
  // Both hands are drawn pointing to 12 and then turned. They come after the numerals, and the
  // last disc covers their joint.
  return drawing(
    200,
    200,
    disc(100, 100, 94, { fill: "#2b90f0" }),
    disc(100, 100, 84, { fill: "#fff" }),
    ...numerals,
    turned(line("M100 100V68", "#f0363f", 11), hour),
    turned(line("M100 100V50", ink, 7), minute),
    disc(100, 100, 9, { fill: ink }),
  );
}

const objects = {
  balloon: "balloon",
  candy: "candy",
  chick: "front-facing-baby-chick",
  doughnut: "doughnut",
  envelope: "envelope",
  flower: "tulip",
  gift: "wrapped-gift",
  phone: "mobile-phone",
  photo: "framed-picture",
  pizza: "pizza",
  "rice ball": "rice-ball",
  "set square": "triangular-ruler",
  wheel: "wheel",
};

/**
 * Later sources win, so an entry of `objects` replaces a topic's picture of the same name.
 */
const icons: Record<string, string | Drawing> = Object.assign({}, ...Object.values(topics), objects);

/**
 * A name becomes an icon. A drawing is nested with its own `viewBox`, so it is fitted to the cell
 * whatever its size, and keeps its proportions.
 */
const placed = (thing: string | Drawing, x: number, y: number, size: number) =>
  typeof thing === "string"
    ? icon(thing, x, y, size)
    : tag(
        "svg",
        { x, y, width: size, height: size, viewBox: `0 0 ${thing.width} ${thing.height}` },
        thing.svg,
      );

/** Things in rows of so many. */
const rows = (things: string[], columns: number, size = 180): Drawing =>
  drawing(
    columns * size,
    Math.ceil(things.length / columns) * size,
    ...things.map((thing, i) =>
      placed(icons[thing]!, (i % columns) * size, Math.floor(i / columns) * size, size - 10),
    ),
  );

/** The pictures of the maths lessons that no English topic has. */
export const words: Record<string, string | Drawing> = {
  ...objects,
  ...shapes,
  ...money,
  threeClock: clock("03:00"),
  sevenClock: clock("07:00"),
  halfPastNineClock: clock("09:30"),
  ...Object.fromEntries(Object.entries(queues).map(([queue, things]) => [`queue${queue}`, rows(things, 5)])),
  ...Object.fromEntries(
    Object.entries(crowds).map(([thing, count]) => [
      `${thing}${count}`,
      rows(Array(count).fill(thing), 3, 100),
    ]),
  ),
};
