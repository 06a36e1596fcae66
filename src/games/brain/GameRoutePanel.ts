/*
 * Lets the player draw a route with a finger between two ends, past bombs that were shown for a
 * moment and then hidden. The board comes from drawBoard, Route keeps the order of the cells and
 * the arrows, and this panel turns touches into cell numbers and redraws after every step.
 * Stepping on a bomb fails the level; lifting the finger with a complete route passes it.
 */
import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { oneOf } from "#platform/chance";
import type { Touch } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { GameRouteSkin } from "#skins/games/brain";
import { burst } from "../shared/burst";
import { BrainGame } from "./BrainGame";
import { GameRouteCell } from "./GameRouteCell";
import { pictureOf } from "./pictureOf";
import { Route } from "./Route";
import { drawBoard, SIDE } from "./routes";
import { topics } from "./topics";

const { animal, farm, ocean, traffic, family, professions } = topics;
/** The square of a cell, with its card in the middle, and how far in the picture begins. */
const STEP = 160;
const GAP = 20;
const STEP_PICTURE = "jumpBottom1_png";
const BOMBS_MS = 1500;
const ENDS_MS = 3000;

/** A way from one picture to the other, past the bombs that have hidden. */
export class GameRoutePanel extends Skinned(GameRouteSkin, BrainGame) {
  static get Ins(): GameRoutePanel {
    return single(GameRoutePanel);
  }

  protected override readonly rules = {
    store: "route",
    levels: 100,
    announces: true,
    praiseMs: 0,
    nextMs: 600,
  };
  route = new Route({ ends: [0, 0], bombs: [] });
  cells: GameRouteCell[] = [];

  protected override startDati(): void {
    super.startDati();
    Utils.btnClickEff();
    this.announce();
  }

  protected override build(): void {
    const board = drawBoard();
    this.route = new Route(board);
    // One topic is drawn first and then one picture in it; both ends show that same picture.
    const end = pictureOf(oneOf(oneOf([animal, farm, ocean, traffic, family, professions])));
    this.routeGroup.destroyChildren();
    // The index in this list, the number of the cell and the numbers in the board are the same, so
    // they can be used for one another. Column 2 starts at 2 * 160 + 20 = 340.
    this.cells = Array.from({ length: SIDE * SIDE }, (_, i) => {
      const isEnd = board.ends.includes(i);
      const cell = new GameRouteCell(i, isEnd ? end : board.bombs.includes(i) ? "boom_png" : STEP_PICTURE);
      cell.position.set((i % SIDE) * STEP + GAP, Math.floor(i / SIDE) * STEP + GAP);
      return this.routeGroup.addChild(cell);
    });
    this.shangGroup.visible = true;
    this.#show(board.bombs);
    this.round.after(BOMBS_MS, () => this.#show(board.bombs, false));
    // The bombs are gone by 1500 ms and the ends come at 3000 ms, so for a while the board shows
    // nothing.
    this.round.after(ENDS_MS, () => this.#show(board.ends));
    this.#listen();
  }

  #show(cells: readonly number[], visible = true): void {
    for (const cell of cells) this.cells[cell]!.img.visible = visible;
  }

  #listen(): void {
    let finger: number | undefined;
    this.round.touch(this.routeGroup, {
      begin: (touch) => {
        const cell = this.#cellAt(touch);
        // The finger is checked first because Route.begin() changes its last cell even when it
        // returns false; a second finger would otherwise disturb the stroke being drawn.
        if (finger === undefined && cell && this.route.begin(cell.number)) finger = touch.finger;
      },
      move: (touch) => {
        const cell = this.#cellAt(touch);
        if (touch.finger === finger && cell) this.#moveTo(cell);
      },
      end: (touch) => {
        if (touch.finger !== finger) return;
        // Letting go frees the route for another stroke, which may go on from any of its cells.
        finger = undefined;
        if (this.route.isComplete) this.pass();
      },
    });
  }

  #moveTo(cell: GameRouteCell): void {
    const { board, cells, ways } = this.route;
    // This comes before extend(), so a bomb does not become part of the route.
    if (board.bombs.includes(cell.number)) {
      SoundManager.playEffect("bomb_mp3");
      burst("za", cell, this, this.scope);
      this.#show(board.bombs);
      this.fail(2000);
      return;
    }
    this.route.extend(cell.number);
    // One step back can drop several cells, so the whole board is redrawn: after 0, 1, 2, 3 a
    // return to 1 removes 2 and 3 and the arrow on 1. Ends and bombs keep their own visibility.
    for (const one of this.cells) {
      one.showArrow(ways.get(one.number));
      if (one.img.source === STEP_PICTURE) one.img.visible = cells.includes(one.number);
    }
  }

  #cellAt(touch: Touch): GameRouteCell | undefined {
    const { x, y } = this.routeGroup.toLocal(touch, stage.root);
    const [column, row] = [x, y].map((at) => Math.floor(at / STEP)) as [number, number];
    // Without this check a column equal to SIDE would give the first cell of the next row. The
    // gaps count as part of a cell: x = 330 is column 2, and x = -5 is column -1 and off the
    // board.
    const isOnBoard = [column, row].every((at) => at >= 0 && at < SIDE);
    return isOnBoard ? this.cells[row * SIDE + column] : undefined;
  }
}
