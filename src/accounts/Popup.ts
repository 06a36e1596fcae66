import type { OpenParam } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import { speak } from "#core/speak";
import { UIManager } from "#core/UIManager";
import { ask, type Query } from "#platform/api";
import { ease } from "#platform/ease";
import { Scope } from "#platform/Scope";
import { Box } from "#platform/view/build";
import { Component } from "#platform/view/Component";
import type { View } from "#platform/view/View";

const DIM = 0.49;
/** For so long a finger may go on tapping what is no longer there. */
const AFTERTAP_MS = 600;

/** How long a parent is left waiting for the server. */
export const PATIENCE_MS = 15_000;

export const OFFLINE = "网络连接失败，请稍后再试";

/** The base of every pop-up: it lies above a screen, which hears no touch meanwhile, and begins anew each time. */
export abstract class Popup extends Component {
  IsShow = false;
  declare readonly page: View;
  declare readonly popCloseBtn: View;
  /** Owns all that runs while the pop-up is open. */
  protected scope = new Scope();
  #backdrop = new Box({ color: 0 });

  constructor() {
    super();
    this.pin = { fill: true };
    this.#backdrop.pin = { fill: true };
    this.#backdrop.touchable = true;
  }

  /** One that is open stays as it is, and comes to the top. */
  open(param?: OpenParam): void {
    if (!this.IsShow) {
      this.IsShow = true;
      this.scope = new Scope();
      this.scope.tap(this.popCloseBtn, () => this.clickClose());
      this.#appear();
      this.onShow(param);
    }
    UIManager.showUI(this);
  }

  /** Sets all that may have changed since the last time. */
  protected onShow(_param?: OpenParam): void {}

  clickClose(): void {
    SoundManager.playClickSound();
    this.close();
  }

  close(): void {
    this.scope.end();
    this.IsShow = false;
    UIManager.closeUI(this);
  }

  /** Takes no touch for a moment. */
  hesitate(): void {
    this.scope.rest(this.page, AFTERTAP_MS);
  }

  /** A button that clicks. */
  protected press(button: View, run: () => void): void {
    this.scope.tap(button, () => {
      SoundManager.playClickSound();
      run();
    });
  }

  /** A button that isn't armed takes no touch, and looks it. */
  protected arm(button: View, isArmed: boolean): void {
    button.touchable = isArmed;
    button.alpha = isArmed ? 1 : 0.5;
  }

  /** Speaks until the pop-up closes. */
  protected say(voice: string, then?: () => void): void {
    speak(this.scope, voice, then);
  }

  /** Asks the server, whose silence is a failure too; what comes after the pop-up has closed is dropped. */
  protected ask(
    call: string,
    query: Query,
    onReply: (reply: string) => void,
    onFailure: () => void = () => {},
  ): void {
    const { scope } = this;
    const patience = scope.after(PATIENCE_MS, onFailure);
    const settle = (run: () => void) => {
      patience.stop();
      if (!scope.ended) run();
    };
    ask(
      call,
      query,
      (reply) => settle(() => onReply(reply)),
      () => settle(onFailure),
    );
  }

  #appear(): void {
    this.addChildAt(this.#backdrop, 0);
    this.#backdrop.alpha = 0;
    this.scope.move(this.#backdrop).wait(100).to({ alpha: DIM }, 150, ease.sineOut);
  }
}
