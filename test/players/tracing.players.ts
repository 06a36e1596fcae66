import type { TracingGame } from "#games/learn/TracingGame";
import { writeStroke } from "../stroke";
import { type Player, team } from "./team";

const trace: Player<TracingGame> = ({ card }) => writeStroke(card);

export default team({ WritePanel: trace, MathWritePanel: trace });
