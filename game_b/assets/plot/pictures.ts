import type { Pictures } from "#art/recipe";
import { at, draw, flow, form, line } from "../art/kit";
import { thing } from "../art/ui/drawing";

/** A clothes pole with a sock that nobody has taken down. */
const pole = () => {
  const bamboo = form("M-190,-9H190V9H-190Z", "#e0a860", {
    by: [-2, -6],
    inside: line("M-120,-10V10M-40,-10V10M44,-10V10M126,-10V10", "#a9713a", 5),
  });
  const sock = form(flow("-15,0 15,0 16,44 40,62 34,82 -2,80 -16,52"), "#e8574a", {
    inside: line("M-20,14H20M-20,30H20", "#fff3d6", 8),
  });
  return at(96, 4, draw(sock)) + draw(bamboo);
};

export default { "dinner/pole": thing(400, 180, pole) } satisfies Pictures;
