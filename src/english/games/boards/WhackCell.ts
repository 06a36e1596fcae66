import { WordTile } from "#english/pieces/WordTile";
import { ease } from "#platform/ease";
import { Motion } from "#platform/Motion";
import type { Scope } from "#platform/Scope";
import { box, group, image, part } from "#platform/view/build";
import { View } from "#platform/view/View";
import { burrow } from "#skins/games/burrow";

/** Comes up in place of a word. */
export const BOMB = "boom";

/** Where what comes up is out of sight, and where it waits. */
const DOWN = 70;
const UP = -245;
/** Where the hamster looks over its card, and where it ducks behind it. */
const HEAD = { looking: 42, ducked: 150 };

/** A hole, from which a hamster holds up a word's picture for a while. x and y are the middle of the opening. */
export class WhackCell extends View {
  protected readonly riseMs: number = 500;
  protected readonly sinksAfter: number = 3000;

  objString = "";
  readonly img = part(WordTile.blank(180), { x: 90, y: 180 });
  readonly #hamster = image("dishu_png", { x: 90, center: true, fit: 140 });
  readonly #bomb = group(
    { x: 90, y: 180 },
    // It is as dark as the hole.
    box(170, 170, { center: true, radius: 85, color: "#ffe66b", border: { color: "#f0363f", width: 8 } }),
    image("boom_png", { center: true, fit: 130 }),
  );
  readonly #content = group(
    { x: -90, y: DOWN, width: 180, height: 270 },
    this.#hamster,
    this.img,
    this.#bomb,
  );

  constructor() {
    super();
    this.addChild(burrow(this.#content));
  }

  /** From the beginning of a wave until its pictures are gone. */
  get waveMs(): number {
    return this.sinksAfter + this.riseMs;
  }

  /** Comes up and sinks again in `shown`; as long as `round` lasts it can be hit, once. */
  init(word: string, shown: Scope, round: Scope, whacked: () => void): void {
    const { riseMs, sinksAfter } = this;
    this.objString = word;
    this.img.show(word);
    this.#bomb.visible = word === BOMB;
    for (const view of [this.img, this.#hamster]) view.visible = word !== BOMB;
    Motion.stopAll(this.#hamster);
    this.#hamster.y = HEAD.looking;
    shown
      .move(this.#content)
      .to({ y: UP }, riseMs, ease.backOut)
      .wait(sinksAfter - riseMs)
      .to({ y: DOWN }, riseMs);
    const touches = round.touch(this.#content, {
      begin: () => {
        touches.stop();
        this.#bomb.visible = false;
        shown.move(this.#hamster).to({ y: HEAD.ducked }, 150);
        whacked();
      },
    });
  }
}

/** The same, but quicker. */
export class SmashCell extends WhackCell {
  protected override readonly riseMs = 300;
  protected override readonly sinksAfter = 1500;
}
