/*
 * Leads the child through two rounds over ReadCore: first each card is recorded and played back,
 * then a recording is played and its card must be tapped. #next fetches the cards and opens a new
 * step scope, #offer shows what may be pressed, and #take runs one recording or playback and then
 * calls on. Card taps and takes hang on the step, so going on ends both. #isTaking keeps the words
 * of tapped cards out of a running take.
 */
import { FLASH_MS } from "#core/PassTips";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { GameReadSkin1, readCell } from "#skins/games/read";
import { RatedGame } from "../RatedGame";
import { askForMicrophone, startTake, Take } from "../shared/takes";
import { ReadCore } from "./ReadCore";

const TAKE_MS = 2000;

/** Read aloud, then find what your own voice says. */
export class ReadPanel extends Skinned(GameReadSkin1, RatedGame<WordItem>) {
  static get Ins(): ReadPanel {
    return single(ReadPanel);
  }

  protected override readonly rules = { grounds: ["dsbg02_png"], fresh: true };
  /** The phone asks for the microphone once in the app's life, though this screen may be made anew. */
  static #hasAsked = false;
  readonly core = new ReadCore();
  #step = new Scope();
  /** The phone is recording, or playing what it has recorded. */
  #isTaking = false;

  constructor() {
    super();
    if (!ReadPanel.#hasAsked) askForMicrophone();
    ReadPanel.#hasAsked = true;
  }

  protected override initData(): void {
    super.initData();
    this.lives = this.take("blood", 3);
  }

  protected override initUI(): void {
    super.initUI();
    // The clip stays in its holder, so setting up the screen again must not add a second one.
    if (this.listening.children.length > 0) return;
    const clip = Utils.createMovieClip("wxMovie");
    if (clip) this.listening.addChild(clip.play(0));
  }

  protected override addEvents(): void {
    super.addEvents();
    this.play.tap(this.Img_Next, () => this.#next());
    this.play.tap(this.Img_Start, () => {
      // In the quiz the take is only played. In the first round playback follows the recording at
      // once, and Img_Next shows up only after both, so no card is passed unspoken.
      if (this.core.isQuiz) this.#take(Take.PLAY, () => this.#offer());
      else this.#take(Take.RECORD, () => this.#take(Take.PLAY, () => this.#offer(true)));
    });
  }

  protected override begin(): void {
    super.begin();
    this.play.pulse(this.xin, 1.05, 700);
    this.play.pulse(this.Img_Finger, 2, 500);
    this.core.init(this._items);
    this.#next();
  }

  protected override onEnd(): void {
    super.onEnd();
    this.player!.Blood = this.L_Blood.CurentBlood;
  }

  #next(): void {
    const items = this.core.next();
    // Card taps of the old step, and a take still running, end here before new cards are laid out.
    this.#step.end();
    if (items.length === 0) {
      this.#show();
      this.winWhenSaid();
      return;
    }
    this.#step = this.play.child();
    this.#showCards(items);
    this.sign.source = this.core.isQuiz ? "ownVoice_png" : "microphone_png";
    this.sign.fit(110);
    this.#offer();
    // The word is said only in the first round; in the quiz it would give the answer away.
    if (!this.core.isQuiz) this.say(items[0]!.sound);
  }

  #showCards(items: WordItem[]): void {
    this.GP_Content.destroyChildren();
    items.forEach((item, i) => {
      const card = readCell();
      // Equal gaps on both sides and between: three cards of 200 in a width of 900 leave 300 for
      // four gaps of 75, so they stand at 75, 350 and 625.
      const gap = (this.GP_Content.width - items.length * card.width) / (items.length + 1);
      card.cell.setData(item);
      card.x = gap + i * (card.width + gap);
      this.GP_Content.addChild(card);
      this.#step.tap(card, () => this.#touched(item));
    });
  }

  #touched(item: WordItem): void {
    // A running take only silences the card; in the quiz the tap still counts as an answer.
    if (!this.#isTaking) this.say(item.sound);
    if (!this.core.isQuiz) return;
    const isRight = this.core.isRight(item);
    this.flash(isRight);
    if (!isRight) {
      stage.secondTap.ignore();
      this.L_Blood.sub();
      return;
    }
    this.#next();
    // Going on tapping isn't meant for the new cards.
    stage.secondTap.ignore();
    this.#step.rest(this.GP_Content, FLASH_MS);
  }

  /** Lets the child speak or listen, and go on if it may. */
  #offer(mayGoOn = false): void {
    this.#isTaking = false;
    this.#show(this.Img_Start, this.GP_Finger, ...(mayGoOn ? [this.Img_Next] : []));
    const { x, y } = mayGoOn ? this.Img_Next : this.Img_Start;
    this.GP_Finger.position.set(x + 40, y + 20);
  }

  /** Two seconds for the phone to record or to play the child's voice. It's told to stop also if the child leaves. */
  #take(action: number, then: () => void): void {
    const { slot } = this.core;
    const take = this.#step.child();
    this.hush();
    this.#isTaking = true;
    this.#show(action === Take.RECORD ? this.listening : this.speaking);
    startTake(action, slot, take);
    // The take ends before going on, so a recording is closed before its playback starts.
    take.after(TAKE_MS, () => {
      take.end();
      then();
    });
  }

  #show(...shown: View[]): void {
    const all = [this.Img_Start, this.GP_Finger, this.Img_Next, this.listening, this.speaking];
    for (const view of all) view.visible = shown.includes(view);
  }
}
