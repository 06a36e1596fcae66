import { ClockPage } from "#english/ClockPage";
import { captions } from "#english/captions";
import { Silhouette } from "#english/pieces/Silhouette";
import { wordImageShowPage } from "#english/pieces/wordImageShowPage";
import { type Levels, topicWords } from "#english/words";
import { Skinned } from "#platform/view/Component";
import { StickSkin } from "#skins/english/stick";
import { middleOf, type Spot, sceneName, spotsOf } from "#skins/english/stickSpots";

/** The words of a level stand in a scene as silhouettes; the child drags one picture after another onto its own. */
export abstract class StickPage extends Skinned(StickSkin, ClockPage) {
  protected override readonly endTime: number = 2000;

  /** In the order in which they are asked for. */
  protected stickImgObj: Silhouette[] = [];

  protected get stickImages(): Levels {
    // The family has one room.
    return this.topic === "family" ? topicWords.family.slice(0, 1) : topicWords[this.topic];
  }

  override get totalLevel(): number {
    return this.stickImages.length;
  }

  protected override get background(): string {
    return `${sceneName(this.topic, this.currentLevel)}_png`;
  }

  protected spotOf(word: string, _index: number): Spot {
    return spotsOf(this.topic, this.currentLevel)[word]!;
  }

  /** What the word card writes under the word. */
  protected captionOf(word: string): string {
    return captions[word]!;
  }

  protected deal(): void {
    this.bgImg.source = this.background;
    this.stickObjGroup.destroyChildren();
    this.stickImgObj = this.stickImages[this.currentLevel]!.map((word, index) => {
      const spot = this.spotOf(word, index);
      const shape = this.stickObjGroup.addChild(new Silhouette(word, spot[2]));
      shape.position.copyFrom(middleOf(spot));
      return shape;
    });
    this.#askNext();
  }

  /** Puts the shape's picture into the tray. */
  protected ask(shape: Silhouette): void {
    this.expectWord(shape.word);
    this.tray.offer(shape, this.level, {
      taken: () => {
        // The card of the last word would talk over this one, and hide its place.
        wordImageShowPage.Ins.close();
        this.nameWord(shape.word);
      },
      placed: () => {
        this.sound("touch_mp3");
        shape.reveal();
        this.placed(shape);
        this.#askNext();
      },
    });
  }

  /** The word card takes over from the plate, which it would half cover. */
  protected placed({ word }: Silhouette): void {
    this.plate.text = "";
    this.showWord(word, this.captionOf(word));
  }

  #askNext(): void {
    const next = this.stickImgObj.find((shape) => !shape.isRevealed);
    if (next) this.ask(next);
    else this.done();
  }
}
