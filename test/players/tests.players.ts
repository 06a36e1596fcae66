import type { QuizGame } from "#games/tests/QuizGame";
import { tap } from "../finger";
import { type Player, team } from "./team";

/** Starts a test, and chooses and hands in one answer after the other. */
const quiz: Player<QuizGame> = ({ testDesc, startBtn, testRes, startBtn1, nextTimu, asked }, right) => {
  if (testDesc.visible) tap(startBtn);
  else if (testRes.visible) tap(startBtn1);
  else if (nextTimu.visible) tap(nextTimu);
  else tap(asked!.choose.find(({ value }) => (value === asked!.question.answer) === right)!);
};

export default team({ GameChallengePanel: quiz, GameClassTestPanel: quiz, GameUnitTestPanel: quiz });
