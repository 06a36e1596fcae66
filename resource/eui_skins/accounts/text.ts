import { FillGradient } from "pixi.js";
import { group, label } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { fonts, ink } from "../kit";

const FADE = 50;

/** Paragraphs below one another. */
export function column(paragraphs: string[], width: number): View {
  let y = 0;
  const views = paragraphs.map((text) => {
    // A blank would end the line: Chinese has none between its words.
    const paragraph = label(text.replaceAll(" ", "\u00a0"), {
      y,
      size: 30,
      font: fonts.title,
      color: ink,
      wrap: width,
      lineHeight: 44,
    });
    y += paragraph.height + 14;
    return paragraph;
  });
  return group({ width, height: y + FADE }, ...views);
}

/** Lets the text fade out at the lower edge, where it goes on. */
export function fade(width: number): Shape {
  const shape = note(new Shape());
  const paper = new FillGradient({
    end: { x: 0, y: 1 },
    colorStops: [
      { offset: 0, color: "#fffdf600" },
      { offset: 1, color: "#fffdf6" },
    ],
  });
  shape.draw.rect(0, 0, width, FADE).fill(paper);
  shape.pin = { left: 0, bottom: 0 };
  return shape;
}
