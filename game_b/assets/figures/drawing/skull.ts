import { type Drawn, line, mix, painted } from "./paint";

/** The colour of lines in the skin. */
export const crease = (skin: string, t = 0.45) => mix(skin, "#8a3048", t);

const SKULLS = {
  // half the width at the eyes, fractions of it at the cheek and the jaw, length to the chin
  soft: [94, 0.92, 0.5, 108],
  round: [100, 0.98, 0.6, 100],
  square: [94, 0.97, 0.68, 108],
  long: [84, 0.92, 0.5, 126],
  heart: [94, 0.88, 0.36, 110],
  jaw: [86, 1.22, 1, 118],
  pear: [88, 1.26, 0.84, 104],
  egg: [84, 0.9, 0.44, 112],
} as const;
export type SkullName = keyof typeof SKULLS;
export const skull = (name: SkullName): string => {
  const [w, cheek, jaw, len] = SKULLS[name];
  return `M${-w},-14C${-w},-122 ${w},-122 ${w},-14C${w},${len * 0.36} ${w * cheek},${len * 0.62} ${w * jaw},${len * 0.88}Q0,${len * 1.1} ${-w * jaw},${len * 0.88}C${-w * cheek},${len * 0.62} ${-w},${len * 0.36} ${-w},-14Z`;
};
export const earPlace = (name: SkullName) => SKULLS[name][0] + 1;

export const wrinkles = (skin: string): Drawn =>
  painted(
    line(
      "M-84,28q8,8 16,6M84,28q-8,8 -16,6M-36,56q-9,9 -7,20M36,56q9,9 7,20M-20,-48q20,-8 40,0",
      crease(skin, 0.4),
      3.4,
    ),
  );
