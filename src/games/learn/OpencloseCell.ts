import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import type { OpenCloseItem } from "#course/items";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";
import { hiddenCharacter } from "#skins/games/covers";

const SIZE = 300;

/**
 * What hides the things: how large it is shown, which point of it, from its middle, lies on the thing, and how high
 * that is above the ground.
 */
const covers: Record<OpenCloseItem["donghua"], { zoom: number; x: number; y: number; above: number }> = {
  men: { zoom: 1, x: 40, y: 30, above: 150 },
  chuanghu: { zoom: 0.9, x: 158, y: 50, above: 230 },
  shanzi: { zoom: 0.58, x: 8, y: 8, above: 250 },
  hua: { zoom: 1.15, x: -3, y: -65, above: 345 },
};

/** Something that opens to show what is behind it. The ground under it is at 0. */
export class OpencloseCell extends View {
  readonly #cover;

  constructor(
    /** The name of the picture, or the character, that hides here. */
    readonly frontString: string,
    readonly kind: OpenCloseItem["donghua"],
  ) {
    super();
    this.width = SIZE;
    this.height = SIZE;
    const { zoom, x, y, above } = covers[kind];
    this.anchor().y = -above;
    const setting = new Picture(`${kind}Setting_png`).anchor(0.5, 1);
    setting.position.set(SIZE / 2, SIZE / 2 + above);
    this.addChild(setting);
    const isCharacter = DBCenter.CurentProject === "sz";
    const front = isCharacter ? hiddenCharacter(frontString) : new Picture(`${frontString}_png`).fit(140);
    front.pin = { centerX: 0, centerY: 0 };
    this.addChild(front);
    this.#cover = Utils.createMovieClip(kind);
    if (!this.#cover) return;
    this.#cover.pin = { centerX: -x * zoom, centerY: -y * zoom };
    this.#cover.zoom = zoom;
    this.addChild(this.#cover);
    // The stem ends in its pot.
    if (kind === "hua") this.addChild(setting);
  }

  open(): void {
    SoundManager.playEffect(`${this.kind}Open_mp3`);
    this.#cover?.gotoAndPlay("open");
  }

  /** Hides its thing again. */
  shut(): void {
    this.#cover?.gotoAndPlay("close");
  }
}
