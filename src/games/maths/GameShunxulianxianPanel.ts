/*
 * Lets the child touch numbers in rising or falling order. initData sorts the items and cuts them
 * to the number of keys, begin deals them to shuffled keys in #open, and ask lets the keys still
 * in #open answer for the number that is due. #reach takes the touched key out, joins it to #last
 * with a line and moves on.
 */
import { single } from "#core/single";
import { Utils } from "#core/Utils";
import { Skinned } from "#platform/view/Component";
import { GameShunxulianxianSkin } from "#skins/games/link";
import { QuestionGame } from "../QuestionGame";
import { LinkLine } from "../shared/LinkLine";
import type { NumberTile } from "./NumberTile";

const tasks = {
  up: "请将数字按从小到大的顺序连起来_mp3",
  down: "请将数字按从大到小的顺序连起来_mp3",
};

/** Touch the numbers in their order; a line joins them. */
export class GameShunxulianxianPanel extends Skinned(GameShunxulianxianSkin, QuestionGame<number>) {
  static get Ins(): GameShunxulianxianPanel {
    return single(GameShunxulianxianPanel);
  }

  protected override readonly rules = { winMs: 1000 };
  /** The keys that are still to be touched, and their numbers. */
  #open = new Map<NumberTile, number>();
  #last?: NumberTile;

  get #goesUp(): boolean {
    return this.GameData.order === 0;
  }

  protected override initData(): void {
    super.initData();
    const up = [...this._items].sort((a, b) => a - b);
    // Cut after ordering: 7, 3, 9, 5 on three keys gives 3, 5, 7 going up, but 9, 7, 5 going down.
    this._items = (this.#goesUp ? up : up.reverse()).slice(0, this.keys.length);
  }

  protected override begin(): void {
    const places = Utils.shuffle([...this.keys]);
    // Filled before super.begin(), since ask reads it. The tile is the key, so equal numbers each
    // keep their own entry.
    this.#open = new Map(this._items.map((number, i) => [places[i]!, number]));
    this.#last = undefined;
    for (const key of this.keys) key.visible = this.#open.has(key);
    for (const [key, number] of this.#open) {
      key.value = number;
      key.draw(false);
    }
    super.begin();
    this.play.after(1000, () => this.say(this.#goesUp ? tasks.up : tasks.down));
  }

  protected override ask(next: number): void {
    for (const [key, number] of this.#open) {
      // Of two tiles with the same number either is right, and the other stays open for the next
      // question.
      this.letAnswer(key, number === next, () => this.#reach(key, number));
    }
  }

  #reach(key: NumberTile, number: number): void {
    const last = this.#last;
    this.#last = key;
    this.#open.delete(key);
    key.draw(true);
    this.say(`sound_${number}_mp3`);
    const pass = () => this.flash(true);
    // Blinks on play, as next() leaves this question at once. The first tile has no line to wait
    // for and passes right away.
    if (last) this.#join(last, key).blink(this.play, pass);
    else pass();
    this.countStep();
    this.next();
  }

  #join(one: NumberTile, other: NumberTile): LinkLine {
    const line = new LinkLine(one.middleIn(this.lines), other.middleIn(this.lines), true);
    this.lines.addChild(line);
    this.play.own(() => line.destroy({ children: true }));
    return line;
  }
}
