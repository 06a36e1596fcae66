import { vertical } from "#platform/view/Button";
import { label } from "#platform/view/build";
import { Shape } from "#platform/view/Shape";
import { fonts, type Tone, tones } from "../kit";

const WIDTH = 300;
const HEIGHT = 130;
const CORNER = 34;
const KNOB = 26;
/** From the card's edge to the middle of the knob. */
const OUT = 14;

/** Letters, pinyin and characters, each as they are learned. */
export const halfFont = `Andika, Andika Tones, ${fonts.characters}`;

/** The outline of a jigsaw piece: the left one has a knob, and the right one room for it. */
function outline({ draw }: Shape, isLeft: boolean, y: number) {
  const [edge, far, middle] = isLeft ? [WIDTH, 0, WIDTH + OUT] : [0, WIDTH, OUT];
  const opening = Math.acos(-OUT / KNOB);
  return draw
    .moveTo(WIDTH / 2, y)
    .arcTo(edge, y, edge, y + HEIGHT, CORNER)
    .arc(middle, y + HEIGHT / 2, KNOB, -opening, opening)
    .arcTo(edge, y + HEIGHT, WIDTH / 2, y + HEIGHT, CORNER)
    .arcTo(far, y + HEIGHT, far, y, CORNER)
    .arcTo(far, y, WIDTH / 2, y, CORNER)
    .closePath();
}

function piece(tone: Tone, isLeft: boolean): Shape {
  const [top, bottom, edge] = tones[tone];
  const shape = new Shape();
  outline(shape, isLeft, 9).fill(edge);
  outline(shape, isLeft, 0).fill(vertical(top, bottom)).stroke({ color: "#ffffff", width: 6 });
  shape.width = WIDTH;
  shape.height = HEIGHT;
  return shape;
}

/** How a half looks while it is free, chosen, joined, and refused. */
export function halfFaces(isLeft: boolean) {
  const chosen = piece("orange", isLeft);
  return {
    free: piece(isLeft ? "blue" : "pink", isLeft),
    chosen,
    joined: piece("green", isLeft),
    refused: chosen,
  };
}

/** Beside the knob's room. */
export const halfText = (text: string, isLeft: boolean) =>
  label(text, {
    size: 84,
    font: halfFont,
    bold: true,
    color: "#ffffff",
    atMost: WIDTH - 80,
    pin: { centerX: isLeft ? 0 : 16, centerY: 0 },
  });
