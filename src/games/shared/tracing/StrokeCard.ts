import { ColorData } from "#core/constants";
import { SoundManager } from "#core/SoundManager";
import type { Scope, Touch } from "#platform/Scope";
import { stage } from "#platform/stage";
import { Component, Skinned } from "#platform/view/Component";
import { StrokeCardSkin } from "#skins/games/strokes";
import { ink } from "./ink";
import type { Point } from "./lines";
import { Pen } from "./Pen";
import { StrokeStep } from "./StrokeStep";
import { SHEET, type Writing } from "./writing";

/** A sheet with a letter or a number on it, which the child traces stroke by stroke. */
export abstract class StrokeCard extends Skinned(StrokeCardSkin, Component) {
  /** The strokes of a text. */
  protected abstract readonly write: (text: string) => Writing;
  /** Strokes show their markers before their turn, too. */
  protected readonly marksAll: boolean = false;
  protected readonly color: number = ColorData.Blue;
  /** Heard after each stroke. */
  protected readonly praise: string = "coin_mp3";
  #pen?: Pen<StrokeStep>;

  constructor() {
    super();
    this.sized(SHEET.width, SHEET.height);
  }

  /** The stroke to be traced now. */
  get step(): StrokeStep | undefined {
    return this.#pen?.piece;
  }

  /** Shows what is to be written and has it traced, as long as the scope lasts. */
  setData(text: string, play: Scope, onFinish: () => void): void {
    const pen = new Pen(this.#show(this.write(text)), () => {
      this.#start(play);
      if (!this.step) onFinish();
      SoundManager.playEffect(this.praise);
    });
    this.#pen = pen;
    this.#start(play);
    play.touch(this, {
      begin: (touch) => pen.down(touch.finger, this.#at(touch)),
      move: (touch) => pen.move(touch.finger, this.#at(touch)),
      end: (touch) => pen.up(touch.finger),
    });
  }

  #show({ strokes, guides }: Writing): StrokeStep[] {
    for (const layer of [this.GP_Letter, this.GP_Marks]) layer.destroyChildren();
    this.guides.draw.clear();
    this.edge.draw.clear();
    for (const line of guides) ink(this.guides, line, 3, "#a8dcc0");
    for (const { way, pen } of strokes) ink(this.edge, way, pen + 14, "#a9cdf5");
    const steps = strokes.map((stroke, i) => new StrokeStep(stroke, i + 1, this.color));
    for (const step of steps) {
      step.mark(this.marksAll);
      this.#raise(step);
    }
    return steps;
  }

  /** The stroke whose turn it is lies above the others. */
  #start(play: Scope): void {
    if (!this.step) return;
    this.#raise(this.step);
    this.step.start(play);
  }

  #raise(step: StrokeStep): void {
    this.GP_Letter.addChild(step);
    this.GP_Marks.addChild(step.marks);
  }

  #at(touch: Touch): Point {
    const { x, y } = this.GP_Letter.toLocal(touch, stage.root);
    return [x, y];
  }
}
