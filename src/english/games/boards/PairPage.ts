import { PairCellStatusType } from "#core/constants";
import { type Effect, SoundManager } from "#core/SoundManager";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { itemOf } from "#english/itemOf";
import { LevelPage } from "#english/LevelPage";
import { type PairCell, PairCore } from "#games/shared/boards/PairCore";
import type { ItemCard } from "#games/shared/ItemCard";
import { showSide, turnCard } from "#games/shared/turnCard";
import { shuffle } from "#platform/chance";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import { PairPageSkin } from "#skins/english/puzzles";
import { pairCard } from "#skins/games/boards";

const ROWS = 2;
const COLUMNS = 5;
const PITCH = 220;
const BACK = "back_png";
const SPIN_MS = 200;
/** From a touch to the next one. Then two cards are judged. */
const LOOK_MS = 800;

/** Five words hide on ten cards; the child turns two at a time, to find those that are equal. */
export abstract class PairPage extends Skinned(PairPageSkin, LevelPage) {
  protected override readonly levelTime = 60;
  protected override readonly endTime = 100;
  protected abstract readonly words: readonly string[];

  readonly cards = new Map<PairCell<WordItem>, ItemCard>();
  #core!: PairCore<WordItem>;
  #isBusy = false;
  #voice?: Effect;

  protected override deal(): void {
    const drawn = Utils.getRandomArrayElements(this.words, (ROWS * COLUMNS) / 2).map(itemOf);
    this.#core = new PairCore(shuffle([...drawn, ...drawn]), ROWS, COLUMNS);
    this.#isBusy = false;
    this.wordBottom.visible = false;
    this.board.destroyChildren();
    this.cards.clear();
    for (const cell of this.#core.cells) {
      const card = pairCard();
      card.cell.setData(cell.data!);
      showSide(card, BACK);
      card.position.set((cell.col + 0.5) * PITCH, (cell.row + 0.5) * PITCH);
      this.cards.set(cell, card);
      this.board.addChild(card);
      this.play.tap(card, () => this.#touch(cell));
    }
  }

  protected override restartLevel(): void {
    this.init();
  }

  /** Who has turned the last pair by then has won. */
  protected override timeUp(): void {
    this.endLevel(this.#core.isCleared);
  }

  protected override clear(): void {
    super.clear();
    this.wordBottom.visible = false;
  }

  #touch(cell: PairCell<WordItem>): void {
    if (this.#isBusy || cell.status !== PairCellStatusType.BACK) return;
    this.#isBusy = true;
    const { id, sound } = cell.data!;
    SoundManager.playEffect("touch_mp3");
    SoundManager.stopEffect(this.#voice);
    this.#voice = SoundManager.playEffect(sound);
    this.#write(id);
    turnCard(this.play, this.cards.get(cell)!, SPIN_MS);
    const first = this.#core.select(cell);
    this.play.after(LOOK_MS, () => {
      this.#isBusy = false;
      if (first) this.#judge(first, cell);
    });
  }

  #judge(...pair: PairCell<WordItem>[]): void {
    const cards = pair.map((cell) => this.cards.get(cell)!);
    if (pair[0]!.status === PairCellStatusType.BACK) {
      for (const card of cards) turnCard(this.play, card, SPIN_MS, BACK);
      return;
    }
    SoundManager.playEffect("xiaoshi_mp3");
    this.play.after(300, () => SoundManager.playEffect("goodjob_mp3"));
    this.#write("GOOD JOB");
    for (const card of cards) {
      Motion.stopAll(card);
      this.play.move(card).to({ zoom: 0 }, 500);
    }
    if (this.#core.isCleared) this.play.after(1000, () => this.endLevel());
  }

  #write(text: string): void {
    this.word.text = text;
    this.wordBottom.visible = true;
  }
}
