import { ClockPage } from "#english/ClockPage";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { puzzlePiece, SlidePageSkin } from "#skins/english/puzzles";
import { COLUMNS, SlideCore } from "./SlideCore";

const PITCH = 210;

/** One picture to put together, and what the word card says of it. */
export interface SlidePuzzle {
  /** The pictures of the six pieces. */
  pieces: readonly string[];
  english: string;
  chinese: string;
}

/** A picture in six pieces, one of which changes places with its neighbours. */
export abstract class SlidePage extends Skinned(SlidePageSkin, ClockPage) {
  protected override readonly endTime = 3000;
  puzzles: readonly SlidePuzzle[] = [];
  core!: SlideCore;
  /** Ends with the picture done. */
  #touches = new Scope();

  /** The pictures in the order in which they come. */
  protected abstract draw(): SlidePuzzle[];

  get totalLevel(): number {
    return this.puzzles.length;
  }

  protected override init(): void {
    this.puzzles = this.draw();
    super.init();
  }

  protected override deal(): void {
    this.core = new SlideCore();
    this.puzzleBox.destroyChildren();
    this.#touches = this.play.child();
    const touches = this.#touches;
    this.puzzles[this.currentLevel]!.pieces.forEach((source, i) => {
      const piece = puzzlePiece(source, PITCH);
      this.puzzleBox.addChild(piece);
      touches.tap(piece, () => {
        this.core.slide(i);
        this.#arrange();
      });
    });
    this.#arrange();
    // A picture that was dealt in order is solved by any touch.
    for (const view of [this.bgImg, this.puzzleBox]) {
      touches.tap(view, () => {
        this.touched();
        if (!this.core.isSolved) return;
        touches.end();
        this.play.after(1000, () => this.#solved());
      });
    }
  }

  /** What is done in time counts. */
  protected override timeUp(): void {
    if (!this.#touches.ended) super.timeUp();
  }

  /** A touch anywhere but on a button. */
  protected touched(): void {}

  #solved(): void {
    const { english, chinese } = this.puzzles[this.currentLevel]!;
    this.showWord(english, chinese);
    this.endLevel();
  }

  #arrange(): void {
    this.core.order.forEach((piece, cell) => {
      this.puzzleBox.children[piece]!.position.set(
        (cell % COLUMNS) * PITCH,
        Math.floor(cell / COLUMNS) * PITCH,
      );
    });
  }
}
