import { sentenceOf } from "#english/sentences";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { TrueSkin } from "#skins/english/dialogue";
import { ChoicePage } from "./ChoicePage";
import { OpenExchange } from "./Exchange";
import { trueScript } from "./scripts";

/** These colours are named by the rabbit and the cat, the others by the tiger and the dog. */
const GENTLE = ["yellow", "purple", "gray", "white"];

/** The lion asks for a picture's colour and two name one each; the child picks the one who is right. */
export class GameDialogueTruePage extends Skinned(TrueSkin, ChoicePage) {
  protected readonly scripts = [trueScript];
  #named: string[] = [];

  protected override get onStage(): readonly string[] {
    const [first, second] = this.#named.map((colour) => GENTLE.includes(colour));
    return [...this.figures, first ? "rabbit" : "tiger", second ? "cat" : "speakDog"];
  }

  protected override tidy(): void {
    super.tidy();
    this.#named = this.draw();
  }

  protected override pictureOf(): string {
    return "isRight";
  }

  protected playWordSound(round: Scope): void {
    this.soundGroup.pop(this.target, this.level);
    const answers = this.#named.map((colour, i) => ({
      speaker: this.cast.speakers[1 + i]!,
      line: sentenceOf("colors", colour),
    }));
    new OpenExchange(this.cast, round, [this.question, ...answers], {
      heard: () => this.offer(this.#named),
    }).start();
  }
}
