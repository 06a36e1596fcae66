import { box, group, image, label, row } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink } from "./kit";

export const GlyphRowSkin = skin(() => ({
  kuang: image("", { center: true, visible: false }),
  // The letters' pictures have room for a rim: so close they make one syllable.
  GP_Content: row(-24, {}),
}));

/** A Chinese character to be learned; one in a colour of its own is bold. */
export const character = (text: string, size = 350, color?: number | string) =>
  label(text, { size, color: color ?? ink, bold: color !== undefined, font: fonts.characters });

/** A letter or syllable of the alphabet chart. */
export const CardSkin = skin(() => {
  const bg = card(152, 104, { tone: "blue", radius: 28 });
  const letter = label("", {
    x: 76,
    y: 51,
    center: true,
    size: 61,
    font: fonts.letters,
    color: ink,
    atMost: 127,
  });
  return { bg, letter };
});

const TONE = 150;

/** A syllable in its four tones, each on a card of its own. */
export const DianduGridSkin = skin(() => {
  const tones = [0, 1, 2, 3].map((i) => {
    const text = label("", { x: TONE / 2, y: 46, center: true, font: fonts.letters, color: ink });
    const line = box(TONE - 50, 5, { x: 25, y: 46, color: "#999392", radius: 2 });
    const card = box(TONE, 92, { color: "#ffffff", radius: 26, border: { color: "#bfe3ff", width: 5 } });
    return {
      text,
      line,
      box: group(
        { x: TONE / 2 + i * (TONE + 10), y: 46, width: TONE, height: 92, center: true },
        card,
        text,
        line,
      ),
    };
  });
  return {
    boxes: tones.map(({ box }) => box),
    py: tones.map(({ text }) => text),
    pyLine: tones.map(({ line }) => line),
  };
});
