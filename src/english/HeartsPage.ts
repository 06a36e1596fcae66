import type { LBlood } from "#core/widgets/LBlood";
import { ClassPage } from "./ClassPage";
import type { Marks } from "./pieces/Marks";

const HEARTS = 3;

/** A game in which each miss costs a heart, and the hearts that are left are the stars. */
export abstract class HeartsPage extends ClassPage {
  abstract readonly hearts: LBlood;
  abstract readonly marks: Marks;

  protected get stars(): number {
    return this.hearts.CurentBlood;
  }

  protected override prepare(): void {
    super.prepare();
    this.hearts.init(HEARTS, () => this.endLevel(false));
  }

  /** A miss; the third loses the level. */
  protected addFailed(): void {
    if (this.play.ended) return;
    this.sound("fail_mp3");
    this.hearts.sub();
  }
}
