import type { EggPanel } from "../../src/games/arcade/EggPanel";
import { joinedWord } from "../../src/games/arcade/halves";
import type { JumpPanel } from "../../src/games/arcade/JumpPanel";
import type { LineCell } from "../../src/games/arcade/LineCell";
import type { LinePanel } from "../../src/games/arcade/LinePanel";
import { tap } from "../finger";
import { team } from "./team";

export default team({
  EggPanel: ({ eggs, item }: EggPanel, right) => {
    const egg = eggs.find(({ visible, Data }) => visible && (Data!.id === item.id) === right);
    if (egg) tap(egg);
  },
  JumpPanel: ({ cells, here, Img_Jump1, Img_Jump2 }: JumpPanel, right) => {
    const next = cells[cells.indexOf(here) + 1]!;
    tap(next.IsShow === right ? Img_Jump1 : Img_Jump2);
  },
  LinePanel: ({ GP_Content, core }: LinePanel, right) => {
    const free = (GP_Content.children as LineCell[]).filter(({ status }) => status !== "joined");
    const pairs = free.flatMap((one) => free.map((other) => [one, other] as const));
    const pair = pairs.find(
      ([one, other]) =>
        one.IsLeft && !other.IsLeft && (joinedWord(core.words, one.Data, other.Data) !== undefined) === right,
    );
    for (const card of pair ?? []) tap(card);
  },
});
