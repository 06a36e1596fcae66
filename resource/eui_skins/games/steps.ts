import { NumberTile } from "../../../src/games/maths/NumberTile";
import { Props } from "../../../src/games/maths/Props";
import { Series } from "../../../src/games/maths/Series";
import { group, image, part } from "../../../src/platform/view/build";
import type { Picture } from "../../../src/platform/view/Picture";
import { Shape } from "../../../src/platform/view/Shape";
import { note, skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { card, roundButton, scene, tones } from "../kit";
import { blackboard, gameBackground, gameHead } from "./head";
import { keys } from "./sums";

type Point = [x: number, y: number];

/** A number or a sign, which its game shows. */
const symbol = ([x, y]: Point, source = "") => image(source, { x, y, center: true });

/** Lines that lead from number to number. */
function links(...ways: Point[][]): Shape {
  const shape = new Shape();
  for (const [[x, y] = [0, 0], ...on] of ways) {
    shape.draw.moveTo(x, y);
    for (const point of on) shape.draw.lineTo(...point);
  }
  shape.draw.stroke({ color: tones.orange[1], width: 10, cap: "round", join: "round" });
  return note(shape);
}

/** The start button, and in its place later the choices, in a column on the right. */
function column<Option extends View>(choose: Option[]) {
  choose.forEach((option, i) => {
    option.position.set(1205, 220 + i * 195);
  });
  const xiaGroup = group({}, ...choose);
  const startGroup = roundButton("green", "play_icon_png", { x: 1205, y: 415, size: 170 });
  return { xiaGroup, startGroup, choose };
}

/** Where things come and go, with its picture. */
function place(width: number, height: number, [x, y]: Point) {
  const picture = image("", { x: width / 2, y: height, zoom: 0.6 }).anchor(0.5, 0.93);
  const window = new Shape();
  window.draw.roundRect(8, 8, width - 16, height - 16, 32).fill("#ffffff");
  const inside = group({}, picture, note(window));
  inside.mask = window;
  return { picture, view: group({ x, y }, card(width, height), inside) };
}

/** Things in columns, from the left of their part of a scene. */
const columns = (size: number, width: number, x: number, y: number) =>
  part(new Props({ form: "columns", line: 2, size, width, height: 2 * size }), { x, y });

/** Three numbers, what the first two come to below them, and the answer. */
function chainRow() {
  const xs = [0, 1, 2, 3, 4, 5, 6].map((i) => 105 + i * 148) as [
    number,
    number,
    number,
    number,
    number,
    number,
    number,
  ];
  const [row, below] = [455, 635];
  const [edge, middle] = [row + 62, (xs[0] + xs[2]) / 2];
  const chain = xs.slice(0, 5).map((x) => symbol([x, row]));
  const first = links(
    [
      [xs[0], edge],
      [xs[0], below],
      [middle - 62, below],
    ],
    [
      [xs[2], edge],
      [xs[2], below],
      [middle + 62, below],
    ],
  );
  const second = links(
    [
      [xs[2], below],
      [xs[6], below],
      [xs[6], edge],
    ],
    [
      [xs[4], below],
      [xs[4], edge],
    ],
  );
  const step1Answer = symbol([middle, below]);
  const answer = symbol([xs[6], row]);
  const equals = image("dengyu_2_png", { fit: 104, x: xs[5], y: row, center: true });
  const view = group({}, first, second, ...chain, equals, step1Answer, answer);
  return { view, parts: { chain, marks: [first, second], holes: [step1Answer], answer } };
}

export const GameLianjiaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const { picture: daojuBg, view: stage } = place(1050, 240, [25, 135]);
  const daojuZuoGroup = columns(100, 380, 75, 155);
  const daojuZhongGroup = columns(100, 300, 455, 155);
  const daojuYouGroup = columns(100, 300, 765, 155);
  const { view, parts } = chainRow();
  const choices = column(keys(false));
  const { heibanGroup, tips } = blackboard({ x: 549, y: 430 });
  scene(
    stage,
    daojuZuoGroup,
    daojuZhongGroup,
    daojuYouGroup,
    view,
    choices.startGroup,
    choices.xiaGroup,
    heibanGroup,
  );
  return {
    ...back,
    daojuBg,
    daojuZuoGroup,
    daojuZhongGroup,
    daojuYouGroup,
    ...parts,
    ...choices,
    heibanGroup,
    tips,
    ...gameHead(),
  };
});

