/*
 * Shows the chapters of one letter, syllable or character as picture tiles around a badge that
 * says the key's name. `onShow` starts the scenery and the clouds, draws the badge anew and makes
 * it tappable. The current course steers the rest: which home to go back to, how the badge looks,
 * which voice speaks and which set of pictures is asked first. `tileFor` makes a tile from a
 * chapter record, and `arrange` puts the tiles at fixed places chosen by their number.
 */
import { Scenery } from "#core/effects/Scenery";
import { SoundManager } from "#core/SoundManager";
import type { ScreenName } from "#core/screens";
import { single } from "#core/single";
import { PyGrid } from "#core/tiles/PyGrid";
import { Utils } from "#core/Utils";
import { DBCenter } from "#course/DBCenter";
import type { ChapterRecord } from "#course/records";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { LessonSkin } from "#skins/screens/chapters";
import { homes } from "../homes";
import { ChapterListPanel } from "./ChapterListPanel";
import { ChapterTile } from "./ChapterTile";

/** The upper left corners of the chapters, by how many there are. */
const places: Record<number, readonly (readonly [x: number, y: number])[]> = {
  4: [
    [250, 140],
    [654, 140],
    [355, 403],
    [754, 405],
  ],
  5: [
    [156, 111],
    [509, 110],
    [854, 140],
    [295, 400],
    [655, 403],
  ],
  6: [
    [156, 111],
    [509, 110],
    [854, 140],
    [157, 390],
    [505, 400],
    [854, 405],
  ],
  7: [
    [157, 110],
    [505, 110],
    [854, 110],
    [53, 400],
    [357, 400],
    [660, 400],
    [964, 400],
  ],
};

/** A chapter's picture by its kind. */
const pictures: Record<string, string> = {
  learn: "chap_1_png",
  read: "chap_2_png",
  write: "chap_3_png",
  spell: "chap_4_png",
  tone: "chap_5_png",
  listen: "chap_6_png",
  drill: "chap_7_png",
};
/**
 * Kinds without an entry, such as "read" and "listen", fall back to the shared pictures in
 * `tileFor`.
 */
const characterPictures: Record<string, string> = {
  learn: "lesson_认_png",
  write: "lesson_写_png",
  spell: "lesson_词_png",
  tone: "lesson_滑_png",
  drill: "lesson_练_png",
};

/** The chapters of a letter, a syllable or a character, which says its name when it is touched. */
export class LessonPanel extends Skinned(LessonSkin, ChapterListPanel) {
  static get Ins(): LessonPanel {
    return single(LessonPanel);
  }

  protected override _curent_data = "a";
  #scenery = new Scenery(this, "game");

  protected get home(): ScreenName {
    // With no current course the default one decides, so the lookup in `homes` still has a key.
    return homes[DBCenter.CurentProject || DBCenter.DefaultProject].plain;
  }

  override onShow(): void {
    super.onShow();
    this.#scenery.walk(this.scope);
    // The clouds drift out of step: one round takes 4 seconds here and 2 seconds for the other.
    this.scope.move(this.Img_Yun1).to({ y: 40 }, 2000).to({ y: 20 }, 2000).loop();
    this.scope.move(this.Img_Yun2).to({ y: 86 }, 1000).to({ y: 66 }, 1000).loop();
    this.#showBadge();
    this.scope.tap(this.badge, () => this.playSound());
  }

  /** Says what the lesson teaches. */
  playSound(): void {
    Utils.btnClickEff(this.badge, true, false);
    const key = this._curent_data;
    // Pinyin keys are passed on as they are; elsewhere the sound's name is in lower case, so "B"
    // plays "b_mp3".
    const voice =
      DBCenter.CurentProject === "py"
        ? SoundManager.playPinyinSound(key)
        : SoundManager.playName(`${key.toLowerCase()}_mp3`);
    // Leaves the stopping to the scope, so that the voice doesn't outlast it.
    this.scope.own(() => SoundManager.stopEffect(voice));
  }

  protected override tileFor(chap: ChapterRecord): ChapterTile {
    // The kind is the last part of the id: "zm_C_drill" gives "drill".
    const kind = chap.chapID.split("_").at(-1)!;
    const own = DBCenter.CurentProject === "sz" ? characterPictures[kind] : undefined;
    return new ChapterTile(chap).showPicture(own ?? pictures[kind] ?? "lessonTest_png");
  }

  protected override arrange(tiles: View[]): void {
    // Numbers without a layout of their own use the one for seven; a tile beyond the last corner
    // goes to the first.
    const corners = places[tiles.length] ?? places[7]!;
    tiles.forEach((tile, i) => {
      const [x, y] = corners[i] ?? corners[0]!;
      tile.zoom = 0.88;
      // The corners are upper left ones but a tile is placed by its middle, so half its zoomed
      // size is added. A tile 300 wide at x 250 gets 250 + 300 * 0.88 / 2 = 382. The zoom has to
      // be set before this.
      tile.position.set(x + (tile.width * tile.zoom) / 2, y + (tile.height * tile.zoom) / 2);
    });
  }

  #showBadge(): void {
    // The panel can be shown again with another key, and the old badge would stay beneath the new
    // one.
    this.GP_Py.destroyChildren();
    const badge = new PyGrid();
    const key = this._curent_data;
    const isLetter = DBCenter.CurentProject === "zm";
    badge.setData(isLetter ? { img: `${key}-b_png`, type: 0 } : undefined, key, Utils.getRandom(1, 6));
    const size = isLetter ? 180 : 150;
    badge.setSize(size, size);
    this.GP_Py.addChild(badge);
  }
}
