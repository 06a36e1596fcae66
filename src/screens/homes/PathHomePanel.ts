import { hear } from "#core/buses";
import { Scenery } from "#core/effects/Scenery";
import { GameManager } from "#core/GameManager";
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { screens } from "#core/screens";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { LessonManager } from "#course/LessonManager";
import type { Figure } from "#platform/figure/Figure";
import { host } from "#platform/host";
import type { Scroller } from "#platform/view/Scroller";
import type { View } from "#platform/view/View";
import { leaveFor, leaveForCourse } from "../homes";
import type { LessonTile } from "../tiles/LessonTile";
import { flyAcross } from "./flyAcross";
import { HomePanel } from "./HomePanel";
import type { NoticeStrip } from "./NoticeStrip";

export interface Path {
  /** How far it scrolls while the mountains cross the scene. */
  mountains: number;
  /** How far the clouds drift at a time. */
  clouds: [number, number];
  /** At the course's last chapter, with which all is open, the path begins at its start. */
  showsStartAtEnd?: boolean;
}

const paths: Record<"zm" | "py" | "sx" | "sz", Path> = {
  zm: { mountains: 5336, clouds: [0.1, 0.2] },
  py: { mountains: 11672, clouds: [0.1, 0.2] },
  sx: { mountains: 10672, clouds: [1, 2], showsStartAtEnd: true },
  sz: { mountains: 6672, clouds: [0.1, 0.2], showsStartAtEnd: true },
};

const SCENE_WIDTH = 1334;
const SCENE_HEIGHT = 750;
/** How much of the path shows before the furthest lesson. */
const LEAD = 280;

/** A course's home in the first edition: lessons along a path through the hills, one opening after the other. */
export abstract class PathHomePanel extends HomePanel {
  declare readonly btn_Close: View;
  declare readonly GP_Content_Scroller: Scroller;
  declare readonly GP_Shan: View;
  declare readonly Img_Yun1: View;
  declare readonly Img_Yun2: View;
  declare readonly donghuaGroup: View;
  declare readonly scrolltips?: NoticeStrip;

  protected abstract override readonly table: keyof typeof paths;
  protected readonly list: ScreenName = "LessonPanel";
  /** The notice that is asked for on iOS. */
  protected readonly notice: string = "";

  protected get path(): Path {
    return paths[this.table];
  }

  protected override get marketParts(): View[] {
    return [this.moreGroup, this.btn_Close];
  }

  #scenery!: Scenery;
  #lion?: Figure;
  /** The furthest lesson, as it was last shown. */
  #reached?: string;

  protected override build(): void {
    super.build();
    host.send("isShowAppMarket", 0);
    this.#scenery = new Scenery(this, "home");
    Utils.playDb("bird", this.donghuaGroup, { motion: "fly", scaleX: 0.6 });
    this.#lion = Utils.playDb("lion", this.GP_Content_Scroller.content, { motion: "idle", scaleX: 0.5 });
  }

  override onShow(): void {
    super.onShow();
    hear(this.scope, "isShowAppMarket", () => this.updateAppMarketInfo());
    this.#scenery.walk(this.scope);
    this.scope.every(10, () => this.#drift());
    flyAcross(this.donghuaGroup, this, this.scope);
    if (this.notice && DBCenter.deviceType === "IOS") this.scrolltips?.show(this.notice, this.scope);
  }

  protected override welcome(): void {
    SoundManager.playMusic("bgMain_mp3");
    super.welcome();
  }

  override onResize(): void {
    const path = this.GP_Content_Scroller;
    path.content.y = (this.height - SCENE_HEIGHT) / 2;
    path.keepInRange();
  }

  override updateLessonInfo(): void {
    const { CurentChapID } = LessonManager;
    const key = CurentChapID.split("_")[1] ?? "";
    // Until the child gets further, the path stays where it was left.
    const isNew = key !== this.#reached;
    this.#reached = key;
    if (isNew) this.turnTo(key);
    super.updateLessonInfo();
    const tile = this.tiles.find(({ data }) => data === key);
    const isAtEnd = this.path.showsStartAtEnd && !LessonManager.getNextChapID(CurentChapID);
    if (tile && isNew && !isAtEnd) this.#scrollTo(tile);
    if (!this.#lion) return;
    this.#lion.visible = tile !== undefined;
    if (tile) this.#lion.position.set(tile.x, tile.y - tile.height / 2 + 8);
  }

  protected override openLearn(tile: LessonTile): void {
    Utils.btnClickEff(tile);
    const { data: key } = tile;
    if (this.isClosed(tile)) this.#refuse(key);
    else if (key.startsWith("test")) this.#startTest(key);
    else leaveFor(this, this.list, key);
  }

  protected isClosed(tile: LessonTile): boolean {
    return !tile.unLock;
  }

  /** Puts that lesson on the path, where the path has no room for all at once. */
  protected turnTo(_key: string): void {}

  override updateAppMarketInfo(): void {
    super.updateAppMarketInfo();
    if (HomePanel.cameFrom) this.btn_Close.visible = true;
  }

  /** Back to the home that has led here, or else to the hub. */
  override clickClose(): void {
    const { cameFrom } = HomePanel;
    HomePanel.cameFrom = undefined;
    if (cameFrom) leaveForCourse(this, cameFrom, "enterClass");
    else this.openMoreClass();
  }

  protected override openMoreClass(): void {
    this.openHub();
  }

  /** A test has no list: its one chapter starts at once. */
  #startTest(key: string): void {
    const lesson = LessonManager.getLessonInfo(this.course, key);
    const chap = lesson?.chaps[0];
    if (!lesson || !chap) return;
    if (!chap.chapIsUnLock) {
      this.#refuse(key);
      return;
    }
    GameManager.initGameList(this.course, lesson, chap);
    this.close();
  }

  #refuse(key: string): void {
    screens.get("PopUnlockNoticePage").open(key);
  }

  /** Unless the tile is in view, the path begins a little before it. */
  #scrollTo(tile: LessonTile): void {
    const path = this.GP_Content_Scroller;
    const x = tile.x - path.scrollX;
    if (x < tile.width || x > path.width - LEAD) path.scrollX = tile.x - LEAD;
  }

  #drift(): void {
    const { mountains, clouds } = this.path;
    this.GP_Shan.x = SCENE_WIDTH * (1 - this.GP_Content_Scroller.scrollX / mountains);
    [this.Img_Yun1, this.Img_Yun2].forEach((cloud, i) => {
      cloud.x -= clouds[i]!;
      if (cloud.x < -cloud.width) cloud.x = this.width;
    });
  }
}
