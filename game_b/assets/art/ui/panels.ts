import { box, fill, linear } from "#art/kit";
import { draw, form, INK, line, lit, shade, soft } from "../kit";

const RIM = "#e39a45";

/**
 * A paper card with a frame of light wood. Everything with a relief is inside the borders that aren't stretched, or
 * uniform.
 */
export function panel(width: number, height: number): string[] {
  const outside = box(0, 0, width, height, 30);
  const paper = box(13, 12, width - 26, height - 28, 20);
  return [
    soft(outside, 12, 9),
    fill(outside, linear(`${lit(RIM, 0.5)} ${RIM} ${shade(RIM, 0.3)}`)),
    line(outside, INK, 6),
    line(`M30,6H${width - 30}`, "#fff6d8", 4, { opacity: 0.8 }),
    fill(paper, linear("#fffaec@.35 #fdeccb@.65")),
    line(paper, shade(RIM, 0.35), 4),
    fill(box(17, 16, width - 34, 10, 5), "#c98a4b", { opacity: 0.18 }),
  ];
}

/** The background of a row in a list, or of a note on a panel. */
export function card(width: number, height: number): string[] {
  const edge = box(0, 0, width, height, 28);
  return [soft(edge, 5, 4, 0.3), draw(form(edge, linear("#fffefa #fff0d2"), { w: 4.5, sh: 0 }))];
}

/** The background of the player's balance. */
export function chip(width: number, height: number, colour: string): string[] {
  const edge = box(0, 0, width, height, 22);
  return [
    soft(edge, 5, 4, 0.3),
    fill(edge, linear(`${lit(colour, 0.7)} ${colour} ${shade(colour, 0.16)}`)),
    line(edge, INK, 4.5),
    line(`M22,6H${width - 22}`, "#ffffff", 3.5, { opacity: 0.8 }),
  ];
}

/** The background of numbers whose colour changes. */
export function slate(width: number, height: number): string {
  return draw(form(box(0, 0, width, height, 14), "#553a58", { w: 4.5, by: [-3, -4], rim: 0.2 }));
}

/** A red label that hangs below a button. */
export const promise = (width: number, height: number) =>
  draw(form(box(0, 0, width, height, height / 2), "#e8413c", { by: [-2, -4], w: 4 }));

/** The background of a speaker's name. */
export function nameplate(width: number, height: number): string[] {
  const [right, middle] = [width - 14, height / 2];
  return [
    draw(form(`M14,0H${right}L${width},${middle}L${right},${height}H14L0,${middle}Z`, "#d8394b", { by: [-3, -7] })),
    line(`M22,8H${width - 22}L${width - 10},${middle}L${width - 22},${height - 8}H22L10,${middle}Z`, "#ffd75e", 3),
  ];
}

/** A small hanging sign for the names of stalls and cards. */
export function tag(width: number, height: number, colour: string): string[] {
  const edge = `M8,0H${width - 8}L${width},8V${height - 8}L${width - 8},${height}H8L0,${height - 8}V8Z`;
  return [
    draw(form(edge, colour, { w: 4, by: [-2, -4] })),
    line(`M14,7H${width - 14}`, lit(colour, 0.5), 2.5, { opacity: 0.8 }),
  ];
}

/**
 * The ribbon behind a panel's title. Only its ends are bent, so that the middle can be stretched. Tails hang behind it.
 */
export function ribbon(width: number, height: number, colour: string): string[] {
  const [left, right] = [40, width - 40];
  const arch = (y: number, inset = 0) =>
    `M${left + inset},${y + 10}Q${left + 50},${y} ${left + 106},${y}H${right - 106}Q${right - 50},${y} ${right - inset},${y + 10}`;
  const lower = `V${height + 10}Q${right - 50},${height} ${right - 106},${height}H${left + 106}Q${left + 50},${height} ${left},${height + 10}Z`;
  const tail = (end: number, inwards: number) => {
    const [tip, hidden, low] = [end + inwards * 17, end + inwards * 56, height + 24];
    return draw(form(`M${hidden},26H${end}L${tip},${(26 + low) / 2}L${end},${low}H${hidden}Z`, shade(colour, 0.25)));
  };
  return [
    tail(0, 1),
    tail(width, -1),
    draw(form(arch(0) + lower, linear(`${lit(colour, 0.35)} ${colour} ${shade(colour, 0.15)}`), { sh: 0 })),
    line(arch(9, 14), "#ffe9b8", 3),
    line(arch(height - 9, 14), "#ffe9b8", 3),
  ];
}
