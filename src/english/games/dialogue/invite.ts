import { ease } from "#platform/ease";
import type { Scope } from "#platform/Scope";
import type { View } from "#platform/view/View";

const HOP = 18;
const HOP_MS = 360;
const REST_MS = 1400;

/** Answers hop one after another while they wait: the finger can't show them without giving one away. */
export function invite(answers: readonly View[], scope: Scope): void {
  for (const [i, answer] of answers.entries()) {
    const { y } = answer;
    scope
      .move(answer)
      .wait(i * HOP_MS)
      .to({ y: y - HOP }, HOP_MS / 2, ease.sineOut)
      .to({ y }, HOP_MS / 2, ease.sineIn)
      .wait((answers.length - 1 - i) * HOP_MS + REST_MS)
      .loop();
    scope.own(() => {
      if (!answer.destroyed) answer.y = y;
    });
  }
}
