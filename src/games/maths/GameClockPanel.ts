/*
 * Leads through four fixed steps: both hands are explained, then both are shown turning. In each
 * step ask puts a finger on the hand and waits for a touch, which starts either the explanation or
 * the turning; both end in #done, which counts the step and asks the next. An explanation ends
 * with its voice, a turning with its motion.
 */
import { single } from "#core/single";
import { Skinned } from "#platform/view/Component";
import type { View } from "#platform/view/View";
import { GameClockSkin } from "#skins/games/clocks";
import { QuestionGame } from "../QuestionGame";

/** A hand is explained, or shows how it goes: so many turns, each by some degrees. */
interface Step {
  hand: "fenzhen" | "shizhen";
  voice: string;
  /**
   * Angles are in degrees. ms is the time of a single turn, and restMs the wait after the last.
   */
  turns?: { from: number; by: number; times: number; ms: number; restMs: number };
}

/**
 * The minute hand goes 15 times 6 degrees, from 12 to 3. The hour hand goes 12 times 30, a full
 * round from -150 to 210, which is the same place on the face and the one that begin gives it.
 */
const steps: Step[] = [
  { hand: "fenzhen", voice: "fenzhenDesc_1_mp3" },
  { hand: "shizhen", voice: "shizhenDesc_1_mp3" },
  {
    hand: "fenzhen",
    voice: "fenzhenDesc_2_mp3",
    turns: { from: 0, by: 6, times: 15, ms: 100, restMs: 500 },
  },
  {
    hand: "shizhen",
    voice: "shizhenDesc_2_mp3",
    turns: { from: -150, by: 30, times: 12, ms: 150, restMs: 0 },
  },
];

/** The two hands of a clock, and how they go. The child touches a hand to see more. */
export class GameClockPanel extends Skinned(GameClockSkin, QuestionGame<Step>) {
  static get Ins(): GameClockPanel {
    return single(GameClockPanel);
  }

  protected override readonly rules = { winMs: 1000 };

  /**
   * The steps are put in after the inherited set-up, so that they replace whatever items it left.
   */
  protected override initData(): void {
    super.initData();
    this._items = steps;
  }

  protected override begin(): void {
    this.clock.set(210, 0);
    // A hand may have been left while it was large.
    for (const hand of [this.clock.shizhen, this.clock.fenzhen]) hand.zoom = 1;
    for (const group of [this.fenzhenDescGroup, this.shizhenDescGroup]) group.zoom = 0;
    super.begin();
    this.play.pulse(this.Img_Finger, 2, 500);
  }

  protected override ask({ hand, voice, turns }: Step): void {
    const view = this.clock[hand];
    this.GP_Finger.position.copyFrom(view.middleIn(this.GP_Finger.parent!));
    this.GP_Finger.visible = true;
    this.GP_Finger.reach = view;
    if (turns) for (const group of [this.fenzhenDescGroup, this.shizhenDescGroup]) group.visible = false;
    this.question.tap(this.GP_Finger, () => {
      this.GP_Finger.visible = false;
      if (turns) this.#turn(view, turns, voice);
      else this.#explain(view, this[`${hand}DescGroup`], voice);
    });
  }

  #explain(hand: View, description: View, voice: string): void {
    // The turning steps hide the descriptions and begin resets just their zoom, so another round
    // must make them visible here.
    description.visible = true;
    this.play
      .move(hand)
      .to({ zoom: 1.3 }, 300)
      .wait(1000)
      .to({ zoom: 1 }, 100)
      .wait(100)
      .call(() => this.grow(description));
    // The voice starts while the hand is still large. The description grows after 300 + 1000 + 100
    // + 100 = 1500 ms, and the step is over when the voice is.
    this.question.after(200, () => this.say(voice, () => this.#done()));
  }

  #turn(hand: View, { from, by, times, ms, restMs }: NonNullable<Step["turns"]>, voice: string): void {
    hand.angle = from;
    const motion = this.question.move(hand);
    // Targets are counted from the first angle, not from where the hand is. With 500 ms between
    // turns, the minute hand takes 15 × 100 + 14 × 500 + 500 = 9000 ms until the step is done.
    for (let i = 1; i <= times; i++) {
      if (i > 1) motion.wait(500);
      motion.to({ angle: from + i * by }, ms);
    }
    motion.wait(restMs).call(() => this.#done());
    this.question.after(400, () => this.say(voice));
  }

  #done(): void {
    this.countStep();
    this.next();
  }
}
