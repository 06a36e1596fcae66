import { SoundManager } from "#core/SoundManager";
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import type { WordItem } from "#course/records";
import { chance } from "#platform/chance";
import { Motion } from "#platform/Motion";
import { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import { disc, GameCutSkin } from "#skins/games/tapping";
import { ScoreGame } from "../ScoreGame";
import type { ItemCard } from "../shared/ItemCard";

const PERIOD = 3500;
/** From the throw to the highest point, and down again as long. */
const RISE = 1800;
const BELOW = 1000;
const HIGHEST = 190;

/** Some cards are thrown up, and one of them is named: touch it while it flies. */
export class CutPanel extends Skinned(GameCutSkin, ScoreGame) {
  static get Ins(): CutPanel {
    return single(CutPanel);
  }

  protected override readonly rules = { music: "bgm_12_mp3", grounds: ["dsbg01_png", "dsbg06_png"] };
  #volley = new Scope();
  #named?: WordItem;

  override isRight({ id }: WordItem): boolean {
    return id === this.#named?.id;
  }

  protected override initData(): void {
    super.initData();
    this.lives = this.take("blood", 3);
    this.goal = this.take("score", 100);
  }

  protected override initUI(): void {
    super.initUI();
    this.GP_Content.width = stage.sceneWidth;
  }

  protected override begin(): void {
    super.begin();
    this.play.every(PERIOD, () => this.#throw());
    this.#throw();
  }

  #throw(): void {
    this.#volley.end();
    const target = this.draw(this._items);
    if (!target) return;
    this.#named = target;
    this.#volley = this.play.child();
    this.#volley.own(() => {
      this.GP_Content.destroyChildren();
    });
    this.say(target.sound);
    const others = Array.from({ length: target.interferenceNum || 3 }).flatMap(
      () => this.draw(this.others) ?? [],
    );
    const items = Utils.shuffle([target, ...others]);
    // The farther left, the farther to the left: so none comes to cover another.
    const drifts = items.map(() => 180 * (chance.random() - 0.5)).sort((a, b) => a - b);
    const touches = this.#volley.child();
    items.forEach((item, i) => {
      const card = disc();
      card.cell.setData(item);
      card.position.set((this.GP_Content.width * (i + 1)) / (items.length + 1), BELOW);
      this.GP_Content.addChild(card);
      this.#fly(card, drifts[i]!);
      this.#volley.after(i * 200, () => SoundManager.playEffect("throw_mp3"));
      touches.touch(card, {
        begin: () => {
          touches.end();
          this.#catch(card, item);
        },
      });
    });
  }

  /** `drift` is how far it gets sideways in a second. */
  #fly(card: ItemCard, drift: number): void {
    // Upright at the top, and never far from it: a "p" on its head is a "d".
    const turn = 60 * (chance.random() - 0.5);
    card.angle = -turn;
    this.#volley.move(card).to({ x: card.x + (drift * 2 * RISE) / 1000, angle: turn }, 2 * RISE);
    this.#volley
      .move(card)
      .to({ y: HIGHEST }, RISE, (t) => t * (2 - t))
      .to({ y: BELOW }, RISE, (t) => t * t);
  }

  #catch(card: ItemCard, item: WordItem): void {
    Motion.stopAll(card);
    this.#volley
      .move(card)
      .to({ zoom: 1.5 }, 300)
      .to({ zoom: 1 }, 300)
      .call(() => {
        card.visible = false;
      });
    if (this.isBomb(item)) {
      card.visible = false;
      this.explode(card);
    }
    this.flash(this.isRight(item));
    this.count(item, card);
  }
}
