export type Easing = (share: number) => number;

const out =
  (easeIn: Easing): Easing =>
  (t) =>
    1 - easeIn(1 - t);

const inOut =
  (easeIn: Easing): Easing =>
  (t) =>
    t < 0.5 ? easeIn(2 * t) / 2 : 1 - easeIn(2 - 2 * t) / 2;

const elastic =
  (period: number): Easing =>
  (t) =>
    t === 0 ? 0 : 2 ** (10 * (t - 1)) * Math.cos(((t - 1) * 2 * Math.PI) / period);

const sineIn: Easing = (t) => 1 - Math.cos((t * Math.PI) / 2);
const quadIn: Easing = (t) => t * t;
const cubicIn: Easing = (t) => t ** 3;
const circIn: Easing = (t) => 1 - Math.sqrt(1 - t * t);
const backIn: Easing = (t) => t * t * (2.70158 * t - 1.70158);

export const ease = {
  linear: ((t) => t) as Easing,
  sineIn,
  sineOut: out(sineIn),
  sineInOut: inOut(sineIn),
  quadIn,
  quadOut: out(quadIn),
  quadInOut: inOut(quadIn),
  cubicIn,
  cubicOut: out(cubicIn),
  cubicInOut: inOut(cubicIn),
  circIn,
  circOut: out(circIn),
  circInOut: inOut(circIn),
  backIn,
  backOut: out(backIn),
  elasticOut: out(elastic(0.3)),
  elasticInOut: inOut(elastic(0.45)),
};
