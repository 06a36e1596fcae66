import type { TracePage } from "#english/games/boards/TracePage";
import { writeStroke } from "../stroke";
import { team } from "./team";

export function traceSign({ card }: TracePage, right: boolean): void {
  if (right) writeStroke(card);
}

export default team({ GameNumbersPage: traceSign });
