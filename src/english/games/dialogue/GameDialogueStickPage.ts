/*
 * Leads through a level one fruit at a time: two speakers talk about it, then the tray offers its
 * piece for dragging to the silhouette. Placing it ends that round, and after a pause the rest of
 * the list is handed on, until none is left and the level is done.
 */
import { ClockPage } from "#english/ClockPage";
import { Silhouette } from "#english/pieces/Silhouette";
import { questionOf, sentenceOf } from "#english/sentences";
import type { Levels } from "#english/words";
import { Skinned } from "#platform/view/Component";
import { StickDialogueSkin } from "#skins/english/dialogue";
import type { Turn } from "./Cast";
import { TaskExchange } from "./Exchange";
import { stickScript } from "./scripts";

const SIZE = 160;
const PITCH = 196;
const PAUSE_MS = 2000;

/** Two talk about a fruit, and the child drags it to its white shape on the stall. */
export class GameDialogueStickPage extends Skinned(StickDialogueSkin, ClockPage) {
  protected override readonly endTime = 100;

  protected override get objImages(): Levels {
    return stickScript.words;
  }

  protected override init(): void {
    this.sky.start(this.scope);
    super.init();
  }

  protected deal(): void {
    const shapes = this.levelWords.map((word) => new Silhouette(word, SIZE));
    this.fruit.destroyChildren();
    // Centres the row around 0: three shapes stand at -196, 0 and 196.
    for (const [i, shape] of shapes.entries())
      this.fruit.addChild(shape).x = (i - (shapes.length - 1) / 2) * PITCH;
    this.#talkAbout(shapes);
  }

  /** About the first of those that are left. */
  #talkAbout([shape, ...others]: Silhouette[]): void {
    if (!shape) return;
    const { set, speakers } = stickScript;
    const [asker, answerer] = this.cast.speakers;
    const question = { speaker: asker!, line: questionOf(set, shape.word) };
    const answer = { speaker: answerer!, line: sentenceOf(set, shape.word) };
    const round = this.newRound();
    const placed = () => {
      // Ends the taps on the speakers and the finger before the answer is said. The voice hangs on
      // the scope given to enter, not on the round, so it can still be heard.
      round.end();
      shape.reveal();
      this.#goOn(answer, others);
    };
    this.cast.bubble.hide();
    // Has to come before the start, as the lines sound in the scope that is set here.
    this.cast.enter(speakers[this.currentLevel]!, this.sounding);
    new TaskExchange(this.cast, round, [question, answer], {
      // Comes after the first hearing only, so listening again doesn't offer the piece twice.
      heard: () => this.tray.offer(shape, round, { placed }),
    }).start();
  }

  #goOn(answer: Turn, left: Silhouette[]): void {
    this.sound("touch_mp3");
    // After the last fruit the level ends at once, without the answer and the leap.
    if (left.length === 0) {
      this.done();
      return;
    }
    this.cast.say(answer);
    this.cast.jump(2);
    // The round has already ended, so the pause runs on the scope of the play.
    this.play.after(PAUSE_MS, () => this.#talkAbout(left));
  }
}
