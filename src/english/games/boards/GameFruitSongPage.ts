import { screens } from "#core/screens";
import { Utils } from "#core/Utils";
import { showDuring } from "#games/shared/motions";
import { ease } from "#platform/ease";
import type { Figure } from "#platform/figure/Figure";
import type { Scope } from "#platform/Scope";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { FruitSongSkin, SINGERS } from "#skins/english/songs";
import { fruitSong } from "./fruitSong";
import { SongPage } from "./SongPage";

const LINE_MS = 5500;
/** When a line's apple and its banana come. */
const FRUIT_MS = [2500, 3000];

/** Three animals take turns with the lines of the fruit song, and each line brings an apple and a banana. */
export class GameFruitSongPage extends Skinned(FruitSongSkin, SongPage) {
  protected readonly song = fruitSong;
  readonly #singers = SINGERS.flatMap(({ name, ...at }) => Utils.playDb(name, this.choir, at) ?? []);

  protected override init(): void {
    super.init();
    this.sky.start(this.scope, 100_000);
    this.scope.tap(this.nextLevel, () => this.enterNextGame());
  }

  /** The lesson counts, sung or not. */
  override closePage(): void {
    this.finishLesson();
    super.closePage();
  }

  enterNextGame(): void {
    this.closePage();
    screens.get("categoryFruitPage").enterGameSentenceRotate();
  }

  protected repeatPlaySong(singing: Scope): void {
    showDuring(singing, this.choir);
    this.#playAll("idle");
    const { lines } = fruitSong;
    const pairs = this.apples.length;
    // The fruit gathers through the song's first half, and anew through its second.
    const halves = [singing.child(), singing.child()];
    singing.after(lines[pairs - 1]!.at + LINE_MS, () => halves[0]!.end());
    lines.forEach((line, i) => {
      singing.after(line.at, () => {
        const turn = singing.child();
        this.lyrics.sing(line, turn);
        this.#lead(this.#singers[i % SINGERS.length], turn);
        this.#grow([this.apples[i % pairs]!, this.bananas[i % pairs]!], halves[Math.floor(i / pairs)]!);
        turn.after(LINE_MS, () => {
          turn.end();
          this.#playAll(i === lines.length - 1 ? "jump" : "idle");
        });
      });
    });
  }

  protected override onSongEnd(): void {
    this.nextLevel.visible = true;
  }

  /** The bubble points at who sings. */
  #lead(singer: Figure | undefined, turn: Scope): void {
    if (!singer) return;
    singer.play("speak");
    this.tail.x = singer.x;
    showDuring(turn, this.tail);
  }

  #grow(pair: View[], shown: Scope): void {
    showDuring(shown, ...pair);
    pair.forEach((fruit, i) => {
      fruit.zoom = 0;
      shown.move(fruit).wait(FRUIT_MS[i]!).to({ zoom: 1 }, 1000, ease.elasticInOut);
    });
  }

  #playAll(motion: string): void {
    for (const singer of this.#singers) singer.play(motion);
  }
}
