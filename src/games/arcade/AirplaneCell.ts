import { PyGrid } from "#core/tiles/PyGrid";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { View } from "#platform/view/View";
import { halo } from "#skins/games/flying";
import { card, type Tone } from "#skins/kit";

const HEIGHT = 130;
/** Less than the tiles are apart. */
const WIDEST = 320;

/** An item on a card as wide as its text. */
export class AirplaneCell extends View {
  constructor(
    readonly Data: WordItem,
    tone: Tone,
    shines = false,
  ) {
    super();
    const text = new PyGrid();
    text.setData(Data, Data.id, Data.type || Utils.getRandom(1, 6));
    // Letters have a margin of their own, pictures have none.
    text.setSize(WIDEST, Data.img && Data.type === 0 ? 94 : 120);
    this.sized(Math.max(HEIGHT, text.width * text.zoom + 40), HEIGHT);
    if (shines) this.addChild(halo(this));
    this.addChild(card(this.width, HEIGHT, { tone }), text);
    this.anchor();
  }
}
