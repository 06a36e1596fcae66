/*
 * Builds two games in which a sum on a card is completed from a set of number tiles. `written`
 * sets the symbols in a row and makes the board for the same spot; the skins add the tiles and put
 * the board last in the scene, over the rest.
 */
import { GreyNumber } from "#games/maths/NumberTile";
import { group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { card, scene } from "../kit";
import { blackboard, gameBackground, gameHead } from "./head";
import { tiles } from "./numbers";

/** A numeral or a sign; a game shows its own. */
const symbol = (source = "") => image(source, { center: true });

/** A sum on a card, from left to right, and the board that covers it once it is solved. */
function written(step: number, symbols: View[]) {
  // The 60 is a margin of 30 at both ends. Five symbols at step 190 make 1010, with middles from
  // 125 to 885, so the row is even on the card.
  const width = step * symbols.length + 60;
  const at = { x: 667, y: 275 };
  symbols.forEach((view, i) => {
    view.position.set(30 + step * (i + 0.5), 130);
  });
  const sum = group({ ...at, width, height: 260, center: true }, card(width, 260), ...symbols);
  // Slightly larger than the card, by 16 in width and 24 in height, so that no edge shows around
  // the board.
  return { sum, ...blackboard(at, width + 16, 284) };
}

export const GameJiajianfaSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const sum = [symbol(), symbol(), symbol()];
  const { sum: shangGroup, ...board } = written(190, [
    ...sum,
    symbol("dengyu_2_png"),
    symbol("wenhao_2_png"),
  ]);
  const choose = tiles(130, GreyNumber);
  const xiaGroup = group({ x: 667, y: 590, width: 1334, height: 260, center: true }, ...choose);
  scene(shangGroup, xiaGroup, board.heibanGroup);
  return { ...back, shangGroup, sum, xiaGroup, choose, ...board, ...gameHead() };
});

export const GameLianjiajianfaSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const chain = [symbol(), symbol(), symbol(), symbol(), symbol()];
  const answer = symbol();
  const choose = tiles(590, GreyNumber);
  const { sum, ...board } = written(168, [...chain, symbol("dengyu_2_png"), answer]);
  scene(sum, ...choose, board.heibanGroup);
  return { ...back, chain, answer, choose, ...board, ...gameHead() };
});
