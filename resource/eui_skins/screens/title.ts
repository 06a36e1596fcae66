import { group, image, label } from "#platform/view/build";
import type { Label } from "#platform/view/Label";
import { skin } from "#platform/view/skin";
import { background, fonts, roundButton } from "../kit";

/** The blackboard's room for an instruction. */
const ROOM = { width: 650, height: 235 };

export const TitleScreenSkin = skin(() => {
  const loading = background("fruitBg_png");
  const chalk = { x: 365, center: true, align: "center" } as const;
  const className = label("", {
    ...chalk,
    y: 95,
    size: 64,
    font: fonts.title,
    color: "#fff600",
    atMost: 620,
  });
  const classDesc = label("", { ...chalk, y: 270, font: fonts.round, color: "#ffffff", wrap: ROOM.width });
  const heiban = group({ pin: { centerX: 0, top: 0 }, zoom: 1.2 }, image("heiban_png"), className, classDesc);
  const figures = group({ width: 1334, height: 270, pin: { centerX: 0, bottom: 0 } });
  const skip = roundButton("green", "play_icon_png", {
    size: 120,
    pin: { right: 50, top: 44 },
    visible: false,
  });
  return { loading, heiban, className, classDesc, figures, skip };
});

const SIZES = [42, 38, 34, 30, 26];
/** A line is broken before it gets smaller than this. */
const SMALL = 34;
/** In English or in Chinese, with the signs that end it. */
const SENTENCE = /[A-Za-z][^\u4e00-\u9fff.?？]*[.?？]*|[^A-Za-z。？]+[。？]*/g;

/** Writes an instruction as large as the blackboard allows, and breaks a long line between its sentences. */
export function fitLines(classDesc: Label, text: string): void {
  const isOneLine = (line: string) => {
    classDesc.text = line.trim();
    return classDesc.height < 2 * classDesc.size;
  };
  const broken = (line: string) => {
    const rows: string[] = [];
    for (const sentence of line.match(SENTENCE) ?? []) {
      const isJoined = rows.length > 0 && isOneLine(rows.at(-1) + sentence);
      rows.push(isJoined ? rows.pop() + sentence : sentence);
    }
    return rows;
  };
  // The curled apostrophe is as wide as a Chinese character.
  const lines = text
    .replaceAll("’", "'")
    .split("\n")
    .map((line) => line.trim());
  for (const size of SIZES) {
    classDesc.size = size;
    if (size > SMALL && !lines.every(isOneLine)) continue;
    classDesc.text = lines
      .flatMap(broken)
      .map((row) => row.trim())
      .join("\n");
    if (classDesc.height <= ROOM.height) return;
  }
}
