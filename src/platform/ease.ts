/**
 * Turns elapsed progress from 0 to 1 into distance covered, starting at 0 and ending at 1, though
 * the back and elastic shapes overshoot in between.
 */
export type Ease = (t: number) => number;

const out =
  (ease: Ease): Ease =>
  (t) =>
    1 - ease(1 - t);

/**
 * Cubic at 0.25 gives 0.5 ** 3 / 2 = 0.0625, and at 0.75 the mirrored 0.9375.
 */
const inOut =
  (ease: Ease): Ease =>
  (t) =>
    t < 0.5 ? ease(2 * t) / 2 : 1 - ease(2 - 2 * t) / 2;

const sine: Ease = (t) => 1 - Math.cos((t * Math.PI) / 2);
const circ: Ease = (t) => 1 - Math.sqrt(1 - t * t);
const cubic: Ease = (t) => t ** 3;
const back: Ease = (t) => t * t * (2.70158 * t - 1.70158);
/**
 * The ends are returned untouched, since the formula begins near -0.0005.
 */
const elastic: Ease = (t) =>
  t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1.075) * 2 * Math.PI) / 0.3);
const bounceOut: Ease = (t) => {
  const n = 7.5625;
  const d = 2.75;
  if (t < 1 / d) return n * t * t;
  if (t < 2 / d) return n * (t - 1.5 / d) ** 2 + 0.75;
  if (t < 2.5 / d) return n * (t - 2.25 / d) ** 2 + 0.9375;
  return n * (t - 2.625 / d) ** 2 + 0.984375;
};

export const ease = {
  linear: ((t) => t) as Ease,
  sineIn: sine,
  sineOut: out(sine),
  circIn: circ,
  circOut: out(circ),
  circInOut: inOut(circ),
  cubicInOut: inOut(cubic),
  backOut: out(back),
  backInOut: inOut(back),
  elasticOut: out(elastic),
  elasticInOut: inOut(elastic),
  bounceOut,
};
