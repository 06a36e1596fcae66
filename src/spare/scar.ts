import { SoundManager } from "../core/SoundManager";
import { Motion } from "../platform/Motion";
import type { Scope, Touch } from "../platform/Scope";
import { stage } from "../platform/stage";
import { Shape } from "../platform/view/Shape";
import type { View } from "../platform/view/View";

/** From this move on, a swipe is heard. */
const SWISH = 11;

/** A finger that swipes over the view leaves a trail that closes behind it. */
export function scar(view: View, scope: Scope): void {
  const fingers = new Map<number, Touch & { moves: number }>();
  scope.touch(view, {
    begin: (touch) => fingers.set(touch.finger, { ...touch, moves: 0 }),
    move: (touch) => {
      const last = fingers.get(touch.finger)!;
      fingers.set(touch.finger, { ...touch, moves: last.moves + 1 });
      if (last.moves + 1 === SWISH) SoundManager.playEffect("throw_mp3");
      const [from, to] = [last, touch].map((point) => view.toLocal(point, stage.root));
      const cut = new Shape();
      cut.draw
        .lineTo(Math.hypot(to!.x - from!.x, to!.y - from!.y), 0)
        .stroke({ color: 0xdddec5, width: 8, cap: "round" });
      cut.position.copyFrom(from!);
      cut.rotation = Math.atan2(to!.y - from!.y, to!.x - from!.x);
      view.addChild(cut);
      new Motion(cut).to({ scaleY: 0 }, 300).call(() => cut.destroy({ children: true }));
    },
    end: ({ finger }) => fingers.delete(finger),
  });
}
