/*
 * Lays out the spelling game, with the word's card in the middle and room for an animation beside
 * it.
 */
import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, scene } from "../kit";
import { gameBackground, ratedHead } from "./head";

/** The word stands between the loose letters above and their boxes below. */
export const GameSpellSkin = skin(() => {
  const back = gameBackground("dsbg07_png");
  const IMG_word = image("", { x: 160, y: 115, center: true });
  const LB_Qp = label("", { size: 96, font: fonts.letters, color: ink, y: 112, center: true }).atMost(440);
  const LB_Text = label("", { size: 50, font: fonts.title, color: "#7a86a8", x: 350, y: 186, center: true });
  // The card comes first so that picture and text lie on it.
  const GP_Word = group(
    { x: 317, y: 300, width: 700, height: 230 },
    card(700, 230),
    IMG_word,
    LB_Qp,
    LB_Text,
  );
  const GP_Anim = group({ x: 1040, y: 290, width: 260, height: 250 });
  // Covers nearly the whole scene, since it has to hold what is above the word and below it, and
  // comes last so that its contents lie over the card.
  const GP_Content = group({ x: 50, y: 128, width: 1234, height: 600 });
  scene(GP_Word, GP_Anim, GP_Content);
  return { ...back, GP_Word, IMG_word, LB_Qp, LB_Text, GP_Anim, GP_Content, ...ratedHead() };
});
