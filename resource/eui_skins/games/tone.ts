/*
 * Draws the track that a tone is ridden on, the syllables to collect along it, and the screen that
 * holds them. Ground and syllables of one tone share their colour through `colourOf`. The skin
 * makes only empty groups for the content.
 */
import { LScore } from "#core/widgets/LScore";
import { Flat, STEP_WIDTH, tonePath } from "#games/learn/tones";
import { box, group, label, part } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { note, skin } from "#platform/view/skin";
import type { View } from "#platform/view/View";
import { closeButton, ink, scene, type Tone, tones } from "../kit";
import { gameBackground } from "./head";
import { toneColours } from "./pinyinBoard";

/**
 * Tones count from 1, so tone 1 takes the first colour; a number outside the list gets blue.
 */
const colourOf = (tone: number): Tone => toneColours[tone - 1] ?? "blue";

/** Beyond both ends of the track, and below it, for longer and squarer screens. */
const BEYOND = 1000;

/** The ground that a tone is ridden on. */
export function toneGround(tone: number): Shape {
  const shape = note(new Shape());
  const way = tonePath(tone);
  const left = tone === Flat.START ? -BEYOND : 0;
  const right = STEP_WIDTH + (tone === Flat.END ? BEYOND : 0);
  // A flat list of x and y by turns. The outer points repeat the height of the path's first and
  // last point, so the start runs level from -1000. The path must have at least one point.
  const surface = [left, way[0]![1], ...way.flat(), right, way.at(-1)![1]];
  const [light, face, edge] = tones[colourOf(tone)];
  shape.draw.poly([...surface, right, BEYOND, left, BEYOND]).fill(light);
  for (const [down, width, color] of [
    [26, 12, edge],
    [10, 24, face],
    [0, 8, "#ffffff"],
  ] as const) {
    // Odd entries are heights, so only these move down. The bands overlap by 2 and leave no gap:
    // white reaches 4 below the surface, the face goes from -2 to 22, the edge from 20 to 32.
    const line = surface.map((value, i) => (i % 2 ? value + down : value));
    shape.draw.poly(line, false).stroke({ width, color, join: "round" });
  }
  return shape;
}

const BALL = 124;

/** A syllable to be collected. It stands on its lower edge. */
export function toneCell(tone: number, text: string, font: string, x: number, y: number): View {
  const middle = BALL / 2;
  const border = { color: tones[colourOf(tone)][1], width: 8 };
  const ball = box(BALL, BALL, { color: "#ffffff", radius: middle, border });
  const syllable = label(text, {
    x: middle,
    y: middle - 2,
    center: true,
    size: 68,
    font,
    color: ink,
    atMost: BALL - 38,
  });
  // x and y are the middle of the lower edge: 200, 300 puts the group at 138, 176.
  return group({ x: x - middle, y: y - BALL, width: BALL, height: BALL }, ball, syllable);
}

export const GameToneSkin1 = skin(() => {
  const back = gameBackground("dsbg02_png");
  const Rt_bg = group({ pin: { fill: true } });
  const GP_Content = group({});
  scene(GP_Content);
  const L_Score = part(new LScore(), { pin: { right: 30, top: 34 } });
  return { ...back, Rt_bg, GP_Content, L_Score, btn_Close: closeButton() };
});
