import { WordTile } from "#english/pieces/WordTile";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";
import { card } from "#skins/kit";

/** A picture on a card, which isn't there until it has one. x and y are its middle. */
export class WordCard extends WordTile {
  constructor(size: number, frame: View = card(size, size)) {
    super("", size, frame);
    this.visible = false;
  }

  pop(word: string, scope: Scope): void {
    this.show(word);
    this.zoom = 0;
    scope.move<WordTile>(this).to({ zoom: 1 }, 800, ease.elasticInOut);
  }
}
