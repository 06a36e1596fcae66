/*
 * Builds the stage of a hopping game: a track with the lion's group on it, a word above, and
 * whatever controls the caller passes in. The controls come back under their own names, so that
 * each game can reach its buttons with their types kept. JumpSkin passes two, for hops of one and
 * two steps.
 */
import { Button } from "#platform/view/Button";
import { group, image, label, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { Pin, View } from "#platform/view/View";
import { fonts, scene, type Tone, tones } from "../kit";
import { backdrop, heartsHead, score, wordPlate } from "./frame";

export const LION_SCALE = 0.62;

/** The lion on its track, below the word, with what makes it hop. */
export function jumpScene<Controls extends Record<string, View>>(controls: Controls) {
  const back = backdrop();
  const track = group({});
  const jumper = group({});
  const plate = wordPlate({ x: 770, y: 76, most: 560 });
  // Track and jumper share this group, so a point on the track is the same point for the lion, and
  // the zoom enlarges both alike. The lion comes second and stands in front.
  const way = group({ x: 370, y: 432, zoom: 1.1 }, track, jumper);
  // The controls stay outside the scene, so that their pins refer to the board, which fills the
  // screen, and not to the scene.
  const board = group({ pin: { fill: true } }, scene(way, plate), ...Object.values(controls));
  return { ...back, board, track, jumper, plate, ...controls, L_Score: score(), ...heartsHead() };
}

/** Shows the hop, and its number. */
const hopButton = (tone: Tone, steps: number, pin: Pin) =>
  part(
    new Button(
      { width: 290, height: 136, colors: tones[tone], radius: 44, depth: 10 },
      label(steps, { size: 100, font: fonts.round, color: "#ffffff", x: -90, center: true }),
      image(`hop_${steps}_png`, { fit: [170, 106], x: 38, center: true }),
    ),
    { pin },
  );

export const JumpSkin = skin(() =>
  jumpScene({
    jumpBtn1: hopButton("blue", 1, { left: 40, bottom: 20 }),
    jumpBtn2: hopButton("orange", 2, { right: 40, bottom: 20 }),
  }),
);
