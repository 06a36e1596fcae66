/*
 * Opens pinyin's boards from buttons rather than lesson tiles, and runs a small animated sky. A
 * board's button goes through #explore, which closes the home, loads a module and then leaves for
 * the board. Each show makes pinyin current, rebuilds the sky and starts its movements in the
 * scope; closing stops the music and tells the host to close the banner.
 */
import { LearnType } from "#core/constants";
import { ResManager } from "#core/ResManager";
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import { host } from "#platform/host";
import { Skinned } from "#platform/view/Component";
import { Picture } from "#platform/view/Picture";
import type { View } from "#platform/view/View";
import { PinyinZimuSkin } from "#skins/screens/hubs";
import type { Taps } from "../controls";
import { leaveFor, makeDetour } from "../homes";
import type { LessonTile } from "../tiles/LessonTile";
import { VireoHomePanel } from "./VireoHomePanel";

/** The home of pinyin's Vireo edition, which has boards to explore in place of lessons. */
export class PinyinZimuPanel extends Skinned(PinyinZimuSkin, VireoHomePanel) {
  static get Ins(): PinyinZimuPanel {
    return single(PinyinZimuPanel);
  }

  protected override readonly table = "py";
  protected override readonly list = "TestPanel";
  override readonly tiles: LessonTile[] = [];

  protected override get mark(): string {
    // Differs from the table name "py", which the first edition's home has too, so that a way back
    // leads to this home and not to that one.
    return "pyVireo";
  }

  protected override get marketParts(): View[] {
    const { btn_Close, moreGroup, noticeGroup, wuxing, challengeGroup, kcjsBtn } = this;
    return [btn_Close, moreGroup, noticeGroup, wuxing, challengeGroup, kcjsBtn];
  }

  protected override get taps(): Taps {
    return {
      ...super.taps,
      btn_Initial: () => this.#explore("PinyinZimuLearnPanel", "learn", LearnType.INITIAL),
      btn_Vowel: () => this.#explore("PinyinZimuLearnPanel", "learn", LearnType.VOWEL),
      btn_WholeSyllable: () => this.#explore("PinyinZimuLearnPanel", "learn", LearnType.WHOLESYLLABLE),
      btn_Spell: () => this.#explore("PinyinSpellPanel", "spell"),
      btn_Alphabet: () => this.#explore("AlphabetPanel", "learn"),
      pypdBtn: () => leaveFor(this, "PinyinDianduPanel", "vireo"),
      btn_Games: () => makeDetour(this, "TestPanel", this.mark, "test"),
      testGroup: () => this.startTest("GameClassTestPanel"),
    };
  }

  protected override build(): void {
    super.build();
    host.send("isShowAppMarket", 0);
  }

  override onShow(): void {
    // The alphabet chart leads here, whichever course opened it.
    DBCenter.enter("py");
    super.onShow();
    if (DBCenter.deviceType !== "IOS") this.scrolltips.show("pinyinVireo", this.scope);
    this.#float();
  }

  override onClose(): void {
    super.onClose();
    host.send("closeBannerAd", 0);
    SoundManager.stopMusic();
  }

  /** Loads what a board shows, then opens it. */
  #explore(name: ScreenName, module: string, param?: number): void {
    // The home closes before loading begins, so a second tap cannot ask for another board
    // meanwhile.
    this.close();
    ResManager.openModule(module, () => leaveFor(this, name, param));
  }

  /** A bird, a cloud and two butterflies cross the sky, again and again. */
  #float(): void {
    const sky = this.GP_Content;
    // Each show builds the sky anew, so the figures of the last one have to go first or they would
    // pile up.
    sky.destroyChildren();
    const { width } = sky;
    const ground = sky.height - 50;
    const cloud = new Picture("yun1_png");
    cloud.y = 20;
    sky.addChild(cloud);
    this.#cross(cloud, width / 2, -200, 90000);
    const bird = Utils.playDb("bird", sky, { motion: "fly", y: 190, scaleX: 0.6 });
    if (bird) this.#cross(bird, width + 200, -150, 25000);
    for (const [label, y, from, to, ms, way, half] of [
      ["flyRight", ground - 160, 0, width + 300, 20000, 30, 2000],
      ["flyLeft", ground - 210, width, -300, 25000, 50, 2500],
    ] as const) {
      const butterfly = Utils.createMovieClip("hd")?.gotoAndPlay(label, 0);
      if (!butterfly) return;
      butterfly.y = y;
      butterfly.zoom = 0.7;
      sky.addChild(butterfly);
      this.#cross(butterfly, from, to, ms);
      const bob = Utils.floatUpdown(butterfly, 2 * half, true, way);
      // The bobbing is not one of the scope's own moves, so it would go on after closing unless
      // the scope is told to stop it.
      this.scope.own(() => bob.stop());
    }
  }

  #cross(view: View, from: number, to: number, ms: number): void {
    this.scope
      .move(view)
      .call(() => {
        // Each round begins with a jump back to the start, or the loop would have no way left to
        // go after the first crossing. In a sky 1334 wide, the bird flies from 1534 to -150 in
        // 25000 ms.
        view.x = from;
      })
      .to({ x: to }, ms)
      .loop();
  }
}
