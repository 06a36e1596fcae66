/*
 * Sends up a new wave of pictures and bombs at a fixed pace, until the score reaches the level's
 * goal or play ends otherwise. Each wave gives every hole a picture or a bomb together with a hit
 * handler. Hits on pictures add points, while bombs and a missed first word take some away. The
 * score group watches the goal and calls back to end the level, so no wave checks for it.
 */
import { ClockPage } from "#english/ClockPage";
import { burst } from "#games/shared/burst";
import { swell } from "#games/shared/motions";
import { between, shuffle, someOf } from "#platform/chance";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { digField, SmashSkin } from "#skins/english/whack";
import { BOMB, type SmashCell } from "./WhackCell";

const FIRST_WAVE_MS = 1000;
const WAVE_MS = 2500;
const MARK_MS = 500;
const POINTS = 10;
/** The last points fly to the score before the level ends. */
const FLIGHT_MS = 1000;
/** These don't come out of holes. */
const LEFT_OUT = ["bird", "swan"];

/**
 * One entry a level, by index. At 10 points a hit, the last goal takes 20 hits without a loss.
 */
const goals = [
  { levelTime: 99, levelScore: 100 },
  { levelTime: 99, levelScore: 150 },
  { levelTime: 90, levelScore: 200 },
];

/** One or two pictures come up among bombs; the child hits the pictures, until it has enough points. */
export class GameWhackSmashPage extends Skinned(SmashSkin, ClockPage) {
  holeArray: SmashCell[] = [];

  protected override get levelWords(): string[] {
    return super.levelWords.filter((word) => !LEFT_OUT.includes(word));
  }

  protected override get levelTime(): number {
    return goals[this.currentLevel]!.levelTime;
  }

  protected override get background(): string {
    return `${this.topic}SimpleBack_jpg`;
  }

  protected deal(): void {
    this.holeArray = digField(this.holes);
    // `makeStars` hides the holes at the end of a level, so each deal has to show them again.
    this.holes.visible = true;
    this.showInLevel(this.scoreGroup);
    this.scoreGroup.init(goals[this.currentLevel]!.levelScore, () => this.endLevel(true, FLIGHT_MS));
    this.play.after(FIRST_WAVE_MS, () => this.#wave());
  }

  protected override makeStars(win: boolean): void {
    this.holes.visible = false;
    this.plate.text = "";
    super.makeStars(win);
  }

  #wave(): void {
    const round = this.newRound();
    const words = this.levelWords;
    const drawn = someOf(words, between(1, 3));
    this.sound("touch_mp3");
    // The holes are visited in random order and the first ones get the pictures. With two words
    // drawn, two holes show them and the rest get bombs.
    shuffle([...this.holeArray]).forEach((cell, i) => {
      const name = drawn[i] ?? BOMB;
      // A scope for each hole lets a hit cancel the timer below, so that a picture already hit
      // isn't also counted as missed.
      const up = round.child();
      cell.init(name, this.level, up, () => {
        up.end();
        this.#whackObj(cell);
      });
      // Only the level's first word must not get away.
      if (name === words[0]) up.after(cell.waveMs, () => this.#addFailed(cell));
    });
    // Each wave plans the next within `play`, so the chain stops when play ends.
    this.play.after(WAVE_MS, () => this.#wave());
  }

  #whackObj(cell: SmashCell): void {
    const { objString, img } = cell;
    this.sound("touch_mp3");
    if (objString === BOMB) {
      burst("za", img, this, this.level);
      this.#addFailed(cell);
      return;
    }
    this.splashEffectFun(img);
    swell(img, this.level, 1.1);
    this.#mark(cell, true);
    this.nameWord(objString);
    this.sound("coin_mp3");
    this.scoreGroup.add(POINTS, img.middleIn(stage.root));
  }

  #addFailed(cell: SmashCell): void {
    this.#mark(cell, false);
    this.sound("fail_mp3");
    // With fewer than 10 points nothing is taken, which keeps the score from falling below 0.
    if (this.scoreGroup.CurentScore >= POINTS) this.scoreGroup.add(-POINTS, cell.img.middleIn(stage.root));
  }

  /** At the hole's edge, where it hides no picture. */
  #mark({ x, y }: SmashCell, isRight: boolean): void {
    this.marks.position.set(x + 110, y - 20);
    this.marks.show(isRight, this.level, MARK_MS);
  }
}
