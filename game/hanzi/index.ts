/*
 * Serves two bundled characters without fetching anything: a quiz, or the writing shown once.
 */
import 地 from "../../resource/assets/strokes/地.json";
import 天 from "../../resource/assets/strokes/天.json";
import { drawGrid, open, share } from "./page";
import { type } from "./query";
import type { Hanzi } from "./StrokeView";

/**
 * The type of the imported JSON has plain number arrays, so each point is rebuilt as a pair to fit
 * Line.
 */
const unnamed = ({ strokes, medians, radStrokes }: typeof 天): Hanzi => ({
  strokes,
  medians: medians.map((way) => way.map(([x, y]) => [x!, y!])),
  radStrokes,
});

const table = { 天: unnamed(天), 地: unnamed(地) };
window.hanziArray = table;

drawGrid(share(2 / 3));
if (type === "quiz") open(share(2 / 3), table)?.quiz({ onComplete: () => {} });
else if (type === "animation") void open(share(1), table)?.animate();
