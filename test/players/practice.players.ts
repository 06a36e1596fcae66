import type { FillGame } from "#games/learn/FillGame";
import type { OpenclosePanel } from "#games/learn/OpenclosePanel";
import type { SearchPanel } from "#games/learn/SearchPanel";
import type { SeekPanel } from "#games/learn/SeekPanel";
import type { SelectPanel } from "#games/learn/SelectPanel";
import type { SpellPanel } from "#games/learn/SpellPanel";
import { carry } from "../carry";
import { tap } from "../finger";
import comparing from "./comparing.players";
import { type Player, team } from "./team";

const fill: Player<FillGame> = ({ tiles, word }, right) => {
  const tile = [...tiles].find(({ text }) => (text === word!.missing[0]) === right);
  if (tile) tap(tile);
};

export default team({
  PyPracticePanel: fill,
  TiankongPanel: fill,
  GameTupianlianxianPanel: comparing.GameMathTupianlianxianPanel as Player<never>,
  SearchPanel: ({ grey, item }: SearchPanel, right) => {
    const card = [...grey].find(({ Data }) => (Data!.sound === item?.sound) === right);
    if (card) tap(card);
  },
  SelectPanel: ({ cards, item }: SelectPanel, right) => {
    const card = cards.find(({ visible, Data }) => visible && (Data!.id === item?.id) === right);
    if (card) tap(card);
  },
  SeekPanel: ({ spots }: SeekPanel, right) => {
    const out = spots.find(({ hidden }) => hidden.visible && hidden.alpha === 1)?.hidden;
    if (out && (out.Data!.id !== "boom") === right) tap(out);
  },
  OpenclosePanel: ({ cells, item }: OpenclosePanel, right) => {
    const cell = cells.find(({ frontString }) => (frontString === item?.question) === right);
    if (cell) tap(cell);
  },
  SpellPanel: ({ pieces, boxes }: SpellPanel, right) => {
    const [piece] = pieces;
    const box = boxes.find(({ text, letters }) => !letters.visible && (text === piece?.text) === right);
    if (piece && box) carry(piece, box);
  },
});
