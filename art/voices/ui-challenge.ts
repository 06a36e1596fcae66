/**
 * What the child hears when today's challenge is already done.
 */
export const spoken: Record<string, string> = {
  tiaozhanguole: "今天已经挑战过了，明天再来吧！",
};
