import { Container, Matrix, Rectangle, Sprite, Texture } from "pixi.js";
import type { Timer } from "../clock";
import type { FigureData, MotionData, SlotData } from "../resources/bundle";
import { missing } from "../resources/missing";
import { res } from "../resources/Resources";
import { View } from "../view/View";
import { Rig } from "./Rig";
import { Run } from "./Run";

const matrix = new Matrix();

/** A figure that moves. It stands on its origin, and its size is that of its data, whatever it is doing. */
export class Figure extends View {
  /** Nothing when there is no such figure. */
  static make(name: string): Figure | undefined {
    const data = res.figure(name);
    return data && new Figure(name, data);
  }

  #body = new Container({ interactiveChildren: false });
  #slots: Container[];
  #rig: Rig;
  #motion?: MotionData;
  #run?: Run;
  #shown = -1;
  #onLoop = new Set<() => void>();

  private constructor(
    name: string,
    readonly data: FigureData,
  ) {
    super({ label: name });
    this.#rig = Rig.of(data);
    this.#slots = data.slots.map((slot) => {
      const holder = new Container();
      if (slot.picture) holder.addChild(sprite(slot.picture, slot, slot.anchor));
      return holder;
    });
    this.#body.addChild(...this.#slots);
    this.addChild(this.#body);
    this.sized(data.width, data.height);
    this.#pose();
    // Only what is on the stage is posed.
    this.onRender = () => {
      if (this.#run && this.#run.time !== this.#shown) this.#pose();
    };
  }

  get isPlaying(): boolean {
    return this.#run?.isPlaying ?? false;
  }

  /** Plays a motion from its start, so many times, 0 for ever; without times, as often as its data say. */
  play(motion = this.data.motion, times?: number): this {
    const next = this.data.motions[motion];
    if (!next) {
      missing.report("motion", `${motion} of ${this.label}`);
      return this;
    }
    this.stop();
    this.#motion = next;
    this.#run = new Run(next.duration, times ?? next.times);
    this.#shown = -1;
    this.#listen();
    return this;
  }

  /** Holds the pose. */
  stop(): this {
    this.#run?.stop();
    return this;
  }

  /** Hears the end of every loop of every motion. A listener given twice hears it once. */
  onLoop(heard: () => void): Timer {
    this.#onLoop.add(heard);
    this.#listen();
    return {
      stop: () => {
        this.#onLoop.delete(heard);
        this.#listen();
      },
    };
  }

  /** Puts another picture, by its key, or anything else in the place of a slot's own, with its middle on the pivot. */
  setSlot(name: string, content: string | Container): this {
    const i = this.data.slots.findIndex((slot) => slot.name === name);
    const slot = this.#slots[i];
    if (!slot) return this;
    slot.removeChildren();
    slot.addChild(typeof content === "string" ? sprite(content, this.data.slots[i]!) : content);
    return this;
  }

  override box(): Rectangle {
    const above = this.data.above ?? 1;
    return new Rectangle(-this.width / 2, -this.height * above, this.width, this.height);
  }

  override layout(): void {
    super.layout();
    this.#body.scale.set(this.width / this.data.width, this.height / this.data.height);
  }

  override destroy(options?: Parameters<View["destroy"]>[0]): void {
    this.stop();
    super.destroy(options);
  }

  #listen(): void {
    if (this.#run) this.#run.onRound = this.#onLoop.size > 0 ? () => this.#tell() : undefined;
  }

  #tell(): void {
    for (const heard of [...this.#onLoop]) heard();
  }

  #pose(): void {
    this.#shown = this.#run?.time ?? 0;
    this.#rig.pose(this.#motion, this.#shown).forEach((pose, i) => {
      const slot = this.#slots[i]!;
      slot.setFromMatrix(matrix.set(pose.a, pose.b, pose.c, pose.d, pose.tx, pose.ty));
      slot.alpha = pose.alpha;
    });
  }
}

function sprite(picture: string, { width }: SlotData, [x, y] = [0.5, 0.5]): Sprite {
  const made = new Sprite({ texture: res.texture(picture) ?? Texture.EMPTY, anchor: { x, y } });
  if (width && made.texture !== Texture.EMPTY) made.scale.set(width / made.texture.width);
  return made;
}
