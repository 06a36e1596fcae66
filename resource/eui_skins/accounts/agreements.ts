import { FillGradient } from "pixi.js";
import { privacy } from "../../../src/accounts/agreements/privacy";
import { terms } from "../../../src/accounts/agreements/terms";
import { group, label } from "../../../src/platform/view/build";
import { Scroller } from "../../../src/platform/view/Scroller";
import { Shape } from "../../../src/platform/view/Shape";
import { note, skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { fonts, ink, pill, title } from "../kit";
import { closableSheet, sheet } from "./sheet";

const [WIDTH, HEIGHT] = [1180, 690];
const TEXT_WIDTH = 1040;
const FADE = 50;

/** Paragraphs below one another. */
function column(paragraphs: string[]): View {
  let y = 0;
  const views = paragraphs.map((text) => {
    // A blank would end the line: Chinese has none between its words.
    const paragraph = label(text.replaceAll(" ", "\u00a0"), {
      y,
      size: 30,
      font: "sans-serif",
      color: ink,
      wrap: TEXT_WIDTH,
      lineHeight: 44,
    });
    y += paragraph.height + 14;
    return paragraph;
  });
  return group({ width: TEXT_WIDTH, height: y + FADE }, ...views);
}

/** Lets the text fade out at the lower edge, where it goes on. */
function fade(): Shape {
  const shape = note(new Shape());
  const paper = new FillGradient({
    end: { x: 0, y: 1 },
    colorStops: [
      { offset: 0, color: "#fffdf600" },
      { offset: 1, color: "#fffdf6" },
    ],
  });
  shape.draw.rect(0, 0, TEXT_WIDTH, FADE).fill(paper);
  shape.pin = { left: 0, bottom: 0 };
  return shape;
}

function textSheet(name: string, paragraphs: string[], ...buttons: View[]) {
  const content = note(new Scroller(column(paragraphs), { vertical: true }));
  content.pin = { fill: true };
  const contentGroup = group({ x: 70, y: 112, width: TEXT_WIDTH, height: 550 }, content, fade());
  const heading = title(name, { x: WIDTH / 2, y: 58, center: true, size: 52, tone: "orange" });
  return { content, contentGroup, ...closableSheet(WIDTH, HEIGHT, heading, contentGroup, ...buttons) };
}

/** What parents answer with. The middle stays free: a child may be tapping the button below it. */
function answers(x: number, y: number) {
  const agree = pill("green", "同意", { x: x + 190, y, width: 260, height: 92, size: 42 });
  const disAgree = pill("white", "不同意", { x: x - 190, y, width: 260, height: 92, size: 38 });
  disAgree.caption.color = ink;
  return { agree, disAgree };
}

export const PopYhxySkin = skin(() => textSheet("用户协议", terms));

export const PopYszcSkin = skin(() => {
  const { agree, disAgree } = answers(WIDTH / 2, HEIGHT - 84);
  return { ...textSheet("隐私政策", privacy, agree, disAgree), agree, disAgree };
});

export const PopXySkin = skin(() => {
  const [width, height] = [820, 440];
  const { agree, disAgree } = answers(width / 2, height - 90);
  const link = (text: string, x: number) =>
    group(
      { x, y: 215, width: 300, height: 84, center: true },
      label(text, { x: 150, y: 42, center: true, size: 38, font: fonts.title, color: "#1a69bb" }),
    );
  const popYhxyBtn = link("《用户协议》", width / 2 - 160);
  const popYszcBtn = link("《隐私政策》", width / 2 + 160);
  const heading = title("请先阅读并同意", { x: width / 2, y: 100, center: true, size: 52, tone: "orange" });
  const page = sheet(width, height, heading, popYhxyBtn, popYszcBtn, agree, disAgree);
  return { page, popYhxyBtn, popYszcBtn, agree, popCloseBtn: disAgree };
});
