import type { FindItem } from "#course/items";
import type { ArcheryGame } from "#games/arcade/ArcheryGame";
import type { FindPanel } from "#games/arcade/FindPanel";
import type { GameTupianchazhaoPanel } from "#games/learn/GameTupianchazhaoPanel";
import type { StickPanel } from "#games/learn/StickPanel";
import type { ItemCard } from "#games/shared/ItemCard";
import { carry } from "../carry";
import { aimAt, tap } from "../finger";
import { type Player, team } from "./team";

/** Turns the bow to a target, then lets go. */
const archer: Player<ArcheryGame> = ({ targets, item, Btn_Shoot }, right) => {
  const target = targets.find(({ visible, Data }) => visible && (Data!.id === item.id) === right);
  if (!target) return;
  aimAt(target);
  tap(Btn_Shoot);
};

export default team({
  ArcheryPanel: archer,
  MathArcheryPanel: archer,
  StickPanel: ({ grey, GP_Drag }: StickPanel, right) => {
    const card = [...grey].find(({ Data }) => (Data!.id === GP_Drag.Data!.id) === right);
    if (card) carry(GP_Drag, card);
  },
  GameTupianchazhaoPanel: ({ cards, item }: GameTupianchazhaoPanel, right) => {
    const isAsked = (source: string) => item.answer.some((name) => source === `${name}_png`);
    const card = cards.find(
      ({ visible, filters, picture }) => visible && !filters?.length && isAsked(picture.source) === right,
    );
    if (card) tap(card);
  },
  FindPanel: ({ differences, maps }: FindPanel, right) => {
    const [twins] = differences;
    const all = maps[0]!.halves[0]!.children as ItemCard<FindItem>[];
    const card = right ? twins?.[0] : all.find((one) => [...differences].every((two) => !two.includes(one)));
    if (card) tap(card);
  },
});
