import { ChapterListSkin } from "../../../resource/eui_skins/screens/chapters";
import { GameManager } from "../../core/GameManager";
import { Panel } from "../../core/Panel";
import { ResManager } from "../../core/ResManager";
import { screens } from "../../core/screens";
import { Utils } from "../../core/Utils";
import { DBCenter } from "../../course/DBCenter";
import { LessonManager } from "../../course/LessonManager";
import type { ChapterRecord, LessonRecord } from "../../course/records";
import { Skinned } from "../../platform/view/Component";
import type { View } from "../../platform/view/View";
import { ChapterTile } from "./ChapterTile";

type ListFlag = "MathLessonPanel" | "ZimuLessonPanel" | "ShiziLessonPanel" | "EnglishLessonPanel";

/**
 * The chapters of one lesson. A list differs from another in its table, its home and its tiles; the game
 * sequencer comes back to it after a game and asks it for the next chapter.
 */
export abstract class ChapterListPanel extends Skinned(ChapterListSkin, Panel) {
  /** The key of the lesson on show. */
  protected _curent_data = "1";
  protected _curent_lesson: LessonRecord | null = null;
  /** The chapter that was started last from this list. */
  protected _curent_chap?: ChapterRecord;

  /** The home that the close button leads to. */
  protected abstract readonly home: string;
  /** The field that tells the sequencer to come back to this list and not to the plain one. */
  protected readonly flag?: ListFlag;

  /** The lesson table on show. */
  protected get table(): string {
    return DBCenter.CurentProject;
  }

  protected abstract showHeader(lesson: LessonRecord): void;

  /** From the middle of one chapter to the next. */
  protected distance(_count: number): number {
    return 310;
  }

  protected tileFor(chap: ChapterRecord): View {
    return new ChapterTile(chap).showPicture(chap.chapIcon);
  }

  override onShow(): void {
    super.onShow();
    this.scope.tap(this.btn_Close, () => this.clickClose());
    if (this.flag) DBCenter[this.flag] = "vireo";
    this.#chooseLesson();
    for (const tile of this.chapsContainer.removeChildren()) tile.destroy({ children: true });
    this._curent_lesson = LessonManager.getLessonInfo(this.table, this._curent_data);
    if (this._curent_lesson) {
      this.showHeader(this._curent_lesson);
      this.#showChapters(this._curent_lesson.chaps);
    }
    // While the child chooses, what all games share is loaded.
    ResManager.openModule("learn", undefined, false);
  }

  override onResize(): void {
    this.strip.width = this.width;
    this.strip.x = (1334 - this.width) / 2;
    const { width } = this.chapsContainer;
    if (width < this.strip.width) this.chapsContainer.x = (this.strip.width - width) / 2;
    else this.strip.scrollX += 0;
  }

  /** A tap on a chapter. */
  enterGame(chap: ChapterRecord): void {
    Utils.btnClickEff();
    this._curent_chap = chap;
    if (chap.chapIsUnLock) this.#play(chap);
    else screens.get("PopUnlockNoticePage")?.open(chap.chapID.split("_")[1]);
  }

  checkHaveNextChap(): string {
    const next = this._curent_chap ? LessonManager.getNextChapID(this._curent_chap.chapID) : "";
    return next.split("_")[1] === this._curent_data ? next : "";
  }

  enterChap(chapID: string): void {
    const chap = this._curent_lesson?.chaps.find((one) => one.chapID === chapID);
    if (chap) this.#play(chap);
  }

  override clickClose(): void {
    this.strip.scrollX = 0;
    if (this.flag) DBCenter[this.flag] = "";
    screens.get(this.home)?.open();
    super.clickClose();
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
    const distance = this.distance(chaps.length);
    chaps.forEach((chap, i) => {
      const tile = this.tileFor(chap);
      tile.position.set((i + 0.5) * distance, 170);
      this.chapsContainer.addChild(tile);
      this.scope.tap(tile, () => this.enterGame(chap));
      if (chap.chapID !== LessonManager.CurentChapID) return;
      if (tile instanceof ChapterTile) tile.markCurrent();
      this.scope.move(tile).to({ zoom: 1.1 }, 300).to({ zoom: 1 }, 300);
    });
    this.chapsContainer.width = chaps.length * distance;
    this.onResize();
  }

  #play(chap: ChapterRecord): void {
    this._curent_chap = chap;
    GameManager.initGameList(DBCenter.CurentProject, this._curent_lesson!, chap);
    this.close();
  }
}
