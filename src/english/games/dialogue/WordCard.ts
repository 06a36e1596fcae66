import { WordTile } from "#english/pieces/WordTile";
import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import { card, type Tone } from "#skins/kit";

/** A picture on a card, which isn't there until it has one. x and y are its middle. */
export class WordCard extends WordTile {
  constructor(size: number, tone: Tone = "orange") {
    super("", size, card(size, size, { tone }));
    this.visible = false;
  }

  pop(word: string, scope: Scope): void {
    this.show(word);
    this.zoom = 0;
    scope.move<WordTile>(this).to({ zoom: 1 }, 800, ease.elasticInOut);
  }
}
