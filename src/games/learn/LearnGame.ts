import { Scenery } from "#core/effects/Scenery";
import { GameBase } from "#core/GameBase";
import type { View } from "#platform/view/View";

const GLIDE_MS = 200;

/** A game that can't be lost: a hand shows the child what to touch next. */
export abstract class LearnGame<Item extends object> extends GameBase<Item> {
  declare readonly GP_Finger: View;
  declare readonly Img_Finger: View;
  declare readonly xin: View;
  protected _items: Item[] = [];
  #scenery?: Scenery;

  protected override initData(): void {
    this._items = this.take("items", []);
  }

  protected override initUI(): void {
    this.#scenery ??= new Scenery(this, "game");
  }

  protected override begin(): void {
    // It comes from below.
    this.GP_Finger.position.set(667, 800);
    this.play.pulse(this.xin, 1.05, 700);
    this.play.pulse(this.Img_Finger, 2, 500);
  }

  /** The hand goes to a place that is measured in parts of the view's width and height; else beside what is taught. */
  protected pointAt(view: View, [right, down]: readonly [number, number] = [0.93, 0.86]): void {
    const { x, y, width, height } = view.boxIn(this.GP_Finger.parent!);
    this.GP_Finger.visible = true;
    this.play.move(this.GP_Finger).to({ x: x + width * right, y: y + height * down }, GLIDE_MS);
  }
}
