import type { Scope, Touch, TouchHandlers } from "#platform/Scope";
import type { View } from "#platform/view/View";

/** So far a finger may roll on the spot without pointing anywhere. */
const ROLL = 40;

/**
 * As `scope.touch`, for the one finger that points: the last that came down, or another once it has really moved. A
 * thumb that only holds the phone points nowhere.
 */
export function point(view: View, scope: Scope, on: TouchHandlers): void {
  /** Where each finger pointed last. */
  const places = new Map<number, Touch>();
  let pointing: number | undefined;
  const lead = (touch: Touch) => {
    pointing = touch.finger;
    places.set(touch.finger, touch);
  };
  scope.touch(view, {
    begin: (touch) => {
      lead(touch);
      on.begin?.(touch);
    },
    move: (touch) => {
      const { x, y } = places.get(touch.finger)!;
      if (touch.finger !== pointing && Math.hypot(touch.x - x, touch.y - y) < ROLL) return;
      lead(touch);
      on.move?.(touch);
    },
    end: (touch) => {
      if (touch.finger !== pointing) return;
      pointing = undefined;
      on.end?.(touch);
    },
  });
}
