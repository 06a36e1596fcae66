/*
 * Leads the child through words with gaps, one after another. A word is dealt and spoken, then
 * touches count; a tapped tile is spoken and judged, which either opens the touches again or
 * completes the word, and the completed word is spoken before the next is asked. Speaking ends the
 * scope that hears touches and listening makes a new one, so a tap can't cut into a voice.
 * Subclasses decide how a tile looks, what it says and which picture belongs to a word.
 */
import type { PointData } from "pixi.js";
import { SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import type { PracticeItem } from "#course/items";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { Label } from "#platform/view/Label";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { layouts } from "#skins/games/fill";
import type { LetterTile } from "#skins/games/letterTile";
import { RatedGame, type RatedRules } from "../RatedGame";
import { GappedWord } from "./GappedWord";

/** From the last part to the word's praise. */
const PAUSE = 500;
const FILLED = "spell_cell_bg_4_png";

export const fillRules: RatedRules = { scenery: true, fresh: true };

/** Parts of a word are missing, and the child taps them in their order. */
export abstract class FillGame extends RatedGame<PracticeItem> {
  /** The card with the word: what there is of it, its caption, and its picture. */
  declare readonly GP_Word: View;
  declare readonly py: Label;
  declare readonly text: Label;
  declare readonly img: Picture;
  declare readonly GP_Content: View;

  protected override readonly rules: RatedRules = fillRules;
  word?: GappedWord;
  /** Those that haven't found their place in the word. */
  readonly tiles = new Set<LetterTile>();
  #index = 0;
  /** Touches count while nothing is being said. */
  #hands = new Scope();

  protected abstract tile(part: string): LetterTile;
  protected abstract voiceOf(part: string): string;
  /** The key of the picture beside a word, if it has one. */
  protected abstract pictureOf(item: PracticeItem): string;

  protected override begin(): void {
    super.begin();
    this.#ask(0);
  }

  /**
   * Past the last item the game is won; an empty list is won at once.
   */
  #ask(index: number): void {
    const item = this._items[index];
    if (!item) {
      this.win();
      return;
    }
    this.#index = index;
    // A layout number that doesn't exist falls back to the first layout.
    const places = layouts[this.take("map", 0)] ?? layouts[0]!;
    this.word = new GappedWord(item, places.length);
    this.#deal(places);
    this.#show(item);
    this.#sayWord();
  }

  #clear(): void {
    this.GP_Content.destroyChildren();
    this.tiles.clear();
  }

  #deal(places: readonly PointData[]): void {
    this.#clear();
    const others = this.take("interferenceItems", []).map(({ id }) => id);
    // Each part needs a place, so there must be no more options than places.
    this.word!.options(others, places.length).forEach((part, i) => {
      const tile = this.tile(part);
      tile.position.copyFrom(places[i]!);
      this.GP_Content.addChild(tile);
      this.tiles.add(tile);
    });
  }

  #show(item: PracticeItem): void {
    const picture = this.pictureOf(item);
    this.img.source = picture;
    this.img.fit(220);
    this.py.text = this.word!.shown;
    this.text.text = item.text;
    // A picture takes up room on the card, so both lines then move 130 to the right of its middle.
    for (const label of [this.py, this.text]) label.x = this.GP_Word.width / 2 + (picture ? 130 : 0);
  }

  /**
   * Serves both ends of a word: while parts are missing, touches open afterwards; once it is
   * whole, the next word follows.
   */
  #sayWord(): void {
    this.#speak(`${this.text.text}_mp3`, () => {
      if (this.word!.isWhole) this.#ask(this.#index + 1);
      else this.#listen();
    });
  }

  #speak(voice: string, then: () => void): void {
    this.#hands.end();
    this.say(voice, then);
  }

  #listen(): void {
    this.#hands = this.play.child();
    this.#hands.tap(this.GP_Word, () => this.#sayWord());
    // A tile that has found its place is no longer in the set, so it stays in view without being
    // heard.
    for (const tile of this.tiles) {
      this.#hands.tap(tile, () => {
        // The voice may have ended before a double tap has.
        stage.secondTap.ignore();
        Utils.btnClickEff(tile, true, false);
        this.#speak(this.voiceOf(tile.text), () => this.#judge(tile));
      });
    }
  }

  #judge(tile: LetterTile): void {
    const word = this.word!;
    // Tiles are judged by their text, so of two with the same part either will do. A wrong one
    // costs a life and stays to be tapped again.
    if (!word.fill(tile.text)) {
      this.L_Blood.sub();
      this.flash(false);
      this.#listen();
      return;
    }
    SoundManager.playEffect("coin_mp3");
    this.tiles.delete(tile);
    tile.picture.source = FILLED;
    this.py.text = word.shown;
    if (!word.isWhole) {
      this.#listen();
      return;
    }
    const isLast = this.#index === this._items.length - 1;
    // Done before the pause, since the win itself comes only after the pause and the spoken word.
    if (isLast) this.secureWin();
    // Touches were ended when the tile was spoken and aren't opened again, so nothing can be
    // tapped during the pause.
    this.play.after(PAUSE, () => {
      this.flash(true);
      // The tiles of the last word stay where they are; those of the others go before the word is
      // spoken.
      if (!isLast) this.#clear();
      this.#sayWord();
    });
  }
}
