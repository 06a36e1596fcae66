/*
 * Builds the screens of five sum games, two with a chain of three numbers beside things that come
 * and go, and three that work a sum across ten in written steps. A skin's callback makes its
 * background first, then the views of its sum, and hands these to `stepsScene`, which stacks them
 * with the start button, the choices and the board. What it returns are the views by name, so a
 * view made here without being returned, such as an equals sign, stays as it was drawn. Positions
 * are in the 1334 by 750 scene, except those of the sums across ten, which are in a smaller group.
 */
import { NumberTile } from "#games/maths/NumberTile";
import { PropScene } from "#games/maths/PropScene";
import { Props } from "#games/maths/Props";
import { Series } from "#games/maths/Series";
import { box, group, image, part } from "#platform/view/build";
import type { Picture } from "#platform/view/Picture";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, roundButton, scene } from "../kit";
import { blackboard, gameBackground, gameHead } from "./head";
import { type Line, lines } from "./lines";

/** A number or a sign; without a picture its game shows one. */
const symbol = (x: number, y: number, source = "", zoom = 1) =>
  image(source, { x, y, fit: [208, 104], center: true, zoom });

/** Lines between numbers, which they don't touch. */
const links = (...all: Line[]) => lines(all, 64);

/**
 * Each entry of `choose` is the middle of one tile, so the list's length also decides how many
 * answers there are.
 */
interface Layout {
  choose: [x: number, y: number][];
  /** How the answers' pictures end, where these don't change. */
  face?: string;
  /**
   * x and y place both the board and the start button; width and height are for the board alone.
   */
  board: { x: number; y: number; width: number; height: number };
}

/** A sum, its choices, and the board that asks, with the start button in its place. */
function stepsScene({ choose: places, face, board }: Layout, ...sum: View[]) {
  // Without a `face`, as in `tenLayout`, both arguments are undefined.
  const choose = places.map(([x, y]) => part(new NumberTile(face, face), { x, y, center: true }));
  const xiaGroup = group({}, ...choose);
  const startGroup = roundButton("green", "play_icon_png", { x: board.x, y: board.y, size: 170 });
  const { heibanGroup, tips } = blackboard(board, board.width, board.height);
  // Later children are drawn over earlier ones, so the board has to come last to lie over the
  // tiles and the start button.
  scene(...sum, startGroup, xiaGroup, heibanGroup);
  return { startGroup, xiaGroup, choose, heibanGroup, tips };
}

/**
 * The board shares its middle with the second tile, and its width of 860 is enough for tiles whose
 * middles are 500 apart.
 */
const chainLayout: Layout = {
  choose: [
    [417, 638],
    [667, 638],
    [917, 638],
  ],
  face: "_2",
  board: { x: 667, y: 638, width: 860, height: 186 },
};

/** Where things come and go, with its picture behind them. Beside the sum, so that no group seems to label a numeral. */
function place(y: number, height: number, groups: Props[]) {
  // The card ends at x 630, which leaves 20 before the card of `chainRow` at 650.
  const [x, width] = [30, 600];
  const picture = image("", { x: width / 2, y: height, zoom: 0.45 }).anchor(0.5, 0.93);
  const veil = box(width, height, { color: "#ffffff", alpha: 0.2 });
  const window = new Shape();
  window.draw.roundRect(8, 8, width - 16, height - 16, 32).fill("#ffffff");
  const inside = group({}, picture, veil, note(window));
  // The window is also a child of the group it masks, so both move together. It is inset by 8,
  // just inside the card's border of 7, which keeps the picture off the border.
  inside.mask = window.draw;
  // This is placed in the scene and not in `view`, so the mask doesn't cut it. The caller must add
  // it after `view`, or the card would hide it.
  const things = part(new PropScene(groups), { x: x + width / 2, y: y + height / 2 });
  return { picture, things, view: group({ x, y }, card(width, height), inside) };
}

/**
 * Twice as high as wide: 78 gives 78 by 156, and 72 gives 72 by 144, which still fits a place only
 * 186 high.
 */
const columns = (size: number) =>
  new Props({ form: "columns", line: 2, size, width: size, height: 2 * size });

/** The places of a sum with three numbers, from left to right. */
const chainX = (i: number) => 722 + i * 84;

