/*
 * Builds four scenes for comparing: two choose a sign between numbers or groups of pictures, and
 * two answer by pressing a group. The pieces they share are the sign pictures, the blackboard and
 * the sets made by groups. Pictures for numbers and signs start empty, and the game fills them
 * through the returned names. Where there is a blackboard it goes last into the scene, so that it
 * covers what lies beneath it.
 */
import { PictureGroup } from "#games/maths/PictureGroup";
import { Button } from "#platform/view/Button";
import { group, image, type Place, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene, soundButton, tones } from "../kit";
import { blackboard, gameBackground, gameHead } from "./head";

/** The three signs to answer with: greater, less, equal. */
const signButtons = () =>
  ["dayu", "xiaoyu", "dengyu"].map((sign, i) =>
    image(`${sign}_png`, { fit: 150, x: 447 + i * 220, y: 632, center: true }),
  );

/** What was compared stays in sight. */
const boardOverSigns = () => blackboard({ x: 667, y: 636 }, 700, 186);

export const GameXuanfuhaoSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  const number1 = image("", { x: 387, y: 320, zoom: 1.4, center: true });
  // An empty place between the two numbers, exactly halfway from 387 to 947, for the sign.
  const fuhao = image("", { x: 667, y: 320, center: true });
  const number2 = image("", { x: 947, y: 320, zoom: 1.4, center: true });
  const signs = signButtons();
  const { heibanGroup, tips } = boardOverSigns();
  scene(card(900, 320, { x: 217, y: 160 }), number1, fuhao, number2, ...signs, heibanGroup);
  return { ...back, number1, number2, fuhao, signs, heibanGroup, tips, ...gameHead() };
});

export const GameKantuxuanfuhaoSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  // The groups are placed by their corners, the numbers below by their middles. Each number lies
  // 125 to the right of its group's corner: 317 + 125 = 442 and 767 + 125 = 892. Moving a group
  // means moving its number too.
  const leftGroup = part(new PictureGroup(), { x: 317, y: 130 });
  const rightGroup = part(new PictureGroup(), { x: 767, y: 130 });
  const number1 = image("", { x: 442, y: 450, zoom: 0.65, center: true });
  const fuhao = image("", { x: 667, y: 265, center: true });
  const number2 = image("", { x: 892, y: 450, zoom: 0.65, center: true });
  const signs = signButtons();
  const { heibanGroup, tips } = boardOverSigns();
  scene(
    card(900, 412, { x: 217, y: 110 }),
    leftGroup,
    rightGroup,
    number1,
    fuhao,
    number2,
    ...signs,
    heibanGroup,
  );
  return { ...back, leftGroup, rightGroup, number1, number2, fuhao, signs, heibanGroup, tips, ...gameHead() };
});

/** The left group, the right one; for as many, one above and one below on the right. */
const places = { left: [442, 340], right: [892, 340], upper: [892, 210], lower: [892, 462] } as const;

/**
 * Centred on its own place. Without a place it sits at the origin, which is what a button's
 * content needs; on a plain card the middle must be given.
 */
const groupOn = (at: Place = {}) => part(new PictureGroup(), { ...at, center: true, zoom: 0.92 });

/**
 * The zoom has to suit the place. At 0.92 a face of 240 is about 221 high, so the upper and lower
 * buttons, 252 apart, leave a gap of about 31. At 1.2 the face would be 288 high and the two would
 * overlap.
 */
const groupButton = (place: keyof typeof places, [pale, edge]: readonly [string, string], zoom = 1) => {
  const [x, y] = places[place];
  const pictures = groupOn();
  const colors: [string, string, string] = ["#ffffff", pale, edge];
  const button = new Button({ width: 250, height: 240, colors, radius: 48, depth: 12 }, pictures);
  // The button carries its pictures, so the game can fill the group and listen to the button
  // through one object.
  return Object.assign(part(button, { x, y, zoom }), { pictures });
};

const blue = ["#d3edff", tones.blue[1]] as const;
const pink = ["#ffdceb", tones.pink[1]] as const;

/** What both games of comparing groups show. */
const groups = () => {
  // The middle of the card of 250, as this group sits on a plain card and not in a button.
  const pictures = groupOn({ x: 125, y: 125 });
  const [x, y] = places.left;
  // The model has a pictures field like the buttons, so all entries of trio can be filled in the
  // same way, though this one is no Button and just shows the group to compare with.
  const model = Object.assign(group({ x, y, center: true, zoom: 0.92 }, card(250, 250), pictures), {
    pictures,
  });
  return {
    pair: [groupButton("left", blue, 1.2), groupButton("right", pink, 1.2)],
    trio: [model, groupButton("upper", blue, 0.92), groupButton("lower", pink, 0.92)],
    btn_Sound: soundButton({ x: 1248, y: 560 }),
  };
};

export const GameKantubidaxiaoSkin = skin(() => {
  const back = gameBackground("dsbg04_png");
  // Both sets are built and placed at once, and they share the left place. Nothing in this skin
  // hides either of them, so which set is seen is up to the code that uses it.
  const { pair, trio, btn_Sound } = groups();
  const fuhao = image("", { x: 667, y: 340, center: true });
  // The lower button of trio reaches down to about 462 + 110 = 572, so this board is flatter and
  // stands lower than the one over the signs.
  const { heibanGroup, tips } = blackboard({ x: 667, y: 666 }, 700, 144);
  scene(...pair, ...trio, fuhao, btn_Sound, heibanGroup);
  return { ...back, pair, trio, btn_Sound, fuhao, heibanGroup, tips, ...gameHead() };
});

export const GamePanduanduoshaoSkin = skin(() => {
  const back = gameBackground("dsbg05_png");
  const { pair, trio, btn_Sound } = groups();
  scene(...pair, ...trio, btn_Sound);
  return { ...back, pair, trio, btn_Sound, ...gameHead() };
});
