import { Utils } from "#core/Utils";
import { counted, howMany, thereAre } from "#english/sentences";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { CountingDialogueSkin, CountingSentenceSkin } from "#skins/english/dialogue";
import type { Turn } from "./Cast";
import { ChoicePage } from "./ChoicePage";
import type { CountIn } from "./CountIn";
import { BriefExchange } from "./Exchange";
import { once } from "./once";
import { howManyScript, thereAreScript } from "./scripts";

/** Things come one after another, and the child picks their number. */
abstract class CountingPage extends ChoicePage {
  abstract readonly things: CountIn;

  protected get thing(): string {
    return counted[this.currentLevel]![this.target]!;
  }

  protected override get answer(): Turn {
    return { speaker: this.answerer, line: thereAre(this.target, this.thing) };
  }

  protected override tidy(): void {
    super.tidy();
    this.things.clear();
  }

  protected override showMark(): void {}

  protected override praise(): void {
    this.sound("goodjob_mp3");
    this.cast.jump(3, [this.asker]);
  }
}

/** One asks how many there are; they come while the other answers. */
export class GameDialogueNumbersPage extends Skinned(CountingDialogueSkin, CountingPage) {
  protected readonly scripts = [howManyScript];

  protected playWordSound(round: Scope): void {
    const question = { speaker: this.asker, line: howMany(this.thing) };
    const begun = (turn: number) => (turn === 0 ? this.tidy() : this.#count(round));
    // Asking again takes the things away, so the finger doesn't lead there while they are still coming.
    const heard = () => this.choice.isOpen || this.cast.finger.hide();
    new BriefExchange(this.cast, round, [question, this.answer], { begun, heard }).start();
  }

  #count(round: Scope): void {
    this.things.count(this.target, this.thing, round, {
      each: (counting) => counting.after(1000, () => this.sound("touch_mp3")),
      done: () => this.offer(this.draw()),
    });
  }
}

/** A tap on the speaker begins the level; each time that all things have come, it says how many there are. */
export class GameSentenceNumbersPage extends Skinned(CountingSentenceSkin, CountingPage) {
  protected readonly scripts = [thereAreScript];
  #sentence?: Turn;

  protected playWordSound(round: Scope): void {
    if (this.indexNum > 0) {
      this.#count(round);
      return;
    }
    const waiting = round.child();
    this.cast.pointAt(this.answerer, waiting);
    waiting.tap(this.answerer, () => {
      waiting.end();
      this.play.tap(
        this.answerer,
        once(() => this.#sentence && this.cast.say(this.#sentence)),
      );
      this.#count(round);
    });
  }

  #count(round: Scope): void {
    const { answer, cast } = this;
    this.#sentence = undefined;
    this.things.count(this.target, this.thing, round, {
      each: (counting) => counting.after(300, () => Utils.btnClickEff()),
      done: () => {
        cast.show(answer);
        this.offer(this.draw());
        // A quick child hears the sentence all the same.
        this.level.after(1000, () => {
          cast.say(answer);
          this.#sentence = answer;
        });
      },
    });
  }
}
