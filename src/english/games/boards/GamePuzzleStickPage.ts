/*
 * Plays one jigsaw a level, its picture chosen by a word of the topic. `deal` fills the frames and
 * lays the shuffled pieces in the tray, each with its own drag. A pick-up frees the piece's frame,
 * and a drop puts it into the free frame that it overlaps most or sends it back to the tray. The
 * pieces' `inPos` is the record of which frames are taken, with -1 for none. The level is done
 * once every piece's `status` is truthy after a drop into a frame.
 */
import { StickImgCell } from "#core/tiles/StickImgCell";
import { Utils } from "#core/Utils";
import { ClockPage } from "#english/ClockPage";
import { captions } from "#english/captions";
import type { Topic } from "#english/topics";
import { drag } from "#games/shared/drag";
import { shuffle } from "#platform/chance";
import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { fillPicture, PuzzleStickSkin } from "#skins/english/puzzles";
import { overlap } from "./overlap";
import { piecesOf } from "./puzzles";

const TRAY_ZOOM = 1.5;

const englishWords: Partial<Record<Topic, string[]>> = {
  animal: ["elephant", "bear", "gorilla", "crocodile", "peacock"],
  ocean: ["starfish", "shark", "whale", "octopus", "dolphin"],
  farm: ["pig", "sheep", "mouse", "bull", "swan", "bird"],
  traffic: ["ship", "airplane", "car", "motorcycle"],
  home: ["window", "TV", "sofa", "chair", "table"],
  park: ["Ferris wheel", "merry-go-round", "pirate ship", "roller coaster", "seesaw", "swing"],
};

/** The child carries six pieces from a tray into their frames. A free frame takes any piece. */
export class GamePuzzleStickPage extends Skinned(PuzzleStickSkin, ClockPage) {
  protected override readonly endTime = 3000;
  stickCellArray: StickImgCell[] = [];

  override get totalLevel(): number {
    // The table holds only some topics, so the page must be opened with one of those.
    return englishWords[this.topic]!.length;
  }

  get frames(): View[] {
    return this.model.children as View[];
  }

  get #word(): string {
    return englishWords[this.topic]![this.currentLevel]!;
  }

  /** At which a piece fills a frame. */
  get #fullZoom(): number {
    // The first frame stands for all, so the picture must be filled before this is read. If `SIZE`
    // were 100, a frame 180 wide would give 1.8.
    return this.frames[0]!.boxIn(this.pieces).width / StickImgCell.SIZE;
  }

  protected deal(): void {
    const names = piecesOf(this.#word);
    fillPicture(this.model, names);
    // The index is taken before the shuffle, so that a piece keeps the number of its name and not
    // that of its tray place.
    this.stickCellArray = shuffle(names.map((name, i) => new StickImgCell(name, i)));
    this.pieces.destroyChildren();
    this.stickCellArray.forEach((piece, i) => {
      const { x, y } = this.places[i]!;
      Object.assign(this.pieces.addChild(piece), { x, y, originX: x, originY: y, zoom: TRAY_ZOOM });
      let left = -1;
      drag(piece, this.level, {
        taken: () => {
          // This must be read before `#startMove` sets `inPos` to -1, or the drop could not rule
          // out the old frame.
          left = piece.inPos;
          this.#startMove(piece);
        },
        dropped: () => this.#stopMove(piece, left),
      });
    });
  }

  #startMove(piece: StickImgCell): void {
    Motion.stopAll(piece);
    Object.assign(this.pieces.addChild(piece), { inPos: -1, zoom: this.#fullZoom });
  }

  #stopMove(piece: StickImgCell, left: number): void {
    Utils.btnClickEff();
    // While it is carried the piece has -1 here, so it doesn't block a frame itself.
    piece.inPos = this.#frameUnder(piece, left);
    const move = this.level.move<View>(piece);
    // An index of -1 finds nothing, which sends the piece back to the tray.
    const frame = this.frames[piece.inPos];
    if (!frame) {
      move.to({ x: piece.originX, y: piece.originY, zoom: TRAY_ZOOM }, 400, ease.circInOut);
      return;
    }
    const { x, y } = frame.middleIn(this.pieces);
    move.to({ x, y }, 200, ease.circInOut);
    // A piece dropped after the end of play still glides into place, but can no longer finish the
    // level.
    if (this.play.ended || !this.stickCellArray.every(({ status }) => status)) return;
    // Another touch would break the picture while it is being named.
    for (const one of this.stickCellArray) one.eventMode = "none";
    this.showWord(this.#word, captions[this.#word]!);
    this.done();
  }

  /** The free frame that a piece covers most of, or -1. The one that it has left doesn't take it back. */
  #frameUnder(piece: StickImgCell, left: number): number {
    const taken = [left, ...this.stickCellArray.map(({ inPos }) => inPos)];
    const covered = this.frames.map((frame, i) => (taken.includes(i) ? 0 : overlap(piece, frame)));
    // Taken frames count as 0, so overlaps of 0, 0.3 and 0.5 choose index 2. If all are 0 there is
    // no frame, and among equals the first wins.
    const most = Math.max(...covered);
    return most > 0 ? covered.indexOf(most) : -1;
  }
}
