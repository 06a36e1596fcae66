import { type LetterTile, letterTile } from "../../../resource/eui_skins/games/letterTile";
import { GameSpellSkin } from "../../../resource/eui_skins/games/spell";
import { PassTips } from "../../core/PassTips";
import { SoundManager } from "../../core/SoundManager";
import { single } from "../../core/single";
import { Utils } from "../../core/Utils";
import { DBCenter } from "../../course/DBCenter";
import type { WordItem } from "../../course/records";
import { Motion } from "../../platform/Motion";
import { Skinned } from "../../platform/view/Component";
import { RatedGame } from "../RatedGame";
import { drag } from "../shared/drag";

const PIECES = { plate: 3, y: 75, gaps: 200 };
const BOXES = { plate: 1, y: 525, gaps: 100 };

/** Build a word: each of its letters is carried to a box of its own. */
export class SpellPanel extends Skinned(GameSpellSkin, RatedGame<WordItem>) {
  static get Ins(): SpellPanel {
    return single(SpellPanel);
  }

  /** In the order of the word, the letters hidden until they are found. */
  boxes: LetterTile[] = [];
  /** The loose letters. */
  readonly pieces = new Set<LetterTile>();
  #touched?: LetterTile;

  protected override initUI(): void {
    super.initUI();
    const isPinyin = DBCenter.CurentProject === "py";
    const word = this.take("qp", "");
    this.Img_bg.source = this.take("bg", "dsbg07_png");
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
    for (const old of this.GP_Content.removeChildren()) old.destroy({ children: true });
    this.pieces.clear();
    this.boxes = this.#line(this._items, BOXES);
    for (const { letters, picture } of this.boxes) {
      letters.visible = false;
      picture.alpha = 0.45;
    }
    for (const piece of this.#line(Utils.shuffle([...this._items]), PIECES)) {
      this.pieces.add(piece);
      this.#letCarry(piece);
    }
    this.#showAnim(this.take("lesson", ""));
    this.#sayWord();
  }

  /** Letters side by side, smaller when there are too many of them. */
  #line(items: readonly WordItem[], { plate, y, gaps }: typeof BOXES): LetterTile[] {
    const { width } = this.GP_Content;
    return items.map(({ id, sound }, i) => {
      const tile = letterTile(id, plate);
      if (DBCenter.CurentProject === "py") tile.letters.text = id.replaceAll("v", "ü");
      const zoom = Math.min(1, width / (items.length * tile.width + gaps));
      const step = (tile.width + gaps / items.length) * zoom;
      tile.zoom = zoom;
      tile.position.set(width / 2 + (i - (items.length - 1) / 2) * step, y);
      this.GP_Content.addChild(tile);
      this.play.tap(tile, () => {
        if (tile.letters.visible) this.say(sound);
      });
      return tile;
    });
  }

  #letCarry(piece: LetterTile): void {
    const home = { x: piece.x, y: piece.y };
    drag(piece, this.play, {
      taken: () => {
        Motion.stopAll(piece);
        this.GP_Content.setChildIndex(piece, this.GP_Content.children.length - 1);
        this.#touched = piece;
      },
      dropped: () => {
        const middle = piece.middleIn(this);
        const box = this.boxes.find(
          (one) => !one.letters.visible && one.text === piece.text && one.holds(middle, this),
        );
        if (box) this.#place(piece, box);
        else this.play.move(piece).to(home, 200);
      },
    });
  }

  #place(piece: LetterTile, box: LetterTile): void {
    box.letters.visible = true;
    box.picture.alpha = 1;
    piece.visible = false;
    this.pieces.delete(piece);
    PassTips.Ins.show(true, this.IsVs);
    if (this.pieces.size > 0) return;
    this.play.after(600, () => this.#sayWord());
    this.winAfter(3000);
  }

  #sayWord(): void {
    this.say(`${this.take(DBCenter.CurentProject === "py" ? "text" : "qp", "")}_mp3`);
  }

  /** Somebody who tells more about the letter in hand, or says the word again. */
  #showAnim(name: string): void {
    for (const old of this.GP_Anim.removeChildren()) old.destroy({ children: true });
    this.#touched = undefined;
    const { width, height } = this.GP_Anim;
    if (!name || !Utils.playDb(name, this.GP_Anim, { motion: "", x: width / 2, y: height - 20 })) return;
    this.play.tap(this.GP_Anim, () => {
      if (this.#touched && DBCenter.CurentProject === "py") SoundManager.playPinyinDesc(this.#touched.text);
      else this.#sayWord();
    });
  }

  protected override onEnd(): void {
    super.onEnd();
    // Without a clock nothing can be lost.
    if (this.seconds === 0) this.player!.StarLevel = 3;
  }
}
