/*
 * Plays the airplane and the artillery, both by button: the plane is steered over several calls,
 * while a shot of the gun is done in one.
 */
import type { AirplanePanel } from "#games/arcade/AirplanePanel";
import type { ArtilleryPanel } from "#games/arcade/ArtilleryPanel";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import { aimAt, finger, tap } from "../finger";
import { team } from "./team";

export default team({
  // One bullet at a time, at what the plane has before it; between two it turns to what comes next.
  AirplanePanel: ({ core, carried, GP_Airplane, Btn_ToUp, Btn_ToDwon, Btn_Shoot }: AirplanePanel, right) => {
    const { x, y } = GP_Airplane;
    finger("up", 0, 0);
    const ahead = [...core.sky].filter((tile) => tile.x > x);
    // A tile is in the line of fire when the plane is within half its height: at height 100, less
    // than 50 up or down.
    const [next] = ahead.filter((tile) => Math.abs(tile.y - y) < tile.height / 2);
    // Right play shoots tiles whose id differs from the carried one.
    if (next && core.flying.bullet.size === 0 && (next.Data.id !== carried.Data.id) === right) tap(Btn_Shoot);
    if (next || !ahead[0]) return;
    const way = (ahead[0].y < y ? Btn_ToUp : Btn_ToDwon).middleIn(stage.root);
    finger("down", way.x, way.y);
  },
  ArtilleryPanel: ({ targets, item, Btn_Go }: ArtilleryPanel, right) => {
    const target = targets.find(({ visible, Data }) => visible && (Data!.id === item.id) === right);
    if (!target) return;
    aimAt(target);
    const { x, y } = Btn_Go.middleIn(stage.root);
    finger("down", x, y);
    // The button is held for half a second of game time before it is released.
    clock.advance(500);
    finger("up", x, y);
  },
});
