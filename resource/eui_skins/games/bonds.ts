/*
 * Shows a number bond in two forms: as pictures in a game with tiles to choose from, and as plain
 * text on a board. Each BondDiagram gets three empty cells and a callback that writes a value into
 * one of them. GameFenHeSkin gives the same point to its bond and to bondBoard, and puts the board
 * last in the scene, over the rest.
 */
import { BondDiagram } from "#games/maths/BondDiagram";
import { GreyNumber } from "#games/maths/NumberTile";
import { image, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene, tones } from "../kit";
import { board, chalk, gameBackground, gameHead } from "./head";
import { tiles } from "./numbers";

/** A solved bond on a board. */
export function bondBoard(at: { x: number; y: number }, width: number, height: number, zoom = 1) {
  const cell = () => chalk({ size: 120 });
  const solved = part(
    new BondDiagram(
      { total: cell(), left: cell(), right: cell() },
      (label, value) => {
        label.text = value;
      },
      "#ffffff",
    ),
    { x: width / 2, y: height / 2, center: true, zoom },
  );
  return { heibanGroup: board(width, height, at, solved), solved };
}

export const GameFenHeSkin = skin(() => {
  const back = gameBackground("dsbg05_png");
  const cell = () => image("", { center: true });
  const at = { x: 667, y: 325 };
  const bond = part(
    new BondDiagram(
      { total: cell(), left: cell(), right: cell() },
      (picture, value) => {
        // The value "4" gives number_4_2_png, while an empty value gives wenhao_2_png, so an open
        // cell still shows something.
        picture.source = value ? `number_${value}_2_png` : "wenhao_2_png";
        picture.fit(280, 140);
      },
      tones.orange[1],
    ),
    { ...at, center: true },
  );
  const choose = tiles(635, GreyNumber);
  const { heibanGroup, solved } = bondBoard(at, 716, 416);
  scene(card(700, 390, { x: 317, y: 130 }), bond, ...choose, heibanGroup);
  return { ...back, bond, choose, heibanGroup, solved, ...gameHead() };
});
