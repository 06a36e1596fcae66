/*
 * Builds two screens that ask about directions: one with vehicles on shelves and a road, the other
 * with the parts of an animal to touch. Both share the written question with its sound button and
 * return their answers as a list, whose order is fixed here. The order in each scene decides what
 * covers what and what gets the touches.
 */
import { Button } from "#platform/view/Button";
import { box, group, image, type Place, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene, soundButton, type Tone, title, tones } from "../kit";
import { gameBackground, gameHead } from "./head";

/** The question in writing, with the button that says it again before it. */
const written = (x: number, y: number) => ({
  Img_Sound: soundButton({ x, y }),
  LB_Desc: title("", { x: x + 64, y: y - 32, size: 48, atMost: 760 }),
});

/** Lies behind the vehicle that is asked about. */
const spot = (size: number, at: Place = {}) =>
  box(size, size, {
    ...at,
    center: true,
    radius: size / 2,
    color: "#ffe66b",
    border: { color: tones.orange[1], width: 5 },
  });

/** A road whose arrows show which way is ahead. */
const road = (width: number, at: Place) =>
  group(
    { ...at, width, height: 30, center: true },
    box(width, 30, { color: "#7683a3", radius: 15 }),
    ...Array.from({ length: width / 50 }, (_, i) =>
      image("play_icon_png", { fit: 22, x: 25 + i * 50, y: 15, center: true }),
    ),
  );

/** An answer shows its word, and the vehicle that is asked about in that place: so far right of the other, or below. */
function answer(word: string, tone: Tone, y: number, [right, down]: [number, number]) {
  // The pair stands a little higher when it is side by side, to make room for the road under it.
  const middle = right ? { x: -56, y: -14 } : { x: -56, y: 0 };
  // The asked one has side 1, the other -1. For right 1 they stand at x 4 and -116, both at y -14;
  // for down -1 at y -48 and 48, both at x -56.
  const at = (side: number) => ({ x: middle.x + side * right * 60, y: middle.y + side * down * 48 });
  const [asked, other] = [1, -1].map((side) => image("", { ...at(side), center: true }));
  const button = new Button(
    { width: 410, height: 216, colors: tones[tone], radius: 40, depth: 10 },
    box(270, 196, { x: -56, center: true, radius: 32, color: "#fffdf6" }),
    spot(98, at(1)),
    ...(right ? [road(250, { x: -56, y: 58 })] : []),
    other!,
    asked!,
    title(word, { x: 138, center: true, size: 88, tone }),
  );
  // The asked vehicle comes first in the list, though it is added to the button last, to lie on
  // top.
  return Object.assign(part(button, { x: 1060, y }), { vehicles: [asked!, other!] });
}

export const GamePanduanfangxiangSkin = skin(() => {
  const back = gameBackground("dsbg08_png");
  const gulls = {
    GP_Anim_Haiou1: group({ x: 960, y: 615, width: 160, height: 120 }),
    GP_Anim_Haiou2: group({ x: 1140, y: 605, width: 160, height: 120 }),
  };
  // Filled row by row: slot 5 is the third of the second row, at x 660, y 335.
  const slots = Array.from({ length: 9 }, (_, i) =>
    image("", { x: 260 + (i % 3) * 200, y: 190 + Math.floor(i / 3) * 145, center: true }),
  );
  // Halfway between the rows of slots, whose middles are at 190, 335 and 480.
  const shelves = [262, 407].map((y) => box(600, 6, { x: 160, y, radius: 3, color: "#ffe2ad" }));
  // The first two answers and the last two share the same places, so only one pair can be seen at
  // a time.
  const answers = [
    answer("上", "blue", 218, [0, -1]),
    answer("下", "pink", 456, [0, 1]),
    answer("前", "blue", 218, [1, 0]),
    answer("后", "pink", 456, [-1, 0]),
  ];
  // Two for each answer, in the same order: answer i has the asked one at 2 * i and the other at 2
  // * i + 1.
  const vehicles = answers.flatMap((button) => button.vehicles);
  const mark = spot(140);
  const street = road(600, { x: 460, y: 548 });
  const question = written(172, 660);
  // The mark and the street come before the slots, so that they lie behind the vehicles.
  scene(
    ...Object.values(gulls),
    card(640, 470, { x: 140, y: 110 }),
    ...shelves,
    mark,
    street,
    ...slots,
    ...answers,
    ...Object.values(question),
  );
  return { ...back, ...gulls, slots, mark, street, answers, vehicles, ...question, ...gameHead() };
});

export const GamePanduanzuoyouSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const pair = (picture: string, x: number, y: number) =>
    [-1, 1].map((side) => {
      const limb = image(picture, { center: true });
      // The right one of each pair is mirrored. The flip is on the picture and not on its group,
      // so the group can be scaled without undoing it.
      limb.scaleX = -side;
      return group({ x: 800 + side * x, y }, limb);
    });
  const ears = pair("lion_ear_png", 98, 150);
  const limbs = [...pair("lion_arm_png", 160, 388), ...pair("lion_leg_png", 62, 606)];
  const body = image("lion_behind_png", { x: 590, y: 110 });
  // The body is drawn over the limbs, so without this it would take the touches meant for them.
  body.eventMode = "none";
  const question = written(110, 400);
  scene(...limbs, body, ...ears, ...Object.values(question));
  // Ears, then arms, then legs, each pair with the one on the left of the screen first.
  return { ...back, answers: [...ears, ...limbs], ...question, ...gameHead() };
});
