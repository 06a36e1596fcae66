import { ClockPage } from "#english/ClockPage";
import type { StrokeCard } from "#games/shared/tracing/StrokeCard";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";

/** From the beginning, and again from the end, until the sign is named. */
const NAMED_MS = 500;

/** The child traces one sign against the clock. The next sign has a page of its own, and a lost one no second try. */
export abstract class TracePage extends ClockPage {
  abstract readonly card: StrokeCard;

  protected override readonly comfort = "lose_title_png";

  /** What is written on the card. */
  protected abstract get glyph(): string;
  /** Where the button after a win leads. */
  protected abstract enterNextGame(): void;

  override get totalLevel(): number {
    return 1;
  }

  /** What the sign is called. */
  protected get word(): string {
    return this.objType;
  }

  protected deal(): void {
    this.card.setData(this.glyph, this.play, () => this.endLevel());
    this.play.after(NAMED_MS, () => this.sayWord(this.word));
  }

  protected override makeStars(win: boolean): void {
    this.level.after(NAMED_MS, () => this.nameAgain());
    super.makeStars(win);
  }

  /** After a win and a loss alike. */
  protected nameAgain(): void {
    this.sayWord(this.word);
  }

  /** One sign is no lesson. */
  protected override finishLesson(): void {}

  protected override get wayOn(): View {
    return this.nextLevel;
  }

  protected override offerWays(win: boolean, shown: Scope): void {
    if (win) super.offerWays(win, shown);
  }

  protected override goNextLevel(): void {
    this.enterNextGame();
  }
}
