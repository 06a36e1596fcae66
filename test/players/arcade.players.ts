import type { EggPanel } from "../../src/games/arcade/EggPanel";
import type { JumpPanel } from "../../src/games/arcade/JumpPanel";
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
});
