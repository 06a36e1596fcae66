import type { TracingGame } from "../../src/games/learn/TracingGame";
import { writeStroke } from "../stroke";
import type { Player } from ".";

const trace: Player<TracingGame> = ({ card }) => writeStroke(card);

export const WritePanel = trace;
export const MathWritePanel = trace;
