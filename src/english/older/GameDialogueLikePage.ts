import { GameDialogueChoicePage } from "../games/dialogue/GameDialogueChoicePage";
import { script } from "../games/dialogue/scripts";
import { OwnStars } from "../OwnStars";

const ages = script(
  "numbers",
  "three, ten, five | ten, five, three",
  "cat, lion, tiger | rabbit, lion, cat",
  "animalSimpleBack_jpg",
);

/** Under an open sky the dog asks three animals for their age, and the child picks each number. */
export class GameDialogueLikePage extends OwnStars(GameDialogueChoicePage) {
  constructor(objType = "animal") {
    super(objType);
  }

  protected override get script() {
    return ages;
  }

  protected override get onStage(): readonly string[] {
    return ["speakDog", ...this.figures];
  }

  protected override init(): void {
    this.sky.start(this.scope);
    super.init();
  }

  protected override showMark(): void {}
}
