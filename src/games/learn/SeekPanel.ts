import { GameSeekSkin, type Spot } from "../../../resource/eui_skins/games/covers";
import { Scenery } from "../../core/effects/Scenery";
import { SoundManager } from "../../core/SoundManager";
import { single } from "../../core/single";
import { Utils } from "../../core/Utils";
import type { WordItem } from "../../course/records";
import { chance } from "../../platform/chance";
import { Motion } from "../../platform/Motion";
import { Scope } from "../../platform/Scope";
import { stage } from "../../platform/stage";
import { Skinned } from "../../platform/view/Component";
import { RatedGame } from "../RatedGame";

const POINTS = 10;

/** Cards peep out of their hiding places: catch them, but not the bombs. */
export class SeekPanel extends Skinned(GameSeekSkin, RatedGame<WordItem>) {
  static get Ins(): SeekPanel {
    return single(SeekPanel);
  }

  protected override readonly rules = { music: "bgm_7_mp3", grounds: ["dsbg10_png", "dsbg08_png"] };
  readonly #scenery = new Scenery(this, "game");
  /** Lasts until the card is caught or the next one comes. */
  #catch = new Scope();
  #speed = 2;

  protected override initData(): void {
    super.initData();
    this.#speed = this.take("speed", 2);
  }

  protected override initUI(): void {
    super.initUI();
    for (const { hidden } of this.spots) hidden.visible = false;
    this.#scenery.walk(this.scope);
  }

  protected override begin(): void {
    super.begin();
    this.L_Score.init(this.take("score", 400), () => this.win());
    this.play.every(2000 / this.#speed, () => this.#peep());
  }

  #peep(): void {
    const item = this.#draw();
    if (!item) return;
    const spot = this.spots[Utils.getRandom(0, this.spots.length)]!;
    const { hidden, out } = spot;
    Motion.stopAll(hidden);
    hidden.cell.setData(item);
    Object.assign(hidden, { x: 0, y: 0, alpha: 0, zoom: 1, visible: true });
    SoundManager.playEffect("drop_mp3");
    this.scope
      .move(hidden)
      .to({ ...out, alpha: 1 }, 500 / this.#speed)
      .wait(1000 / this.#speed)
      .to({ x: 0, y: 0, alpha: 0 }, 500 / this.#speed)
      .call(() => {
        hidden.visible = false;
      });
    this.#catch.end();
    this.#catch = this.play.child();
    this.#catch.tap(hidden, () => {
      this.#catch.end();
      this.#judge(item, spot);
    });
  }

  /** Mostly something to catch. */
  #draw(): WordItem | undefined {
    const lists = [this._items, this.take("interferenceItems", [])];
    if (chance.random() <= 0.3) lists.reverse();
    const list = lists.find(({ length }) => length > 0) ?? [];
    return list[Utils.getRandom(0, list.length)];
  }

  #judge({ id, sound }: WordItem, spot: Spot): void {
    const { hidden } = spot;
    if (this._items.some((item) => item.id === id)) {
      Utils.btnClickEff(hidden, true, false);
      this.splashEffectFun(hidden);
      SoundManager.playEffect("buling_mp3");
      this.say(sound);
      this.L_Score.add(POINTS, hidden.middleIn(stage.root));
      return;
    }
    SoundManager.playEffect("bomb_mp3");
    hidden.visible = false;
    const bang = Utils.playDb("za", spot, { motion: "", x: hidden.x, y: hidden.y, scaleX: 0.8 });
    const end = this.scope.own(() => bang?.destroy({ children: true }));
    this.scope.after(500, () => end.stop());
    this.L_Score.sub(POINTS);
    if (this.lives > 0) this.L_Blood.sub();
  }
}
