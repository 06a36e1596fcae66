/*
 * Lays out four games that add, subtract, split or join groups of things, each with two groups to
 * choose from. Every group goes through props, which turns a form and a count of lines into a
 * Props view of matching size, and propButtons wraps such views as answers. The board with the
 * solution is the last thing passed to scene, so that it can cover a choice. Sums return it with
 * tips, while splitting and joining return it with solved.
 */
import { PropButton } from "#games/maths/PropButton";
import { Props } from "#games/maths/Props";
import type { PropLayout } from "#games/maths/propPlaces";
import { group, image, type Place, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene, tones } from "../kit";
import { bondBoard } from "./bonds";
import { blackboard, gameBackground, gameHead } from "./head";
import { lines } from "./lines";

/**
 * The side of the square kept for one thing; the width and height of every group are multiples of
 * it.
 */
const SIZE = 100;

/**
 * The form, then how many things fit in a line, then how many lines there are. ["centred", 3, 2]
 * makes room for six things on 300 by 200.
 */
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
    // The first choice is blue and the second pink, by position alone. A third place would turn
    // out pink as well, which is one reason the type allows exactly two.
    const [pale, edge] = i ? ["#ffdceb", tones.pink[1]] : ["#d3edff", tones.blue[1]];
    return part(new PropButton(props(lines), ["#ffffff", pale, edge]), { x, y });
  });

/**
 * The name is only the stem of the picture: "jiahao" loads "jiahao_2_png".
 */
const sign = (name: string, x: number, y: number, fit = 110) =>
  image(`${name}_2_png`, { fit, x, y, center: true });

/** Boards come where the wrong answer stood, and are large enough to hide it. */
const ANYWHERE = { x: 0, y: 0 };
/**
 * Starts at the origin because its real place is known only once a choice has been made; the code
 * that shows it must move it first.
 */
const solvedSum = () => blackboard(ANYWHERE, 540, 290);

export const GameJiafaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  const y = 263;
  const leftGroup = props(["centred", 2, 2], { x: 277, y });
  const rightGroup = props(["centred", 2, 2], { x: 637, y });
  const choose = propButtons(["centred", 3, 2], [437, 570], [897, 570]);
  const { heibanGroup, tips } = solvedSum();
  scene(
    card(1060, 250, { x: 137, y: 138 }),
    leftGroup,
    sign("jiahao", 457, y),
    rightGroup,
    sign("dengyu", 827, y),
    sign("wenhao", 1027, y, 160),
    ...choose,
    heibanGroup,
  );
  return { ...back, leftGroup, rightGroup, choose, heibanGroup, tips, ...gameHead() };
});

export const GameJianfaDaojuSkin = skin(() => {
  const back = gameBackground("dsbg07_png");
  const y = 263;
  const shangGroup = props(["centred", 3, 2], { x: 217, y });
  // These coordinates belong to the group scaled by 0.8 below. There 155 becomes 139 + 124 = 263,
  // level with shangGroup, and 180 becomes 430 + 144 = 574.
  const leftGroup = props(["centred", 3, 2], { x: 180, y: 155 });
  const rightGroup = props(["centred", 3, 2], { x: 616, y: 155 });
  const choose = propButtons(["centred", 3, 2], [437, 570], [897, 570]);
  const { heibanGroup, tips } = solvedSum();
  scene(
    card(360, 250, { x: 37, y: 138, tone: "green" }),
    card(874, 250, { x: 430, y: 138 }),
    shangGroup,
    group(
      { x: 430, y: 139, zoom: 0.8 },
      leftGroup,
      sign("jianhao", 398, 155),
      rightGroup,
      sign("dengyu", 834, 155),
      sign("wenhao", 982, 155, 160),
    ),
    ...choose,
    heibanGroup,
  );
  return { ...back, shangGroup, leftGroup, rightGroup, choose, heibanGroup, tips, ...gameHead() };
});

export const GameFenDaojuSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  // The lines start from this same centre, 365, 245, and come first in the scene, so the card and
  // the things cover their ends. Moving the group means moving the lines too.
  const shangGroup = props(["rows", 3, 2], { x: 365, y: 245 });
  const leftLanziGroup = props(["rows", 3, 2], { x: 220, y: 510 });
  // Narrow and tall here, 200 by 300, to leave room for two side by side at the right.
  const choose = propButtons(["rows", 2, 3], [850, 430], [1170, 430]);
  const { heibanGroup, solved } = bondBoard(ANYWHERE, 286, 390, 0.54);
  scene(
    lines([
      [365, 245, 220, 500],
      [365, 245, 560, 600],
    ]),
    card(350, 230, { x: 190, y: 130 }),
    card(340, 314, { x: 50, y: 398 }),
    shangGroup,
    leftLanziGroup,
    image("lanzi_png", { fit: 304, x: 220, y: 648, center: true }),
    sign("wenhao", 560, 610, 200),
    ...choose,
    heibanGroup,
  );
  return { ...back, shangGroup, leftLanziGroup, choose, heibanGroup, solved, ...gameHead() };
});

export const GameHeDaojuSkin = skin(() => {
  const back = gameBackground("dsbg03_png");
  // The centre of its card: 65 + 135 = 200 and 140 + 125 = 265. The line to the question mark
  // starts there too.
  const leftGroup = props(["centred", 2, 2], { x: 200, y: 265 });
  const rightGroup = props(["centred", 2, 2], { x: 530, y: 265 });
  // The choices stand one above the other, 300 apart, since the two parts and the lines joining
  // them take up the left side.
  const choose = propButtons(["centred", 3, 2], [1030, 270], [1030, 570]);
  const { heibanGroup, solved } = bondBoard(ANYWHERE, 480, 290, 0.75);
  scene(
    lines([
      [200, 265, 365, 600],
      [530, 265, 365, 600],
    ]),
    card(270, 250, { x: 65, y: 140 }),
    card(270, 250, { x: 395, y: 140 }),
    leftGroup,
    rightGroup,
    sign("wenhao", 365, 610, 200),
    ...choose,
    heibanGroup,
  );
  return { ...back, leftGroup, rightGroup, choose, heibanGroup, solved, ...gameHead() };
});
