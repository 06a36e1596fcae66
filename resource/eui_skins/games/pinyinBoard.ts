/*
 * Builds a board of two equal cards with a row of four tone buttons below. Letter, figure and
 * tones are returned as separate groups, so each can be filled or moved alone, and the labels and
 * buttons for the tones share the order of toneColours.
 */
import { group, label } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import { answerButton, card, fonts, ink, type Tone } from "../kit";

const [WIDTH, HEIGHT, GAP] = [395, 330, 30];
/** Each tone keeps its colour. */
export const toneColours: Tone[] = ["pink", "orange", "green", "violet"];

/** The letter and its picture side by side, the tones below. */
export const PinyinBoardSkin = skin(() => {
  const shadow = note(new Shape());
  // The radii equal the centre's offsets, so the ellipse exactly fills the 100 by 24 of the group
  // that centres it.
  shadow.draw.ellipse(50, 12, 50, 12).fill({ color: ink, alpha: 0.12 });
  const Img_Yingzi = group({ x: WIDTH / 2, y: 286, width: 100, height: 24, center: true }, shadow);
  const GP_Content = group({ width: WIDTH, height: 310 });
  const letter = group(
    { width: WIDTH, height: HEIGHT },
    card(WIDTH, HEIGHT, { tone: "blue" }),
    Img_Yingzi,
    GP_Content,
  );
  const figure = group({ x: WIDTH / 2, y: HEIGHT - 30, zoom: 1.2 });
  const GP_Anim = group(
    { x: WIDTH + GAP, width: WIDTH, height: HEIGHT },
    card(WIDTH, HEIGHT, { tone: "green" }),
    figure,
  );
  const forms = toneColours.map(() =>
    label("", { center: true, size: 84, font: fonts.letters, color: "#ffffff", atMost: 150 }),
  );
  // Centres at 90, 303, 516 and 729 spread buttons of 180 from 0 to 819, the width of both cards
  // and their gap.
  const tones = toneColours.map((tone, i) =>
    answerButton(tone, forms[i]!, { x: 90 + i * 213, y: 70, size: 180 }),
  );
  const GP_Tone = group({ y: HEIGHT + GAP, width: 820, height: 160 }, ...tones);
  return { letter, GP_Content, Img_Yingzi, figure, GP_Anim, forms, tones, GP_Tone };
});
