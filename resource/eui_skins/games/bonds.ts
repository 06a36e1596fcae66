import { BondDiagram } from "../../../src/games/maths/BondDiagram";
import { image, part } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import { scene, tones } from "../kit";
import { board, chalk, gameBackground, gameHead } from "./head";
import { keys, spread } from "./sums";

/** A solved bond on a board. */
export function bondBoard(at = { x: 667, y: 335 }) {
  const cell = () => chalk({ size: 110 });
  const solved = part(
    new BondDiagram(
      { total: cell(), left: cell(), right: cell() },
      (label, value) => {
        label.text = value;
      },
      "#ffffff",
    ),
    { x: 350, y: 215, center: true },
  );
  return { heibanGroup: board(700, 430, at, solved), solved };
}

export const GameFenHeSkin = skin(() => {
  const back = gameBackground("dsbg05_png");
  const cell = () => image("", { center: true });
  const bond = part(
    new BondDiagram(
      { total: cell(), left: cell(), right: cell() },
      (picture, value) => {
        picture.source = value ? `number_${value}_2_png` : "wenhao_2_png";
        picture.fit(130);
      },
      tones.orange[1],
    ),
    { x: 667, y: 290, center: true },
  );
  const choose = keys();
  const { heibanGroup, solved } = bondBoard();
  scene(bond, spread(600, 230, choose), heibanGroup);
  return { ...back, bond, choose, heibanGroup, solved, ...gameHead() };
});
