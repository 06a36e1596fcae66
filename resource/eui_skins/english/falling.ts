import { Drum } from "#english/games/action/Drum";
import { Marks } from "#english/pieces/Marks";
import { box, group, image, type Place, part } from "#platform/view/build";
import { skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { roundButton, scene, tones } from "../kit";
import { backdrop, clockHead, marksAt, score, wordPlate } from "./frame";

const LANE = 340;
const MARGIN = 24;

interface Stage {
  scene(...children: View[]): View;
  /** The lane's left edge and the scene's height, and where the line crosses it. */
  lane: { x: number; height: number; line: number };
  drums: Place[];
  plate: Place;
  marks: Place;
  score: Place["pin"];
}

/** The line, in a glow as deep as a beat reaches. */
const lineAt = (y: number) =>
  group(
    { x: LANE / 2, y, center: true },
    box(LANE + 2 * MARGIN, 150, { color: "#ffe66b", alpha: 0.55, radius: 30 }),
    box(LANE + 4 * MARGIN, 22, {
      color: tones.orange[1],
      radius: 11,
      border: { color: "#ffffff", width: 5 },
      x: -MARGIN,
      y: 64,
    }),
  );

/** A lane for the pictures, from top to bottom of any screen, and three drums. */
export function drumScene(at: Stage) {
  const back = backdrop();
  const fallContainer = group({ width: LANE, height: at.lane.height });
  const checkLine = lineAt(at.lane.line);
  const light = box(LANE + 2 * MARGIN, at.lane.height + 600, {
    color: "#ffffff",
    alpha: 0.5,
    border: { color: "#ffffff", width: 10 },
    x: -MARGIN,
    y: -300,
  });
  const drumList = at.drums.map((place) => part(new Drum(), place));
  const plate = wordPlate({ ...at.plate, most: 600 });
  const marks = part(new Marks(), { ...at.marks, zoom: 0.7 });
  const lane = group({ x: at.lane.x }, light, checkLine, fallContainer);
  const board = at.scene(lane, ...drumList, plate, marks);
  const L_Score = score("分", 1000);
  L_Score.pin = at.score;
  return { ...back, board, lane, fallContainer, checkLine, drumList, plate, marks, L_Score, ...clockHead() };
}

export const DrumFallSkin = skin(() =>
  drumScene({
    scene,
    lane: { x: 170, height: 750, line: 480 },
    drums: [700, 944, 1188].map((x) => ({ x, y: 540 })),
    plate: { x: 944, y: 250 },
    marks: { x: 630, y: 150 },
    score: { right: 200, top: 32 },
  }),
);

const arrow = (x: number, angle: number) =>
  roundButton("blue", image("play_icon_png", { fit: 92, center: true, angle }), { size: 150, x, y: 646 });

/** The basket goes from one arrow to the other, and the pictures fall between them. */
export const FallSkin = skin(() => {
  const back = backdrop();
  const air = group({ width: 960, height: 750 });
  // As wide as the gap between two pictures, so that it never takes both. The basket sticks out a little.
  const basket = image("catchBasket_png", { x: -20, width: 140, height: 92 });
  const moveObj = group({ x: 430, y: 636, width: 100, height: 92 }, basket);
  const [leftBtn, rightBtn] = [arrow(100, 180), arrow(1234, 0)];
  const plate = wordPlate({ x: 667, y: 76, most: 560 });
  const board = scene(group({ x: 187 }, air, moveObj), leftBtn, rightBtn, plate);
  const parts = { board, air, moveObj, leftBtn, rightBtn, plate };
  return { ...back, ...parts, marks: marksAt(-60), L_Score: score("分", 1000), ...clockHead() };
});
