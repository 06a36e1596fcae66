import { LTimer } from "../../../src/core/widgets/LTimer";
import { CardStrip } from "../../../src/games/learn/CardStrip";
import { LetterCard, MathWriteCard, WriteCard } from "../../../src/games/learn/tracing/cards";
import type { StrokeCard } from "../../../src/games/learn/tracing/StrokeCard";
import { group, part } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import { closeButton, scene } from "../kit";
import { gameBackground } from "./head";

/** The sheet, the letters to choose from above it, and somebody who looks on. */
const tracingScene = (sheet: StrokeCard) => {
  const back = gameBackground("");
  const card = part(sheet, { x: 267, y: 150 });
  const GP_List = part(new CardStrip(), { pin: { centerX: 0, top: 18 } });
  const GP_Anim = group({ x: 30, y: 440, width: 220, height: 280 });
  scene(GP_Anim, card, GP_List);
  const L_Timer = part(new LTimer(), { width: 150, height: 80, pin: { right: 20, top: 24 } });
  return { ...back, card, GP_List, GP_Anim, L_Timer, btn_Close: closeButton() };
};

export const LetterWriteSkin = skin(() => tracingScene(new LetterCard()));
export const WriteSkin = skin(() => tracingScene(new WriteCard()));
export const MathWriteSkin = skin(() => tracingScene(new MathWriteCard()));
