import { host } from "#platform/host";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Box } from "#platform/view/build";
import { Component } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { SoundManager } from "./SoundManager";
import { UIManager } from "./UIManager";

/** What a screen may be opened with: a record with `vs` for portrait, or whatever the screen itself reads. */
export type OpenParam = string | number | { vs?: boolean } | undefined;

/** The base of every screen. A screen lives as long as the app; what it has going lives from `open` to `close`. */
export class Panel extends Component {
  IsShow = false;
  /** Shown in portrait. */
  IsVs = false;
  Mask?: Box;
  openPram: OpenParam;
  /** A lesson that the plain chapter lists show next, once. */
  dirGameBackToLesson?: string;
  /** Owns all that runs while the screen is open. */
  protected scope = new Scope();

  constructor() {
    super();
    this.pin = { fill: true };
  }

  /** A game's close button: it is heard also while the game waits for its pictures. */
  get wayOut(): View | undefined {
    return undefined;
  }

  open(param?: OpenParam): void {
    this.scope.end();
    this.scope = new Scope();
    this.openPram = param;
    UIManager.showUI(this);
    this.IsShow = true;
    this.alpha = 1;
    this.onShow();
    const resized = stage.onResize(() => this.onResize());
    this.scope.own(() => resized.stop());
  }

  setOpenPram(key: string): void {
    this.dirGameBackToLesson = key;
  }

  /** A dim backdrop that keeps touches from what lies below. */
  addMask(alpha = 0.5, color = 0): void {
    this.Mask?.destroy({ children: true });
    this.Mask = new Box({ color, alpha });
    this.Mask.pin = { fill: true };
    this.Mask.touchable = true;
    this.addChildAt(this.Mask, 0);
    this.layout();
  }

  /** The close button. */
  clickClose(): void {
    SoundManager.stopAllEffect();
    SoundManager.playClickSound();
    this.close();
  }

  close(): void {
    UIManager.closeUI(this);
    if (this.IsShow) this.onClose();
    this.scope.end();
    this.IsShow = false;
  }

  onShow(): void {
    const portrait = typeof this.openPram === "object" && this.openPram.vs === true;
    this.IsVs = portrait;
    stage.turn(portrait ? "portrait" : "landscape");
    host.send("screenOrientation", portrait ? 0 : 1);
    this.onResize();
  }

  onResize(): void {}

  onClose(): void {
    this.openPram = undefined;
  }
}
