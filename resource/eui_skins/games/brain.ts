/*
 * Lays out games with many views left empty: pictures without a source, labels without text, and
 * groups for the game to fill. A game's skin makes the background first and then its parts, hands
 * the parts to scene from back to front, and returns by name what the game must reach. The pieces
 * shared by several games are small functions; withLife changes the head it is given and passes
 * the same head back, so that it can be spread into the result.
 */
import { NumberTile } from "#games/maths/NumberTile";
import { box, group, image, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { answerButton, card, fonts, ink, roundButton, scene, type Tone, title, tones } from "../kit";
import { gameBackground, gameHead, ratedHead } from "./head";

/** Begins a game or a level, or ends the time to look. */
const startButton = (x: number, y: number, size = 150) =>
  roundButton("green", "play_icon_png", { x, y, size });

/** The number of the level. It grows to twice its size when a level is announced. */
function levelSign(y = 375) {
  // Set at 120 and shown at half of that, so it looks like 60 at rest. At zoom 1 it has the size
  // it was set in, and the text need not be enlarged beyond it.
  const levelLable = title("", { size: 120, zoom: 0.5, tone: "violet", center: true });
  return { levelGroup: group({ x: 667, y }, levelLable), levelLable };
}

/** Only some of the games show their single life. */
const withLife = <Head extends { L_Blood: View }>(head: Head, visible: boolean): Head => {
  // The place is set even for a head whose life is hidden. The hidden view stays in the result, so
  // L_Blood can be reached in each of these games.
  head.L_Blood.pin = { top: 34, right: 200 };
  head.L_Blood.visible = visible;
  return head;
};

export const GameShuzishunxuCellSkin = skin(() => {
  // This picture is not returned, so the label is the one view that users of the cell can reach by
  // name.
  image("spell_cell_bg_5_png");
  const style = { size: 88, font: fonts.round, color: "#ffffff" };
  return { numberLabel: label("", { ...style, center: true, x: 80, y: 70 }) };
});

export const GameShuzishunxuSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  // At 66 the sign lies almost on the middle of the start button, at 72, so the two overlap if
  // both are visible. The default of 375 would put it below the top of numberGroup.
  const sign = levelSign(66);
  const numberGroup = group({ x: 177, y: 222 });
  const startGroup = startButton(667, 72, 116);
  scene(sign.levelGroup, numberGroup, startGroup);
  return { ...back, ...sign, numberGroup, startGroup, ...withLife(ratedHead(), true) };
});

export const GameShanjiSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const numberGroup = group({ x: 17, y: 126 });
  // The pale sheet and the numbers are one group, so hiding or moving shangGroup takes both along,
  // while numberGroup can be emptied without losing the sheet. The sheet comes first and so lies
  // beneath.
  const shangGroup = group(
    {},
    box(1326, 612, { x: 4, y: 120, color: "#ffffff", alpha: 0.6, radius: 40 }),
    numberGroup,
  );
  const startGroup = startButton(667, 400, 200);
  const sign = levelSign();
  scene(shangGroup, startGroup, sign.levelGroup);
  return { ...back, shangGroup, numberGroup, startGroup, ...sign, ...withLife(ratedHead(), false) };
});

/** Fifteen places to stand on, in three rows, each a little beside the one before. */
const places = () =>
  Array.from({ length: 15 }, (_, i) =>
    group({
      ...{ x: 125 + (i % 5) * 225 + (Math.floor(i / 5) % 2) * 60, y: 308 + Math.floor(i / 5) * 208 },
      zoom: 1.3,
    }),
  );

/** A card with a picture, and the tick that it gets. */
function pictureCard(x: number, y: number) {
  // Pinned to the middle of the card, because the size of the picture is not known until it gets
  // its source.
  const img = image("", { pin: { centerX: 0, centerY: 0 } });
  const yes = image("true1_png", { fit: 84, pin: { right: 8, bottom: 8 } });
  const view = group({ x, y, width: 290, height: 250, center: true }, card(290, 250), img, yes);
  // The view itself carries img and yes, so one entry of cards can be moved as a whole and its
  // tick shown or hidden through cards[i].yes.
  return Object.assign(view, { img, yes });
}

export const GameAppearSkin = skin(() => {
  const back = gameBackground("farmSimpleBack_jpg");
  // Place 7 is column 2 of row 1: x is 125 + 450 + 60 = 635 and y is 308 + 208 = 516. The shift of
  // 60 applies to the middle row alone, since rows 0 and 2 leave no remainder.
  const aniGroups = places();
  const shangGroup = group({}, ...aniGroups);
  // Two rows of three about x 667. Card 5 is column 2 of row 1, which gives 667 + 350 = 1017 and
  // 265 + 300 = 565.
  const cards = Array.from({ length: 6 }, (_, i) =>
    pictureCard(667 + ((i % 3) - 1) * 350, 265 + Math.floor(i / 3) * 300),
  );
  const xiaGroup = group({}, ...cards);
  const startGroup = startButton(1240, 640);
  const sign = levelSign();
  scene(shangGroup, xiaGroup, startGroup, sign.levelGroup);
  // Kept in a variable because L_Progress gets a ground of its own before the head is passed on.
  // Index 0 puts that ground beneath what L_Progress already holds.
  const head = gameHead();
  // The grounds are bright up there.
  head.L_Progress.addChildAt(box(468, 60, { x: -9, y: -9, color: tones.violet[1], radius: 30 }), 0);
  return {
    ...back,
    ...{ shangGroup, aniGroups, xiaGroup, cards, startGroup },
    ...sign,
    ...withLife(head, false),
  };
});

