/*
 * A board where pulling a picture towards a neighbour swaps the two, provided that makes a line.
 * The core holds the words by cell and `cards` holds the tile drawn for each cell, so a change to
 * one has to be matched in the other. A swap sets off a chain of timers: lines vanish, pictures
 * fall, the fallen ones are tested for new lines, and once nothing falls the gaps are refilled.
 * `isBusy` stays set from the swap to the end of the refill, which keeps touches out of that
 * chain.
 */
import type { PointData } from "pixi.js";
import { WordTile } from "#english/pieces/WordTile";
import type { Topic } from "#english/topics";
import type { Levels } from "#english/words";
import type { Cell, Named } from "#games/shared/boards/cells";
import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import type { Touch } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { CleanSkin, matchPitch } from "#skins/english/match";
import { matchWords } from "./actionWords";
import { MatchCore } from "./MatchCore";
import { PointsPage } from "./PointsPage";

type Place = Cell<Named>;

/**
 * The word is noted when the line is found, so that it can still be said after the cells are
 * cleaned.
 */
interface Line {
  word: string;
  places: Place[];
}

const ON_PLAIN_GROUND: Topic[] = ["home", "fruit", "professions", "colors", "food", "park"];

/** A line of so many gives more time. */
const LONG_LINE = 3;
const MORE_SECONDS = 10;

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
export class GameCleanPage extends Skinned(CleanSkin, PointsPage) {
  protected override readonly endTime = 2000;
  protected override readonly startsOver = false;
  protected readonly goals = [300, 400, 500];
  core!: MatchCore<Named>;
  readonly cards = new Map<Place, WordTile>();
  /** Pictures vanish or fall: none takes a touch. */
  isBusy = false;

  protected override get objImages(): Levels {
    return matchWords[this.topic];
  }

  protected override get background(): string {
    return ON_PLAIN_GROUND.includes(this.topic) ? `${this.topic}SimpleBack_jpg` : `${this.topic}CleanBg_png`;
  }

  /**
   * Long lines add to this as the level runs: nine of them would double it.
   */
  protected override get levelTime(): number {
    return 90;
  }

  protected deal(): void {
    // The timer that clears this belongs to `play` and ends with it, so a level cut short in
    // mid-fall would leave the board locked.
    this.isBusy = false;
    this.cardGroup.destroyChildren();
    this.cards.clear();
    this.core = new MatchCore(this.levelWords.map((id) => ({ id })));
    for (const cell of this.core.cells.flat()) this.#addCard(cell);
  }

