import { clamp } from "#platform/clamp";
import type { Scope, Touch } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";

/** How far a finger may tremble and still tap. */
const TREMBLE = 12;

interface Carried {
  taken?(): void;
  /** The finger let go of the view, which stays where it is. */
  dropped(): void;
}

/** Lets one finger carry a view about, but not off the stage. */
export function drag(view: View, scope: Scope, on: Carried): void {
  let last: Touch;
  let start: Touch;
  scope.hold(view, {
    begin: (touch) => {
      last = touch;
      start = touch;
      on.taken?.();
    },
    move: (touch) => {
      const { x, y, right, bottom } = view.boxIn(stage.root);
      const [dx, dy] = [touch.x - last.x, touch.y - last.y];
      view.x += clamp(dx, -x, stage.width - right);
      view.y += clamp(dy, -y, stage.height - bottom);
      last = touch;
      if (Math.abs(touch.x - start.x) + Math.abs(touch.y - start.y) > TREMBLE)
        scope.keepFromTapping(touch.finger);
    },
    end: () => on.dropped(),
  });
}
