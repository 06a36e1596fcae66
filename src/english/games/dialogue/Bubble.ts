import { WordPlate } from "#english/pieces/WordPlate";
import { clamp } from "#platform/clamp";
import { Shape } from "#platform/view/Shape";
import { View } from "#platform/view/View";
import { tones } from "#skins/kit";

const PLATE_ZOOM = 0.86;
const TAIL = 22;
/** Of the scene, less a margin in which the bubble can swell. */
const [LEFT, RIGHT] = [36, 1298];

/** A line above the one who says it. x and y are the tip of its tail; without a text it isn't there. */
export class Bubble extends View {
  readonly #plate = new WordPlate({ least: 200, most: 1200, size: 58 });
  /** Who says the line, or said the last one. */
  speaker?: View;

  constructor() {
    super();
    const tail = new Shape();
    tail.draw.poly([-24, -TAIL - 2, 24, -TAIL - 2, 0, 0]).fill(tones.blue[0]);
    tail.draw.poly([-21, -TAIL - 8, 21, -TAIL - 8, 0, -9]).fill("#fffdf6");
    this.addChild(this.#plate, tail);
    this.#plate.zoom = PLATE_ZOOM;
    this.#plate.y = -TAIL - 47 * PLATE_ZOOM;
    this.eventMode = "none";
    this.visible = false;
  }

  get text(): string {
    return this.visible ? this.#plate.text : "";
  }

  show(text: string, speaker: View): void {
    this.visible = true;
    this.speaker = speaker;
    this.x = speaker.x;
    this.rise(0);
    this.#plate.text = text;
    const half = (this.#plate.width * PLATE_ZOOM) / 2;
    this.#plate.x = clamp(this.x, LEFT + half, RIGHT - half) - this.x;
  }

  /** So far above the head of its speaker, when that stands. */
  rise(by: number): void {
    if (!this.speaker) return;
    const { y, height, zoom } = this.speaker;
    this.y = y - (height + by) * zoom;
  }

  hide(): void {
    this.visible = false;
  }
}
