import { Panel } from "#core/Panel";
import { whenSaid } from "#core/speak";
import { Utils } from "#core/Utils";
import { Skinned } from "#platform/view/Component";
import { fitLines, TitleScreenSkin } from "#skins/screens/title";

/** As long as a chapter takes to say its number and its topic. */
const PATIENCE_MS = 4000;

/** Stands before a page while something loads, with a blackboard that says what comes. It takes every touch. */
export abstract class TitleScreen extends Skinned(TitleScreenSkin, Panel) {
  /** How many things it still waits for. */
  #awaited = 0;
  #then = () => {};
  #isSpeaking = () => false;

  override onShow(): void {
    super.onShow();
    this.touchable = true;
    this.#awaited = 0;
    this.figures.destroyChildren();
    Utils.playDb("star", this.figures, { motion: "jump", x: 960, y: 245, scaleX: 0.8 });
    Utils.playDb("lion", this.figures, { motion: "idle", x: 1160, y: 250 });
  }

  /** Without texts there is only the topic's place to look at. */
  set(title: string, instruction: string, topic: string): void {
    this.loading.source = `${topic}Bg_png`;
    this.heiban.visible = title + instruction !== "";
    this.setUI(title, instruction);
  }

  setUI(title: string, instruction: string): void {
    this.className.text = title;
    fitLines(this.classDesc, instruction);
  }

  /**
   * Opens until that has come, and for `ms` at least; then it makes room, but cuts off nobody who is speaking. What
   * can't come leaves all as it was.
   */
  cover(loading: Promise<unknown>, ms: number, then: () => void, isSpeaking = () => false): void {
    this.open();
    const { scope } = this;
    this.#then = then;
    this.#isSpeaking = isSpeaking;
    if (ms > 0) scope.after(ms, this.awaitOne());
    const loaded = this.awaitOne();
    loading.then(
      () => {
        if (scope.ended) return;
        this.onLoaded();
        loaded();
      },
      () => scope.ended || this.close(),
    );
  }

  protected onLoaded(): void {}

  /** Stays open until what is returned has been called, too. */
  protected awaitOne(): () => void {
    this.#awaited++;
    return () => {
      if (--this.#awaited === 0) whenSaid(this.scope, this.#isSpeaking, () => this.goOn(), PATIENCE_MS);
    };
  }

  protected goOn(): void {
    this.close();
    this.#then();
  }
}
