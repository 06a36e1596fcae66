/*
 * Builds two drills that share a frame: tabs on the left, a card with the task in the middle and a
 * keypad on the right. Each skin first makes its task, with an answer cell in it, and then passes
 * it to frame, which puts it on the card and adds everything else. The typed answer appears in
 * resLabel, which is the number label inside the answer cell, and resImg marks it. Places within a
 * task are counted from the card's corner, not from the screen's.
 */
import { BondDiagram } from "#games/maths/BondDiagram";
import { Tally } from "#games/tests/Tally";
import { box, group, image, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { answerButton, card, closeButton, fonts, ink, scene, title, tones } from "../kit";
import { gameBackground } from "./head";

/**
 * The place is the middle of the number, so it stays centred as digits are added.
 */
const numeral = (size: number, x = 0, y = 0, text: string | number = "") =>
  label(text, { x, y, center: true, size, font: fonts.round, color: ink });

/** Chooses what is asked. */
function tab(name: string, i: number) {
  const img = image("jsq_button_blue_light_bg_png");
  const txt = label(name, { x: 100, y: 35, center: true, size: 34, font: fonts.title, atMost: 176 });
  // The tab carries its picture and text, so its look can be changed when it is chosen. Tabs stand
  // 96 apart: the first at y 140, the sixth at 620.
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
  // digits[n] is the key for n. Key 5 takes place 4, in the middle of the second row, at 1076,
  // 341. Key 0 takes place 10, in the middle of the last row, at 1076, 631, which leaves places 9
  // and 11 for the other two keys.
  const digits = Array.from({ length: 10 }, (_, digit) =>
    answerButton("white", numeral(84, 0, 0, digit), at(digit ? digit - 1 : 10)),
  );
  const confirmSign = image("key_done_png", { fit: 84, center: true });
  const cancelKey = answerButton("blue", image("key_wipe_png", { fit: 84, center: true }), at(9));
  const confirmKey = answerButton("green", confirmSign, at(11));
  // confirmSign is returned beside its key so that the picture can be changed without making a new
  // key.
  return { keys: group({}, ...digits, cancelKey, confirmKey), digits, cancelKey, confirmKey, confirmSign };
}

/** A number in a frame of its own. */
function cell(size: number, width: number, height: number, [color, edge]: [string, string]) {
  // Limited to the width less 24, so that a long number keeps clear of the border, which is 8 wide
  // on either side.
  const number = numeral(size, width / 2, height / 2).atMost(width - 24);
  // Half the height makes the ends fully round, so a cell of 130 by 130 becomes a circle. The
  // limit of 65 keeps a cell 160 high from being rounder than that.
  const radius = Math.min(65, height / 2);
  const frame = box(width, height, { color, radius, border: { color: edge, width: 8 } });
  return Object.assign(group({ width, height, center: true }, frame, number), { number });
}

/** Where the answer is typed, and marked at its corner. */
function answerCell(size: number, width: number, height: number) {
  const answer = cell(size, width, height, ["#fff0f6", tones.pink[1]]);
  // Its middle lies almost on the upper right corner; in a cell 130 wide that is 126, 4. Being
  // added after the frame and the number, it lies over them.
  const resImg = image("", { x: width - 4, y: 4, center: true });
  answer.addChild(resImg);
  return { answer, resLabel: answer.number, resImg };
}

/** What both drills have around their tasks. */
function frame(names: string[], ...task: View[]) {
  const back = gameBackground("dsbg02_png");
  const titleLabel = title("", { x: 540, y: 76, center: true, size: 54 });
  // The position in names becomes the tab's index and with it its height, so the order of names is
  // the order on the screen.
  const tabs = names.map(tab);
  const test = group({}, ...task);
  const testRes = part(new Tally(), { x: 40, y: 170 });
  const tixu = title("", { x: 540, y: 680, center: true, size: 38 });
  const pad = keypad();
  // The task and the tally lie on the same card and overlap, the tally on top, so they are meant
  // to be seen in turn.
  scene(titleLabel, ...tabs, group({ x: 260, y: 130 }, card(560, 500), test, testRes), tixu, pad.keys);
  return { ...back, titleLabel, tabs, test, testRes, tixu, ...pad, btn_Close: closeButton() };
}

export const GameFenhezhuanxiangSkin = skin(() => {
  const given = () => cell(76, 130, 130, ["#ffffff", tones.blue[1]]);
  // The cell itself is taken out to be placed in the bond; the label and the mark remain in typed
  // and go into the skin's result.
  const { answer, ...typed } = answerCell(76, 130, 130);
  const bond = new BondDiagram(
    { total: given(), left: given(), right: answer },
    ({ number }, value) => {
      // An empty value shows as a question mark. This also writes to the answer cell, whose label
      // is resLabel, so the bond and the typing share one text.
      number.text = value || "?";
    },
    "#000000",
  );
  // The middle of the card, which is 560 by 500. The bond gets its place before frame takes it in.
  part(bond, { x: 280, y: 250, center: true });
  return { bond, ...typed, ...frame(["5以内", "9以内", "10", "11到20", "20以内", "再练一遍"], bond) };
});

export const GameJisuanqiSkin = skin(() => {
  const timuLabel = numeral(100, 280, 150).atMost(500);
  const { answer, ...typed } = answerCell(110, 270, 160);
  answer.position.set(280, 340);
  // Each limit gives two names in a row: 20以内, 20以内连算, then the same for 50 and 100, six tabs in
  // all.
  const names = [20, 50, 100].flatMap((limit) => [`${limit}以内`, `${limit}以内连算`]);
  return { timuLabel, ...typed, ...frame(names, timuLabel, answer) };
});
