import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import type { OpenCloseItem } from "#course/items";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";
import { hiddenCharacter } from "#skins/games/covers";

const SIZE = 300;

/** What hides the things: how large it is shown, and which point of it, from its middle, lies on the thing. */
const covers: Record<OpenCloseItem["donghua"], { zoom: number; x: number; y: number }> = {
  men: { zoom: 1, x: 40, y: 30 },
  chuanghu: { zoom: 0.9, x: 158, y: 50 },
  shanzi: { zoom: 0.58, x: 8, y: 8 },
  hua: { zoom: 1.15, x: -3, y: -65 },
};

/** Something that opens to show what is behind it. */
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
    const isCharacter = DBCenter.CurentProject === "sz";
    const front = isCharacter ? hiddenCharacter(frontString) : new Picture(`${frontString}_png`).fit(140);
    front.pin = { centerX: 0, centerY: 0 };
    this.addChild(front);
    this.#cover = Utils.createMovieClip(kind);
    if (!this.#cover) return;
    const { zoom, x, y } = covers[kind];
    this.#cover.pin = { centerX: -x * zoom, centerY: -y * zoom };
    this.#cover.zoom = zoom;
    this.addChild(this.#cover);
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
