/*
 * Drops a wave of pictures, says the word of one, and checks what is over the basket when they
 * reach it. Each wave sets the timers for its word, its check and the next wave, so the game goes
 * on until `play` ends. The tiles fall on timings of their own, which have to agree with those
 * timers.
 */
import { Utils } from "#core/Utils";
import { drawAnd } from "#english/pieces/draw";
import { WordTile } from "#english/pieces/WordTile";
import type { Topic } from "#english/topics";
import { showDuring, swell } from "#games/shared/motions";
import { between, oneOf, shuffle } from "#platform/chance";
import { clamp } from "#platform/clamp";
import { Motion } from "#platform/Motion";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { FallSkin } from "#skins/english/falling";
import { PointsPage } from "./PointsPage";

const SIZE = 140;
const SLOTS = 4;
/** The basket's step. */
const MOVE_LENGTH = 50;
const MOVE_MS = 150;

const FIRST_TURN_MS = 1000;
/** From the start of a wave: to its word, to the basket. Then to the next wave. */
const WORD_MS = 1000;
/**
 * Both the length of a tile's fall to the basket and the delay of the check, so the two coincide.
 * A wave is named at 1000 ms, judged at 6000 and followed by the next at 8000.
 */
const CATCH_MS = 6000;
const PAUSE_MS = 2000;

const IN_THEIR_PLACE: Topic[] = ["sports", "food", "fruit"];

/** Pictures fall side by side; the child steps the basket under the one whose word was said. */
export class GameFallPage extends Skinned(FallSkin, PointsPage) {
  protected override readonly endTime = 1500;
  protected readonly goals = [100, 120];
  /** The word of the turn. */
  target = "";
  /** From left to right. */
  wave: WordTile[] = [];

  protected override get levelTime(): number {
    return 600;
  }

  protected override get background(): string {
    return IN_THEIR_PLACE.includes(this.topic) ? super.background : `${this.topic}FallBg_png`;
  }

  protected deal(): void {
    showDuring(this.play, this.moveObj, this.leftBtn, this.rightBtn);
    this.play.own(() => {
      this.wave = [];
      this.air.destroyChildren();
    });
    this.play.tap(this.leftBtn, () => this.#step(this.leftBtn, -MOVE_LENGTH));
    this.play.tap(this.rightBtn, () => this.#step(this.rightBtn, MOVE_LENGTH));
    this.play.after(FIRST_TURN_MS, () => this.#playWordSound());
  }

  #step(button: View, by: number): void {
    const { moveObj } = this;
    Utils.btnClickEff();
    swell(button, this.play, 1.1, 100);
    // Counts from where the basket is now, even in mid-step: a tap at 120 on the way from 100 to
    // 150 leads to 170.
    const x = clamp(moveObj.x + by, 0, this.air.width - moveObj.width);
    Motion.stopAll(moveObj);
    this.play.move(moveObj).to({ x }, MOVE_MS);
  }

  #playWordSound(): void {
    this.target = oneOf(this.levelWords);
    const words = drawAnd(this.target, this.levelWords, between(2, 4));
    // Fewer words than slots leave undefined entries, which are shuffled too, so three words leave
    // one gap at a random place.
    const slots = shuffle(Array.from({ length: SLOTS }, (_, i) => words[i]));
    this.wave = slots.flatMap((word, slot) => (word ? this.#drop(word, slot) : []));
    this.play.after(WORD_MS, () => this.nameWord(this.target));
    this.play.after(CATCH_MS, () => this.#judge());
    this.play.after(CATCH_MS + PAUSE_MS, () => this.#playWordSound());
  }

  #drop(word: string, slot: number): WordTile {
    const { air, moveObj } = this;
    const tile = air.addChild(new WordTile(word, SIZE));
    tile.position.set(((slot + 0.5) * air.width) / SLOTS, -200);
    this.play
      .move(tile)
      .to({ y: moveObj.y + 10 }, CATCH_MS)
      .to({ y: moveObj.y + moveObj.height + 200 }, PAUSE_MS)
      .call(() => tile.destroy({ children: true }));
    return tile;
  }

  #judge(): void {
    const { x, width } = this.moveObj;
    // A tile's x is its middle and the basket's its left edge. With the basket at 200, a tile at
    // 140 reaches 210 and is caught; one at 130 just touches and isn't.
    const caught = this.wave.filter((tile) => tile.x + SIZE / 2 > x && tile.x - SIZE / 2 < x + width);
    this.wave = [];
    for (const tile of caught) {
      const isRight = tile.word === this.target;
      this.marks.show(isRight, this.level);
      if (isRight) {
        this.addScore(tile);
        this.sayWord(tile.word);
      } else if (!this.addFailed(tile)) continue;
      // Only zoom and x change here; the fall still runs, and its end destroys the tile.
      this.play
        .move(tile)
        .to({ zoom: 1.2 }, 100)
        .to({ zoom: 0, x: x + width / 2 }, 300);
    }
  }
}
