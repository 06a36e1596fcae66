/*
 * Gives each chapter a class of its own, because Page keeps one instance for each class.
 * CategoryPage.of makes a new base at each call, with the topic fixed in its constructor.
 */
import { CategoryPage } from "./CategoryPage";
import { showGame } from "./EnterClass";

export class categoryFruitPage extends CategoryPage.of("fruit") {
  /** Where the song leads, locked or not. */
  enterGameSentenceRotate(): void {
    // Calls enter directly, past the tap handler that looks at isLocked.
    this.enter(this.lessons.find(({ game }) => game === "gameSentenceRotate")!);
  }
}

export class categoryAnimalPage extends CategoryPage.of("animal") {}

export class categoryNumbersPage extends CategoryPage.of("numbers") {
  /** From one digit to the next, without a title screen. */
  showGameNumbers(word = ""): void {
    // Loads nothing, so the game's code must be there already. An empty word counts as none and
    // gives "one".
    showGame(this, "gameNumbers", word || "one");
  }
}

export class categoryColorsPage extends CategoryPage.of("colors") {}

export class categoryFoodPage extends CategoryPage.of("food") {}

export class categoryFamilyPage extends CategoryPage.of("family") {}

export class categoryOceanPage extends CategoryPage.of("ocean") {}

export class categoryProfessionsPage extends CategoryPage.of("professions") {}

export class categoryFarmPage extends CategoryPage.of("farm") {}

export class categoryTrafficPage extends CategoryPage.of("traffic") {}

export class categorySportsPage extends CategoryPage.of("sports") {}

export class categoryBodyPage extends CategoryPage.of("body") {}

export class categoryHomePage extends CategoryPage.of("home") {}

export class categoryParkPage extends CategoryPage.of("park") {}
