import type { Choice } from "../../../src/games/maths/ChoiceGame";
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

/** A number or a sign; without a picture its game shows one. */
const symbol = (x: number, y: number, source = "") => image(source, { x, y, fit: 104, center: true });

/** Lines that lead from number to number, as in "M250 460L250 560". */
function links(path: string): Shape {
  const shape = new Shape();
  for (const [, command, x, y] of path.matchAll(/([ML])(\d+) (\d+)/g)) {
    if (command === "M") shape.draw.moveTo(Number(x), Number(y));
    else shape.draw.lineTo(Number(x), Number(y));
  }
  shape.draw.stroke({ color: tones.orange[1], width: 10, cap: "round", join: "round" });
  return note(shape);
}

/** A sum, with the start button beside it and later the choices, and the board in front. */
function stepsScene<Option extends Choice>(choose: Option[], ...sum: View[]) {
  choose.forEach((option, i) => {
    option.position.set(1205, 218 + i * 204);
  });
  const xiaGroup = group({}, ...choose);
  const startGroup = roundButton("green", "play_icon_png", { x: 1205, y: 420, size: 170 });
  const { heibanGroup, tips } = blackboard({ x: 555, y: 420 });
  scene(...sum, startGroup, xiaGroup, heibanGroup);
  return { startGroup, xiaGroup, choose, heibanGroup, tips };
}

/** Where things come and go, with its picture. */
function place(x: number, width: number) {
  const height = 240;
  const picture = image("", { x: width / 2, y: height, zoom: 0.6 }).anchor(0.5, 0.93);
  const window = new Shape();
  window.draw.roundRect(8, 8, width - 16, height - 16, 32).fill("#ffffff");
  const inside = group({}, picture, note(window));
  inside.mask = window;
  return { picture, view: group({ x, y: 135 }, card(width, height), inside) };
}

/** Things in columns, from the left of their part of a scene. */
const columns = (size: number, width: number, x: number) =>
  part(new Props({ form: "columns", line: 2, size, width, height: 2 * size }), { x, y: 350 - 2 * size });

/** Three numbers, what the first two come to below them, and the answer. */
function chainRow() {
  const [row, below] = [455, 635];
  const x = (i: number) => 105 + i * 148;
  const chain = [0, 1, 2, 3, 4].map((i) => symbol(x(i), row));
  const holes = [symbol(x(1), below)];
  const answer = symbol(x(6), row);
  const marks = [
    links(`M105 517L105 ${below}L191 ${below}M401 517L401 ${below}L315 ${below}`),
    links(`M401 ${below}L993 ${below}L993 517M697 ${below}L697 517`),
  ];
  const view = group({}, ...marks, ...chain, symbol(x(5), row, "dengyu_2_png"), ...holes, answer);
  return { view, parts: { chain, holes, answer, marks } };
}

export const GameLianjiaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const { picture: daojuBg, view: stage } = place(25, 1050);
  const groups = {
    daojuZuoGroup: columns(100, 380, 75),
    daojuZhongGroup: columns(100, 300, 455),
    daojuYouGroup: columns(100, 300, 765),
  };
  const { view, parts } = chainRow();
  const steps = stepsScene(keys(false), stage, ...Object.values(groups), view);
  return { ...back, daojuBg, ...groups, ...parts, ...steps, ...gameHead() };
});

export const GameLianhunDaojuSkin = skin(() => {
  const back = gameBackground("dsbg06_png");
  const { picture: shangZuoBg, view: left } = place(25, 515);
  const { picture: shangYouBg, view: right } = place(560, 515);
  const groups = {
    shangZuoZuoGroup: columns(70, 220, 50),
    shangZuoYouGroup: columns(70, 220, 300),
    shangYouZuoGroup: columns(70, 220, 585),
    shangYouYouGroup: columns(70, 220, 835),
  };
  const { view, parts } = chainRow();
  const steps = stepsScene(keys(false), left, right, ...Object.values(groups), view);
  return { ...back, shangZuoBg, shangYouBg, ...groups, ...parts, ...steps, ...gameHead() };
});

/** What a sum across ten shows from each step on, and where the steps' answers go. */
interface TenSteps<More> {
  marks: View[];
  holes: Picture[];
  more: More;
}

/** A sum across ten, and its steps below it. */
const tenSkin = <More extends Record<string, View>>(
  row: number,
  operator: "jiahao" | "jianhao",
  workings: () => TenSteps<More>,
) =>
  skin(() => {
    const back = gameBackground("dsbg08_png");
    const numbers = { number1: symbol(250, row), number2: symbol(610, row), answer: symbol(970, row) };
    const signs = [symbol(430, row, `${operator}_2_png`), symbol(790, row, "dengyu_2_png")];
    const { marks, holes, more } = workings();
    const tiles = [0, 1, 2].map(() => part(new NumberTile(), { center: true }));
    const own = Object.values(more).filter(({ parent }) => !parent);
    const steps = stepsScene(tiles, ...own, ...marks, ...holes, ...Object.values(numbers), ...signs);
    return { ...back, ...numbers, marks, holes, ...more, ...steps, ...gameHead() };
  });

const plus = (x: number, y: number) => symbol(x, y, "jiahao_2_png");
const minus = (x: number, y: number) => symbol(x, y, "jianhao_2_png");
const ten = (x: number, y: number) => symbol(x, y, "number_10_png");

/** On the number that the second step is about. */
const asked = (y: number) => image("wenhao_png", { fit: 54, x: 668, y: y - 56, center: true });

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
      group({}, links("M250 460L250 560M310 620L370 620"), ten(250, 620)),
      group({}, links("M580 460L470 560M640 460L750 560"), asked(400)),
    ],
    holes: [symbol(430, 620), symbol(790, 620)],
    more: { shugun1: sticks(100), shugun2: sticks(460) },
  };
});

export const GamePoshifaSkin = tenSkin(190, "jianhao", () => ({
  marks: [
    group({}, links("M220 250L160 310M280 250L340 310"), ten(370, 370)),
    group({}, links("M390 430L460 490M610 250L520 490"), minus(490, 380), asked(190)),
    group({}, links("M140 430L270 610M440 570L370 620"), plus(310, 540)),
  ],
  holes: [symbol(130, 370), symbol(490, 550), symbol(310, 670)],
  more: {},
}));

export const GamePingshifaSkin = tenSkin(190, "jianhao", () => {
  const fenNumber = symbol(490, 370);
  return {
    marks: [
      group({}, links("M580 250L520 310M640 250L700 310"), fenNumber),
      group({}, links("M250 250L340 480M470 430L400 485"), minus(370, 400)),
      group({}, links("M430 570L500 620M720 430L610 620"), minus(560, 550)),
    ],
    holes: [symbol(730, 370), symbol(370, 540), symbol(550, 670)],
    more: { fenNumber },
  };
});
