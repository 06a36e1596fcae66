import { Figure } from "#platform/figure/Figure";
import { Label } from "#platform/view/Label";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

/** All that can be seen, and where; the creatures about the scene may go on with their walk. */
export function looks(view: View, path = ""): string[] {
  if (!view.visible || view.alpha === 0 || view.zoom === 0 || view instanceof Figure) return [];
  const what = view instanceof Label ? view.text : view instanceof Picture ? view.source : "";
  const parts = view.children.filter((part) => part instanceof View);
  return [
    `${path} ${[view.x, view.y, view.angle].map(Math.round)} ${what}`,
    ...parts.flatMap((part, i) => looks(part, `${path}/${i}`)),
  ];
}
