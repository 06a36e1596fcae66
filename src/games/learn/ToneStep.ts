import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { pinyinVoice } from "#course/pinyin";
import type { WordItem } from "#course/records";
import { View } from "#platform/view/View";
import { toneCell, toneGround } from "#skins/games/tone";
import { fonts } from "#skins/kit";
import type { ToneRole } from "./ToneRole";
import { isFlat, syllablePlaces, tonePath } from "./tones";

/** Sweets and notes in the ground, two a tone. */
const treats = ["tangguo1", "yinfu01", "tangguo2", "yinfu02", "tangguo5", "yinfu03", "tangguo3", "yinfu04"];
const DEPTH = 210;

/** A piece of the track, as a tone rises and falls, with syllables in that tone. */
export class ToneStep extends View {
  readonly voice: string;
  readonly #cells: View[];

  constructor(
    readonly tone: number,
    { id }: WordItem,
  ) {
    super();
    const isCharacter = DBCenter.CurentProject === "sz";
    const text = isCharacter ? id : (DBCenter.getTone(id)[tone - 1] ?? "");
    const font = isCharacter ? fonts.characters : fonts.letters;
    this.voice = isCharacter ? `${id}_mp3` : pinyinVoice(id, tone);
    this.addChild(toneGround(tone));
    this.#decorate();
    this.#cells = syllablePlaces(tone).map(([x, y]) => toneCell(tone, text, font, x, y));
    for (const cell of this.#cells) this.addChild(cell);
  }

  /** The way over it, on the track. */
  get way() {
    return tonePath(this.tone).map(([x, y]) => ({ x: this.x + x, y: this.y + y }));
  }

  /** Takes away the syllables that the rider touches; false when there are none. */
  collect(rider: ToneRole): boolean {
    const touched = this.#cells.filter(
      ({ visible, x, y, width, height }) =>
        visible && rider.touches({ x: this.x + x + width / 2, y: this.y + y + height }),
    );
    for (const cell of touched) cell.visible = false;
    return touched.length > 0;
  }

  #decorate(): void {
    if (isFlat(this.tone)) return;
    const way = tonePath(this.tone);
    for (const [i, part] of [0.25, 0.75].entries()) {
      const [x, y] = way[Math.round(part * (way.length - 1))]!;
      const name = treats[2 * (this.tone - 1) + i]!;
      Utils.playDb(name, this, { motion: "idle", x, y: y + DEPTH });
    }
  }
}
