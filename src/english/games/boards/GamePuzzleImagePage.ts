import { ClockPage, REST_MS } from "#english/ClockPage";
import { captions } from "#english/captions";
import type { Topic } from "#english/topics";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { cellAt, fillPicture, PuzzleImageSkin } from "#skins/english/puzzles";
import { piecesOf } from "./puzzles";
import { SlideCore } from "./SlideCore";

const englishWords: Partial<Record<Topic, string[]>> = {
  animal: ["elephant", "bear", "gorilla", "crocodile", "peacock"],
  ocean: ["shark", "whale", "crab"],
  farm: ["sheep", "bull", "swan"],
  traffic: ["train", "scooter"],
  food: ["hamburger", "salad", "chocolate"],
};

/** A picture in six pieces, one of which changes places with its neighbours. */
export class GamePuzzleImagePage extends Skinned(PuzzleImageSkin, ClockPage) {
  protected override readonly endTime = 3000;
  /** One for each level. */
  words: readonly string[] = [];
  core!: SlideCore;

  override get totalLevel(): number {
    return this.words.length;
  }

  protected override get background(): string {
    return `${this.topic}PuzzleImageBg_png`;
  }

  /** Whether the piece that changes places is empty. */
  protected get hasBlank(): boolean {
    return this.topic !== "animal";
  }

  /** The pictures in the order in which they come. */
  protected draw(): string[] {
    return englishWords[this.topic] ?? [];
  }

  /** The word card's second line. */
  protected captionOf(word: string): string {
    return captions[word]!;
  }

  /** A touch anywhere. */
  protected touched(): void {}

  protected override init(): void {
    this.words = this.draw();
    if (this.words.length > 0) super.init();
  }

  protected deal(): void {
    const word = this.words[this.currentLevel]!;
    const pieces = piecesOf(word);
    fillPicture(this.model, pieces);
    fillPicture(this.puzzleBox, this.hasBlank ? [...pieces.slice(0, -1), "block"] : pieces);
    this.core = new SlideCore();
    this.#arrange();
    this.puzzleBox.children.forEach((piece, i) => {
      this.round.tap(piece as View, () => {
        if (this.core.isSolved) return;
        this.core.slide(i);
        this.#arrange();
      });
      this.#hearDrawing(i, word);
    });
    // A picture that was dealt in order is solved by any touch.
    this.round.tap(this, () => this.#judge(word));
  }

  /** A piece that a finger draws into the gap goes there, and stays however the finger goes on. */
  #hearDrawing(i: number, word: string): void {
    const [piece, gap] = [this.puzzleBox.children[i], this.puzzleBox.children.at(-1)] as View[];
    let drawing: number | undefined;
    this.round.touch(piece!, {
      begin: ({ finger }) => {
        drawing = finger;
      },
      move: (touch) => {
        if (touch.finger !== drawing || !gap!.holds(touch, stage.root) || !this.core.slide(i)) return;
        drawing = undefined;
        this.round.keepFromTapping(touch.finger);
        this.#arrange();
        this.#judge(word);
      },
    });
  }

  #judge(word: string): void {
    this.touched();
    if (!this.core.isSolved) return;
    this.done();
    this.level.after(REST_MS, () => {
      fillPicture(this.puzzleBox, piecesOf(word));
      this.showWord(word, this.captionOf(word));
    });
  }

  #arrange(): void {
    this.core.order.forEach((piece, cell) => {
      this.puzzleBox.children[piece]!.position.copyFrom(cellAt(cell));
    });
  }
}
