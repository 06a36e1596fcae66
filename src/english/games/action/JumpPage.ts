import type { LScore } from "#core/widgets/LScore";
import { HeartsPage } from "#english/HeartsPage";
import type { Levels } from "#english/words";
import { JumpCore } from "#games/shared/JumpCore";
import { ease } from "#platform/ease";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { jumpWords } from "./actionWords";
import { eJumpCell } from "./eJumpCell";

export type Steps = 1 | 2;

const STEP = 200;
/** So many places lie behind the lion and before it: beyond both edges of the longest phone, also in a hop. */
const BEHIND = 3;
const AHEAD = 10;
const POINTS = 10;
const HOP_HEIGHT = { 1: 150, 2: 200 };
const FALL_MS = 500;
/** From the last picture to the level's end. */
const LAST_MS = 500;

/** The lion hops from platform to platform, one step or two, and collects the words that stand there. */
export abstract class JumpPage extends HeartsPage {
  /** Its feet are at 0, 0 when it stands; the track moves below it. */
  abstract readonly jumper: View;
  abstract readonly track: View;
  abstract readonly L_Score: LScore;

  protected readonly hopSound: string = "touch_mp3";
  protected readonly scoreSound: string = "coin_mp3";
  protected readonly hopTime: Record<Steps, number> = { 1: 400, 2: 500 };

  /** The places from the lion's on. */
  cells: eJumpCell[] = [];
  /** Only a standing lion hops. */
  isStanding = false;
  #core!: JumpCore<string>;

  /** Lets the child's touches `hop`, while `play` lasts. */
  protected abstract addControls(): void;

  protected override get objImages(): Levels {
    return jumpWords[this.topic];
  }

  protected get levelScore(): number {
    return 200 + 100 * this.currentLevel;
  }

  protected get jumpBottom(): string {
    return "jumpBottom_png";
  }

  protected deal(): void {
    this.showInLevel(this.L_Score);
    this.L_Score.init(this.levelScore);
    Object.assign(this.jumper, { y: 0, angle: 0, zoom: 1, alpha: 1 });
    this.#core = new JumpCore(this.levelWords);
    this.track.destroyChildren().x = 0;
    this.cells = [this.track.addChild(new eJumpCell({ isFirm: true }, this.jumpBottom))];
    this.#layTrack();
    this.isStanding = true;
    this.addControls();
  }

  protected hop(steps: Steps): void {
    if (!this.isStanding) return;
    this.isStanding = false;
    const ms = this.hopTime[steps];
    this.onHop();
    this.play
      .move(this.jumper)
      .to({ y: -HOP_HEIGHT[steps] }, ms / 2, ease.sineOut)
      .to({ y: 0 }, ms / 2, ease.sineIn);
    this.#scroll(steps, ms);
    this.play.after(ms, () => this.#jumpRes());
  }

  protected onHop(): void {
    this.sound(this.hopSound);
  }

  #layTrack(): void {
    while (this.cells.length < AHEAD) {
      const cell = this.track.addChild(new eJumpCell(this.#core.next(), this.jumpBottom));
      cell.x = this.cells.at(-1)!.x + STEP;
      if (cell.objString) this.expectWord(cell.objString);
      this.cells.push(cell);
    }
    while (this.track.children.length > BEHIND + AHEAD + 2)
      this.track.children[0]!.destroy({ children: true });
  }

  #scroll(steps: number, ms: number): void {
    this.cells.splice(0, steps);
    this.#layTrack();
    this.play.move(this.track).to({ x: -this.cells[0]!.x }, ms);
  }

  #jumpRes(): void {
    const here = this.cells[0]!;
    this.isStanding = here.isFirm;
    if (!here.isFirm) this.#fall();
    else if (here.objString) this.#addScore(here, here.objString);
  }

  #addScore(cell: eJumpCell, word: string): void {
    const { L_Score } = this;
    this.sound(this.scoreSound);
    L_Score.add(POINTS, this.jumper.middleIn(stage.root));
    cell.lift(this.level);
    this.nameWord(word);
    if (L_Score.CurentScore >= L_Score.MaxScore) this.endLevel(true, LAST_MS);
  }

  /** Into the gap, and back on the platform that it missed. */
  #fall(): void {
    this.level.move(this.jumper).to({ y: 800, angle: 180 }, FALL_MS);
    this.addFailed();
    this.play.after(FALL_MS, () => {
      this.#scroll(1, FALL_MS);
      this.cells[0]!.clear();
      Object.assign(this.jumper, { y: 0, angle: 0, zoom: 0, alpha: 0 });
      this.play
        .move(this.jumper)
        .to({ zoom: 1.1, alpha: 1 }, 300)
        .to({ zoom: 1 }, 300)
        .call(() => {
          this.isStanding = true;
        });
    });
  }
}
