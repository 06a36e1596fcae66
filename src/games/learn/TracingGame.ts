/*
 * Takes a child through the item ids one at a time: the name is said, laid on the card for tracing
 * and put against a new countdown. One private method starts a letter, reached from the opening,
 * from a touch in the strip and from the end of the previous letter's voice. Two scopes cut from
 * the play scope bound what may still happen: one is replaced at each letter, the other closes the
 * strip after the last.
 */
import { GameBase } from "#core/GameBase";
import { Utils } from "#core/Utils";
import type { LTimer } from "#core/widgets/LTimer";
import type { WriteItem } from "#course/items";
import { Scope } from "#platform/Scope";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import type { StrokeCard } from "../shared/tracing/StrokeCard";
import type { CardStrip } from "./CardStrip";

const SECONDS = 60;
const WIN_MS = 1000;
const companions = ["lion", "cat", "speakDog", "tiger", "rabbit"];

/** Letters or numbers to be traced one after another, each against the clock. */
export abstract class TracingGame extends GameBase<WriteItem> {
  declare readonly Img_bg: Picture;
  declare readonly GP_List: CardStrip;
  declare readonly GP_Anim: View;
  declare readonly L_Timer: LTimer;
  declare readonly card: StrokeCard;
  #names: string[] = [];
  /** Ends with the letter being written. */
  #letter = new Scope();
  /** Ends with the last stroke. */
  #choice = new Scope();

  protected override initData(): void {
    this.#names = this.take("items", []).map(({ id }) => id);
  }

  protected override initUI(): void {
    this.Img_bg.source = this.take("bg", "dsbg02_png");
  }

  protected override addEvents(): void {
    super.addEvents();
    // Made before the strip is shown, because the strip is handed this very scope.
    this.#choice = this.play.child();
    this.GP_List.show(this.#names, this.#choice, (place) => this.#write(place));
  }

  protected override begin(): void {
    this.#write(0);
  }

  protected override onEnd(): void {
    this.player!.StarLevel = this.L_Timer.getStarLevel();
  }

  #write(place: number): void {
    const name = this.#names[place]!;
    const voice = `sound_${name}_mp3`;
    this.GP_List.mark(place);
    // The former letter's scope ends first, since a touch in the strip can leave a letter half
    // written.
    this.#letter.end();
    this.#letter = this.play.child();
    this.say(voice);
    this.card.setData(name, this.#letter, () => {
      this.L_Timer.stop();
      // With three names, place 2 is the last: its voice leads nowhere, and the win follows.
      const isLast = place === this.#names.length - 1;
      this.say(voice, isLast ? undefined : () => this.#write(place + 1));
      if (!isLast) return;
      this.#choice.end();
      this.winAfter(WIN_MS);
    });
    this.L_Timer.start(SECONDS, () => this.lose());
    // Five companions take turns: place 6 gives 6 % 5 = 1, the cat.
    this.#showCompanion(companions[place % companions.length]!);
  }

  #showCompanion(name: string): void {
    const { width, height } = this.GP_Anim;
    this.GP_Anim.destroyChildren();
    Utils.playDb(name, this.GP_Anim, { motion: "", x: width / 2, y: height, scaleX: 0.6 });
  }
}
