import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";

function rest(view: View): void {
  if (!view.destroyed) view.zoom = 1;
}

/** A button asks to be touched, for as long as the scope lasts. */
export function beckon(view: View, scope: Scope): void {
  scope.move(view).to({ zoom: 1.2 }, 300).wait(100).to({ zoom: 1 }, 300).wait(100).loop();
  scope.own(() => rest(view));
}

/** Swells once and is as it was, also when the scope ends meanwhile. */
export function swell(view: View, scope: Scope, zoom = 1.5, ms = 300): void {
  const end = scope.own(() => rest(view));
  scope
    .move(view)
    .to({ zoom }, ms)
    .to({ zoom: 1 }, ms)
    .call(() => end.stop());
}

/** Shows parts for as long as the scope lasts. */
export function showDuring(scope: Scope, ...parts: View[]): void {
  for (const part of parts) part.visible = true;
  scope.own(() => {
    for (const part of parts) part.visible = false;
  });
}