/** Three numbers on a card, what the first two come to below them, and the answer. */
function chainRow() {
  // Slots 0 to 4 hold numbers and signs by turns, 5 the equals sign and 6 the answer. The hole
  // hangs below slot 1, midway between the first two numbers.
  const [row, below] = [255, 425];
  const small = (i: number, y: number, source = "") => symbol(chainX(i), y, source, 0.85);
  const chain = [0, 1, 2, 3, 4].map((i) => small(i, row));
  const holes = [small(1, below)];
  const answer = small(6, row);
  // The first mark leads from x 722 and 890 down to the hole at 806. The second runs from beside
  // the hole to x 1226, meets the third number's line at 1058 and rises to the answer. Its ends
  // already keep clear of the symbols, so it needs no gap from `links`.
  const marks = [
    links([chainX(0), row, chainX(1), below], [chainX(2), row, chainX(1), below]),
    lines([
      [chainX(1) + 70, below, chainX(6), below],
      [chainX(4), row + 62, chainX(4), below],
      [chainX(6), row + 62, chainX(6), below],
    ]),
  ];
  const equals = small(5, row, "dengyu_2_png");
  const view = group({}, card(654, 384, { x: 650, y: 144 }), ...marks, ...chain, equals, ...holes, answer);
  return { view, parts: { chain, holes, answer, marks } };
}

export const GameLianjiaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const groups = { daojuZuoGroup: columns(78), daojuZhongGroup: columns(78), daojuYouGroup: columns(78) };
  // `Object.values` keeps the order in which the keys are written, so the things go in from left
  // to right, and they are the same objects that are returned by name.
  const { picture: daojuBg, things, view: stage } = place(144, 384, Object.values(groups));
  const { view, parts } = chainRow();
  const steps = stepsScene(chainLayout, stage, things, view);
  return { ...back, daojuBg, ...groups, scenes: [things], ...parts, ...steps, ...gameHead() };
});

export const GameLianhunDaojuSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  const before = { shangZuoZuoGroup: columns(72), shangZuoYouGroup: columns(72) };
  const after = { shangYouZuoGroup: columns(72), shangYouYouGroup: columns(72) };
  // Two places of 186 with 12 between them fill the same 384 as the single place of the other
  // game, from y 144 to 528.
  const first = place(144, 186, Object.values(before));
  const second = place(342, 186, Object.values(after));
  const { view, parts } = chainRow();
  const steps = stepsScene(chainLayout, first.view, first.things, second.view, second.things, view);
  return {
    ...back,
    ...{ shangZuoBg: first.picture, shangYouBg: second.picture, scenes: [first.things, second.things] },
    ...{ ...before, ...after, ...parts, ...steps },
    ...gameHead(),
  };
});

/** As `symbol`, larger. */
const large = (x: number, y: number, source = "") => symbol(x, y, source, 1.15);

/** The places of a sum with two numbers, from left to right. */
const sumX = (i: number) => 235 + i * 160;

/** Beside the workings, which stay in sight. */
const tenLayout: Layout = {
  choose: [
    [835, 600],
    [1010, 600],
    [1185, 600],
  ],
  board: { x: 1010, y: 600, width: 530, height: 200 },
};

/** What a sum across ten shows from each step on, and where the steps' answers go. */
interface TenSteps<More> {
  /**
   * The steps below list marks and holes in matching numbers, three of each.
   */
  marks: View[];
  holes: Picture[];
  more: More;
}

/** A sum across ten with its steps below it, on a card. */
const tenSkin = <More extends Record<string, View>>(
  row: number,
  operator: "jiahao" | "jianhao",
  workings: () => TenSteps<More>,
) =>
  skin(() => {
    const back = gameBackground("dsbg08_png");
    // The numbers take slots 0, 2 and 4, at x 235, 555 and 875, and the signs the slots between.
    // `map` forgets how many there are, hence the cast to three.
    const [number1, number2, answer] = [0, 2, 4].map((i) => large(sumX(i), row)) as [
      Picture,
      Picture,
      Picture,
    ];
    const signs = [large(sumX(1), row, `${operator}_2_png`), large(sumX(3), row, "dengyu_2_png")];
    const { marks, holes, more } = workings();
    // A view that `workings` has already put into a mark's group must not be added again, since a
    // view has one parent and would be pulled out of its mark. So this has to run after
    // `workings`.
    const own = Object.values(more).filter(({ parent }) => !parent);
    const sum = [...own, ...marks, ...holes, number1, number2, answer, ...signs];
    // The sum is scaled and shifted, but the tiles and the board are not: a number at 235, 325 in
    // the sum stands at 231.5, 340.5 in the scene.
    const steps = stepsScene(
      tenLayout,
      card(1274, 590, { x: 30, y: 144 }),
      group({ x: 20, y: 48, zoom: 0.9 }, ...sum),
    );
    return { ...back, number1, number2, answer, marks, holes, ...more, ...steps, ...gameHead() };
  });

