import type { PointData } from "pixi.js";
import type { WordItem } from "#course/records";
import { ClockPage } from "#english/ClockPage";
import type { Cell } from "#games/shared/boards/cells";
import type { ItemCard } from "#games/shared/ItemCard";
import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import type { Touch } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { MatchPageSkin, matchCard, matchPitch } from "#skins/english/match";
import { itemOf } from "./itemOf";
import { MatchCore } from "./MatchCore";

type Place = Cell<WordItem>;

/** What the first boards ask for; those after them ask for as much as the last of these. */
const GOALS = [300, 400, 500];
const POINTS = 10;
/** A line of so many gives more time. */
const LONG_LINE = 3;
const MORE_SECONDS = 10;

const SWAP_MS = 200;
/** From a swap to its first line. */
const LOOK_MS = 500;
/** From one line to the next, and from the last one to what falls. */
const STEP_MS = 1000;
/** From a line to its word. */
const WORD_MS = 600;
const FALL_MS = 600;

const placeOf = ({ row, col }: Place): PointData => ({
  x: (col + 0.5) * matchPitch,
  y: (row + 0.5) * matchPitch,
});

/** Neighbours change places if that brings equal pictures into a line, which vanishes and says its word. */
export abstract class MatchPage extends Skinned(MatchPageSkin, ClockPage) {
  protected override readonly endTime = 2000;
  /** The words of each board. */
  protected boards: readonly string[][] = [];
  core!: MatchCore<WordItem>;
  readonly cards = new Map<Place, ItemCard>();
  /** Pictures vanish or fall: none takes a touch. */
  #isBusy = false;

  /** The boards in the order in which they come. */
  protected abstract draw(): string[][];

  protected override get levelTime(): number {
    return 90;
  }

  get totalLevel(): number {
    return this.boards.length;
  }

  protected override init(): void {
    this.boards = this.draw();
    super.init();
  }

  protected override deal(): void {
    this.#isBusy = false;
    this.showInLevel(this.L_Score);
    this.showInLevel(this.wordBottom);
    this.L_Score.init(GOALS[this.currentLevel] ?? GOALS.at(-1)!);
    this.wordBottom.visible = false;
    this.cardGroup.destroyChildren();
    this.cards.clear();
    this.core = new MatchCore(this.boards[this.currentLevel]!.map(itemOf));
    for (const cell of this.core.cells.flat()) this.#addCard(cell);
    this.play.every(1000, () => {
      if (this.#isWon) this.endLevel();
    });
  }

  protected override timeUp(): void {
    this.endLevel(this.#isWon);
  }

  get #isWon(): boolean {
    return this.L_Score.CurentScore >= this.L_Score.MaxScore;
  }

  #addCard(cell: Place): ItemCard {
    const card = matchCard();
    card.cell.setData(cell.data!);
    card.position.copyFrom(placeOf(cell));
    this.cards.set(cell, card);
    this.cardGroup.addChild(card);
    let isHeld = false;
    this.play.touch(card, {
      begin: () => {
        isHeld = !this.#isBusy;
        if (isHeld) card.zoom = 1.1;
      },
      move: (touch) => {
        if (isHeld && !this.#isBusy) isHeld = !this.#pull(card, touch);
      },
      end: () => {
        card.zoom = 1;
      },
    });
    this.play.tap(card, () => {
      if (!this.#isBusy) this.#sayWord(card.Data!);
    });
    return card;
  }

  #slide(cell: Place, ms: number): void {
    const card = this.cards.get(cell)!;
    Motion.stopAll(card);
    this.level.move(card).to(placeOf(cell), ms, ease.circInOut);
  }

  /** Swaps a card with the one that the finger pulls it to. False if that makes no line. */
  #pull(card: ItemCard, touch: Touch): boolean {
    const from = this.core.cells.flat().find((cell) => this.cards.get(cell) === card)!;
    const finger = this.cardGroup.toLocal(touch, stage.root);
    const { x, y } = placeOf(from);
    for (const to of this.core.neighbours(from)) {
      const way = (finger.x - x) * (to.col - from.col) + (finger.y - y) * (to.row - from.row);
      const lines = way > matchPitch / 2 ? this.core.change(to, from) : [];
      if (lines.length === 0) continue;
      this.#swap(from, to, lines);
      return true;
    }
    return false;
  }

  #swap(from: Place, to: Place, lines: Place[][]): void {
    this.#isBusy = true;
    const [card, other] = [this.cards.get(from)!, this.cards.get(to)!];
    card.zoom = 1;
    this.cards.set(from, other).set(to, card);
    for (const cell of [from, to]) this.#slide(cell, SWAP_MS);
    lines.forEach((line, i) => {
      this.play.after(LOOK_MS + i * STEP_MS, () => this.#vanish(line));
    });
    this.play.after(lines[0]!.includes(to) ? LOOK_MS + STEP_MS : STEP_MS, () => this.#fall());
  }

  #vanish(line: Place[]): void {
    const [first] = line as [Place];
    const item = first.data!;
    const at = this.cards.get(first)!.middleIn(stage.root);
    this.L_Score.add(POINTS * line.length, at);
    if (line.length >= LONG_LINE) this.#giveTime(at);
    this.sound("coin_mp3");
    for (const cell of line) {
      const card = this.cards.get(cell)!;
      this.cards.delete(cell);
      Motion.stopAll(card);
      this.level
        .move(card)
        .to({ zoom: 1.15 }, 100)
        .to({ zoom: 0 }, 200)
        .call(() => card.destroy({ children: true }));
    }
    this.core.clean([line]);
    this.play.after(WORD_MS, () => this.#sayWord(item));
  }

  /** More seconds fly to the clock. */
  #giveTime(from: PointData): void {
    const { addTime, timeGroup } = this;
    this.startClock(timeGroup.Time_Curent + MORE_SECONDS);
    Motion.stopAll(addTime);
    addTime.position.copyFrom(this.toLocal(from, stage.root));
    addTime.visible = true;
    const { x, y } = timeGroup.middleIn(this);
    const end = this.play.own(() => {
      addTime.visible = false;
    });
    this.play
      .move(addTime)
      .to({ x, y }, FALL_MS, ease.circInOut)
      .call(() => end.stop());
  }

  #sayWord({ id, sound }: WordItem): void {
    this.word.text = id;
    this.wordBottom.visible = true;
    this.say(sound);
  }

  #fall(): void {
    const moved = this.core.fall().map(({ from, to }) => {
      this.cards.set(to, this.cards.get(from)!);
      this.cards.delete(from);
      this.#slide(to, FALL_MS);
      return to;
    });
    if (moved.length > 0) this.#clearFallen(moved);
    else this.#refill();
  }

  /** Clears the lines that fallen pictures have come into, one after the other; then what is above them falls. */
  #clearFallen(moved: Place[]): void {
    let line: Place[] | undefined;
    while (!line && moved.length > 0) [line] = this.core.check([moved.shift()!]);
    this.play.after(STEP_MS, () => {
      if (line) this.#vanish(line);
      if (moved.length > 0) this.#clearFallen(moved);
      else this.#fall();
    });
  }

  #refill(): void {
    for (const cell of this.core.refill()) {
      this.#addCard(cell).y -= 5 * matchPitch;
      this.#slide(cell, STEP_MS);
    }
    this.play.after(STEP_MS, () => {
      this.sound("fall_mp3");
      this.#isBusy = false;
    });
  }
}
