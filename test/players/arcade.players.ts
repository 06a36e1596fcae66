/*
 * Holds one move for each of these arcade panels. Most choices compare a match with `right`, so
 * the same search finds a fitting piece when it is true and an unfitting one when it is false.
 * Where no piece qualifies, most of the moves do nothing and leave the turn to a later call.
 */
import type { EggPanel } from "#games/arcade/EggPanel";
import type { GameHanzichazhaoPanel } from "#games/arcade/GameHanzichazhaoPanel";
import { joinedWord } from "#games/arcade/halves";
import type { JumpPanel } from "#games/arcade/JumpPanel";
import type { KantupinciPanel } from "#games/arcade/KantupinciPanel";
import type { LineCell } from "#games/arcade/LineCell";
import type { LinePanel } from "#games/arcade/LinePanel";
import { carry } from "../carry";
import { tap } from "../finger";
import { team } from "./team";

export default team({
  // Cards that carry a filter are passed over, as are hidden ones.
  GameHanzichazhaoPanel: ({ cards, item }: GameHanzichazhaoPanel, right) => {
    const card = cards.find(
      ({ visible, filters, text }) => visible && !filters?.length && (text.text === item.question) === right,
    );
    if (card) tap(card);
  },
  KantupinciPanel: ({ pieces, boxes }: KantupinciPanel, right) => {
    // The first box whose letters are still hidden is the one to fill; once all are shown, nothing
    // is carried.
    const box = boxes.find(({ letters }) => !letters.visible);
    const piece = pieces.find(({ visible, text }) => visible && (text === box?.text) === right);
    if (box && piece) carry(piece, box);
  },
  EggPanel: ({ eggs, item }: EggPanel, right) => {
    const egg = eggs.find(({ visible, Data }) => visible && (Data!.id === item.id) === right);
    if (egg) tap(egg);
  },
  JumpPanel: ({ cells, here, Img_Jump1, Img_Jump2 }: JumpPanel, right) => {
    // The cell after the one stood on decides: a shown cell calls for the first button, a hidden
    // one for the second.
    const next = cells[cells.indexOf(here) + 1]!;
    tap(next.IsShow === right ? Img_Jump1 : Img_Jump2);
  },
  LinePanel: ({ GP_Content, core }: LinePanel, right) => {
    const free = (GP_Content.children as LineCell[]).filter(({ status }) => status !== "joined");
    // Every free card is paired with every other and itself, so 4 cards give 16 pairs; asking for
    // a left and a right one then drops the doubles.
    const pairs = free.flatMap((one) => free.map((other) => [one, other] as const));
    const pair = pairs.find(
      ([one, other]) =>
        one.IsLeft && !other.IsLeft && (joinedWord(core.words, one.Data, other.Data) !== undefined) === right,
    );
    for (const card of pair ?? []) tap(card);
  },
});