  #addCard(cell: Place): WordTile {
    const card = new WordTile(cell.data!.id, matchPitch - 10);
    card.position.copyFrom(placeOf(cell));
    this.cards.set(cell, card);
    this.cardGroup.addChild(card);
    // Set by a press on an idle board and dropped by the first swap, so one press swaps at most
    // once.
    let isHeld = false;
    this.play.touch(card, {
      begin: () => {
        isHeld = !this.isBusy;
        if (isHeld) card.zoom = 1.1;
      },
      move: (touch) => {
        if (isHeld && !this.isBusy) isHeld = !this.#pull(card, touch);
      },
      end: () => {
        card.zoom = 1;
      },
    });
    this.play.tap(card, () => {
      if (!this.isBusy) this.nameWord(card.word);
    });
    return card;
  }

  #slide(cell: Place, ms: number): void {
    const card = this.cards.get(cell)!;
    Motion.stopAll(card);
    this.level.move(card).to(placeOf(cell), ms, ease.circInOut);
  }

  /** Swaps a card with the one that the finger pulls it to. False if that makes no line. */
  #pull(card: WordTile, touch: Touch): boolean {
    const from = this.core.cells.flat().find((cell) => this.cards.get(cell) === card)!;
    const finger = this.cardGroup.toLocal(touch, stage.root);
    const { x, y } = placeOf(from);
    for (const to of this.core.neighbours(from)) {
      // How far the finger has gone from the cell's middle towards this neighbour: 60 to the left
      // gives -60 * -1 = 60 for the left one and -60 for the right one. Past half a cell, the swap
      // is tried.
      const way = (finger.x - x) * (to.col - from.col) + (finger.y - y) * (to.row - from.row);
      const lines = way > matchPitch / 2 ? this.core.change(to, from) : [];
      if (lines.length === 0) continue;
      this.#swap(from, to, lines);
      return true;
    }
    return false;
  }

  #swap(from: Place, to: Place, lines: Place[][]): void {
    this.isBusy = true;
    const [card, other] = [this.cards.get(from)!, this.cards.get(to)!];
    card.zoom = 1;
    this.cards.set(from, other).set(to, card);
    for (const cell of [from, to]) this.cards.get(cell)!.position.copyFrom(placeOf(cell));
    lines.forEach((places, i) => {
      const word = places[0]!.data!.id;
      this.play.after(LOOK_MS + i * STEP_MS, () => this.#vanish({ word, places }));
    });
    // With a single line, the fall comes at 1500 ms if the line holds `to`, otherwise at 1000 ms.
    this.play.after(lines[0]!.includes(to) ? LOOK_MS + STEP_MS : STEP_MS, () => this.#fall());
  }

  #vanish({ word, places }: Line): void {
    // A cell shared with an earlier line has no card left and is skipped here, but it still counts
    // in `places.length` for the score.
    const cards = places.flatMap((cell) => this.cards.get(cell) ?? []);
    this.addScore(cards[0]!, places.length);
    if (places.length >= LONG_LINE) this.#giveTime(cards[0]!.middleIn(this));
    // The tiles leave the map before they shrink, so pictures that fall can take over their cells
    // meanwhile.
    for (const cell of places) this.cards.delete(cell);
    for (const card of cards) {
      Motion.stopAll(card);
      this.level
        .move(card)
        .to({ zoom: 1.15 }, 100)
        .to({ zoom: 0 }, 200)
        .call(() => card.destroy({ children: true }));
    }
    this.core.clean([places]);
    this.play.after(WORD_MS, () => this.nameWord(word));
  }

  /** More seconds fly to the clock. */
  #giveTime(from: PointData): void {
    const { addTime, timeGroup } = this;
    timeGroup.add(MORE_SECONDS);
    Motion.stopAll(addTime);
    addTime.position.copyFrom(from);
    addTime.visible = true;
    const { x, y } = timeGroup.middleIn(this);
    // Owned by `play`, so the flying seconds are also hidden if play ends before they land.
    const end = this.play.own(() => {
      addTime.visible = false;
    });
    this.play
      .move(addTime)
      .to({ x, y }, FALL_MS, ease.circInOut)
      .call(() => end.stop());
  }

  #fall(): void {
    const moved = this.core.fall().map(({ from, to }) => {
      // A move out of a cell has to come before the move into it. Otherwise this would overwrite a
      // card that has yet to leave, and the delete would then drop the newcomer.
      this.cards.set(to, this.cards.get(from)!);
      this.cards.delete(from);
      this.#slide(to, FALL_MS);
      // A copy, so the picture's id outlasts the cleaning of its cell and can be tested for a
      // further line.
      return { ...to.data!, to };
    });
    if (moved.length > 0) this.#clearFallen(moved);
    else this.#refill();
  }

  /**
   * Clears the lines that fallen pictures have come into, one after the other; then what is above them falls. A
   * picture that has gone with one line still makes another.
   */
  #clearFallen(moved: (Named & { to: Place })[]): void {
    const lines = moved.map((one) => ({ word: one.id, places: this.core.lineAt(one.to, one) }));
    const first = lines.findIndex(({ places }) => places.length > 1);
    // If the second and fourth of five make lines, the second's goes first, then the last three
    // are tested afresh, then the fifth alone: three steps before the next fall.
    const untested = first < 0 ? [] : moved.slice(first + 1);
    this.play.after(STEP_MS, () => {
      if (first >= 0) this.#vanish(lines[first]!);
      if (untested.length > 0) this.#clearFallen(untested);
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
      this.isBusy = false;
    });
  }
}
