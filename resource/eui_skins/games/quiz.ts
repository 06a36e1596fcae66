import { Kind, textOf } from "#course/questions/question";
import type { Question } from "#course/records";
import { OptionKey } from "#games/tests/OptionKey";
import { Tally } from "#games/tests/Tally";
import { box, group, image, label, type Place, part, row } from "#platform/view/build";
import type { LabelStyle } from "#platform/view/Label";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, closeButton, fonts, ink, pill, roundButton, scene, soundButton, title } from "../kit";
import { countdown, gameBackground } from "./head";
import { figures, small } from "./tally";

/** Letters, pinyin and characters as school books write them; sums in round numerals. */
const written = (text: string, style: LabelStyle & Place) => {
  const isSum = /^[\d\s<>=?+-]*$/.test(text);
  const font = isSum ? fonts.round : fonts.letters.replace("sans-serif", fonts.characters);
  return label(text, { font, color: ink, ...style });
};

/** How wide a question may be: the sign for hearing it again stands on the card's edge. */
const ROOM = 810;

/** What is asked: a picture, a voice that can be heard again, or a text. */
function subject({ type, question = "" }: Question): View {
  const at = { x: 480, y: 135, center: true };
  if (type === Kind.PICTURE) return image(`${question}_png`, { ...at, fit: [ROOM, 230] });
  if (type === Kind.VOICE) return soundButton({ x: 480, y: 135, size: 170 });
  // So low that a text takes a second line only when it has become small.
  return written(question, { ...at, size: 120, align: "center", wrap: ROOM, lineHeight: 180 }).noHigherThan(
    190,
  );
}

/** A question, its number among the others, and its choices. A sign tells when the question can be heard again. */
export const questionSkin = (question: Question, place: string, hasSign: boolean) => () => {
  const tixu = title(place, { x: 667, y: 72, center: true, size: 46 });
  const sign = hasSign ? [soundButton({ x: 950, y: 135, size: 110 })] : [];
  const timu = group({ x: 187, y: 130, width: 960, height: 270 }, card(960, 270), subject(question), ...sign);
  const choose = question.choose.map(
    (choice, i) => new OptionKey(choice, i, written(textOf(question, choice), { size: 86 })),
  );
  scene(tixu, timu, row(34, { x: 667, y: 515, center: true }, ...choose));
  return { timu, choose };
};

/** How a run went, and the way to its wrong answers. */
function report(y: number) {
  const tally = part(new Tally());
  const date = small({ x: 670, y: 150 });
  const wrongBtn = pill("blue", "看看错题", { x: 670, y: 66, width: 250, height: 88, size: 38 });
  return Object.assign(group({ x: 257, y }, tally, date, wrongBtn), { tally, date, wrongBtn });
}

/** A part of the test that has the stage for itself. */
const page = (...children: View[]) => group({ pin: { fill: true } }, ...children);
const paper = () => card(940, 430, { x: 197, y: 120 });
const startButton = (text: string, x = 667) =>
  pill("green", text, { x, y: 640, width: 320, height: 110, size: 52 });
const arrow = (x: number, angle: number) =>
  roundButton("green", image("play_icon_png", { fit: 64, center: true, angle }), { x, y: 265, size: 110 });

/** What the test is about, and how it went the last time. */
function intro() {
  const unitNameBg = box(0, 92, { x: 667, y: 122, center: true, color: "#2b90f0", radius: 46 });
  const unitName = title("", { x: 667, y: 120, center: true, size: 54 });
  const lines = { font: fonts.title, align: "center", wrap: 840, lineHeight: 48 } as const;
  const descLable = label("", { x: 667, y: 186, size: 34, ...lines })
    .anchor(0.5, 0)
    .noHigherThan(146);
  const time = figures({ x: 575, y: 430, size: 60 });
  const timuNum = figures({ x: 855, y: 430, size: 60 });
  const desc = group({}, image("clock_png", { x: 430, y: 425, fit: 100, center: true }), time, timuNum);
  const preRes = report(345);
  const preCommentLable = label("", {
    x: 667,
    y: 315,
    center: true,
    size: 40,
    font: fonts.title,
    color: "#2b90f0",
  });
  const startBtn = startButton("开始");
  const testDesc = page(
    scene(paper(), unitNameBg, unitName, descLable, desc, preRes, preCommentLable, startBtn),
  );
  return {
    testDesc,
    unitNameBg,
    unitName,
    descLable,
    desc,
    time,
    timuNum,
    preRes,
    preCommentLable,
    startBtn,
  };
}

/** The questions come in here one by one. */
function questions() {
  const nextTimu = image("", { x: 667, y: 665, center: true });
  const L_Timer = countdown();
  return { test: page(scene(nextTimu), L_Timer), nextTimu, L_Timer };
}

function outcome() {
  const praise = image("", { x: 667, y: 130, center: true });
  const testResLable = small({ x: 667, y: 235 });
  const result = report(310);
  const lion = group({ x: 130, y: 715, zoom: 1.3 });
  const startBtn1 = startButton("再来一次", 820);
  const backBtn = pill("orange", "返回", { x: 500, y: 640, width: 240, height: 110, size: 52 });
  const testRes = page(scene(paper(), praise, testResLable, result, lion, startBtn1, backBtn));
  return { testRes, praise, testResLable, result, lion, startBtn1, backBtn };
}

/** The wrong answers come in here one by one. */
function review() {
  const [preTimu0, nextTimu0] = [arrow(100, 180), arrow(1234, 0)] as const;
  const backImg = pill("orange", "返回", { x: 667, y: 665, width: 240, height: 100, size: 46 });
  return { testWrong: page(scene(preTimu0, nextTimu0, backImg)), preTimu0, nextTimu0, backImg };
}

/** The pages of a test, one of which shows at a time. */
export const QuizSkin = skin(() => ({
  ...gameBackground("dsbg02_png"),
  ...intro(),
  ...questions(),
  ...outcome(),
  ...review(),
  btn_Close: closeButton(),
}));

/** There is no second run on the same day. */
export const GameChallengeSkin = skin(() => {
  const quiz = QuizSkin();
  const caption = { center: true, size: 30, font: fonts.title, color: ink };
  const challengeDaysLabel = figures({ x: 1239, y: 160, size: 56 }, "#ff8a1f");
  quiz.testDesc.addChild(
    scene(
      card(150, 210, { x: 1164, y: 30 }),
      image("sign_challenge_png", { x: 1239, y: 84, fit: 74, center: true }),
      challengeDaysLabel,
      label("连续天数", { ...caption, x: 1239, y: 204 }),
    ),
  );
  quiz.startBtn1.visible = false;
  quiz.backBtn.x = 667;
  return { ...quiz, challengeDaysLabel };
});