export const GameShuyishunaoliSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const aniGroups = places();
  const shangGroup = group({}, ...aniGroups);
  // Its zoom of 1.7 against 1.3 for the places makes the same content look about 30 percent larger
  // here.
  const aniGroupQuestion = group({ x: 580, y: 420, zoom: 1.7 });
  const choose = [397, 667, 937].map((x) => part(new NumberTile("_1"), { x, y: 620, center: true }));
  const xiaGroup = group(
    {},
    card(520, 340, { x: 407, y: 120 }),
    aniGroupQuestion,
    image("wenhao_png", { fit: 150, x: 815, y: 290, center: true }),
    ...choose,
  );
  const startGroup = startButton(1240, 640);
  scene(shangGroup, xiaGroup, startGroup);
  return {
    ...back,
    ...{ shangGroup, aniGroups, xiaGroup, aniGroupQuestion, choose, startGroup },
    ...withLife(ratedHead(), true),
  };
});

/** A cell in which a picture can flash. */
function flashCell(i: number) {
  const img = image("", { pin: { centerX: 0, centerY: 0 } });
  // Cells of 190 in steps of 205 leave gaps of 15. Cell 5 is column 2 of row 1, so its corner lies
  // at 367 + 410 = 777 and 118 + 205 = 323.
  const view = group(
    { x: 367 + (i % 3) * 205, y: 118 + Math.floor(i / 3) * 205, width: 190, height: 190 },
    card(190, 190, { tone: "blue" }),
    img,
  );
  return Object.assign(view, { img });
}

/** Says that something is as it was before, and shows whether that is so. */
function sameButton(tone: Tone, x: number, ...sign: View[]) {
  // Starts without a picture and comes last in the group, so a mark put here later lies over the
  // signs.
  const duicuo = image("", { x: 92, y: -84, center: true });
  const button = answerButton(tone, group({}, ...sign, duicuo), { x, y: 400, size: 250 });
  return Object.assign(button, { duicuo });
}

/** A small board with one of its cells marked. */
const smallBoard = (x: number) =>
  group(
    { x, y: -40 },
    ...Array.from({ length: 9 }, (_, i) =>
      box(24, 24, {
        ...{ x: (i % 3) * 28, y: Math.floor(i / 3) * 28, radius: 6 },
        ...(i === 2 ? { color: tones.orange[0] } : { color: "#ffffff", alpha: 0.55 }),
      }),
    ),
  );

const counter = (x: number, y: number, sign: string) => {
  const number = label("0", { x: 26, y: -22, size: 36, font: fonts.round, color: ink });
  // The view goes into the scene, and the number is returned beside it so that the skin can hand
  // it out under a name of its own.
  return { number, view: group({ x, y }, image(sign, { fit: 38, center: true }), number) };
};

const note = (text: string, x: number) =>
  label(text, { x, y: 68, size: 38, font: fonts.title, color: ink, center: true });

export const GameBackSkin = skin(() => {
  const back = gameBackground("dsbg07_png");
  const cells = Array.from({ length: 9 }, (_, i) => flashCell(i));
  const wzBtn = sameButton("violet", 180, smallBoard(-94), smallBoard(14));
  const pear = (x: number) => image("pear_png", { fit: 92, x, center: true });
  const wtBtn = sameButton("pink", 1154, pear(-52), pear(52));
  const [wzRight, wzWrong] = [counter(110, 560, "true1_png"), counter(220, 560, "false2_png")];
  const [wtRight, wtWrong] = [counter(1084, 560, "true1_png"), counter(1194, 560, "false2_png")];
  // This object is used twice: Object.values puts the labels into the scene, and the spread below
  // returns them under these keys. A label added here reaches both.
  const labels = {
    currentNLable: note("", 470),
    currentLevelLable: note("", 640),
    totalLevelLable: note("", 720),
    rightRateLable: note("", 870),
  };
  const startGroup = startButton(667, 423, 200);
  scene(
    ...cells,
    ...[wzBtn, wtBtn],
    ...[wzRight, wzWrong, wtRight, wtWrong].map(({ view }) => view),
    ...Object.values(labels),
    note("/", 680),
    startGroup,
  );
  return {
    ...{ ...back, cells, wzBtn, wtBtn, ...labels, startGroup },
    wzRightLable: wzRight.number,
    wzWrongLable: wzWrong.number,
    wtRightLable: wtRight.number,
    wtWrongLable: wtWrong.number,
    ...withLife(ratedHead(), false),
  };
});

export const GameRouteCellSkin = skin(() => {
  const img = image("", { pin: { centerX: 0, centerY: 0 } });
  // Made hidden, and after img, so that it lies over the picture once it is turned on.
  return { img, pointImg: image("point_png", { fit: 60, center: true, visible: false }) };
});

export const GameRouteSkin = skin(() => {
  const back = gameBackground("dsbg05_png");
  // Tiles of 150 in steps of 160, with a margin of 5, fill a square of 640: the last column begins
  // at 5 + 480 = 485 and ends at 635. Tile 6, column 2 of row 1, lies at 325, 165.
  const tiles = Array.from({ length: 16 }, (_, i) =>
    card(150, 150, { x: 5 + (i % 4) * 160, y: 5 + Math.floor(i / 4) * 160, tone: "blue" }),
  );
  const routeGroup = group({ x: 347, y: 50, width: 640, height: 640 });
  // The tiles and routeGroup start from the same point, 347, 50, so a place in one is the same
  // place in the other. Moving just one of them would shift the route off its tiles. Because they
  // are separate groups, the route can be cleared while the tiles stay.
  const shangGroup = group({}, group({ x: 347, y: 50 }, ...tiles), routeGroup);
  const startGroup = startButton(667, 400, 200);
  const sign = levelSign();
  scene(shangGroup, startGroup, sign.levelGroup);
  return { ...back, shangGroup, routeGroup, startGroup, ...sign, ...withLife(ratedHead(), false) };
});
