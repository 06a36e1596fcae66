/*
 * Answers the comparing, sign and linking games, with one shared function for each family of
 * panels. Most answers are found by turning the number in the item into an index, and the wrong
 * answer is a neighbouring index that can't be the right one. The linking player needs two calls
 * for a pair, since it picks up one card per call.
 */
import type { SignItem } from "#course/items";
import type { CompareGame } from "#games/maths/CompareGame";
import type { GamePanduanfangxiangPanel } from "#games/maths/GamePanduanfangxiangPanel";
import type { GamePanduanzuoyouPanel } from "#games/maths/GamePanduanzuoyouPanel";
import type { GameShunxulianxianPanel } from "#games/maths/GameShunxulianxianPanel";
import type { MathSelectPanel } from "#games/maths/MathSelectPanel";
import type { SignGame } from "#games/maths/SignGame";
import type { LinkCard } from "#games/shared/LinkCard";
import type { LinkGame } from "#games/shared/LinkGame";
import { tap } from "../finger";
import { type Player, team } from "./team";

/**
 * Types count from one: type 3 is at index 2, and its wrong answer is 3 % 3 = 0.
 */
const sign: Player<SignGame<SignItem>> = ({ signs, item }, right) =>
  tap(signs[right ? item.type - 1 : item.type % 3]!);

const compare: Player<CompareGame> = ({ item, pair, trio }, right) => {
  const { type, l_data, r_data_1 } = item;
  // Type 3 asks for equality, so 5 and 5 take `trio[1]`. Type 1 asks whether the left is greater
  // and other types whether it is less: 7 and 4 under type 1 take `pair[0]`. Wrong play takes the
  // other of the two.
  if (type === 3) tap(trio[(r_data_1 === l_data) === right ? 1 : 2]!);
  else tap(pair[(type === 1 ? l_data > r_data_1 : l_data < r_data_1) === right ? 0 : 1]!);
};

/** One card at a time: an upper one, then its partner, or one that isn't. */
const link: Player<LinkGame<object, LinkCard>> = ({ upper, lower }, right) => {
  const chosen = upper.find(({ status }) => status === "chosen");
  const open = (chosen ? lower : upper).filter(({ status }) => status === "free");
  // The first card of a pair can't be wrong, so `right` counts only once an upper card is chosen.
  const next = chosen ? open.find(({ pair }) => (pair === chosen.pair) === right) : open[0];
  if (next) tap(next);
};

export default team({
  GameXuanfuhaoPanel: sign,
  GameKantuxuanfuhaoPanel: sign,
  GameKantubidaxiaoPanel: compare,
  GamePanduanduoshaoPanel: compare,
  // Flipping the lowest bit gives the partner: direction 3 is at index 2, and the wrong answer at
  // index 3.
  GamePanduanfangxiangPanel: ({ item, answers }: GamePanduanfangxiangPanel, right) =>
    tap(answers[right ? item.dir - 1 : (item.dir - 1) ^ 1]!),
  // The wrong answer is the next one round: id 2 gives index 2 instead of 1, and id 6 gives 0
  // instead of 5.
  GamePanduanzuoyouPanel: ({ item, answers }: GamePanduanzuoyouPanel, right) =>
    tap(answers[right ? Number(item.id) - 1 : Number(item.id) % 6]!),
  GameMathTupianlianxianPanel: link,
  GameShuzidaojulianxianPanel: link,
  GameClocklianxianPanel: link,
  GameShunxulianxianPanel: ({ item, keys }: GameShunxulianxianPanel, right) => {
    // Only keys that carry a filter are considered here.
    const key = keys.find(({ filters, value }) => filters?.length && (value === item) === right);
    if (key) tap(key);
  },
  MathSelectPanel: ({ item, cards }: MathSelectPanel, right) =>
    tap(cards.find(({ visible, Data }) => visible && (Data!.id === item.id) === right)!),
});
