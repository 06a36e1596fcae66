import type { BubblePanel } from "#games/arcade/BubblePanel";
import type { CutPanel } from "#games/arcade/CutPanel";
import type { HamsterPanel } from "#games/arcade/HamsterPanel";
import type { ItemCard } from "#games/shared/ItemCard";
import { tap } from "../finger";
import { team } from "./team";

export default team({
  BubblePanel: (game: BubblePanel, right) => {
    if (game.bubble.visible && game.isRight(game.bubble.Data!) === right) tap(game.bubble);
  },
  CutPanel: (game: CutPanel, right) => {
    const cards = game.GP_Content.children as ItemCard[];
    const card = cards.find(({ Data }) => game.isRight(Data!) === right);
    if (card) tap(card);
  },
  HamsterPanel: (game: HamsterPanel, right) => {
    for (const { card } of game.holes) if (card.Data && game.isRight(card.Data) === right) tap(card);
  },
});
