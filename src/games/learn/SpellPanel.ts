/*
 * Lays out a word as a row of boxes in the right order and a shuffled row of loose letters, then
 * leaves the carrying to letBuild, which reports back as letters are placed. Once the word is
 * whole it is spoken and the win follows. Whether the project is "py" decides how letters are
 * printed, whether the text is shown, and which field names the word's sound. #touched remembers
 * the letter last taken in hand, for the figure that explains it.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { printed } from "#course/pinyin";
import type { WordItem } from "#course/records";
import { shuffleRow } from "#course/rude";
import { box } from "#platform/view/build";
import { Skinned } from "#platform/view/Component";
import { type LetterTile, letterTile } from "#skins/games/letterTile";
import { GameSpellSkin } from "#skins/games/spell";
import { ink } from "#skins/kit";
import { RatedGame } from "../RatedGame";
import { letBuild, lineUp } from "../shared/wordBuilding";

const PIECES = { plate: 3, y: 75, gaps: 200 };
const BOXES = { plate: 1, y: 525, gaps: 100 };
/** How wide a hyphen is. */
const HYPHEN = 44;

/** Build a word: each of its letters is carried to a box of its own. */
export class SpellPanel extends Skinned(GameSpellSkin, RatedGame<WordItem>) {
  static get Ins(): SpellPanel {
    return single(SpellPanel);
  }

  protected override readonly rules = { fresh: true };
  /** In the order of the word, the letters hidden until they are found. */
  boxes: LetterTile[] = [];
  #pieces: LetterTile[] = [];
  #touched?: LetterTile;

  /** The letters that are still loose. */
  get pieces(): LetterTile[] {
    return this.#pieces.filter(({ visible }) => visible);
  }

  protected override initUI(): void {
    super.initUI();
    const isPinyin = DBCenter.CurentProject === "py";
    const word = this.take("qp", "");
    this.LB_Qp.text = word;
    this.LB_Text.text = this.take("text", "");
    this.LB_Text.visible = isPinyin;
    this.IMG_word.source = isPinyin ? "" : `${word}_png`;
    this.IMG_word.fit(180);
    this.LB_Qp.position.set(isPinyin ? 350 : 430, isPinyin ? 90 : 108);
  }

  protected override addEvents(): void {
    super.addEvents();
    this.play.tap(this.GP_Word, () => this.#sayWord());
  }

  protected override begin(): void {
    super.begin();
    this.GP_Content.destroyChildren();
    this.boxes = this.#line(this._items, BOXES);
    this.#hyphenate(this.take("qp", "").indexOf("-"));
    // A copy is shuffled, since _items must keep the order of the word for the boxes.
    const letters = shuffleRow([...this._items], ({ id }) => id);
    this.#pieces = this.#line(letters, PIECES);
    for (const piece of this.#pieces) {
      this.play.touch(piece, {
        begin: () => {
          this.#touched = piece;
        },
      });
    }
    letBuild(this.#pieces, this.boxes, this.play, (isWhole) => {
      this.flash(true);
      if (!isWhole) return;
      // The flash gets 600 ms before the word is said, and the word then has 2400 ms before the
      // win.
      this.play.after(600, () => this.#sayWord());
      this.winAfter(3000);
    });
    this.#showAnim(this.take("lesson", ""));
    this.#sayWord();
  }

  #line(items: readonly WordItem[], { plate, y, gaps }: typeof BOXES): LetterTile[] {
    const tiles = items.map(({ id, sound }) => {
      const tile = letterTile(id, plate);
      if (DBCenter.CurentProject === "py") tile.letters.text = printed(id);
      this.play.tap(tile, () => {
        // Boxes and pieces share this tap. A box still hiding its letter stays silent, so it
        // doesn't tell what belongs there.
        if (tile.letters.visible) this.say(sound);
      });
      return tile;
    });
    lineUp(tiles, this.GP_Content, y, gaps);
    return tiles;
  }

  /** A hyphen is no letter to look for: it stands between the boxes already. */
  #hyphenate(place: number): void {
    // Without a hyphen place is -1, and at 0 there is no box to its left. For "ab-cd" it is 2: the
    // first two boxes move 22 to the left, the others 22 to the right. This counts on one box for
    // each character before the hyphen.
    if (place < 1) return;
    this.boxes.forEach((slot, i) => {
      slot.x += i < place ? -HYPHEN / 2 : HYPHEN / 2;
    });
    const x = (this.boxes[place - 1]!.x + this.boxes[place]!.x) / 2;
    this.GP_Content.addChild(box(HYPHEN, 14, { x, y: BOXES.y, center: true, color: ink, radius: 7 }));
  }

  #sayWord(): void {
    this.say(`${this.take(DBCenter.CurentProject === "py" ? "text" : "qp", "")}_mp3`);
  }

  /** Somebody who tells more about the letter in hand, or says the word again. */
  #showAnim(name: string): void {
    this.GP_Anim.destroyChildren();
    // A letter touched in an earlier game must not be explained in this one.
    this.#touched = undefined;
    const { width, height } = this.GP_Anim;
    // With no name, or no figure to play, the place stays empty and takes no tap.
    if (!name || !Utils.playDb(name, this.GP_Anim, { motion: "", x: width / 2, y: height - 20 })) return;
    this.play.tap(this.GP_Anim, () => {
      if (this.#touched && DBCenter.CurentProject === "py") SoundManager.playPinyinDesc(this.#touched.text);
      else this.#sayWord();
    });
  }

  protected override onEnd(): void {
    // The stars are set after this call, so nothing done in it can overwrite them.
    super.onEnd();
    // Without a clock nothing can be lost.
    if (this.seconds === 0) this.player!.StarLevel = 3;
  }
}
