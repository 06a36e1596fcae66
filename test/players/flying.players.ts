import type { AirplanePanel } from "#games/arcade/AirplanePanel";
import type { ArtilleryPanel } from "#games/arcade/ArtilleryPanel";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { finger, tap } from "../finger";
import { team } from "./team";

export default team({
  // One bullet at a time, at what the plane has before it.
  AirplanePanel: ({ core, carried, GP_Airplane: { x, y }, Btn_Shoot }: AirplanePanel, right) => {
    const [next] = [...core.sky].filter((tile) => tile.x > x && Math.abs(tile.y - y) < tile.height / 2);
    if (next && core.flying.bullet.size === 0 && (next.Data.id !== carried.Data.id) === right) tap(Btn_Shoot);
  },
  ArtilleryPanel: ({ targets, item, Btn_Go }: ArtilleryPanel, right) => {
    const target = targets.find(({ visible, Data }) => visible && (Data!.id === item.id) === right);
    if (!target) return;
    tap(target);
    const { x, y } = Btn_Go.middleIn(stage.root);
    finger("down", x, y);
    clock.advance(500);
    finger("up", x, y);
  },
});
