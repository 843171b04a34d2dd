/*
 * Draws a sack with a tied neck and places the given crop picture on its round label.
 */
import { fill, type Markup, oval } from "#art/kit";
import { at, draw, form, line } from "../kit";

/** A sack of seeds, about 90 high, centred at 0, 0. Its label shows the crop. */
export function seedSack(crop: Markup): string {
  const weave = "M-40,8H40M-42,22H42M-38,36H38M-24,-20V46M-8,-20V48M8,-20V48M24,-20V46";
  const body = form("M-24,-22C-46,0 -46,36 -28,43Q0,50 28,43C46,36 46,0 24,-22Z", "#e3b876", {
    w: 4.4,
    inside: [
      line(weave, "#b98848", 2, { opacity: 0.55 }),
      fill(oval(0, 14, 25), "#fff3d6", { stroke: "#b98848", strokeWidth: 3 }),
    ],
  });
  const neck = form("M-26,-20Q-34,-40 -16,-42Q0,-36 14,-42Q34,-40 26,-20Q0,-12 -26,-20Z", "#efcb8e", {
    w: 4.4,
    by: [-3, -4],
  });
  // The neck covers the top edge of the body, and the red band covers the seam. At 0.44 a crop 100
  // wide shrinks to 44, within the label's 50.
  return draw(body, neck) + line("M-27,-20Q0,-11 27,-20", "#e0483c", 6) + at(0, 14, crop, 0, 0.44);
}
