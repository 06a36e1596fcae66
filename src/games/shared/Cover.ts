import { Clip } from "#platform/figure/Clip";
import { Figure } from "#platform/figure/Figure";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

const SIZE = 300;

/**
 * What hides the things: how large it is shown, which point of it, from its middle, lies on the thing, how high that
 * is above the ground, and how large a picture it hides.
 */
const clips = {
  men: { zoom: 1, x: 40, y: 30, above: 150, hides: 160 },
  chuanghu: { zoom: 0.9, x: 158, y: 50, above: 230, hides: 190 },
  shanzi: { zoom: 0.58, x: 8, y: 8, above: 250, hides: 140 },
  hua: { zoom: 1, x: 0, y: 0, above: 345, hides: 190 },
};

/** These stand on the fan's stall. */
const figures = {
  xiangzi: { zoom: 1.2, x: 0, y: 10, above: 266, hides: 165 },
  beizi: { zoom: 1.15, x: -15, y: 30, above: 263, hides: 170 },
  huasheng: { zoom: 0.94, x: 0, y: 62, above: 243, hides: 128 },
  hulu: { zoom: 0.72, x: -8, y: 15, above: 273, hides: 165 },
};

export type CoverKind = keyof typeof clips | keyof typeof figures;

/** How far a picture's middle is above the lowest thing that is drawn in it. */
function standing({ height, sprite: { texture } }: Picture): number {
  const { trim } = texture;
  return height * ((trim ? (trim.y + trim.height) / texture.height : 1) - 0.5);
}

/** Something that opens to show what is behind it: a word's picture, or another view. The ground under it is at 0. */
export class Cover extends View {
  /** Holds what is hidden. It lies in the middle, and grows from there. */
  protected readonly front = new View();
  readonly #lid?: Clip | Figure;

  constructor(
    readonly kind: CoverKind,
    hidden: string | View,
  ) {
    super();
    this.sized(SIZE);
    const { zoom, x, y, above, hides } = { ...clips, ...figures }[kind];
    const isClip = kind in clips;
    this.anchor().y = -above;
    const setting = this.addChild(new Picture(`${isClip ? kind : "shanzi"}Setting_png`).anchor(0.5, 1));
    setting.position.set(SIZE / 2, SIZE / 2 + above);
    const thing = typeof hidden === "string" ? new Picture(`${hidden}_png`).fit(hides) : hidden;
    this.addChild(this.front).position.set(SIZE / 2);
    this.front.addChild(thing.anchor());
    // A blossom has no floor.
    if (thing instanceof Picture && kind !== "hua") thing.y = hides / 2 - standing(thing);
    this.#lid = isClip ? Clip.make(kind) : Figure.make(kind);
    if (!this.#lid) return;
    this.#lid.pin = { centerX: -x * zoom, centerY: -y * zoom };
    this.#lid.zoom = zoom;
    this.addChild(this.#lid);
  }

  open(): void {
    this.#play("open");
  }

  /** Hides its thing again. */
  shut(): void {
    this.#play("close");
  }

  #play(motion: string): void {
    if (this.#lid instanceof Clip) this.#lid.gotoAndPlay(motion);
    else this.#lid?.play(motion);
  }
}
