import type { Figure } from "#platform/figure/Figure";
import type { Scope } from "#platform/Scope";
import { View } from "#platform/view/View";
import { Utils } from "../Utils";

const PLACE = "GP_Anim_";

/** Places whose number belongs to the figure's name; elsewhere it only tells places of one figure apart. */
const numbered: Record<string, string> = {
  Cao1: "cao1",
  Cao4: "cao1",
  Tang1: "tang1",
  Tang2: "tang2",
  Tang3: "tang3",
  Yinfu1: "yinfu01",
  Yinfu2: "yinfu02",
  Yinfu3: "yinfu03",
  Yinfu4: "yinfu04",
  Qiqiu01: "qiqiu01",
  Qiqiu02: "qiqiu02",
  Qiqiu03: "qiqiu03",
  Qiqiu04: "qiqiu04",
};

/** How large the figures are that aren't shown at their own size. */
const sizes: Record<"home" | "game", Record<string, number>> = {
  home: { mifeng: 0.5 },
  game: { mifeng: 0.5, dashuye: 0.5, piaochong: 0.7, mogu: 0.3 },
};

/** Bees and snails walk up and down their places, this far beyond both ends. */
const WALKS = /^(Mifeng\d?|Woniu1?)$/;
const BEYOND = 50;

/** The creatures and plants about a screen: each of its parts "GP_Anim_..." gets the figure of that name. */
export class Scenery {
  #walkers: { figure: Figure; size: number; way: number; width: number }[] = [];

  constructor(screen: View, where: keyof typeof sizes) {
    for (const [part, place] of Object.entries(screen)) {
      if (!part.startsWith(PLACE) || !(place instanceof View)) continue;
      const name = part.slice(PLACE.length);
      const kind = numbered[name] ?? name.replace(/\d+$/, "").toLowerCase();
      const size = sizes[where][kind] ?? 1;
      const { width, height } = place;
      const figure = Utils.playDb(kind, place, { motion: "idle", x: width / 2, y: height, scaleX: size });
      if (figure && WALKS.test(name)) this.#walkers.push({ figure, size, way: 1, width });
    }
  }

  /** Lets the walkers walk for as long as the scope lasts. */
  walk(scope: Scope): void {
    if (this.#walkers.length === 0) return;
    scope.every(10, () => {
      for (const walker of this.#walkers) {
        const { figure, size, width } = walker;
        figure.x += walker.way;
        if (figure.x < -BEYOND) walker.way = 1;
        if (figure.x > width + BEYOND) walker.way = -1;
        // They are drawn looking to the left.
        figure.scale.x = -size * walker.way;
      }
    });
  }
}
