import type { ScreenName } from "#core/screens";
import { single } from "#core/single";
import type { ChapterRecord } from "#course/records";
import { host } from "#platform/host";
import { homes } from "../homes";
import { ChapterTile } from "./ChapterTile";
import { StripListPanel } from "./StripListPanel";

/** A course's small games, to be played level by level. All of them are open. */
export class TestPanel extends StripListPanel {
  static get Ins(): TestPanel {
    return single(TestPanel);
  }

  /** The pinyin home that the close button leads back to: "py" or "pyVireo". */
  pageFrom = "";

  protected override get home(): ScreenName {
    return this.pageFrom === "py" ? homes.py.plain : homes.py.vireo;
  }

  override onShow(): void {
    super.onShow();
    this.lessonTitle.text = "小游戏";
  }

  protected override tileFor(chap: ChapterRecord): ChapterTile {
    return new ChapterTile(chap, false).showPicture(chap.chapIcon, chap.chapName);
  }

  override enterGame(chap: ChapterRecord): void {
    this.play(chap);
  }

  override clickClose(): void {
    host.send("closeBannerAd", 0);
    super.clickClose();
  }
}
