import { type Figure, figures } from "#course/tables/maths/things";

const icons: Record<Figure, string> = {
  ou: "dove",
  mifeng: "honeybee",
  woniu: "snail",
  hudie: "butterfly",
  wugui: "turtle",
  qingwa: "frog",
  xiongmao: "panda",
  houzi: "monkey",
  xiaoji: "front-facing-baby-chick",
  qie: "penguin",
  pangxie: "crab",
  pingguo: "red-apple",
  xiangjiao: "banana",
  caomei: "strawberry",
};

/** Figures that the child counts: the icon, and the name that it hears. */
export const counted: Record<string, { icon: string; name: string }> = Object.fromEntries(
  (Object.keys(icons) as Figure[]).map((figure) => [figure, { icon: icons[figure], name: figures[figure] }]),
);

/** What the numerals look like, as their voices tell it. */
export const numeralLooks: Record<number, string[]> = {
  1: ["pencil"],
  2: ["duck"],
  3: ["ear"],
  4: ["triangular-flag"],
  5: ["hook"],
  6: ["snail"],
  7: ["white-cane"],
  8: ["snowman-without-snow"],
  9: ["balloon"],
  10: ["pencil", "egg"],
};
