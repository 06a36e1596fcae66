import { WordTile } from "#english/pieces/WordTile";
import type { Topic } from "#english/topics";
import { showDuring, swell } from "#games/shared/motions";
import { shuffle } from "#platform/chance";
import type { Timer } from "#platform/clock";
import { Skinned } from "#platform/view/Component";
import { DrumFallSkin } from "#skins/english/falling";
import type { Drum } from "./Drum";
import { PointsPage } from "./PointsPage";

const SIZE = 150;
/** How near to the line a picture's middle must be. */
const BAND = SIZE - 20;
/** A picture starts so far above the scene, and ends so far below it. */
const BEYOND = 200;
/** After so many pictures their order begins again. */
const PICTURES = 20;

const START_MS = 1000;
const DROP_MS = 2000;
const FALL_MS = 8000;
const MARK_MS = 500;
const WORD_MS = 800;

/** Whose plain ground a topic plays on. */
const grounds: Partial<Record<Topic, Topic>> = {
  sports: "sports",
  ocean: "ocean",
  animal: "animal",
  family: "family",
  farm: "farm",
  body: "colors",
};

/** Pictures fall in pairs; the child beats the drum that shows one of them while it crosses the line. */
export class GameDrumFallPage extends Skinned(DrumFallSkin, PointsPage) {
  protected override readonly endTime = 1500;
  protected readonly goals = [120, 150];
  protected readonly beatSound: string = "touch_mp3";
  protected readonly plainGround: string = "SimpleBack";
  #increaseNum = 0;
  #wordShown?: Timer;

  protected override get levelTime(): number {
    return 600;
  }

  protected override get background(): string {
    const ground = grounds[this.topic];
    return ground ? `${ground}${this.plainGround}_jpg` : `${this.topic}DrumFallBg_png`;
  }

  /** Those that a beat can hit. */
  get onLine(): WordTile[] {
    return (this.fallContainer.children as WordTile[]).filter(
      ({ y }) => Math.abs(y - this.checkLine.y) < BAND,
    );
  }

  protected deal(): void {
    const drummed = shuffle([...this.levelWords]);
    this.drumList.forEach((drum, i) => {
      drum.word = drummed[i]!;
      drum.listen(this.play, () => this.#judge(drum));
    });
    showDuring(this.play, this.lane, ...this.drumList);
    this.checkLine.zoom = 1;
    this.play.pulse(this.checkLine, 1.05, 500);
    this.play.own(() => this.fallContainer.destroyChildren());
    const falling = shuffle([...this.levelWords]);
    this.play.after(START_MS, () => this.play.every(DROP_MS, () => this.#drop(falling)));
  }

  #drop(words: string[]): void {
    const { fallContainer } = this;
    this.#increaseNum = (this.#increaseNum + 2) % PICTURES;
    [SIZE / 2, fallContainer.width - SIZE / 2].forEach((x, i) => {
      const tile = fallContainer.addChild(new WordTile(words[(this.#increaseNum + i) % words.length]!, SIZE));
      tile.position.set(x, -BEYOND);
      this.play
        .move(tile)
        .to({ y: fallContainer.height + BEYOND }, FALL_MS)
        .call(() => tile.destroy({ children: true }));
    });
  }

  #judge({ word }: Drum): void {
    this.sound(this.beatSound);
    const hit = this.onLine.find((tile) => tile.word === word);
    if (!hit) return;
    swell(hit, this.level, 1.2, 200);
    this.marks.show(true, this.level, MARK_MS);
    this.addScore(hit);
    this.nameWord(word);
    this.#wordShown?.stop();
    this.#wordShown = this.level.after(WORD_MS, () => {
      this.plate.text = "";
    });
  }
}
