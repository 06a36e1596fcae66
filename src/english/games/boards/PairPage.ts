/*
 * Runs a memory game in which `PairCore` keeps the rules and the `FlipCard`s only show them.
 * `deal` builds both, and `cards` links each cell to its card. A touch turns the card and selects
 * its cell at once, but the outcome is shown only after the turn, when `#compare` reads the cell's
 * status. `#isBusy` blocks other touches until then.
 */
import { PairCellStatusType } from "#core/constants";
import { ClockPage } from "#english/ClockPage";
import { FlipCard } from "#english/pieces/FlipCard";
import { type PairCell, PairCore } from "#games/shared/boards/PairCore";
import { shuffle, someOf } from "#platform/chance";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import { PairSkin } from "#skins/english/pair";

const ROWS = 2;
const PITCH = FlipCard.SIZE + 20;

type Place = PairCell<{ id: string }>;

/** Each word hides on two cards; the child turns two at a time, to find those that are equal. */
export abstract class PairPage extends Skinned(PairSkin, ClockPage) {
  protected override readonly endTime: number = 100;
  protected override readonly startsOver = true;
  protected readonly Card: typeof FlipCard = FlipCard;

  readonly cards = new Map<Place, FlipCard>();
  #core!: PairCore<{ id: string }>;
  /** A card is turning: no other does. */
  #isBusy = false;

  /** The words to draw from. */
  protected abstract get pairImages(): readonly string[];

  protected override get levelTime(): number {
    return 60;
  }

  protected get back(): string {
    return "back_png";
  }

  /** The words of the level. */
  protected draw(): string[] {
    return someOf(this.pairImages, 5);
  }

  protected deal(): void {
    const words = this.draw().map((id) => ({ id }));
    // Both copies of a word are the same object. Five words make ten cells, in two rows of five.
    this.#core = new PairCore(shuffle([...words, ...words]), ROWS, words.length);
    this.#isBusy = false;
    this.pairContainer.destroyChildren();
    this.cards.clear();
    for (const cell of this.#core.cells) {
      const card = this.pairContainer.addChild(new this.Card(cell.data!.id, this.back));
      // Centres the grid on 0: five columns stand from -2 to 2 pitches, the two rows at half a
      // pitch above and below.
      card.position.set((cell.col - (words.length - 1) / 2) * PITCH, (cell.row - 0.5) * PITCH);
      this.cards.set(cell, card);
      this.play.touch(card, { begin: () => this.#turn(cell) });
    }
  }

  /** Who has turned the last pair by then has won. */
  protected override timeUp(): void {
    this.endLevel(this.#core.isCleared);
  }

  protected praise(): void {
    this.sound("xiaoshi_mp3");
    this.level.after(300, () => this.sound("goodjob_mp3"));
  }

  #turn(cell: Place): void {
    const card = this.cards.get(cell)!;
    // One that is turning back still shows its face.
    if (this.#isBusy || card.isFaceUp) return;
    this.#isBusy = true;
    this.sound("touch_mp3");
    this.nameWord(card.word);
    card.showDraw2(this.level);
    // This gives the earlier card when a pair is complete, and nothing for the first card of a
    // turn.
    const first = this.#core.select(cell);
    this.play.after(card.turnTime, () => {
      this.#isBusy = false;
      if (first) this.#compare(first, cell);
    });
  }

  #compare(...pair: Place[]): void {
    const cards = pair.map((cell) => this.cards.get(cell)!);
    // The core has already judged the pair, and both cells share the outcome, so one status is
    // enough. `BACK` means that the cards differ.
    if (pair[0]!.status === PairCellStatusType.BACK) {
      for (const card of cards) card.showDraw2Back(this.level);
      return;
    }
    this.praise();
    this.plate.text = "GOOD JOB";
    for (const card of cards) {
      // A turn or other motion still running on the card would compete with the shrinking.
      Motion.stopAll(card);
      // Matched cards shrink to nothing but stay in the container, so the others keep their
      // places.
      this.level.move(card).to({ zoom: 0 }, 500);
    }
    if (this.#core.isCleared) this.done();
  }
}
