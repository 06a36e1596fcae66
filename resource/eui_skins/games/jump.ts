/*
 * Builds the jumping screen: a track that holds the cells and the water in front of them, and a
 * button for each length of leap.
 */
import { group, image, type Place } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { answerButton, type Tone } from "../kit";
import { gameBackground, scoreHead } from "./head";

const leap = (tone: Tone, places: number, pin: Place["pin"]) =>
  answerButton(tone, image(`jump_${places}_png`, { fit: [160, 120], center: true }), { size: 190, pin });

export const GameJumpSkin = skin(() => {
  const back = gameBackground("");
  const GP_Content = group({});
  // All three start at the same place, one over the other.
  const strips = [0, 1, 2].map((i) => group({ width: 1334, height: 130 }, image(`jump_water${i}_png`)));
  // Before the track: the mushrooms stand in the water, and the lion falls into it.
  const GP_Bg = group({ y: 130 }, ...strips);
  const GP_Track = group({}, GP_Content, GP_Bg);
  // The place and the zoom are on this outer group, so the track inside can be moved freely.
  // Moving it by 100 shifts it by 120 on the screen.
  group({ width: 0, height: 0, zoom: 1.2, pin: { left: 360, bottom: 300 } }, GP_Track);
  const Img_Jump1 = leap("green", 1, { left: 40, bottom: 22 });
  const Img_Jump2 = leap("orange", 2, { right: 40, bottom: 22 });
  return {
    ...back,
    GP_Content,
    strips,
    GP_Track,
    Img_Jump1,
    Img_Jump2,
    ...scoreHead(),
  };
});
