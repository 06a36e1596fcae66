import { GameManager } from "#core/GameManager";
import { Panel } from "#core/Panel";
import { ResManager } from "#core/ResManager";
import type { ScreenName } from "#core/screens";
import { screens } from "#core/screens";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { ChapterRecord, LessonRecord } from "#course/records";
import type { View } from "#platform/view/View";
import { ChapterTile } from "./ChapterTile";

type ListFlag = "MathLessonPanel" | "ZimuLessonPanel" | "ShiziLessonPanel" | "EnglishLessonPanel";

/**
 * The chapters of one lesson. A list differs from another in its table, its home and its tiles; the game
 * sequencer comes back to it after a game and asks it for the next chapter.
 */
export abstract class ChapterListPanel extends Panel {
  declare readonly btn_Close: View;
  declare readonly chapsContainer: View;

  /** The key of the lesson on show. */
  protected _curent_data = "1";
  protected _curent_lesson: LessonRecord | null = null;
  /** The chapter that was started last from this list. */
  protected _curent_chap?: ChapterRecord;

  /** The home that the close button leads to. */
  protected abstract readonly home: ScreenName;
  /** The field that tells the sequencer to come back to this list and not to the plain one. */
  protected readonly flag?: ListFlag;

  /** The lesson table on show. */
  protected get table(): string {
    return DBCenter.CurentProject;
  }

  /** Gives the chapters' tiles their places. */
  protected abstract arrange(tiles: View[]): void;

  protected showHeader(_lesson: LessonRecord): void {}

  protected tileFor(chap: ChapterRecord): View {
    return new ChapterTile(chap).showPicture(chap.chapIcon);
  }

  override onShow(): void {
    super.onShow();
    this.scope.tap(this.btn_Close, () => this.clickClose());
    if (this.flag) DBCenter[this.flag] = "vireo";
    this.#chooseLesson();
    this.chapsContainer.destroyChildren();
    this._curent_lesson = LessonManager.getLessonInfo(this.table, this._curent_data);
    if (this._curent_lesson) {
      this.showHeader(this._curent_lesson);
      this.#showChapters(LessonManager.sortChap(this._curent_lesson.chaps));
    }
    // While the child chooses, what all games share is loaded.
    ResManager.openModule("learn", undefined, false);
  }

  /** A tap on a chapter. */
  enterGame(chap: ChapterRecord): void {
    Utils.btnClickEff();
    this._curent_chap = chap;
    if (chap.chapIsUnLock) this.play(chap);
    else screens.get("PopUnlockNoticePage").open(chap.chapID.split("_")[1]);
  }

  checkHaveNextChap(): string {
    const next = this._curent_chap ? LessonManager.getNextChapID(this._curent_chap.chapID) : "";
    return next.split("_")[1] === this._curent_data ? next : "";
  }

  enterChap(chapID: string): void {
    const chap = this._curent_lesson?.chaps.find((one) => one.chapID === chapID);
    if (chap) this.play(chap);
  }

  override clickClose(): void {
    if (this.flag) DBCenter[this.flag] = "";
    screens.get(this.home).open();
    super.clickClose();
  }

  protected play(chap: ChapterRecord): void {
    this._curent_chap = chap;
    GameManager.initGameList(DBCenter.CurentProject, this._curent_lesson!, chap);
    this.close();
  }

  /** The key that the list was opened with; else one left for it; else the last one again. */
  #chooseLesson(): void {
    if (typeof this.openPram === "string" && this.openPram) {
      this._curent_data = this.openPram;
    } else if (this.dirGameBackToLesson) {
      this._curent_data = this.dirGameBackToLesson;
      this.dirGameBackToLesson = undefined;
    }
  }

  #showChapters(chaps: ChapterRecord[]): void {
    const tiles = chaps.map((chap) => {
      const tile = this.tileFor(chap);
      this.scope.tap(tile, () => this.enterGame(chap));
      return tile;
    });
    this.chapsContainer.addChild(...tiles);
    this.arrange(tiles);
    const current = tiles[chaps.findIndex(({ chapID }) => chapID === LessonManager.CurentChapID)];
    if (current instanceof ChapterTile) current.markCurrent();
  }
}
