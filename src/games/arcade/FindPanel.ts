/*
 * Lays the same items out in two pictures and hides one copy of each item that is marked as
 * different. Each pair of cards is handled as one: a tap on either twin leads to the same check
 * against the set of open differences. That set drives the game, as a tap on a pair outside it
 * costs a life and emptying it wins.
 */
import { single } from "#core/single";
import type { FindItem } from "#course/items";
import { chance } from "#platform/chance";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { GameFindSkin, ring } from "#skins/games/find";
import { RatedGame } from "../RatedGame";
import { ItemCard } from "../shared/ItemCard";
import { ItemCell } from "../shared/ItemCell";
import { scatter } from "../shared/scatter";

const SIDE = 80;
const GAP = 5;

/** An item as it stands in both pictures. */
type Twins = ItemCard<FindItem>[];

/** Two pictures of the same things, but each lacks some of them. */
export class FindPanel extends Skinned(GameFindSkin, RatedGame<FindItem>) {
  static get Ins(): FindPanel {
    return single(FindPanel);
  }

  protected override readonly rules = { music: "bgm_12_mp3", grounds: ["dsbg02_png", "dsbg05_png"] };
  /** Those of whom one can't be seen yet. */
  readonly differences = new Set<Twins>();

  protected override begin(): void {
    super.begin();
    // Falls back to the first map when the number asked for has none.
    const chosen = this.maps[this.take("map", 0)] ?? this.maps[0]!;
    for (const map of this.maps) map.visible = map === chosen;
    this.#deal(chosen.halves);
  }

  #deal(halves: View[]): void {
    for (const half of halves) half.destroyChildren();
    this.differences.clear();
    const search = this.play.child();
    // The places are worked out once, from the first half, and used for both, so twins stand at
    // the same spot in their pictures.
    const places = scatter(this._items.length, SIDE, GAP, halves[0]!);
    this._items.forEach((item, i) => {
      const twins: Twins = halves.map((half) => {
        const card = new ItemCard(ring(SIDE), new ItemCell<FindItem>(SIDE));
        card.surface.visible = false;
        card.cell.setData(item);
        card.position.copyFrom(places[i]!);
        half.addChild(card);
        search.tap(card, () => this.#touch(twins, search));
        return card;
      });
      if (item.same) return;
      // The cell is only made transparent: its card stays in place and keeps its tap handler, so
      // the child can also touch the empty spot.
      twins[chance.random() > 0.5 ? 0 : 1]!.cell.alpha = 0;
      this.differences.add(twins);
    });
  }

  #touch(twins: Twins, search: Scope): void {
    stage.secondTap.ignore();
    // Deleting also tests: it gives true just once for each difference. A pair without a
    // difference and one already found both take the branch below.
    if (!this.differences.delete(twins)) {
      this.L_Blood.sub();
      this.flash(false);
      return;
    }
    for (const { cell, surface } of twins) {
      surface.visible = true;
      cell.alpha = 1;
      cell.zoom = 0;
      this.scope.move(cell).to({ zoom: 1 }, 600, ease.elasticOut);
    }
    this.say(twins[0]!.Data!.sound);
    if (this.differences.size > 0) return;
    // Ends all taps before the win is awaited, so a late touch can't cost a life any more.
    search.end();
    this.winWhenSaid();
  }
}