export const GameLianhunDaojuSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  const { picture: shangZuoBg, view: left } = place(515, 240, [25, 135]);
  const { picture: shangYouBg, view: right } = place(515, 240, [560, 135]);
  const groups = {
    shangZuoZuoGroup: columns(70, 220, 50, 205),
    shangZuoYouGroup: columns(70, 220, 300, 205),
    shangYouZuoGroup: columns(70, 220, 585, 205),
    shangYouYouGroup: columns(70, 220, 835, 205),
  };
  const { view, parts } = chainRow();
  const choices = column(keys(false));
  const { heibanGroup, tips } = blackboard({ x: 549, y: 430 });
  scene(left, right, ...Object.values(groups), view, choices.startGroup, choices.xiaGroup, heibanGroup);
  return {
    ...back,
    shangZuoBg,
    shangYouBg,
    ...groups,
    ...parts,
    ...choices,
    heibanGroup,
    tips,
    ...gameHead(),
  };
});

/** What a sum across ten shows at each step. */
interface TenSteps<More> {
  marks: View[];
  holes: Picture[];
  more: More;
}

const sign = ([x, y]: Point, name: string) => image(`${name}_2_png`, { fit: 90, x, y, center: true });

/** A sum across ten, its steps below it and the choices beside it. */
const tenSkin = <More extends Record<string, View>>(
  row: number,
  operator: "jiahao" | "jianhao",
  steps: () => TenSteps<More>,
) =>
  skin(() => {
    const back = gameBackground("dsbg08_png");
    const numbers = {
      number1: symbol([250, row]),
      number2: symbol([610, row]),
      answer: symbol([970, row]),
    };
    const { marks, holes, more } = steps();
    const choices = column([0, 1, 2].map(() => part(new NumberTile(), { center: true })));
    const { heibanGroup, tips } = blackboard({ x: 560, y: 400 });
    scene(
      ...Object.values(more).filter(({ parent }) => !parent),
      ...marks,
      ...holes,
      ...Object.values(numbers),
      sign([430, row], operator),
      sign([790, row], "dengyu"),
      choices.startGroup,
      choices.xiaGroup,
      heibanGroup,
    );
    return { ...back, ...numbers, marks, holes, ...more, ...choices, heibanGroup, tips, ...gameHead() };
  });

/** Stands on the number that the second step is about. */
const asked = (x: number, y: number) => image("wenhao_png", { fit: 54, x: x + 58, y: y - 56, center: true });

const ten = (at: Point) => image("number_10_png", { fit: 104, x: at[0], y: at[1], center: true });

export const GameCoushifaSkin = tenSkin(400, "jiahao", () => {
  const sticks = (x: number) =>
    part(
      new Series({
        source: "gun_png",
        first: (count) => ({ x: (300 - count * 22) / 2 + 102, y: 0 }),
        step: { x: 22, y: 0 },
        zoom: 0.7,
        angle: 30,
      }),
      { x, y: 140 },
    );
  return {
    marks: [
      group(
        {},
        links(
          [
            [250, 460],
            [250, 560],
          ],
          [
            [310, 620],
            [370, 620],
          ],
        ),
        ten([250, 620]),
      ),
      group(
        {},
        links(
          [
            [580, 460],
            [470, 560],
          ],
          [
            [640, 460],
            [750, 560],
          ],
        ),
        asked(610, 400),
      ),
    ],
    holes: [symbol([430, 620]), symbol([790, 620])],
    more: { shugun1: sticks(100), shugun2: sticks(460) },
  };
});

export const GamePoshifaSkin = tenSkin(190, "jianhao", () => ({
  marks: [
    group(
      {},
      links(
        [
          [220, 250],
          [160, 310],
        ],
        [
          [280, 250],
          [340, 310],
        ],
      ),
      ten([370, 370]),
    ),
    group(
      {},
      links(
        [
          [390, 430],
          [460, 490],
        ],
        [
          [610, 250],
          [520, 490],
        ],
      ),
      sign([490, 380], "jianhao"),
      asked(610, 190),
    ),
    group(
      {},
      links(
        [
          [140, 430],
          [270, 610],
        ],
        [
          [440, 570],
          [370, 620],
        ],
      ),
      sign([310, 540], "jiahao"),
    ),
  ],
  holes: [symbol([130, 370]), symbol([490, 550]), symbol([310, 670])],
  more: {},
}));

export const GamePingshifaSkin = tenSkin(190, "jianhao", () => {
  const fenNumber = symbol([490, 370]);
  return {
    marks: [
      group(
        {},
        links(
          [
            [580, 250],
            [520, 310],
          ],
          [
            [640, 250],
            [700, 310],
          ],
        ),
        fenNumber,
      ),
      group(
        {},
        links(
          [
            [250, 250],
            [340, 480],
          ],
          [
            [470, 430],
            [400, 485],
          ],
        ),
        sign([370, 400], "jianhao"),
      ),
      group(
        {},
        links(
          [
            [430, 570],
            [500, 620],
          ],
          [
            [720, 430],
            [610, 620],
          ],
        ),
        sign([560, 550], "jianhao"),
      ),
    ],
    holes: [symbol([730, 370]), symbol([370, 540]), symbol([550, 670])],
    more: { fenNumber },
  };
});
