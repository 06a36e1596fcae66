import { single } from "#core/single";
import { speak } from "#core/speak";
import { TitleScreen } from "./TitleScreen";

/** Before, between and after the voices. */
const BREATH_MS = 300;
/** From the game's being there to the offer to skip what is being said. */
const SKIP_MS = 1500;

/** Says what a game is called and what to do in it, while it loads. */
export class LoadingClass extends TitleScreen {
  static get Ins(): LoadingClass {
    return single(LoadingClass);
  }

  #isTelling = false;

  override onShow(): void {
    super.onShow();
    this.#isTelling = false;
    this.skip.visible = false;
    this.scope.tap(this.skip, () => this.goOn());
  }

  /** Stays until these have been said, or skipped. */
  tell(voices: readonly string[]): void {
    this.#isTelling = true;
    const told = this.awaitOne();
    const next = ([voice, ...others]: readonly string[]) =>
      this.scope.after(BREATH_MS, () => (voice ? speak(this.scope, voice, () => next(others)) : told()));
    next(voices);
  }

  /** A voice that nothing waits for. */
  say(voice: string): void {
    speak(this.scope, voice);
  }

  protected override onLoaded(): void {
    this.scope.after(SKIP_MS, () => {
      this.skip.visible = this.#isTelling;
    });
  }
}
