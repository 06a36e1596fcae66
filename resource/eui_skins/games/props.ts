import { PropButton } from "../../../src/games/maths/PropButton";
import { Props } from "../../../src/games/maths/Props";
import type { PropLayout } from "../../../src/games/maths/propPlaces";
import { group, image, type Place, part } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import { card, scene, tones } from "../kit";
import { bondBoard } from "./bonds";
import { blackboard, gameBackground, gameHead } from "./head";

const SIZE = 100;

type Lines = [form: PropLayout["form"], line: number, lines: number];

/** Room for so many lines of things. */
const props = ([form, line, lines]: Lines, at: Place = {}) =>
  part(new Props({ form, line, size: SIZE, width: line * SIZE, height: lines * SIZE }), {
    ...at,
    center: true,
  });

/** Two groups of things to answer with, each in a pale colour of its own. */
const propButtons = (lines: Lines, ...places: [[x: number, y: number], [x: number, y: number]]) =>
  places.map(([x, y], i) => {
    const [pale, edge] = i ? ["#ffdceb", tones.pink[1]] : ["#d3edff", tones.blue[1]];
    return part(new PropButton(props(lines), ["#ffffff", pale, edge]), { x, y });
  });

const sign = (name: string, x: number, y: number) => image(`${name}_2_png`, { fit: 100, x, y, center: true });

export const GameJiafaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  const leftGroup = props(["centred", 2, 2], { x: 357, y: 268 });
  const rightGroup = props(["centred", 2, 2], { x: 677, y: 268 });
  const choose = propButtons(["centred", 3, 2], [437, 572], [897, 572]);
  const { heibanGroup, tips } = blackboard();
  scene(
    card(920, 250, { x: 207, y: 143 }),
    leftGroup,
    sign("jiahao", 517, 268),
    rightGroup,
    sign("dengyu", 837, 268),
    sign("wenhao", 977, 268),
    ...choose,
    heibanGroup,
  );
  return { ...back, leftGroup, rightGroup, choose, heibanGroup, tips, ...gameHead() };
});

export const GameJianfaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg07_png");
  const shangGroup = props(["centred", 3, 2], { x: 217, y: 268 });
  const leftGroup = props(["centred", 3, 2], { x: 195, y: 125 });
  const rightGroup = props(["centred", 3, 2], { x: 610, y: 125 });
  const choose = propButtons(["centred", 3, 2], [437, 572], [897, 572]);
  const { heibanGroup, tips } = blackboard();
  scene(
    card(360, 250, { x: 37, y: 143, tone: "green" }),
    card(860, 250, { x: 437, y: 143 }),
    shangGroup,
    group(
      { x: 437, y: 168, zoom: 0.8 },
      leftGroup,
      sign("jianhao", 402, 125),
      rightGroup,
      sign("dengyu", 817, 125),
      sign("wenhao", 960, 125),
    ),
    ...choose,
    heibanGroup,
  );
  return { ...back, shangGroup, leftGroup, rightGroup, choose, heibanGroup, tips, ...gameHead() };
});

export const GameFenDaojuSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const shangGroup = props(["rows", 3, 2], { x: 345, y: 235 });
  const leftLanziGroup = props(["rows", 3, 2], { x: 210, y: 510 });
  const choose = propButtons(["rows", 2, 3], [800, 410], [1140, 410]);
  const { heibanGroup, solved } = bondBoard();
  scene(
    card(350, 230, { x: 170, y: 125 }),
    shangGroup,
    image("fen_png", { x: 345, y: 410, center: true }),
    leftLanziGroup,
    image("lanzi_png", { x: 210, y: 661, center: true }),
    image("wenhao_2_png", { x: 510, y: 560, center: true }),
    ...choose,
    heibanGroup,
  );
  return { ...back, shangGroup, leftLanziGroup, choose, heibanGroup, solved, ...gameHead() };
});

export const GameHeDaojuSkin = skin(() => {
  const back = gameBackground("dsbg03_png");
  const leftGroup = props(["centred", 2, 2], { x: 220, y: 285 });
  const rightGroup = props(["centred", 2, 2], { x: 540, y: 285 });
  const choose = propButtons(["centred", 3, 2], [1030, 270], [1030, 560]);
  const { heibanGroup, solved } = bondBoard();
  scene(
    card(270, 240, { x: 85, y: 165 }),
    card(270, 240, { x: 405, y: 165 }),
    leftGroup,
    rightGroup,
    image("he_png", { x: 380, y: 475, center: true }),
    image("wenhao_2_png", { x: 380, y: 610, center: true }),
    ...choose,
    heibanGroup,
  );
  return { ...back, leftGroup, rightGroup, choose, heibanGroup, solved, ...gameHead() };
});
