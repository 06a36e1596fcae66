import { NumberTile } from "#games/maths/NumberTile";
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

interface Layout {
  choose: [x: number, y: number][];
  board: { x: number; y: number; width: number; height: number };
}

/** A sum, its choices, and the board that asks, with the start button in its place. */
function stepsScene({ choose: places, board }: Layout, ...sum: View[]) {
  const choose = places.map(([x, y]) => part(new NumberTile(), { x, y, center: true }));
  const xiaGroup = group({}, ...choose);
  const startGroup = roundButton("green", "play_icon_png", { x: board.x, y: board.y, size: 170 });
  const { heibanGroup, tips } = blackboard(board, board.width, board.height);
  scene(...sum, startGroup, xiaGroup, heibanGroup);
  return { startGroup, xiaGroup, choose, heibanGroup, tips };
}

const chainLayout: Layout = {
  choose: [
    [417, 638],
    [667, 638],
    [917, 638],
  ],
  board: { x: 667, y: 638, width: 860, height: 186 },
};

/** Where things come and go, with its picture, pale behind them. */
function place(x: number, width: number) {
  const height = 184;
  const picture = image("", { x: width / 2, y: height, zoom: 0.75 }).anchor(0.5, 0.93);
  const veil = box(width, height, { color: "#ffffff", alpha: 0.45 });
  const window = new Shape();
  window.draw.roundRect(8, 8, width - 16, height - 16, 32).fill("#ffffff");
  const inside = group({}, picture, veil, note(window));
  inside.mask = window;
  return { picture, view: group({ x, y: 122 }, card(width, height), inside) };
}

/** The places of a sum with three numbers, from left to right. */
const chainX = (i: number) => 187 + i * 160;

/** Things in columns, above the number in this place. */
const columns = (size: number, i: number) =>
  part(new Props({ form: "columns", line: 2, size, width: 3 * size, height: 2 * size }), {
    x: chainX(i),
    y: 214,
    zoom: 84 / size,
    center: true,
  });

/** Three numbers on a card, what the first two come to below them, and the answer. */
function chainRow() {
  const [row, below] = [376, 476];
  const chain = [0, 1, 2, 3, 4].map((i) => symbol(chainX(i), row));
  const holes = [symbol(chainX(1), below)];
  const answer = symbol(chainX(6), row);
  const marks = [
    links([chainX(0), row, chainX(1), below], [chainX(2), row, chainX(1), below]),
    lines([
      [chainX(1) + 64, below, chainX(6), below],
      [chainX(4), row + 62, chainX(4), below],
      [chainX(6), row + 62, chainX(6), below],
    ]),
  ];
  const equals = symbol(chainX(5), row, "dengyu_2_png");
  const view = group({}, card(1294, 222, { x: 20, y: 318 }), ...marks, ...chain, equals, ...holes, answer);
  return { view, parts: { chain, holes, answer, marks } };
}

export const GameLianjiaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const { picture: daojuBg, view: stage } = place(20, 1294);
  const groups = {
    daojuZuoGroup: columns(100, 0),
    daojuZhongGroup: columns(100, 2),
    daojuYouGroup: columns(100, 4),
  };
  const { view, parts } = chainRow();
  const steps = stepsScene(chainLayout, stage, ...Object.values(groups), view);
  return { ...back, daojuBg, ...groups, ...parts, ...steps, ...gameHead() };
});

export const GameLianhunDaojuSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  const { picture: shangZuoBg, view: left } = place(20, 637);
  const { picture: shangYouBg, view: right } = place(677, 637);
  const groups = {
    shangZuoZuoGroup: columns(70, 0),
    shangZuoYouGroup: columns(70, 2),
    shangYouZuoGroup: columns(70, 4),
    shangYouYouGroup: columns(70, 6),
  };
  const { view, parts } = chainRow();
  const steps = stepsScene(chainLayout, left, right, ...Object.values(groups), view);
  return { ...back, shangZuoBg, shangYouBg, ...groups, ...parts, ...steps, ...gameHead() };
});

/** As `symbol`, larger. */
const large = (x: number, y: number, source = "") => symbol(x, y, source, 1.15);

/** The places of a sum with two numbers, from left to right. */
const sumX = (i: number) => 235 + i * 160;

const tenLayout: Layout = {
  choose: [
    [1195, 225],
    [1195, 430],
    [1195, 635],
  ],
  board: { x: 555, y: 580, width: 900, height: 260 },
};

/** What a sum across ten shows from each step on, and where the steps' answers go. */
interface TenSteps<More> {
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
    const [number1, number2, answer] = [0, 2, 4].map((i) => large(sumX(i), row)) as [
      Picture,
      Picture,
      Picture,
    ];
    const signs = [large(sumX(1), row, `${operator}_2_png`), large(sumX(3), row, "dengyu_2_png")];
    const { marks, holes, more } = workings();
    const own = Object.values(more).filter(({ parent }) => !parent);
    const sum = [...own, ...marks, ...holes, number1, number2, answer, ...signs];
    const steps = stepsScene(tenLayout, card(1030, 606, { x: 40, y: 126 }), ...sum);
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

export const GameCoushifaSkin = tenSkin(345, "jiahao", () => {
  const sticks = (i: number) =>
    part(
      new Series({
        source: "gun_png",
        first: (count) => ({ x: (300 - count * 22) / 2 + 102, y: 0 }),
        step: { x: 22, y: 0 },
        zoom: 0.7,
        angle: 30,
      }),
      { x: sumX(i) - 112, y: 145, zoom: 0.75 },
    );
  const [needed, left, ten]: [At, At, At] = [
    [450, 505],
    [660, 505],
    [340, 655],
  ];
  return {
    marks: [
      group({}, links([sumX(0), 345, ...ten], [...needed, ...ten]), theTen(ten)),
      split([sumX(2), 345], needed, left),
    ],
    holes: [large(...needed), large(...left)],
    more: { shugun1: sticks(0), shugun2: sticks(2) },
  };
});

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

export const GamePingshifaSkin = tenSkin(200, "jianhao", () => {
  const [first, second, ten, rest]: [At, At, At, At] = [
    [455, 350],
    [655, 350],
    [345, 500],
    [500, 655],
  ];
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
