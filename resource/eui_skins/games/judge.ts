import { box, group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { answerButton, card, scene, soundButton, type Tone, title } from "../kit";
import { gameBackground, gameHead } from "./head";

/** The question in writing, with the button that says it again before it. */
const written = (x: number, y: number) => ({
  Img_Sound: soundButton({ x, y }),
  LB_Desc: title("", { x: x + 64, y: y - 32, size: 48, atMost: 760 }),
});

const answers: [picture: string, tone: Tone, x: number, y: number][] = [
  ["place_above_png", "blue", 1070, 225],
  ["place_below_png", "pink", 1070, 445],
  ["place_front_png", "blue", 1190, 335],
  ["place_behind_png", "pink", 950, 335],
];

export const GamePanduanfangxiangSkin = skin(() => {
  const back = gameBackground("dsbg08_png");
  const gulls = {
    GP_Anim_Haiou1: group({ x: 890, y: 560, width: 160, height: 120 }),
    GP_Anim_Haiou2: group({ x: 1120, y: 590, width: 160, height: 120 }),
  };
  const slots = Array.from({ length: 9 }, (_, i) =>
    image("", { x: 260 + (i % 3) * 200, y: 190 + Math.floor(i / 3) * 145, center: true }),
  );
  const shelves = [262, 407].map((y) => box(600, 6, { x: 160, y, radius: 3, color: "#ffe2ad" }));
  const buttons = answers.map(([picture, tone, x, y]) =>
    answerButton(tone, image(picture, { fit: 130, center: true }), { x, y, size: 190 }),
  );
  const question = written(172, 640);
  scene(
    ...Object.values(gulls),
    card(660, 450, { x: 130, y: 110 }),
    ...shelves,
    ...slots,
    ...buttons,
    ...Object.values(question),
  );
  return { ...back, ...gulls, slots, answers: buttons, ...question, ...gameHead() };
});

export const GamePanduanzuoyouSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const pair = (picture: string, x: number, y: number) =>
    [-1, 1].map((side) => {
      const limb = image(picture, { center: true });
      limb.scaleX = -side;
      return group({ x: 800 + side * x, y }, limb);
    });
  const limbs = [
    ...pair("lion_ear_png", 122, 152),
    ...pair("lion_arm_png", 178, 388),
    ...pair("lion_leg_png", 62, 606),
  ];
  const body = image("lion_behind_png", { x: 590, y: 110 });
  body.eventMode = "none";
  const question = written(110, 400);
  scene(...limbs, body, ...Object.values(question));
  return { ...back, answers: limbs, ...question, ...gameHead() };
});
