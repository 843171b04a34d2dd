/*
 * Paints the stall from back to front: poles, cloth, goods, and finally the awning with its patch.
 */
import { at, cast, draw, form, INK, icon, line } from "../kit";
import { awning, patch } from "../materials";
import { crate } from "./street-things";

/** The player's stall: a cloth on the ground with goods, about 340 wide and 240 high, standing on 0, 0. */
export function stall() {
  // Both poles are one path, stroked 13 wide in `INK` and then 6 wide in brown, which leaves 3.5
  // of outline on each side.
  const poles = "M-124,-30Q-130,-130 -118,-216M126,-34Q136,-130 126,-220";
  const stripes = [
    line("M-146,4L142,-2M-128,-26L124,-32", "#fff2d8", 5),
    line("M-60,-40L-74,20M30,-40L40,20", "#9bc8af", 6, { opacity: 0.6 }),
  ];
  // The second `cast` follows the goods, so that the awning's shadow lies over them but under the
  // awning.
  return [
    cast("M-160,4L180,-8L196,12L-150,28Z"),
    line(poles, INK, 13),
    line(poles, "#c98a4b", 6),
    draw(form("M-128,-34L122,-40L150,10L-156,14Z", "#58aca4", { inside: stripes })),
    at(84, -34, crate(3), 0, 0.72),
    icon("teapot", 86, -92, 58),
    icon("amphora", -92, -50, 72),
    icon("radio", -26, -34, 64, { turn: -4 }),
    icon("nesting-dolls", 34, -22, 50),
    icon("money-bag", -66, -4, 42),
    cast("M-120,-176H120V-160Q0,-146 -120,-160Z", 0.2),
    awning(-152, -238, 306, 56, { stripes: 8, colours: ["#fff2d8", "#35a3d3"] }),
    patch(-58, -206, 32, 28, 9, "#f2b53c"),
  ];
}
