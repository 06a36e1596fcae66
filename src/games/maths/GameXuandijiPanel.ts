/*
 * Asks for the picture at a named place in a row, counted from the right when the game's `order`
 * is 1 and otherwise from the left. The first question shows the place numbers before it accepts
 * taps; later ones listen at once and speak a second later. One calculation gives both the numbers
 * shown and the right answer, so the two can't disagree.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import { GameXuandijiSkin } from "#skins/games/ordinals";
import { QuestionGame } from "../QuestionGame";
import { flyBird } from "./bird";

const SHOWN_MS = 3000;
const FADE_MS = 300;

/** Five in a row, counted from the left or from the right: find the one whose place is named. */
export class GameXuandijiPanel extends Skinned(GameXuandijiSkin, QuestionGame<number>) {
  static get Ins(): GameXuandijiPanel {
    return single(GameXuandijiPanel);
  }

  protected override readonly rules = { shuffles: true, flashFirst: true };
  #fromRight = false;

  protected override initData(): void {
    super.initData();
    this.#fromRight = this.GameData.order === 1;
  }

  protected override initUI(): void {
    super.initUI();
    flyBird(this.GP_Anim_Bird, this.scope);
  }

  protected override ask(place: number): void {
    if (!this.isFirst) {
      this.askAfter(1000, () => this.playSound());
      this.#listen(place);
      return;
    }
    this.question.after(SHOWN_MS, () => this.playSound());
    this.#showPlaces();
    // Fading in and standing take 300 + 3000 = 3300 ms, so taps count from the moment the numbers
    // begin to fade out.
    this.question.after(FADE_MS + SHOWN_MS, () => this.#listen(place));
  }

  playSound(): void {
    this.say(`请选择从${this.#fromRight ? "右" : "左"}数第${this.item}个_mp3`);
  }

  /** The place of the picture, counted from the side that the game counts from. */
  #placeOf(i: number): number {
    // Of five pictures, the one at index 1 is place 2 from the left and 5 - 1 = 4 from the right.
    return this.#fromRight ? this.pictures.length - i : i + 1;
  }

  #showPlaces(): void {
    this.numbers.forEach((number, i) => {
      number.text = this.#placeOf(i);
      number.alpha = 0;
      this.play.move(number).to({ alpha: 1 }, FADE_MS).wait(SHOWN_MS).to({ alpha: 0 }, FADE_MS);
    });
  }

  #listen(place: number): void {
    this.question.tap(this.btn_Sound, () => this.playSound());
    this.pictures.forEach((picture, i) => {
      this.letAnswer(picture, this.#placeOf(i) === Number(place), () => {
        this.right();
        this.goOn();
      });
    });
  }
}
