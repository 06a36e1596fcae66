import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, fonts, ink, scene, soundButton } from "../kit";
import { ground } from "./decorations";
import { gameBackground, ratedHead } from "./head";

/** Where the tiles stand below the word, by the number of the layout. */
export const layouts = [4, 6].map((count) =>
  Array.from({ length: count }, (_, i) => ({ x: 667 + (i - (count - 1) / 2) * (960 / count), y: 628 })),
);

/** A card with a word in which something is missing, its caption, and room for a picture. */
const fillSkin = (font: string, captionFont: string) =>
  skin(() => {
    const back = gameBackground("dsbg02_png");
    const plants = {
      GP_Anim_Dashuye: ground(0, 120),
      GP_Anim_Mogu: ground(110, 100),
      GP_Anim_Piaochong: ground(1110, 110),
      GP_Anim_Cao1: ground(1220, 110),
      // Along the card's upper edge.
      GP_Anim_Woniu: group({ x: 300, y: 78, width: 1468, height: 100, zoom: 0.5 }),
      GP_Anim_Mifeng: group({ y: 150, width: 1334, height: 90 }),
    };
    const img = image("", { x: 190, y: 200, center: true });
    const py = label("", { size: 130, font, color: ink, y: 160, center: true }).atMost(560);
    const text = label("", { size: 56, font: captionFont, color: "#7a86a8", y: 310, center: true });
    const GP_Word = group(
      { x: 217, y: 124, width: 900, height: 400 },
      card(900, 400, { tone: "blue" }),
      img,
      py,
      text,
      // A touch anywhere on the card says the word again.
      soundButton({ x: 826, y: 322 }),
    );
    const GP_Content = group({ width: 1334, height: 750 });
    scene(...Object.values(plants), GP_Word, GP_Content);
    return { ...back, ...plants, GP_Word, img, py, text, GP_Content, ...ratedHead() };
  });

export const GamePyPracticeSkin = fillSkin(fonts.letters, fonts.title);
/** The caption is the model for a child who doesn't know the word yet, so it is written as the tiles are. */
export const GameTiankongSkin = fillSkin(fonts.characters, fonts.characters);
