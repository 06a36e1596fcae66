/*
 * Builds three sheets about the agreements: two that scroll a long text and a smaller one that
 * links to both and asks for an answer. The two long ones share a builder, and the pair of answer
 * buttons is placed around a given middle. Each skin returns its page along with the parts that
 * react to a tap.
 */
import { privacy } from "#accounts/agreements/privacy";
import { terms } from "#accounts/agreements/terms";
import { group } from "#platform/view/build";
import { Scroller } from "#platform/view/Scroller";
import { note, skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { ink, pill } from "../kit";
import { closableSheet, link, sheet, sheetTitle } from "./sheet";
import { column, fade } from "./text";

const [WIDTH, HEIGHT] = [1180, 690];
const TEXT_WIDTH = 1040;

function textSheet(name: string, paragraphs: string[], ...buttons: View[]) {
  const content = note(new Scroller(column(paragraphs, TEXT_WIDTH), { vertical: true }));
  content.pin = { fill: true };
  // The fade comes after the text in the group, so it lies over it.
  const contentGroup = group({ x: 70, y: 112, width: TEXT_WIDTH, height: 550 }, content, fade(TEXT_WIDTH));
  const heading = sheetTitle(name, WIDTH / 2, 58);
  return { content, contentGroup, ...closableSheet(WIDTH, HEIGHT, heading, contentGroup, ...buttons) };
}

function answers(x: number, y: number) {
  const agree = pill("green", "同意", { x: x + 190, y, width: 260, height: 92, size: 42 });
  const disAgree = pill("white", "不同意", { x: x - 190, y, width: 260, height: 92, size: 38 });
  disAgree.caption.color = ink;
  return { agree, disAgree };
}

export const PopYhxySkin = skin(() => textSheet("用户协议", terms));

export const PopYszcSkin = skin(() => {
  // The buttons are at y 690 - 84 = 606, within the text's group, which reaches from 112 to 662.
  // They have to be passed as content after that group to lie on top of it.
  const { agree, disAgree } = answers(WIDTH / 2, HEIGHT - 84);
  return { ...textSheet("隐私政策", privacy, agree, disAgree), agree, disAgree };
});

export const PopXySkin = skin(() => {
  const [width, height] = [820, 440];
  const { agree, disAgree } = answers(width / 2, height - 90);
  const popYhxyBtn = link("《用户协议》", width / 2 - 160, 215);
  const popYszcBtn = link("《隐私政策》", width / 2 + 160, 215);
  const heading = sheetTitle("请先阅读并同意", width / 2, 100);
  const page = sheet(width, height, heading, popYhxyBtn, popYszcBtn, agree, disAgree);
  // This sheet has no button on its corner; declining takes over that part, and so goes by the
  // name that closableSheet gives to its close button.
  return { page, popYhxyBtn, popYszcBtn, agree, popCloseBtn: disAgree };
});
