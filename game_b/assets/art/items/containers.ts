/*
 * Draws containers and small decorations for item pictures as vector markup. The bottle, jar and
 * can put body and lid into one draw call and return the optional sign after it, so the sign lies
 * on top of the finished container. A label goes inside the body's form instead. The cross,
 * snowflake, flower and drops take a position of their own, so they can be placed within a larger
 * drawing.
 */
import { box, fill, type Markup, oval } from "#art/kit";
import { draw, form, INK, line } from "../kit";

export interface BottleOptions {
  cap?: string;
  /** A paper band across the body, and the drawing on it. */
  label?: string;
  /**
   * Drawn last, in the bottle's own coordinates. The label spans y 6 to 30, so a sign centred near
   * 0, 18 sits in its middle.
   */
  sign?: Markup;
}

/** A bottle, 90 high, with a narrow neck and round shoulders. */
export const bottle = (colour: string, { cap = "#e8413c", label = "#fff8e6", sign }: BottleOptions = {}) => [
  draw(
    form("M-8,-34H8V-18C22,-10 22,2 22,8V34Q22,43 12,43H-12Q-22,43 -22,34V8C-22,2 -22,-10 -8,-18Z", colour, {
      w: 4.4,
      by: [-4, -4],
      inside: [fill(box(-24, 6, 48, 24), label), line("M-13,-4V36", "#ffffff", 4, { opacity: 0.6 })],
    }),
    form(box(-11, -45, 22, 13, 3), cap, { w: 4, by: [-2, -3] }),
  ),
  sign,
];

/** A jar with a lid, 60 high and 84 wide. */
export const jar = (colour: string, lid: string, sign?: Markup) => [
  draw(
    form("M-36,-8H36V26Q36,38 24,38H-24Q-36,38 -36,26Z", colour, { w: 4.4, by: [-5, -5] }),
    form(box(-41, -28, 82, 22, 7), lid, {
      w: 4.4,
      by: [-4, -5],
      inside: line("M-30,-22H10", "#ffffff", 4, { opacity: 0.6 }),
    }),
  ),
  sign,
];

/** A can of food, 78 high. */
export const can = (label: string, sign?: Markup) => [
  draw(
    form(`M-30,-30V30Q0,46 30,30V-30Z`, "#c9d3e0", {
      w: 4.4,
      inside: fill("M-34,-18Q0,-4 34,-18V22Q0,36 -34,22Z", label),
    }),
    form(oval(0, -30, 30, 10), "#e8eef6", {
      w: 4.4,
      by: [-3, -2],
      inside: line(oval(0, -30, 20, 5.5), "#8d9ab5", 2.4),
    }),
  ),
  sign,
];

/** A red or white cross for medicine. */
export const cross = (x: number, y: number, size: number, colour = "#e8413c") => {
  // With size 12 the arms reach 6 from the centre and are 4 wide, as half is 2.
  const [arm, half] = [size / 2, size / 6];
  return fill(
    `M${x - half},${y - arm}h${2 * half}v${arm - half}h${arm - half}v${2 * half}h${half - arm}v${arm - half}h${-2 * half}v${half - arm}h${half - arm}v${-2 * half}h${arm - half}Z`,
    colour,
  );
};

/**
 * Three lines through the centre give six arms. Here size is the reach from the centre, not the
 * full width as in the cross.
 */
export const snowflake = (x: number, y: number, size: number, colour = "#35a3d3") => {
  const arms = [0, 60, 120].map((degrees) => {
    const [dx, dy] = [Math.cos((degrees * Math.PI) / 180) * size, Math.sin((degrees * Math.PI) / 180) * size];
    return `M${x - dx},${y - dy}L${x + dx},${y + dy}`;
  });
  return line(arms.join(""), colour, size * 0.3);
};

/**
 * Petals centred at 0.6 of size with a radius of 0.45 reach 1.05 times size. The middle comes last
 * to cover the place where they meet.
 */
export const flower = (x: number, y: number, size: number, colour = "#ef6a7a") => [
  [0, 72, 144, 216, 288].map((degrees) => {
    // Sine for x and minus cosine for y put 0 degrees at the top, since y grows downward.
    const angle = (degrees * Math.PI) / 180;
    return fill(oval(x + Math.sin(angle) * size * 0.6, y - Math.cos(angle) * size * 0.6, size * 0.45), colour);
  }),
  fill(oval(x, y, size * 0.35), "#ffd54a"),
];

/** Three drops running down. */
export const drops = (...spots: readonly (readonly [x: number, y: number])[]) =>
  spots.map(([x, y]) =>
    fill(`M${x},${y - 9}Q${x + 8},${y + 2} ${x},${y + 6}Q${x - 8},${y + 2} ${x},${y - 9}Z`, "#7fd0f5", {
      stroke: INK,
      strokeWidth: 2.4,
    }),
  );
