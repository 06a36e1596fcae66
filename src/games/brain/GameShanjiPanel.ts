/*
 * Adds one picture to the board in each level and asks for the new one within five seconds.
 * begin() clears the board and shuffles the places, build() puts the next picture in its place and
 * hears taps on old and new ones, and #check() ends the level. Between levels the board is hidden.
 * Touches are remembered across that break, so that tapping on at an old place is not taken for a
 * choice.
 */
import type { PointData } from "pixi.js";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { oneOf } from "#platform/chance";
import { clock } from "#platform/clock";
import { ease } from "#platform/ease";
import { NEAR, SEEN_MS } from "#platform/SecondTap";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { GameShanjiSkin } from "#skins/games/brain";
import { BrainGame } from "./BrainGame";
import { GameShanjiCell } from "./GameShanjiCell";
import { anyTopic } from "./topics";

const COLUMNS = 13;
const ROWS = 6;
const SECONDS = 5;
/** So long nobody can have seen what is new. */
const UNSEEN_MS = 500;

/** More and more pictures: which one is new? */
export class GameShanjiPanel extends Skinned(GameShanjiSkin, BrainGame) {
  static get Ins(): GameShanjiPanel {
    return single(GameShanjiPanel);
  }

  /**
   * There are 13 * 6 = 78 levels, as many as there are places, so level - 1 is a valid index into
   * the shuffled places.
   */
  protected override readonly rules = {
    store: "shanji",
    levels: COLUMNS * ROWS,
    announces: true,
    nextMs: 600,
  };
  cells: GameShanjiCell[] = [];
  #places: number[] = [];
  #words: string[] = [];
  /** Where fingers have come down since the last picture came, and how long they may go on there by mistake. */
  #touched: (PointData & { ms: number })[] = [];

  protected override addEvents(): void {
    super.addEvents();
    // Touches are heard on the whole panel, also while the board is hidden; those made then get
    // the longer SEEN_MS, those on the visible board UNSEEN_MS.
    this.scope.touch(this, {
      begin: ({ x, y }) =>
        void this.#touched.push({ x, y, ms: this.shangGroup.visible ? UNSEEN_MS : SEEN_MS }),
    });
  }

  protected override begin(): void {
    super.begin();
    this.numberGroup.destroyChildren();
    this.cells = [];
    this.#places = Utils.shuffle([...Array(COLUMNS * ROWS).keys()]);
    this.#words = anyTopic();
    this.awaitPictures(this.#words);
  }

  protected override startDati(): void {
    super.startDati();
    Utils.btnClickEff();
    this.announce();
  }

  protected override build(level: number): void {
    const { SIZE } = GameShanjiCell;
    const place = this.#places[level - 1]!;
    const newest = new GameShanjiCell(level, oneOf(this.#words));
    // The half step puts the middle of the cell in the middle of its square: place 15 is column 2,
    // row 1, so x is 250 and y is 150.
    newest.position.set(((place % COLUMNS) + 0.5) * SIZE, (Math.floor(place / COLUMNS) + 0.5) * SIZE);
    this.cells.push(this.numberGroup.addChild(newest));
    this.shangGroup.visible = true;
    this.startClock(SECONDS, () => this.lose());
    this.#ignoreOldPlaces(newest);
    for (const cell of this.cells) this.round.tap(cell, () => this.#check(cell, newest));
  }

  /** The board comes back under the finger: who goes on tapping there hasn't chosen an old picture. */
  #ignoreOldPlaces(newest: GameShanjiCell): void {
    // Taking the places out empties the list, so touches from now on are gathered for the next
    // picture.
    const places = this.#touched.splice(0);
    const start = clock.now;
    this.round.touch(this.numberGroup, {
      begin: ({ x, y, finger }) => {
        // A tap on the new picture counts even if it lies close to an old place.
        if (newest.holds({ x, y }, stage.root)) return;
        for (const place of places) {
          if (clock.now > start + place.ms || Math.hypot(x - place.x, y - place.y) > NEAR) continue;
          // Who is still tapping here gets the SEEN_MS limit from now on, measured from the same
          // start.
          place.ms = SEEN_MS;
          this.round.keepFromTapping(finger);
        }
      },
    });
  }

  #check(cell: GameShanjiCell, newest: GameShanjiCell): void {
    Utils.btnClickEff();
    // The clock stops first, or its lose() could still come while the answer is being shown.
    this.stopClock();
    if (cell === newest) {
      this.shangGroup.visible = false;
      this.pass();
      return;
    }
    this.flash(false);
    // The new picture swells and shrinks in 600 ms, which fits into the 1000 ms before the level
    // fails.
    this.play.move(newest).to({ zoom: 1.5 }, 300, ease.sineOut).to({ zoom: 1 }, 300, ease.sineOut);
    this.fail(1000);
  }
}
