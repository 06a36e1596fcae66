import { BondDiagram } from "../../../src/games/maths/BondDiagram";
import { Tally } from "../../../src/games/tests/Tally";
import { box, group, image, label, part } from "../../../src/platform/view/build";
import type { Label } from "../../../src/platform/view/Label";
import { skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { answerButton, card, closeButton, fonts, ink, scene, title, tones } from "../kit";
import { gameBackground } from "./head";

const numeral = (size: number, x = 0, y = 0, text: string | number = "") =>
  label(text, { x, y, center: true, size, font: fonts.round, color: ink });

/** Chooses what is asked. */
function tab(name: string, i: number) {
  const img = image("jsq_button_blue_light_bg_png");
  const txt = label(name, { x: 100, y: 35, center: true, size: 34, font: fonts.title, atMost: 176 });
  return Object.assign(group({ x: 30, y: 140 + 96 * i, width: 200, height: 90 }, img, txt), { img, txt });
}

export type DrillTab = ReturnType<typeof tab>;

/** The keys from 1 to 9, and 0 between the one that wipes the answer and the one that hands it in. */
function keypad() {
  const at = (place: number) => ({
    size: 140,
    x: 920 + 156 * (place % 3),
    y: 196 + 145 * Math.floor(place / 3),
  });
  const digits = Array.from({ length: 10 }, (_, digit) =>
    answerButton("white", numeral(84, 0, 0, digit), at(digit ? digit - 1 : 10)),
  );
  const confirmSign = image("key_done_png", { fit: 84, center: true });
  const cancelKey = answerButton("orange", image("key_wipe_png", { fit: 84, center: true }), at(9));
  const confirmKey = answerButton("green", confirmSign, at(11));
  return { keys: group({}, ...digits, cancelKey, confirmKey), digits, cancelKey, confirmKey, confirmSign };
}

/** What both drills have around their tasks. The answer is typed into `resLabel`. */
function frame(names: string[], resLabel: Label, ...task: View[]) {
  const back = gameBackground("dsbg02_png");
  const titleLabel = title("", { x: 540, y: 76, center: true, size: 54 });
  const tabs = names.map(tab);
  const test = group({}, ...task);
  const testRes = part(new Tally(), { x: 40, y: 170 });
  const resImg = image("", { x: 280, y: 250, center: true });
  const page = group({ x: 260, y: 130 }, card(560, 500), test, testRes, resImg);
  const tixu = title("", { x: 540, y: 680, center: true, size: 38 });
  const pad = keypad();
  scene(titleLabel, ...tabs, page, tixu, pad.keys);
  const btn_Close = closeButton();
  return { ...back, titleLabel, tabs, test, testRes, resLabel, resImg, tixu, ...pad, btn_Close };
}

/** Where an answer is typed. */
const slot = { color: "#fff0f6", border: { color: tones.pink[1], width: 8 } };

export const GameFenhezhuanxiangSkin = skin(() => {
  const cell = (look: Parameters<typeof box>[2]) => {
    const number = numeral(76, 65, 65).atMost(106);
    return Object.assign(group({ center: true }, box(130, 130, { radius: 65, ...look }), number), { number });
  };
  const given = { color: "#ffffff", border: { color: tones.blue[1], width: 8 } };
  const cells = { total: cell(given), left: cell(given), right: cell(slot) };
  const write = ({ number }: (typeof cells)["total"], value: number) => {
    number.text = value || "?";
  };
  const bond = part(new BondDiagram(cells, write, "#000000"), { x: 280, y: 250, center: true });
  const names = ["5以内", "9以内", "10", "11到20", "20以内", "再练一遍"];
  return { bond, ...frame(names, cells.right.number, bond) };
});

export const GameJisuanqiSkin = skin(() => {
  const timuLabel = numeral(100, 280, 150).atMost(500);
  const resLabel = numeral(110, 280, 340).atMost(230);
  const answer = box(270, 160, { x: 280, y: 340, center: true, radius: 44, ...slot });
  const names = [20, 50, 100].flatMap((limit) => [`${limit}以内`, `${limit}以内连算`]);
  return { timuLabel, ...frame(names, resLabel, timuLabel, answer, resLabel) };
});
