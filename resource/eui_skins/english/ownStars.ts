/*
 * Builds a dimmed page with a 700 by 466 card in the middle, three stars along its top edge, and a
 * group for the lion low on the left.
 */
import { box, group, image } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import { card, scene } from "../kit";

/** The page's buttons stand on the lower half of the card. */
export const OwnStarsSkin = skin(() => {
  box(0, 0, { alpha: 0.4, pin: { fill: true } });
  // The middle star's offset is 0, which counts as false, so it gets y -15 and rises above its
  // neighbours, which sit at x 150 and 550 with y 20.
  const stars = [-200, 0, 200].map((x) =>
    image("xingHui_png", { x: 350 + x, y: x ? 20 : -15, center: true }),
  );
  const isWin = image("", { x: 350, y: 190, center: true });
  const win = group(
    { x: 667, y: 428, width: 700, height: 466, center: true },
    card(700, 466),
    ...stars,
    isWin,
  );
  const lion = group({ x: 215, y: 680 });
  scene(win, lion);
  return { win, isWin, stars, lion };
});
