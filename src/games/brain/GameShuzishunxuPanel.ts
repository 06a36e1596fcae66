/*
 * Shows the numbers from 1 up to the level in random places, hides them, and has them tapped in
 * rising order. build() lays out the cells and starts the time to look; startDati() hides the
 * labels and opens the cells for taps. currentNumber is the number due next, and #check() moves it
 * on or fails the level.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { someOf } from "#platform/chance";
import { Skinned } from "#platform/view/Component";
import { GameShuzishunxuSkin } from "#skins/games/brain";
import { BrainGame, groundOf } from "./BrainGame";
import { GameShuzishunxuCell } from "./GameShuzishunxuCell";

const COLUMNS = 8;
const ROWS = 4;

/** Numbers that hide, to be found again in their order. */
export class GameShuzishunxuPanel extends Skinned(GameShuzishunxuSkin, BrainGame) {
  static get Ins(): GameShuzishunxuPanel {
    return single(GameShuzishunxuPanel);
  }

  protected override readonly rules = {
    store: "shuzishunxu",
    levels: COLUMNS * ROWS,
    praiseMs: 300,
    nextMs: 1500,
  };
  cells: GameShuzishunxuCell[] = [];
  currentNumber = 1;

  /** The host hears only of a child who leaves. */
  protected override tellClosed(): void {}

  protected override begin(): void {
    super.begin();
    this.next();
  }

  protected override build(level: number): void {
    this.currentNumber = 1;
    this.Img_bg.source = groundOf(level);
    this.levelGroup.visible = false;
    this.startGroup.visible = true;
    // Level 1 gets 60 seconds, level 10 gets 85 and level 32 gets 140.
    this.startClock(Math.min(60 + 5 * Math.floor(level / 2), 180), () => this.startDati());
    this.numberGroup.destroyChildren();
    const places = someOf([...Array(COLUMNS * ROWS).keys()], level);
    this.cells = places.map((place, i) => {
      const cell = new GameShuzishunxuCell(i + 1);
      cell.zoom = 0.82;
      // Place 10 is column 2, row 1, so the cell stands at 280, 130.
      cell.position.set((place % COLUMNS) * 140, Math.floor(place / COLUMNS) * 130);
      return this.numberGroup.addChild(cell);
    });
  }

  protected override startDati(): void {
    super.startDati();
    Utils.btnClickEff();
    this.showLevel(this.level);
    for (const cell of this.cells) {
      cell.numberLabel.visible = false;
      const touch = this.round.tap(cell, () => {
        // A found cell must not answer again: with 1 found and 2 due, another tap on 1 would count
        // as a mistake.
        touch.stop();
        this.#check(cell);
      });
    }
  }

  #check(cell: GameShuzishunxuCell): void {
    Utils.btnClickEff();
    cell.numberLabel.visible = true;
    if (cell.number !== this.currentNumber) {
      for (const { numberLabel } of this.cells) numberLabel.visible = true;
      this.flash(false);
      this.fail(1500);
      return;
    }
    this.currentNumber++;
    // In level 3 the third right tap makes currentNumber 4, which is past the last number.
    if (this.currentNumber > this.level) this.pass();
  }
}
