/*
 * Lays out a reading game: a row for cards at the top, and below it one round button whose place
 * is shared with the signs for listening and speaking.
 */
import { ItemCard } from "#games/shared/ItemCard";
import { ItemCell } from "#games/shared/ItemCell";
import { group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, roundButton } from "../kit";
import { ratedHead } from "./head";
import { learnScene } from "./learnScene";

/**
 * Sets both the side of a card and the height of the row that holds them, so the two change
 * together.
 */
const SIDE = 330;

/** Something to read, large enough to be touched too. */
export const readCell = () => new ItemCard(card(SIDE, SIDE), new ItemCell(SIDE, 250, 285));

export const GameReadSkin1 = skin(() => {
  const GP_Content = group({ x: 117, y: 130, width: 1100, height: SIDE });
  const at = { x: 667, y: 600 };
  // Kept apart from its button and returned, so that the picture can be changed while the button
  // stays.
  const sign = image("", { center: true });
  const Img_Start = roundButton("pink", sign, { ...at, size: 180 });
  // These take the button's place while the phone listens, and while it speaks.
  const listening = group({ x: 507, y: 440 });
  const speaking = image("ownVoice_png", { ...at, fit: 190, center: true });
  const Img_Next = roundButton("green", "play_icon_png", { x: 940, y: 610, size: 140 });
  const all = learnScene(GP_Content, listening, speaking, Img_Start, Img_Next);
  return { ...all, GP_Content, sign, Img_Start, listening, speaking, Img_Next, ...ratedHead() };
});
