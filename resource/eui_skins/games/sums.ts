import { NumberKey } from "../../../src/games/maths/NumberKey";
import { group, image, part } from "../../../src/platform/view/build";
import { skin } from "../../../src/platform/view/skin";
import type { View } from "../../../src/platform/view/View";
import { card, scene, tones } from "../kit";
import { blackboard, gameBackground, gameHead } from "./head";

/** A numeral or a sign; a game shows its own. */
const symbol = (source = "") => image(source, { center: true });

/** Views side by side, and a middle that they grow from. */
export function spread(y: number, step: number, views: View[], behind: View[] = []): View {
  const width = step * views.length;
  views.forEach((view, i) => {
    view.position.set(step * (i + 0.5), 130);
  });
  return group({ x: 667, y, width, height: 260, center: true }, ...behind, ...views);
}

/** A sum on a card, from left to right. */
const written = (step: number, symbols: View[]) => {
  const width = step * symbols.length;
  return spread(270, step, symbols, [card(width + 60, 240, { x: -30, y: 10 })]);
};

/** Three keys to answer with; see NumberKey. */
export const keys = (blank = true) =>
  ([tones.blue, tones.pink, tones.violet] as const).map(([, face]) =>
    part(new NumberKey(["#ffffff", "#f1f6ff", face], blank)),
  );

export const GameJiajianfaSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const sum = [symbol(), symbol(), symbol()];
  const choose = keys();
  const shangGroup = written(176, [...sum, symbol("dengyu_2_png"), symbol("wenhao_2_png")]);
  const xiaGroup = spread(580, 230, choose);
  const { heibanGroup, tips } = blackboard();
  scene(shangGroup, xiaGroup, heibanGroup);
  return { ...back, shangGroup, sum, xiaGroup, choose, heibanGroup, tips, ...gameHead() };
});

export const GameLianjiajianfaSkin = skin(() => {
  const back = gameBackground("dsbg01_png");
  const chain = [symbol(), symbol(), symbol(), symbol(), symbol()];
  const answer = symbol();
  const choose = keys();
  const question = written(166, [...chain, symbol("dengyu_2_png"), answer]);
  const { heibanGroup, tips } = blackboard();
  scene(question, spread(580, 230, choose), heibanGroup);
  return { ...back, chain, answer, choose, heibanGroup, tips, ...gameHead() };
});
