import { group, image, label } from "#platform/view/build";
import type { Label } from "#platform/view/Label";
import { skin } from "#platform/view/skin";
import { background, fonts, roundButton, scene } from "../kit";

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
  const heiban = group(
    { x: 667, y: 285, center: true, zoom: 1.2 },
    image("heiban_png"),
    className,
    classDesc,
  );
  scene(heiban);
  const figures = group({ width: 1334, height: 270, pin: { centerX: 0, bottom: 0 } });
  const skip = roundButton("green", "play_icon_png", {
    size: 120,
    pin: { right: 50, top: 44 },
    visible: false,
  });
  return { loading, heiban, className, classDesc, figures, skip };
});

/** Writes an instruction as large as the blackboard allows; a line is broken before it gets small. */
export function fitLines(classDesc: Label, text: string): void {
  const lines = text.split("\n").map((line) => line.trim());
  classDesc.text = lines.join("\n");
  for (const size of [42, 38, 34, 30, 26]) {
    classDesc.size = size;
    const isWhole = classDesc.height < (lines.length + 0.5) * 1.25 * size;
    if (classDesc.height <= ROOM.height && (isWhole || size <= 34)) return;
  }
}
