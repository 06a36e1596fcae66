import { hear } from "#core/buses";
import { Panel } from "#core/Panel";
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { CourseCode, TableName } from "#course/records";
import { Config } from "#platform/Config";
import { host } from "#platform/host";
import { store } from "#platform/store";
import type { Label } from "#platform/view/Label";
import type { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { askConsent, parentTaps, showAccount, showMoreLessons, type Taps, wire } from "../controls";
import { leaveFor, makeDetour } from "../homes";
import type { LessonTile } from "../tiles/LessonTile";

/** Points at a part until the child has been there once, ever. */
export interface Hint {
  /** Where the store keeps that it has. */
  key: string;
  part: View;
  /** How far to the right of the part's middle the finger stands, and how far below it. */
  beside: number;
  below?: number;
}

/** What the homes of all courses share: lesson tiles, the ways to other screens, the parents' controls. */
export abstract class HomePanel extends Panel {
  /** The course whose home has led to another's. It holds through lessons and menus, until that home or the hub. */
  static cameFrom?: CourseCode;

  declare readonly tiles: LessonTile[];
  declare readonly moreGroup: View;
  declare readonly Img_Finger: Picture;
  declare readonly btn_Login?: View;
  declare readonly userInfo?: View;
  declare readonly mobile?: Label;
  declare readonly userid?: Label;

  /** The lessons on show. */
  protected abstract readonly table: TableName;
  /** The screen with the chapters of a lesson. */
  protected abstract readonly list: ScreenName;
  /** Parts that are there only in app-market mode. */
  protected abstract readonly marketParts: readonly View[];

  /** A tap on a lesson. */
  protected abstract openLearn(tile: LessonTile): void;
  /** The hub of all courses. */
  protected abstract openMoreClass(): void;

  #built = false;

  /** The mark by which other screens lead back here. */
  protected get mark(): string {
    return this.table;
  }

  protected get course(): CourseCode {
    return this.table.slice(0, 2) as CourseCode;
  }

  protected get taps(): Taps {
    return {
      ...parentTaps,
      btn_Close: () => this.clickClose(),
      moreGroup: () => this.openMoreClass(),
      testGroup: () => makeDetour(this, "ClassTestMainPanel", this.mark),
      challengeGroup: () => makeDetour(this, "ChallengeMainPanel", this.mark),
      wuxing: () => this.#rate(),
    };
  }

  /** The place in the course of the lesson on the first tile. */
  protected get firstLesson(): number {
    return 0;
  }

  protected get hints(): Hint[] {
    return [{ key: "newerMoreClass", part: this.moreGroup, beside: 20 }];
  }

  /** Runs once, before the home is first seen. */
  protected build(): void {
    host.send("getDeviceId", 0);
    showMoreLessons(this.moreGroup);
  }

  override onShow(): void {
    super.onShow();
    if (!this.#built) this.build();
    this.#built = true;
    wire(this, this.scope, this.taps);
    hear(this.scope, "updateUserInfo", () => this.updateUserInfo());
    hear(this.scope, "updateLessonInfo", () => this.updateLessonInfo());
    this.updateUserInfo();
    this.updateAppMarketInfo();
    this.updateLessonInfo();
    for (const tile of this.tiles) this.scope.tap(tile, () => this.openLearn(tile));
    this.welcome();
    this.#point();
  }

  protected welcome(): void {
    askConsent();
  }

  updateUserInfo(): void {
    showAccount(this);
  }

  updateAppMarketInfo(): void {
    for (const part of this.marketParts) part.visible = DBCenter.isShowAppMarket === "1";
  }

  updateLessonInfo(): void {
    LessonManager.Lessons = LessonManager.LessonsArray[this.table] ?? [];
    const first = this.firstLesson;
    LessonManager.Lessons.slice(first, first + this.tiles.length).forEach((key, i) => {
      this.tiles[i]!.setData(key, LessonManager.getLessonInfo(this.table, key));
    });
  }

  /** Leaves for the hub of all courses, which starts its music anew. */
  protected openHub(mark?: string): void {
    SoundManager.stopMusic();
    this.endHint("newerMoreClass");
    HomePanel.cameFrom = undefined;
    if (mark) makeDetour(this, "MainPanel", mark);
    else leaveFor(this, "MainPanel");
  }

  protected endHint(key: string): void {
    store.set(key, 1);
    this.Img_Finger.visible = false;
  }

  #point(): void {
    const finger = this.Img_Finger;
    const hint = this.hints.find(({ key, part }) => part.visible && store.get(key) !== "1");
    finger.visible = hint !== undefined;
    if (!hint) return;
    const { part, beside, below = 0 } = hint;
    part.addChild(finger);
    finger.position.set(part.width / 2 + beside, part.height / 2 + below);
    // A child taps the hand as readily as what it points at.
    part.reach = finger;
    this.scope.own(() => {
      part.reach = undefined;
    });
    this.scope.pulse(finger, 1.2, 500);
  }

  #rate(): void {
    // The characters' homes are rated as the letters' app.
    const course = this.course === "sz" ? "zm" : this.course;
    host.send("intentMarket", Config.marketApps[course + (DBCenter.isVireo ? "Vireo" : "")] ?? "");
  }
}
