/*
 * Answers both drill panels through their own keys.
 */
import type { DrillGame } from "#games/tests/DrillGame";
import { tap } from "../finger";
import { type Player, team } from "./team";

/** Types an answer, and hands it in. */
const drill: Player<DrillGame<unknown>> = ({ task, digits, confirmKey }, right) => {
  // A wrong answer is one too many: 12 becomes 13, typed as 1 and 3. Without a task, 0 is typed.
  for (const digit of String(task ? task.answer + (right ? 0 : 1) : 0)) tap(digits[Number(digit)]!);
  tap(confirmKey);
};

export default team({ GameFenhezhuanxiangPanel: drill, GameJisuanqiPanel: drill });
