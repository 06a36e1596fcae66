/*
 * Asks for the words of a level one after another and takes taps on silhouettes as answers. `deal`
 * puts the shapes in random places and keeps them in the order of asking. The current question
 * isn't stored: `target` is the first shape not yet revealed, so revealing a shape moves the game
 * on by itself. A right tap reveals and announces the next word or ends the level, and a wrong one
 * counts as a failure and leaves the question as it is.
 */
import { HeartsPage } from "#english/HeartsPage";
import { Silhouette } from "#english/pieces/Silhouette";
import type { Topic } from "#english/topics";
import { type Levels, levels, topicWords } from "#english/words";
import { swell } from "#games/shared/motions";
import { shuffle } from "#platform/chance";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { SHADOW_SIZE, SoundSkin, shadowPlaces } from "#skins/english/sound";

/** Fewer words to a level: only those that their outline tells, and those of like outline kept apart. */
const soundImages: Record<Topic, Levels> = {
  ...topicWords,
  fruit: levels(
    "apple, banana, strawberry, watermelon, pear",
    "mango, cherry, lemon, pineapple, peach",
    "coconut, grape, orange, grapefruit, banana",
  ),
  farm: levels(
    "cat, bull, chicken, duck, rabbit",
    "dog, bird, frog, pig, snail",
    "sheep, turtle, horse, mouse, swan",
  ),
  ocean: levels("fish, shark, crab, starfish, seal", "whale, turtle, jellyfish, octopus, dolphin"),
  family: levels("father, mother, grandfather, brother", "grandmother, uncle, aunt, sister"),
  sports: levels(
    "basketball, ping-pong, golf, swimming, jump rope",
    "soccer, tennis, baseball, boxing, running",
    "badminton, football, fencing, high jump, hiking",
  ),
  body: levels(
    "nose, tooth, hair, hand, foot",
    "mouth, ear, arm, leg, tooth",
    "nose, mouth, hand, ear, knee",
  ),
};

/** The speaker says a word; the child finds it among the silhouettes. */
export class GameSoundPage extends Skinned(SoundSkin, HeartsPage) {
  /** In the order in which they are asked for. */
  currentObjArray: Silhouette[] = [];

  protected get soundImages(): Levels {
    // The local table shadows the general word lists only for the topics that it names; the others
    // keep theirs.
    return soundImages[this.topic];
  }

  override get totalLevel(): number {
    return this.soundImages.length;
  }

  /** How many places there are for so many shadows. */
  protected placesFor(count: number): number {
    // A subclass may ask for more places than words, but not fewer, because `deal` takes one place
    // for each word.
    return count;
  }

  get target(): Silhouette | undefined {
    return this.currentObjArray.find((shape) => !shape.isRevealed);
  }

  protected deal(): void {
    // The copy protects the shared table, as `shuffle` reorders the array that it is given.
    const words = shuffle([...this.soundImages[this.currentLevel]!]);
    // Places are shuffled apart from the words, so that the position of a shape doesn't give away
    // its turn.
    const places = shuffle(shadowPlaces(this.placesFor(words.length)));
    this.soundObjGroup.destroyChildren();
    this.currentObjArray = words.map((word, i) => {
      const shape = this.soundObjGroup.addChild(new Silhouette(word, SHADOW_SIZE));
      shape.position.copyFrom(places[i]!);
      return shape;
    });
    this.expectWord(words[0]!);
    this.finger.pointAt(this.playSound, this.level, { x: 30, y: -14 });
    this.play.tap(this.playSound, () => this.#playWordSound());
    for (const shape of this.currentObjArray) this.play.tap(shape, () => this.#compareWord(shape));
  }

  protected mark(isRight: boolean): void {
    this.marks.show(isRight, this.level);
  }

  #playWordSound(): void {
    // The word is looked up at each press, so the button follows the target without being set up
    // again.
    const { word } = this.target!;
    this.nameWord(word);
  }

  #compareWord(shape: Silhouette): void {
    // This has to be settled before `#found` reveals the shape, since `target` is another one from
    // then on.
    const isRight = shape === this.target;
    // A double tap is one answer.
    stage.secondTap.ignore();
    this.sound("touch_mp3");
    swell(shape, this.level);
    this.mark(isRight);
    if (isRight) this.#found(shape);
    else this.addFailed();
  }

  #found(shape: Silhouette): void {
    this.sound("goodjob_mp3");
    shape.reveal();
    this.splashEffectFun(shape);
    // The shape is revealed by now, so this is already the next target, or undefined after the
    // last.
    if (this.target) this.expectWord(this.target.word);
    else this.endLevel();
  }
}
