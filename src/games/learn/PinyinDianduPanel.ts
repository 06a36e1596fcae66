/*
 * Shows the syllables of one initial as a chart in two columns. A touch in GP_List leads through
 * #choose to showData, which throws the old lines away and builds new ones; a dianduMsg brings the
 * spelling to show in pdGroup. The lines share the scope #lines, a child of the panel's own that
 * is replaced at each rebuild. pbStatus is static, so it keeps its value from one showing to the
 * next.
 */
import { hear } from "#core/buses";
import { type Effect, SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { single } from "#core/single";
import { DianduGrid } from "#core/tiles/DianduGrid";
import { DBCenter } from "#course/DBCenter";
import { pyConfig } from "#course/pinyin";
import { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import { PinyinDianduSkin } from "#skins/games/pinyinCharts";
import { ChartPanel } from "./ChartPanel";
import { spelledOut } from "./spelledOut";

/** Lines stand in two columns, this far from the middle. */
const COLUMN = 330;
const LINE_HEIGHT = 112;

/** All syllables that begin with an initial, in their four tones, to be touched and heard. */
export class PinyinDianduPanel extends Skinned(PinyinDianduSkin, ChartPanel) {
  static get Ins(): PinyinDianduPanel {
    return single(PinyinDianduPanel);
  }

  /** Only what some character is read as can be touched. */
  static pbStatus = false;

  /**
   * The key into pinduConfig, which must have an entry for it. #choose sets it before showData
   * reads it.
   */
  #initial = "";
  #lines = new Scope();
  #voice?: Effect;

  protected override get home(): ScreenName {
    return this.openPram === "vireo" ? super.home : "PinyinMainPanel";
  }

  override onShow(): void {
    super.onShow();
    hear(this.scope, "dianduMsg", (initial) => this.diandu(String(initial)));
    // #voice is read when the scope ends, not now, so it is the latest initial's sound that gets
    // stopped.
    this.scope.own(() => SoundManager.stopEffect(this.#voice));
    this.GP_List.show(DBCenter.Initial, this.scope, (place) => this.onClickGrid(DBCenter.Initial[place]!));
    this.scope.tap(this.pbGroup, () => this.onClickPb());
    // Calls #choose and not onClickGrid, so the first chart appears without its initial being
    // said.
    this.#choose(DBCenter.Initial[0]!);
  }

  protected onClickGrid(initial: string): void {
    this.#choose(initial);
    this.#voice = SoundManager.playPinyinSound(initial);
  }

  protected onClickPb(): void {
    SoundManager.playEffect("touch_mp3");
    PinyinDianduPanel.pbStatus = !PinyinDianduPanel.pbStatus;
    // The lines are given pbStatus as they are built, so a change needs a rebuild to show.
    this.showData();
  }

  /** Shows how the syllable that was touched is put together. */
  protected diandu(spelled: string): void {
    this.pdGroup.visible = true;
    this.pdLabel.text = spelled;
    this.pdLabelBg.width = this.pdLabel.width * 1.8;
  }

  protected showData(): void {
    const { pbStatus } = PinyinDianduPanel;
    // The label tells what a touch will do, not what holds now: while pbStatus is on, it starts
    // with 不 and offers to end the hiding.
    this.pbLabel.text = `${pbStatus ? "不" : ""}屏蔽字典中没有汉字的拼音`;
    this.PY_List.destroyChildren();
    // Ended before the new lines are made, so that nothing bound for the old ones lives on.
    this.#lines.end();
    this.#lines = this.scope.child();
    pyConfig.pinduConfig[this.#initial]!.forEach((ending, i) => {
      const { forms, spelled } = spelledOut(this.#initial, ending);
      const line = new DianduGrid();
      line.setData(forms, spelled, this.#lines, pbStatus);
      line.anchor(0.5, 0);
      // Fills row by row: endings 0 and 1 stand left and right at height 0, ending 2 is on the
      // left at 112.
      line.position.set(
        this.PY_Scroller.width / 2 + (i % 2 ? COLUMN : -COLUMN),
        Math.floor(i / 2) * LINE_HEIGHT,
      );
      this.PY_List.addChild(line);
    });
  }

  #choose(initial: string): void {
    // Only another initial goes back to the top; choosing the same one again, or switching
    // pbStatus, doesn't reset the scrolling.
    if (initial !== this.#initial) this.PY_Scroller.scrollY = 0;
    this.#initial = initial;
    this.pdGroup.visible = false;
    this.showData();
  }
}
