/*
 * Lays out two games about order: one asks for an animal in a row of five, the other shows a
 * picture and offers the number tiles for an answer. In both, the bird's group is created before
 * the scene is filled and is returned without being passed to scene.
 */
import { group, image, label } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { answerButton, card, fonts, scene, soundButton, tones } from "../kit";
import { gameBackground, gameHead } from "./head";
import { tiles } from "./numbers";

/** Where a bird flies by, behind the rest. */
const sky = () => group({ width: 100, height: 100 });

/**
 * The row is centred by counting from the third animal, so another length also needs another
 * middle index where the positions are worked out.
 */
const animals = ["rabbit_png", "bear_png", "duck_png", "monkey_png", "pig_png"];

export const GameXuandijiSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const GP_Anim_Bird = sky();
  // Gives 187, 427, 667, 907 and 1147. Pictures and numbers both use these, so equal indexes stand
  // above one another.
  const xs = animals.map((_, i) => 667 + (i - 2) * 240);
  const pictures = animals.map((animal, i) =>
    answerButton("white", image(animal, { fit: 165, center: true }), { x: xs[i], y: 415, size: 216 }),
  );
  const numbers = xs.map((x) =>
    label("", {
      x,
      y: 235,
      center: true,
      size: 100,
      font: fonts.round,
      color: "#ffffff",
      outline: { color: tones.orange[2], width: 14 },
    }),
  );
  const btn_Sound = soundButton({ x: 667, y: 645, size: 110 });
  scene(...pictures, ...numbers, btn_Sound);
  return { ...back, GP_Anim_Bird, pictures, numbers, btn_Sound, ...gameHead() };
});

export const GameXushuxuandijiSkin = skin(() => {
  const back = gameBackground("dsbg02_png");
  const GP_Anim_Sun = group({ x: 12, y: 140, width: 150, height: 150 });
  const GP_Anim_Bird = sky();
  const questionImg = image("", { x: 667, y: 320, center: true });
  const choose = tiles();
  // Stands to the right of the tiles, the last of which is at 917.
  const btn_Sound = soundButton({ x: 1190, y: 635, size: 110 });
  scene(GP_Anim_Sun, card(1000, 340, { x: 167, y: 150 }), questionImg, ...choose, btn_Sound);
  return { ...back, GP_Anim_Sun, GP_Anim_Bird, questionImg, choose, btn_Sound, ...gameHead() };
});