type At = [x: number, y: number];

/** Two numbers come to a third below them. */
const join = (one: At, other: At, result: At, sign: "jiahao" | "jianhao") =>
  group(
    {},
    links([...one, ...result], [...other, ...result]),
    symbol(result[0], result[1] - 150, `${sign}_2_png`),
  );

/** A number splits into two. */
const split = (whole: At, ...parts: [At, At]) => links([...whole, ...parts[0]], [...whole, ...parts[1]]);

const theTen = (at: At) => large(...at, "number_10_2_png");

/**
 * Fills up the first number to ten with a part of the second. For 9 + 4, the 4 splits into 1 and
 * 3, 9 and 1 come to the ten, and 10 + 3 gives 13. The ten is drawn with its mark and is no hole.
 * The row is lower than in the other two, for the sticks above it.
 */
export const GameCoushifaSkin = tenSkin(325, "jiahao", () => {
  const sticks = (x: number) =>
    part(
      new Series({
        source: "gun_png",
        // Starting 16 further left for each stick, half a step, keeps the row about one middle:
        // three start at -41, -9 and 23, five from -73 to 55, both with a mean of -9.
        first: (count) => ({ x: 7 - count * 16, y: 0 }),
        step: { x: 32, y: 0 },
        zoom: 0.6,
      }),
      { x, y: 135 },
    );
  const [needed, left, ten, total]: [At, At, At, At] = [
    [455, 465],
    [675, 465],
    [290, 610],
    [675, 680],
  ];
  return {
    marks: [
      group({}, links([sumX(0), 325, ...ten], [...needed, ...ten]), theTen(ten)),
      split([sumX(2), 325], needed, left),
      group(
        {},
        links([ten[0] + 25, ten[1] + 5, total[0] - 25, total[1]], [...left, ...total]),
        symbol(520, 590, "jiahao_2_png"),
      ),
    ],
    holes: [large(...needed), large(...left), large(...total)],
    more: { shugun1: sticks(sumX(0)), shugun2: sticks(sumX(2)) },
  };
});

/**
 * Takes the second number from the ten inside the first. For 13 - 9, the 13 splits into 3 and 10,
 * 10 - 9 leaves 1, and 3 + 1 gives 4.
 */
export const GamePoshifaSkin = tenSkin(200, "jianhao", () => {
  const [ones, ten, taken, rest]: [At, At, At, At] = [
    [135, 350],
    [335, 350],
    [445, 500],
    [290, 655],
  ];
  return {
    marks: [
      group({}, split([sumX(0), 200], ones, ten), theTen(ten)),
      join(ten, [sumX(2), 200], taken, "jianhao"),
      join(ones, taken, rest, "jiahao"),
    ],
    holes: [large(...ones), large(...taken), large(...rest)],
    more: {},
  };
});

/**
 * Takes the second number away in two parts, by way of ten. For 13 - 5, the 5 splits into 3 and 2,
 * 13 - 3 comes to 10, and 10 - 2 gives 8. Here the ten is a hole and the first part is given.
 */
export const GamePingshifaSkin = tenSkin(200, "jianhao", () => {
  const [first, second, ten, rest]: [At, At, At, At] = [
    [455, 350],
    [655, 350],
    [345, 500],
    [500, 655],
  ];
  // It belongs to the first mark, so it shows and hides with it, and is returned by name as well
  // so that its picture can be set.
  const fenNumber = large(...first);
  return {
    marks: [
      group({}, split([sumX(2), 200], first, second), fenNumber),
      join([sumX(0), 200], first, ten, "jianhao"),
      join(ten, second, rest, "jianhao"),
    ],
    holes: [large(...second), large(...ten), large(...rest)],
    more: { fenNumber },
  };
});
