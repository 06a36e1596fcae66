/*
 * Builds the screens for tracing on a sheet. `tracingScene` does the common part; the skins differ
 * in the sheet they pass and in what stands beside or above it. The sheet is always returned as
 * `card`, whichever kind it is.
 */
import { CardStrip } from "#games/learn/CardStrip";
import { LetterCard, MathWriteCard, PinyinSpellCard, WriteCard } from "#games/shared/tracing/cards";
import type { StrokeCard } from "#games/shared/tracing/StrokeCard";
import { group, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, closeButton, fonts, ink, scene } from "../kit";
import { countdown, gameBackground } from "./head";
import { scrollingCards } from "./scrollingCards";

/** The sheet, the letters to choose from above it, and room for somebody who looks on. */
const tracingScene = (sheet: StrokeCard, ...letters: View[]) => {
  const back = gameBackground("dsbg02_png");
  part(sheet, { x: 267, y: 150 });
  const GP_Anim = group({ x: 30, y: 440, width: 220, height: 280 });
  // `GP_Anim` comes first, so it lies behind the sheet and the letters. The small letter's frame
  // overlaps its room from y 440 on.
  scene(GP_Anim, sheet, ...letters);
  const L_Timer = countdown();
  return { ...back, card: sheet, GP_Anim, L_Timer, btn_Close: closeButton() };
};

const tracingGame = (sheet: StrokeCard) => {
  const GP_List = part(new CardStrip(), { pin: { centerX: 0, top: 18 } });
  return { ...tracingScene(sheet, GP_List), GP_List };
};

/** The capital and the small letter stand beside the sheet as models. */
export const LetterWriteSkin = skin(() => {
  // The label is attached to its group, so the text is set through `capital.letter` and
  // `small.letter`. The frame ends at x 232, before the sheet at 267.
  const model = (y: number) => {
    const frame = card(170, 190, { tone: "orange" });
    const letter = label("", { x: 85, y: 88, center: true, size: 124, font: fonts.letters, color: ink });
    return Object.assign(group({ x: 62, y }, frame, letter), { letter });
  };
  const [capital, small] = [model(220), model(440)];
  return { ...tracingScene(new LetterCard(), capital, small), capital, small };
});

export const WriteSkin = skin(() => tracingGame(new WriteCard()));
export const MathWriteSkin = skin(() => tracingGame(new MathWriteCard()));

export const PinyinSpellSkin = skin(() => {
  const cards = scrollingCards(1000);
  // Only the list goes into the scene, while everything that `scrollingCards` returns is passed on
  // by name.
  return { ...tracingScene(new PinyinSpellCard(), cards.SL_List), ...cards };
});
