import { updateRenderGroupTransforms } from "pixi.js";
import { clock } from "#platform/clock";
import { stage } from "#platform/stage";
import type { View } from "#platform/view/View";
import { heard } from "./heard";

type Phase = "down" | "move" | "up" | "cancel";

/** The fingers on the glass. */
const touching = new Set<number>();

/** What a finger does on the stage, as the browser reports it, and when it did so. */
export function finger(phase: Phase, x: number, y: number, pointerId = 1, at = clock.now): void {
  // Touches are matched with where things stood when the stage was last drawn; drawing itself would take long.
  updateRenderGroupTransforms(stage.root.renderGroup, true);
  stage.isUnseen = false;
  const canvas = stage.renderer.canvas as HTMLCanvasElement;
  const frame = canvas.getBoundingClientRect();
  const place = stage.root.toGlobal({ x, y });
  const event = { pointerId, pointerType: "touch", clientX: frame.x + place.x, clientY: frame.y + place.y };
  const button = phase === "down" || phase === "up" ? 0 : -1;
  if (phase !== "move") touching.delete(pointerId);
  const isPrimary = touching.size === 0;
  if (phase === "down") touching.add(pointerId);
  const report = new PointerEvent(`pointer${phase}`, { ...event, button, bubbles: true, isPrimary });
  canvas.dispatchEvent(Object.defineProperty(report, "timeStamp", { value: at }));
}

/** The finger that aims while another one shoots. */
const AIMING = 3;
let isAiming = false;

/** A small child's hand. */
export const hand = {
  /** It taps whatever answers again, so long after the first time, and so often. */
  again: 0,
  times: 1,
  /** The finger that aims stays on the glass. */
  rests: false,
  last: { x: 0, y: 0 },
  calm(): void {
    hand.again = 0;
    hand.times = 1;
    hand.rests = false;
    if (isAiming) finger("cancel", 0, 0, AIMING);
    isAiming = false;
  },
};

/** A short touch. */
export function tapAt(x: number, y: number): void {
  const before = heard.length;
  hand.last = { x, y };
  finger("down", x, y);
  finger("up", x, y);
  if (!hand.again || heard.length === before) return;
  for (let i = 0; i < hand.times; i++) {
    clock.advance(hand.again);
    finger("down", x, y);
    finger("up", x, y);
  }
}

/** Goes on tapping where it has tapped last, as a child does that hasn't seen what is new. */
export function tapOn(): void {
  const { x, y } = hand.last;
  for (let i = 0; i < 3; i++) {
    clock.advance(450);
    tapAt(x, y);
  }
}

/** A short touch in the middle of a view, if it can be seen there. */
export function tap(view: View): void {
  const { x, y } = view.middleIn(stage.root);
  tapAt(x, y);
}

/** Turns a bow or a cannon to a view. */
export function aimAt(view: View): void {
  const { x, y } = view.middleIn(stage.root);
  finger(isAiming ? "move" : "down", x, y, AIMING);
  isAiming = hand.rests;
  if (!isAiming) finger("up", x, y, AIMING);
}

/** So long that the next tap isn't the last one's second half. */
export const liftHand = (): void => clock.advance(600);
