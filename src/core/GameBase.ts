import type { GameRecord } from "#course/records";
import { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import { splash } from "./effects/SplashEffect";
import { Panel } from "./Panel";
import { PassTips } from "./PassTips";
import type { Player } from "./Player";
import { SoundManager } from "./SoundManager";
import { forget } from "./single";
import { speak } from "./speak";
import type { LBlood } from "./widgets/LBlood";
import type { LTimer } from "./widgets/LTimer";

/** How a game ended. */
export const Result = { LEFT: 0, WON: 1, LOST: 2 } as const;

/** So many games that were closed wait to be played again; there are too many to keep them all. */
const WAITING = 10;
const waiting = new Set<GameBase>();

/**
 * The base of every mini-game. `start` opens it with a record of its lesson; the game rebuilds itself from that
 * record, plays, and ends once, by `win`, `lose` or the close button.
 *
 * What a play has going belongs to `play`, which ends with the game, so nothing of an old play reaches a new
 * one. What belongs to one question goes into a child of it.
 */
export abstract class GameBase<Item extends object | number = object | number> extends Panel {
  player?: Player;
  GameData: Partial<GameRecord<Item>> = {};
  OnEnd?: (player: Player) => void;
  Result: number = Result.LEFT;

  protected play = new Scope();
  /** The parts that most games have. */
  declare readonly btn_Close?: View;
  declare readonly L_Blood?: LBlood;
  declare readonly L_Timer?: LTimer;
  #carried = new Map<string, unknown>();
  #won = false;
  #voice = new Scope();

  override get wayOut(): View | undefined {
    return this.btn_Close;
  }

  start(record: GameRecord<Item>, player: Player, onEnd: (player: Player) => void): void {
    this.GameData = record;
    this.player = player;
    this.OnEnd = onEnd;
    this.open(record.vs ? { vs: true } : undefined);
  }

  override onShow(): void {
    super.onShow();
    waiting.delete(this);
    this.Result = Result.LEFT;
    this.#won = false;
    this.play = this.scope.child();
    this.play.own(() => this.L_Timer?.stop());
    this.initData();
    this.initUI();
    this.addEvents();
    this.begin();
  }

  override close(): void {
    if (this.destroyed) return;
    super.close();
    // What has no record, such as a drill, keeps what the child has chosen there.
    if (!this.player) return;
    waiting.delete(this);
    waiting.add(this);
    const [oldest] = waiting;
    if (waiting.size <= WAITING || !oldest) return;
    waiting.delete(oldest);
    forget(oldest);
    oldest.destroy({ children: true });
  }

  /** For a game that can be held, and given up, from outside. */
  pause(): void {}
  stop(): void {}

  /** Reads the record. */
  protected initData(): void {}
  /** Chooses the skin and shows what the record asks for. */
  protected initUI(): void {}
  /** Wires the controls. */
  protected addEvents(): void {
    if (this.btn_Close) this.scope.tap(this.btn_Close, () => this.clickClose());
  }
  /** Asks the first question. */
  protected begin(): void {}
  /** Writes the stars, just before the result is handed over. */
  protected onEnd(): void {}

  override onClose(): void {
    super.onClose();
    SoundManager.stopMusic();
  }

  /** The close button. Who leaves after the last right answer has won all the same. */
  override clickClose(): void {
    if (this.#won) {
      this.win();
      return;
    }
    super.clickClose();
    this.end();
  }

  win(): void {
    this.Result = Result.WON;
    this.end();
  }

  /** The last answer was right: the game is won from now on, though it still has something to show. */
  protected secureWin(): void {
    this.#won = true;
    this.L_Timer?.stop();
  }

  /** Ends a game that is won when its last answer has been seen and heard. */
  protected winAfter(ms: number): void {
    this.secureWin();
    this.play.after(ms, () => this.win());
  }

  /** Ends a game that is won when what is being said has been heard. */
  protected winWhenSaid(): void {
    if (!this.isSpeaking) {
      this.win();
      return;
    }
    this.secureWin();
    this.#voice.own(() => this.play.after(0, () => this.win()));
  }

  lose(): void {
    if (this.#won) return;
    this.Result = Result.LOST;
    this.end();
  }

  /** Hands the result over, once. */
  end(): void {
    const heard = this.OnEnd;
    if (!heard || !this.player) return;
    this.OnEnd = undefined;
    this.onEnd();
    this.play.end();
    this.player.GameResult = this.Result;
    heard(this.player);
    this.player.destroy();
  }

  /** The record's value, or the game's own where the record has none. */
  protected take<K extends keyof GameRecord<Item>>(key: K, own: NonNullable<GameRecord<Item>[K]>) {
    return (this.GameData[key] || own) as NonNullable<GameRecord<Item>[K]>;
  }

  /** As `take`, but a record without the value keeps that of the last play. */
  protected carry<K extends keyof GameRecord<Item>>(key: K, own: NonNullable<GameRecord<Item>[K]>) {
    const value = this.GameData[key];
    if (value) this.#carried.set(key as string, value);
    return (this.#carried.get(key as string) ?? own) as NonNullable<GameRecord<Item>[K]>;
  }

  /** Says these one after another, then goes on. One voice speaks at a time, and none outlives the play. */
  protected say(keys: string | readonly string[], then?: () => void): void {
    this.hush();
    this.#voice = this.play.child();
    const voice = this.#voice;
    speak(voice, keys, () => {
      voice.end();
      then?.();
    });
  }

  protected get isSpeaking(): boolean {
    return this.#voice.alive > 0;
  }

  /** Silences the voice; what was to follow it doesn't. */
  protected hush(): void {
    this.#voice.end();
  }

  /** Flashes right or wrong over the game, the way the screen is held. */
  protected flash(isRight: boolean): void {
    PassTips.Ins.show(isRight, this.IsVs);
  }

  /** Small stars fly out from the middle of the target. */
  splashEffectFun(target: View): void {
    splash(target, this, this.scope);
  }
}
