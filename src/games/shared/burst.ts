import { Utils } from "#core/Utils";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";

const SHOWN_MS = 500;

/** A figure bursts on the screen where something was touched or hit: "za" for a bomb, "paopaoposui" for a bubble. */
export function burst(name: string, target: View, screen: View, scope: Scope): void {
  const figure = Utils.playDb(name, screen, { motion: "", ...target.middleIn(screen) });
  if (!figure) return;
  const end = scope.own(() => figure.destroy({ children: true }));
  scope.after(SHOWN_MS, () => end.stop());
}
