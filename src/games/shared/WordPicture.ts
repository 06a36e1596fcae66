import { Utils } from "#core/Utils";
import { Picture } from "#platform/view/Picture";
import { View } from "#platform/view/View";

/** How a word is shown: type 1 by a picture, 2 by a figure, 3 by a run of a clip. */
export interface WordLook {
  type: number;
  tu: string;
  scale?: number;
  /** How far above the lower edge a figure stands. */
  offSet?: number;
  /** The clip's run. */
  action?: string;
}

/** What a word means, to be looked at. */
export class WordPicture extends View {
  constructor(readonly size: number) {
    super();
    this.sized(size);
  }

  show({ type, tu, scale = 0.6, offSet = 0, action = "" }: WordLook): void {
    this.destroyChildren();
    const { size } = this;
    if (type === 1) {
      this.#center(new Picture(`${tu}_png`).fit(size));
    } else if (type === 2) {
      Utils.playDb(tu, this, { motion: "idle", x: size / 2, y: size - offSet, scaleX: scale });
    } else if (type === 3) {
      const clip = Utils.createMovieClip(tu);
      if (!clip) return;
      clip.zoom = scale;
      this.#center(clip.gotoAndPlay(action, 0));
    }
  }

  #center(view: View): void {
    view.pin = { centerX: 0, centerY: 0 };
    this.addChild(view);
  }
}
