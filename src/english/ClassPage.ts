import { PassLevel } from "#core/effects/PassLevel";
import { SoundManager } from "#core/SoundManager";
import { whenSaid } from "#core/speak";
import { Utils } from "#core/Utils";
import { beckon, showDuring } from "#games/shared/motions";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import type { WordPlate } from "./pieces/WordPlate";
import { wordImageShowPage } from "./pieces/wordImageShowPage";
import { ScenePage } from "./ScenePage";
import { type Levels, topicWords, written } from "./words";

/** From the stars to the way on. */
const NEXT_MS = 1200;
/** From the start until praise is fetched. The clock stands still for pictures, so on a slow line these come first. */
const PRAISE_MS = 300;

/**
 * A game of levels, with stars after each. Three scopes lie one in the other: what may still be seen and heard when
 * a level is decided belongs to `level`, what drives the game to `play`, what takes an answer to `round`.
 */
export abstract class ClassPage extends ScenePage {
  /** All that makes room for the stars. */
  abstract readonly board: View;
  abstract readonly restart: View;
  abstract readonly nextLevel: View;
  abstract readonly finishBtn: View;
  /** Where most games write the word that is said. */
  declare readonly plate?: WordPlate;

  /** From the end of a level to its stars. */
  protected readonly endTime: number = 1000;
  /** A lost game begins again with its first level, not with the one that was lost. */
  protected readonly startsOver: boolean = false;
  /** What is written under no stars, if not that the child may try again. */
  protected readonly comfort?: string;

  currentLevel = 0;
  /** Ends when the stars show. */
  protected level = new Scope();
  /** Ends when the level is decided. */
  protected play = new Scope();
  /** Ends with the right answer. */
  protected round = new Scope();
  /** Ends with the next level. */
  #shown = new Scope();

  /** Lays out the level, and begins it. */
  protected abstract deal(): void;
  /** What the level has earned if it is won now. */
  protected abstract get stars(): number;

  /** The words, level by level. */
  protected get objImages(): Levels {
    return topicWords[this.topic];
  }

  protected get levelWords(): readonly string[] {
    return this.objImages[this.currentLevel]!;
  }

  get totalLevel(): number {
    return this.objImages.length;
  }

  get isLastLevel(): boolean {
    return this.currentLevel + 1 >= this.totalLevel;
  }

  protected override get sounding(): Scope {
    return this.#shown;
  }

  override addEvents(): void {
    super.addEvents();
    this.scope.tap(this.finishBtn, () => this.closePage());
    this.scope.tap(this.restart, () => {
      Utils.btnClickEff();
      this.restartLevel();
    });
    this.scope.tap(this.nextLevel, () => {
      Utils.btnClickEff();
      this.goNextLevel();
    });
  }

  /** Begins with the first level. */
  protected init(): void {
    this.currentLevel = 0;
    this.goLevel();
    this.scope.after(PRAISE_MS, async () => {
      // One by one: a word that is wanted meanwhile hardly has to wait.
      for (const key of ["goodjob_mp3", "win_mp3", "lose_mp3"]) await SoundManager.loadSound(key);
    });
  }

  goLevel(): void {
    stage.secondTap.ignore();
    this.#shown.end();
    this.#shown = this.scope.child();
    this.level = this.#shown.child();
    this.play = this.level.child();
    this.round = this.play.child();
    for (const button of [this.restart, this.nextLevel, this.finishBtn]) button.visible = false;
    this.prepare();
    this.deal();
  }

  protected restartLevel(): void {
    if (this.startsOver) this.currentLevel = 0;
    this.goLevel();
  }

  protected goNextLevel(): void {
    this.currentLevel++;
    this.goLevel();
  }

  /** Sets up what every level of a kind begins with. */
  protected prepare(): void {
    this.showInLevel(this.board);
    if (this.plate) this.plate.text = "";
  }

  /** Shows a part until the stars come. */
  protected showInLevel(part: View): void {
    showDuring(this.level, part);
  }

  /** Ends the round that is on, and gives the next one its scope. */
  protected newRound(): Scope {
    this.round.end();
    this.round = this.play.child();
    return this.round;
  }

  /** Says a word, and writes it on the plate. */
  protected nameWord(word: string): void {
    if (this.plate) this.plate.text = written(word);
    this.sayWord(word);
  }

  /** The word card, until it goes by itself or the stars come. */
  protected showWord(word: string, chineseWord: string): void {
    const card = wordImageShowPage.Ins;
    card.show(word, chineseWord, () => this.isSaying);
    this.level.own(() => card.close());
  }

  /**
   * Decides the level; the first decision stands, and the last level's win counts from now on. The stars are made
   * after the `delay`, and show `endTime` later.
   */
  protected endLevel(win = true, delay = 0): void {
    if (this.play.ended) return;
    this.play.end();
    if (win && this.isLastLevel) this.finishLesson();
    this.level.after(delay, () => this.makeStars(win));
  }

  protected makeStars(win: boolean): void {
    const stars = win ? this.stars : 0;
    const show = () => {
      this.level.end();
      this.showResult(stars, this.#shown);
      this.offerWays(win, this.#shown);
      this.addChild(this.closeBtn, this.restart, this.nextLevel, this.finishBtn);
    };
    this.level.after(this.endTime, () => whenSaid(this.level, () => this.isSpeaking, show));
  }

  /** Something is being said, which what follows would drown. */
  protected get isSpeaking(): boolean {
    return wordImageShowPage.Ins.isSpeaking;
  }

  /** The stars, none for a lost level. */
  protected showResult(stars: number, shown: Scope): void {
    const panel = this.addChild(PassLevel.Ins);
    shown.own(() => panel.destroy());
    panel.play(stars, this.comfort);
    this.sound(stars > 0 ? "win_mp3" : "lose_mp3");
  }

  /** The button that comes after a win. */
  protected get wayOn(): View {
    return this.isLastLevel ? this.finishBtn : this.nextLevel;
  }

  /** Shows the buttons that follow the stars. */
  protected offerWays(win: boolean, shown: Scope): void {
    this.restart.visible = !win;
    if (!win) return;
    shown.after(NEXT_MS, () => {
      this.wayOn.visible = true;
      beckon(this.wayOn, shown);
    });
  }
}
