// The eyes are drawn behind the face and are visible through its holes, so pupils and lids may move beyond them.
import { around, fill, linear, oval, polyline, radial, stroke } from "#art/kit";
import { INK, stretched } from "./coat";
import type { CatPart } from "./part";

export function eyeball(radius: number): CatPart {
  const fibre = (_: unknown, i: number) => {
    const degrees = i * 7.5 + Math.sin(i * 7) * 3;
    const line = polyline([0.6, 0.94].map((far) => around(0, 0, radius * far, degrees)));
    return stroke(line, i % 2 ? "#ffedb0" : "#8a4206", radius * 0.025, { opacity: 0.35 });
  };
  return {
    reach: 120,
    over: [
      fill(oval(0, 0, radius * 1.2), "#4a1f06"),
      fill(oval(0, 0, radius * 1.06), radial("#ffe58a #f6ac2a@.42 #bd680f@.78 #5e2a06", [0.5, 0.7, 0.62])),
      Array.from({ length: 48 }, fibre),
      fill(oval(0, 0, radius * 1.2), linear("#2a0f04@0@.9 #2a0f04@.42@.12 #2a0f04@1@0")),
    ],
  };
}

/** Reflects the paper window. */
export function pupil(radius: number): CatPart {
  const pane = (x: number) => `M${x * radius} ${-radius * 0.7}h${radius * 0.26}v${radius * 0.5}h${-radius * 0.26}z`;
  return {
    reach: 70,
    over: [
      fill(oval(0, 0, radius * 0.95, radius), radial("#4a2412 #140704@.6 #070201", [0.5, 0.85, 0.6])),
      fill(pane(-0.64) + pane(-0.29), "#fffdf0", { transform: "skewY(-7)" }),
      fill(oval(radius * 0.4, radius * 0.45, radius * 0.16), "#ffe0a0", { opacity: 0.9 }),
    ],
  };
}

/** An eyelid whose edge is at y 0. The lower one is more curved, which looks like a smile. */
export function lid(radius: number, colour: string, which: "upper" | "lower"): CatPart {
  const [up, arch, lash] = which === "upper" ? [1, 0.12, 9] : [-1, 0.24, 6];
  const rim = [-1.25, 0, 0, -1.1, -0.8, 1, -0.5, -1.55, 1, 0.5, -1.55, 1, 1.1, -0.8, 1, 1.25, 0, 0];
  const skin = stretched([...rim, 0.6, arch, 1, -0.6, arch, 1], radius, radius * up);
  return {
    reach: 180,
    pelt: { comb: [0, up * 500, 0, 0], hairLength: 8, coat: fill(skin, colour), forms: [[skin, 0.5]] },
    over: stroke(`M${-radius * 1.2} 0Q0 ${radius * arch * 2 * up} ${radius * 1.2} 0`, INK, lash),
  };
}
