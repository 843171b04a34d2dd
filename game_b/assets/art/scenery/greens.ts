import { dice, fill, linear } from "#art/kit";
import { at, bend, draw, form, INK, join, lit } from "../kit";

/** The outline of a soft clump of leaves with the given number of bulges. */
export function puff(
  x: number,
  y: number,
  across: number,
  down: number,
  bulges: number,
  seed = 3,
  bulge = 0.28,
): string {
  const roll = dice(seed);
  return bend(
    Array.from({ length: bulges }, (_, i) => {
      const [angle, reach] = [(i / bulges) * Math.PI * 2, 0.92 + roll() * 0.14];
      return [
        +(x + Math.cos(angle) * across * reach).toFixed(1),
        +(y + Math.sin(angle) * down * reach).toFixed(1),
        bulge,
      ];
    }),
  );
}

/** A tuft of grass that stands on x, y. */
export function tuft(x: number, y: number, scale = 1, colour = "#6cbf55"): string {
  const blades = bend("-22,4 -26,-14,.1 -14,-4,-.2 -10,-28,.1 0,-6,-.2 12,-24,.1 12,-2,-.2 26,-12,.1 22,4,-.1");
  return at(x, y, draw(form(blades, colour, { w: 3.4, by: [-3, -3] })), 0, scale);
}

export function tree(x: number, y: number, scale: number, colour: string, seed: number): string {
  const trunk = form("M-8,-30L-10,4Q0,10 12,4L8,-30Z", "#9a6242", { w: 4 });
  const light = fill(puff(-12, -76, 12, 7, 6, 2, 0.3), lit(colour, 0.45));
  const crown = form(puff(0, -58, 38, 40, 8, seed), colour, { w: 4, by: [-6, -8], sh: 0.34, inside: light });
  return at(x, y, draw(join(trunk, crown)), 0, scale);
}

/** A bush cut into two balls, in a white pot. */
export const bush = (x: number, y: number, scale = 1) =>
  at(
    x,
    y,
    draw(
      form("M-34,-60H34L26,0H-26Z", "#fff3d6", { w: 4, inside: fill("M-40,-52H40V-38H-40Z", "#f0b24a") }),
      form(puff(0, -96, 52, 50, 9, 4), "#5fb356", { w: 4, inside: fill(puff(-16, -116, 14, 8, 6, 2, 0.3), "#a8dd7a") }),
      form(puff(0, -166, 36, 34, 8, 5), "#7cc65c", { w: 4 }),
    ),
    0,
    scale,
  );

/** Fallen leaves, randomly distributed over an area. */
export function leaves(count: number, seed: number, x: number, y: number, width: number, height: number): string {
  const roll = dice(seed);
  const colours = ["#a5d95e", "#ffd75e", "#7cc65c"];
  const leaf = () => {
    const colour = colours[Math.floor(roll(0, 3))];
    const body = fill("M0,-9Q9,-3 0,9Q-9,-3 0,-9Z", colour, { stroke: INK, strokeWidth: 2 });
    return at(
      Math.round(x + roll() * width),
      Math.round(y + roll() * height),
      body,
      Math.floor(roll(0, 360)),
      roll(0.7, 1.2),
    );
  };
  return Array.from({ length: count }, leaf).join("");
}

/**
 * Leaves in the foreground, along the lower edge of a page of this height, behind the buttons. They should be blurred.
 */
export const nearLeaves = (height: number) => {
  const clump = (x: number, y: number, across: number, down: number, seed: number) =>
    fill(puff(x, height + y, across, down, 11, seed, 0.3), linear("#63a94c #2f7a5c@.4 #245a58"));
  return (
    clump(20, 30, 230, 120, 3) + clump(250, 62, 210, 96, 5) + clump(480, 64, 200, 90, 7) + clump(740, 30, 240, 130, 9)
  );
};
