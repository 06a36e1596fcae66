import { Button } from "#platform/view/Button";
import { group, image, type Place, place } from "#platform/view/build";
import { Label } from "#platform/view/Label";
import { Shape } from "#platform/view/Shape";
import { note } from "#platform/view/skin";
import type { View } from "#platform/view/View";

/** Fonts by what is written: see art/fonts. */
export const fonts = {
  /** Titles and captions in Chinese. */
  title: "ZCOOL KuaiLe, Fredoka, sans-serif",
  /** Numbers and English words. */
  round: "Fredoka, ZCOOL KuaiLe, sans-serif",
  /** Letters and pinyin to read or write, as school books draw them. */
  letters: "Andika, Andika Tones, sans-serif",
  /** Characters to learn, as the hand writes them. */
  characters: "LXGW WenKai, sans-serif",
} as const;

export const ink = "#2b3a67";

/** Top and bottom of a surface, and the edge below it. */
export const tones = {
  orange: ["#ffc14d", "#ff8a1f", "#d9660b"],
  blue: ["#63c8ff", "#2b90f0", "#1a69bb"],
  green: ["#a5e45c", "#5cb82c", "#3f8d1a"],
  pink: ["#ff9ecb", "#f0569b", "#b8306e"],
  violet: ["#c39bff", "#8a55e8", "#5a2db3"],
  white: ["#ffffff", "#f3f6ff", "#c9d3ea"],
} satisfies Record<string, [string, string, string]>;

export type Tone = keyof typeof tones;

/** The part of the stage that every screen shows: a screen's own parts stand in it, backgrounds behind it. */
export const scene = (...children: View[]): View =>
  group({ width: 1334, height: 750, pin: { centerX: 0, centerY: 0 } }, ...children);

/** As `scene`, for a screen held upright. */
export const uprightScene = (...children: View[]): View =>
  group({ width: 750, height: 1334, pin: { centerX: 0, centerY: 0 } }, ...children);

/** A background, drawn larger than the scene so that longer and squarer screens are filled too. */
export const background = (source: string) =>
  image(source, { center: true, pin: { centerX: 0, centerY: 0 } });

/** A round button with a picture or a sign on it. x and y are its middle. */
export function roundButton(tone: Tone, icon: string | View, at: Place & { size?: number } = {}): Button {
  const size = at.size ?? 84;
  const sign = typeof icon === "string" ? picture(icon, size * 0.56) : icon;
  return place(new Button({ width: size, height: size, colors: tones[tone] }, sign), at);
}

export const closeButton = (at: Place & { size?: number } = { pin: { left: 34, top: 30 } }) =>
  roundButton("orange", cross(), at);

export const soundButton = (at: Place & { size?: number }) => roundButton("blue", "sound_icon_png", at);

/** A long button with a text on it, which shrinks to fit. `sign` names a picture that says the same. */
export function pill(
  tone: Tone,
  text: string,
  at: Place & { size?: number; sign?: string } = {},
): Button & { caption: Label } {
  const { width = 320, height = 100, size = 40, sign } = at;
  const room = sign ? height * 0.5 : 0;
  const caption = new Label(text, { size, font: fonts.title, color: "#ffffff" });
  caption.atMost(width - 60 - room).anchor().x = -room / 2;
  const signs = sign ? [image(sign, { fit: height * 0.5, x: (width - height) / 2, center: true })] : [];
  const button = new Button({ width, height, colors: tones[tone] }, caption, ...signs);
  return place(Object.assign(button, { caption }), { ...at, width: undefined, height: undefined });
}

/** A square button to answer with. */
export function answerButton(tone: Tone, content: View, at: Place & { size?: number } = {}): Button {
  const size = at.size ?? 160;
  return place(
    new Button({ width: size, height: size * 0.88, colors: tones[tone], radius: 36, depth: 10 }, content),
    at,
  );
}

/** A light surface with a coloured border. */
export function card(
  width: number,
  height: number,
  at: Place & { tone?: Tone; radius?: number } = {},
): Shape {
  const { tone = "orange", radius = 40, ...where } = at;
  const shape = new Shape();
  for (const [grow, alpha] of [
    [8, 0.04],
    [4, 0.05],
    [0, 0.08],
  ] as const) {
    shape.draw
      .roundRect(-grow, 12 - grow, width + 2 * grow, height + 2 * grow, radius + grow)
      .fill({ color: ink, alpha });
  }
  shape.draw.roundRect(0, 0, width, height, radius).fill(tones[tone][0]);
  shape.draw.roundRect(7, 7, width - 14, height - 14, radius - 7).fill("#fffdf6");
  return place(shape, { width, height, ...where });
}

/** A caption in white with a thick outline. */
export function title(text: string, at: Place & { size?: number; tone?: Tone; atMost?: number } = {}): Label {
  const { size = 64, tone = "blue", atMost, ...where } = at;
  const label = new Label(text, {
    size,
    font: fonts.title,
    color: "#ffffff",
    outline: { color: tones[tone][2], width: Math.max(6, size / 7) },
  });
  if (atMost) label.atMost(atMost);
  return place(label, where);
}

function picture(source: string, size: number): View {
  return image(source, { fit: size, center: true });
}

function cross(): Shape {
  const shape = new Shape();
  shape.draw
    .moveTo(-11, -11)
    .lineTo(11, 11)
    .moveTo(11, -11)
    .lineTo(-11, 11)
    .stroke({ color: "#ffffff", width: 7, cap: "round" });
  return note(shape);
}
